// How a device is called, and how it keeps its time, its files and itself.
#pragma once
#include <cstddef>

#include "Mapping/types.h"

namespace Quorin {

// "Locales", "Language", "AutoMaintain", "StorageGlobal", "StorageGroup" and "MediaGlobal", and variant 1 of "General".
// Each leaves the others' fields alone.
struct LegacyGeneralConfig {
  char Reserved1[4];
  uint8_t AutoRebootDay;  // 0 never, 1 every day, 2 Sunday to 8 Saturday
  uint8_t AutoRebootHour;
  uint8_t FileHoldTime;  // in days; 255 for more, which is not written
  char Reserved2[191];
  Bool8 OverWrite;
  uint8_t PacketLength;  // 255 for more, which is not written
  Bool8 DSTEnable;
  char Reserved3;
  uint16_t LocalNo;
  char Reserved4;
  uint8_t DateOrder;  // 0 year first, 1 month first, 2 day first
  char Reserved5;
  uint8_t HourStyle;  // 0 to 24, else to 12
  uint8_t Language;   // 255 one without a code, which is not written
  char Reserved6[3];
};
static_assert(offsetof(LegacyGeneralConfig, OverWrite) == 198 && offsetof(LegacyGeneralConfig, Language) == 208);

struct LegacyDstPoint {
  int32_t Year, Month, Hour, Minute, Week, Day;
  char Reserved[32];
};
struct LegacyDstConfig {  // variant 1 of "Locales"
  char Reserved[8];
  LegacyDstPoint Start, End;  // by week and day of the week when either has a week, else by date
  Bool Enable;
};
static_assert(sizeof(LegacyDstConfig) == 124);

struct LegacyMachineNames {  // "General"
  char MachineName[64], MachineAddress[64];
};

struct LegacyNtpConfig {
  Bool Enable;
  int32_t Port;
  char Address[32], HostName[128];
  int32_t AddressKind;  // 0 Address, 1 HostName
  int32_t UpdatePeriod, TimeZone;
};
static_assert(sizeof(LegacyNtpConfig) == 180);

}  // namespace Quorin
