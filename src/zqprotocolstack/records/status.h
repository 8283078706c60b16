// Small records and tables of names for the state of disks, linked events and passengers. Also finds the categories of
// names by keywords.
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
void Map(Fields f, PassengerInfo& r);  // for reading only

// Finds the categories of up to `max` names by the keywords in them, and stores the code of each category once: 1
// system, 2 configuration, 3 storage, 4 event, 5 recording, 6 account, 7 log, 8 playback, 9 remote device. Returns how
// many names it examined, and sets `count` to the number of codes in `list`, which must have the capacity `max`.
int ParseKeywordCategoryList(Fields names, int32_t* list, int max, int32_t* count);

}  // namespace Quorin
