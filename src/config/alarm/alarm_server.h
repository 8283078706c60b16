// The servers and people to whom a device reports alarms, over the network or by telephone, and periodic tests of
// the telephone alarm. Also check codes.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct AlarmServerInfo {
  Bool Enable;
  char Protocol[32], Connection[32], Address[256];
  int32_t Port;
  char UserName[64], Password[64];
  int32_t ReportWeekDay, ReportHour, ReportMinute, ReportSecond;
  Given32 HaveMaxBufferSize;
  uint32_t MaxBufferSize;
};
static_assert(sizeof(AlarmServerInfo) == 480);

struct MultiServerInfo {
  char Address[128];
  uint32_t Port;
  Given HaveMaxBufferSize;
  uint32_t MaxBufferSize;
};
static_assert(sizeof(MultiServerInfo) == 140);

struct AlarmServerConfig {
  AlarmServerInfo Main;
  CountOrNone BackupAlarmServerCount;
  AlarmServerInfo Backup[8];
  int32_t MultiServerCount;
  MultiServerInfo MultiServer[3];
};
static_assert(sizeof(AlarmServerConfig) == 4748);

struct PSTNAlarmServerInfo {
  char Name[128], Number[32];
  int32_t Protocol;  // 1 Contact ID, 0 any other
  int32_t Mode;      // 1 DTMF with 5 tones a second, 2 with 10 tones a second
  int32_t TryCount, Delay;
  char Account[32];
};
static_assert(sizeof(PSTNAlarmServerInfo) == 208);

struct PSTNAlarmServerConfig {
  Bool Enable;
  CountOrNone ServerCount;
  PSTNAlarmServerInfo Servers[8];
  int32_t Rule;  // how the device uses the servers: code of PSTNRuleNames
};
static_assert(sizeof(PSTNAlarmServerConfig) == 1676);
inline constexpr Names PSTNRuleNames =
    ",None,RegularTel,SplitTel,DoubleTel,RegularIP,SplitIP,DoubleIP,DoubleMix,IPToTel,TelToIP";

struct PSTNPersonServerEntry {
  char Name[128], Number[32];
};
struct PSTNPersonServerConfig {
  Bool Enable;
  int32_t ServerNum;
  PSTNPersonServerEntry Servers[8];
};
static_assert(sizeof(PSTNPersonServerConfig) == 1288);

struct PSTNTestPlanConfig {
  Bool Enable;
  int32_t Period;
  int32_t AlarmServerNum, AlarmServers[8];
};
static_assert(sizeof(PSTNTestPlanConfig) == 44);

struct CheckCodeConfig {
  Bool Enable;
  int32_t CodeNum;
  char Codes[10][32];
};
static_assert(sizeof(CheckCodeConfig) == 328);

}  // namespace Quorin
