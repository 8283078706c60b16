#include "zqprotocolstack/search/file_fields.h"

#include <algorithm>
#include <cstring>

#include "Json/value.h"
#include "Texts/dictionary.h"
#include "Utils/date_time.h"
#include "Utils/log.h"
#include "zqprotocolstack/search/file_kind.h"

namespace Quorin {

void MapSoughtEvent(Fields f, int32_t code) { f.store(code == 1 ? "*" : EventTypeCodeToName(uint32_t(code))); }
void MapSoughtEvents(Fields f, const int32_t (&codes)[256], uint32_t count) {
  for (uint32_t i = 0; i < std::min(count, 256u); ++i) MapSoughtEvent(f[int(i)], codes[i]);
}
bool IsEventCount(int32_t count) {
  if (count < 0) LOG(LogError, "nMaxEventNum = %d", count);
  return count >= 0;
}

void MapDirectories(Fields f, const char* all) {
  for (int i = 0; all; ++i) {
    const char* end = std::strchr(all, ';');
    const size_t length = end ? size_t(end - all) : std::strlen(all);
    f[i].store(std::string(all, std::min(length, size_t(259))).c_str());
    all = end ? end + 1 : nullptr;
  }
}

bool CutToWindow(Fields f, DateTime& start, DateTime& end) {
  const PageContext& page = f.context().as<PageContext>();
  if (!page.cut || !page.windowStart || !page.windowEnd) return false;
  if (TimeIsBefore(start, *page.windowStart)) start = *page.windowStart;
  if (TimeIsAfter(end, *page.windowEnd)) end = *page.windowEnd;
  return true;
}
bool IsNothingLeft(const DateTime& start, const DateTime& end) {
  if (!TimeIsEqual(start, end)) return false;
  LOG(LogTrace, "Skip the 1 second record. time(%d-%d-%d %d:%d:%d)~(%d-%d-%d %d:%d:%d)", start.Year, start.Month,
      start.Day, start.Hour, start.Minute, start.Second, end.Year, end.Month, end.Day, end.Hour, end.Minute,
      end.Second);
  return true;
}

bool MapRealTimes(Fields f, DateTime& start, DateTime& end) {
  if (!f.has("StartTimeRealUTC") || !f.has("EndTimeRealUTC")) return false;
  MapDateTimeUtcZ(f["StartTimeRealUTC"], start);
  MapDateTimeUtcZ(f["EndTimeRealUTC"], end);
  return true;
}

void MapFoundEvents(Fields f, int32_t (&codes)[256], int32_t& count) {
  count = f.isArray() ? int32_t(std::min(f.size(), 256u)) : 0;
  for (int i = 0; i < count; ++i) codes[i] = int32_t(EventTypeNameToCode(f[i].asText()));
}

uint64_t ParseFileLength(Fields f, bool cut) {
  const Fields low = cut && f.has("CutLength") ? f["CutLength"] : f["Length"];
  return uint64_t(f["HighLength"].asUInt()) << 32 | low.asUInt();
}

Fields SummaryOf(Fields summary, const char* key) {
  int32_t isOther;  // 0 if the name is `key`, 1 for any other
  summary("Key", isOther, AnyCase(key).readUnknownAs(1));
  if (!isOther) return summary["Value"];
  if (!summary.isNull()) LOG(LogError, "Key is not %s", key);
  return {Json::Value::sharedNull(), summary.context()};
}

}  // namespace Quorin
