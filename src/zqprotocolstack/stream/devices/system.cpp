#include "zqprotocolstack/stream/devices/system.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, FanSpeedAlarm& r) {
  MapEvent(f, r);
  f("Current", r.Current);
}

static void Map(Fields f, HotPlug& r) {
  MapEvent(f, r);
  f("Action", r.Change, ",Add,Remove");
  f("Device", r.Device);
  f("Media", r.Media);
  f("BUS", r.BUS);
  f("MountOn", r.MountOn);
  f("PhysicNo", r.PhysicNo);
  f("LogicNo", r.LogicNo);
}

static void Map(Fields f, BurningWarning& r) {
  MapEvent(f, r);
  f("Position", r.Position, r.PositionNum);
}

static void Map(Fields f, DevAdjustTimeFrequent& r) {
  MapEvent(f, r);
  f("ModifiedTime", r.ModifiedTime);
}

static void Map(Fields f, DoubleDevVersionAbnormal& r) {
  MapEvent(f, r);
  f("Master", r.Master);
  f("Slave", r.Slave);
}

static void Map(Fields f, DCSSwtich& r) {
  MapEvent(f, r);
  f("Master", r.Master);
  f("Slave", r.Slave);
  MapTimeWithMs(f["StartTime"], r.StartTime);
}

static void Map(Fields f, AIOAppConfigEvent& r) {
  MapEvent(f, r);
  f("Address", r.Address);
}

static void Map(Fields f, Upgrade& r) {
  MapEvent(f, r);
  f("State", r.State,
    ",None,Invalid,NotEnoughMemory,Downloading,DownloadFailed,DownloadSucess,Preparing,Upgrading,Failed,Succeeded,"
    "Cancelled,FileUnmatch,FeatureEngineUnmatch,FeatureFuncUnmatch,FeaturePartionUnmatch,NetworkErrror,"
    "RemoteFileCheckFailed,PartUpgraded,FeatureAPIUnmatch,FeatureSDKUnmatch,SetUrl,OEMNotCompare,UnmatchVersion,"
    "LicenseLanguageError,LicenseLanguageNotMatch,SameVersion,SameAsOldApp,Pausing");
  f("Progress", r.Progress);
  f("File", r.File);
}

static void Map(Fields f, NTPChange& r) {
  MapEvent(f, r);
  f("User", r.User);
}

static void Map(Fields f, DevBoardHotPlug& r) {
  MapEvent(f, r);
  f("Action", r.Action, ",Add,Remove");
  f("BoardSlot", r.BoardSlot);
}

static void Map(Fields f, AppCmdState& r) {
  MapEvent(f, r);
  f("Uuid", r.Uuid);
  f("Type", r.Type, ",UpgradeCustom");
  f["Detail"]("State", r.State, AppUpgradeStateNames);
  f["Detail"]("Progress", r.Progress);
}

static void Map(Fields f, ScreenSaver& r) {
  MapEvent(f, r);
  f("Status", r.Status, "Unknown,Open,Close");
  f("ScreenOff", r.ScreenOff);
  f("ClosePage", r.ClosePage);
}

static void Map(Fields f, AbnormalRestart& r) {
  MapEvent(f, r);
  f("AbnormalCode", r.AbnormalCode);
}

static void Map(Fields f, ScreenDisplayAlarm& r) {
  MapEvent(f, r);
  f("HdmiStatus", r.HdmiStatus);
}

static void Map(Fields f, MemoryOverLoad& r) {
  MapEvent(f, r);
  f("Total", r.Total);
  f("Free", r.Free);
  f("Usage", r.Usage);
}

static void Map(Fields f, CPUOverLoad& r) {
  MapEvent(f, r);
  f("Usage", r.Usage);
}

static void Map(Fields f, RequestIdleMode& r) {
  MapEvent(f, r);
  f("ForceDestroySublink", r.ForceDestroySublink);
}

static void Map(Fields f, IntelliModuleHighTemp& r) {
  MapEvent(f, r);
  f("Chip", r.Chip);
  f("CPUTemperature", r.CPUTemperature);
  f("GPUTemperature", r.GPUTemperature);
}

static void Map(Fields f, IntelliModuleOffline& r) {
  MapEvent(f, r);
  f("Chip", r.Chip);
}

