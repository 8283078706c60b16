// Things that a device watches or serves beside the picture: infrared sensors, an oil tank, telnet.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct CFG_IOT_INFRARED_DETECT_INFO {
  Bool bEnable[8];
  int32_t nDetectRadius;
};
static_assert(sizeof(CFG_IOT_INFRARED_DETECT_INFO) == 36);

struct CFG_IOT_RECORD_HANDLE_INFO {
  Bool bEnable;
  int32_t nRecordTime;
};
struct CFG_IOT_SNAP_HANDLE_INFO {
  Bool bEnable;
  int32_t nSnapNum;
};

struct CFG_OIL_MASS_INFO {
  int32_t nTankVolume, nNotifyInterval, nLowOil, nAlarmInterval;
};

struct CFG_TELNET_INFO {
  Bool bEnable;
};

}  // namespace Quorin
