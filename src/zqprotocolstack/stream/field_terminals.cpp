#include "zqprotocolstack/stream/field_terminals.h"

#include "Mapping/device_names.h"
#include "zqprotocolstack/scada/catalogue.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, OverVoltage& r) { MapEvent(f, r); }

static void Map(Fields f, UnderVoltage& r) { MapEvent(f, r); }

static void Map(Fields f, AlarmBox& r) {
  MapEvent(f, r);
  f("AlarmBoxIndex", r.AlarmBoxIndex);
  f("AlarmIndex", r.AlarmIndex);
}

static void Map(Fields f, AlarmOutput& r) { MapEvent(f, r); }

static void Map(Fields f, ProfileAlarmTransmit& r) {
  MapEvent(f, r);
  if (f["SenseMethod"].isString()) f("SenseMethod", r.SenseMethod, SensorTypeNames);
  f("UserID", r.UserID);
  f("DevSrcType", r.DevSrcType, AnyCase(",Digit,Analog,SmartLock"));
  f("AlarmType", r.AlarmType, ",PreventRemove,LowerPower,Key,Duress,BatteryLost,PSTNBreakLine,EmergencyHelp,AlarmIn");
  f("SN", r.SN);
  f("SnapURL", r.SnapURL);
  r.HasRealUTCEx = r.HasRealUTC;
  r.RealUTCEx = r.RealUTC;
  const Fields info = f["AlarmInfo"];
  info["LowerPower"]("Percent", r.Percent);
  info["AlarmIn"]("Channel", r.AlarmInChannel);
  info["SensorValue"]("Value", r.Value);
  info["SensorValue"]("Unit", r.Unit);
  info["CloudInfo"]("VideoLinkChannel", r.VideoLinkChannel);
}

static void Map(Fields f, SensorAbnormal& r) {
  MapEvent(f, r);
  f("Status", r.Status, ",Short,Break,Intruded,Mask,Normal,Offline,Alarm,Fault");
  f("SenseMethod", r.SenseMethod, SensorTypeNames);
}

static void Map(Fields f, PollingAlarm& r) {
  MapEvent(f, r);
  f("UTC", r.Time);
  f("PollingID", r.PollingID);
  f("SN", r.SN);
  const Fields state = f["DeviceState"];
  state.inRange("SupplyLight", r.SupplyLight, 0, 2, -1);
  state.inRange("Keyboard", r.Keyboard, 0, 2, -1);
  state.inRange("Card", r.Card, 0, 2, -1);
  state.inRange("Screen", r.Screen, 0, 2, -1);
  state.inRange("Voice", r.Voice, 0, 2, -1);
  state.inRange("Camera", r.Camera, 0, 2, -1);
}

static void Map(Fields f, GuardDetect& r) {
  MapEvent(f, r);
  f("ID", r.ID, r.IDNum);
}

static void Map(Fields f, GuardInfoUpdate& r) {
  MapEvent(f, r);
  f("Type", r.Type, AnyCase(",OnGuard,OffGuard"));
  f("ID", r.ID, r.IDNum);
}

static void Map(Fields f, PowerSwitcherAlarm& r) {
  MapEvent(f, r);
  f("PowerVoltage", r.PowerVoltage);
  f("PowerCurrent", r.PowerCurrent);
  f("PowerValue", r.PowerValue);
  f("SwitchOn", r.SwitchOn);
  f("PowerState", r.PowerState);
  f("InterfaceType", r.InterfaceType, ",A,B,C");
}

static void Map(Fields f, BatteryPower& r) {
  MapEvent(f, r);
  f("Percent", r.Percent);
  f("Voltage", r.Voltage);
  f("Charging", r.Charging);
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

static void Map(Fields f, RFIDInfo& r) {
  MapEvent(f, r);
  f("RFID", r.RFID, r.RFIDNum);
}

static void Map(Fields f, FlowMeterInfo& r) {
  MapEvent(f, r);
  f("InstantRate", r.InstantRate);
  f("InstantFlow", r.InstantFlow);
  f("TotalFlow", r.TotalFlow);
  f("CurDayFlow", r.CurDayFlow);
  f("CurDayWorkingTime", r.CurDayWorkingTime);
  f("TotalWorktingTime", r.TotalWorktingTime);
  f("GPS", r.GPS);
  f("CurTemp", r.CurTemp);
}

extern const Rows<AlarmType> FieldTerminalAlarms = {
    {12306, TypeOf<AlarmOutput>},     {12688, TypeOf<BatteryPower>},       {12700, TypeOf<GuardDetect>},
    {12701, TypeOf<GuardInfoUpdate>}, {12706, TypeOf<SCADADevAlarm>},      {12709, TypeOf<ProfileAlarmTransmit>},
    {12742, TypeOf<FlowMeterInfo>},   {12756, TypeOf<RFIDInfo>},           {12764, TypeOf<SensorAbnormal>},
    {12768, TypeOf<PollingAlarm>},    {12780, TypeOf<PowerSwitcherAlarm>}, {12806, TypeOf<AlarmBox>},
    {12809, TypeOf<UnderVoltage>},    {12810, TypeOf<OverVoltage>},
};

}  // namespace Quorin::Stream
