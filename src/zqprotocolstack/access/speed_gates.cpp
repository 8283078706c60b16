#include "zqprotocolstack/access/speed_gates.h"

namespace Quorin {

// Maps a mode from 0 to `last`. A negative mode is not written.
static void MapMode(Fields f, Json::Name key, int32_t& mode, int32_t last) {
  if (f.reading() || mode >= 0) f.inRange(key, mode, 0, last, -1);
}

static void Map(Fields f, NET_ASG_VOICE_INFO& r) {
  f("DirectionIndication", r.DirectionIndication);
  MapMode(f, "VoiceID", r.VoiceID, 18);
}

// Reads a type from 0 to 22, but writes only those up to 21.
static void MapGateType(Fields f, int32_t& type) {
  if (f.reading() || (type >= 0 && type <= 21)) f.inRange("GateType", type, 0, 22, -1);
}

void Map(Fields f, NET_ASG_MAINBOARD_CONFIG& r) {
  const Fields board = f["MainBoard"];
  board.orEmptyList("VoiceList", r.Voices, r.VoiceCount);
  board.inRange("PassMode", r.PassMode, 0, 8, -1);
  board("OpenDoorSpeed", r.OpenDoorSpeed);
  board("PassTimeOut", r.PassTimeOut);
  board("CloseDelayTime", r.CloseDelayTime);
  board("SecurityLevel", r.SecurityLevel);
  board("SecondOpenEnable", r.SecondOpenEnable);
  board("SecondOpenTimeSec", r.SecondOpenTimeSec);
  board("MemoryModeEnable", r.MemoryModeEnable);
  board("VolumeLevel", r.VolumeLevel);
  MapMode(board, "DirectionAfterPowerOff", r.DirectionAfterPowerOff, 1);
  MapMode(board, "WorkMode", r.WorkMode, 1);
  board("WorkModeTimeSec", r.WorkModeTimeSec);
  MapMode(board, "StartUpMode", r.StartUpMode, 2);
  board("MasterWingAngleAdjust", r.MasterWingAngleAdjust);
  board("SlaveWingAngleAdjust", r.SlaveWingAngleAdjust);
  MapGateType(board, r.GateType);
  MapMode(board, "ChannelWidth", r.ChannelWidth, 9);
  board("GateMaterial", r.GateMaterial);
  board("MemoryModeTimeSec", r.MemoryModeTimeSec);
  board("ChannelHeight", r.ChannelHeight);
  board("MaxDoorSpeed", r.MaxDoorSpeed);
  board("CloseDoorSpeed", r.CloseDoorSpeed);
  board("FreeOpenIrLogic", r.FreeOpenIrLogic);
  board("MaxConfigSafeLv", r.MaxConfigSafeLv);
}

void Map(Fields f, NET_IN_ASG_CLEAR_STATISTICS& r) { f("ClearPassNum", r.ClearPassNum); }

void Map(Fields f, NET_OUT_ASG_CONFIG_CAPS& r) {
  f("SupportVoiceList", r.SupportVoiceList);
  f("SupportPassMode", r.SupportPassMode);
  f("SupportOpenDoorSpeed", r.SupportOpenDoorSpeed);
  f("SupportCloseDoorSpeed", r.SupportCloseDoorSpeed);
  f("SupportPassTimeOut", r.SupportPassTimeOut);
  f("SupportCloseDelayTime", r.SupportCloseDelayTime);
  f("SupportSecurityLevel", r.SupportSecurityLevel);
  f("SupportSecondOpenEnable", r.SupportSecondOpenEnable);
  f("SupportSecondOpenTimeSec", r.SupportSecondOpenTimeSec);
  f("SupportMemoryModeEnable", r.SupportMemoryModeEnable);
  f("SupportVolumeLevel", r.SupportVolumeLevel);
  f("SupportDirectionAfterPowerOff", r.SupportDirectionAfterPowerOff);
  f("SupportWorkMode", r.SupportWorkMode);
  f("SupportWorkModeTimeSec", r.SupportWorkModeTimeSec);
  f("SupportStartUpMode", r.SupportStartUpMode);
  f("SupportMasterWingAngleAdjust", r.SupportMasterWingAngleAdjust);
  f("SupportSlaveWingAngleAdjust", r.SupportSlaveWingAngleAdjust);
  f("SupportGateType", r.SupportGateType);
  f("SupportChannelWidth", r.SupportChannelWidth);
  f("SupportGateMaterial", r.SupportGateMaterial);
}

void Map(Fields f, NET_OUT_ASG_GATE_RUN_VAR& r) {
  f("DoorState", r.DoorState, -1);
  f("NOPassModeEn", r.NOPassModeEn);
  f("MotorRunCount", r.MotorRunCount);
  f("InPassNum", r.InPassNum);
  f("OutPassNum", r.OutPassNum);
  f("AbnormalMotorRunCount", r.AbnormalMotorRunCount);
}

}  // namespace Quorin
