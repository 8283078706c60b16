#include "config/device/regional.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, CFG_DST_TIME_INFO& r) {
  f("Year", r.nYear);
  f("Month", r.nMonth);
  f("Week", r.nWeek);
  f("Day", r.nDay);
  f("Hour", r.nHour);
  f("Minute", r.nMinute);
}

static void Map(Fields f, CFG_LOCALES_INFO& r) {
  f("TimeFormat", r.szTimeFormat);
  f("DSTEnable", r.bDSTEnable);
  f("DSTStart", r.stuDSTStart);
  f("DSTEnd", r.stuDSTEnd);
  f("WeekEnable", r.bWeekEnable);
  f("WorkDay", r.ucWorkDay);
}

static bool Map(Fields f, CFG_LANGUAGE_INFO& r) {  // the table is just a string, the name of the language
  if (f.reading() && !f.isString() && !f.isNull()) return false;
  f.name(r.emLanguage, AnyCase(LanguageNames).omitUnnamed());
  // "Indonesian" is another name for "Indonesia".
  if (f.reading()) f.name(r.emLanguage, AnyCase("Indonesian").from(43).ignoreUnknown());
  return true;
}

static void Map(Fields f, CFG_AUTO_MAINTAIN_INFO& r) {
  f("AutoRebootDay", r.nAutoRebootDay);
  f("AutoRebootHour", r.nAutoRebootHour);
  f("AutoRebootMinute", r.nAutoRebootMinute);
  f("AutoShutdownDay", r.nAutoShutdownDay);
  f("AutoShutdownHour", r.nAutoShutdownHour);
  f("AutoShutdownMinute", r.nAutoShutdownMinute);
  f("AutoStartUpDay", r.nAutoStartUpDay);
  f("AutoStartUpHour", r.nAutoStartUpHour);
  f("AutoStartUpMinute", r.nAutoStartUpMinute);
  f("AutoRebootEnable", r.bAutoRebootEnable);
  f("AutoShutDelay", r.nAutoShutDelay);
}

static void Map(Fields f, CFG_NTP_SERVER_INFO& r) {
  f("Enable", r.bEnable);
  f("Address", r.szAddress);
  f("Port", r.nPort);
}

static void Map(Fields f, CFG_NTP_INFO& r) {
  f.ifPresent("Enable", r.bEnable);
  f.ifPresent("Address", r.szAddress);
  f.ifPresent("Port", r.nPort);
  f.ifPresent("UpdatePeriod", r.nUpdatePeriod);
  f.ifPresent("TimeZone", r.nTimeZone);
  f.ifPresent("TimeZoneDesc", r.szTimeZoneDesc);
  f.ifPresent("Tolerance", r.nTolerance);
  f.strictIfPresent("ServerList", r.stuServers, r.nServerCount);
}

static void Map(Fields f, CFG_APP_EVENT_LANGUAGE_INFO& r) {
  f("CurrLanguage", r.emCurrLanguage, LanguageNames);
  f("AllLanguages", r.emAllLanguages, r.nAllLanguagesCount, LanguageNames);
}

static void Map(Fields f, WorkTimeInfo& r) {
  f("Enable", r.Enable);
  f("WorkTimeStart", r.WorkTimeStart);
  f("WorkTimeEnd", r.WorkTimeEnd);
  f("OutTimeStart", r.OutTimeStart);
  f("OutTimeEnd", r.OutTimeEnd);
}

extern const Rows<Command> RegionalCommands = {
    Row<CFG_LOCALES_INFO>("Locales", {.mayBeArray = false}, NullForShort),
    Row<CFG_LANGUAGE_INFO>("Language", {.ifOtherType = ParseRules::ReadsAnyway, .mayBeArray = false}, NullForShort),
    Row<CFG_AUTO_MAINTAIN_INFO>("AutoMaintain", {.mayBeArray = false}, NullForShort),
    Row<CFG_NTP_INFO>("NTP", OneRecord.withoutClearing(), ExactRecordText),
    Row<CFG_APP_EVENT_LANGUAGE_INFO>("AppEventLanguage", OneRecord, WholeText),
    TableRow<WorkTimeInfo>("WorkTime"),
};

}  // namespace Quorin
