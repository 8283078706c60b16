// Lifts and doors.
#pragma once
#include "zqprotocolstack/events/object.h"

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

}  // namespace Quorin::Stream
