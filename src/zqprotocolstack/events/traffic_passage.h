// Vehicles that pass a junction, a scale or a parking space.
#pragma once
#include "zqprotocolstack/events/junction.h"

namespace Quorin {

struct DEV_EVENT_TRAFFIC_JUNCTION_INFO {
  int32_t Channel;
  char Name[128];
  uint8_t MainSeat, SlaveSeat;                // of SafeBeltStateNames
  uint8_t VehicleDirection, OpenStrobeState;  // direction 1 head, 2 tail
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  ZQ_MSG_OBJECT Object;
  int32_t Lane;
  uint32_t Breaking;  // a mask of what it did wrong
  DateTimeEx RedLightUTC;
  EventFileInfo FileInfo;
  int32_t Sequence, Speed;
  uint8_t Action;
  uint8_t JunctionDirection;  // 1 obverse, 2 reverse
  uint8_t LightState;
  uint8_t Reserved1;
  uint8_t PictureIndex;
  ZQ_MSG_OBJECT Vehicle;
  uint32_t Flags;
  PictureSize Resolution;
  char RecordFile[128];
  WeighAndRadarInfo Custom;
  uint8_t Reserved2[8];
  uint8_t TextSource;
  GpsPoint GPS;
  Bool8 HasNonMotorFeature;
  uint8_t Bag, Umbrella, CarrierBag, Hat, Helmet, Sex, Age;  // of the rider, down to the clothes; sex 1 male, 2 female
  Rect UpperBodyColor, LowerBodyColor;
  uint8_t UpClothes, DownClothes;
  char EventLongID[52];
  uint8_t Reserved3[102];
  int32_t TriggerType;
  uint8_t Reserved4[4];
  TrafficCarInfo TrafficCar;
  int32_t CardInfoNum;
  JunctionCard CardInfo[16];
  uint8_t Reserved5[4];
  EVENT_COMM_INFO CommInfo;
  Bool HasNonMotor;
  uint8_t Reserved6[4];
  NonMotorObject NonMotor;
  int32_t Class;
  uint8_t Reserved7[128];
  struct Plate {
    char Number[64];
    int32_t Color;  // 1 another, then blue, yellow, white, black, red, green, shadow green, yellow green
  } FrontPlate, BackPlate;
  uint8_t Reserved8[128];
  Bool HasSceneImage;
  SCENE_IMAGE_INFO_EX SceneImage;
  uint8_t Reserved9[4];
  ZQ_MSG_OBJECT* pstObjects;  // owned
  int32_t ObjectsNum;
  int32_t VehiclePosture;
  uint32_t VehicleSignConfidence, CategoryConfidence;
  int32_t CarDrivingDirection;
  NET_EVENT_PIC_INFO HeaderPictures[32];  // the same pictures as those below
  int32_t HeaderPicturesNum;
  char SerialNo[128];
  uint32_t AlarmCompliance;
  Bool HasRealUTC;
  uint8_t Reserved10[4];
  DateTimeEx RealUTC;
  uint8_t Reserved11[1068];
  struct {
    int32_t MuckHide, CarryType;
    uint8_t Reserved1[32];
    uint32_t HumanNum;
    uint8_t Reserved2[112];
    uint32_t Direction;
  } VehicleExtra;
  uint8_t Reserved12[100];
  VideoObjectFull *FullObject, *FullVehicle;  // owned; null when there is none
  VideoObjectFull* pstuObjectsEx2;            // owned; as many as pstObjects
  uint32_t PresetID;
  int32_t Transfer;  // 0 sent at once, 1 sent later, 2 the last of these, 3 the rest is missing
  char FeatureVersion[32];
  uint32_t DetectMode;
  char SourceID[32];
  int32_t VehicleAction;
  int32_t PicturesNum;
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  uint32_t DirectionStatsResult;
  uint8_t Reserved13[4];
  char NotificationUUID[40];
  uint64_t EventUUID;
  uint8_t Reserved14[416];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_JUNCTION_INFO) == 34816);

struct DEV_EVENT_WKF_TRAFFIC_CAR_WEIGHT_INFO {
  AxleWeightInfo CarWeightInfo;
  uint8_t Reserved[500];
  DEV_EVENT_TRAFFIC_JUNCTION_INFO Junction;
};
static_assert(sizeof(DEV_EVENT_WKF_TRAFFIC_CAR_WEIGHT_INFO) == 35400);

struct DEV_EVENT_TRAFFIC_VIDEO_ANALYSE_PRE_SNAP_INFO {
  EventCommonInfo Common;
  uint32_t GroupID;
  int32_t CountInGroup, IndexInGroup;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t Mark, Source, FrameSequence, Lane, Sequence;
  TrafficCarInfo TrafficCar;
  int32_t ParkingSpaceStatus;  // one more than the number sent, as the current one
  uint8_t Reserved1[4];
  EVENT_COMM_INFO CommInfo;
  int32_t CurrentParkingSpaceStatus;
  int32_t FeaturePicAreaNum;
  Point16 FeaturePicArea[10];
  uint8_t Reserved2[256];
  PictureSize Resolution;
  uint8_t Reserved3[716];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_VIDEO_ANALYSE_PRE_SNAP_INFO) == 7576);

}  // namespace Quorin
