#include "zqprotocolstack/stream/devices/power.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, BatteryLowPower& r) {
  MapEvent(f, r);
  f("Percent", r.Percent);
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
static void Map(Fields f, ALARM_UPS_REPORT_INFO& r) {
  MapEvent(f, r);
  f["CommPortInfo"].ifPresent("UPSInfo", r.UPSInfo);
}

static void Map(Fields f, PowerFaultInfo& r) {
  MapEvent(f, r);
  f("PowerType", r.PowerType, AnyCase("Main,Backup"));
  f("Fault", r.Fault, PowerFaultNames.readUnknownAs(-1));
}

static void Map(Fields f, BatteryPower& r) {
  MapEvent(f, r);
  f("Percent", r.Percent);
  f("Voltage", r.Voltage);
  f("Charging", r.Charging);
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

static void Map(Fields f, SolarcellSystemInfo& r) {
  MapEvent(f, r);
  const Fields battery = f["BatteryInfo"], panel = f["SolarPanel"], history = f["HistoryInfo"];
  battery("Percent", r.BatteryInfo.Percent);
  battery("Voltage", r.BatteryInfo.Voltage);
  battery("Temperature", r.BatteryInfo.Temperature);
  battery("ControllerTemper", r.BatteryInfo.ControllerTemper);
  panel("Voltage", r.SolarPanel.Voltage);
  panel("Current", r.SolarPanel.Current);
  panel("Power", r.SolarPanel.Power);
  history("TotalRunDay", r.HistoryInfo.TotalRunDay);
  history("OverDischargeTimes", r.HistoryInfo.OverDischargeTimes);
  history("TotalChargeTimes", r.HistoryInfo.TotalChargeTimes);
  f.inRange("WarningMessage", r.WarningMessage, r.WarningMessageNum, 1, 15, 0);
  f("MachineName", r.MachineName);
}

extern const Rows<AlarmType> PowerAlarms = {
    {"BatteryLowPower", TypeOf<BatteryLowPower>},
    {"UPSInfoReport", TypeOf<ALARM_UPS_REPORT_INFO>},
    {"PowerFault", TypeOf<PowerFaultInfo>},
    {"BatteryPower", TypeOf<BatteryPower>},
    {"PowerSwitcherAlarm", TypeOf<PowerSwitcherAlarm>},
    {"UnderVoltage", EventOnly<UnderVoltage>},
    {"OverVoltage", EventOnly<OverVoltage>},
    {"SolarcellSystemInfo", TypeOf<SolarcellSystemInfo>},
};

}  // namespace Quorin::Stream
