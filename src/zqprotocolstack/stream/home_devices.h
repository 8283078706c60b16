// Locks, door bells, intercoms and wireless devices of homes, and who uses them.
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct WireLessNotConnected : ActionTimeHead {
  uint8_t Reserved[1024];
};
static_assert(sizeof(WireLessNotConnected) == 1064);

struct UserIDDelete : ActionTimeHead {
  uint32_t Type;
  char SN[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(UserIDDelete) == 1100);

struct UserIDRegister : ActionTimeHead {
  char UserID[32];
  uint32_t Type;
  char SN[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(UserIDRegister) == 1132);

struct ReverseLock : ActionTimeHead {
  Bool Status;
  uint32_t LockType;
  char SN[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(ReverseLock) == 1104);

struct MaliciousAccessControl : ActionTimeHead {
  int32_t Method;  // 1 card, 2 password, 3 fingerprint
  char SN[32];
  int32_t Index;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  char UserID[64];
  uint8_t Reserved[908];
};
static_assert(sizeof(MaliciousAccessControl) == 1092);

struct AccessControlCardOperate {
  uint32_t dwSize;
  int32_t ActionType;  // 1 insert, 2 update, 3 remove
  char CardNo[32];
  int32_t Result;  // 0, 1, or 2 for another
  int32_t Index;
  char CredentialHolder[16];
  int32_t UserType;
  char SN[32];
  int32_t CardIndex, TaskID;
  int32_t ErrorCode;  // of a result of 0
};
static_assert(sizeof(AccessControlCardOperate) == 112);

struct AccessIdentify {
  DateTimeEx UTC;
  char VTOBuilding[8], VTOUnit[8];
  uint8_t Reserved[1024];
};
static_assert(sizeof(AccessIdentify) == 1076);

struct DoorBell {
  int32_t Index;
  DateTimeEx UTC;
  char Name[16], SN[64];
  uint8_t Reserved[512];
};
static_assert(sizeof(DoorBell) == 632);

struct LockBreak {
  int32_t Index;
  int32_t Stopped;  // 0 only when it starts
  DateTimeEx UTC;
  uint8_t Reserved[1024];
};
static_assert(sizeof(LockBreak) == 1068);

struct LockStatus : SizedIndexTimeHead {
  int32_t Status;  // 1 open, 2 close, 3 abnormal, 4 fake locked
};
static_assert(sizeof(LockStatus) == 36);

struct DoorNotClosedLongTime {
  int32_t Action;
  uint32_t EventID;
  double PTS;
  DateTimeEx UTC;
  int32_t Index;
  char Name[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DoorNotClosedLongTime) == 1208);

struct CallNoAnswered {
  DateTimeEx UTC;
  char CallID[64];
  int32_t Action, Index;
  uint8_t Reserved[1016];
};
static_assert(sizeof(CallNoAnswered) == 1124);

struct IgnoreInvite {
  uint32_t dwSize;
  DateTimeEx UTC;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
};
static_assert(sizeof(IgnoreInvite) == 80);

struct VTStateUpdate {
  int32_t Index;
  DateTime UTC;
  int32_t State;  // 1 busy, 2 idle
  char LongNumber[24];
  uint8_t Reserved[1024];
};
static_assert(sizeof(VTStateUpdate) == 1080);

struct WireLessDevFactoryReset {
  DateTimeEx UTC;
  char SN[64];
  uint8_t Reserved[512];
};
static_assert(sizeof(WireLessDevFactoryReset) == 612);

struct WireLessDevLowPower {
  int32_t LowPower;  // 0 no, 1 yes, 2 another
  DateTime UTC;
  uint32_t ID;
  int32_t Type;  // 1 remote control, 2 defence, 3 key board, 4 magnetomer, 5 alarm bell, 6 smart lock
  char SN[32];
  float Percent;
  int32_t Index;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2004];
};
static_assert(sizeof(WireLessDevLowPower) == 2124);

struct TelephoneCheck {
  uint8_t Reserved[4];
  int32_t Action;  // 1 come in, 2 come out
  char Telephone[32];
};
static_assert(sizeof(TelephoneCheck) == 40);

struct Cabinet : ActionTimeHead {
  int32_t Type;  // 1 open, 2 close
  char SerialNo[32];
  int32_t LinkChannelNum, LinkChannel[272];
};
static_assert(sizeof(Cabinet) == 1168);

struct RemoteControlStatus {
  DateTimeEx UTC;
  uint32_t ID;
  char Name[32], User[32];
  int32_t Mode;  // 1 normal, 2 polling
  uint8_t Reserved[1024];
};
static_assert(sizeof(RemoteControlStatus) == 1132);

// An alarm that has no name.
struct UserNotice {
  char User[128], Group[128], IP[40];
  uint8_t Reserved[512];
};
static_assert(sizeof(UserNotice) == 808);

struct Fingerprint : SizedIndexTimeHead {
  char ReaderID[32];
  int32_t PacketLength, PacketCount;
  char* Data;  // owned
  Bool CollectResult;
  char CardNo[32], UserID[32];
  int32_t ErrorCode;  // -1 unknown
  int32_t ImageLength;
  uint8_t Image[204800];
  uint8_t Reserved[4];
};
static_assert(sizeof(Fingerprint) == 204960);

}  // namespace Quorin::Stream
