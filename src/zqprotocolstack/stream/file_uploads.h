// Files that a device uploads later or in an emergency, and data that it sends over short distances.
#pragma once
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

struct EmergencyFileExtra {
  char Uid[32], UserName[32], VideoResolution[32];
  int32_t VideoKeyEncryptionKeyIdsNum;
  char VideoKeyEncryptionKeyIds[8][64], CaseCode[64], Md5[64];
  uint8_t Reserved[508];
};
static_assert(sizeof(EmergencyFileExtra) == 1248);

struct EmergencyFile {
  char UniqueID[128], OriginalDeviceID[128];
  uint32_t Format;
  int32_t FileType;
  char FileName[260], FilePath[260];
  DateTime StartTime, EndTime;
  uint32_t Length;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
  int32_t Flags[64];          // 1 timing, 2 event, 3 marked, 4 card, 5 tag, 6 restricted
  EmergencyFileExtra* Extra;  // owned
  char Remark[64];
  uint8_t Reserved[120];
};
static_assert(sizeof(EmergencyFile) == 1336);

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
