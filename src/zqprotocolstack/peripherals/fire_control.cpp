#include "zqprotocolstack/peripherals/fire_control.h"

namespace Quorin {

void Map(Fields f, NET_IN_FIRE_CONTROL_GET_CAPS& r) { f("SN", r.SN); }

void Map(Fields f, NET_OUT_FIRE_CONTROL_GET_CAPS& r) {
  const Fields caps = f["caps"], settings = caps["ConfigDistribute"];
  caps("Reboot", r.Reboot);
  settings("AnalogAlarm", r.AnalogAlarm);
  settings("SmokeCfg", r.SmokeCfg);
  settings("TempCfg", r.TempCfg);
  settings("HumidityCfg", r.HumidityCfg);
  caps("Erasure", r.Erasure);
}

}  // namespace Quorin
