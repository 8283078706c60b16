// Backup of the recordings and other files of a case to backup devices, and its progress. CReqCaseBackUpSessionAttach
// subscribes to the progress, but uses none of the records in this file. The library has no request classes for them;
// applications define their own classes (zqprotocolstack/request.h).
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct CaseBackupInquest {
  char Title[128], Text[640];
};
static_assert(sizeof(CaseBackupInquest) == 768);

struct CaseBackupCondition {
  uint32_t dwSize;
  int32_t ChannelsNum, Channels[32];
  DateTime StartTime, EndTime;
  int32_t FileTypeNum, FileType[8];  // 1 dav, 2 jpg, 3 txt
  char CaseNo[256];
  int32_t InquestInfoNum;
  CaseBackupInquest InquestInfo[8];
  uint8_t Reserved[1024];
  int32_t BackupMode;  // 1 synchronous, 2 in a cycle
  int32_t DeviceNameNum;
  char DeviceName[8][256];
  int32_t Pack;  // 1 VODE, 2 MP4, 3 PS
  Bool ExtraFile, DataCheck;
};
static_assert(sizeof(CaseBackupCondition) == 9716);
void Map(Fields f, CaseBackupCondition& r);

struct CaseBackupAttachResult {
  uint32_t dwSize;
  // 1 none, 2 backing up already, 3 no such files, 4 device busy, 5 format not supported, 6 device error, 7 files over
  // the limit, 8 unknown
  int32_t ErrorCode;
};
void Map(Fields f, CaseBackupAttachResult& r);

struct CaseBackupDevice {
  int32_t DeviceId;
  char DeviceName[256];
  int32_t TotalSpace, RemainSpace;
  // 1 initial, 2 stopped, 3 stopping, 4 backing up, 5 changing disks, 6 preparing the extra file, 7 waiting for the
  // extra file, 8 upload started
  int32_t State;
  int32_t ErrorCode;  // 1 none, 2 full, 3 start failed, 4 stop failed, 5 write failed, 6 unknown
  uint8_t Reserved[512];
};
static_assert(sizeof(CaseBackupDevice) == 788);

struct CaseBackupState {
  uint32_t dwSize;
  int32_t State, ErrorCode;  // as in CaseBackupDevice
  uint8_t Reserved1[516];
  uint32_t FileCount, CurFileNum;
  uint64_t FileTotalLength, CurBackupTotalLength, CurBackupFileTotalLength, CurBackupFileLength;
  uint8_t Reserved2[512];
  int32_t DeviceInfoNum;
  CaseBackupDevice DeviceInfo[8];
  uint32_t Reserved3;
};
static_assert(offsetof(CaseBackupState, DeviceInfo) == 1084);
void Map(Fields f, CaseBackupState& r);

struct CReqCaseBackUpSessionAttach : Order<"CaseBackup.attach"> {};

}  // namespace Quorin
