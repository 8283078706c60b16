#include "zqprotocolstack/stream/devices/alarm_hosts.h"

#include <algorithm>

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, ChassisIntrusionInfo& r) {
  MapEvent(f, r);
  f("ReaderID", r.ReaderID);
  f("SN", r.SN);
  f("DevType", r.DevType, ",Controller,RS485ExpansionModule,MBUSExpansionModule,Keyboard,Siren");
}

constexpr Names TriggerModes = ",Net,Keyboard,RemoteControl";

static void Map(Fields f, ArmModeChangeInfo& r) {
  MapEvent(f, r);
  f("Mode", r.Mode, AnyCase("Disarming,Arming").readUnknownAs(-1));
  if (r.Mode < 0) f("Mode", r.Mode, AnyCase("PartArming").from(3).readUnknownAs(-1));
  f("Profile", r.Profile, AnyCase(",Outdoor,AtHome,Whole,RightNow"));
  f("ID", r.ID);
  f("TriggerMode", r.TriggerMode, AnyCase(TriggerModes));
  f("NetClientAddr", r.NetClientAddr);
  f("UserCode", r.UserCode);
}

static void Map(Fields f, BypassModeInfo& r) {
  MapEvent(f, r);
  f("Type", r.Type, ",Alarm,AnalogAlarm");
  f("Extended", r.Extended);
  f("Mode", r.Mode, ",Bypass,Normal,Isolated");
  if (!r.Mode) f("Mode", r.Mode, ",Bypassed,Active");
  f("ID", r.ID);
  f("TriggerMode", r.TriggerMode, AnyCase(TriggerModes));
}

static void Map(Fields f, EmergencyCallInfo& r) {
  MapEvent(f, r);
  r.Action = EdgeOf(f);
  f("AlarmType", r.AlarmType, AnyCase(",Fire,Duress,Robber,Medical,Emergency,Panic"));
  f("Mode", r.Mode, AnyCase(",Keyboard,WirelessControl"));
  f("ID", r.ID);
  MapUpload(f, r);
}

static void Map(Fields f, ALARM_SUBSYSTEM_STATUS_CHANGE_INFO& r) {
  MapEvent(f, r);
  f("Status", r.Status, AnyCase(",Active,Inactive"));
}

static void Map(Fields f, DefenceArmModeInfo& r) {
  MapEvent(f, r);
  f("Mode", r.Mode, ",Arming,Disarming");
  f("TriggerMode", r.TriggerMode, TriggerModes);
  f("DefenceAreaType", r.DefenceAreaType, ArmedAreaTypeNames);
  f("ID", r.ID);
  f("AlarmSubSystem", r.AlarmSubSystem);
  f("NetClientAddr", r.NetClientAddr);
}

static void Map(Fields f, SubSystemStatusInfo& r) {
  MapEvent(f, r);
  f("Status", r.Status, AnyCase("AllArming,AllDisarming,PartArming").from(4));
  f("TriggerMode", r.TriggerMode, TriggerModes);
  f("ID", r.ID);
  f("NetClientAddr", r.NetClientAddr);
}

void Map(Fields f, AlarmAreaInfo& r) {
  f("Name", r.Name);
  f("Index", r.Index);
}

static void Map(Fields f, AreaArmModeChange& r) {
  MapEvent(f, r);
  f("TriggerMode", r.TriggerMode, ",Keypad,RemoteControl,User,Local,Timer,Key,Remote,QMS,ZAZAVE,TAVI");
  f("User", r.User, ",Supervisor,Manager,Master,User,Temporary,Duress,Patrol");
  f("ID", r.ID);
  f("Mode", r.Mode, ",T,p1,p2,P,t,D");
  f("AreaInfo", r.pstuAreaInfo, r.AreaInfoNum);
  r.AreaInfoNum = std::min(r.AreaInfoNum, 64);
}

static void Map(Fields f, ZoneModuleLost& r) {
  MapEvent(f, r);
  f("Type", r.Type, ",Wired,Wireless");
  f("Zones", r.Zones, r.ZonesNum);
  f("Online", r.Online);
}

static void Map(Fields f, AreaAlarm& r) {
  MapEvent(f, r);
  f("DefenceAreaType", r.DefenceAreaType, ",Intime,Delay,Delay2,Follow,Exitend,Fullday,Fire,Panic,Robbery,Medical,Key");
  f("Index", r.AreaIndex);
  f("Means", r.Means, ",Alarm,Tamper,Mask,Short");
}

static void Map(Fields f, ZoneOpen& r) {
  MapEvent(f, r);
  f("Areas", r.Areas, r.AreasNum);
}

static void Map(Fields f, ArmState& r) {
  MapEvent(f, r);
  f("Status", r.Status, ",Delay,Arming,Disarming");
}

static void Map(Fields f, AlarmDefenseChange::Area& r) {
  f("State", r.State, ",Arming,Disarming");
  f("DefenseID", r.DefenseID);
}
static void Map(Fields f, AlarmDefenseChange& r) {
  MapEvent(f, r);
  f("DefenseState", r.DefenseState, r.DefenseStateNum);
  f("SourceFlag", r.SourceFlag);
}

static void Map(Fields f, ArmingFailure& r) {
  MapEvent(f, r);
  f("Mode", r.Mode, ",T,p1,p2,P,t,D");
}

static void Map(Fields f, ZoneModeChange::Zone& r) {
  f("Index", r.Index);
  f("Areas", r.Areas, r.AreasNum);
  f("Mode", r.Mode);
}
static void Map(Fields f, ZoneModeChange& r) {
  MapEvent(f, r);
  f("TriggerMode", r.TriggerMode, ",Keypad,RemoteControl,User,Local,Timer,Key,Remote,QMS,ZAZAVE,TAVI");
  f("User", r.User);
  f("ID", r.ID);
  f("UserCode", r.UserCode);
  f("Status", r.Status, r.StatusNum);
}

extern const Rows<AlarmType> AlarmHostAlarms = {
    {"ChassisIntruded", TypeOf<ChassisIntrusionInfo>},
    {"ArmModeChange", TypeOf<ArmModeChangeInfo>},
    {"BypassModeChange", TypeOf<BypassModeInfo>},
    {"RCEmergencyCall", TypeOf<EmergencyCallInfo>},
    {"SubSystemStatusChange", TypeOf<ALARM_SUBSYSTEM_STATUS_CHANGE_INFO>},
    {"DefenceArmModeChange", TypeOf<DefenceArmModeInfo>},
    {"AlarmSubSystemStatus", TypeOf<SubSystemStatusInfo>},
    {"AreaArmModeChange", TypeOf<AreaArmModeChange>},
    {"ZoneModuleLost", TypeOf<ZoneModuleLost>},
    {"AreaAlarm", TypeOf<AreaAlarm>},
    {"ZoneOpen", TypeOf<ZoneOpen>},
    {"SystemTamper", EventOnly<SystemTamper>},
    {"ArmState", TypeOf<ArmState>},
    {"AlarmDefenseChange", TypeOf<AlarmDefenseChange>},
    {"ArmingFailure", TypeOf<ArmingFailure>},
    {"ZoneModeChange", TypeOf<ZoneModeChange>},
};

}  // namespace Quorin::Stream
