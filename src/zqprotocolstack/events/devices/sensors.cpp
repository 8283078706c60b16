/*
 * Fills the records of sensor, radar, sonar, RFID and power switch events from JSON. A Map for an
 * event begins with MapEvent or MapSceneEvent and then reads its own fields; Maps of nested types
 * such as Reading, Track and Link are for the parts inside a record. Where an event has its own
 * time, it is written after the shared part, so that order matters. The table at the end joins
 * event names to record types.
 */
#include "zqprotocolstack/events/devices/sensors.h"

#include "Texts/device_names.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_ANALOG_ALARM_INFO& r) {
  MapEvent(f, r);
  f.ifPresent("SenseMethod", r.SenseMethod, SensorTypeNames);
  // From here on this event's keys begin with a small letter, and JSON keys are case-sensitive, so
  // they must stay as they are.
  f("status", r.Status, MeasureStateNames);
  f("value", r.Value);
  MapUtcSeconds(f["time"], r.Time);
  f("unit", r.Unit, ",Centigrade,Fahrenheit");
}

// Works for any type that has these four fields. The event record and its nested Reading both do,
// so one template serves the two and keeps their keys the same.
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

static void Map(Fields f, DEV_EVENT_SNAP_BY_TIME_INFO& r) {
  MapEvent(f, r);
  MapReading(f, r);
  // The time is taken from the notification around the data and not from a field of the data; the
  // data's own "EventTime" goes to a separate field below.
  r.Time = EventOf(f).FileInfo.Time;
  f("DataArray", r.DataArray, r.DataArrayNum);
  f("Channel", r.SensorChannel);
  f("SerialNumber", r.SerialNumber);
  f("SubDeviceID", r.SubDeviceID);
  f("EventType", r.EventType);
  f("EventTime", r.EventTime);
}

static void Map(Fields f, DEV_EVENT_RFID_INFO_INFO& r) {
  MapEvent(f, r);
  f("RFID", r.RFID, r.RFIDNum);
}

static void Map(Fields f, DEV_EVENT_SENSOR_ABNORMAL_INFO& r) {
  MapEvent(f, r);
  f("SN", r.SN);
  f("Status", r.Status, ",Short,Break,Intruded,Mask,Normal,Offline,Alarm,Fault");
  // Read without ifPresent, so a missing SenseMethod becomes -1 here, where AnalogAlarm leaves it
  // 0.
  f("SenseMethod", r.SenseMethod, SensorTypeNames);
}

static void Map(Fields f, DEV_EVENT_LINK_AGE_RADAR_ALARM_INFO::Track& r) {
  f("TrackID", r.TrackID);
  f("Speed", r.Speed);
  f("Longitude", r.Longitude);
  f("Latitude", r.Latitude);
  f("TargetUUID", r.TargetUUID);
}

static void Map(Fields f, DEV_EVENT_LINK_AGE_RADAR_ALARM_INFO& r) {
  MapEvent(f, r);
  f("AlarmFlag", r.AlarmFlag);
  // The default of -1 keeps a missing direction apart from one that is sent as 0.
  f("UpDownGoing", r.UpDownGoing, -1);
  f("TrackObject", r.TrackObject);
}

static void Map(Fields f, DEV_EVENT_TEMPERATURE_ALARM_INFO& r) {
  MapEvent(f, r);
  f("Current", r.Current);
  f.all("Range", r.Range);
}

static void Map(Fields f, DEV_EVENT_HUMIDITY_ALARM_INFO& r) {
  MapEvent(f, r);
  f("CurrentValue", r.CurrentValue);
  f("LimitValue", r.LimitValue);
  f.all("Range", r.Range);
}

