// Alarms about offences of drivers, riders and pedestrians.
#pragma once
#include "zqprotocolstack/records/non_motor.h"
#include "zqprotocolstack/stream/traffic/flow.h"

namespace Quorin::Stream {

// Each of these alarms has the members of TrafficJam or TrafficRoadAlert, which flow.h declares.
using TrafficPedestrain = TrafficJam;
using TrafficOverYellowLine = TrafficJam;
using TrafficRetrograde = TrafficRoadAlert;
using TrafficCrossLane = TrafficRoadAlert;
using TrafficVehicleRacing = TrafficRoadAlert;
using TrafficCarDistanceShort = TrafficRoadAlert;

struct RadarHighSpeed {
  DateTimeEx Time;  // in UTC
  float Speed;
  char Plate[16];
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  uint8_t Reserved[960];
};
static_assert(sizeof(RadarHighSpeed) == 1056);

struct TrafficPedestrianRunRedLight : StreamEventHead {
  uint8_t Reserved1[1024];
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(TrafficPedestrianRunRedLight) == 2144);

struct TrafficOverSpeed : StreamEventHead {
  int32_t Speed, UpperLimit, LowerLimit;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  int32_t Lane;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(TrafficOverSpeed) == 2160);

struct TrafficUnderSpeed : StreamEventHead {
  int32_t Speed, UpperLimit, LowerLimit, Lane;
  uint8_t Reserved[1024];
};
static_assert(sizeof(TrafficUnderSpeed) == 1096);

struct NonMotorEntrying : IndexActionPtsHead {
  uint32_t Sequence;
  int32_t ObjectsNum;
  NonMotorObject Objects[8];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NonMotorEntrying) == 117760);

}  // namespace Quorin::Stream
