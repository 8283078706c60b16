// Alarms of intercoms and phones, such as calls, door bells, SIP registrations and conflicts.
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct Invite {
  uint32_t dwSize;
  int32_t Caller;  // 1 platform, 2 leader, 3 security
  DateTime UTC;
  char CallID[64];
  int32_t Level;
  char Address[128];
  int32_t Port;
  int32_t ProtocolType;  // 1 HIKVISION
  char UserName[128], Password[128];
  uint8_t Reserved[1024];
  Bool HasRealUTC;
  DateTimeEx RealUTC;
};
static_assert(sizeof(Invite) == 1556);

struct VTSCallingState {
  char Name[128];
  int32_t Index, Action;
  double PTS;
  DateTimeEx Time;  // in UTC
  int32_t State;    // 1 answer, 2 hang up, 3 missed
  char DevID[32], DevIP[64];
  uint8_t Reserved[896];
};
static_assert(sizeof(VTSCallingState) == 1176);

struct Hangup {
  uint32_t dwSize;
  DateTime UTC;
  char RoomNo[128];
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  char Caller[32];
};
static_assert(sizeof(Hangup) == 228);

struct IgnoreInvite {
  uint32_t dwSize;
  DateTimeEx UTC;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
};
static_assert(sizeof(IgnoreInvite) == 80);

struct TelephoneCheck {
  uint8_t Reserved[4];
  int32_t Action;  // 1 come in, 2 come out
  char Telephone[32];
};
static_assert(sizeof(TelephoneCheck) == 40);

struct VTStateUpdate {
  int32_t Index;
  DateTime UTC;
  int32_t State;  // 1 busy, 2 idle
  char LongNumber[24];
  uint8_t Reserved[1024];
};
static_assert(sizeof(VTStateUpdate) == 1080);

struct CallNoAnswered {
  DateTimeEx UTC;
  char CallID[64];
  int32_t Action, Index;
  uint8_t Reserved[1016];
};
static_assert(sizeof(CallNoAnswered) == 1124);

struct DoorBell {
  int32_t Index;
  DateTimeEx UTC;
  char Name[16], SN[64];
  uint8_t Reserved[512];
};
static_assert(sizeof(DoorBell) == 632);

struct VideoTalkPath {
  int32_t Action, Index;
  double PTS;
  DateTimeEx UTC;
  char SrcDevID[128], DstDevID[128];
  uint8_t Reserved[1028];
};
static_assert(sizeof(VideoTalkPath) == 1336);

struct VTHConflict {
  int32_t Action;
  uint32_t EventID;
  double PTS;
  DateTimeEx UTC;
  int32_t ConflictInfoNum;
  struct Slave {
    char SlaveMac[32];
    int32_t SlaveId, SlavePort;
    uint8_t Reserved[64];
  } ConflictInfo[16];
  char VTNCNum[32], VTHNum[32];
  uint8_t Reserved[512];
};
static_assert(sizeof(VTHConflict) == 2296);

struct CancelCall {
  DateTimeEx UTC;
  char CallID[32];
};
static_assert(sizeof(CancelCall) == 68);

struct VideoTalk : IndexActionPtsHead {
  uint32_t LocalID, RemoteID;
  int32_t Type;  // 1 call, 2 ring, 3 answer, 4 hang up
  DateTime Time;
  uint8_t Reserved1[12];
  char IP[40];
  uint8_t Reserved2[512];
};
static_assert(sizeof(VideoTalk) == 656);

struct SIPRegisterResult : IndexActionTimeHead {
  Bool Success;
  char Date[32];
  struct {
    char ID[32], IpAddr[32];
    uint32_t Port;
    Bool Online;
    char DevType[32], VtoType[32], UserAgent[32], GroupNbr[32];
  } User;
  uint8_t Reserved[1536];
};
static_assert(sizeof(SIPRegisterResult) == 1816);

struct PhoneCalling {
  uint32_t dwSize;
  int32_t Index, Action;
  DateTimeEx UTC;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  char NetcardName[16], Phonenum[32];
};
static_assert(sizeof(PhoneCalling) == 1160);

using InviteTimeout = PlainAlarm;

}  // namespace Quorin::Stream
