// The faults that a device has noted, and what it can do with such notes.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct PageRange {
  uint32_t dwSize;
  uint32_t offset, count;
};
void Map(Fields f, PageRange& r);

struct FaultItem {
  DateTime Time;  // UTC
  uint32_t FaultCode;
  uint8_t Reserved[256];
};
static_assert(sizeof(FaultItem) == 284);
struct FaultList {
  uint32_t dwSize;
  uint32_t total;    // of all faults there are
  FaultItem* items;  // the caller's
  uint32_t capacity, count;
};
void Map(Fields f, FaultList& r);  // only reads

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
