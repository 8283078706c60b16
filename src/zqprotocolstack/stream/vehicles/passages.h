// Alarms about vehicles that pass a junction, a camera or a radar, vehicles that are trusted or suspicious, and the
// weight of vehicles. Also "TrafficPictureAnalyse".
#pragma once
#include "zqprotocolstack/events/vehicles/passages.h"
#include "zqprotocolstack/records/radar.h"
#include "zqprotocolstack/records/traffic_list.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct JVDTInfo {
  uint32_t dwSize, GoodsWeight, SelfWeight, TotalWeight, StandardWeight, WeightScale;
  char CardNO[32];
};
static_assert(sizeof(JVDTInfo) == 56);

struct JVDTAlarm {
  uint32_t dwSize;
  int32_t Stopped;    // 0 when the alarm starts, otherwise 1
  int32_t AlarmType;  // 0 high, 1 low, 2 weight
  uint32_t GoodsWeight, SelfWeight, TotalWeight, StandardWeight, WeightScale, MaxGoodsWeight, MinGoodsWeight,
      AlarmWeight;
  int32_t WeightChange, CheckTime;
};
static_assert(sizeof(JVDTAlarm) == 52);

struct TrafficSuspiciousCar {
  uint32_t dwSize;
  int32_t State;  // -1 for the actions "Start", "Stop" and "State", otherwise 2
  ZQ_MSG_OBJECT Vehicle;
  TrafficListRecord CarInfo;
  EVENT_COMM_INFO CommInfo;
};
static_assert(sizeof(TrafficSuspiciousCar) == 3648);

struct TrafficPictureAnalyse {
  int32_t Index;
  char Name[128];
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  uint32_t EventID;
  ZQ_MSG_OBJECT Object, Vehicle;
  int32_t GroupID, CountInGroup, IndexInGroup;
  char FilePath[260];
  EVENT_COMM_INFO CommInfo;
  ZQ_MSG_OBJECT AnalysedObject, AnalysedVehicle;  // from "AnalyseInfo" in the JSON, like AnalysedCommInfo
  EVENT_COMM_INFO AnalysedCommInfo;
  uint8_t Reserved2[2048];
};
static_assert(sizeof(TrafficPictureAnalyse) == 9656);

struct TrafficVehicleInOut {
  int32_t Action, Index;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  uint32_t EventID;
  int32_t Lane;
  uint32_t RoadwayNumber;
  int32_t VehicleInOut;
  uint8_t Reserved[1028];
};
static_assert(sizeof(TrafficVehicleInOut) == 1224);

struct TrafficJunction {
  int32_t Action, Index;
  char Name[128];
  uint8_t MainSeat, SlaveSeat;  // codes of SafeBeltStateNames
  uint8_t VehicleDirection;     // 1 head, 2 tail
  uint8_t OpenStrobeState;      // state of the barrier: 1 closed, 2 automatic, 3 manual
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  uint32_t EventID;
  ZQ_MSG_OBJECT Object;
  int32_t Lane;
  // Bits from 0: red light, wrong lane, wrong direction, U-turn, traffic jam, "TrafficIdle", over a line.
  uint32_t Breaking;
  DateTimeEx RedLightUTC;
  EventFileInfo FileInfo;
  int32_t Sequence, Speed;
  uint8_t JunctionDirection;  // 1 forwards, 2 backwards
  uint8_t LightState;
  uint8_t Reserved2;
  uint8_t PictureIndex;
  ZQ_MSG_OBJECT Vehicle;
  uint32_t Flags;
  PictureSize Resolution;
  char RecordFile[128];
  WeighAndRadarInfo Custom;
  uint8_t Reserved3[8];
  uint8_t TextSource;
  GpsPoint GPS;
  Bool8 HasNonMotorFeature;
  // Bag to DownClothes describe the rider. Sex: 1 male, 2 female.
  uint8_t Bag, Umbrella, CarrierBag, Hat, Helmet, Sex, Age;
  Rect UpperBodyColor, LowerBodyColor;  // the four numbers of a colour
  uint8_t UpClothes, DownClothes;
  uint8_t Reserved4[154];
  int32_t TriggerType;
  uint8_t Reserved5[4];
  TrafficCarInfo TrafficCar;
  int32_t CardInfoNum;
  JunctionCard CardInfo[16];
  uint8_t Reserved6[4];
  EVENT_COMM_INFO CommInfo;
  Bool HasNonMotor;
  uint8_t Reserved7[4];
  NonMotorObject NonMotor;
  int32_t TrackStatus;  // the number in the JSON (0 to 2), otherwise 0
  char SerialNo[128];
  Bool HasRealUTC;
  uint8_t Reserved8[4];
  DateTimeEx RealUTC;
  uint8_t Reserved9[1872];
};
static_assert(sizeof(TrafficJunction) == 24848);

struct VehicleInOutInfo {
  int32_t Action, Index;
  char Name[128];
  DateTimeEx UTC;
  uint32_t EventID;
  RadarTrackObject* ObjectList;
  int32_t ObjectListNum;
  int32_t FlowPacketsNum;
  LaneFlowState FlowPackets[8];
  double RadarInstallAngle;
  uint8_t Reserved[1016];
};
static_assert(sizeof(VehicleInOutInfo) == 3584);

struct PassingVehicle {
  uint32_t CarId, Lane;
  char PlateNumber[32], PlateColor[32];
  int32_t Speed, CarSize;
  int32_t MoveState;  // 1 enters, 2 leaves
  DateTimeEx Time;
  uint32_t RoadwayNumber, CoilID;
  double CarX, CarY, CarAngle;
  char Category[32];
  uint32_t OccpyTimes;
  uint8_t Reserved[92];
};
static_assert(sizeof(PassingVehicle) == 280);

struct TrafficCarPassing {
  int32_t Action, Index;
  char Name[128];
  uint32_t EventID;
  DateTimeEx UTC;
  uint32_t UTCMS, TimeZone, FrameSequence;
  int32_t CarPassingNum;
  PassingVehicle CarPassing[16];
  uint8_t Reserved[1024];
};
static_assert(sizeof(TrafficCarPassing) == 5696);

struct TrafficTrustCar : EventHeaderBlock {
  int32_t Source;
  char Name[128];
  ZQ_MSG_OBJECT Vehicle, Object;
  TrafficListRecord CarInfo;
  uint8_t Reserved1[4];
  EVENT_COMM_INFO CommInfo;
  int32_t FrameSequence;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(TrafficTrustCar) == 6648);

}  // namespace Quorin::Stream
