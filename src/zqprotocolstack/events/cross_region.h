// People, vehicles or boats that enter, leave or cross a watched region, appear in it or disappear from it.
#pragma once
#include "zqprotocolstack/events/stay.h"
#include "zqprotocolstack/events/traffic_event.h"
#include "zqprotocolstack/records/human.h"

namespace Quorin {

struct AISFuseObject {  // what a boat's transponder says
  uint32_t ID;
  int32_t Confidence;
  double Longitude, Latitude, HeadingAngle;
  PointU16 ObjectPosition;
  uint8_t Reserved1[60];
  int32_t Breadth, NavigationalStatus, ShipType, StaticDraft;
  double CourseOverGround;
  char BoatCodeEnglish[64], Destination[128], Wail[64], EstimatedTimeArrival[20];
  int32_t Status;
  uint64_t IMONumber;
  uint8_t Reserved2[120];
  struct Picture {
    int32_t IndexInData;  // -1: not among the pictures sent along
  } BoatImage[8];
  int32_t BoatImageNum;
  uint8_t Reserved3[44];
};
static_assert(sizeof(AISFuseObject) == 608);

struct DEV_EVENT_CROSSREGION_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  EventFileInfo FileInfo;
  Point16 DetectRegion[20];
  int32_t DetectRegionNum;
  Point16 Track[20];
  int32_t TrackNum;
  uint8_t Action;
  uint8_t Direction;     // 0 enters, 1 leaves, 2 appears, 3 disappears
  uint8_t RegionAction;  // 0 appears, 1 disappears, 2 is inside, 3 crosses
  uint8_t PictureIndex;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  uint32_t Count;
  int32_t CargoChannelInfoNum;
  float CargoChannelInfo[8];
  uint8_t Reserved1[40];
  char EventLongID[52];
  uint8_t Reserved2[80];
  uint32_t RuleID;
  int32_t Position[3];
  uint32_t VisibleHFOV, VisibleVFOV, CurChannelHFOV, CurChannelVFOV;
  char RealEventType[32];
  uint8_t Reserved3[4];
  AISFuseObject* AISFuseObjects;  // owned, one for each boat
  int32_t EventType;              // 1 of all boats, 2 of one
  char LinkTargetUUID[128];
  int32_t ReviewMode;  // 1 tracking, 2 video
  int32_t VehicleCount;
  int32_t HumanImageIndexInData, FaceImageIndexInData, FaceSceneImageIndexInData;  // -1: not among the pictures
  uint8_t Reserved4[4];
  uint32_t PresetNumber;  // the preset once more
  char PresetName[64];
  Bool MisReport;
  int32_t SecondEvaluation;
  uint8_t Reserved5[24];
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[16];
  uint32_t TracksNum;
  PointList Tracks[16];
  int32_t Class, PresetID;
  uint8_t Reserved6[124];
  SCENE_IMAGE_INFO_EX SceneImage;
  uint32_t HumansNum;
  uint8_t Reserved7[4];
  CrowdHumanObject Humans[100];
  ZQ_MSG_OBJECT Vehicle;
  int32_t TriggerType;  // -1 when unknown, as the sequence
  int32_t Mark, Source, FrameSequence, Sequence;
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  int32_t AbsPosition[3];
  uint8_t Reserved8[52];
  int32_t HFovValue;
  uint8_t Reserved9[4];
  double FocusPosition;
  int32_t BoatObjectsNum;
  StayBoatObject BoatObjects[100];
  int32_t PicturesNum;
  NET_EVENT_PIC_INFO* Pictures;  // owned
  Bool HasRealUTC;
  uint8_t Reserved10[4];
  DateTimeEx RealUTC;
  uint8_t Reserved11[1020];
  VideoObjectFull *FullObject, *FullObjects,
      *FullVehicle;  // the same with more to tell; owned, null when there is none
  GpsPoint GPS;
  uint8_t Reserved12[1024];
};
static_assert(sizeof(DEV_EVENT_CROSSREGION_INFO) == 59128);

}  // namespace Quorin
