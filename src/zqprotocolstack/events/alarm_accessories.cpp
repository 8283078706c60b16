#include "zqprotocolstack/events/alarm_accessories.h"

#include "Mapping/device_names.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_ALARM_ACCESSORY_INFO& r) {
  MapEvent(f, r);
  f.ifPresent("SenseMethod", r.SenseMethod, SensorTypeNames);
  f("Status", r.Status, ",DevSelfCheck,ExtInputAlarm");
  f("SN", r.SN);
}

void Map(Fields f, DEV_EVENT_WIRELESS_DEV_LOW_POWER_INFO& r) {
  MapEvent(f, r);
  f("LowPower", r.LowPower);
  f("Type", r.Type, ",RemoteControl,Defence,KeyBoard,SmartLock,AlarmBell,ExternalSensor");
  f.ifPresent("SenseMethod", r.SenseMethod, SensorTypeNames);
  f("Percent", r.Percent);
  f("SN", r.SN);
  f("Status", r.Status, ",BatAbnormal");
}

void Map(Fields f, DEV_EVENT_SENSOR_ABNORMAL_INFO& r) {
  MapEvent(f, r);
  f("SN", r.SN);
  f("Status", r.Status, ",Short,Break,Intruded,Mask,Normal,Offline,Alarm,Fault");
  f("SenseMethod", r.SenseMethod, SensorTypeNames);
}

void Map(Fields f, DEV_EVENT_MODULE_LOST_INFO& r) {
  MapEvent(f, r);
  f("ACK", r.ACK);
  f("Type", r.Type, ",M-BUS,RS-485,CAN,NET");
  f("DevType", r.DevType,
    ",SmartLock,Defence,KeyBoard,RemoteControl,Magnetomer,AlarmBell,AccessSubController,GPS,WIFI,MobileDevice,"
    "LiftController,Printer");
  f.ifPresent("SenseMethod", r.SenseMethod, SensorTypeNames);
  f("Addr", r.Addr, r.AddrNum);
  f("Online", r.Online);
  f("SN", r.SN);
}

extern const Rows<EventType> AccessoryAlarms = {
    {913, TypeOf<DEV_EVENT_ALARM_ACCESSORY_INFO>},
    {914, TypeOf<DEV_EVENT_WIRELESS_DEV_LOW_POWER_INFO>},
    {915, TypeOf<DEV_EVENT_SENSOR_ABNORMAL_INFO>},
    {916, TypeOf<DEV_EVENT_MODULE_LOST_INFO>},
};

}  // namespace Quorin
