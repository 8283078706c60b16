#include "config/legacy/system.h"

#include <cstring>
#include <string>

#include "Utils/copy.h"
#include "Utils/text.h"
#include "config/legacy/translator.h"

namespace Quorin {

using General = LegacyGeneralConfig;

static const char* const DateOrders[] = {"yyyy-MM-dd", "MM-dd-yyyy", "dd-MM-yyyy"};

static void Formats(const Fields& f, General& r) {
  f.ifPresent("DSTEnable", r.DSTEnable);
  const Fields format = f["TimeFormat"];
  if (f.writing()) {
    const std::string date = DateOrders[r.DateOrder < 2 ? r.DateOrder : 2];
    return format.store((date + (r.HourStyle ? " hh:mm:ss" : " HH:mm:ss")).c_str());
  }
  const char* text = format.asText();
  for (uint8_t i = 3; i-- > 0;)
    if (strstr(text, DateOrders[i])) r.DateOrder = i;
  if (strstr(text, "HH")) r.HourStyle = 0;
  else if (strstr(text, "hh")) r.HourStyle = 1;
}

// Converts the time at which daylight saving time begins or ends. If byWeek is true, this is a day of a certain week in
// a month, otherwise a date.
static void Point(const Fields& f, LegacyDstPoint& r, bool byWeek) {
  int32_t unused = 0;
  f.strict("Week", byWeek ? r.Week : unused);
  unused = 0;
  f.strict("Year", byWeek ? unused : r.Year);
  if (f.reading() && !byWeek) r.Week = 0;
  f.strict("Month", r.Month);
  f.strict("Day", r.Day);
  f.strict("Hour", r.Hour);
  f.strict("Minute", r.Minute);
}
static void SavingTime(const Fields& f, LegacyDstConfig& r) {
  const Fields start = f["DSTStart"], end = f["DSTEnd"];
  const bool byWeek = f.reading() ? start["Week"].asInt() || end["Week"].asInt() : r.Start.Week || r.End.Week;
  if (f.reading()) r.Enable = f["DSTEnable"].asBool();
  Point(start, r.Start, byWeek);
  Point(end, r.End, byWeek);
}
static bool Locales(const Fields& f, const ProtocolFixParam& param) {
  if (param.Variant == 0) return AsRecord<General, Formats>(f, param);
  return param.Variant == 1 && AsRecord<LegacyDstConfig, SavingTime>(f, param);
}

static constexpr Names Languages =
    AnyCase(
        "English,SimpChinese,TradChinese,Italian,Spanish,Japanese,Russian,French,German,Portugal,Turkey,Poland,"
        "Romanian,Hungarian,Finnish,Estonian,Korean,Farsi,Dansk,Czechish,Bulgaria,Slovakian,Slovenia,Croatian,Dutch,"
        "Greek,Ukrainian,Swedish,Serbian,Vietnamese,Lithuanian,Filipino,Arabic,Catalan,Latvian,Thai,Hebrew,Bosnian,"
        ",,,,,Indonesia,,,,,,,,,,,,Kazakh,Bengali,Gujarati,Hindi,Tamil,Malayalam,Telugu,Kannada,Marathi")
        .orMinusOne();
static void Language(const Fields& f, General& r) {
  int32_t code = r.Language;
  f.name(code, Languages);
  if (f.reading()) r.Language = StrCaseCompare(f.asText(), "Indonesian") ? uint8_t(code) : 43;
}

static void Ntp(const Fields& f, LegacyNtpConfig& r) {
  f.ifPresent("Enable", r.Enable);
  f.strict("TimeZone", r.TimeZone);
  f.strict("Port", r.Port);
  f.strict("UpdatePeriod", r.UpdatePeriod);
  const Fields address = f["Address"];
  if (f.reading() && !address.isString()) return;
  if (r.AddressKind == 1) address.wholeOrEmpty(r.HostName);
  else if (f.reading() || r.AddressKind == 0) address.wholeOrEmpty(r.Address);
  else address.store("");
}

static void AutoMaintain(const Fields& f, General& r) {
  int32_t day = r.AutoRebootDay - 2;  // for the device, -1 is never, 0 to 6 a day of the week, 7 every day
  if (r.AutoRebootDay == 0) day = -1;
  if (r.AutoRebootDay == 1) day = 7;
  f.ifPresent("AutoRebootDay", day);
  if (f.reading()) {
    r.AutoRebootDay = uint8_t(uint32_t(day) + 2);
    if (day == -1) r.AutoRebootDay = 0;
    if (day == 7) r.AutoRebootDay = 1;
  }
  f.ifPresent("AutoRebootHour", r.AutoRebootHour);
}

static void StorageGlobal(const Fields& f, General& r) { MapCapped(f, "FileHoldTime", r.FileHoldTime); }

static void StorageGroup(const Fields& f, General& r) {
  const Fields group = f.writing() || !f.isObject() ? f[0] : f, overWrite = group["OverWrite"];
  if (f.writing()) group["Name"].store("ReadWrite");
  if (f.writing() || overWrite.isBool()) group("OverWrite", r.OverWrite);
}

static void MediaGlobal(const Fields& f, General& r) {
  if (f.writing() || f["PacketLength"].isInt()) MapCapped(f, "PacketLength", r.PacketLength);
}

static void MachineNames(const Fields& f, LegacyMachineNames& r) {
  f.strict("MachineName", r.MachineName);
  f.strict("MachineAddress", r.MachineAddress);
}
static void Number(const Fields& f, General& r) {
  const Fields number = f["LocalNo"];
  if (f.writing()) number.store(int32_t(r.LocalNo));
  else if (number.asInt()) r.LocalNo = uint16_t(number.asUInt());
}
static bool GeneralNames(const Fields& f, const ProtocolFixParam& param) {
  if (param.Variant == 0) return AsRecord<LegacyMachineNames, MachineNames>(f, param);
  return param.Variant == 1 && AsRecord<General, Number>(f, param);
}

static bool ChannelTitle(const Fields& f, const ProtocolFixParam& param) {
  char* title = LegacyRecord<char>(f, param);
  if (!title) return false;
  const Fields name = f["Name"];
  if (f.writing()) name.store(title);
  else if (!name.isNull()) SafeStrCopy(name.asText(), title, int32_t(param.ParseTargetSize));
  return true;
}

static const LegacySetting Settings[] = {
    {"Locales", Locales},
    {"Language", AsRecord<General, Language>},
    {"NTP", AsRecord<LegacyNtpConfig, Ntp>},
    {"AutoMaintain", AsRecord<General, AutoMaintain>},
    {"ChannelTitle", ChannelTitle},
    {"StorageGlobal", AsRecord<General, StorageGlobal>},
    {"StorageGroup", AsRecord<General, StorageGroup>},
    {"General", GeneralNames},
    {"MediaGlobal", AsRecord<General, MediaGlobal>},
};
const LegacySettings LegacySystemSettings = Settings;

}  // namespace Quorin
