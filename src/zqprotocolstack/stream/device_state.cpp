#include "zqprotocolstack/stream/device_state.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, PerfMonUpload::Interface& r) {
  f("Interface", r.Name);
  f("BandwidthUsage", r.BandwidthUsage);
  f("BroadbandRate", r.BroadbandRate);
  f("SendSpeed", r.SendSpeed);
  f("RecvSpeed", r.RecvSpeed);
}
void Map(Fields f, PerfMonUpload& r) {
  MapEvent(f, r);
  f("CpuUsed", r.CpuUsed);
  f("MemoryOccupancy", r.MemoryOccupancy);
  f("TimeZone", r.TimeZone);
  f("Temperature", r.Temperature);
  f("NetworkInterfaceController", r.NetworkInterfaceController, r.NetworkInterfaceControllerNum);
  f("DSTTune", r.DSTTune);
}

static void Map(Fields f, SensorInfoUpload::Sensor& r) {
  f("SensorMethod", r.SensorMethod);
  f("Unit", r.Unit);
  f("SensorValue", r.SensorValue);
  f("AlarmType", r.AlarmType);
  f["AlarmInfo"]("UpperThreshold", r.UpperThreshold);
  f["AlarmInfo"]("LowerThreshold", r.LowerThreshold);
}
void Map(Fields f, SensorInfoUpload& r) {
  MapEvent(f, r);
  f("SensorInfo", r.SensorInfo, r.SensorInfoNum);
  f["DeviceInfo"]("PresetName", r.PresetName);
  f["DeviceInfo"]("PresetID", r.PresetID);
}

void Map(Fields f, NTPAdjustTime& r) {
  MapEvent(f, r);
  f("result", r.result);
  f("Before", r.Before);
  f("LocaleTime", r.LocaleTime);
  f("Address", r.Address);
}

void Map(Fields f, DoubleControlSwitch& r) {
  MapEvent(f, r);
  f("Slot", r.Slot);
  f("VirtualIP", r.VirtualIP);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
}

void Map(Fields f, RequestIdleMode& r) {
  MapEvent(f, r);
  f("ForceDestroySublink", r.ForceDestroySublink);
}

void Map(Fields f, DevStatusInfo& r) {
  MapEvent(f, r);
  f("StatusList", r.StatusList, r.StatusListNum,
    ",Image,Buffer,NetTransPicture,ThreadOverTime,LicenseAuth,Reboot,Temperature,"
    "MemoryUsagePercent,CPUUsagePercent,ExtLight,Gyro,GPS,SD,Mac,Radar,AudioOut");
  f.plusOne("Image", r.Image);
  f.plusOne("Buffer", r.Buffer);
  f.plusOne("NetTransPicture", r.NetTransPicture);
  f.plusOne("ThreadOverTime", r.ThreadOverTime);
  f.plusOne("LicenseAuth", r.LicenseAuth);
  f.plusOne("Reboot", r.Reboot);
  f.plusOne("Gyro", r.Gyro);
  f.plusOne("GPS", r.GPS);
  f.plusOne("SD", r.SD);
  f.plusOne("Mac", r.Mac);
  f.plusOne("Radar", r.Radar);
  f.plusOne("AudioOut", r.AudioOut);
  const Fields status = f["SystemStatusInfo"];
  status.all("Temperature", r.Temperature);
  status.all("MemoryUsagePercent", r.MemoryUsagePercent);
  status.all("CPUUsagePercent", r.CPUUsagePercent);
}

void Map(Fields f, AppCmdState& r) {
  MapEvent(f, r);
  f("Uuid", r.Uuid);
  f("Type", r.Type, ",UpgradeCustom");
  f["Detail"]("State", r.State,
              ",Preparing,Downloading,Upgrading,Invalid,Failed,Succeeded,Cancelled,NotEnoughMemory,FileUnmatch,"
              "OEMNotCompare,UnmatchVersion,PartUpgraded,SetUrl");
  f["Detail"]("Progress", r.Progress);
}

void Map(Fields f, YurnCustom& r) {
  MapEvent(f, r);
  f("SourceIndex", r.SourceIndex);
  f["AppInfo"]("AppName", r.AppName);
  f["AppInfo"]("AppVersion", r.AppVersion);
  f("CustomData", r.CustomData);
}

