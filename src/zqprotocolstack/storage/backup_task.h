// Tasks of a device that copy recordings or live video from one place to another, and the state of these tasks.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct BackupTaskPathInfo {
  // In Source: 0 live, 1 local, 2 network. In Target: 0 local, 1 network.
  int32_t Type;
  uint32_t Reserved;
  char Path[256], Rename[1280];
};
static_assert(sizeof(BackupTaskPathInfo) == 1544);

struct BackupTaskStartInput {
  uint32_t dwSize;
  int32_t SourceMode;  // 0 single, 1 combined
  int32_t TargetMode;  // 0 synchronous, 1 in turn, 2 in a cycle
  int32_t SourceNum;
  BackupTaskPathInfo *Source, *Target;  // the caller's arrays; must not be null
  int32_t TargetNum;
  int32_t Format;  // 0 asf, 1 dav, 2 mp4
  uint32_t Reserved;
  Bool TakePlayer;
};
static_assert(sizeof(BackupTaskStartInput) == 48);
bool Map(Fields f, BackupTaskStartInput& r);

struct BackupTaskAttachInput {  // nothing in it is sent
  uint32_t dwSize;
  uint8_t Reserved[28];
};
inline void Map(Fields, BackupTaskAttachInput&) {}

struct BackupTaskState {
  uint32_t Progress;
  int32_t State;  // 1 created, 2 ready, 3 running, 4 finished, 5 error, 6 aborted, 7 paused
  char DeviceName[64];
  uint8_t Reserved[256];
};
static_assert(sizeof(BackupTaskState) == 328);
struct BackupTaskStateList {
  BackupTaskState States[1024];
  uint32_t count;
  uint8_t Reserved[1020];
};
static_assert(sizeof(BackupTaskStateList) == 336896);
void Map(Fields f, BackupTaskStateList& r);

struct CStartBackupTaskSessionInstance : Instance<"BackupTask.factory.create", One<"group", uint32_t>> {};
struct CStopBackupTaskSessionDestroy : Order<"BackupTask.destroy"> {};
struct CStartBackupTask : Request<"BackupTask.start", BackupTaskStartInput> {};

struct CAttachBackupTaskState
    : Attach<"BackupTask.attachState", "client.notifyBackupState", BackupTaskStateList, BackupTaskAttachInput> {};
struct CDetachBackupTaskState : Detach<"BackupTask.detachState"> {
  uint32_t m_nObject = 0;  // sent when the RequestInfo has no object

 protected:
  bool PacketParams(Json::Value& root) override;
};

}  // namespace Quorin
