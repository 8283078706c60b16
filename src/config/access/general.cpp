#include "config/access/general.h"

#include <algorithm>

#include "Utils/log.h"
#include "config/command.h"

namespace Quorin {

static void Map(Fields f, CFG_ACCESS_SOUND_INFO& r) {
  f.ifPresent("OpenDoor", r.szOpenDoor);
  f.ifPresent("CloseDoor", r.szCloseDoor);
  f.ifPresent("InUsed", r.szInUsed);
  f.ifPresent("NotInUsed", r.szNotInUsed);
  f.ifPresent("NotClosed", r.szNotClosed);
  f.ifPresent("Waiting", r.szWaiting);
}

template <class Lock> static void MapDoorGroups(Fields f, Lock& r) {
  if (f.reading()) r.nDoorGroupCount = int32_t(std::min(f.size(), 8u));
  for (uint32_t i = 0; i < std::min(uint32_t(r.nDoorGroupCount), 8u); ++i)
    if (f.writing() || f[int(i)].isArray()) f[int(i)].list(r.stuDoorGroups[i].nDoors, r.stuDoorGroups[i].nDoorCount);
}

static bool MapABLock(Fields f, CFG_ACCESS_CONTROL_GENERAL_INFO& r) {
  const Fields doors = f["Doors"];
  if (f.writing()) {
    doors.createList();
    if (!r.bABLockInfoEx) {
      f("Enable", r.stuABLock.bEnable);
      MapDoorGroups(doors, r.stuABLock);
    } else if (r.pstuABLockInfoEx) {
      f("Enable", r.pstuABLockInfoEx->bEnable);
      MapDoorGroups(doors, *r.pstuABLockInfoEx);
    } else {
      LOG(LogInfo, "pstuChnName->pstuABLockInfoEx is NULL");
      return false;
    }
    return true;
  }
  f.ifPresent("Enable", r.stuABLock.bEnable);
  if (!doors.isArray()) return true;
  MapDoorGroups(doors, r.stuABLock);
  if (r.pstuABLockInfoEx) {
    r.bABLockInfoEx = true;
    f("Enable", r.pstuABLockInfoEx->bEnable);
    MapDoorGroups(doors, *r.pstuABLockInfoEx);
  } else {
    LOG(LogInfo, "New pstuABLockInfoEx Failed");
  }
  return true;
}

static void Map(Fields f, CFG_ACCESS_CONTROL_ASG_INFO& r) {
  f.inRange("PassMode", r.emPassMode, 0, 8, -1);
  f("OpenDoorSpeed", r.nOpenDoorSpeed);
  f("PassTimeOut", r.nPassTimeOut);
  f("CloseDelayTime", r.nCloseDelayTime);
  f("SecurityLevel", r.nSecurityLevel);
  f("SecondOpenEnable", r.bSecondOpenEnable);
  f.ifPresent("SecondOpenTimeSec", r.nSecondOpenTimeSec);
  f("MemoryModeEnable", r.bMemoryModeEnable);
  f.ifPresent("MemoryModeTimeSec", r.nMemoryModeTimeSec);
  f.inRange("CollisionMode", r.emCollisionMode, 0, 2, -1);
  f("VolumeLevel", r.nVolumeLevel);
  f.inRange("DirectionAfterPowerOff", r.emDirectionAfterPowerOff, 0, 1, -1);
  f.inRange("WorkMode", r.emWorkMode, 0, 1, -1);
  if (f.reading() || r.emWorkMode >= 0) f.ifPresent("WorkModeTimeSec", r.nWorkModeTimeSec);
  f.inRange("StartUpMode", r.emStartUpMode, 0, 2, -1);
  f("MasterWingAngleAdjust", r.nMasterWingAngleAdjust);
  f("SlaveWingAngleAdjust", r.nSlaveWingAngleAdjust);
  f.inRange("GateType", r.emGateType, 0, 22, -1);
  f.inRange("ChannelWidth", r.emChannelWidth, 0, 9, -1);
  f("ClearPassNum", r.bClearPassNum);
}

static void Map(Fields f, CFG_ACCESS_VOICE_ITEM_INFO& r) {
  f("VoiceID", r.nVoiceID, -1);
  if (f.has("AsgSetVoiceDirection")) f.plusOne("AsgSetVoiceDirection", r.emAsgSetVoiceDirection);
  f("VoiceName", r.szVoiceName);
  f("FileName", r.szFileName);
}

static void Map(Fields f, CFG_ACCESS_VOICE_INFO& r) {
  if (f.writing() && !r.nVoiceCount) return;
  f("CurrentVoiceID", r.nCurrentVoiceID);
  f("VoiceList", r.stuVoiceList, r.nVoiceCount);
}

static bool Map(Fields f, CFG_ACCESS_CONTROL_GENERAL_INFO& r) {
  if (f.reading()) r.emAccessProperty = 0;
  f("AccessProperty", r.emAccessProperty, AnyCase("bidirect,unidirect").from(1).omitUnnamed(), r.bHasAccessProperty);
  f.ifPresent("Sound", r.stuSound);
  f.ifPresent("UnlockReloadInterval", r.nUnlockReloadInterval);
  f.ifPresent("UnlockHoldInterval", r.nUnlockHoldInterval);
  f("ProjectPassword", r.szProjectPassword, r.bHasProjectPassword);
  if (f.has("ABLock", r.bHasABLock) && !MapABLock(f["ABLock"], r)) return false;
  f("DuressEnable", r.bDuressEnable);
  if (f.reading() || r.bDuressEnable) f("DuressPassword", r.szDuressPassword);
  f("CustomPasswordEnable", r.bCustomPasswordEnable);
  if (f.reading() || !r.bCustomPasswordEnable) f("CommonPassword", r.szCommonPassword);
  f("PeakTimeSection", r.nPeakTimeSection);
  f("PeakState", r.bPeakState);
  f("FloorOffset", r.nFloorOffset);
  if (f.reading()) r.nRemoteAuthTimeOut = 5;
  f.ifPresent("RemoteAuthTimeOut", r.nRemoteAuthTimeOut);
  f.ifPresent("PublicFloor", r.byPublicFloor, r.nPublicFloorCount);
  f.ifPresent("AccessControlASG", r.stuAccessControlASG);
  f.ifPresent("AccessVoice", r.stuAccessVoice);
  f.inRange("SensorType", r.emSensorType, 0, 1, -1);
  f("ButtonExitEnable", r.bButtonExitEnable);
  f("CustomMethodEnable", r.bCustomMethodEnable);
  f("Method", r.nMethod, -1);
  f("CheckSensorBeforeLock", r.bCheckSensorBeforeLock);
  f("UnlockRecordUpload", r.bUnlockRecordUpload);
  f("CheckSensorTime", r.nCheckSensorTime);
  f("SendCardPassword", r.szSendCardPassword);
  f("RecordEnable", r.bRecordEnable);
  f("CallLiftEnable", r.bCallLiftEnable);
  f("CallLiftType", r.szCallLiftType);
  f("SnapshotUpload", r.bSnapshotUpload);
  f("AutoSnapshot", r.bAutoSnapshot);
  f("OpenDoorCommand", r.szOpenDoorCommand);
  f("OpenDoorSecondCommand", r.szOpenDoorSecondCommand);
  f("AccessProtocol", r.emAccessProtocol, ",Local,Tarvo,Remote,Private");
  f("AccessProtocolSecond", r.emAccessProtocolSecond, ",Local,Private");
  f("EntranceLockChannel", r.nEntranceLockChannel);
  f.orNull("UnlockRecordType", r.emUnlockRecordType, r.nUnlockRecordTypeCount, UnlockRecordTypeNames);
  f["ICKey"]("Enable", r.bICKeyEnable);
  f["ICKey"].orNull("Value", r.szICKey, r.nICKeyCount);
  return true;
}

extern const Rows<Command> AccessGeneralCommands = {
    Row<CFG_ACCESS_CONTROL_GENERAL_INFO>(
        "AccessControlGeneral",
        {.clears = ParseRules::Nothing, .ifOtherType = ParseRules::ReadsAnyway, .mayBeArray = false}, UnclearedText),
};

}  // namespace Quorin
