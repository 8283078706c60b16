#include "config/alarm/arming.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields whole, ArmLinkConfig& r) {
  const Fields f = whole["EventLink"], server = f["PSTNAlarmServer"];
  f("MMSEnable", r.MMSEnable);
  server("NeedReport", r.NeedReport);
  server("Destination", r.Destinations, r.DestinationNum);
  f("PersonAlarmEnable", r.PersonAlarmEnable);
  f("AlarmOutChannels", r.AlarmOutChannels, r.AlarmOutNum);
  f("VoiceEnable", r.VoiceEnable);
}

static void Map(Fields f, PSTNPersonServerEntry& r) {
  f("Name", r.Name);
  f("Number", r.Number);
}
static void Map(Fields f, PSTNPersonServerConfig& r) {
  f("Enable", r.Enable);
  f("Servers", r.Servers, r.ServerNum);
}

static void Map(Fields f, PSTNTestPlanConfig& r) {
  f("Enable", r.Enable);
  f("Period", r.Period);
  f.orNull("AlarmServer", r.AlarmServers, r.AlarmServerNum);
}

static void Map(Fields f, CheckCodeConfig& r) {
  f("Enable", r.Enable);
  f("Code", r.Codes, r.CodeNum);
}

static void Map(Fields f, DefenceArmModeConfig& r) { f("EnableDefenceArm", r.EnableDefenceArm); }

static void Map(Fields f, SensorModeConfig& r) { f("SensorMode", r.SensorMode, ",TwoState,FourState"); }

static void Map(Fields f, AlarmLampConfig& r) {
  if (f.writing() && (r.Mode < 0 || r.Mode > 2)) return;
  f.natural("Mode", r.Mode, -1);
  if (r.Mode > 2) r.Mode = -1;
}

static void Map(Fields f, ActionCodeInfo& r) {
  f("Action", r.Action);
  f("Code", r.Code);
}

extern const Rows<Command> ArmingCommands = {
    TableRow<ArmLinkConfig>("ArmLink"),
    TableRow<PSTNPersonServerConfig>("PSTNPersonServer"),
    TableRow<PSTNTestPlanConfig>("PSTNTestPlan"),
    TableRow<CheckCodeConfig>("CheckCode"),
    TableRow<DefenceArmModeConfig>("DefenceArmMode"),
    TableRow<SensorModeConfig>("SensorMode"),
    TableRow<AlarmLampConfig>("AlarmLamp"),
    TableRow<ActionCodeInfo>("SecurityAlarmsPrivacy"),
};

}  // namespace Quorin
