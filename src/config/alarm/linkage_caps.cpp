#include "config/alarm/linkage_caps.h"

#include "config/command.h"

namespace Quorin {

static void ReadRange(Fields range, Fields low, Fields high, CFG_LINKAGE_RANGE_INFO& r) {
  if (range.isNull()) r = {{0}, 1, 300};
  else r = {{1}, low.asInt(), high.asInt()};
}

static uint32_t ReadBits(Fields numbers) {
  uint32_t bits = 0;
  for (int i = 0; i < 32; ++i)
    if (const Fields number = numbers[i]; !number.isNull() && uint32_t(number.asInt()) < 32)
      bits |= 1u << number.asInt();
  return bits;
}

static void Map(Fields f, CFG_EVENT_MANAGER_CAPS_INFO& r) {
  f("TimeSectionEnable", r.bTimeSectionEnable);
  f("RecordEnable", r.bRecordEnable);
  f("AlarmOutEnable", r.bAlarmOutEnable);
  f("PtzLinkEnable", r.bPtzLinkEnable);
  f("SnapshotEnable", r.bSnapshotEnable);
  f("MailEnable", r.bMailEnable);
  f("BeepEnable", r.bBeepEnable);
  f("DejitterEnable", r.bDejitterEnable);
  f("TipEnable", r.bTipEnable);
  f("MonitorTourEnable", r.bMonitorTourEnable);
  f("MMSEnable", r.bMMSEnable);
  f("SupportAlarmBell", r.bSupportAlarmBell);
  f("SupportAccessControl", r.bSupportAccessControl);
  f("SupportAlarmServer", r.bSupportAlarmServer);
  f("SupportPtzLinkDelay", r.bSupportPtzLinkDelay);
  f("SupportPSTNAlarmServer", r.bSupportPSTNAlarmServer);
  f("VoiceEnable", r.bVoiceEnable);
  f("LogEnable", r.bLogEnable);
  const Fields record = f["RecordLatch"], output = f["AlarmOutLatch"], dejitter = f["DejitterRange"];
  ReadRange(record, record[0], record[1], r.stuRecordLatch);
  ReadRange(output, output[0], output[1], r.stuAlarmOutLatch);
  ReadRange(dejitter, dejitter["Min"], dejitter["Max"], r.stuDejitterRange);
  r.dwSupportDisableLinkage = ReadBits(f["SupportDisableLinkage"]);
  r.dwSupportDisableLinkageTimeSection = ReadBits(f["SupportDisableLinkageTimeSection"]);
  f("SupportDelayUploadSeqFileEvents", r.szDelayUploadSeqFileEvents, r.nDelayUploadSeqFileEventCount);
  f["TransferOffline"].ifPresent("SupportTransferOfflineACK", r.bSupportTransferOfflineACK);
  f("SupportReEnableLinkage", r.bSupportReEnableLinkage);
}

// The reply for remote devices is an array of capabilities. Only the first element is read.
static uint32_t MapFirst(Fields caps, const Records& records) {
  return !caps[0].isNull() && records.map(0, caps[0]) ? 1 : Failed;
}

static void Map(Fields f, EventHandlerCaps& r) {
  f("TimeSectionEnable", r.TimeSectionEnable);
  f("RecordEnable", r.RecordEnable);
  f("AlarmOutEnable", r.AlarmOutEnable);
  f("PtzLinkEnable", r.PtzLinkEnable);
  f("SnapshotEnable", r.SnapshotEnable);
  f("MailEnable", r.MailEnable);
  f("BeepEnable", r.BeepEnable);
  f("DejitterEnable", r.DejitterEnable);
  f("TipEnable", r.TipEnable);
  f("MonitorTourEnable", r.MonitorTourEnable);
}

extern const Rows<Command> LinkageCapsCommands = {
    ReadRow<CFG_EVENT_MANAGER_CAPS_INFO>("eventManager.getCaps", OneRecord.withoutClearing().withTable("caps")),
    ReadRow<CFG_EVENT_MANAGER_CAPS_INFO>(
        "RemoteEventManager.getCaps",
        {.table = "Caps", .clears = ParseRules::Nothing, .ifMissing = ParseRules::Fails, .mayBeOneRecord = false},
        MapFirst),
    ReadRow<EventHandlerCaps>("capsManager.get&EventManagerEventHandler", Caps.withOptionalResult()),
};

}  // namespace Quorin
