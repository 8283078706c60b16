// The floor counters of lifts: the state of a lift, such as its floor, its speed and the number of people in it. Also
// how to calibrate the counters, and what they support.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_GET_ELEVATOR_WORK_INFO {
  uint32_t dwSize;
  int32_t Channel;
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_IN_GET_ELEVATOR_WORK_INFO) == 264);
void Map(Fields f, NET_IN_GET_ELEVATOR_WORK_INFO& r);
struct NET_OUT_GET_ELEVATOR_WORK_INFO {
  uint32_t dwSize, WorkState;
  char Floor[32];
  uint32_t WorkSpeed;
  Bool IsCheckFloor;
  uint32_t CurrentNumber;  // how many people are in the lift
  uint32_t DoorState;
  DateTime RealUTC, UTC;
  uint8_t Reserved[200];
};
static_assert(sizeof(NET_OUT_GET_ELEVATOR_WORK_INFO) == 304);
void Map(Fields f, NET_OUT_GET_ELEVATOR_WORK_INFO& r);

struct NET_IN_SET_ELEVATOR_WORK_INFO {
  uint32_t dwSize;
  int32_t Channel;
  char CheckBaseFloor[32];
};
static_assert(sizeof(NET_IN_SET_ELEVATOR_WORK_INFO) == 40);
void Map(Fields f, NET_IN_SET_ELEVATOR_WORK_INFO& r);

struct NET_IN_ELEVATOR_FLOOR_COUNTER_ATTACH {
  uint32_t dwSize;
  One<"Channel"> Channels[256];
  int32_t ChannelCount;
  uint8_t Reserved[16];
};
static_assert(sizeof(NET_IN_ELEVATOR_FLOOR_COUNTER_ATTACH) == 1048);
void Map(Fields f, NET_IN_ELEVATOR_FLOOR_COUNTER_ATTACH& r);

struct NET_NOTIFY_ELEVATOR_FLOOR_COUNTER_EXTDATA_INFO {  // a piece of a recorded file
  uint32_t StartTime, StopTime, Length, Offset;
  char FileName[256];
  uint8_t BinaryData[307200];
  int32_t BinaryDataLength;
  char Transfer[12];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_NOTIFY_ELEVATOR_FLOOR_COUNTER_EXTDATA_INFO) == 308512);
struct NET_NOTIFY_ELEVATOR_FLOOR_COUNTER_INFO {
  int32_t CurrentNumber;
  double Speed;
  int32_t FloorNum, Temperature;
  double Acceleration, VibrationAcceleration[2];
  int32_t Brightness, Channel;
  // Belongs to the request, and is valid until the next notification.
  NET_NOTIFY_ELEVATOR_FLOOR_COUNTER_EXTDATA_INFO* ExtData;
  uint8_t Reserved[1016];
};
static_assert(sizeof(NET_NOTIFY_ELEVATOR_FLOOR_COUNTER_INFO) == 1080);
void Map(Fields f, NET_NOTIFY_ELEVATOR_FLOOR_COUNTER_INFO& r);

struct NET_IN_FLOOR_CALIBRATE {
  uint32_t dwSize;
  int32_t Channel;
  char FloorNum[32];
  int32_t Benchmark;
};
static_assert(sizeof(NET_IN_FLOOR_CALIBRATE) == 44);
void Map(Fields f, NET_IN_FLOOR_CALIBRATE& r);
struct NET_OUT_FLOOR_CALIBRATE {
  uint32_t dwSize;
  double Height;
  int32_t LastFloor;
};
static_assert(sizeof(NET_OUT_FLOOR_CALIBRATE) == 24);
void Map(Fields f, NET_OUT_FLOOR_CALIBRATE& r);

