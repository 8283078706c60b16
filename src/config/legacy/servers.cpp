#include "config/legacy/servers.h"

#include <algorithm>
#include <cstdio>
#include <string>

#include "Utils/text.h"
#include "config/legacy/translator.h"

namespace Quorin {

// Both reading and writing replace the name "TARVO DDNS" by "ROVADU".
static void Protocol(const Fields& f, char (&protocol)[32]) {
  const std::string name = f.reading() ? f.asText() : std::string(protocol, strnlen(protocol, sizeof protocol));
  const char* const present = StrCaseCompare(name.c_str(), "TARVO DDNS") ? name.c_str() : "ROVADU";
  if (f.writing()) f.store(present);
  else if (!f.isNull()) FormatString(protocol, sizeof protocol, "%s", present);
}
static void Account(const Fields& f, LegacyDdnsAccount& r) {
  f.ifPresent("Enable", r.Enable);
  MapWhole(f, "Address", r.Address);
  f.ifPresent("Port", r.Port);
  f.wholeOrEmpty("UserName", r.UserName);
  f.wholeOrEmpty("Password", r.Password);
  MapWhole(f, "HostName", r.HostName);
  MapWhole(f, "EmailAddress", r.EmailAddress);
  Protocol(f["Protocol"], r.Protocol);
  int32_t minutes = int32_t(r.KeepAlive / 60);
  f.ifPresent("KeepAlive", minutes);
  if (f.reading() && f.has("KeepAlive")) r.KeepAlive = uint32_t(minutes) * 60;

  const Fields standard = f["DefaultHostName"];
  standard("Enable", r.HasDefaultHostName);
  if (r.HasDefaultHostName) standard.wholeOrEmpty("HostName", r.DefaultHostName);
  else if (f.writing()) standard["HostName"].store("");
  else r.DefaultHostName[0] = 0;
}
static void Ddns(const Fields& f, LegacyDdnsConfig& r) {
  if (f.reading()) r.Count = f.isArray() ? std::min(f.size(), 10u) : 0;
  else f.createList();
  for (uint32_t i = 0; i < std::min(r.Count, 10u); ++i)
    if (const Fields account = f[int(i)]; f.writing() || !account.isNull()) Account(account, r.Accounts[i]);
}

static void Email(const Fields& f, LegacyMailConfig& r) {
  f.ifPresent("Enable", r.Enable);
  MapWhole(f, "Address", r.Address);
  f.ifPresent("Port", r.Port);
  f.wholeOrEmpty("UserName", r.UserName);
  f.wholeOrEmpty("Password", r.Password);
  f.ifPresent("Anonymous", r.Anonymous);
  MapWhole(f, "SendAddress", r.SendAddress);
  f.ifPresent("Title", r.Title);
  f.ifPresent("AttachEnable", r.AttachEnable);
  f.ifPresent("SendInterv", r.Interval);
  Bool ssl = {r.Security == 1}, tls = {r.Security == 2};
  f("SslEnable", ssl);
  f("TlsEnable", tls);
  if (f.reading()) {
    r.Security = tls ? 2 : 0;
    if (ssl) r.Security = 1;
  }
  const Fields receivers = f["Receivers"];
  if (f.writing() && std::any_of(r.Receivers, r.Receivers + 3, f.wasCut<128>)) return;
  receivers.createList();
  for (int i = 0; i < 3; ++i) {
    const bool isGiven = f.reading() ? !receivers.isNull() && receivers.isArray() : r.Receivers[i][0] != 0;
    if (isGiven) receivers[i].wholeOrEmpty(r.Receivers[i]);
  }
}

static void AlarmServer(const Fields& f, LegacyAlarmServerConfig& r) {
  f.ifPresent("Enable", r.Enable);
  MapWhole(f, "Address", r.Address);
  f.ifPresent("Port", r.Port);
  const Fields day = f["ReportWeekDay"], time = f["ReportTime"];
  if (f.writing()) {
    char text[32];
    FormatString(text, sizeof text, "%d:%d:0", r.ReportHour, r.ReportMinute);
    time.store(text);
    if (!r.Reports || !r.ReportDay) day.store(-1);
    else if (r.ReportDay > 0 && r.ReportDay < 9) day.store(r.ReportDay == 1 ? 7 : r.ReportDay - 2);
    return;
  }
  if (!day.isNull()) {
    const int32_t sent = day.asInt();
    r.Reports = sent != -1;
    r.ReportDay = int32_t(uint32_t(sent) + 2);
    if (sent == -1) r.ReportDay = 0;
    if (sent == 7) r.ReportDay = 1;
  }
  int32_t hour, minute, second;
  if (std::sscanf(time.asText(), "%d:%d:%d", &hour, &minute, &second) == 3) {
    r.ReportHour = hour;
    r.ReportMinute = uint8_t(minute);
  }
}

static void HealthMailText(const LegacyText& all) {
  const LegacyText t = all.toLegacy ? LegacyText{all.from["HealthReport"], all.to, true}
                                    : LegacyText{all.from, &(*all.to)["HealthReport"], false};
  t.flag("Enable", "En");
  if (const int64_t interval = t.from["Interval"].asInt(); !t.from["Interval"].isNull())
    (*t.to)["Interval"] = t.toLegacy ? interval / 60 : interval * 60;
}

static const LegacySetting Settings[] = {
    {"DDNS", AsRecord<LegacyDdnsConfig, Ddns>},
    {"Email", AsRecord<LegacyMailConfig, Email>},
    {"AlarmServer", AsRecord<LegacyAlarmServerConfig, AlarmServer>},
    {"HealthMail", nullptr, AsText<HealthMailText>},
};
const LegacySettings LegacyServerSettings = Settings;

}  // namespace Quorin
