// Small parts of several replies and events.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/times.h"

namespace Quorin {

inline constexpr Names StorageErrorNames =
    ",Partition,InitializeFS,ReadData,WriteData,RaidFailed,RaidDegraded,ISCSIFailed,StoragePoolFailed,DiskFailed,"
    "FSAbnormal,RecognitionFailed,CapacityFailed,PredictDiskFailed,IOError,IOHung,IOSlow,ControllerOrOtherError";
inline constexpr Names RaidErrorNames = ",RaidFailed,RaidDegraded";

struct SourceEventInfo {  // the event that a linked one follows
  char SrcEvent[32];
  DateTimeEx SrcTime;
  int32_t SrcChannel;
};
void Map(Fields f, SourceEventInfo& r);  // only reads

struct DiskHealthItem {
  int32_t ID, Current;
  char Name[64];
  int32_t Worst, Threshold;
  char Raw[32];
  int32_t Predict;
  int32_t Sync;  // -1 when there was none
};
void Map(Fields f, DiskHealthItem& r);  // only reads

struct PassengerInfo {
  uint32_t Flag;
  uint8_t Reserved[4];
  char Name[256], CitizenID[32];
  DateTime DepartureTime;
  char Destination[256], ScheduleID[64];
};
static_assert(sizeof(PassengerInfo) == 640);
void Map(Fields f, PassengerInfo& r);  // only reads

// The subjects that a list of names speaks of, each once, in the order in which they come: 1 system, 2 configuration,
// 3 storage, 4 event, 5 recording, 6 account, 7 log, 8 playback, 9 remote device. Gives the number of names looked at.
int ParseKeywordCategoryList(Fields names, int32_t* list, int max, int32_t* count);

}  // namespace Quorin
