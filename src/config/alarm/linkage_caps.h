// The capabilities of a device's event manager, such as the actions that alarms can trigger (linkages) and their
// ranges.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct CFG_LINKAGE_RANGE_INFO {
  Bool bSupport;       // whether the device sent the range
  int32_t nMin, nMax;  // 1 and 300 if bSupport is false
};

struct CFG_EVENT_MANAGER_CAPS_INFO {  // "RemoteEventManager.getCaps", "eventManager.getCaps"
  Bool bTimeSectionEnable, bRecordEnable, bAlarmOutEnable, bPtzLinkEnable, bSnapshotEnable, bMailEnable, bBeepEnable,
      bDejitterEnable, bTipEnable, bMonitorTourEnable, bMMSEnable, bSupportAlarmBell, bSupportAccessControl,
      bSupportAlarmServer, bSupportPtzLinkDelay, bSupportPSTNAlarmServer, bVoiceEnable, bLogEnable;
  CFG_LINKAGE_RANGE_INFO stuRecordLatch, stuAlarmOutLatch, stuDejitterRange;
  // Bit masks of actions: bit n stands for the number n in the JSON.
  uint32_t dwSupportDisableLinkage, dwSupportDisableLinkageTimeSection;
  int32_t nDelayUploadSeqFileEventCount;
  char szDelayUploadSeqFileEvents[32][32];
  Bool bSupportTransferOfflineACK, bSupportReEnableLinkage;
  uint8_t byReserved[1016];
};
static_assert(sizeof(CFG_EVENT_MANAGER_CAPS_INFO) == 2168);

struct EventHandlerCaps {  // "capsManager.get&EventManagerEventHandler"
  Bool TimeSectionEnable, RecordEnable, AlarmOutEnable, PtzLinkEnable, SnapshotEnable, MailEnable, BeepEnable,
      DejitterEnable, TipEnable, MonitorTourEnable;
};

}  // namespace Quorin
