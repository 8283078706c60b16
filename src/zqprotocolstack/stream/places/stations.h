// Alarms about lifts, streets, shops and banks.
#pragma once
#include "zqprotocolstack/records/object.h"
#include "zqprotocolstack/stream/event_handler.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

// Holds the event details that ElevatorWorkInfo and ElevatorAlarm embed as Info, followed by the
// records that the Map functions for lifts, parking, shops and banks fill. Each record has a fixed
// size, checked by the static_assert after it, with Reserved arrays as spare room. Lists are
// stored as an array of fixed capacity with a count beside it, except the objects of
// TrappedInLiftDetection, which hang on a pointer. Some records derive from a shared head, others
// list the same fields in an order of their own, so offsets must not be carried from one to
// another.
struct EventInfoEx {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  Bool IsEventsTypeValid;  // not read from the JSON
  uint32_t EventsType;     // not read from the JSON
  uint8_t Reserved2[1012];
};
static_assert(sizeof(EventInfoEx) == 1064);

struct ElevatorWorkInfo {
  int32_t Index, Action;
  DateTimeEx UTC;
  uint32_t CurrentNumber;
  // Info takes 1064 bytes in the middle of the record, which puts PTS at byte 1112, a multiple of
  // 8 as a double needs.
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

struct LiftState : IndexActionTimeHead {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  int32_t CurFloor;
  // -1 marks a missing number here and in Faults, so test for it before using either as a code.
  int32_t Direction;  // -1 if missing
  int32_t Faults;     // -1 if missing
  uint8_t Reserved3[1024];
};
static_assert(sizeof(LiftState) == 2144);

// Unlike its neighbours this record has no Reserved array, so an added field changes its size of
// 644 bytes.
struct FinaceScheme {
  uint32_t dwSize;
  int32_t Index;
  char BusinessSeverID[64];
  int32_t BusinessSeverType;  // the number in the JSON (1 to 5), otherwise 0
  DateTime FinaceSchemeTime, SchemeStartTime, SchemeEndTime;
  char ProductName[128], CardNo[64], PersonID[64], PersonName[64], OrgNo[64], StuffID[64];
  DateTime RecStartTime, RecEndTime;
};
static_assert(sizeof(FinaceScheme) == 644);

struct POSManage {
  int32_t Action;
  int32_t Type;  // 0 add, 1 remove, 2 modify
  uint32_t PosID;
  char Name[64];
  // Room for 32 channels; LinkChannelNum tells how many entries count.
  int32_t LinkChannel[32], LinkChannelNum;
  int32_t Protocol;  // 1 NONE, 2 POS
  uint8_t Reserved[1024];
};
static_assert(sizeof(POSManage) == 1236);

struct PasteDetection {
  int32_t Index;
  char Name[128];
  // Fills the gap after 132 bytes of fields, so that PTS starts at byte 136, a multiple of 8.
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  ZQ_MSG_OBJECT Object;
  uint32_t PointsNum;
  // Filled from the JSON key DetectRegion, in spite of the different name.
  Point16 Points[20];
  EventHandlerInfo EventHandler;
  uint8_t Action;
  uint8_t Reserved2[1023];
};
static_assert(sizeof(PasteDetection) == 2984);

struct CityMotorParking : IndexedEventHead {
  int32_t Class, ObjectsNum;  // Class: code of RuleClassNames
  ZQ_MSG_OBJECT Objects[64];
  char PresetName[64];
  uint32_t PresetID;
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  char SourceID[32];
  uint32_t ParkingDuration;
  // Check this before PtzPosition: it is set just when the JSON held an array of at least three
  // entries.
  Bool HasPtzPosition;
  double PtzPosition[3];
  uint8_t Reserved1[32];
  uint32_t Status;  // the number in the JSON plus 1; 1 if missing
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
  char DetectRegionName[128];
  int32_t DetectRegionNumber;
  uint8_t Reserved4[1896];
};
static_assert(sizeof(CityMotorParking) == 50896);

struct TrappedInLiftDetection : EventHeaderBlock {
  uint32_t RuleId;
  char Name[128], Class[16];
  double PTS;
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t EventID, PresetID, TrappedTime, CurrentNumber;
  // A sent 0 is stored as 1, so 0 is left to mean that no state came.
  int32_t ElevatorWorkState;  // the number in the JSON plus 1; 0 if missing
  char ElevatorFloor[32];
  PointU16 DetectRegion[20];
  int32_t DetectRegionNum, ObjectsNum;
  // The objects lie outside the record, ObjectsNum of them. A plain copy of the record copies the
  // pointer, so both copies then share the same objects.
  ZQ_MSG_OBJECT* Objects;
  ImageRefIndexed SceneImage;
  uint8_t Reserved[1076];
};
static_assert(sizeof(TrappedInLiftDetection) == 2520);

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

struct ElevatorRunInfo : EventHeaderBlock {
  uint32_t RunTimeTotal;
  double PTS;
  char Name[128];
  uint32_t PresetID, EventID;
  char BeginFloor[32], EndFloor[32];
  // Plain DateTime fields of 24 bytes each, not the 36-byte DateTimeEx used for event times in
  // other records.
  DateTime BeginTime, EndTime;  // in UTC
  uint32_t RunMileageTotal, EnteredNumber, ExitedNumber, DirectionChangeNum, OpenDoorNum, MoveNum;
  double Distance;
  uint32_t FloorChangeNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(ElevatorRunInfo) == 2424);

}  // namespace Quorin::Stream
