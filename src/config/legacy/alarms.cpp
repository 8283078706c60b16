#include "config/legacy/alarms.h"

#include <algorithm>
#include <string>

#include "config/legacy/translator.h"

namespace Quorin {

template <class T> static void Handler(const Fields& f, T& r) {
  const Fields handler = f["EventHandler"];
  if (f.reading() && handler.isNull()) return;
  if constexpr (requires { r.Schedule; }) MapSchedule(handler["TimeSection"], r.Schedule);
  MapLinkage(handler, r.EventHandler);
}

static void Sensor(const Fields& f, LegacyNetAlarmConfig& r) {
  f.ifPresent("Enable", r.Enable);
  f.ifPresent("SensorType", r.SensorType, AnyCase("NC,NO").orMinusOne());
  Handler(f, r);
}
static void Conflict(const Fields& f, LegacyConflictConfig& r) {
  f.ifPresent("Enable", r.Enable);
  MapLinkage(f["EventHandler"], r.EventHandler);
}
template <class T> static void Alarm(const Fields& f, T& r) {
  f.ifPresent("Enable", r.Enable);
  Handler(f, r);
}
template <LegacyStorageAlarmPart LegacyStorageAlarmConfig::*part>
static void Storage(const Fields& f, LegacyStorageAlarmConfig& r) {
  if (part == &LegacyStorageAlarmConfig::LowSpace) MapCapped(f, "LowerLimit", (r.*part).LowerLimit);
  Alarm(f, r.*part);
}
static void Blind(const Fields& f, LegacyBlindDetectConfig& r) {
  f.ifPresent("Level", r.Level);
  Alarm(f, r);
}

static void Motion(const Fields& f, LegacyMotionDetectConfig& r) {
  f.ifPresent("Level", r.Level);
  f.ifPresent("Row", r.Row);
  f.ifPresent("Col", r.Col);
  if (f.reading()) {
    r.Row = std::min<uint16_t>(r.Row, 32);
    r.Col = std::min<uint16_t>(r.Col, 32);
  }
  const Fields region = f["Region"];
  const bool hasRegion = f.writing() || (!region.isNull() && region.isArray());
  const int rows = hasRegion ? std::min<int>(r.Row, 32) : 0, columns = std::min<int>(r.Col, 32);
  for (int i = 0; i < rows; ++i) {
    uint32_t row = f.reading() ? uint32_t(region[i].asInt()) : 0;
    for (int k = 0; k < columns; ++k) {
      if (f.reading()) r.Region[i][k] = row >> k & 1;
      else row |= uint32_t(r.Region[i][k]) << k;
    }
    if (f.writing()) region[i].store(int32_t(row));
  }
  Alarm(f, r);
}

static void PlainText(const LegacyText& t) {
  t.flag("Enable", "En");
  TranslateLinkage(t.in("EventHandler"));
}
static void SensorText(const LegacyText& t) {
  LegacyText names = t;
  names.whole = !t.toLegacy;
  names.copy("Name");
  names.copy("SensorType");
  PlainText(t);
}
static void LowSpaceText(const LegacyText& t) {
  t.copy("LowerLimit");
  PlainText(t);
}
static void BlindText(const LegacyText& t) {
  t.copy("Level");
  PlainText(t);
}

// Legacy JSON has a string of digits for each row of the region. The last digit stands for the first column.
static void MotionText(const LegacyText& t) {
  for (const char* key : {"Level", "Row", "Col"}) t.copy(key);
  const int32_t columns = t.from["Col"].asInt();
  const Json::Value& region = t.from["Region"];
  for (int i = 0; region.isArray() && i < int(region.size()); ++i) {
    Json::Value& to = (*t.to)["Region"][i];
    if (t.toLegacy) {
      const uint32_t row = uint32_t(region[i].asInt64());
      std::string digits(size_t(columns > 0 ? std::min(columns, 127) : 32), '0');
      for (size_t k = 0; k < digits.size(); ++k)
        if (row >> k % 32 & 1) digits[digits.size() - 1 - k] = '1';
      to["En"] = digits;
    } else {
      const std::string_view digits = region[i]["En"].asView().substr(0, 127);
      uint32_t row = 0;
      for (size_t k = 0; k < digits.size(); ++k)
        if (digits[digits.size() - 1 - k] == '1') row |= 1u << k % 32;
      to = int32_t(row);
    }
  }
  PlainText(t);
}

static constexpr auto AsPlainText = AsText<PlainText>;
static const LegacySetting Settings[] = {
    {"Alarm", AsRecord<LegacyNetAlarmConfig, Sensor>, AsText<SensorText>},
    {"NetAlarm", AsRecord<LegacyNetAlarmConfig, Sensor>, AsText<SensorText>},
    {"IPConflict", AsRecord<LegacyConflictConfig, Conflict>, AsPlainText},
    {"MacConflict", AsRecord<LegacyConflictConfig, Conflict>, AsPlainText},
    {"NetAbort", AsRecord<LegacyNetAbortConfig, Alarm>, AsPlainText},
    {"StorageNotExist", AsRecord<LegacyStorageAlarmConfig, Storage<&LegacyStorageAlarmConfig::NotExist>>, AsPlainText},
    {"StorageLowSpace", AsRecord<LegacyStorageAlarmConfig, Storage<&LegacyStorageAlarmConfig::LowSpace>>,
     AsText<LowSpaceText>},
    {"StorageFailure", AsRecord<LegacyStorageAlarmConfig, Storage<&LegacyStorageAlarmConfig::Failure>>, AsPlainText},
    {"LossDetect", AsRecord<LegacyLossDetectConfig, Alarm>, AsPlainText},
    {"BlindDetect", AsRecord<LegacyBlindDetectConfig, Blind>, AsText<BlindText>},
    {"MotionDetect", AsRecord<LegacyMotionDetectConfig, Motion>, AsText<MotionText>},
};
const LegacySettings LegacyAlarmSettings = Settings;

}  // namespace Quorin
