// The devices of an intercom, and the settings of its calls, such as ringing, answering and forwarding.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct CFG_DEV_LIST_DEVICE_INFO {
  char szDevType[128], szDevName[128], szIP[256];
  int32_t nPort;
  char szUserName[64], szPassWord[64], szDevID[128], szParentID[128];
};
static_assert(sizeof(CFG_DEV_LIST_DEVICE_INFO) == 900);

struct CFG_DEV_LIST_INFO {             // "DevList"
  CFG_DEV_LIST_DEVICE_INFO* pstuDevs;  // the caller's array, with `nMaxDevNum` elements
  // Capacity of pstuDevs, set by the caller. Writing includes devices that the caller has added after the first
  // nRetDevNum.
  int32_t nMaxDevNum;
  int32_t nRetDevNum;  // how many devices the reply has, even if pstuDevs is too small for them
};
static_assert(sizeof(CFG_DEV_LIST_INFO) == 16);

struct CFG_VT_TIME_LIMIT_INFO {
  int32_t nMaxRingingTime, nMaxConnectingTime;
  uint32_t nMaxLeaveWordTime;
};
static_assert(sizeof(CFG_VT_TIME_LIMIT_INFO) == 12);

struct CFG_VIDEO_TALK_PHONE_GENERAL_INFO {  // "VideoTalkPhoneGeneral"
  char szRingFile[260];
  int32_t nRingVolume, nTalkVolume;
  DateTimeSized stuDisableRingStartTime, stuDisableRingEndTime;
  CFG_VT_TIME_LIMIT_INFO stuTimeLimit[3];
  int32_t nMaxMonitorTime, nMaxRecordTime;
  Bool bSnapEnable, bRingSoundEnable;
  char szVthRingFile[128];
  uint32_t nVthRingVolume;
  Bool bLeaveMsgSoundEnable, bSilenceEnable;
  uint32_t nMaxMonitorIPCTime, nReviseTime;
  Bool bTalkRecordUpload;
  uint32_t nSnapShotCount;
  Bool bRemoteControl, bLeaveMessageEnable, bLeaveMessageUpload, bLocalVideoEnable, bPublishInfoOverlayingEnable;
};
static_assert(sizeof(CFG_VIDEO_TALK_PHONE_GENERAL_INFO) == 552);

struct CFG_VT_AUTO_ANSWER_INFO {
  Bool bEnable;
  CountOrNone nInviteNumberListNum;
  char szInviteNumberList[16][16];
};
static_assert(sizeof(CFG_VT_AUTO_ANSWER_INFO) == 264);

struct CFG_VIDEO_TALK_PHONE_BASIC_INFO {  // "VideoTalkPhoneBasic"
  Bool bAlarmOutputEnable, bNoAnswerTransferPlatformEnable, bEachCallEnable;
  CFG_VT_AUTO_ANSWER_INFO stuAutoAnswer;
  Bool bVTOCallSoundEnable;
  char szVTOCallSound[128];
  Bool bEnableCall;
};
static_assert(sizeof(CFG_VIDEO_TALK_PHONE_BASIC_INFO) == 412);

struct CallForwardConfig {
  Bool AlwaysForwardEnable;
  char AlwaysForwardNumber[32];
  Bool BusyForwardEnable;
  char BusyForwardNumber[32];
  Bool NoAnswerForwardEnable;
  char NoAnswerForwardNumber[32];
};
static_assert(sizeof(CallForwardConfig) == 108);

struct VTOCallInfoConfig {
  char MainVtoIP[256];
  Bool GroupCallEnable;
  char ManagerNumber[32], UrgentNumber[32];
  TimeSection CallVTSEnable;
  int32_t MaxExtensionIndex;
  int32_t RoomRule;  // room numbers: 1 in series, 2 not in series
  Bool MulticastEnable;
};
static_assert(sizeof(VTOCallInfoConfig) == 364);

}  // namespace Quorin
