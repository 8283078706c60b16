#include "zqprotocolstack/events/sensor_alarms.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_TEMPERATURE_ALARM_INFO& r) {
  MapEvent(f, r);
  f("Current", r.Current);
  f.all("Range", r.Range);
  f("GPS", r.GPS);
}

void Map(Fields f, DEV_EVENT_HUMIDITY_ALARM_INFO& r) {
  MapEvent(f, r);
  f("CurrentValue", r.CurrentValue);
  f("LimitValue", r.LimitValue);
  f("GPS", r.GPS);
  f.all("Range", r.Range);
}

void Map(Fields f, DEV_EVENT_POWER_SWITCHER_ALARM_INFO& r) {
  MapEvent(f, r);
  f("UTC", r.UTC);
  f("PowerVoltage", r.PowerVoltage);
  f("PowerCurrent", r.PowerCurrent);
  f("PowerValue", r.PowerValue);
  f.plusOne("SwitchOn", r.SwitchOn);
  f("PowerState", r.PowerState);
  f("InterfaceType", r.InterfaceType, ",A,B,C");
  f("AlarmType", r.AlarmType, r.AlarmTypeNum, ",LowCurrent,HighCurrent,LowVoltage,HighVoltage,LowPower,HighPower");
  f("CurrentCT", r.CurrentCT);
  f("VoltagePT", r.VoltagePT);
}

void Map(Fields f, DEV_EVENT_METHANE_ALARM_INFO& r) {
  MapEvent(f, r);
  f("UTC", r.UTC.UTC);
  f("Concentration", r.Concentration);
  f("ConcentrationThreshold", r.ConcentrationThreshold);
  f("ReportType", r.ReportType, ",Timing,Alarm");
  f("PresetID", r.PresetID);
  f("PresetName", r.PresetName);
  f("ConcentrationLEL", r.ConcentrationLEL);
}

extern const Rows<EventType> SensorAlarms = {
    {1066, TypeOf<DEV_EVENT_TEMPERATURE_ALARM_INFO>},
    {1067, TypeOf<DEV_EVENT_HUMIDITY_ALARM_INFO>},
    {1068, TypeOf<DEV_EVENT_POWER_SWITCHER_ALARM_INFO>},
    {1073, TypeOf<DEV_EVENT_METHANE_ALARM_INFO>},
};

}  // namespace Quorin
