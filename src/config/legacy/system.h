// Legacy records: names, language and time of a device, its storage of files and its automatic restarts. The record of
// "ChannelTitle", the name of a channel, is a char array.
#pragma once
#include <cstddef>

#include "Mapping/types.h"

namespace Quorin {

// The record of "Locales" (variant 0), "Language", "AutoMaintain", "StorageGlobal", "StorageGroup", "MediaGlobal" and
// "General" (variant 1). Each of them changes only its own members.
struct LegacyGeneralConfig {
  char Reserved1[4];
  uint8_t AutoRebootDay;  // 0 never, 1 every day, 2 to 8 a day of the week (0 to 6 in the JSON)
  uint8_t AutoRebootHour;
  uint8_t FileHoldTime;  // 255 or more reads as 255, which is not written
  char Reserved2[191];
  Bool8 OverWrite;
  uint8_t PacketLength;  // 255 or more reads as 255, which is not written
  Bool8 DSTEnable;
  char Reserved3;
  uint16_t LocalNo;
  char Reserved4;
  uint8_t DateOrder;  // 0 year first, 1 month first, 2 day first
  char Reserved5;
  uint8_t HourStyle;  // 0 means 24 hours, any other number 12 hours
  // Code of LanguageNames (config/device/regional.h) from 0 to 37; 43 Indonesia, 55 Kazakh, 56 Bengali, 57 Gujarati, 58
  // Hindi, 59 Tamil, 60 Malayalam, 61 Telugu, 62 Kannada, 63 Marathi. 38 if missing, 255 any other; neither is written.
  uint8_t Language;
  char Reserved6[3];
};
static_assert(offsetof(LegacyGeneralConfig, OverWrite) == 198 && offsetof(LegacyGeneralConfig, Language) == 208);

struct LegacyDstPoint {
  int32_t Year, Month, Hour, Minute, Week, Day;
  char Reserved[32];
};
struct LegacyDstConfig {  // "Locales" (variant 1)
  char Reserved[8];
  LegacyDstPoint Start, End;  // dates if Week is 0 in both; otherwise both are a day of a week in a month
  Bool Enable;                // not written; to change this setting, write LegacyGeneralConfig::DSTEnable
};
static_assert(sizeof(LegacyDstConfig) == 124);

struct LegacyMachineNames {  // "General" (variant 0)
  // Reading cuts strings that are too long.
  char MachineName[64], MachineAddress[64];
};

struct LegacyNtpConfig {
  Bool Enable;
  int32_t Port;
  char Address[32], HostName[128];
  int32_t AddressKind;  // set by the caller: 0 the server's address is in Address, 1 it is in HostName
  int32_t UpdatePeriod, TimeZone;
};
static_assert(sizeof(LegacyNtpConfig) == 180);

}  // namespace Quorin
