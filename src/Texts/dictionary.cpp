#include "Texts/dictionary.h"

#include <algorithm>
#include <array>
#include <cstring>
#include <string>
#include <string_view>

#include "Texts/dictionary_names.h"

namespace Quorin {

// The places of the names in the order of the alphabet; of equal names the one with the higher number comes last.
template <size_t N> static constexpr std::array<uint16_t, N> SortByName(const NamedCode (&all)[N]) {
  std::array<uint16_t, N> places = {};
  for (size_t i = 0; i < N; ++i) places[i] = uint16_t(i);
  std::sort(places.begin(), places.end(), [&](uint16_t a, uint16_t b) {
    const int order = __builtin_strcmp(all[a].name, all[b].name);
    return order < 0 || (order == 0 && a < b);
  });
  return places;
}
static_assert(std::ranges::is_sorted(AlarmNames, {}, &NamedCode::code) &&
                  std::ranges::is_sorted(EventTypeNames, {}, &NamedCode::code),
              "names stand in the order of their numbers");
static constexpr auto AlarmsByName = SortByName(AlarmNames);
static constexpr auto EventTypesByName = SortByName(EventTypeNames);

template <size_t N>
static uint32_t CodeOf(const char* name, const NamedCode (&all)[N], const std::array<uint16_t, N>& byName) {
  const auto after = std::upper_bound(byName.begin(), byName.end(), name, [&](const char* name, uint16_t place) {
    return std::strcmp(name, all[place].name) < 0;
  });
  if (after == byName.begin() || std::strcmp(all[after[-1]].name, name) != 0) return 0;
  return uint32_t(all[after[-1]].code);
}
template <size_t N> static const char* NameOf(uint32_t code, const NamedCode (&all)[N]) {
  const auto found = std::lower_bound(std::begin(all), std::end(all), int32_t(code),
                                      [](const NamedCode& row, int32_t code) { return row.code < code; });
  return found != std::end(all) && found->code == int32_t(code) ? found->name : nullptr;
}
template <size_t N> static uint32_t Among(const char* name, const NamedCode (&rows)[N]) {
  for (const NamedCode& row : rows)
    if (std::strcmp(row.name, name) == 0) return uint32_t(row.code);
  return 0;
}

uint32_t AlarmNameToCode(const char* name) {
  static constexpr NamedCode OtherNames[] = {{8515, "GPSStatus"},        {8568, "AudioAnomaly"},
                                             {13449, "AlarmQelmGPS"},    {13474, "DovrikAlarm"},
                                             {13565, "TeskOperateInfo"}, {13573, "DovrikHeartbeat"}};
  if (!name) return 0;
  const uint32_t code = Among(name, OtherNames);
  return code ? code : CodeOf(name, AlarmNames, AlarmsByName);
}

const char* AlarmCodeToName(uint32_t code) { return NameOf(code, AlarmNames); }

// Where a rule has another name than its event.
static constexpr NamedCode RuleNames[] = {
    {270, "TrafficYellowInRoute"}, {556, "CrowdDistriMap"}, {572, "NormalFightDetection"},
    {873, "ObjectPlacement"},      {881, "IntelliDial"},    {882, "DefectDetection"},
};

uint32_t EventTypeNameToCode(const char* name) {
  if (!name) return 0;
  if (const uint32_t code = Among(name, RuleNames)) return code;
  const std::string_view text = name;
  for (const char* ending : {"ForDUVO", "ForQDRN", "ForZEBL"})  // of some devices, for "ForVOKT"
    if (text.ends_with(ending)) return EventTypeNameToCode((std::string(text, 0, text.size() - 4) + "VOKT").c_str());
  return CodeOf(name, EventTypeNames, EventTypesByName);
}

const char* EventTypeCodeToName(uint32_t code) {
  switch (code) {
    case 511: return "Traffic*";
    case 826: return "TruckNotCleanForVOKT";
  }
  const char* name = NameOf(code, EventTypeNames);
  return name ? name : "All";
}

const char* GetRuleTypeName(uint32_t eventType) {
  const char* name = NameOf(eventType, RuleNames);
  return name ? name : EventTypeCodeToName(eventType);
}

int32_t AlarmTypeToEventCode(int32_t pointType) {
  static constexpr struct {
    int16_t first, last, code;  // the codes of a run follow in step
  } Runs[] = {
      {1, 7, 8449},     {10, 12, 8458},   {13, 16, 8463},   {17, 17, 8468},   {18, 18, 8470},   {19, 19, 8472},
      {20, 20, 8471},   {22, 23, 8482},   {25, 28, 8473},   {30, 30, 8478},   {32, 34, 8479},   {35, 36, 8484},
      {156, 156, 8462}, {161, 161, 8467}, {162, 162, 8469}, {164, 164, 8477}, {165, 167, 8486}, {168, 168, 8490},
      {169, 169, 8491}, {170, 170, 8489}, {194, 194, 8581}, {202, 202, 8583},
  };
  for (const auto& run : Runs)
    if (pointType >= run.first && pointType <= run.last) return run.code + pointType - run.first;
  return -1;
}

}  // namespace Quorin
