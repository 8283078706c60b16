// The record sets of intercom devices about calls: a log, the state of each user, and contacts.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

class Fields;

// Record set 9, "VideoTalkLog". Search condition: VideoTalkLogCondition.
struct VideoTalkLogInfo {
  uint32_t dwSize;
  int32_t RecNo;
  DateTime CreateTime;  // in UTC when read, in local time when written
  int32_t CallType;     // 1 incoming, 2 outgoing
  int32_t EndState;     // 1 missed, 2 received
  char PeerNumber[64];
  int32_t PeerType;  // 1 VTO, 2 VTH, 3 VTS
  char LocalNumber[64];
  int32_t TalkTime, MessageTime;
  char PicturePath[128];
  int32_t OfflineCall;           // 0 or 1, 255 any other, -1 if missing
  DateTimeEx CreateTimeRealUTC;  // in UTC; only read, not written
};
static_assert(sizeof(VideoTalkLogInfo) == 348);
void Map(Fields f, VideoTalkLogInfo& r);

// Record set 10, "RegistarUserState". Search condition: RegistarUserStateCondition.
struct RegistarUserStateInfo {
  uint32_t dwSize;
  int32_t RecNo;
  DateTime CreateTime;  // in UTC when read, in local time when written
  char UserID[32];
  int32_t Online;
  char Address[64];
  int32_t Port;
  int32_t VideoTalkState;  // 1 idle, 2 calling, 3 ringing, 4 previewing, 5 leaving a message, 6 talking
  DateTime OnlineTime, OfflineTime;
  int32_t DevType;       // 1 digital VTH, 2 analog VTH, 3 digital VTO, 4 analog VTO
  int32_t SupportLock;   // 1 yes, 2 no
  int32_t MonitorState;  // 0 to 2; 3 any other or missing
};
static_assert(sizeof(RegistarUserStateInfo) == 200);
void Map(Fields f, RegistarUserStateInfo& r);

// Record set 11, "VideoTalkContact". Search condition: VideoTalkContactCondition.
struct VideoTalkContactInfo {
  uint32_t dwSize;
  int32_t RecNo;
  DateTime CreateTime;  // in UTC when read, in local time when written
  char FirstName[32], FamilyName[32], VTShortNumber[16], VTMiddleNumber[32], VTLongNumber[64], VTNetAddress[40];
  char VTOPosition[64];
  int32_t VTSlaveBindMode;  // the number in the JSON (0 or 1) plus 1; 0 any other
  char Reserved1[32], Reserved2[32];
  char VTSlaveAddress[64], Nickname[64], Notes[64];
  int32_t Type;          // 1 VTH, 2 VTO, 3 VTS
  int32_t RegisterType;  // 1 public, 2 local
  char VTHPassword[64], VTOBuilding[64], VTOUnit[64], GroupNumber[64];
  int32_t VTSlaveId, VTSlavePort;
  int32_t MemberNamesNum;
  char MemberNames[10][15];
  uint32_t Reserved3;
  // Reading sets this flag if the JSON has "Nickname". The caller sets it after changing NicknameEx, and clears it
  // after changing Nickname.
  Bool UseNicknameEx;
  char NicknameEx[256];
};
static_assert(sizeof(VideoTalkContactInfo) == 1264);
void Map(Fields f, VideoTalkContactInfo& r);

}  // namespace Quorin
