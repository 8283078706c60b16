#include "config/alarm/alarm_server.h"

#include <cstdio>

#include "config/command.h"

namespace Quorin {

static void MapReportTime(Fields time, AlarmServerInfo& r) {
  if (time.reading()) {
    std::sscanf(time.asText(), "%2d:%2d:%2d", &r.ReportHour, &r.ReportMinute, &r.ReportSecond);
    return;
  }
  char text[64];
  std::snprintf(text, sizeof text, "%02d:%02d:%02d", r.ReportHour, r.ReportMinute, r.ReportSecond);
  time.store(text);
}

static void Map(Fields f, AlarmServerInfo& r) {
  f("Enable", r.Enable);
  f("Protocol", r.Protocol);
  f("Connection", r.Connection);
  f("Address", r.Address);
  f("Port", r.Port);
  f.wholeOrEmpty("UserName", r.UserName);
  f.wholeOrEmpty("Password", r.Password);
  f("ReportWeekDay", r.ReportWeekDay);
  MapReportTime(f["ReportTime"], r);
  f("MaxBufferSize", r.MaxBufferSize, r.HaveMaxBufferSize);
}

static void Map(Fields f, MultiServerInfo& r) {
  f("Address", r.Address);
  f("Port", r.Port);
  f("MaxBufferSize", r.MaxBufferSize, r.HaveMaxBufferSize);
}

static void Map(Fields f, AlarmServerConfig& r) {
  Map(f, r.Main);
  f("BackupAlarmServers", r.Backup, r.BackupAlarmServerCount);
  f("MultiServer", r.MultiServer, r.MultiServerCount);
}

static void Map(Fields f, PSTNAlarmServerInfo& r) {
  f("Name", r.Name);
  f("Number", r.Number);
  f("Protocol", r.Protocol, AnyCase(",CID"));
  f("Mode", r.Mode, AnyCase(",DTMF 5/S,DTMF 10/S"));
  f("TryCount", r.TryCount);
  f("Delay", r.Delay);
  f("Account", r.Account);
}

static bool Map(Fields f, PSTNAlarmServerConfig& r) {
  f("Enable", r.Enable);
  if (f.reading() && !(f.has("Servers") && f["Servers"].isArray())) return false;
  f("Servers", r.Servers, r.ServerCount);
  f("Rule", r.Rule, PSTNRuleNames);
  return true;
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

extern const Rows<Command> AlarmServerCommands = {
    Row<AlarmServerConfig>("AlarmServer", OneOrEmpty, WholeText),
    Row<PSTNAlarmServerConfig>("PSTNAlarmServer", OneRecord, WholeText),
    TableRow<PSTNPersonServerConfig>("PSTNPersonServer"),
    TableRow<PSTNTestPlanConfig>("PSTNTestPlan"),
    TableRow<CheckCodeConfig>("CheckCode"),
};

}  // namespace Quorin