struct NET_IN_AUTO_CALIBRATE {
  uint32_t dwSize;
  int32_t Mode;
};
static_assert(sizeof(NET_IN_AUTO_CALIBRATE) == 8);
void Map(Fields f, NET_IN_AUTO_CALIBRATE& r);
struct NET_OUT_GET_CALIBRATE_STATUS {
  uint32_t dwSize;
  int32_t AutoCalibrateResult;
};
static_assert(sizeof(NET_OUT_GET_CALIBRATE_STATUS) == 8);
void Map(Fields f, NET_OUT_GET_CALIBRATE_STATUS& r);

struct NET_IN_MODIFY_FLOOR_HEIGHT {
  uint32_t dwSize;
  int32_t Channel, FloorCount, HeightCount, Floors[32];
  double Heights[32];
};
static_assert(sizeof(NET_IN_MODIFY_FLOOR_HEIGHT) == 400);
void Map(Fields f, NET_IN_MODIFY_FLOOR_HEIGHT& r);

struct NET_IN_GET_ELEVATOR_FLOOR_COUNTER_CAPS {
  uint32_t dwSize;
  int32_t Channel;
};
static_assert(sizeof(NET_IN_GET_ELEVATOR_FLOOR_COUNTER_CAPS) == 8);
void Map(Fields f, NET_IN_GET_ELEVATOR_FLOOR_COUNTER_CAPS& r);
struct NET_OUT_GET_ELEVATOR_FLOOR_COUNTER_CAPS {
  uint32_t dwSize, Reserved1;
  Bool IsElevatorFloorCounter;
  int32_t AccelUpdateCountPerSec;
  Bool Support, SupportTemperature, SupportCurrentNumber, SupportSpeed, SupportFloorNumber, SupportDoorState;
  Bool SupportBrightness, SupportAutoCalibrate;
  uint8_t Reserved2[1024];
  Bool OpenDoorMove, TemperatureAbnormal, StopBetweenFloors, MoveUnderBottom, MoveOverTop, OverSpeed, SwayAbnormal;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(NET_OUT_GET_ELEVATOR_FLOOR_COUNTER_CAPS) == 2120);
void Map(Fields f, NET_OUT_GET_ELEVATOR_FLOOR_COUNTER_CAPS& r);

struct CReqElevatorGetElevatorWorkInfo : Request<"ElevatorFloorCounter.getElevatorWorkInfo",
                                                 NET_IN_GET_ELEVATOR_WORK_INFO, NET_OUT_GET_ELEVATOR_WORK_INFO> {};
struct CReqElevatorSetElevatorWorkInfo
    : Order<"ElevatorFloorCounter.setElevatorFloorInfo", NET_IN_SET_ELEVATOR_WORK_INFO> {};
struct CReqElevatorFloorCounterAttach
    : Attach<"ElevatorFloorCounter.attach", "client.notifyElevatorFloorCounterInfo",
             MergedRecord<NET_NOTIFY_ELEVATOR_FLOOR_COUNTER_INFO>, NET_IN_ELEVATOR_FLOOR_COUNTER_ATTACH> {};
struct CReqElevatorFloorCounterDetach : Detach<"ElevatorFloorCounter.detach"> {};
struct CReqElevatorFloorCounterCalibrat
    : Request<"ElevatorFloorCounter.floorCalibrate", NET_IN_FLOOR_CALIBRATE, NET_OUT_FLOOR_CALIBRATE> {};
struct CReqAutoCalibrate : Request<"ElevatorFloorCounter.autoCalibrate", NET_IN_AUTO_CALIBRATE> {};
struct CReqGetCalibrateStatus
    : Request<"ElevatorFloorCounter.getCalibrateStatus", NoRecord, NET_OUT_GET_CALIBRATE_STATUS> {};
struct CReqModifyFloorHeight : Request<"ElevatorFloorCounter.modifyFloorHeight", NET_IN_MODIFY_FLOOR_HEIGHT> {};
struct CReqGetElevatorFloorCounterCaps : Request<"ElevatorFloorCounter.getCaps", NET_IN_GET_ELEVATOR_FLOOR_COUNTER_CAPS,
                                                 NET_OUT_GET_ELEVATOR_FLOOR_COUNTER_CAPS> {};

}  // namespace Quorin
