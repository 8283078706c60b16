#include "config/alarm/analog_alarm.h"

#include <algorithm>

#include "config/command.h"

namespace Quorin {

// The device sends the flags as the decimal digits of a number: 101 means that the flags of limits 0 and 2 are set.
static void MapFlags(Fields mode, AnalogAlarmConfig& r) {
  int32_t digits = mode.reading() ? mode.asInt() : 0;
  uint32_t flags = mode.reading() ? 0 : r.LimitFlags;
  for (uint32_t i = 0, unit = 1; i < r.AlarmLimitCount && i < 8; ++i, unit *= 10) {
    if (mode.reading()) flags |= uint32_t(digits / int32_t(unit) & 1) << i;
    else if (flags >> i & 1) digits += int32_t(unit);
  }
  if (mode.reading()) r.LimitFlags = uint8_t(flags);
  else mode.store(digits);
}

static void Map(Fields f, AnalogAlarmConfig& r) {
  f("Enable", r.Enable);
  f("Name", r.Name);
  f("UpperLimit", r.UpperLimit);
  f("LowerLimit", r.LowerLimit);
  f("Sensitivity", r.Sensitivity);
  f("Compensation", r.Compensation);
  f.preserve(r.AlarmLimitCount);  // if "AlarmLimit" is missing, the previous count says how many flags "Mode" has
  f.strictIfPresent("AlarmLimit", r.AlarmLimits, r.AlarmLimitCount);
  for (int i = 0; f.reading() && f.has("AlarmLimit") && i < 4; ++i)
    r.AlarmLimitFirst[i] = float(f["AlarmLimit"][i].asDouble());
  // Without limits the record has no flags. Don't write 0 then: it would clear the device's flags.
  if (f.reading() ? f.has("Mode") : r.AlarmLimitCount > 0) MapFlags(f["Mode"], r);
  if (f.reading() && !f["AlarmLimit"].size()) r.AlarmLimitCount = 0;  // so that zeros aren't written back as limits
  f("SenseMethod", r.SenseMethod, SenseMethodNames);
  f("Type", r.Type);
  MapPlace(f, r);
  f("NotifyInterval", r.NotifyInterval);
  f("AlarmInterval", r.AlarmInterval);
  f("EventHandler", r.EventHandler);
}

static void Map(Fields f, AnalogAlarmCaps& r) {
  f("LocalAnalogs", r.LocalAnalogs);
  f("ExAnalogs", r.ExAnalogs);
  f("SupportSenseMethod", r.SenseMethodLists, r.SenseMethodListCount);
}

static void Map(Fields f, SensorSamplingConfig& r) {
  f.ifPresent("DetectionPeriod", r.DetectionPeriod);
  f.ifPresent("StorageItem", r.StorageItem);
}

static bool Map(Fields f, SnapLinkageConfig& r) {
  if (f.reading() && !(f.has("AnalogAlarm") && f["AnalogAlarm"].isArray())) return false;
  f("AnalogAlarm", r.Channels, r.Count);
  return true;
}

// Reads only as many elements of an array as the buffer can hold, and fails if one of them has no array "AnalogAlarm".
// For a single record without that array, Parse succeeds and returns a length of 0.
static uint32_t MapSnapLinkages(Fields table, const Records& records) {
  const bool isSingle = table.reading() ? !table.isArray() : records.count() == 1;
  if (isSingle) return records.map(0, table);
  const uint32_t n = table.reading() ? std::min(table.size(), records.count()) : records.count();
  for (uint32_t i = 0; i < n; ++i)
    if (!records.map(i, table[int(i)])) return Failed;
  return n;
}

extern const Rows<Command> AnalogAlarmCommands = {
    Row<AnalogAlarmConfig>("AnalogAlarm",
                           {.clears = ParseRules::AllButCallersMembers, .ifMissing = ParseRules::SucceedsWithoutLength},
                           ArrayUnlessOne(WholeText)),
    ReadRow<AnalogAlarmCaps>("AnalogAlarm.getCaps", Caps.withOptionalResult()),
    Row<SensorSamplingConfig>("SensorSampling", OneOrEmpty.withoutClearing(), WholeText),
    Row<SnapLinkageConfig>("SnapLinkage", {.ifMissing = ParseRules::FailsWithLength0}, {}, MapSnapLinkages),
};

}  // namespace Quorin
