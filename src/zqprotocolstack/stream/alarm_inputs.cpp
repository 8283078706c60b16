#include "zqprotocolstack/stream/alarm_inputs.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, AlarmClear& r) {
  MapEvent(f, r);
  f("Type", r.Type, ",All,AlarmArea,AlarmLocal");
  f("Areas", r.Areas, r.AreasNum);
  f("Zones", r.Zones, r.ZonesNum);
}

static void Map(Fields f, AlarmInputSourceSignal& r) { MapEvent(f, r); }

static void Map(Fields f, AlarmExtended& r) { MapEvent(f, r); }

static void Map(Fields f, AlarmIPC& r) {
  MapEvent(f, r);
  f("alarmChannel", r.alarmChannel);
}

static void Map(Fields f, AlarmBoxAlarm& r) {
  MapEvent(f, r);
  f("AlarmBoxIndex", r.AlarmBoxIndex);
  f("AlarmIndex", r.AlarmIndex);
}

static void Map(Fields f, AlarmPeriodicTest& r) { MapEvent(f, r); }

static void Map(Fields f, ResidentAlarm& r) {
  MapEvent(f, r);
  f("Time", r.Time);
  f("TriggerType", r.TriggerType, -1);
  f("Mac", r.Mac);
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

static void Map(Fields f, FailedLogin& r) {
  MapEvent(f, r);
  f("Type", r.Type);
  f("Address", r.Address);
  f("Error", r.Error);
}

static void Map(Fields f, ModuleLost& r) {
  MapEvent(f, r);
  f("Type", r.Type, AnyCase(",M-BUS,RS-485,CAN,NET"));
  f("Addr", r.Addr, r.AddrNum);
  f("DevType", r.DevType);
  f("Online", r.Online);
  f("SN", r.SN);
}

static void Map(Fields f, PSTNReportFailure& r) { MapEvent(f, r); }

static void Map(Fields f, NoGSMField& r) {
  MapEvent(f, r);
  f("FaultType", r.FaultType, ",GSMModule,SIMCard");
}

static void Map(Fields f, BatteryLowPower& r) {
  MapEvent(f, r);
  f("Percent", r.Percent);
  f.ifPresent("GPS", r.GPS);
}

static void Map(Fields f, KeypadTamper& r) { MapEvent(f, r); }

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

extern const Rows<AlarmType> AlarmInputAlarms = {
    {8500, TypeOf<BatteryLowPower>},
    {8588, TypeOf<AlarmIPC>},
    {8601, TypeOf<KeypadTamper>},
    {8602, TypeOf<KeypadTamper>},
    {8604, TypeOf<WireLessDevBatteryLoss>},
    {8605, TypeOf<KeypadTamper>},
    {8606, TypeOf<KeypadTamper>},
    {8607, TypeOf<AlarmNet>},
    {8608, TypeOf<PicUploadAlarm>},
    {8616, TypeOf<SIAEvent>},
    {8619, TypeOf<ResidentAlarm>},
    {8625, TypeOf<AlarmPeriodicTest>},
    {8630, TypeOf<AlarmPeriodicTest>},
    {12303, TypeOf<AlarmBoxAlarm>},
    {12307, TypeOf<PSTNReportFailure>},
    {12308, TypeOf<NoGSMField>},
    {12660, TypeOf<AlarmExtended>},
    {12675, TypeOf<AlarmInputSourceSignal>},
    {12679, TypeOf<AlarmClear>},
    {12692, TypeOf<FailedLogin>},
    {12693, TypeOf<ModuleLost>},
    {12694, TypeOf<AlarmInputSourceSignal>},
};

}  // namespace Quorin::Stream