static void Map(Fields f, DEV_EVENT_POWER_SWITCHER_ALARM_INFO& r) {
  MapEvent(f, r);
  // Comes after MapEvent, so the event's own "UTC" is the last to be written to this field.
  f("UTC", r.UTC);
  f("PowerVoltage", r.PowerVoltage);
  f("PowerCurrent", r.PowerCurrent);
  f("PowerValue", r.PowerValue);
  // Adding one keeps a switch sent as 0 apart from a missing one: 0 becomes 1, and 1 becomes 2.
  f.plusOne("SwitchOn", r.SwitchOn);
  f("PowerState", r.PowerState);
  f("InterfaceType", r.InterfaceType, ",A,B,C");
  // Several alarms can be on at once: ["HighCurrent", "LowPower"] gives the codes 2 and 5, and a
  // count of 2.
  f("AlarmType", r.AlarmType, r.AlarmTypeNum, ",LowCurrent,HighCurrent,LowVoltage,HighVoltage,LowPower,HighPower");
  f("CurrentCT", r.CurrentCT);
  f("VoltagePT", r.VoltagePT);
}

static void Map(Fields f, DEV_EVENT_METHANE_ALARM_INFO& r) {
  MapSceneEvent(f, r);
  // Writes only the inner UTC of the extended time, so the other parts of r.UTC stay as they are.
  f("UTC", r.UTC.UTC);
  f("Concentration", r.Concentration);
  f("ConcentrationThreshold", r.ConcentrationThreshold);
  f("ReportType", r.ReportType, ",Timing,Alarm");
  f("ConcentrationLEL", r.ConcentrationLEL);
}

// CoHighAlarm uses this Map too, because its record derives from this one and adds nothing.
static void Map(Fields f, DEV_EVENT_CO_LOW_ALARM_INFO& r) {
  MapEvent(f, r);
  f("COConcentration", r.COConcentration);
}

static void Map(Fields f, DEV_EVENT_RADAR_ANALYSE_DETECTION_INFO::Link& r) {
  // The cast passes the inherited part to the Map of EventLinkInfo. Without it the call would
  // choose this same function and never return.
  Map(f, static_cast<EventLinkInfo&>(r));
  f("LinkDayNightState", r.LinkDayNightState);
  f("RadarLinkState", r.RadarLinkState);
}

static void Map(Fields f, DEV_EVENT_RADAR_ANALYSE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("LocaleTime", r.LocaleTime);
  f("RadarStartTime", r.RadarStartTime);
  f("LinkInfo", r.LinkInfo);
}

static void Map(Fields f, DEV_EVENT_SONAR_ALARM_INFO& r) {
  MapEvent(f, r);
  f("AlarmType", r.AlarmType);
  f("DeviceCode", r.DeviceCode);
  f("DeviceName", r.DeviceName);
  f("AlarmDate", r.AlarmDate);
}

extern const Rows<EventType> SensorEvents = {
    {"AnalogAlarm", TypeOf<DEV_EVENT_ANALOG_ALARM_INFO>},
    {"SnapByTime", TypeOf<DEV_EVENT_SNAP_BY_TIME_INFO>},
    {"RFIDInfo", TypeOf<DEV_EVENT_RFID_INFO_INFO>},
    {"SensorAbnormal", TypeOf<DEV_EVENT_SENSOR_ABNORMAL_INFO>},
    {"LinkAgeRadarAlarm", TypeOf<DEV_EVENT_LINK_AGE_RADAR_ALARM_INFO>},
    {"TemperatureAlarm", TypeOf<DEV_EVENT_TEMPERATURE_ALARM_INFO>},
    {"HumidityAlarm", TypeOf<DEV_EVENT_HUMIDITY_ALARM_INFO>},
    {"PowerSwitcherAlarm", TypeOf<DEV_EVENT_POWER_SWITCHER_ALARM_INFO>},
    {"MethaneAlarm", TypeOf<DEV_EVENT_METHANE_ALARM_INFO>},
    {"CoLowAlarm", TypeOf<DEV_EVENT_CO_LOW_ALARM_INFO>},
    {"CoHighAlarm", TypeOf<DEV_EVENT_CO_HIGH_ALARM_INFO>},
    {"RadarAnalyseDetection", TypeOf<DEV_EVENT_RADAR_ANALYSE_DETECTION_INFO>},
    {"SonarAlarm", TypeOf<DEV_EVENT_SONAR_ALARM_INFO>},
};

}  // namespace Quorin
