/*
 * Fills fixed-size event records from JSON, for alarms and for devices that report low power or
 * drop off the bus. Every Map here first lets MapEvent fill the shared part, then copies the
 * event's own fields. A text matched against a name list becomes its position there: with
 * ",Digit,Analog,SmartLock" the empty first entry takes 0, so "Analog" gives 2. The table at the
 * end ties event names to record types; the AlarmIPC row uses EventOnly and has no Map here.
 */
#include "zqprotocolstack/events/devices/alarm_inputs.h"

#include "Texts/device_names.h"
#include "zqprotocolstack/events/scenes/picture_and_sound.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_PROFILEALARMTRANSMIT_INFO& r) {
  MapEvent(f, r);
  // Only text is looked up, so a missing or numeric SenseMethod leaves the field alone instead of
  // being taken for an unknown name.
  if (f["SenseMethod"].isString()) f("SenseMethod", r.SenseMethod, SensorTypeNames);
  f("DevSrcType", r.DevSrcType, ",Digit,Analog,SmartLock");
  f("UserID", r.UserID);
  f("AlarmType", r.AlarmType, TransmittedAlarmNames);
  // These values lie two levels down, so AlarmInfo.AlarmIn.Channel goes to AlarmInChannel and does
  // not touch the record's own Channel.
  const Fields alarm = f["AlarmInfo"];
  alarm["LowerPower"]("Percent", r.Percent);
  alarm["AlarmIn"]("Channel", r.AlarmInChannel);
  alarm["SensorValue"]("Value", r.Value);
  alarm["SensorValue"]("Unit", r.Unit);
  f("SN", r.SN);
  f("SnapURL", r.SnapURL);
  f("AlarmLevel", r.AlarmLevel);
}

static void Map(Fields f, DEV_EVENT_ALARM_ACCESSORY_INFO& r) {
  MapEvent(f, r);
  f.ifPresent("SenseMethod", r.SenseMethod, SensorTypeNames);
  f("Status", r.Status, ",DevSelfCheck,ExtInputAlarm");
  f("SN", r.SN);
}

static void Map(Fields f, DEV_EVENT_WIRELESS_DEV_LOW_POWER_INFO& r) {
  MapEvent(f, r);
  f("LowPower", r.LowPower);
  f("Type", r.Type, ",RemoteControl,Defence,KeyBoard,SmartLock,AlarmBell,ExternalSensor");
  f.ifPresent("SenseMethod", r.SenseMethod, SensorTypeNames);
  f("Percent", r.Percent);
  f("SN", r.SN);
  f("Status", r.Status, ",BatAbnormal");
}

static void Map(Fields f, DEV_EVENT_MODULE_LOST_INFO& r) {
  MapEvent(f, r);
  f("ACK", r.ACK);
  f("Type", r.Type, ",M-BUS,RS-485,CAN,NET");
  f("DevType", r.DevType, LowPowerDeviceNames);
  f.ifPresent("SenseMethod", r.SenseMethod, SensorTypeNames);
  f("Addr", r.Addr, r.AddrNum);
  f("Online", r.Online);
  f("SN", r.SN);
}

extern const Rows<EventType> AlarmInputEvents = {
    {"AlarmLocal", TypeOf<DEV_EVENT_VIDEOMOTION_INFO>},
    {"ProfileAlarmTransmit", TypeOf<DEV_EVENT_PROFILEALARMTRANSMIT_INFO>},
    {"AlarmIPC", EventOnly<DEV_EVENT_ALARM_IPC_INFO>},
    {"AlarmAccessory", TypeOf<DEV_EVENT_ALARM_ACCESSORY_INFO>},
    {"WireLessDevLowPower", TypeOf<DEV_EVENT_WIRELESS_DEV_LOW_POWER_INFO>},
    {"ModuleLost", TypeOf<DEV_EVENT_MODULE_LOST_INFO>},
};

}  // namespace Quorin
