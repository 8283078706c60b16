#include "zqprotocolstack/records/ranges.h"

namespace Quorin {

void Map(Fields f, ValueRange& r) {
  f("Max", r.Max);
  f("Min", r.Min);
  f("Default", r.Default, r.HasDefault);
  f("Step", r.Step, r.HasStep);
}

void PacketRangeMaxMinDefaultStep(const ValueRange& r, Fields f) {
  f["Max"].store(Clamped<int32_t>(r.Max));
  f["Min"].store(Clamped<int32_t>(r.Min));
  if (r.HasDefault) f["Default"].store(Clamped<int32_t>(r.Default));
  if (r.HasStep) f["Step"].store(Clamped<int32_t>(r.Step));
}

void Map(Fields f, ValueRangeNP& r) {
  f("MaxN", r.MaxN);
  f("MaxP", r.MaxP);
  f("Min", r.Min);
  f("Step", r.Step);
}

}  // namespace Quorin
