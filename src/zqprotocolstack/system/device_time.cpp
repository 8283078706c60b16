#include "zqprotocolstack/system/device_time.h"

namespace Quorin {

void Map(Fields f, EmptyParams&) { f.store(""); }

bool Map(Fields f, CurrentTime& r) {
  const Fields time = f["time"];
  if (!time.isString() || !*time.asText()) return false;
  MapTimeWithMs(time, r.local);
  f("utc", r.local.UTC);
  f("utc", r.utc.utc);
  return true;
}

bool Map(Fields f, UtcCaps& r) {
  if (!f.has("caps")) return false;
  r.SupportUTC = f["caps"]["SupportUTC"].asBool();
  return true;
}

void Map(Fields f, NET_IN_SET_CURRENT_UTC& r) {
  f("utc", r.utc);
  f("tolerance", r.tolerance);
}

}  // namespace Quorin