static void Map(Fields f, NTPAdjustTime& r) {
  MapEvent(f, r);
  f("result", r.result);
  f("Before", r.Before);
  f("LocaleTime", r.LocaleTime);
  f("Address", r.Address);
}

static void Map(Fields f, DigitalSpeakerState& r) {
  MapEvent(f, r);
  f("State", r.State);
}

static void Map(Fields f, DoubleControlSwitch& r) {
  MapEvent(f, r);
  f("Slot", r.Slot);
  f("VirtualIP", r.VirtualIP);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
}

static void Map(Fields f, DevFactoryReset& r) {
  MapEvent(f, r);
  f.plusOne("Type", r.Type);
}

static void Map(Fields f, DevStatusInfo& r) {
  MapEvent(f, r);
  f("StatusList", r.StatusList, r.StatusListNum, DeviceFaultNames);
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

static void Map(Fields f, NTPAdjustTimeAlarm& r) {
  MapEvent(f, r);
  f("Address", r.Address);
  f("Before", r.Before);
  f("LocaleTime", r.LocaleTime);
}

static void Map(Fields f, PerfMonUpload::Interface& r) {
  f("Interface", r.Name);
  f("BandwidthUsage", r.BandwidthUsage);
  f("BroadbandRate", r.BroadbandRate);
  f("SendSpeed", r.SendSpeed);
  f("RecvSpeed", r.RecvSpeed);
}
static void Map(Fields f, PerfMonUpload& r) {
  MapEvent(f, r);
  f("CpuUsed", r.CpuUsed);
  f("MemoryOccupancy", r.MemoryOccupancy);
  f("TimeZone", r.TimeZone);
  f("Temperature", r.Temperature);
  f("NetworkInterfaceController", r.NetworkInterfaceController, r.NetworkInterfaceControllerNum);
  f("DSTTune", r.DSTTune);
}

extern const Rows<AlarmType> SystemAlarms = {
    {"FanSpeedAlarm", TypeOf<FanSpeedAlarm>},
    {"HotPlug", TypeOf<HotPlug>},
    {"BurningWarning", TypeOf<BurningWarning>},
    {"DevAdjustTimeFrequent", TypeOf<DevAdjustTimeFrequent>},
    {"DoubleDevVersionAbnormal", TypeOf<DoubleDevVersionAbnormal>},
    {"DCSSwtich", TypeOf<DCSSwtich>},
    {"AIOAppConfigEvent", TypeOf<AIOAppConfigEvent>},
    {"SwitchScreen", EventOnly<SwitchScreen>},
    {"Upgrade", TypeOf<Upgrade>},
    {"NTPChange", TypeOf<NTPChange>},
    {"DevBoardHotPlug", TypeOf<DevBoardHotPlug>},
    {"AppCmdState", TypeOf<AppCmdState>},
    {"ScreenSaver", TypeOf<ScreenSaver>},
    {"AbnormalRestart", TypeOf<AbnormalRestart>},
    {"ScreenDisplayAlarm", TypeOf<ScreenDisplayAlarm>},
    {"MemoryOverLoad", TypeOf<MemoryOverLoad>},
    {"CPUOverLoad", TypeOf<CPUOverLoad>},
    {"RequestIdleMode", TypeOf<RequestIdleMode>},
    {"ForceIntoIdleMode", EventOnly<ForceIntoIdleMode>},
    {"IntelliModuleHighTemp", TypeOf<IntelliModuleHighTemp>},
    {"IntelliModuleOffline", TypeOf<IntelliModuleOffline>},
    {"NTPAdjustTime", TypeOf<NTPAdjustTime>},
    {"DigitalSpeakerState", TypeOf<DigitalSpeakerState>},
    {"DoubleControlSwitch", TypeOf<DoubleControlSwitch>},
    {"DevFactoryReset", TypeOf<DevFactoryReset>},
    {"DevStatusInfo", TypeOf<DevStatusInfo>},
    {"NTPAdjustTimeAlarm", TypeOf<NTPAdjustTimeAlarm>},
    {"PerfMonUpload", TypeOf<PerfMonUpload>},
};

}  // namespace Quorin::Stream
