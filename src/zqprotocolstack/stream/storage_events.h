// Storage and recording: clusters, disk groups, iSCSI targets, recorded files and pictures.
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

// Nodes, disks and servers of a storage cluster.
struct MCSEvent {
  char EventInfo[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(MCSEvent) == 1152);

struct RecordVolumeFailure {
  int32_t Index, Action;
  uint8_t Reserved[1024];
};
static_assert(sizeof(RecordVolumeFailure) == 1032);

struct RecordLoss {
  int32_t Index, Action;
  char IP[40];
  int32_t Port;
  uint8_t Reserved[1024];
};
static_assert(sizeof(RecordLoss) == 1076);
using VideoFrameLoss = RecordLoss;

struct SnapUpload {
  int32_t Index, Action;
  Bool result;
  char FilePath[260];
  uint8_t Reserved[1024];
};
static_assert(sizeof(SnapUpload) == 1296);

struct UploadPic {
  int32_t FailCount;
  uint8_t Reserved[1024];
};
static_assert(sizeof(UploadPic) == 1028);

struct UploadPicFail {
  int32_t Stopped;  // 0 only when it starts, here and below
  uint8_t Reserved[1024];
};
static_assert(sizeof(UploadPicFail) == 1028);

struct StorageIPCFailure {
  int32_t Stopped, Index;
  uint8_t Reserved[1024];
};
static_assert(sizeof(StorageIPCFailure) == 1032);

struct RecordState {
  int32_t Stopped, Index;
  char StoragePoint[64];
  int32_t StreamType;  // of StreamTypeNames
  char User[128];
  uint8_t Reserved[828];
};
static_assert(sizeof(RecordState) == 1032);

struct NewFile {
  uint32_t dwSize;
  int32_t Index;
  uint32_t EventID;
  int32_t Event;  // the number of an event type
  int32_t Size, FileIndex;
  int32_t StoragePoint;  // 4097 to 4106
  char File[128];
  int32_t GroupID, FilesInGroup, MailTimeout;
  char DeviceIP[40];
  int32_t PoliceIDNum;
  char PoliceID[32][32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NewFile) == 2260);

struct ISCSIStatus {
  uint32_t dwSize;
  int32_t Index;
  char Address[32], Name[64], UserName[64];
  int32_t Status;  // 1 connected, 2 not connected, 3 connect failed, 4 authentication failed, 5 connect timeout, 6 not
                   // exist
};
static_assert(sizeof(ISCSIStatus) == 172);

struct AlarmRaid {
  int32_t Stopped;
  char Device[16];
  int32_t Error;  // 1 failed, 2 degraded
  int32_t DetailInfoNum;
  struct Disk {
    uint32_t SlotNumber;
    int32_t State;  // 1 offline, 2 faulty, 3 write error
    uint8_t Reserved[24];
  } DetailInfo[16];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1528];
};
static_assert(sizeof(AlarmRaid) == 2112);

}  // namespace Quorin::Stream
