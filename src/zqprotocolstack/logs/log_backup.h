// Copies of a device's log entries, sent as they are written.
#pragma once
#include "zqprotocolstack/logs/device_log.h"

namespace Quorin {

struct LogOnlineBackupCaps {
  uint32_t dwSize;
  Bool SupportLogOnlineBackup;
};
void Map(Fields f, LogOnlineBackupCaps& r);

struct LogOnlineBackupFilter {
  uint32_t dwSize;
  int32_t LogType;  // of LogTypeToName
  int32_t Level;    // -1 for any
  uint8_t Reserved[20];
};
static_assert(sizeof(LogOnlineBackupFilter) == 32);
void Map(Fields f, LogOnlineBackupFilter& r);

struct LogOnlineBackupSubscription {
  LogOnlineBackupFilter Filter;
  uint32_t SID;
};
void Map(Fields f, LogOnlineBackupSubscription& r);

struct LogOnlineBackupRecord {
  char User[64];
  DateTime Time;  // UTC
  int32_t
      LogType;  // 1 system, 2 configuration, 3 storage, 4 event, 5 file, 6 account, 7 cleared, 8 data, 9 remote device
  uint32_t Level;
  char Detail[4096];
};
static_assert(sizeof(LogOnlineBackupRecord) == 4192);
void Map(Fields f, LogOnlineBackupRecord& r);

struct CReqLogOnlineBackUpCaps : Request<"LogOnlineBackup.getCaps", NoRecord, LogOnlineBackupCaps> {};
struct CReqAttachLogOnlineBackUp : Request<"LogOnlineBackup.attach", LogOnlineBackupFilter, One<"SID", uint32_t>> {};
struct CReqLogOnlineBackUpNotify : Notified<"client.notifyLogOnlineBackup", List<"Info", LogOnlineBackupRecord>> {
  // The entries, valid until the next notification; false when there are none.
  bool GetNotifyInfo(LogOnlineBackupRecord** records, int32_t* count) const;

 protected:
  bool ParseResult(const Json::Value& root) override;
};
struct CReqDetachOnlineBackUp : Detach<"LogOnlineBackup.detach", LogOnlineBackupSubscription> {};

}  // namespace Quorin
