#include "zqprotocolstack/record_sets/record_fields.h"

namespace Quorin {

void MapDate(Fields f, DateTime& r) {
  CalendarDate date = {uint32_t(r.Year), uint32_t(r.Month), uint32_t(r.Day)};
  Map(f, date);
  if (f.reading()) r.Year = int32_t(date.Year), r.Month = int32_t(date.Month), r.Day = int32_t(date.Day);
}

void MapYesNo(Fields f, int32_t& r) {
  if (f.reading()) r = f.isInt() && uint32_t(f.asInt()) < 2 ? 2 - f.asInt() : 0;
  else if (r == 1 || r == 2) f.store(2 - r);
}

}  // namespace Quorin
