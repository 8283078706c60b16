// Tasks for smart locks, about the cards, passwords and fingerprints of a credential holder. The library has no request
// classes for these records; applications define their own classes (zqprotocolstack/request.h).
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct SmartLockCard {
  int32_t Type, Index;
  char CardNo[32];
  int32_t CardType;
  uint8_t Reserved[512];
};
static_assert(sizeof(SmartLockCard) == 556);
struct SmartLockPassword {
  int32_t Type, Index;
  char Password[32];
  uint32_t UseTime;  // the number of uses
  uint8_t Reserved[512];
};
static_assert(sizeof(SmartLockPassword) == 556);
struct SmartLockFingerprint {
  int32_t Type, Index, Length;
  uint32_t Reserved1;
  const uint8_t* Data;  // the caller's buffer, with `Length` bytes; null is not written
  uint8_t Reserved2[512];
};
static_assert(sizeof(SmartLockFingerprint) == 536);

struct SmartLockCredentialTask {
  uint32_t dwSize;
  char SN[32], CredentialHolder[16], Name[32];
  DateTime ValidDateStart, ValidDateEnd;
  uint8_t Reserved[512];
  int32_t CardInfoNum;
  SmartLockCard CardInfo[4];
  int32_t PwdInfoNum;
  SmartLockPassword PwdInfo[4];
  int32_t FPInfoNum;
  SmartLockFingerprint FPInfo[4];
  int32_t TaskID;
};
bool Map(Fields f, SmartLockCredentialTask& r);  // for writing only

struct SmartLockCredentialItem {
  uint32_t dwSize;
  char SN[32], CredentialHolder[16];
  int32_t Type, Index, TaskID;
};
void Map(Fields f, SmartLockCredentialItem& r);

}  // namespace Quorin
