/*
 * Reads small status records, and sorts names into categories by the keywords in them.
 * ParseKeywordCategoryList asks CategoryOf about one name after another and collects the codes
 * that are new. The other functions each fill one record and share no state.
 */
#include "zqprotocolstack/records/status.h"

#include <algorithm>
#include <cstring>

#include "Mapping/fields.h"
#include "zqprotocolstack/records/storage_device.h"

namespace Quorin {

void Map(Fields f, SourceEventInfo& r) {
  f("SrcEvent", r.SrcEvent);
  MapTimeWithMs(f["SrcTime"], r.SrcTime);
  f("SrcChannel", r.SrcChannel);
}

void Map(Fields f, DiskHealthItem& r) {
  ReadSmartValue(f, r);
  f("Sync", r.Sync, -1);
  // Values below -1 become -1 too, so -5 and a missing member look the same, while 0 stays 0.
  r.Sync = std::max(r.Sync, -1);
}

void Map(Fields f, PassengerInfo& r) {
  f("Flag", r.Flag);
  f("Name", r.Name);
  f("CitizenID", r.CitizenID);
  MapDateTimeSlashed(f["DepartureTime"], r.DepartureTime);
  f("Destination", r.Destination);
  f("ScheduleID", r.ScheduleID);
}

static int32_t CategoryOf(const char* name) {
  static constexpr struct {
    const char* word;
    int32_t category;
  } Words[] = {{"Playback", 8}, {"Record", 5},  {"Log", 7},    {"RemoteDevice", 9}, {"Storage", 3},
               {"Event", 4},    {"Account", 6}, {"System", 1}, {"Config", 2}};
  // The first keyword in table order wins, not the first in the name: "EventLog" gives 7, because
  // Log stands before Event. The search is case-sensitive.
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
    // Category 0 means that no keyword matched and isn't stored. Each name adds at most one code,
    // so `list` never gets more than `max`. With "Playback", "Other", "Playback" and a `max` of 3,
    // `list` holds only 8, `count` is 1 and the result is 3.
    if (category && std::find(list, list + *count, category) == list + *count) list[(*count)++] = category;
  }
  return examined;
}

}  // namespace Quorin
