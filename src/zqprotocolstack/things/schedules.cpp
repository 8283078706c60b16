#include "zqprotocolstack/things/schedules.h"

namespace Quorin {

static void Map(Fields f, NET_SCHEDULE_INFO& r) {
  f("Name", r.Name);
  f("Type", r.Type, ",Day,Week");
  f.all("Days", r.Days);
}
static void Map(Fields f, NET_SCHEDULE_DETAIL_INFO& r) {
  f("ID", r.ID);
  f("Name", r.Name);
  f("Type", r.Type, ",Day,Week");
  f.all("Days", r.Days);
}

static void MapNumbers(Fields f, uint32_t (&numbers)[32], int32_t& count) {
  if (f.reading()) return f("ID", numbers, count);
  for (uint32_t i = 0; i < 32 && i < uint32_t(count); ++i)
    f["ID"][int(i)].store(int32_t(numbers[i]));  // written as a signed number, although it is read as an unsigned one
}
void Map(Fields f, NET_SCHEDULE_LIST& r) { f("ScheduleList", r.ScheduleList, r.ScheduleListNum); }
void Map(Fields f, NET_SCHEDULE_ID_LIST& r) { MapNumbers(f, r.ID, r.IDNum); }
void Map(Fields f, NET_SCHEDULE_ID_AND_LIST& r) {
  MapNumbers(f, r.ID, r.ScheduleListNum);
  f("ScheduleList", r.ScheduleList, r.ScheduleListNum);
}
void Map(Fields f, NET_SCHEDULE_DETAIL_LIST& r) { f("ScheduleList", r.ScheduleList, r.ScheduleListNum); }
void Map(Fields f, NET_SCHEDULE_QUERY& r) { f("Type", r.Type, ",Day,Week,ALL"); }

}  // namespace Quorin
