// Where and how a device stores recordings of one kind.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct StoragePoint {  // the library has no request class for this record
  int32_t Local;       // the number of the disk group; -1 if missing
  Bool FTP;
  char RealtimeCompress[64], Redundant[64], Remote[64];
  Bool AutoSync;
  int32_t AutoSyncRange;  // -1 if missing
  Bool LocalForEmergency;
  int32_t CompressBefore;  // -1 if missing
  Bool Custom;
  int32_t Order;  // 1 ascending, 2 descending
  Bool USB;
};
void Map(Fields f, StoragePoint& r);

}  // namespace Quorin
