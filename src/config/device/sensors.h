// Settings of IoT devices: infrared detection, recording and snapshots.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct CFG_IOT_INFRARED_DETECT_INFO {  // "IOT_InfraredDetect"
  Bool bEnable[8];
  int32_t nDetectRadius;
};
static_assert(sizeof(CFG_IOT_INFRARED_DETECT_INFO) == 36);

struct CFG_IOT_RECORD_HANDLE_INFO {  // "IOT_RecordHandle"
  Bool bEnable;
  int32_t nRecordTime;
};
struct CFG_IOT_SNAP_HANDLE_INFO {  // "IOT_SnapHandle"
  Bool bEnable;
  int32_t nSnapNum;
};

}  // namespace Quorin
