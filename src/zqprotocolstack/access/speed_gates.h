// Speed gates: the settings of their main boards, what they support, their states and counters.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_ASG_VOICE_INFO {
  uint32_t DirectionIndication;
  int32_t VoiceID;  // 0 to 18; -1 any other or missing
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_ASG_VOICE_INFO) == 520);

// PassMode, DirectionAfterPowerOff, WorkMode, StartUpMode, GateType and ChannelWidth are -1 if the device sends no
// value or an unknown one. These six members are not written if they are -1, and GateType isn't written if it is 22.
struct NET_ASG_MAINBOARD_CONFIG {
  uint32_t dwSize;
  int32_t VoiceCount;
  NET_ASG_VOICE_INFO Voices[16];
  int32_t PassMode;
  uint32_t OpenDoorSpeed, PassTimeOut, CloseDelayTime, SecurityLevel;
  Bool SecondOpenEnable;
  uint32_t SecondOpenTimeSec;
  Bool MemoryModeEnable;
  uint32_t VolumeLevel;
  int32_t DirectionAfterPowerOff, WorkMode;
  uint32_t WorkModeTimeSec;
  int32_t StartUpMode, MasterWingAngleAdjust, SlaveWingAngleAdjust, GateType, ChannelWidth;
  uint32_t GateMaterial, MemoryModeTimeSec, ChannelHeight, MaxDoorSpeed, CloseDoorSpeed, FreeOpenIrLogic;
  uint32_t MaxConfigSafeLv;
  uint8_t Reserved[996];
};
static_assert(sizeof(NET_ASG_MAINBOARD_CONFIG) == 9420);
void Map(Fields f, NET_ASG_MAINBOARD_CONFIG& r);

struct NET_IN_ASG_CLEAR_STATISTICS {
  uint32_t dwSize;
  Bool ClearPassNum;
};
static_assert(sizeof(NET_IN_ASG_CLEAR_STATISTICS) == 8);
void Map(Fields f, NET_IN_ASG_CLEAR_STATISTICS& r);

struct NET_OUT_ASG_CONFIG_CAPS {
  uint32_t dwSize;
  Bool SupportVoiceList, SupportPassMode, SupportOpenDoorSpeed, SupportCloseDoorSpeed, SupportPassTimeOut;
  Bool SupportCloseDelayTime, SupportSecurityLevel, SupportSecondOpenEnable, SupportSecondOpenTimeSec;
  Bool SupportMemoryModeEnable, SupportVolumeLevel, SupportDirectionAfterPowerOff, SupportWorkMode;
  Bool SupportWorkModeTimeSec, SupportStartUpMode, SupportMasterWingAngleAdjust, SupportSlaveWingAngleAdjust;
  Bool SupportGateType, SupportChannelWidth, SupportGateMaterial;
};
static_assert(sizeof(NET_OUT_ASG_CONFIG_CAPS) == 84);
void Map(Fields f, NET_OUT_ASG_CONFIG_CAPS& r);

struct NET_OUT_ASG_GATE_RUN_VAR {
  uint32_t dwSize;
  int32_t DoorState;  // -1 if missing
  Bool NOPassModeEn;
  uint32_t MotorRunCount, InPassNum, OutPassNum, AbnormalMotorRunCount;
};
static_assert(sizeof(NET_OUT_ASG_GATE_RUN_VAR) == 28);
void Map(Fields f, NET_OUT_ASG_GATE_RUN_VAR& r);

struct CASGManagerGetConfig : Request<"ASGManager.getConfig", NoRecord, NET_ASG_MAINBOARD_CONFIG> {};
struct CASGManagerSetConfig : Request<"ASGManager.setConfig", NET_ASG_MAINBOARD_CONFIG> {};
struct CASGManagerClearStatistics : Request<"ASGManager.clearStatistics", NET_IN_ASG_CLEAR_STATISTICS> {};
struct CASGManagerGetConfigCaps : Request<"ASGManager.getConfigCaps", NoRecord, NET_OUT_ASG_CONFIG_CAPS> {};
struct CReqGetGateRunVar : Request<"ASGManager.getGateRunVar", NoRecord, NET_OUT_ASG_GATE_RUN_VAR> {};

}  // namespace Quorin
