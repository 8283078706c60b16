// Legacy records: what a channel records and when, and the server that keeps recordings.
#pragma once
#include <cstddef>

#include "config/legacy/types.h"

namespace Quorin {

struct LegacyRecordConfig {  // "Record" and "RecordSource": each changes only its own members
  char Reserved1[4];
  LegacyWeekSchedule Schedule;  // each Enable is a bit mask: see MapRecordSection (config/storage/record.h)
  uint8_t PreRecord;            // 255 or more reads as 255, which is not written
  char Reserved2;
  uint8_t Stream;  // 0 main, 1 to 3 extra; 255 any other, not written
};
static_assert(offsetof(LegacyRecordConfig, Stream) == 1182);

struct LegacyStorageSection {
  TimeSection Section;  // Section.Enable is a bit mask: see MapRecordSection (config/storage/record.h)
  int32_t Bits[3];      // bits 0 to 2 of Section.Enable, each 0 or 1; writing ignores these bits in Section.Enable
  char Reserved[16];
};
static_assert(sizeof(LegacyStorageSection) == 56);

struct LegacyRemoteStorageConfig {  // "NAS" and "RemoteStorageLimit": each changes only some members
  char Reserved1[4];
  ExactBool Enable;
  char Address[16];
  uint16_t Port;
  char Directory[240], UserName[64], Password[64];
  char Reserved2[2];
  int32_t FileLength, Interval;
  LegacyStorageSection Schedule[16][7][2];  // two sections for each channel and day
  uint8_t Protocol;                         // 0 FTP, 1 SMB, 2 NFS, 3 ISCSI; 255 any other, not written
  char Reserved3[263];
  char SubDirectory[128];
};
static_assert(offsetof(LegacyRemoteStorageConfig, FileLength) == 396 &&
              offsetof(LegacyRemoteStorageConfig, SubDirectory) == 13212);

}  // namespace Quorin
