#include "config/storage/record.h"

#include <algorithm>

#include "config/command.h"

namespace Quorin {

void MapRecordSection(Fields f, TimeSection& r) {
  static constexpr struct {
    int32_t device, caller;
  } Bits[] = {{0x1, 0x4}, {0x2, 0x1}, {0x4, 0x2}, {0x10, 0x8}, {0x8, 0x10}};
  TimeSection section = r;
  if (f.reading()) Map(f, section);
  int32_t mask = section.Enable & 0x70060;  // these bits are the same in JSON and record
  for (const auto& [device, caller] : Bits) {
    const int32_t from = f.reading() ? device : caller;
    const int32_t to = f.reading() ? caller : device;
    if (section.Enable & from) mask |= to;
  }
  section.Enable = mask;
  if (f.writing()) Map(f, section);
  else r = section;
}

static void MapDay(Fields f, TimeSection (&sections)[6]) {
  for (int i = 0; i < 6; ++i) MapRecordSection(f[i], sections[i]);
}

static void MapSchedule(Fields f, CFG_RECORD_INFO& r) {
  const Fields rows = f["TimeSection"];
  for (int day = 0; day < 7; ++day) MapDay(rows[day], r.stuTimeSection[day]);
  if (f.reading()) r.bHolidaySchedule = rows.size() > 7;
  if (!r.bHolidaySchedule) return;
  f("HolidayEnable", r.bHolidayEnable);
  MapDay(rows[7], r.stuHolidayTimeSection);
}

static void Map(Fields f, CFG_RECORD_BACKUP_LIVE_INFO& r) {
  f("Enable", r.bEnable);
  f("BackupRate", r.nBackupRate);
  f("TimeSection", r.stuTimeSection);
}

static void Map(Fields f, CFG_RECORD_INFO& r) {
  if (f.reading()) {
    const TableContext& table = TableOf(f);
    r.nVersion = 3;
    r.nChannel = table.index < 0 ? table.reply["channel"].asInt() : table.index;
  }
  f("PreRecord", r.nPreRecord);
  f("Redundancy", r.bRedundancy);
  MapSchedule(f, r);
  if (f.reading() || r.nStream >= 0) f.natural("Stream", r.nStream);
  f("BackupLive", r.stuBackupLive, r.nBackupLiveNum);
  f("SaveVideo", r.bSaveVideo);
  f("SaveAudio", r.bSaveAudio);
  f("Enable", r.bEnable);
  f("MaxRecordTime", r.nMaxRecordTime);
}

static void Map(Fields f, CFG_RECORD_MANAGER_CAPS_INFO& r) {
  f("SupportHoliday", r.bSupportHoliday);
  f("SupportExtraRecordMode", r.bSupportExtraRecordMode);
  f("MaxPreRecordTime", r.nMaxPreRecordTime);
  f("MaxRemoteBitrate", r.nMaxRemoteBitrate);
  f("MaxRemoteRawBitrate", r.nMaxRemoteRawBitrate);
  f("MaxStreams", r.nMaxStreams);
  f("SupportRecordConfig", r.bSupportRecordConfig);
}

static void Map(Fields f, CFG_RECORD_FINDER_GET_CAPS_INFO& r) {
  if (!f.has("MaxPageSize")) return;
  f("MaxPageSize", r.nMaxPageSize);
  f("SupportRealUTC", r.bSupportRealUTC);
}

static void Map(Fields f, CFG_HOLIDAY_SCHEDULE_INFO& r) {
  if (f.reading()) {  // the device counts channels from 1
    r.nChannel = int32_t(uint32_t(f["Chn"].asInt()) - 1);
    r.bEnable = f["En"].asInt();
  } else {
    f["Chn"].store(int32_t(uint32_t(r.nChannel) + 1));
    f["En"].store(r.bEnable != 0);
  }
  f.all("MonthSchedule", r.nMonthSchedule);
  MapSections(f["TimeSectionGroup"], r.stuTimeSection, 6);
}

static uint32_t MapHolidays(Fields reply, const Records& records) {
  const Fields list = reply["HolidaySchedule"];
  if (reply.writing() || list.isArray()) return records.list(list);
  if (!list.isObject()) return 0;
  records.map(0, list);
  return 1;
}

static void Map(Fields f, RecordModeConfig& r) {
  f("Mode", r.Mode);
  f("ModeExtra1", r.ModeExtra1);
  f("ModeExtra2", r.ModeExtra2);
}

static void Map(Fields f, SnapConfig& r) { f("TimeSection", r.TimeSection); }

static bool Map(Fields f, CFG_EMERGENCY_RECORD_FOR_PULL_INFO& r) {
  if (f.reading()) r.nCount = f.isObject() ? int32_t(std::min(f.size(), 8u)) : 0;
  for (uint32_t i = 0; i < uint32_t(r.nCount) && i < 8; ++i) {
    CFG_EMERGENCY_RECORD_ITEM_INFO& entry = r.stuEntries[i];
    if (f.writing() && !entry.szName[0]) return false;
    const Fields item = f.memberAt(int(i), entry.szName);
    item("Enable", entry.bEnable);
    item("MaxTime", entry.nMaxTime);
  }
  return true;
}

extern const Rows<Command> RecordCommands = {
    Row<CFG_RECORD_INFO>(
        "Record", {},
        {.ifTooShort = PackRules::WritesNull, .root = PackRules::ArrayUnlessExact, .mayDropNewline = false}),
    ReadRow<CFG_RECORD_MANAGER_CAPS_INFO>("recordManager.getCaps", {.table = "caps",
                                                                    .result = ParseRules::MustBeExactlyTrueOrMissing,
                                                                    .ifMissing = ParseRules::SucceedsWithoutLength,
                                                                    .ifOtherType = ParseRules::ReadsAnyway,
                                                                    .mayBeArray = false,
                                                                    .needsExactSize = true}),
    ReadRow<CFG_RECORD_FINDER_GET_CAPS_INFO>("RecordFinder.getCaps", Caps.withoutClearing()),
    Row<CFG_HOLIDAY_SCHEDULE_INFO>("HolidaySchedule", WholeReply,
                                   {.ifTooShort = PackRules::WritesNull, .mayDropNewline = false}, MapHolidays),
    Row<RecordModeConfig>("RecordMode", {}, ArrayUnlessExact(NullForShort)),
    Row<SnapConfig>("Snap", OneOrEmpty.ofOneChannel(), NullForShort),
    Row<CFG_EMERGENCY_RECORD_FOR_PULL_INFO>("EmergencyRecordForPull", OneOrEmpty, WholeText),
};

}  // namespace Quorin
