// Lifts and doors.
#pragma once
#include "zqprotocolstack/events/object.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct EventInfoEx {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  Bool IsEventsTypeValid;  // these two are for the application
  uint32_t EventsType;
  uint8_t Reserved2[1012];
};
static_assert(sizeof(EventInfoEx) == 1064);

struct ElevatorWorkInfo {
  int32_t Index, Action;
  DateTimeEx UTC;
  uint32_t CurrentNumber;
  EventInfoEx Info;
  double PTS;
  char ElevatorFloor[32];
  uint32_t ElevatorWorkState, ElevatorWorkSpeed;
  Bool IsCheckFloor;
  uint32_t DoorState;
  char TemperatureUnit[16], Brightness[32];
  float Temperature;
  uint8_t Reserved[972];
};
static_assert(sizeof(ElevatorWorkInfo) == 2192);
void Map(Fields f, ElevatorWorkInfo& r);

struct ElevatorAlarm {
  int32_t Index, Action;
  EventInfoEx Info;
  DateTimeEx UTC;
  uint32_t EventID;
  char Name[128], AlarmType[32];
  double PTS, MaxAccel, MaxSpeed, Speed, Accel;
  char UnderFloor[32], UpFloor[32];
  int32_t CurrentTemperature;
  uint32_t PresetID;
  double PeripheralData;
  int32_t PeripheralAddress;
  uint8_t Reserved[1012];
};
static_assert(sizeof(ElevatorAlarm) == 2408);
void Map(Fields f, ElevatorAlarm& r);

struct DoorStateAbnormal {
  WeekTimeSchedule DSTimeSection;
  uint32_t DoorState;
  uint8_t Reserved[124];
};
struct OpenDoorAbnormal {
  WeekTimeSchedule ODTimeSection;
  uint32_t LongTime;
  uint8_t Reserved[124];
};
struct DoorStateDetection {
  int32_t Index, Action;
  char Name[128], Class[16];
  int32_t RuleId, GroupID, CountInGroup, IndexInGroup;
  double PTS;
  DateTimeEx UTC;
  uint32_t EventID, PresetID;
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  ImageRefIndexed SceneImage;
  uint8_t Reserved1[52];
  char AlarmType[32];
  Stream::DoorStateAbnormal DoorStateAbnormal;
  Stream::OpenDoorAbnormal OpenDoorAbnormal;
  ZQ_MSG_OBJECT* Objects;
  int32_t ObjectsNum;
  uint8_t Reserved2[1012];
};
static_assert(sizeof(DoorStateDetection) == 4384);
void Map(Fields f, DoorStateDetection& r);

struct ElevatorRunInfo : EventHeaderBlock {
  uint32_t RunTimeTotal;
  double PTS;
  char Name[128];
  uint32_t PresetID, EventID;
  char BeginFloor[32], EndFloor[32];
  DateTime BeginTime, EndTime;
  uint32_t RunMileageTotal, EnteredNumber, ExitedNumber, DirectionChangeNum, OpenDoorNum, MoveNum;
  double Distance;
  uint32_t FloorChangeNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(ElevatorRunInfo) == 2424);
void Map(Fields f, ElevatorRunInfo& r);

struct OpenCloseDoorDetection : NamedEventHead {
  uint32_t RuleId;
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t PresetID;
  int32_t ObjectsNum;
  ImageRefWithId SceneImage;
  uint8_t Reserved1[464];
  ZQ_MSG_OBJECT Objects[64];
  PointU16 DetectRegion[20];
  int32_t DetectRegionNum, OpenCloseCount;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(OpenCloseDoorDetection) == 50544);
void Map(Fields f, OpenCloseDoorDetection& r);

struct TrappedInLiftDetection : EventHeaderBlock {
  uint32_t RuleId;
  char Name[128], Class[16];
  double PTS;
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t EventID, PresetID, TrappedTime, CurrentNumber;
  int32_t ElevatorWorkState;  // one more than the number sent; 0 when there was none
  char ElevatorFloor[32];
  PointU16 DetectRegion[20];
  int32_t DetectRegionNum, ObjectsNum;
  ZQ_MSG_OBJECT* Objects;  // owned
  ImageRefIndexed SceneImage;
  uint8_t Reserved[1076];
};
static_assert(sizeof(TrappedInLiftDetection) == 2520);
void Map(Fields f, TrappedInLiftDetection& r);

}  // namespace Quorin::Stream
