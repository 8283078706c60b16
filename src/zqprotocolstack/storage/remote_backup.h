// Backup tasks for the recordings of other devices, offline tasks, and the search for tasks. Also a record with an IP
// address and a MAC address.
#pragma once
#include "zqprotocolstack/storage/record_backup.h"

namespace Quorin {

struct RecordBackupRemoteTask {
  uint32_t ChannelCount, Channels[512], RemoteChannels[512];  // RemoteChannels[i] belongs to Channels[i]
  char DeviceIP[64];
  uint32_t Port;
  char UserName[64], Password[64];
  DateTime StartTime, EndTime;
  int32_t FileType;    // 0 common, 1 alarm, 2 motion
  int32_t StreamType;  // 1 main, 2 extra 1, 3 extra 2; 0 is not written
  uint8_t Reserved[512];
};
struct RecordBackupRemoteTaskList {
  uint32_t dwSize;
  int32_t TaskCount;
  RecordBackupRemoteTask* Tasks;  // the caller's array
};
void Map(Fields f, RecordBackupRemoteTaskList& r);

struct RecordBackupTaskIdInfo {
  uint32_t TaskIDs[512], TaskIDCount;
  uint8_t Reserved[1024];
};
struct RecordBackupTaskIdInfoList {
  uint32_t dwSize;
  RecordBackupTaskIdInfo* TaskIDInfo;  // the caller's array, with an element for each task
};
// Does nothing: CReqRecBakRestoreAdddRemoteTask::ParseResult fills the array. Its capacity is the request's TaskCount.
inline void Map(Fields, RecordBackupTaskIdInfoList&) {}

struct RecordBackupTaskInfoEx {
  uint32_t Id, Reserved1;
  char Device[128];
  int32_t Channel, RemoteChannel;
  DateTime StartTime, EndTime;
  double Length;            // if missing: -1 in RecordBackupFindResult, 0 in RecordBackupOfflineTaskList
  int32_t StreamTypes[32];  // 1 pictures, 2 main
  int32_t StreamTypeCount;
  int32_t State;  // 1 normal, 2 running, 3 finished, 4 failed, 5 paused
  RecordBackupProgress Progress;
  int32_t FailReason;  // code of RecordBackupFailReason
  uint32_t Reserved2;
  DateTime ExecuteTaskStartTime, ExecuteTaskEndTime;
  uint8_t Reserved3[200];
};
void Map(Fields f, RecordBackupTaskInfoEx& r);

struct RecordBackupOfflineTaskList {
  uint32_t dwSize;
  int32_t MaxTaskCount, TaskCount;  // the caller sets MaxTaskCount, which limits TaskCount
  RecordBackupTaskInfoEx* Tasks;    // belongs to the request, and is valid until the next reply
};
static_assert(sizeof(RecordBackupOfflineTaskList) == 24);
void Map(Fields f, RecordBackupOfflineTaskList& r);

struct RecordBackupFindCondition {
  uint32_t dwSize;
  int32_t FindType;  // 1 by local channel and time, 2 by device, 3 by the remote device's address, 4 by task
  int32_t TaskTypeCount, TaskTypes[16];
  int32_t LocalChannelID;  // only written if FindType is 1; not written when negative
  DateTime StartTime, EndTime;
  char DeviceID[128], RemoteDeviceIP[64];
  int32_t TaskID;
};
void Map(Fields f, RecordBackupFindCondition& r);

struct RecordBackupFindRange {
  uint32_t dwSize;
  int32_t Offset, Count;
};
struct RecordBackupPage {
  RecordBackupFindRange Range;
  int32_t Token;
};
void Map(Fields f, RecordBackupPage& r);

struct RecordBackupFindResult {
  uint32_t dwSize;
  int32_t Found, TaskCount;
  RecordBackupTaskInfoEx Tasks[200];
};
static_assert(sizeof(RecordBackupFindResult) == 275216);
bool Map(Fields f, RecordBackupFindResult& r);

struct RecordBackupDeviceAddress {  // the library has no request class for this record
  uint32_t dwSize;
  char DeviceIP[64], APMac[64];
};
void Map(Fields f, RecordBackupDeviceAddress& r);

struct CReqRecBakRestoreAdddRemoteTask
    : NeedsNoResult<"recordBackupRestore.addRemoteTask", RecordBackupRemoteTaskList, RecordBackupTaskIdInfoList> {
 protected:
  bool ParseResult(const Json::Value& root) override;
};
struct CGetRecordBackupRestoreTaskInfoOffline
    : Request<"recordBackupRestore.getTaskInfoOffline", NoRecord, RecordBackupOfflineTaskList> {};

struct CReqRecordBackupRestoreStartFind
    : NeedsNoResult<"recordBackupRestore.startFind", RecordBackupFindCondition, One<"Token">> {};
struct CReqRecordBackupRestoreDoFind : Request<"recordBackupRestore.doFind", RecordBackupPage, RecordBackupFindResult> {
};
struct CReqRecordBackupRestoreStopFind : Order<"recordBackupRestore.stopFind", One<"Token">> {};

}  // namespace Quorin
