#include "zqprotocolstack/stream/devices/alarm_inputs.h"

#include "Texts/device_names.h"
#include "zqprotocolstack/events/devices/alarm_inputs.h"
#include "zqprotocolstack/events/scenes/picture_and_sound.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, AlarmLocalInfo& r) {
  MapEvent(f, r);
  const Fields handler = EntryOf(f)["EventHandler"];
  if (!handler.isNull()) Map(handler, r.EventHandler);
  f("Count", r.AlarmCount);
  f("SenseMethod", r.SenseMethod, SensorTypeNames);
  f("DefenceAreaType", r.DefenceAreaType, DefenceAreaTypeNames);
  f("UserID", r.UserID);
  f("UserName", r.UserName);
  f("SN", r.SN);
  f("ExAlarmIn", r.ExAlarmIn);
  f("Areas", r.Areas, r.AreasNum);
  MapUpload(f, r);
  f("AreaInfo", r.AreaInfo, r.AreaInfoNum);
}

static void Map(Fields f, AlarmIPC& r) {
  MapEvent(f, r);
  f("alarmChannel", r.alarmChannel);
}

static void Map(Fields f, WireLessDevBatteryLoss& r) {
  MapEvent(f, r);
  f("AreaName", r.AreaName);
  f("Model", r.Model);
  f("SN", r.SN);
}

static void Map(Fields f, AlarmNet& r) {
  MapEvent(f, r);
  f("Trigger", r.Trigger);
  f("Desc", r.Desc);
}

static void Map(Fields f, PicUploadAlarm& r) {
  MapEvent(f, r);
  f("Protocol", r.Protocol);
  f("PicDirectory", r.PicDirectory);
  f("AlarmType", r.AlarmType);
  f("LinkChan", r.LinkChan, r.LinkChanNum);
  f("ZoneInfo", r.ZoneInfo);
}

static void Map(Fields f, SIAEvent& r) {
  MapEvent(f, r);
  f.inRange("Format", r.Format, 1, 2, 0);
  f("MessageData", r.MessageData);
  f("URL", r.URL);
  f("AreaName", r.AreaName);
  const Fields user = f["UserInfo"];
  user("ID", r.UserID);
  user("Name", r.UserName);
}

static void Map(Fields f, ResidentAlarm& r) {
  MapEvent(f, r);
  f("Time", r.Time);
  f("TriggerType", r.TriggerType, -1);
  f("Mac", r.Mac);
}

static void Map(Fields f, AlarmBoxAlarm& r) {
  MapEvent(f, r);
  f("AlarmBoxIndex", r.AlarmBoxIndex);
  f("AlarmIndex", r.AlarmIndex);
}

static void Map(Fields f, AlarmClear& r) {
  MapEvent(f, r);
  f("Type", r.Type, ",All,AlarmArea,AlarmLocal");
  f("Areas", r.Areas, r.AreasNum);
  f("Zones", r.Zones, r.ZonesNum);
}

static void Map(Fields f, ModuleLost& r) {
  MapEvent(f, r);
  f("Type", r.Type, AnyCase(",M-BUS,RS-485,CAN,NET"));
  f("Addr", r.Addr, r.AddrNum);
  f("DevType", r.DevType);
  f("Online", r.Online);
  f("SN", r.SN);
}

