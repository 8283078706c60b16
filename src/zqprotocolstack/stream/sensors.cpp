#include "zqprotocolstack/stream/sensors.h"

#include "Mapping/device_names.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

template <class T> static void MapMeasure(Fields f, T& r) {
  MapEvent(f, r);
  f.ifPresent("SenseMethod", r.SensorType, SensorTypeNames);
  f("status", r.Status, MeasureStateNames);
  f("value", r.Value);
  MapUtcSeconds(f["time"], r.Time);
  f.ifPresent("GPS", r.GPS);
}

void Map(Fields f, ALARM_ANALOG_ALARM_INFO& r) {
  MapMeasure(f, r);
  r.IsValid = f.has("IsValid") ? f["IsValid"].asBool() : -1;
  f("unit", r.Unit, ",Centigrade,Fahrenheit");
}

void Map(Fields f, ALARM_ANALOG_PULSE_INFO& r) {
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

void Map(Fields f, ALARM_SUBSYSTEM_STATUS_CHANGE_INFO& r) {
  MapEvent(f, r);
  f("Status", r.Status, AnyCase(",Active,Inactive"));
}

static void Map(Fields f, NET_UPS_INFO& r) {
  f("InputVoltage", r.InputVoltage);
  f("InputAbnormalVoltage", r.InputAbnormalVoltage);
  f("OutputVoltage", r.OutputVoltage);
  f("OutputCurrent", r.OutputCurrent);
  f("InputFrequency", r.InputFrequency);
  f("Voltage", r.Voltage);
  f("Temp", r.Temp);
  const char* const digits = f["Status"].asText();
  for (int i = 0; i < 8 && digits[i]; ++i) r.Status[7 - i] = uint8_t(digits[i] - '0');
  f("Version", r.Version);
}
void Map(Fields f, ALARM_UPS_REPORT_INFO& r) {
  MapEvent(f, r);
  f["CommPortInfo"].ifPresent("UPSInfo", r.UPSInfo);
}

static void Map(Fields f, NET_TYRE_INFO& r) {
  f("SensorID", r.SensorIDs, r.SensorIDCount);
  f("TyreNum", r.TyreNum);
  f("TyrePlace", r.TyrePlace);
  f.ifPresent(
      "AlarmFlag", r.AlarmFlag,
      AnyCase("None,Normal,HighPressure,LowerPressure,HighTemp,HighTempHighPressure,HighTempLowPressure").unknown(7));
  f("Temp", r.Temp);
  f("TempLimit", r.TempLimit);
  f("Pressure", r.Pressure);
  f("UpperLimit", r.UpperLimit);
  f("LowerLimit", r.LowerLimit);
  f("Voltage", r.Voltage);
}
void Map(Fields f, ALARM_TYRE_INFO& r) {
  MapEvent(f, r);
  f("TyreInfo", r.Tyres, r.TyreCount);
  if (r.TyreCount > 128) r.TyreCount = 128;
}

void Map(Fields f, ALARM_COIL_FAULT_INFO& r) {
  MapEvent(f, r);
  r.Started = EventOf(f).Action == 1;
  f("Lane", r.Lane);
  f("DevID", r.DevIDs, r.DevIDCount);
  r.DevID = r.DevIDs[0];
}

// The bits of one name, or of a list of them.
static uint32_t MaskOf(Fields f, Names names) {
  if (f.isNull()) return 0;
  uint32_t mask = 0;
  const int count = f.isArray() ? int(f.size()) : 1;
  for (int i = 0; i < count; ++i) {
    int32_t bit;
    (f.isArray() ? f[i] : f).name(bit, AnyCase(names).unknown(32));
    if (bit < 32) mask |= 1u << bit;
  }
  return mask;
}
void Map(Fields f, ALARM_ENCLOSURE_ALARM_INFO& r) {
  MapEvent(f, r);
  r.AlarmType = MaskOf(f["AlarmType"], "LimitSpeed,DriveAllow,ForbidDrive,LoadGoods,UploadGoods");
  r.AlarmDetail = MaskOf(f["AlarmDetail"], "DriveIn,DriveOut,Overspeed,SpeedClear");
  f("State", r.State, AnyCase(",Illegal,Legal"));
  f("DriverNo", r.DriverNo);
  f("EnclosureID", r.EnclosureID);
  f("LimitSpeed", r.LimitSpeed);
  f("CurrentSpeed", r.CurrentSpeed);
  f("CurrentTime", r.CurrentTime);
  f.ifPresent("GPS", r.GPS);
}

void Map(Fields f, ALARM_AUXILIARY_DEV_STATE_INFO& r) {
  static constexpr Names Online = Names("OffLine,OnLine").unknown(-1);
  f.ifPresent("CarDetector", r.CarDetector, Names("OffLine,OnLine,LoopOffLine").unknown(-1));
  f.ifPresent("LED", r.LED, Online);
  f.ifPresent("ICDetectBoard", r.ICDetectBoard, Online);
  f.ifPresent("ICSenderBoard", r.ICSenderBoard, Online);
  f.ifPresent("ICCardStatus", r.ICCardStatus, Names("Normal,NoCard,LowCard,FullCards").unknown(-1));
  f("WorkMode", r.WorkMode, ",Offline,Online");
}

extern const Rows<AlarmType> SensorAlarms = {
    {8473, TypeOf<ALARM_COIL_FAULT_INFO>},
    {8567, TypeOf<ALARM_UPS_REPORT_INFO>},
    {8576, TypeOf<ALARM_TYRE_INFO>},
    {12676, TypeOf<ALARM_ANALOG_ALARM_INFO>},
    {12687, TypeOf<ALARM_SUBSYSTEM_STATUS_CHANGE_INFO>},
    {12695, TypeOf<ALARM_ANALOG_PULSE_INFO>},
    {12699, TypeOf<ALARM_ENCLOSURE_ALARM_INFO>},
    {12707, TypeOf<ALARM_AUXILIARY_DEV_STATE_INFO>},
};

}  // namespace Quorin::Stream
