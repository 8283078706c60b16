#include "zqprotocolstack/logs/device_log.h"

#include <algorithm>
#include <cstring>

#include "Json/value.h"
#include "Mapping/current_record.h"
#include "Utils/copy.h"
#include "Utils/text.h"

namespace Quorin {

const char* LogTypeToName(uint32_t type) {
  static constexpr const char* Names[] = {"All", "System",  "Config",    "Storage", "Event",
                                          "All", "Account", "Log.Clear", "Play"};
  return type < std::size(Names) ? Names[type] : "All";
}

void ReadLogDetail(const Json::Value& entry, char* text, int32_t size) {
  StringToBuffer(entry["Detail"].toStyledString(), text, size);
}

static int32_t CategoryOf(const char* name) {
  static constexpr struct {
    const char* word;
    int32_t category;
  } Words[] = {{"Playback", 8}, {"Record", 5},  {"Log", 7},    {"RemoteDevice", 9}, {"Storage", 3},
               {"Event", 4},    {"Account", 6}, {"System", 1}, {"Config", 2}};
  for (const auto& [word, category] : Words)
    if (std::strstr(name, word)) return category;
  return 0;
}

int ParseKeywordCategoryList(Fields names, int32_t* list, int max, int32_t* count) {
  if (names.isNull() || !list) return 0;
  const int examined = std::min(int(names.size()), std::max(max, 0));
  *count = 0;
  for (int i = 0; i < examined; ++i) {
    const int32_t category = CategoryOf(names[i].asText());
    if (category && std::find(list, list + *count, category) == list + *count) list[(*count)++] = category;
  }
  return examined;
}

void Map(Fields f, LogQueryCondition& r) {
  const Fields condition = f["condition"], types = condition["Types"];
  if (r.UseRealUTC) {
    if (IsSet(r.StartTimeRealUTC) && IsSet(r.EndTimeRealUTC)) {
      MapDateTimeUtcZ(condition["StartTimeRealUTC"], r.StartTimeRealUTC);
      MapDateTimeUtcZ(condition["EndTimeRealUTC"], r.EndTimeRealUTC);
    }
  } else if (IsSet(r.StartTime) && IsSet(r.EndTime)) {
    condition("StartTime", r.StartTime);
    condition("EndTime", r.EndTime);
  }
  condition["Translate"].store(true);
  if (r.StartNo) condition("StartNo", r.StartNo);
  if (StrCaseCompare(r.Type, "All")) Map(types[0], r.Type);
  if (r.UseTypes) condition("Types", r.Types, r.TypesNum);
  if (r.Order) condition("Order", r.Order, ",Ascent,Descent");
}

static void Map(Fields f, LogItem& r) {
  f("Time", r.Time);
  f("User", r.User);
  f("Type", r.Type);
  MapDateTimeUtcZ(f["TimeRealUTC"], r.TimeRealUTC);
}
void Map(Fields f, LogItemList& r) { f.callersArray("items", r.pItems, r.nMaxNum, r.nRetNum); }
void Map(Fields f, LogPage& r) {
  f("token", r.token);
  f("count", r.count);
}
bool CReqQueryLog::ParseResult(const Json::Value& root) {
  const Json::Value& items = root["params"]["items"];
  if (!items.isArray() || !Request::ParseResult(root)) return false;
  for (int i = 0; i < m_stuOut.nRetNum; ++i) {
    const CurrentRecord item(m_stuOut.pItems, size_t(i));
    item->stuDetail.dwSize = sizeof item->stuDetail;
    ReadLogDetail(items[i], item->stuDetail.Detail, sizeof item->stuDetail.Detail);
    item.giveBack();
  }
  return true;
}

void Map(Fields f, LogExport& r) {
  f("Token", r.Token);
  f["Condition"]("RequestLength", r.Input.RequestLength);
}
void Map(Fields f, LogExportOutput& r) { f["Info"]("DataLength", r.DataLength); }
void Map(Fields f, LogEncryptKey& r) {
  f["Condition"]("Token", r.Token);
  f["Condition"]("Password", r.Input.Password);
}

}  // namespace Quorin
