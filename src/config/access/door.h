// The settings that an access controller has for each door.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

inline constexpr Names UnlockMethodNames = ",Card,Password,Fingerprint,C|P|F,Face";

struct CFG_DOOR_TIME_SECTION_INFO {
  int32_t nBeginHour, nBeginMinute, nBeginSecond, nEndHour, nEndMinute, nEndSecond;
  int32_t emMethod;                 // the number in the JSON (0 to 126) plus 1; 0 any other; unchanged if missing
  Given32 bHasOutDoorMethodEnable;  // if false, writing leaves out emOutDoorMethod, too
  Bool bOutDoorMethodEnable;
  int32_t emOutDoorMethod;  // the number in the JSON plus 1; unchanged if missing
  uint8_t byReserved[36];
};

struct CFG_ACCESS_CONTROL_INFO {  // "AccessControl"
  char szName[128];
  // 0 "Normal", 1 "CloseAlways", 2 "OpenAlways", 3 "NoPersonNC", 4 "NoPersonNO"; 5 any other name
  int32_t emState;
  int32_t emMode;  // 0 "HandProtected", 1 "SafeRoom", 2 "Other"; -1 any other name
  uint32_t nEnableMode;
  ExactBool bSnapshotEnable;
  Given bHasMethod, bHasUnlockHoldInterval, bHasCloseTimeout, bHasOpenAlwaysTime, bHasCloseAlwaysTime, bHasHolidayTime,
      bHasBreakInAlarmEnable, bHasRepeatEnterAlarm, bHasDoorNotClosedAlarmEnable, bHasDuressAlarmEnable,
      bHasTimeSchedule, bHasSensorEnable, bHasFirstEnter, bHasRemoteCheck, bHasRemoteDetail, bHasHandicap,
      bHasCloseCheckSensor, bHasAutoRemoteCheck, bHasSpecialDaysOpenAlwaysTime, bHasSpecialDaysCloseAlwaysTime;
  int32_t emMethod;  // the number in the JSON (0 to 126) plus 1; 0 any other; unchanged if missing
  int32_t nUnlockHoldInterval, nCloseTimeout, nOpenAlwaysTime, nCloseAlwaysTime, nHolidayTime;
  Bool bBreakInAlarmEnable, bRepeatEnterAlarm, bDoorNotClosedAlarmEnable, bDuressAlarmEnable;
  CFG_DOOR_TIME_SECTION_INFO stuTimeSchedule[7][4];
  Bool bSensorEnable;
  Bool bFirstEnterEnable;
  int32_t emFirstEnterStatus;  // 1 stays open, 2 normal
  int32_t nFirstEnterTime;
  Bool bRemoteCheck;
  int32_t nRemoteDetailTimeOut;
  int32_t emRemoteDetailTimeOutDoorStatus;  // 0 closed, 1 open
  int32_t nHandicapUnlockHoldInterval, nHandicapCloseTimeout;
  ExactBool bCloseCheckSensor;
  ExactBool bAutoRemoteCheckEnable;
  int32_t nAutoRemoteCheckTime;
  Bool bLocalControlEnable, bRemoteControlEnable;
  int32_t nSensorDelay, nHumanStatusSensitivity, nDetectSensitivity;
  Bool bLockTongueEnable;
  int32_t nABLockRoute, nDoorNotClosedReaderAlarmTime;
  Bool bEnable;
  char szSN[32];
  int32_t nCloseDuration, nUnlockReloadInterval;
  int32_t emAccessProtocol;  // 1 local, 2 Tarvo, 3 remote, 4 private
  int32_t emProtocolType;    // 0 to 3; -1 any other or missing
  char szUDPAddress[64];
  int32_t nUDPPort;
  uint32_t nEntranceLockChannel;
  Bool bSnapshotUpload;
  uint32_t nSnapUploadPos;
  Bool bCustomPasswordEnable;
  uint32_t nRepeatEnterTime, nCardNoConvert;
  Bool bMaliciousAccessControlEnable, bFakeLockedAlarmEnable;
  int32_t emReadCardState;  // 0 or 1; -1 any other or missing
  Bool bHelmetEnable;
  uint32_t nSpecialDaysOpenAlwaysTime, nSpecialDaysCloseAlwaysTime;
  int32_t emSensorType;  // the number in the JSON plus 1; unchanged if missing
  uint32_t nAutoRemoteCheckHolidayScheduleID;
  uint8_t byReserved1[60];
  Given32 bHasSpecialDaysAuthenticationTime;
  uint32_t nSpecialDaysAuthenticationTime;
  Given32 bHasOpenDoorGroupTimeOut;
  uint32_t nOpenDoorGroupTimeOut;
  uint32_t nFirstEnterHolidayScheduleID;
  uint8_t byReserved2[124];
  Given32 bHasDoorNotClosedReaderAlarmType;
  uint32_t nDoorNotClosedReaderAlarmType;
  // The caller sets these flags to leave out nAutoRemoteCheckHolidayScheduleID or nFirstEnterHolidayScheduleID when
  // writing.
  Bool bSkipAutoRemoteCheckHolidayScheduleID, bSkipFirstEnterHolidayScheduleID;
  Given32 bHasOutDoorMethodEnable;  // if false, writing leaves out emOutDoorMethod, too
  Bool bOutDoorMethodEnable;
  int32_t emOutDoorMethod, emCardStoreFormat;  // the number in the JSON plus 1; unchanged if missing
  uint32_t nRepeatCardEnterTime;
  uint8_t byReserved3[844];
};
static_assert(sizeof(CFG_ACCESS_CONTROL_INFO) == 3672);

}  // namespace Quorin
