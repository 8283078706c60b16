// Logins that failed or look odd, other attacks, and the registration of intercoms.
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct LoginFailure : EventHeaderBlock {
  int32_t Error;
  char Name[128], Type[32], Address[40], MACInfo[64];
  int32_t AlarmType;  // 1 unauthorized access, 2 security breaches
  uint32_t TimeZone, DSTTune;
  uint8_t Reserved[1024];
};
static_assert(sizeof(LoginFailure) == 2412);
void Map(Fields f, LoginFailure& r);

struct SafetyAbnormal : IndexActionTimeHead {
  int32_t ExceptionType;
  char Address[64];
  DateTime AbnormalTime;
  char User[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(SafetyAbnormal) == 1288);
void Map(Fields f, SafetyAbnormal& r);

struct Abnormallogin : IndexActionTimeHead {
  uint32_t UTCMS;
  uint8_t Reserved[1024];
};
static_assert(sizeof(Abnormallogin) == 1072);
void Map(Fields f, Abnormallogin& r);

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
void Map(Fields f, SIPRegisterResult& r);

}  // namespace Quorin::Stream
