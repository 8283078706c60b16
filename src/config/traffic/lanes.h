// Settings of the lanes of a traffic camera, and of the devices beside them, such as barriers, lamps and coils.
#pragma once
#include "config/alarm/linkage.h"

namespace Quorin {

struct CFG_TRAFFIC_STROBE_INFO {  // "TrafficStrobe"
  ExactBool bEnable;
  CountOrNone nControlTypeNum;
  int32_t emControlType[16];  // what opens the barrier: 1 trusted cars, 2 the cars in emAllSnapCar, 3 a command
  AlarmLinkage stuEventHandler, stuEventHandlerClose;
  CountOrNone nAllSnapCarNum;
  int32_t emAllSnapCar[32];  // 1 cars with a plate, 2 cars without a plate
  ExactBool bFlowCarEnable;  // passing cars keep the barrier open
};
static_assert(sizeof(CFG_TRAFFIC_STROBE_INFO) == 674512);

struct CFG_VOICE_BROADCAST_INFO {
  CountOrNone nEnableNum;
  int32_t emEnable[16];  // what is announced: 1 tips, 2 the plate
  char szNormalCar[260], szTrustCar[260], szSuspiciousCar[260];
};
static_assert(sizeof(CFG_VOICE_BROADCAST_INFO) == 848);

struct CFG_TRAFFIC_VOICE_BROADCAST_INFO {  // "TrafficVoiceBroadcast"
  CountOrNone nBroadcastNum;
  CFG_VOICE_BROADCAST_INFO stuBroadcast[8];
};
static_assert(sizeof(CFG_TRAFFIC_VOICE_BROADCAST_INFO) == 6788);

struct CFG_LANES_STATE_REPORT_INFO {  // "LanesStateReport"
  ExactIntBool bEnable;
  int32_t nPeriod;
};
static_assert(sizeof(CFG_LANES_STATE_REPORT_INFO) == 8);

struct CFG_WORK_STATE_INFO {  // "WorkState"
  int32_t nReserved;
  int32_t nState, nMatchMode;
};
static_assert(sizeof(CFG_WORK_STATE_INFO) == 12);

struct CFG_CONSTANT_LAMP_ITEM_INFO {
  uint32_t nLightMask, nBrightness, nPreValue;
  int32_t emMode;  // 0 to 2; -1 any other, not written; unchanged if missing
  // What the lamp follows: 1 the time, 2 the brightness, 3 the state of the parking spaces, 4 the infrared filter.
  int32_t emAutoMode;
  WeekTimeSchedule stuTimeSchedule;
  uint32_t nCarPassBrightness;
  uint8_t byReserved[1020];
};
static_assert(sizeof(CFG_CONSTANT_LAMP_ITEM_INFO) == 2392);

struct CFG_CONSTANT_LAMP_INFO {  // "ConstantLamp"
  int32_t nLampNum;
  CFG_CONSTANT_LAMP_ITEM_INFO stuLamp[16];
};
static_assert(sizeof(CFG_CONSTANT_LAMP_INFO) == 38276);

struct CFG_TRAFFIC_IO_COIL_INFO {
  uint32_t nCoilID;
  int32_t emTriggerMode;  // 0 to 3; 0 if missing, unchanged for any other
  int32_t emType;         // 0 or 1; 0 if missing, unchanged for any other
  uint32_t nDelayFlashID, nFlashSerialID;
  int32_t emRedDirection;  // 0 to 7; 0 if missing, unchanged for any other
  uint32_t nNextTriggerTime, nDelayTriggerTime;
  int32_t emSnapTriggerMode;  // 0 to 3; 0 if missing, unchanged for any other
};
static_assert(sizeof(CFG_TRAFFIC_IO_COIL_INFO) == 36);

struct CFG_TRAFFIC_IO_LANE_INFO {
  uint32_t nLaneNumber, nCarScheme;
  int32_t emWorkMode;  // 0 to 2; 0 if missing, unchanged for any other
  int32_t nCoilNum;
  CFG_TRAFFIC_IO_COIL_INFO stuCoils[32];
  uint8_t byReserved[2048];
};
static_assert(sizeof(CFG_TRAFFIC_IO_LANE_INFO) == 3216);

struct CFG_TRAFFIC_IO_INFO {  // "TrafficIO"
  Bool bEnable;               // unchanged if missing
  int32_t nLaneNum;
  CFG_TRAFFIC_IO_LANE_INFO stuLanes[16];
};
static_assert(sizeof(CFG_TRAFFIC_IO_INFO) == 51464);

}  // namespace Quorin
