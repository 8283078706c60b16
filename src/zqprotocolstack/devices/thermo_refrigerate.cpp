#include "zqprotocolstack/devices/thermo_refrigerate.h"

namespace Quorin {

void Map(Fields f, NET_IN_CONTROL_THERMO_SENSOR& r) {
  f("Channel", r.nChannel);
  f("State", r.nState);
}

void Map(Fields f, NET_REGULATOR_ALARM_SUPPORT& r) { f["regulatorAlarm"]("Support", r.bSupport); }

}  // namespace Quorin
