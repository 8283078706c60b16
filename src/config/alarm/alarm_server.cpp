#include "config/alarm/alarm_server.h"

#include <cstdio>

#include "config/command.h"

namespace Quorin {

static void MapReportTime(Fields time, AlarmServerInfo& r) {
  if (time.reading())
    return void(std::sscanf(time.asText(), "%2d:%2d:%2d", &r.ReportHour, &r.ReportMinute, &r.ReportSecond));
  char text[64];
  std::snprintf(text, sizeof text, "%02d:%02d:%02d", r.ReportHour, r.ReportMinute, r.ReportSecond);
  time.store(text);
}

static void Map(Fields f, AlarmServerInfo& r) {
  f.ifPresent("Enable", r.Enable);
  f.ifPresent("Protocol", r.Protocol);
  f.ifPresent("Connection", r.Connection);
  f.ifPresent("Address", r.Address);
  f.ifPresent("Port", r.Port);
  f.ifPresent("UserName", r.UserName);
  f.ifPresent("Password", r.Password);
  f.ifPresent("ReportWeekDay", r.ReportWeekDay);
  MapReportTime(f["ReportTime"], r);
  f.ifPresent("MaxBufferSize", r.MaxBufferSize, r.HaveMaxBufferSize);
}

static void Map(Fields f, MultiServerInfo& r) {
  f("Address", r.Address);
  f("Port", r.Port);
  f.ifPresent("MaxBufferSize", r.MaxBufferSize, r.HaveMaxBufferSize);
}

static void Map(Fields f, AlarmServerConfig& r) {
  Map(f, r.Main);
  f.ifStrict("BackupAlarmServers", r.Backup, r.BackupAlarmServerCount);
  f.ifStrict("MultiServer", r.MultiServer, r.MultiServerCount);
}

static void Map(Fields f, PSTNAlarmServerInfo& r) {
  f.ifPresent("Name", r.Name);
  f.ifPresent("Number", r.Number);
  f.ifPresent("Protocol", r.Protocol, AnyCase(",CID"));
  f.ifPresent("Mode", r.Mode, AnyCase(",DTMF 5/S,DTMF 10/S"));
  f.ifPresent("TryCount", r.TryCount);
  f.ifPresent("Delay", r.Delay);
  f.ifPresent("Account", r.Account);
}

static bool Map(Fields f, PSTNAlarmServerConfig& r) {
  f("Enable", r.Enable);
  if (f.reading() && !(f.has("Servers") && f["Servers"].isArray())) return false;
  f("Servers", r.Servers, r.ServerCount);
  f("Rule", r.Rule, ",None,RegularTel,SplitTel,DoubleTel,RegularIP,SplitIP,DoubleIP,DoubleMix,IPToTel,TelToIP");
  return true;
}

static void Map(Fields f, KbuserPasswordEntry& r) {
  f("UserCode", r.UserCode);
  f("Password", r.Password);
}

static void Map(Fields f, KbuserPasswordConfig& r) { f.strict("Servers", r.Servers, r.ServerCount); }

extern const Rows<Command> AlarmServerCommands = {
    Row<AlarmServerConfig>("AlarmServer", OneKeptAlways, WholeText),
    Row<KbuserPasswordConfig>("KbuserPassword", OneKept, {}),
    Row<PSTNAlarmServerConfig>("PSTNAlarmServer", OneKept, WholeText),
};

}  // namespace Quorin
