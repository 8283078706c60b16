#include "zqprotocolstack/peripherals/meters.h"

namespace Quorin {

static void Map(Fields f, NET_ACCESSORY_CHANNEL_FILTER& r) { f("Channel", r.Channel); }
void Map(Fields f, NET_IN_ATTACH_POWER_SWITCHER& r) { f("Filter", r.Filter, r.FilterNum); }

static void Map(Fields f, NET_POWER_SWITCHER_OUTPUT& r) {
  f("PowerVoltage", r.PowerVoltage);
  f("PowerCurrent", r.PowerCurrent);
  f("PowerValue", r.PowerValue);
  f("InterfaceType", r.InterfaceType, ",A,B,C");
}
void Map(Fields f, NET_POWER_SWITCHER_NOTIFY_INFO& r) {
  f("Info", r.Info, r.InfoNum);
  f("Electricity", r.Electricity);
  f("ActivePower", r.ActivePower);
  f("PowerFactor", r.PowerFactor);
  f("Channel", r.Channel);
}

void Map(Fields f, NET_HYGROTHERMOGRAPH_NOTIFY_INFO& r) {
  f["Info"]("Temperature", r.Temperature);
  f["Info"]("Humidity", r.Humidity);
  f("Channel", r.Channel);
}

void Map(Fields f, NET_IN_SET_POWER_SWITCHER_CONFIG& r) {
  f.all("CurrentRange", r.CurrentRange);
  f.all("VoltageRange", r.VoltageRange);
  f("CommChannel", r.CommChannel);
}
void Map(Fields f, NET_IN_SET_HYGROTHERMOGRAPH_CONFIG& r) {
  f.all("TemperatureRange", r.TemperatureRange);
  f.all("HumidityRange", r.HumidityRange);
  f("CommChannel", r.CommChannel);
}

static void Map(Fields f, NET_HYGROTHERMOGRAPH_INFO& r) {
  f("online", r.online);
  f("TemperatureAlarm", r.TemperatureAlarm);
  f("HumidityAlarm", r.HumidityAlarm);
  f("CurrentTemperature", r.CurrentTemperature);
  f("CurrentHumidity", r.CurrentHumidity);
}
void Map(Fields f, NET_OUT_GET_HYGROTHERMOGRAPH_INFO& r) { f("infos", r.infos, r.infosNum); }

}  // namespace Quorin
