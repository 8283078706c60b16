#include "zqprotocolstack/stream/devices/sensors.h"

#include "Texts/device_names.h"
#include "zqprotocolstack/scada/catalogue.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, TemperatureAlarm& r) {
  MapEvent(f, r);
  f("Current", r.Current);
  r.UTCEx = EventOf(f).Common.UTC;
  f("TimeZone", r.TimeZone);
  f("DSTTune", r.DSTTune);
}

template <class T> static void MapMeasure(Fields f, T& r) {
  MapEvent(f, r);
  f("SenseMethod", r.SensorType, SensorTypeNames);
  f("status", r.Status, MeasureStateNames);
  f("value", r.Value);
  MapUtcSeconds(f["time"], r.Time);
}

static void Map(Fields f, ALARM_ANALOG_ALARM_INFO& r) {
  MapMeasure(f, r);
  r.IsValid = f.has("IsValid") ? f["IsValid"].asBool() : -1;
  f("unit", r.Unit, ",Centigrade,Fahrenheit");
}

static void Map(Fields f, ALARM_ANALOG_PULSE_INFO& r) {
  MapMeasure(f, r);
  f("Tempture", r.Tempture);
  f("Humidity", r.Humidity);
  f("Voltage", r.Voltage);
  f("Current", r.Current);
  f("ActivePower", r.ActivePower);
  f("EImp", r.EImp);
  f("EExp", r.EExp);
  f("ComEp", r.ComEp);
  f("ComEq", r.ComEq);
}

static void Map(Fields f, SCADADevAlarm& r) {
  MapEvent(f, r);
  f("DevName", r.DevName);
  f("Desc", r.Desc);
  if (r.Action > 2) r.Action = -1;
  f("ID", r.ID);
  f("DeviceId", r.DeviceId);
  f("FSUID", r.FSUID);
  f("PointName", r.PointName);
  f("AlarmFlag", r.AlarmFlag);
  f("DevType", r.DevType, ScadaDeviceTypeNames);
  f("DevStatus", r.DevStatus);
}

static void Map(Fields f, FlowMeterInfo& r) {
  MapEvent(f, r);
  f("InstantRate", r.InstantRate);
  f("InstantFlow", r.InstantFlow);
  f("TotalFlow", r.TotalFlow);
  f("CurDayFlow", r.CurDayFlow);
  f("CurDayWorkingTime", r.CurDayWorkingTime);
  f("TotalWorktingTime", r.TotalWorktingTime);
  f("CurTemp", r.CurTemp);
}

static void Map(Fields f, RFIDInfo& r) {
  MapEvent(f, r);
  f("RFID", r.RFID, r.RFIDNum);
}

static void Map(Fields f, SensorAbnormal& r) {
  MapEvent(f, r);
  f("Status", r.Status, ",Short,Break,Intruded,Mask,Normal,Offline,Alarm,Fault");
  f("SenseMethod", r.SenseMethod, SensorTypeNames);
}

static void Map(Fields f, LabelInfoAlarm& r) {
  MapEvent(f, r);
  f("IndexIs", r.IndexIs);
  f("VideoIndex", r.VideoIndex);
  f("ACK", r.ACK);
  f("ReceiverID", r.ReceiverID);
  f("LabelID", r.LabelID);
  f("DateTime", r.Time);
  f("State", r.State, "Enter,Leave");
}

static void Map(Fields f, RegulatorAbnormal& r) {
  MapEvent(f, r);
  f("Types", r.Types);
}

static void Map(Fields f, CoaxialHighTemperatureAlarm& r) {
  MapEvent(f, r);
  f("alarmChannel", r.alarmChannel);
  f("Value", r.Value);
}

static void Map(Fields f, HumidityAlarm& r) {
  MapEvent(f, r);
  f("CurrentValue", r.CurrentValue);
  f("LimitValue", r.LimitValue);
  f("TimeZone", r.TimeZone);
  f("DSTTune", r.DSTTune);
}

static void Map(Fields f, RadarStatusUpload& r) {
  MapEvent(f, r);
  f("RadarStatus", r.RadarStatus);
}

static void Map(Fields f, SensorInfoUpload::Sensor& r) {
  f("SensorMethod", r.SensorMethod);
  f("Unit", r.Unit);
  f("SensorValue", r.SensorValue);
  f("AlarmType", r.AlarmType);
  f["AlarmInfo"]("UpperThreshold", r.UpperThreshold);
  f["AlarmInfo"]("LowerThreshold", r.LowerThreshold);
}
static void Map(Fields f, SensorInfoUpload& r) {
  MapEvent(f, r);
  f("SensorInfo", r.SensorInfo, r.SensorInfoNum);
  f["DeviceInfo"]("PresetName", r.PresetName);
  f["DeviceInfo"]("PresetID", r.PresetID);
}

extern const Rows<AlarmType> SensorAlarms = {
    {"TemperatureAlarm", TypeOf<TemperatureAlarm>},
    {"AnalogAlarm", TypeOf<ALARM_ANALOG_ALARM_INFO>},
    {"AnalogPulse", TypeOf<ALARM_ANALOG_PULSE_INFO>},
    {"SCADADevAlarm", TypeOf<SCADADevAlarm>},
    {"FlowMeterInfo", TypeOf<FlowMeterInfo>},
    {"RFIDInfo", TypeOf<RFIDInfo>},
    {"SensorAbnormal", TypeOf<SensorAbnormal>},
    {"LabelInfoAlarm", TypeOf<LabelInfoAlarm>},
    {"RegulatorAbnormal", TypeOf<RegulatorAbnormal>},
    {"CoaxialHighTemperatureAlarm", TypeOf<CoaxialHighTemperatureAlarm>},
    {"CoaxialLowTemperatureAlarm", TypeOf<CoaxialLowTemperatureAlarm>},
    {"HumidityAlarm", TypeOf<HumidityAlarm>},
    {"RadarEarlyWarning", EventOnly<RadarEarlyWarning>},
    {"RadarStatusUpload", TypeOf<RadarStatusUpload>},
    {"SensorInfoUpload", TypeOf<SensorInfoUpload>},
};

}  // namespace Quorin::Stream
