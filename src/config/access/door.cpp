#include "config/access/door.h"

#include <algorithm>

#include "Mapping/times.h"
#include "config/command.h"

namespace Quorin {

constexpr Names DoorStateNames =
    Names("Normal,CloseAlways,OpenAlways,NoPersonNC,NoPersonNO").readUnknownAs(5).omitUnnamed();

template <class Door> static void MapOutDoorMethod(Fields f, Door& r) {
  if (f.reading()) {
    r.bHasOutDoorMethodEnable = r.bHasOutDoorMethodEnable || f.has("OutDoorMethodEnable");
    f.ifPresent("OutDoorMethodEnable", r.bOutDoorMethodEnable);
    if (f.has("OutDoorMethod")) f.plusOne("OutDoorMethod", r.emOutDoorMethod);
  } else if (r.bHasOutDoorMethodEnable) {
    f("OutDoorMethodEnable", r.bOutDoorMethodEnable);
    f.plusOne("OutDoorMethod", r.emOutDoorMethod);
  }
}

static void Map(Fields f, CFG_DOOR_TIME_SECTION_INFO& r) {
  MapTimeRange(f["TimeSection"], r.nBeginHour, r.nBeginMinute, r.nBeginSecond, r.nEndHour, r.nEndMinute, r.nEndSecond);
  if (f.has("Method")) f.plusOne("Method", r.emMethod, 126);
  MapOutDoorMethod(f, r);
}

static void MapFirstEnter(Fields f, CFG_ACCESS_CONTROL_INFO& r) {
  f("Enable", r.bFirstEnterEnable);
  f("Status", r.emFirstEnterStatus, Names("KeepOpen,Normal").from(1).orUnchanged());
  f("Time", r.nFirstEnterTime);
  if (f.reading() || !r.bSkipFirstEnterHolidayScheduleID) f("HolidayScheduleID", r.nFirstEnterHolidayScheduleID);
}

static void MapAutoRemoteCheck(Fields f, CFG_ACCESS_CONTROL_INFO& r) {
  f("Enable", r.bAutoRemoteCheckEnable);
  f("Time", r.nAutoRemoteCheckTime);
  if (f.reading() || !r.bSkipAutoRemoteCheckHolidayScheduleID)
    f("HolidayScheduleID", r.nAutoRemoteCheckHolidayScheduleID);
}

static void Map(Fields f, CFG_ACCESS_CONTROL_INFO& r) {
  f("Name", r.szName);
  f.ifPresent("State", r.emState, DoorStateNames);
  f.ifPresent("Mode", r.emMode, AnyCase("HandProtected,SafeRoom,Other").orMinusOne());
  f.ifPresent("EnableMode", r.nEnableMode);
  f.ifPresent("SnapshotEnable", r.bSnapshotEnable);
  if (f.has("Method", r.bHasMethod)) f.plusOne("Method", r.emMethod, 126);
  f("UnlockHoldInterval", r.nUnlockHoldInterval, r.bHasUnlockHoldInterval);
  f("CloseTimeout", r.nCloseTimeout, r.bHasCloseTimeout);
  f("OpenAlwaysTime", r.nOpenAlwaysTime, r.bHasOpenAlwaysTime);
  f("CloseAlwaysTime", r.nCloseAlwaysTime, r.bHasCloseAlwaysTime);
  f("HolidayTime", r.nHolidayTime, r.bHasHolidayTime);
  f("BreakInAlarmEnable", r.bBreakInAlarmEnable, r.bHasBreakInAlarmEnable);
  f("RepeatEnterAlarm", r.bRepeatEnterAlarm, r.bHasRepeatEnterAlarm);
  f("DoorNotClosedAlarmEnable", r.bDoorNotClosedAlarmEnable, r.bHasDoorNotClosedAlarmEnable);
  f("DuressAlarmEnable", r.bDuressAlarmEnable, r.bHasDuressAlarmEnable);
  if (f.reading()) r.bHasTimeSchedule = f.has("TimeSchedule") && f["TimeSchedule"].isArray();
  if (r.bHasTimeSchedule) f.all("TimeSchedule", r.stuTimeSchedule);
  f("SensorEnable", r.bSensorEnable, r.bHasSensorEnable);
  if (f.has("FirstEnter", r.bHasFirstEnter)) MapFirstEnter(f["FirstEnter"], r);
  f("RemoteCheck", r.bRemoteCheck, r.bHasRemoteCheck);
  if (f.has("RemoteDetail", r.bHasRemoteDetail)) {
    f["RemoteDetail"]("TimeOut", r.nRemoteDetailTimeOut);
    f["RemoteDetail"]("TimeOutDoorStatus", r.emRemoteDetailTimeOutDoorStatus, AnyCase("Close,Open").writeUnnamedAs(0));
  }
  if (f.has("Handicap", r.bHasHandicap)) {
    f["Handicap"]("UnlockHoldInterval", r.nHandicapUnlockHoldInterval);
    f["Handicap"]("CloseTimeout", r.nHandicapCloseTimeout);
  }
  f("CloseCheckSensor", r.bCloseCheckSensor, r.bHasCloseCheckSensor);
  if (f.has("AutoRemoteCheck", r.bHasAutoRemoteCheck)) MapAutoRemoteCheck(f["AutoRemoteCheck"], r);
  f.ifPresent("LocalControlEnable", r.bLocalControlEnable);
  f.ifPresent("RemoteControlEnable", r.bRemoteControlEnable);
  if (f.has("SensorDetect")) {
    f["SensorDetect"]("SensorDelay", r.nSensorDelay);
    f["SensorDetect"]("HumanStatusSensitivity", r.nHumanStatusSensitivity);
    f["SensorDetect"]("DetectSensitivity", r.nDetectSensitivity);
  }
  f.ifPresent("LockTongueEnable", r.bLockTongueEnable);
  f.ifPresent("ABLockRoute", r.nABLockRoute);
  f.ifPresent("DoorNotClosedReaderAlarmTime", r.nDoorNotClosedReaderAlarmTime);
  f.strict("Enable", r.bEnable);
  f.strict("SN", r.szSN);
  f("CloseDuration", r.nCloseDuration);
  f("UnlockReloadInterval", r.nUnlockReloadInterval);
  f("AccessProtocol", r.emAccessProtocol, ",Local,Tarvo,Remote,Private");
  f.inRange("ProtocolType", r.emProtocolType, 0, 3, -1);
  if (f.has("AccessControlUDP")) {
    f["AccessControlUDP"].strict("Address", r.szUDPAddress);
    f["AccessControlUDP"]("Port", r.nUDPPort);
  }
  f("EntranceLockChannel", r.nEntranceLockChannel);
  f.strict("SnapshotUpload", r.bSnapshotUpload);
  f("SnapUploadPos", r.nSnapUploadPos);
  f("CustomPasswordEnable", r.bCustomPasswordEnable);
  f("RepeatEnterTime", r.nRepeatEnterTime);
  f("CardNoConvert", r.nCardNoConvert);
  f("MaliciousAccessControlEnable", r.bMaliciousAccessControlEnable);
  f("FakeLockedAlarmEnable", r.bFakeLockedAlarmEnable);
  if (f.reading() || uint32_t(r.emReadCardState) < 2) f.inRange("ReadCardState", r.emReadCardState, 0, 1, -1);
  f("HelmetEnable", r.bHelmetEnable);
  f("SpecialDaysOpenAlwaysTime", r.nSpecialDaysOpenAlwaysTime, r.bHasSpecialDaysOpenAlwaysTime);
  f("SpecialDaysCloseAlwaysTime", r.nSpecialDaysCloseAlwaysTime, r.bHasSpecialDaysCloseAlwaysTime);
  f("SpecialDaysAuthenticationTime", r.nSpecialDaysAuthenticationTime, r.bHasSpecialDaysAuthenticationTime);
  f("OpenDoorGroupTimeOut", r.nOpenDoorGroupTimeOut, r.bHasOpenDoorGroupTimeOut);
  f("DoorNotClosedReaderAlarmType", r.nDoorNotClosedReaderAlarmType, r.bHasDoorNotClosedReaderAlarmType);
  if (f.has("SensorType")) f.plusOne("SensorType", r.emSensorType);
  if (f.has("CardStoreFormat")) f.plusOne("CardStoreFormat", r.emCardStoreFormat);
  MapOutDoorMethod(f, r);
  f.ifPresent("RepeatCardEnterTime", r.nRepeatCardEnterTime);
}

extern const Rows<Command> DoorCommands = {
    Row<CFG_ACCESS_CONTROL_INFO>("AccessControl",
                                 {.clears = ParseRules::Nothing, .ifOtherType = ParseRules::SucceedsWithoutLength},
                                 ArrayUnlessExact(NullForShort)),
};

}  // namespace Quorin
