// Events about vehicles that pass a junction, a gate or a camera, and about manual snapshots. Also "TrafficControl".
#pragma once
#include "zqprotocolstack/events/traffic_event.h"
#include "zqprotocolstack/records/vehicle.h"

namespace Quorin {

struct JunctionCard {
  char CardNumber[36];
  uint8_t Reserved[32];
};
void Map(Fields f, JunctionCard& r);

struct DEV_EVENT_TRAFFICCONTROL_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  GpsPoint GPS;
  uint8_t Reserved2[936];
};
static_assert(sizeof(DEV_EVENT_TRAFFICCONTROL_INFO) == 1952);

// Reads an array of offences as the bits that DEV_EVENT_TRAFFIC_JUNCTION_INFO::Breaking has.
void MapOffences(Fields f, uint32_t& mask);

// Reads what the event "TrafficJunction" and the alarm of the same name have in common.
template <class T> void MapJunction(Fields f, T& r) {
  MapTrafficEvent(f, r);
  f("MainSeat", r.MainSeat, SafeBeltStateNames);
  f("SlaveSeat", r.SlaveSeat, SafeBeltStateNames);
  f("VehicleDirection", r.VehicleDirection, AnyCase(",Head,Tail"));
  f("JunctionDirection", r.JunctionDirection, AnyCase(",Obverse,Reverse"));
  f("OpenStrobeState", r.OpenStrobeState, StrobeStateNames);
  f("LightState", r.LightState);
  MapOffences(f["Breaking"], r.Breaking);
  f.ifPresent("RedLightUTC", r.RedLightUTC);
  f("RedLightUTCMS", r.RedLightUTC.Millisecond);
  f("CardInfo", r.CardInfo, r.CardInfoNum);
  f.ifPresent("Custom", r.Custom);
  f["CbirFeature"]("Offset", r.Custom.featureOffset);
  f["CbirFeature"]("Length", r.Custom.featureLength);
  f("VehicleHeadDirection", r.Custom.vehicleHeadDirection);
  f.strict("TriggerType", r.TriggerType);
  f.natural("TextSource", r.TextSource);
  f("SerialNo", r.SerialNo);

  const Fields rider = f["NonMotorFeature"];
  r.HasNonMotorFeature = !rider.isNull();
  rider("Bag", r.Bag);
  rider("Umbrella", r.Umbrella);
  rider("CarrierBag", r.CarrierBag);
  rider("Hat", r.Hat);
  rider("Helmet", r.Helmet);
  rider("Sex", r.Sex, GenderNames);
  rider("Age", r.Age);
  rider("UpperBodyColor", r.UpperBodyColor);
  rider("LowerBodyColor", r.LowerBodyColor);
  rider("UpClothes", r.UpClothes);
  rider("DownClothes", r.DownClothes);
}

struct DEV_EVENT_TRAFFIC_JUNCTION_INFO {
  int32_t Channel;
  char Name[128];
  uint8_t MainSeat, SlaveSeat;  // codes of SafeBeltStateNames
  uint8_t VehicleDirection;     // 1 head, 2 tail
  uint8_t OpenStrobeState;      // state of the barrier: 1 closed, 2 automatic, 3 manual
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  ZQ_MSG_OBJECT Object;
  int32_t Lane;
  // Bits from 0: red light, wrong lane, wrong direction, U-turn, traffic jam, "TrafficIdle", over a line.
  uint32_t Breaking;
  DateTimeEx RedLightUTC;
  EventFileInfo FileInfo;
  int32_t Sequence, Speed;
  uint8_t Action;
  uint8_t JunctionDirection;  // 1 forwards, 2 backwards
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
  // Bag to DownClothes describe the rider. Sex: 1 male, 2 female.
  uint8_t Bag, Umbrella, CarrierBag, Hat, Helmet, Sex, Age;
  Rect UpperBodyColor, LowerBodyColor;  // the four numbers of a colour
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
  int32_t Class;  // code of SceneClassNames; 6 for an unknown name
  uint8_t Reserved7[128];
  struct Plate {
    char Number[64];
    int32_t Color;  // code of NonMotorPlateColorNames
  } FrontPlate, BackPlate;
  uint8_t Reserved8[128];
  Bool HasSceneImage;
  SCENE_IMAGE_INFO_EX SceneImage;
  uint8_t Reserved9[4];
  ZQ_MSG_OBJECT* pstObjects;
  int32_t ObjectsNum;
  int32_t VehiclePosture;  // the number in the JSON (0 to 3), otherwise 0
  uint32_t VehicleSignConfidence, CategoryConfidence;
  int32_t CarDrivingDirection;            // the number in the JSON (0 to 2), otherwise 0
  NET_EVENT_PIC_INFO HeaderPictures[32];  // Type, Offset, Length and Path of the first 32 Pictures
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
  VideoObjectFull *FullObject, *FullVehicle;  // null if missing
  VideoObjectFull* pstuObjectsEx2;            // ObjectsNum elements
  uint32_t PresetID;
  int32_t Transfer;  // PictureNotificationHeader::Transfer (pictures.h)
  char FeatureVersion[32];
  uint32_t DetectMode;
  char SourceID[32];
  int32_t VehicleAction;  // the number in the JSON (0 to 2), otherwise 0
  int32_t PicturesNum;
  NET_IMAGE_INFO_EX3* Pictures;
  uint32_t DirectionStatsResult;
  uint8_t Reserved13[4];
  char NotificationUUID[40];
  uint64_t EventUUID;
  uint8_t Reserved14[416];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_JUNCTION_INFO) == 34816);
