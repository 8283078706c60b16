// Notifications with the entries of a device's log, and the requests to subscribe to them and to ask whether the device
// supports them.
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
  int32_t LogType;  // code as in LogTypeToName
  int32_t Level;    // not written if -1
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
  DateTime Time;  // in UTC
  // 1 system, 2 configuration, 3 storage, 4 event, 5 file, 6 account, 7 log cleared, 8 data, 9 remote device
  int32_t LogType;
  uint32_t Level;
  char Detail[4096];
};
static_assert(sizeof(LogOnlineBackupRecord) == 4192);
void Map(Fields f, LogOnlineBackupRecord& r);

struct CReqLogOnlineBackUpCaps : Request<"LogOnlineBackup.getCaps", NoRecord, LogOnlineBackupCaps> {};
struct CReqAttachLogOnlineBackUp : Request<"LogOnlineBackup.attach", LogOnlineBackupFilter, One<"SID", uint32_t>> {};
struct CReqLogOnlineBackUpNotify : Notified<"client.notifyLogOnlineBackup", List<"Info", LogOnlineBackupRecord>> {
  // Sets `records` and `count` to the entries that Deserialize has read. They are valid until the next call of
  // Deserialize. Returns false, and sets neither, if there are no entries or `records` is null.
  bool GetNotifyInfo(LogOnlineBackupRecord** records, int32_t* count) const;

 protected:
  bool ParseResult(const Json::Value& root) override;
};
struct CReqDetachOnlineBackUp : Detach<"LogOnlineBackup.detach", LogOnlineBackupSubscription> {};

}  // namespace Quorin
