// What an alarm host does and who switched it: arming, services, sirens, messages to confirm.
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct AlarmOpenOutTimeSection {
  int32_t Action;
  Bool HasRealUTC;
  DateTimeEx UTC, RealUTC;
  uint8_t Reserved[128];
};
static_assert(sizeof(AlarmOpenOutTimeSection) == 208);
void Map(Fields f, AlarmOpenOutTimeSection& r);

struct AlarmServiceStart {
  int32_t Action;
  int32_t ServiceStatus;  // 0 to 4, -1 unknown
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx UTC, RealUTC;
  uint8_t Reserved2[128];
};
static_assert(sizeof(AlarmServiceStart) == 216);
void Map(Fields f, AlarmServiceStart& r);

struct AlarmDoubleDoor {
  int32_t Action;
  int32_t DoubleDoorStatus;  // 0 to 2, -1 unknown
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC, UTC;
  uint8_t Reserved2[128];
};
static_assert(sizeof(AlarmDoubleDoor) == 216);
void Map(Fields f, AlarmDoubleDoor& r);

struct WireLessDevPowerLoss : ActionIndexTimeHead {
  char Model[32], Name[32], SN[32], AreaName[32];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1148];
};
static_assert(sizeof(WireLessDevPowerLoss) == 1364);
void Map(Fields f, WireLessDevPowerLoss& r);

struct LeFunctionStatusSync {
  int32_t Action, Index;
  char Name[128];
  DateTimeEx UTC;
  int32_t Function;  // 1 white light, 2 siren, 3 lens mask, 4 additional light, 5 video log
  Bool Status;
  uint8_t Reserved[1024];
};
static_assert(sizeof(LeFunctionStatusSync) == 1204);
void Map(Fields f, LeFunctionStatusSync& r);

struct ArmState {
  int32_t Index, Action;
  uint8_t Reserved1[128];
  double PTS;
  DateTimeEx UTC;
  uint32_t EventID;
  int32_t Status;  // 1 delayed, 2 armed, 3 disarmed
  uint8_t Reserved2[4];
};
static_assert(sizeof(ArmState) == 192);
void Map(Fields f, ArmState& r);

struct AlarmAudioState {
  int32_t Index, Action;
  char Name[128];
  DateTimeEx UTC;
  uint32_t EventID, Channel;
  int32_t State;
  uint8_t Reserved[2048];
};
static_assert(sizeof(AlarmAudioState) == 2232);
void Map(Fields f, AlarmAudioState& r);

struct PublishInfoConfirm {
  int32_t Action;
  Bool HasRealUTC;
  DateTimeEx UTC, RealUTC;
  char DeviceIP[64], DeviceUserID[64], ReadInfoID[256][32];
  int32_t ReadInfoIDNum;
  uint8_t Reserved[508];
};
static_assert(sizeof(PublishInfoConfirm) == 8912);
void Map(Fields f, PublishInfoConfirm& r);

struct AlarmDefenseChange {
  int32_t Index, Action;
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  uint32_t EventID;
  int32_t DefenseStateNum;
  struct Area {
    int32_t State;  // 1 armed, 2 disarmed
    int32_t DefenseID;
    uint8_t Reserved[256];
  } DefenseState[10];
  int32_t SourceFlag;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[2044];
};
static_assert(sizeof(AlarmDefenseChange) == 4936);
void Map(Fields f, AlarmDefenseChange& r);

}  // namespace Quorin::Stream
