// Small records: the health of a disk, the source of a linked event, a passenger. Also the names of storage errors, and
// a function that finds categories by keywords.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/times.h"

namespace Quorin {

inline constexpr Names StorageErrorNames =
    ",Partition,InitializeFS,ReadData,WriteData,RaidFailed,RaidDegraded,ISCSIFailed,StoragePoolFailed,DiskFailed,"
    "FSAbnormal,RecognitionFailed,CapacityFailed,PredictDiskFailed,IOError,IOHung,IOSlow,ControllerOrOtherError";
inline constexpr Names RaidErrorNames = ",RaidFailed,RaidDegraded";

struct SourceEventInfo {  // the event that triggered a linked event
  char SrcEvent[32];
  DateTimeEx SrcTime;
  int32_t SrcChannel;
};
void Map(Fields f, SourceEventInfo& r);  // for reading only

struct DiskHealthItem {
  int32_t ID, Current;
  char Name[64];
  int32_t Worst, Threshold;
  char Raw[32];
  int32_t Predict;
  int32_t Sync;  // -1 if missing
};
void Map(Fields f, DiskHealthItem& r);  // for reading only

struct PassengerInfo {
  uint32_t Flag;
  uint8_t Reserved[4];
  char Name[256], CitizenID[32];
  DateTime DepartureTime;
  char Destination[256], ScheduleID[64];
};
static_assert(sizeof(PassengerInfo) == 640);
void Map(Fields f, PassengerInfo& r);

// Finds the categories of the first `max` names by keywords in them, and returns how many names it examined. Stores the
// codes of the categories in `list`, without duplicates, and the count of these codes in `count`. The caller's array
// `list` must have `max` elements. If `names` is missing or `list` is null, the function leaves `count` as it is.
//
// Codes: 1 system, 2 configuration, 3 storage, 4 event, 5 recording, 6 account, 7 log, 8 playback, 9 remote device.
int ParseKeywordCategoryList(Fields names, int32_t* list, int max, int32_t* count);

}  // namespace Quorin
