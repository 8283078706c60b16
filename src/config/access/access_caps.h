// The capabilities of an access controller.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct CFG_CAP_ACCESSCONTROL {  // "accessControlManager.getCaps"
  int32_t AccessControlChannels;
  Bool AccessControlAlarmRecord;
  int32_t CustomPasswordEncryption;      // the number in the JSON (0 or 1) plus 1
  int32_t SupportFingerPrint;            // 1 or 2
  int32_t OnlySingleDoorAuth, AsynAuth;  // 0 or 1
  struct {
    Bool Support;
    uint32_t MaxSpecialDaysSchedules, MaxTimePeriodsPerDay, MaxSpecialDayGroups, MaxDaysInSpecialDayGroup;
    uint8_t Reserved[128];
  } SpecialDaysSchedule;
  Bool SupportMultiUserMultiTypeAuth;
  int32_t SupportFastImport, SupportFastCheck;  // 0 or 1; -1 any other or missing
  Bool SupportCallLift;
  int32_t SupportLiftControlTypes[32];  // 1 local RS-485, 2 main door station, 3 lift control host
  int32_t LiftControlTypeNum;
  Bool SupportESD, SupportSpecialDaysAlwaysOpenOrClose;
  uint32_t SupportPersonCollection;
  Bool SupportSpecialDaysConfig, SupportSetDoorChannelSensorType, SupportAccessControlSnap;
  uint32_t CardSetFunction;
  Bool SupportSetRepeatCardEnterTime;
  uint8_t Reserved[1004];
};
static_assert(sizeof(CFG_CAP_ACCESSCONTROL) == 1356);

}  // namespace Quorin
