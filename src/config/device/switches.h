// Settings that are a switch or little more.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct EnableConfig {  // "CabinLedTimeSchedule", "G3G4AutoChange", "PwdReset"
  Bool Enable;
};
static_assert(sizeof(EnableConfig) == 4);

struct KeyValidInfo {  // "DropBoxToken"
  char Key[128];
  Bool KeyValid;
};
static_assert(sizeof(KeyValidInfo) == 132);

}  // namespace Quorin
