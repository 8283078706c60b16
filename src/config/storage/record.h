// Schedules and modes of recording, emergency recording, timed snapshots, the holidays of a recorder, and its
// capabilities to record and to search recordings.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

class Fields;

// Maps a section whose member Enable is a bit mask. Some bits differ between JSON and record: 1, 2, 4, 8 and 16 in the
// JSON are 4, 1, 2, 16 and 8 in the record. 0x20, 0x40, 0x10000, 0x20000 and 0x40000 are the same in both. All other
// bits are dropped.
void MapRecordSection(Fields f, TimeSection& r);

struct CFG_RECORD_BACKUP_LIVE_INFO {
  Bool bEnable;
  int32_t nBackupRate;
  TimeSection stuTimeSection;
};

struct CFG_RECORD_INFO {  // "Record"
  int32_t nChannel;
  TimeSection stuTimeSection[7][6];  // see MapRecordSection for the member Enable
  int32_t nPreRecord;
  Bool bRedundancy;
  int32_t nStream;           // not written if negative
  int32_t nVersion;          // 3 after reading; not written
  Given32 bHolidaySchedule;  // whether bHolidayEnable and stuHolidayTimeSection are in use
  Bool bHolidayEnable;
  TimeSection stuHolidayTimeSection[6];
  int32_t nBackupLiveNum;
  CFG_RECORD_BACKUP_LIVE_INFO stuBackupLive[8];
  Bool bSaveVideo, bSaveAudio;
  ExactBool bEnable;
  uint32_t nMaxRecordTime;
  uint8_t byReserved[1024];
};
static_assert(sizeof(CFG_RECORD_INFO) == 2704);

struct CFG_RECORD_MANAGER_CAPS_INFO {  // "recordManager.getCaps"
  Bool bSupportHoliday, bSupportExtraRecordMode;
  uint32_t nMaxPreRecordTime, nMaxRemoteBitrate, nMaxRemoteRawBitrate, nMaxStreams;
  Bool bSupportRecordConfig;
};
static_assert(sizeof(CFG_RECORD_MANAGER_CAPS_INFO) == 28);

struct CFG_RECORD_FINDER_GET_CAPS_INFO {  // "RecordFinder.getCaps"
  int32_t nMaxPageSize;
  Bool bSupportRealUTC;
};
static_assert(sizeof(CFG_RECORD_FINDER_GET_CAPS_INFO) == 8);

struct CFG_HOLIDAY_SCHEDULE_INFO {  // "HolidaySchedule"
  int32_t bEnable;
  int32_t nChannel;  // counted from 0, in the JSON from 1; -1 if missing
  uint32_t nMonthSchedule[12];
  TimeSection stuTimeSection[6];
};
static_assert(sizeof(CFG_HOLIDAY_SCHEDULE_INFO) == 224);

struct RecordModeConfig {
  uint32_t dwSize;
  int32_t Mode, ModeExtra1, ModeExtra2;
};
static_assert(sizeof(RecordModeConfig) == 16);

struct SnapConfig {
  WeekTimeSchedule TimeSection;
};
static_assert(sizeof(SnapConfig) == 1348);

struct CFG_EMERGENCY_RECORD_ITEM_INFO {
  char szName[128];  // name of the JSON member that contains this element
  Bool bEnable;
  int32_t nMaxTime;
};
struct CFG_EMERGENCY_RECORD_FOR_PULL_INFO {  // "EmergencyRecordForPull"
  int32_t nCount;
  CFG_EMERGENCY_RECORD_ITEM_INFO stuEntries[8];
};
static_assert(sizeof(CFG_EMERGENCY_RECORD_FOR_PULL_INFO) == 1092);

}  // namespace Quorin
