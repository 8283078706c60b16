// The door and wall stations that belong to an intercom.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct VTOInfoEntry {
  IntBool Enable;
  char Name[64];  // name of the JSON member that contains this station
  char Address[64];
  int32_t Port;
  int32_t Type;  // 1 door, 2 wall
  char MiddleNumber[32], MachineAddress[128];
  char ShortUsername[32], ShortPassword[32];
  char RingFile[256];
  int32_t RingVolume;
  int32_t Reserved;
  // The caller sets this flag after changing Username or Password, and clears it after changing ShortUsername or
  // ShortPassword.
  Given32 HasLongNames;
  char Username[128], Password[128];
};
static_assert(sizeof(VTOInfoEntry) == 888);

struct VTOInfo {
  CountOrNone EntryNum;
  VTOInfoEntry Entries[128];
};
static_assert(sizeof(VTOInfo) == 113668);

}  // namespace Quorin
