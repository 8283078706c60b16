#include "config/storage/record.h"

#include "config/command.h"

namespace Quorin {

// Devices keep the kinds of recording in another order of bits than callers do.
struct KindBits {
  uint32_t device, caller;
};
static constexpr KindBits WeekBits[] = {{0x1, 0x4}, {0x2, 0x1}, {0x4, 0x2}, {0x10, 0x8}, {0x8, 0x10}};
static constexpr KindBits HolidayBits[] = {{0x1, 0x4}, {0x2, 0x1}, {0x4, 0x2}, {0x10, 0x8}};

template <size_t N>
static void MapSections(Fields f, TimeSection (&sections)[6], const KindBits (&bits)[N], uint32_t sameBits) {
  for (int i = 0; i < 6; ++i) {
    TimeSection section = sections[i];
    if (f.reading() && !f[i].isString()) continue;
    if (f.reading()) Map(f[i], section);
    const uint32_t mask = uint32_t(section.Enable);
    uint32_t mapped = mask & sameBits;
    for (const KindBits& bit : bits)
      if (mask & (f.reading() ? bit.device : bit.caller)) mapped |= f.reading() ? bit.caller : bit.device;
    section.Enable = int32_t(mapped);
    if (f.writing()) Map(f[i], section);
    else sections[i] = section;
  }
}

static void MapSchedule(Fields f, CFG_RECORD_INFO& r) {
  const Fields rows = f["TimeSection"];
  for (int day = 0; day < 7; ++day) MapSections(rows[day], r.stuTimeSection[day], WeekBits, 0x70060);
  if (f.reading()) r.bHolidaySchedule = rows.size() > 7;
  if (!r.bHolidaySchedule) return;
  f("HolidayEnable", r.bHolidayEnable);
  MapSections(rows[7], r.stuHolidayTimeSection, HolidayBits, f.reading() ? 0x70040 : 0x40);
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

extern const Rows<Command> RecordCommands = {
    Row<CFG_RECORD_INFO>(
        "Record", {}, {.tooShort = PackRules::WritesNull, .root = PackRules::ArrayUnlessExact, .cutsNewline = false}),
    ReadRow<CFG_RECORD_MANAGER_CAPS_INFO>("recordManager.getCaps", {.table = "caps",
                                                                    .result = ParseRules::MustSayTrue,
                                                                    .clears = ParseRules::Nothing,
                                                                    .missing = ParseRules::SucceedsUntold,
                                                                    .other = ParseRules::ReadsEmpty,
                                                                    .arrays = false,
                                                                    .exact = true}),
    ReadRow<CFG_RECORD_FINDER_GET_CAPS_INFO>("RecordFinder.getCaps", {.table = "caps",
                                                                      .clears = ParseRules::Nothing,
                                                                      .missing = ParseRules::ReadsEmpty,
                                                                      .other = ParseRules::ReadsEmpty,
                                                                      .arrays = false}),
};

}  // namespace Quorin
