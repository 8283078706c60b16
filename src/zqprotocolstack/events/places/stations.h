// Events in stations, airports and lifts: aircraft, prams, luggage, tickets, the state of lifts, and people who are
// trapped in them.
#pragma once
#include "zqprotocolstack/events/people/faces.h"

namespace Quorin {

struct DEV_EVENT_ELEVATORABNORMAL_INFO {
  int32_t Channel, EventID;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t Action, Class;
  PointList DetectRegion;
  Point16 Direction[2];
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1928];
};
static_assert(sizeof(DEV_EVENT_ELEVATORABNORMAL_INFO) == 2264);

struct ApronLine {
  Point16 Points[2];
};

inline constexpr Names AirPlaneStateNames =
    ",Enter,Leave,ChockOn,ChockOff,NearBridge,LeaveBridge,OpenDoor,CloseDoor,FuelStart,FuelEnd,FoodStart,FoodEnd,"
    "BeltStart,BeltEnd,TractorIn,TractorOut,GuideIn,GuideOut";

struct DEV_EVENT_AIRPLANE_DETECT_INFO {
  int32_t Channel;
  uint8_t Reserved1[4];
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  EventFileInfo FileInfo;
  int32_t Class;
  uint32_t PresetID;
  uint8_t Reserved2[124];
  ApronLine GuideLine, StopLine[10];
  int32_t StopLineNum, AirPlaneID;
  ApronLine AirPlaneStopLine;
  struct Rect Rect;
  int32_t AirPlaneState;  // code of AirPlaneStateNames
  uint8_t Reserved3[4100];
};
static_assert(sizeof(DEV_EVENT_AIRPLANE_DETECT_INFO) == 4584);

struct DEV_EVENT_PRAM_DETECTION_INFO : PlainEventHead {
  int32_t Class;
  uint32_t RuleID;
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t PresetID;
  ZQ_MSG_OBJECT Objects[128];
  int32_t ObjectsNum;
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_PRAM_DETECTION_INFO) == 96040);
struct DEV_EVENT_BIG_BAGGAGE_DETECTION_INFO : DEV_EVENT_PRAM_DETECTION_INFO {};
struct DEV_EVENT_TICKET_EVADE_DETECTION_INFO : DEV_EVENT_PRAM_DETECTION_INFO {};

struct DEV_EVENT_SCALPER_ALARM_INFO {
  int32_t Channel;
  char Name[128];
  int32_t Action, EventID;
  uint32_t Sequence, RuleID;
  DateTimeEx UTC;
  Bool IsGlobalScene;
  struct ImageInfo ImageInfo;
  uint8_t Reserved1[512];
  ZQ_MSG_OBJECT Object;
  uint8_t Reserved2[4];
  FaceDbPersonInfo Person;
  uint32_t Similarity;
  int32_t Class;
  NET_FACE_ATTRIBUTE_INFO Face;  // all zeros if "Face" is missing
  uint32_t AppearTimes;
  char UID[32], FeatureVersion[32];
  uint8_t Reserved3[1028];
};
static_assert(sizeof(DEV_EVENT_SCALPER_ALARM_INFO) == 7832);

// Reads an event about people who are trapped in a lift. T is the record of the event or that of the alarm (stream/).
template <class T> void MapTrapped(Fields f, T& r) {
  MapEvent(f, r);
  f("RuleId", r.RuleId);
  f("PresetID", r.PresetID);
  f("TrappedTime", r.TrappedTime);
  f("CurrentNumber", r.CurrentNumber);
  f.plusOne("ElevatorWorkState", r.ElevatorWorkState);
  f("ElevatorFloor", r.ElevatorFloor);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("Objects", r.Objects, r.ObjectsNum);
  f("SceneImage", r.SceneImage);
}

struct DEV_EVENT_TRAPPED_IN_LIFT_DETECTION_INFO : EventHeaderBlock {
  uint32_t RuleId;
  char Name[128], Class[16];
  double PTS;
  int32_t GroupID, CountInGroup, IndexInGroup, EventID;
  uint32_t PresetID, TrappedTime, CurrentNumber;
  int32_t ElevatorWorkState;  // the number in the JSON plus 1; 0 if missing
  char ElevatorFloor[32];
  PointU16 DetectRegion[20];
  int32_t DetectRegionNum, ObjectsNum;
  ZQ_MSG_OBJECT* Objects;
  ImageRefIndexed SceneImage;
  uint8_t Reserved[1076];
};
static_assert(sizeof(DEV_EVENT_TRAPPED_IN_LIFT_DETECTION_INFO) == 2520);

struct DEV_EVENT_ELEVATOR_WORK_INFO : EventHeaderBlock {
  int32_t EventID;
  char Name[128], Class[32];
  uint32_t Sequence, RuleID;
  char ElevatorFloor[32];
  uint32_t ElevatorWorkState, ElevatorWorkSpeed;
  Bool IsCheckFloor;
  float Temperature;
  char TemperatureUnit[16];
  uint32_t AlarmButtonStat, DoorState, CurrentNumber, LevelingStat;
  int32_t ObjectsNum;
  uint8_t Reserved1[4];
  NonMotorObject Objects[8];
  SCENE_IMAGE_INFO_EX SceneImage;
  char Brightness[32];
  uint8_t Reserved2[4];
  double PTS;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(DEV_EVENT_ELEVATOR_WORK_INFO) == 119896);

// Reads the data of a lift. T is the record of the event "ElevatorAlarm" or that of the alarm (stream/).
template <class T> void MapLiftData(Fields f, T& r) {
  f("MaxAccel", r.MaxAccel);
  f("MaxSpeed", r.MaxSpeed);
  f("Speed", r.Speed);
  f("Accel", r.Accel);
  f("UnderFloor", r.UnderFloor);
  f("UpFloor", r.UpFloor);
  f("CurrentTemperature", r.CurrentTemperature);
  f("PeripheralData", r.PeripheralData);
  f("PeripheralAddress", r.PeripheralAddress);
}

struct DEV_EVENT_ELEVATOR_ALARM_INFO : EventHeaderBlock {
  int32_t EventID;
  char Name[128], AlarmType[32];
  double PTS, MaxAccel, MaxSpeed, Speed, Accel;
  char UnderFloor[32], UpFloor[32];
  int32_t CurrentTemperature;
  uint32_t PresetID;
  double PeripheralData;
  int32_t PeripheralAddress;
  uint8_t Reserved[1012];
};
static_assert(sizeof(DEV_EVENT_ELEVATOR_ALARM_INFO) == 2408);

}  // namespace Quorin
