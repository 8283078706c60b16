// What happens to a device itself: upgrades, disks, boards, schedules, clocks, and files that it copies or fetches.
#pragma once
#include "zqprotocolstack/records/status.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct ALARM_FILE_COMPRESS_STATUS_INFO {
  uint32_t EventID;
  int32_t Action;
  double PTS;
  DateTimeEx UTC;
  char ID[128];
  int32_t Type;  // one more than the number sent, here and below
  int32_t SrcListNum;
  char SrcList[8][128], Dst[128];
  int32_t Status;
  uint32_t Progress;
  uint8_t Reserved[1028];
};
static_assert(sizeof(ALARM_FILE_COMPRESS_STATUS_INFO) == 2376);

struct NASFileStatus {
  double PTS;
  DateTimeEx UTC;
  int32_t status;
  char ID[128];
  int32_t type, srcListNum;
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
  int32_t status;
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
  int32_t Status;
  char ApkPath[128];
  uint32_t Progress;
  uint8_t Reserved[1028];
};
static_assert(sizeof(ALARM_NAS_APK_INSTALL_STATUS_INFO) == 1216);

struct DownloadRemoteFile : PtsTimeHead {
  char FileUrl[256];
  uint32_t Progress, Velocity;
  uint8_t Reserved[1016];
};
static_assert(sizeof(DownloadRemoteFile) == 1328);

struct ALARM_COAXIAL_ALARM_LOCAL_INFO : ActionTimeHead {
  int32_t alarmChannel;
  int32_t SenseMethod;  // of SensorTypeNames
  char Name[64];
  int32_t Index;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2040];
};
static_assert(sizeof(ALARM_COAXIAL_ALARM_LOCAL_INFO) == 2200);

struct LabelInfoAlarm {
  int32_t Index;
  char IndexIs[8];
  int32_t VideoIndex;
  uint32_t ACK;
  char ReceiverID[16], LabelID[16];
  DateTimeEx Time;
  int32_t State;  // 0 enter, 1 leave
  uint8_t Reserved[1024];
};
static_assert(sizeof(LabelInfoAlarm) == 1116);

struct Upgrade {
  int32_t State;  // 1 none, 2 invalid, 3 not enough memory, 4 downloading, 5 download failed, 6 download success, 7
                  // preparing, 8 upgrading, 9 failed, 10 succeeded, 11 cancelled, 12 file mismatch, 13 feature engine
                  // mismatch, 14 feature func mismatch, 15 feature partition mismatch, 16 network error, 17 remote file
                  // check failed, 18 part upgraded, 19 feature API mismatch, 20 feature SDK mismatch, 21 set url, 22
                  // OEM not compare, 23 mismatch version, 24 license language error, 25 license language not match, 26
                  // same version, 27 same as old app, 28 pausing
  int32_t Progress;
  char File[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(Upgrade) == 1096);

struct HDDTemperatureAlarm {
  int32_t Action, Temperature;
  DateTimeEx UTC;
  char HDDName[64];
  DiskHealthItem HDDSmartInfo;
  uint8_t Reserved[1024];
};
static_assert(sizeof(HDDTemperatureAlarm) == 1252);

struct HDDHealthAlarm : ActionTimeHead {
  char HDDName[64];
  DiskHealthItem HDDSmartInfo;
  uint8_t Reserved[1024];
};
static_assert(sizeof(HDDHealthAlarm) == 1248);
using HDDShakeAlarm = HDDHealthAlarm;

struct StorageWorkDirectorySwitch {
  DateTimeEx UTC;
  char Group[64];
};
static_assert(sizeof(StorageWorkDirectorySwitch) == 100);

struct DevBoardHotPlug {
  DateTimeEx UTC;
  int32_t Action;  // 1 add, 2 remove
  int32_t BoardSlot;
  uint8_t Reserved[512];
};
static_assert(sizeof(DevBoardHotPlug) == 556);

struct RecordScheduleChange {
  int32_t Index;
  uint32_t EventID;
  double PTS;
  DateTimeEx UTC;
  int32_t Action;
  char User[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(RecordScheduleChange) == 1208);

struct NTPChange {
  uint32_t EventID;
  int32_t Action;
  double PTS;
  DateTimeEx UTC;
  char User[128];
  uint8_t Reserved[1028];
};
static_assert(sizeof(NTPChange) == 1208);

struct OfflineLogSync : ActionTimeHead {
  int32_t DevAddrs;
  int32_t Status;  // 1 failed, 2 succeeded
  uint8_t Reserved[1024];
};
static_assert(sizeof(OfflineLogSync) == 1072);

struct CGIRecord : StreamEventHead {
  DateTimeEx Start, End;
  uint8_t Reserved[512];
};
static_assert(sizeof(CGIRecord) == 640);

}  // namespace Quorin::Stream
