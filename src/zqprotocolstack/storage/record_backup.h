// Tasks that copy recordings between a device and another device or place. CReqRecBakRestoreInstance creates an object
// on the device. Most other requests need the number of this object in their RequestInfo.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct RecordBackupTaskDesc {  // the caller owns the strings and arrays to which its pointers point
  uint32_t dwSize;
  const char* Device;  // may be null
  int32_t* Channels;
  uint32_t ChannelCount;
  DateTime StartTime, EndTime;
  char Url[256];
  ExactBool IsOffline;
  int32_t StreamTypeCount;
  int32_t StreamTypes[16];  // 1 pictures, 2 main, 3 extra 1, 4 extra 2
  char RecordSource[32];
  char (*ChannelIDs)[64];
  int32_t ChannelIDCount;
};
void Map(Fields f, RecordBackupTaskDesc& r);

struct RecordBackupTaskIdList {
  uint32_t dwSize;
  uint32_t* TaskIDs;  // the caller's array; must not be null or empty
  int32_t TaskIDCount;
};
bool Map(Fields f, RecordBackupTaskIdList& r);

struct RecordBackupTaskQuery {
  uint32_t dwSize;
  int32_t QueryType;  // 1 by task, 2 by channel and time, 3 by device; for any other, no parameters are sent
  int32_t TaskID, LocalChannelID;
  DateTime StartTime, EndTime;
  char DeviceID[128];
};
void Map(Fields f, RecordBackupTaskQuery& r);

inline constexpr Names RecordBackupFailReason =
    ",loginFail,noFiles,downLoadNetError,unknowError,userNameNotValid,passwordNotValid,peerHasBeenBlocked,"
    "peerInBlockList,tooManyConnections,accountHasBeenBlocked,loginConnectFailed,userOrPwdNotValid,loginConnectTimeout";

struct RecordBackupProgress {
  char FilePath[256];
  int32_t ProgressType;  // 1 to 4, 0 any other or missing
  int32_t Position;
  uint32_t Percent;
  int32_t RemainingTime;
  uint8_t Reserved[512];
};
void Map(Fields f, RecordBackupProgress& r);

struct RecordBackupTaskInfo {
  uint32_t dwSize, Id;
  char Device[128];
  int32_t Channel;
  DateTime StartTime, EndTime;
  int32_t State;  // 0 normal, 1 running, 2 finished, 3 failed, 4 paused, 5 any other or missing
  RecordBackupProgress Progress;
  int32_t FailReason;  // code of RecordBackupFailReason
  DateTime ExecuteTaskStartTime, ExecuteTaskEndTime;
  int32_t RemoteChannel;
  double Length;  // -1 if missing
};
static_assert(sizeof(RecordBackupTaskInfo) == 1040);
void Map(Fields f, RecordBackupTaskInfo& r);

using RecordBackupTasks = List<"tasks", RecordBackupTaskInfo>;

struct CReqRecBakRestoreInstance : Instance<"recordBackupRestore.factory.instance", NoRecord, Envelope::WithoutObject> {
};
template <Key method, class In = NoRecord, class Out = NoRecord> using RecordBackupRequest =
    Request<method, In, Out, Envelope::WithObject>;
struct CReqRecBakRestoreDestroy : RecordBackupRequest<"recordBackupRestore.destroy"> {};
struct CReqRecBakRestoreAddTask : RecordBackupRequest<"recordBackupRestore.addTask", RecordBackupTaskDesc> {};
struct CReqRecBakRestoreGetTask
    : RecordBackupRequest<"recordBackupRestore.getTaskInfoAll", NoRecord, RecordBackupTasks> {};
struct CReqRecBakRestoreFindTaskInfos
    : Request<"recordBackupRestore.findTaskInfos", RecordBackupTaskQuery, RecordBackupTasks, Envelope::WithoutObject> {
};
struct CReqRecBakRestoreRemoveTask : RecordBackupRequest<"recordBackupRestore.removeTask", RecordBackupTaskIdList> {};
struct CReqRecBakRestoreStart : RecordBackupRequest<"recordBackupRestore.start"> {};
struct CReqRecBakRestoreStop : RecordBackupRequest<"recordBackupRestore.stop"> {};

}  // namespace Quorin
