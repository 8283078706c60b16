// The settings that apply to all doors of an access controller.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct CFG_ACCESS_SOUND_INFO {  // names of the sound files for each occasion
  char szOpenDoor[256], szCloseDoor[256], szInUsed[256], szNotInUsed[256], szNotClosed[256], szWaiting[256];
};

// A group of doors of which only one can be open at a time.
struct CFG_AB_LOCK_DOOR_GROUP_INFO {
  int32_t nDoorCount, nDoors[8];
};
struct CFG_AB_LOCK_INFO {
  Bool bEnable;
  int32_t nDoorGroupCount;
  CFG_AB_LOCK_DOOR_GROUP_INFO stuDoorGroups[8];
};
struct CFG_AB_LOCK_DOOR_GROUP_INFO_EX {  // for up to 32 doors
  int32_t nDoorCount;
  uint32_t nDoors[32];
  uint8_t byReserved[68];
};
struct CFG_AB_LOCK_INFO_EX {
  Bool bEnable;
  int32_t nDoorGroupCount;
  CFG_AB_LOCK_DOOR_GROUP_INFO_EX stuDoorGroups[8];
};

struct CFG_ACCESS_CONTROL_ASG_INFO {  // settings of a turnstile; unchanged if the device sends none
  int32_t emPassMode;                 // 0 to 8; -1 any other or missing
  uint32_t nOpenDoorSpeed, nPassTimeOut, nCloseDelayTime, nSecurityLevel;
  Bool bSecondOpenEnable, bMemoryModeEnable;
  int32_t emCollisionMode;  // 0 to 2; -1 any other or missing
  uint32_t nVolumeLevel;
  int32_t emDirectionAfterPowerOff, emWorkMode;  // 0 or 1; -1 any other or missing
  int32_t emStartUpMode;                         // 0 to 2; -1 any other or missing
  int32_t nMasterWingAngleAdjust, nSlaveWingAngleAdjust;
  int32_t emGateType;      // 0 to 22; -1 any other or missing
  int32_t emChannelWidth;  // 0 to 9; -1 any other or missing
  uint32_t nSecondOpenTimeSec, nMemoryModeTimeSec;
  uint32_t nWorkModeTimeSec;  // not written if emWorkMode is -1
  Bool bClearPassNum;
  uint8_t byReserved[112];
};

struct CFG_ACCESS_VOICE_ITEM_INFO {
  int32_t nVoiceID;  // -1 if missing
  char szVoiceName[128], szFileName[128];
  int32_t emAsgSetVoiceDirection;  // the number in the JSON plus 1; unchanged if missing
  uint8_t byReserved[1020];
};
struct CFG_ACCESS_VOICE_INFO {
  uint32_t nCurrentVoiceID;  // not written if nVoiceCount is 0
  CFG_ACCESS_VOICE_ITEM_INFO stuVoiceList[16];
  int32_t nVoiceCount;
  uint8_t byReserved[1024];
};

struct CFG_ACCESS_CONTROL_GENERAL_INFO {  // "AccessControlGeneral"
  CFG_ACCESS_SOUND_INFO stuSound;
  int32_t nUnlockReloadInterval, nUnlockHoldInterval;
  Given bHasProjectPassword, bHasAccessProperty, bHasABLock;
  uint8_t byReserved1;
  char szProjectPassword[64];
  int32_t emAccessProperty;  // 1 passage in both directions, 2 in one direction
  CFG_AB_LOCK_INFO stuABLock;
  char szDuressPassword[64];  // only written if bDuressEnable is true
  Bool bDuressEnable, bCustomPasswordEnable;
  char szCommonPassword[64];  // only written if bCustomPasswordEnable is false
  uint32_t nPeakTimeSection;
  Bool bPeakState;
  uint32_t nRemoteAuthTimeOut;  // 5 if missing
  uint8_t byPublicFloor[64];
  int32_t nPublicFloorCount;
  CFG_ACCESS_CONTROL_ASG_INFO stuAccessControlASG;
  CFG_ACCESS_VOICE_INFO stuAccessVoice;
  int32_t emSensorType;  // 0 or 1; -1 any other or missing
  uint32_t nFloorOffset;
  Bool bButtonExitEnable, bCustomMethodEnable;
  int32_t nMethod;  // -1 if missing
  Bool bCheckSensorBeforeLock, bUnlockRecordUpload;
  uint32_t nCheckSensorTime;
  char szSendCardPassword[64];
  Bool bRecordEnable, bCallLiftEnable;
  char szCallLiftType[32];
  Bool bSnapshotUpload, bAutoSnapshot;
  char szOpenDoorCommand[32], szOpenDoorSecondCommand[32];
  int32_t emAccessProtocol;        // 1 local, 2 Tarvo, 3 remote, 4 private
  int32_t emAccessProtocolSecond;  // 1 local, 2 private
  uint32_t nEntranceLockChannel;
  int32_t nUnlockRecordTypeCount, emUnlockRecordType[32];  // codes of UnlockRecordTypeNames
  char szICKey[2][32];
  int32_t nICKeyCount;
  Bool bICKeyEnable;
  // If this flag is set, writing uses *pstuABLockInfoEx in place of stuABLock. Then the pointer must not be null.
  Given32 bABLockInfoEx;
  CFG_AB_LOCK_INFO_EX* pstuABLockInfoEx;  // the caller's record, or null
  uint8_t byReserved2[688];
};
static_assert(sizeof(CFG_ACCESS_CONTROL_GENERAL_INFO) == 25024);
inline constexpr Names UnlockRecordTypeNames =
    ",Password,Button,FingerPrint,QRCode,Card,Remote,BlueTooth,Face,DTMF,QRCodeEx,CustomPassword";

}  // namespace Quorin
