// Parameters and replies of requests for the faults that a device has recorded, and for whether the device can report,
// delete and deduplicate entries. The library has no request classes for these records; applications define their own
// classes (zqprotocolstack/request.h).
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct PageRange {
  uint32_t dwSize;
  uint32_t offset, count;
};
void Map(Fields f, PageRange& r);

struct FaultItem {
  DateTime Time;  // in UTC
  uint32_t FaultCode;
  uint8_t Reserved[256];
};
static_assert(sizeof(FaultItem) == 284);
struct FaultList {
  uint32_t dwSize;
  uint32_t total;     // how many faults the device has recorded
  FaultItem* items;   // the caller's array, with `capacity` elements
  uint32_t capacity;  // capacity of items, set by the caller
  uint32_t count;     // how many faults were read, or would be read if items weren't null
};
void Map(Fields f, FaultList& r);  // for reading only

struct ReportDeleteCaps {
  uint32_t dwSize;
  Bool SupportReport, SupportDelInfo, SupportDelAllInfo;
};
void Map(Fields f, ReportDeleteCaps& r);

struct DeduplicateCaps {
  uint32_t dwSize;
  int32_t Support, SupportOptimization, DeduplicatePeriod[2];
};
void Map(Fields f, DeduplicateCaps& r);

}  // namespace Quorin
