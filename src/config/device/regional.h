// A device's language, clock, working hours and automatic maintenance.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/times.h"

namespace Quorin {

struct CFG_DST_TIME_INFO {
  uint32_t dwSize;
  int32_t nYear, nMonth, nWeek, nDay, nHour, nMinute;
};
static_assert(sizeof(CFG_DST_TIME_INFO) == 28);

struct CFG_LOCALES_INFO {  // "Locales"
  uint32_t dwSize;
  char szTimeFormat[32];
  Bool bDSTEnable;
  CFG_DST_TIME_INFO stuDSTStart, stuDSTEnd;
  Bool bWeekEnable;
  uint8_t ucWorkDay;
};
static_assert(sizeof(CFG_LOCALES_INFO) == 104);

struct CFG_LANGUAGE_INFO {  // "Language"
  uint32_t dwSize;
  int32_t emLanguage;  // code of LanguageNames
};
static_assert(sizeof(CFG_LANGUAGE_INFO) == 8);
inline constexpr Names LanguageNames =
    "English,SimpChinese,TradChinese,Italian,Spanish,Japanese,Russian,French,German,Portugal,Turkey,Poland,"
    "Romanian,Hungarian,Finnish,Estonian,Korean,Farsi,Dansk,Czechish,Bulgaria,Slovakian,Slovenia,Croatian,Dutch,"
    "Greek,Ukrainian,Swedish,Serbian,Vietnamese,Lithuanian,Filipino,Arabic,Catalan,Latvian,Thai,Hebrew,Bosnian,"
    "Portuguese,Polish,Czech,SpanishEU,Norwegian,Indonesia,PortugalBR,BritishEnglish,TradChinese2,Kazakh,Bengali,"
    "Gujarati,Hindi,Tamil,Malayalam,Telugu,Kannada,Marathi";

struct CFG_AUTO_MAINTAIN_INFO {  // "AutoMaintain"
  uint32_t dwSize;
  int32_t nAutoRebootDay, nAutoRebootHour, nAutoRebootMinute;
  int32_t nAutoShutdownDay, nAutoShutdownHour, nAutoShutdownMinute;
  int32_t nAutoStartUpDay, nAutoStartUpHour, nAutoStartUpMinute;
  Bool bAutoRebootEnable;
  int32_t nAutoShutDelay;
};
static_assert(sizeof(CFG_AUTO_MAINTAIN_INFO) == 48);

struct CFG_NTP_SERVER_INFO {
  Bool bEnable;
  char szAddress[256];
  int32_t nPort;
};
struct CFG_NTP_INFO {
  Bool bEnable;
  char szAddress[256];
  int32_t nPort;
  uint32_t nUpdatePeriod, nTimeZone;
  char szTimeZoneDesc[128];
  CountOrNone nServerCount;
  CFG_NTP_SERVER_INFO stuServers[4];
  int32_t nTolerance;
};
static_assert(sizeof(CFG_NTP_INFO) == 1464);

struct CFG_APP_EVENT_LANGUAGE_INFO {  // "AppEventLanguage"
  int32_t emCurrLanguage;             // code of LanguageNames
  CountOrNone nAllLanguagesCount;
  int32_t emAllLanguages[32];  // codes of LanguageNames
};
static_assert(sizeof(CFG_APP_EVENT_LANGUAGE_INFO) == 136);

struct WorkTimeInfo {
  ExactBool Enable;
  TimeOfDay WorkTimeStart, WorkTimeEnd;
  uint32_t OutTimeStart, OutTimeEnd;
};
static_assert(sizeof(WorkTimeInfo) == 36);

}  // namespace Quorin
