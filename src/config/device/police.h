// Lists of police IDs, serial numbers and results, and crime tags for pictures and recordings. PoliceIdList belongs to
// a command. The library has no request classes for the other records; applications define their own classes
// (zqprotocolstack/request.h).
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct PoliceIdList {  // "PoliceMap"
  char PoliceID[64][32];
  int32_t Count;
};
static_assert(sizeof(PoliceIdList) == 2052);

struct SlotPoliceList {
  uint32_t dwSize;
  int32_t Count;
  struct Entry {
    int32_t Slot, PoliceIDNum;
    char PoliceID[32][32];
    uint8_t Reserved[512];
  } List[64];
};
void Map(Fields f, SlotPoliceList& r);

struct StateSerialList {
  uint32_t dwSize;
  int32_t Total, Count;
  struct Entry {
    int32_t State;
    char SN[32];
    uint8_t Reserved[256];
  } List[64];
};
void Map(Fields f, StateSerialList& r);

struct ResultList {
  uint32_t dwSize;
  int32_t Count;
  Bool List[64];
};
void Map(Fields f, ResultList& r);

struct CrimeTagRecord {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  int32_t TypesNum;
  int32_t Types[64];  // 1 jpg, 2 dav, 0 any other
  int32_t CrimeType, CrimeTag;
  char Comment[256];
};
void Map(Fields f, CrimeTagRecord& r);

}  // namespace Quorin
