#include "zqprotocolstack/events/sensor_alarms.h"

#include "Mapping/device_names.h"
#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_ANALOG_ALARM_INFO& r) {
  MapEvent(f, r);
  f.ifPresent("SenseMethod", r.SenseMethod, SensorTypeNames);
  f("status", r.Status, MeasureStateNames);
  f("value", r.Value);
  MapUtcSeconds(f["time"], r.Time);
  f("unit", r.Unit, ",Centigrade,Fahrenheit");
}

template <class T> static void MapReading(Fields f, T& r) {
  f("LiquidLevel", r.LiquidLevel);
  f("DistMeasure", r.DistMeasure);
  f("Temperature", r.Temperature);
  f("Humidity", r.Humidity);
}

static void Map(Fields f, DEV_EVENT_SNAP_BY_TIME_INFO::Reading& r) {
  MapReading(f, r);
  f("WaterFlow", r.WaterFlow);
  f("AlarmFlag", r.AlarmFlag);
}

void Map(Fields f, DEV_EVENT_SNAP_BY_TIME_INFO& r) {
  MapEvent(f, r);
  MapReading(f, r);
  r.Time = EventOf(f).FileInfo.Time;
  f("DataArray", r.DataArray, r.DataArrayNum);
  f("Channel", r.SensorChannel);
  f("SerialNumber", r.SerialNumber);
  f("SubDeviceID", r.SubDeviceID);
  f("EventType", r.EventType);
  f("EventTime", r.EventTime);
}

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
  MapSceneEvent(f, r);
  f("UTC", r.UTC.UTC);
  f("Concentration", r.Concentration);
  f("ConcentrationThreshold", r.ConcentrationThreshold);
  f("ReportType", r.ReportType, ",Timing,Alarm");
  f("ConcentrationLEL", r.ConcentrationLEL);
}

extern const Rows<EventType> SensorAlarms = {
    {336, TypeOf<DEV_EVENT_ANALOG_ALARM_INFO>},          {356, TypeOf<DEV_EVENT_SNAP_BY_TIME_INFO>},
    {1066, TypeOf<DEV_EVENT_TEMPERATURE_ALARM_INFO>},    {1067, TypeOf<DEV_EVENT_HUMIDITY_ALARM_INFO>},
    {1068, TypeOf<DEV_EVENT_POWER_SWITCHER_ALARM_INFO>}, {1073, TypeOf<DEV_EVENT_METHANE_ALARM_INFO>},
};

}  // namespace Quorin
