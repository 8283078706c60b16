// Which actions alarms may trigger on a device, and within which ranges.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct CFG_LINKAGE_RANGE_INFO {
  Bool bSupport;
  int32_t nMin, nMax;
};

struct CFG_EVENT_MANAGER_CAPS_INFO {  // "RemoteEventManager.getCaps", "eventManager.getCaps"
  Bool bTimeSectionEnable, bRecordEnable, bAlarmOutEnable, bPtzLinkEnable, bSnapshotEnable, bMailEnable, bBeepEnable,
      bDejitterEnable, bTipEnable, bMonitorTourEnable, bMMSEnable, bSupportAlarmBell, bSupportAccessControl,
      bSupportAlarmServer, bSupportPtzLinkDelay, bSupportPSTNAlarmServer, bVoiceEnable, bLogEnable;
  CFG_LINKAGE_RANGE_INFO stuRecordLatch, stuAlarmOutLatch, stuDejitterRange;
  uint32_t dwSupportDisableLinkage, dwSupportDisableLinkageTimeSection;  // a bit for each action
  int32_t nDelayUploadSeqFileEventCount;
  char szDelayUploadSeqFileEvents[32][32];
  Bool bSupportTransferOfflineACK, bSupportReEnableLinkage;
  uint8_t byReserved[1016];
};
static_assert(sizeof(CFG_EVENT_MANAGER_CAPS_INFO) == 2168);

}  // namespace Quorin
