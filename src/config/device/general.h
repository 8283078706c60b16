// General settings of a device, such as its number and names, and when it locks accounts after failed logins.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct GeneralInfo {
  int32_t LocalNo;
  char MachineName[256], MachineAddress[256], MachineGroup[256];
  char MachineID[64];  // not written
  int32_t LockLoginTimes, LoginFailLockTime;
  Bool LockLoginEnable;
  DateTime ActivationTime;
  uint8_t Reserved1[8];
  uint32_t CheckDuration;
  Given32 HasLocalPolicy;
  struct {
    Bool LockLoginEnable;
    uint32_t CheckDuration;
    int32_t LockLoginTimes, LoginFailLockTime;
  } LocalPolicy;
  uint8_t Reserved2[128];
  char MachineName1[256];
  uint8_t Reserved3[508];
};
static_assert(sizeof(GeneralInfo) == 1796);

}  // namespace Quorin
