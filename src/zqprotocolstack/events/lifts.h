// Lifts at work, with alarms, or with people trapped in them.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/events/object.h"
#include "zqprotocolstack/records/non_motor.h"

namespace Quorin {

// People trapped in a lift: the same in the event and in what the event stream tells of it.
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
  DateTimeEx UTC;
  uint32_t RuleId;
  char Name[128], Class[16];
  double PTS;
  int32_t GroupID, CountInGroup, IndexInGroup, EventID;
  uint32_t PresetID, TrappedTime, CurrentNumber;
  int32_t ElevatorWorkState;  // one more than the number sent; 0 when there was none
  char ElevatorFloor[32];
  PointU16 DetectRegion[20];
  int32_t DetectRegionNum, ObjectsNum;
  ZQ_MSG_OBJECT* Objects;  // owned
  ImageRefIndexed SceneImage;
  uint8_t Reserved[1076];
};
static_assert(sizeof(DEV_EVENT_TRAPPED_IN_LIFT_DETECTION_INFO) == 2520);

struct DEV_EVENT_ELEVATOR_WORK_INFO : EventHeaderBlock {
  DateTimeEx UTC;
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

struct DEV_EVENT_ELEVATOR_ALARM_INFO : EventHeaderBlock {
  DateTimeEx UTC;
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
