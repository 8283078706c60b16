#include "config/device/faults.h"

#include <algorithm>

#include "Mapping/fields.h"

namespace Quorin {

void Map(Fields f, PageRange& r) {
  f("offset", r.offset);
  f("count", r.count);
}

static void Map(Fields f, FaultItem& r) {
  f("FaultCode", r.FaultCode);
  MapUtcSeconds(f["Time"], r.Time);
}
void Map(Fields f, FaultList& r) {
  const Fields items = f["items"];
  f("total", r.total);
  f.callersArray("items", r.items, r.capacity, r.count);
  r.count = std::min(r.capacity, items.size());
}

void Map(Fields f, ReportDeleteCaps& r) {
  f("SupportReport", r.SupportReport);
  f("SupportDelInfo", r.SupportDelInfo);
  f("SupportDelAllInfo", r.SupportDelAllInfo);
}
void Map(Fields f, DeduplicateCaps& r) {
  f("Support", r.Support);
  f("SupportOptimization", r.SupportOptimization);
  for (int i = 0; i < 2; ++i) Map(f["DeduplicatePeriod"][i], r.DeduplicatePeriod[i]);
}

}  // namespace Quorin
