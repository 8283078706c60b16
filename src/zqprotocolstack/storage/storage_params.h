// What the storage of a device supports, start and end times of its disks, a summary of its ports, and a list of names.
// The library has no request classes for these records; applications define their own classes
// (zqprotocolstack/request.h).
#pragma once
#include "Mapping/times.h"

namespace Quorin {

class Fields;

struct StorageCaps {
  uint32_t dwSize;
  int32_t NeedRebootAfterFormat;  // 0 to 2; any other number reads as 0
  Bool IsGeneralRecord;
  Given32 HasObjectTrackSearch;
  Bool Support;
  int32_t ObjectTypeNum;
  char ObjectTypeList[8][32];
  uint32_t MaxQueryDays, MaxQueryChannels;
};
static_assert(sizeof(StorageCaps) == 288);
void Map(Fields f, StorageCaps& r);

struct DiskList {
  uint32_t dwSize;
  int32_t DiskNum, Disks[1024];
};
static_assert(sizeof(DiskList) == 4104);
void Map(Fields f, DiskList& r);

struct DiskTime {
  uint32_t Disk;
  DateTimeEx StartTime, EndTime;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DiskTime) == 1100);
struct DiskTimeList {
  uint32_t dwSize;
  int32_t TimeNum;
  DiskTime Times[1024];
};
void Map(Fields f, DiskTimeList& r);

struct StoragePortSummary {
  uint32_t dwSize, Total, Plug, Mask, Bad, IDE, eSATA, USB2, USB3;
};
static_assert(sizeof(StoragePortSummary) == 36);
bool Map(Fields f, StoragePortSummary& r);

struct StorageNameList {
  uint32_t dwSize;
  int32_t NameNum;
  char Names[64][32];
};
static_assert(sizeof(StorageNameList) == 2056);
void Map(Fields f, StorageNameList& r);

}  // namespace Quorin