static void Map(Fields f, ProfileAlarmTransmit& r) {
  MapEvent(f, r);
  if (f["SenseMethod"].isString()) f("SenseMethod", r.SenseMethod, SensorTypeNames);
  f("UserID", r.UserID);
  f("DevSrcType", r.DevSrcType, AnyCase(",Digit,Analog,SmartLock"));
  f("AlarmType", r.AlarmType, TransmittedAlarmNames);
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

static void Map(Fields f, RemoteControlStatus& r) {
  MapEvent(f, r);
  f("ID", r.ID);
  f("User", r.User);
  f("Mode", r.Mode, ",Normal,Polling");
}

static void Map(Fields f, WireLessDevLowPower& r) {
  MapEvent(f, r);
  f.ifPresent("LowPower", r.LowPower, AnyCase("false,true").readUnknownAs(2));
  f("ID", r.ID);
  f("Type", r.Type, AnyCase(",RemoteControl,Defence,KeyBoard,Magnetomer,AlarmBell,SmartLock"));
  f("SN", r.SN);
  f("Percent", r.Percent);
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

static void Map(Fields f, UserNotice& r) {
  MapEvent(f, r);
  f("User", r.User);
  f("Group", r.Group);
  f("IP", r.IP);
}

static void Map(Fields f, AlarmBox& r) {
  MapEvent(f, r);
  f("AlarmBoxIndex", r.AlarmBoxIndex);
  f("AlarmIndex", r.AlarmIndex);
}

static void Map(Fields f, WireLessDevFactoryReset& r) {
  MapEvent(f, r);
  f("SN", r.SN);
}

static void Map(Fields f, ALARM_COAXIAL_ALARM_LOCAL_INFO& r) {
  MapEvent(f, r);
  f("alarmChannel", r.alarmChannel);
  f.ifPresent("SenseMethod", r.SenseMethod, SensorTypeNames);
}

static void Map(Fields f, AlarmAudioState& r) {
  MapEvent(f, r);
  f("Channel", r.Channel);
  f("State", r.State);
}

static void Map(Fields f, WireLessDevPowerLoss& r) {
  MapEvent(f, r);
  f("Model", r.Model);
  f("SN", r.SN);
  f("AreaName", r.AreaName);
}

extern const Rows<AlarmType> AlarmInputAlarms = {
    {"AlarmLocal", TypeOf<AlarmLocalInfo>},
    {"AlarmIPC", TypeOf<AlarmIPC>},
    {"KeypadTamper", EventOnly<KeypadTamper>},
    {"KeypadFailure", EventOnly<KeypadFailure>},
    {"WireLessDevBatteryLoss", TypeOf<WireLessDevBatteryLoss>},
    {"SirenTamper", EventOnly<SirenTamper>},
    {"KeypadLock", EventOnly<KeypadLock>},
    {"AlarmNet", TypeOf<AlarmNet>},
    {"PicUploadAlarm", TypeOf<PicUploadAlarm>},
    {"SIAEvent", TypeOf<SIAEvent>},
    {"ResidentAlarm", TypeOf<ResidentAlarm>},
    {"AlarmBoxAlarm", TypeOf<AlarmBoxAlarm>},
    {"AlarmOutput", EventOnly<AlarmOutput>},
    {"AlarmExtended", EventOnly<AlarmExtended>},
    {"AlarmInputSourceSignal", EventOnly<AlarmInputSourceSignal>},
    {"AlarmClear", TypeOf<AlarmClear>},
    {"ModuleLost", TypeOf<ModuleLost>},
    {"ProfileAlarmTransmit", TypeOf<ProfileAlarmTransmit>},
    {"RemoteControlStatus", TypeOf<RemoteControlStatus>},
    {"WireLessDevLowPower", TypeOf<WireLessDevLowPower>},
    {"PollingAlarm", TypeOf<PollingAlarm>},
    {12793, TypeOf<UserNotice>},
    {"AlarmBox", TypeOf<AlarmBox>},
    {"WireLessDevFactoryReset", TypeOf<WireLessDevFactoryReset>},
    {"WireLessNotConnected", EventOnly<WireLessNotConnected>},
    {"CoaxialAlarmLocal", TypeOf<ALARM_COAXIAL_ALARM_LOCAL_INFO>},
    {"AlarmAudioState", TypeOf<AlarmAudioState>},
    {"WireLessDevPowerLoss", TypeOf<WireLessDevPowerLoss>},
};

}  // namespace Quorin::Stream
