// Alarms about files that a device uploads, downloads, copies, compresses or removes. Also about installed
// applications, synchronised logs and transferred data.
#pragma once
#include "zqprotocolstack/records/analysis_task.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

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
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  uint8_t Reserved[1024];
};
static_assert(sizeof(UploadPicFail) == 1028);

struct OfflineLogSync : ActionTimeHead {
  int32_t DevAddrs;
  int32_t Status;  // 1 failed, 2 succeeded
  uint8_t Reserved[1024];
};
static_assert(sizeof(OfflineLogSync) == 1072);

struct DownloadRemoteFile : PtsTimeHead {
  char FileUrl[256];
  uint32_t Progress, Velocity;
  uint8_t Reserved[1016];
};
static_assert(sizeof(DownloadRemoteFile) == 1328);

struct NASFileStatus {
  double PTS;
  DateTimeEx UTC;
  int32_t status;  // the number in the JSON (0 or 1) plus 1; 1 if missing, 0 if invalid
  char ID[128];
  int32_t type;  // the number in the JSON (0 or 1) plus 1; 1 if missing, 0 if invalid
  int32_t srcListNum;
  char srcList[8][128], dstPath[128];
  uint32_t progress;
  uint8_t Reserved[1028];
};
static_assert(sizeof(NASFileStatus) == 2368);

struct ALARM_NAS_FILE_REMOVE_STATUS_INFO {
  uint32_t EventID;
  int32_t Action;
  double PTS;
  DateTimeEx UTC;
  int32_t status;  // the number in the JSON (0 or 1) plus 1; 1 if missing, 0 if invalid
  char ID[128];
  uint32_t progress;
  uint8_t Reserved[1028];
};
static_assert(sizeof(ALARM_NAS_FILE_REMOVE_STATUS_INFO) == 1216);

struct ALARM_NAS_APK_INSTALL_STATUS_INFO {
  uint32_t EventID;
  int32_t Action;
  double PTS;
  DateTimeEx UTC;
  int32_t Status;  // the number in the JSON (0 to 2) plus 1; 1 if missing, 0 if invalid
  char ApkPath[128];
  uint32_t Progress;
  uint8_t Reserved[1028];
};
static_assert(sizeof(ALARM_NAS_APK_INSTALL_STATUS_INFO) == 1216);

struct ALARM_FILE_COMPRESS_STATUS_INFO {
  uint32_t EventID;
  int32_t Action;
  double PTS;
  DateTimeEx UTC;
  char ID[128];
  int32_t Type;  // the number in the JSON (0 or 1) plus 1; 1 if missing, 0 if invalid
  int32_t SrcListNum;
  char SrcList[8][128], Dst[128];
  int32_t Status;  // the number in the JSON (0 to 4) plus 1; 1 if missing, 0 if invalid
  uint32_t Progress;
  uint8_t Reserved[1028];
};
static_assert(sizeof(ALARM_FILE_COMPRESS_STATUS_INFO) == 2376);

struct EmergencyFile : NET_EMERGENCY_FILE_INFO {};  // format is the number in the JSON, also if it isn't 1 to 3

struct EmergencyFileUpload {
  EmergencyFile Files[50];  // without a count: in unused elements, extension is null
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1532];
};
static_assert(sizeof(EmergencyFileUpload) == 68376);

struct EmergencyFileUploadCancel {
  int32_t Action;
  uint32_t EventID;
  double PTS;
  DateTimeEx UTC;
  int32_t FilesNum;
  struct File {
    char UniqueID[128];
    uint8_t Reserved[512];
  } Files[50];
  uint8_t Reserved[1024];
};
static_assert(sizeof(EmergencyFileUploadCancel) == 33080);

struct DelayedFile {
  uint32_t Format;
  char FileType[32], UniqueID[128], FilePath[260];
  uint32_t Length;
  DateTime AlarmRealUTC, StartTimeRealUTC, EndTimeRealUTC;
  uint8_t Reserved[208];
};
static_assert(sizeof(DelayedFile) == 708);

struct SpecialFileDelayUpload : EventHeaderBlock {
  char UploadSeq[128];
  int32_t FilesNum;
  DelayedFile Files[50];
  uint8_t Reserved[1024];
};
static_assert(sizeof(SpecialFileDelayUpload) == 37664);

struct LeTransferSendData : EventHead {
  char Data[1024];
  DateTimeEx UTC;
  uint8_t Reserved[516];
};
static_assert(sizeof(LeTransferSendData) == 2648);

}  // namespace Quorin::Stream