void Map(Fields f, DEV_EVENT_TRAFFIC_JUNCTION_INFO& r);

struct DEV_EVENT_TRAFFICGATE_INFO {
  EventCommonInfo Common;  // Common.Barrier is set: 1 closed, 2 automatic, 3 manual
  ZQ_MSG_OBJECT Object;
  int32_t Lane, Speed, UpperSpeedLimit, LowerSpeedLimit;
  // Bits from 0: wrong direction, over a line, too fast, too slow, red light, "Passing", over a yellow line, wrong
  // route, yellow vehicle in the lane.
  uint32_t Breaking;
  EventFileInfo FileInfo;
  ZQ_MSG_OBJECT Vehicle;
  char SerialNo[64];
  int32_t Sequence;
  uint8_t Action;
  uint8_t Reserved1[3];
  char SnapFlag[16];
  uint8_t SnapshotMode, SpeedingPercentage, UnderSpeedingPercentage, RedLightMargin;
  uint8_t Reserved2;
  char RoadwayNo[32], ViolationCode[16], ViolationDesc[128];
  uint8_t Reserved3;
  PictureSize Resolution;
  char VehicleSize[32];
  uint8_t VehicleLength, LightState;
  uint8_t Reserved4;
  uint8_t PictureIndex;
  uint8_t Reserved5[2];
  int32_t OverSpeedMargin, UnderSpeedMargin;
  char DrivingDirection[3][256], MachineName[256], MachineAddress[256], MachineGroup[256];
  uint32_t Flags;
  uint8_t Redundance[8];
  uint8_t Reserved6[120];
  char FilePath[260];
  DateTimeEx RedLightUTC;
  uint8_t Reserved7[4];
  char* DeviceAddress;
  float ActualShutter;
  uint8_t ActualGain;
  uint8_t Direction;  // 8 if missing in "TrafficCar", 0 if "TrafficCar" itself is missing
  uint8_t Reserved8;
  uint8_t CardInfoNum;
  struct Card {
    char CardNumber[36];
    uint8_t Reserved[32];
  } CardInfo[16];
  char DefendCode[64];
  int32_t TrafficBlackListID;
  uint8_t Reserved9[4];
  EVENT_COMM_INFO CommInfo;
  int32_t VehicleDirection;  // 1 head, 2 tail, 3 side
  uint8_t Reserved10[452];
};
static_assert(sizeof(DEV_EVENT_TRAFFICGATE_INFO) == 7744);

struct DEV_EVENT_TRAFFICSNAPSHOT_INFO {
  EventCommonInfo Common;
  uint8_t Reserved1[3];
  uint8_t CarWayNum;
  struct CarWay {  // lanes without a signal are left out
    uint8_t Lane;  // index in "CarWayInfo"
    uint8_t Reserved1[2];
    uint8_t SigNum;  // count of the signals; a null in the JSON leaves an empty element, which isn't counted
    struct Signal {
      int16_t Speed, CarLength;
      float RedTime, CapTime;
      uint8_t SigSequence, Type, Direction, LightColor;
      char SnapFlag[16];
    } SigInfo[3];
    uint8_t Reserved2[12];
  } CarWayInfo[8];
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved2[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  uint8_t Reserved3[344];
  EVENT_COMM_INFO CommInfo;
};
static_assert(sizeof(DEV_EVENT_TRAFFICSNAPSHOT_INFO) == 3576);

struct DEV_EVENT_TRAFFICMANUALSNAP_INFO {
  EventCommonInfo Common;
  int32_t Lane;
  char SerialNo[64];
  ZQ_MSG_OBJECT Object, Vehicle;
  uint8_t Reserved1[4];
  TrafficCarInfo TrafficCar;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t OpenStrobeState;  // state of the barrier: 1 closed, 2 automatic, 3 manual
  uint8_t Reserved2;
  uint8_t PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  int32_t ParkingInfoNum;
  int32_t VehicleDirection;     // 1 head, 2 tail, 3 side
  VideoObjectFull* FullObject;  // null if missing
  uint8_t Reserved3[488];
  struct {
    uint32_t Rough, Tare, Net;
  } WeighInfo;
  uint8_t Reserved4[500];
  EVENT_COMM_INFO CommInfo;
  struct Parking {
    int32_t Channel;  // -1 if missing
    uint32_t Status;
    char PlateNumber[64], ParkingNo[32];
    uint8_t Reserved[128];
  } ParkingInfo[32];
  Bool HasRealUTC;
  uint8_t Reserved5[4];
  DateTimeEx RealUTC;
  uint8_t Reserved6[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICMANUALSNAP_INFO) == 16144);

}  // namespace Quorin
