// What a channel records and when, and the server that keeps recordings.
#pragma once
#include <cstddef>

#include "config/legacy/types.h"

namespace Quorin {

struct LegacyRecordConfig {  // "Record" and "RecordSource", each leaves the other's fields alone
  char Reserved1[4];
  LegacyWeekSchedule Schedule;  // masks as in config/storage/record.h
  uint8_t PreRecord;            // in seconds; 255 for more, which is not written
  char Reserved2;
  uint8_t Stream;  // 0 main, 1 to 3 extra; 255 another, not written
};
static_assert(offsetof(LegacyRecordConfig, Stream) == 1182);

struct LegacyStorageSection {
  TimeSection Section;  // its mask as in config/storage/record.h
  int32_t Bits[3];      // of the section's mask
  char Reserved[16];
};
static_assert(sizeof(LegacyStorageSection) == 56);

struct LegacyRemoteStorageConfig {  // "NAS" and "RemoteStorageLimit", each leaves the other's fields alone
  char Reserved1[4];
  ExactBool Enable;
  char Address[16];
  uint16_t Port;
  char Directory[240], UserName[64], Password[64];
  char Reserved2[2];
  int32_t FileLength, Interval;
  LegacyStorageSection Schedule[16][7][2];  // by channel and day
  uint8_t Protocol;                         // 0 FTP, 1 SMB, 2 NFS, 3 ISCSI; 255 another, which is not written
  char Reserved3[263];
  char SubDirectory[128];
};
static_assert(offsetof(LegacyRemoteStorageConfig, FileLength) == 396 &&
              offsetof(LegacyRemoteStorageConfig, SubDirectory) == 13212);

}  // namespace Quorin
