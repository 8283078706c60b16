// Files that a device uploads later or in an emergency, and data that it sends over short distances.
#pragma once
#include "zqprotocolstack/records/analysis_task.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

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
void Map(Fields f, SpecialFileDelayUpload& r);

struct EmergencyFile : NET_EMERGENCY_FILE_INFO {};  // of any format

struct EmergencyFileUpload {
  EmergencyFile Files[50];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1532];
};
static_assert(sizeof(EmergencyFileUpload) == 68376);
void Map(Fields f, EmergencyFileUpload& r);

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
void Map(Fields f, EmergencyFileUploadCancel& r);

struct LeTransferSendData : EventHead {
  char Data[1024];
  DateTimeEx UTC;
  uint8_t Reserved[516];
};
static_assert(sizeof(LeTransferSendData) == 2648);
void Map(Fields f, LeTransferSendData& r);

}  // namespace Quorin::Stream
