// Alarms of traffic light controllers: phases, lamps, lanes, the current and the next step, and the measured traffic.
#pragma once
#include "zqprotocolstack/traffic/signal_controller.h"

namespace Quorin::Stream {

struct RtscPhase {
  int32_t phaseNum, phaseOrder;
  uint32_t carLamp, psgLamp;
  int32_t status;
  uint32_t cntDown;
  uint8_t Reserved[512];
};
// The numbers that devices send as "runMode".
inline constexpr uint8_t RtscRunModes[] = {0,   1,   250, 251, 252, 253, 254, 255, 242,
                                           243, 245, 246, 247, 248, 249, 224, 225, 226};
struct RtscPhaseRuning {
  int32_t Index, Action;
  int32_t runMode;  // the index in RtscRunModes of the number in the JSON; 0 any other
  int32_t runPhaseInfoNum;
  RtscPhase runPhaseInfo[16];
  uint8_t Reserved[512];
};
static_assert(sizeof(RtscPhaseRuning) == 9104);

struct RtscLamp {
  int32_t lampNum, status, cntDown;
  uint8_t Reserved[256];
};
struct RtscLampRuning {
  int32_t Index, Action;
  int32_t runMode;  // the index in RtscRunModes of the number in the JSON; 0 any other
  int32_t runLampInfoNum;
  RtscLamp runLampInfo[16];
  uint8_t Reserved[512];
};
static_assert(sizeof(RtscLampRuning) == 4816);

struct RtscHead {
  int32_t Index, Action;
  uint32_t Type;
  int32_t LongitudeNum;
  Packed<double> Longitude[3];
  int32_t LatitudeNum;
  uint8_t Reserved[4];
  Packed<double> Latitude[3], Altitude;
  DateTimeEx UTC;
};
static_assert(sizeof(RtscHead) == 116);

// `reserved` is the number of reserved bytes after the data of each lamp: 0 in RtscRunningLamps, 128 in
// RtscRunningInfo.
template <int reserved> struct RtscLampState {
  int32_t LampNo, LampType, RemainTime, LampColorNum, LampColor[4];
  uint8_t Reserved[reserved];
};
template <> struct RtscLampState<0> { int32_t LampNo, LampType, RemainTime, LampColorNum, LampColor[4]; };
template <int reserved> struct RtscEnterLamps {
  int32_t EnterDir, LampNumber, LampInfoNum;
  RtscLampState<reserved> LampInfo[48];
  uint8_t Reserved[reserved / 2];
};
template <> struct RtscEnterLamps<0> {
  int32_t EnterDir, LampNumber, LampInfoNum;
  RtscLampState<0> LampInfo[48];
};
template <int reserved> struct RtscRunningHead : RtscHead {
  int32_t Status, ControlMode;
  int32_t EnterNumber, EnterInfoNum;
  RtscEnterLamps<reserved> EnterInfo[8];
};

// After SetEventVariant(20483, 1), the application gets this struct instead of RtscRunningInfo. It lacks the lanes and
// steps.
struct RtscRunningLamps : RtscRunningHead<0> {
  uint8_t Reserved[4];
};
static_assert(sizeof(RtscRunningLamps) == 12520);

struct RtscEnterLanes {
  int32_t EnterDir, LaneNumber, laneInfoNum;
  NET_RTSC_LANE_INFO laneInfo[8];
  uint8_t Reserved[128];
};
struct RtscLaneControl {
  uint32_t Type;
  int32_t No, Dir, Status;
  uint8_t Reserved[128];
};
struct RtscRunningInfo : RtscRunningHead<128> {
  uint8_t Reserved1[128];
  struct {
    int32_t EnterNumber, EnterLaneStateNum;
    RtscEnterLanes EnterLaneState[8];
    uint8_t Reserved[128];
  } LaneState;
  struct {
    int32_t Number, CtrlInfoNum;
    RtscLaneControl CtrlInfo[64];
    uint8_t Reserved[128];
  } LaneCtrlState;
  NET_RTSC_STEP_STATE CurStepInfo, NextStepInfo;
  uint8_t Reserved2[260];
};
static_assert(sizeof(RtscRunningInfo) == 370864);

struct RtscLaneTraffic {
  int32_t Period, LaneType, TrafficFlux, AverageSpeed, IntervalAverageSpeed, TimeOccupyRatio, SpaceOccupyRatio,
      QueueLen;
  uint8_t Reserved[128];
};
struct RtscEnterTraffic {
  int32_t EnterDir, EnterLaneNumbner, LanTrafficInfoNum;
  RtscLaneTraffic LanTrafficInfo[8];
  uint8_t Reserved[128];
};
struct RtscLaneCondition {
  int32_t Type, State;
  uint8_t Reserved[128];
};
struct RtscEnterCondition {
  int32_t EnterDir, LaneNumber, LaneStateInfoNum;
  RtscLaneCondition LaneStateInfo[8];
  uint8_t Reserved[128];
};
struct RtscTrafficInfo : RtscHead {
  struct {
    int32_t EnterNumber, EnterTrafficInfoNum;
    RtscEnterTraffic EnterTrafficInfo[8];
    uint8_t Reserved[128];
  } TrafficInfo;
  struct {
    int32_t EnterNumber, EnterStateInfoNum;
    RtscEnterCondition EnterStateInfo[8];
    int32_t Period;
    uint8_t Reserved[124];
  } TrafficState;
  struct {
    char CarId[128], PlateNumber[128];
    int32_t CarType, Speed, Acceleration, HeadDirAngle, Alarm;
    uint8_t Reserved[256];
  } CarInfo;
  struct {
    char CarId[128], PlateNumber[128];
    int32_t DrivingDir, Event;
    uint8_t Reserved[384];
  } TrafficEvent;
};
static_assert(sizeof(RtscTrafficInfo) == 22752);

}  // namespace Quorin::Stream