void Map(Fields f, SolarcellSystemInfo& r) {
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
  MapCodes(f["WarningMessage"], r.WarningMessage, r.WarningMessageNum, 1, 15, 0);
  f("MachineName", r.MachineName);
}

void Map(Fields f, NTPAdjustTimeAlarm& r) {
  MapEvent(f, r);
  f("Address", r.Address);
  f("Before", r.Before);
  f("LocaleTime", r.LocaleTime);
}

void Map(Fields f, ForceIntoIdleMode& r) { MapEvent(f, r); }

void Map(Fields f, MemoryOverLoad& r) {
  MapEvent(f, r);
  f("Total", r.Total);
  f("Free", r.Free);
  f("Usage", r.Usage);
}

void Map(Fields f, CPUOverLoad& r) {
  MapEvent(f, r);
  f("Usage", r.Usage);
}

void Map(Fields f, AbnormalRestart& r) {
  MapEvent(f, r);
  f("AbnormalCode", r.AbnormalCode);
}

void Map(Fields f, ScreenSaver& r) {
  MapEvent(f, r);
  f("Status", r.Status, "Unknown,Open,Close");
  f("ScreenOff", r.ScreenOff);
  f("ClosePage", r.ClosePage);
}

void Map(Fields f, ScreenDisplayAlarm& r) {
  MapEvent(f, r);
  f("HdmiStatus", r.HdmiStatus);
}

void Map(Fields f, PtzAbnormal& r) {
  MapEvent(f, r);
  f("Action", r.PtzAction, ",None,Pattern,Scan,Tour,Pan");
  f.inRange("Reason", r.Reason, 1, 3, 0);
}

void Map(Fields f, RegulatorAbnormal& r) {
  MapEvent(f, r);
  f("Types", r.Types);
}

void Map(Fields f, LossFrameAlarm& r) {
  MapEvent(f, r);
  f("Group", r.Group);
}

void Map(Fields f, IntelliModuleHighTemp& r) {
  MapEvent(f, r);
  f("Chip", r.Chip);
  f("CPUTemperature", r.CPUTemperature);
  f("GPUTemperature", r.GPUTemperature);
}

void Map(Fields f, IntelliModuleOffline& r) {
  MapEvent(f, r);
  f("Chip", r.Chip);
}

void Map(Fields f, PatrolTaskFailure& r) {
  MapEvent(f, r);
  f("PresetNo", r.PresetNo);
  f("Error", r.Error);
  f("TaskID", r.TaskID);
}

void Map(Fields f, AIPickUpWorkState& r) {
  MapEvent(f, r);
  f("State", r.State, ",working,offline,error");
}

extern const Rows<AlarmType> DeviceStateAlarms = {
    {13397, TypeOf<RegulatorAbnormal>},     {13398, TypeOf<YurnCustom>},           {13399, TypeOf<YurnCustom>},
    {13403, TypeOf<PtzAbnormal>},           {13405, TypeOf<AppCmdState>},          {13407, TypeOf<SolarcellSystemInfo>},
    {13429, TypeOf<ScreenSaver>},           {13460, TypeOf<AbnormalRestart>},      {13473, TypeOf<ScreenDisplayAlarm>},
    {13475, TypeOf<AIPickUpWorkState>},     {13480, TypeOf<MemoryOverLoad>},       {13481, TypeOf<CPUOverLoad>},
    {13489, TypeOf<RequestIdleMode>},       {13490, TypeOf<ForceIntoIdleMode>},    {13498, TypeOf<LossFrameAlarm>},
    {13499, TypeOf<IntelliModuleHighTemp>}, {13500, TypeOf<IntelliModuleOffline>}, {13548, TypeOf<NTPAdjustTime>},
    {13560, TypeOf<DoubleControlSwitch>},   {13572, TypeOf<DevStatusInfo>},        {13582, TypeOf<NTPAdjustTimeAlarm>},
    {13588, TypeOf<PerfMonUpload>},         {13590, TypeOf<PatrolTaskFailure>},    {13594, TypeOf<SensorInfoUpload>},
};

}  // namespace Quorin::Stream
