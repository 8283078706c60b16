// Legacy records: mail and alarm servers to which a device reports, and the DDNS services that publish its address.
#pragma once
#include <cstddef>

#include "config/legacy/types.h"

namespace Quorin {

struct LegacyDdnsAccount {
  char Reserved1[4];
  ExactBool Enable;
  char Protocol[32], Address[256];
  int32_t Port;
  char HostName[256], UserName[64], Password[32];
  char Reserved2[32];
  uint32_t KeepAlive;  // in seconds
  LegacySwitch HasDefaultHostName;
  char DefaultHostName[60];
  char Reserved3[3];
  char EmailAddress[64];
  char Reserved4[128];
};
static_assert(sizeof(LegacyDdnsAccount) == 944);

struct LegacyDdnsConfig {
  char Reserved[4];
  uint32_t Count;
  LegacyDdnsAccount Accounts[10];
};

struct LegacyMailConfig {  // "Email"
  char Address[256], Reserved1[256];
  uint16_t Port;
  char Reserved2[4];
  char SendAddress[128], UserName[64], Password[64];
  char Receivers[3][128];
  char Title[64];
  LegacySwitch Enable;
  uint8_t Security;  // 0 none, 1 SSL, 2 TLS
  uint16_t Interval;
  LegacySwitch Anonymous, AttachEnable;
};
static_assert(offsetof(LegacyMailConfig, AttachEnable) == 1227);

struct LegacyAlarmServerConfig {
  LegacySwitch Enable;
  uint8_t ReportMinute;
  uint16_t Port;
  char Address[16];
  int32_t Reports;    // 0: the device sends no reports, whatever ReportDay is
  int32_t ReportDay;  // 0 never, 1 every day, 2 to 8 a day of the week (0 to 6 in the JSON)
  int32_t ReportHour;
};
static_assert(sizeof(LegacyAlarmServerConfig) == 32);

}  // namespace Quorin
