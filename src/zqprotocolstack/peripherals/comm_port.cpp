#include "zqprotocolstack/peripherals/comm_port.h"

#include <algorithm>

namespace Quorin {

void Map(Fields f, DeviceCountOutput& r) { f("count", r.count); }

void Map(Fields f, DeviceCountQuery& r) {
  if (r.type == 340) f["type"].store("AlarmKeyboard");
}

static void Map(Fields f, CommPortInfoList::Item& r) {
  f("Type", r.Type, ",RS-232,RS-485,RS-422,RS-485/422");
  f("Count", r.Count);
}
void Map(Fields f, CommPortInfoList& r) { f("info", r.info, r.count); }

void Map(Fields f, DeviceCountType& r) { f("type", r.type, ",Ptz,GPS,AlarmKeyboard,ExAlarmBox"); }

void Map(Fields f, DeviceCountIndexList& r) {
  f("count", r.count);
  f.callersArray("index", r.index, r.capacity, r.indexNum);
  if (f.reading() && !r.index) r.indexNum = int32_t(std::min(f["index"].size(), uint32_t(std::max(r.capacity, 0))));
}

}  // namespace Quorin
