#include "Texts/dictionary.h"

#include <algorithm>
#include <array>
#include <cstring>
#include <string>
#include <string_view>

#include "Texts/dictionary_names.h"

namespace Quorin {

// Returns the indexes of the rows, sorted by name. Of rows with the same name, the one with the highest code comes
// last.
template <size_t N> static constexpr std::array<uint16_t, N> SortByName(const NamedCode (&all)[N]) {
  std::array<uint16_t, N> indexes = {};
  for (size_t i = 0; i < N; ++i) indexes[i] = uint16_t(i);
  std::sort(indexes.begin(), indexes.end(), [&](uint16_t a, uint16_t b) {
    const int order = __builtin_strcmp(all[a].name, all[b].name);
    return order < 0 || (order == 0 && a < b);
  });
  return indexes;
}
static_assert(std::ranges::is_sorted(AlarmNames, {}, &NamedCode::code) &&
                  std::ranges::is_sorted(EventTypeNames, {}, &NamedCode::code),
              "the rows must be sorted by code");
static constexpr auto AlarmsByName = SortByName(AlarmNames);
static constexpr auto EventTypesByName = SortByName(EventTypeNames);

// Returns the highest code with that name, or 0.
template <size_t N>
static uint32_t CodeOf(const char* name, const NamedCode (&all)[N], const std::array<uint16_t, N>& byName) {
  const auto after = std::upper_bound(byName.begin(), byName.end(), name, [&](const char* name, uint16_t index) {
    return std::strcmp(name, all[index].name) < 0;
  });
  if (after == byName.begin()) return 0;
  const NamedCode& last = all[after[-1]];  // the last row whose name isn't greater than name
  return std::strcmp(last.name, name) ? 0 : uint32_t(last.code);
}
template <size_t N> static const char* NameOf(uint32_t code, const NamedCode (&all)[N]) {
  const auto found = std::lower_bound(std::begin(all), std::end(all), int32_t(code),
                                      [](const NamedCode& row, int32_t code) { return row.code < code; });
  return found != std::end(all) && found->code == int32_t(code) ? found->name : nullptr;
}
// Searches a short table, which needs no index.
template <size_t N> static uint32_t CodeOf(const char* name, const NamedCode (&rows)[N]) {
  for (const NamedCode& row : rows)
    if (std::strcmp(row.name, name) == 0) return uint32_t(row.code);
  return 0;
}

uint32_t AlarmNameToCode(const char* name) {
  // Further names for codes in AlarmNames.
  static constexpr NamedCode OtherNames[] = {{8515, "GPSStatus"},        {8568, "AudioAnomaly"},
                                             {13449, "AlarmQelmGPS"},    {13474, "DovrikAlarm"},
                                             {13565, "TeskOperateInfo"}, {13573, "DovrikHeartbeat"}};
  if (!name) return 0;
  const uint32_t code = CodeOf(name, OtherNames);
  return code ? code : CodeOf(name, AlarmNames, AlarmsByName);
}

const char* AlarmCodeToName(uint32_t code) { return NameOf(code, AlarmNames); }

uint32_t EventTypeNameToCode(const char* name) {
  if (!name) return 0;
  if (const uint32_t code = CodeOf(name, RuleNames)) return code;
  const std::string_view text = name;
  // A name with one of these endings has the code of the name that ends in "ForVOKT" instead.
  for (const char* ending : {"ForDUVO", "ForQDRN", "ForZEBL"})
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
    // A range of types. `code` is the alarm code of the first type, and the next types have the next codes.
    int16_t first, last, code;
  } Ranges[] = {
      {1, 7, 8449},     {10, 12, 8458},   {13, 16, 8463},   {17, 17, 8468},   {18, 18, 8470},   {19, 19, 8472},
      {20, 20, 8471},   {22, 23, 8482},   {25, 28, 8473},   {30, 30, 8478},   {32, 34, 8479},   {35, 36, 8484},
      {156, 156, 8462}, {161, 161, 8467}, {162, 162, 8469}, {164, 164, 8477}, {165, 167, 8486}, {168, 168, 8490},
      {169, 169, 8491}, {170, 170, 8489}, {194, 194, 8581}, {202, 202, 8583},
  };
  for (const auto& range : Ranges)
    if (pointType >= range.first && pointType <= range.last) return range.code + pointType - range.first;
  return -1;
}

}  // namespace Quorin
