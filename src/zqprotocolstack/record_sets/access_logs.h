// The logs of an access controller about payments, alarms, and doors that opened and closed.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/times.h"

namespace Quorin {

inline constexpr Names AccessAlarmNames =
    ",DoorNotClosed,BreakIn,RepeatEnter,Duress,AlarmLocal,ChassisIntruded,MaliciousAccessControl,"
    "AccessControlBlacklist,ModuleLost";

// Record set 29, "ConsumptionRec". Search condition: ConsumptionCondition.
struct ConsumptionRecord {
  uint32_t dwSize, RecNo, BlockId;
  DateTime CreateTime;  // as the device sends it when read, in local time when written
  char CardNo[16], CardName[128];
  int32_t CardType;  // 0 to 19; 0 if missing, -1 any other
  char UserID[12];
  int32_t Type;    // 1 entry, 2 exit
  int32_t Status;  // 0 or 1; 0 if missing, -1 any other
  int32_t Method;  // 1 to 48, 0 any other
  uint32_t Door;
  char ReaderID[32];
  uint32_t ErrorCode, Similarity;
  char SnapFaceURL[128];
  int32_t RecordType;  // 0 to 2; 0 if missing, -1 any other
  uint32_t ConsumptionAmount, RechargeAmount;
  char TransactionSerialNumber[128];
};
static_assert(sizeof(ConsumptionRecord) == 520);
void Map(Fields f, ConsumptionRecord& r);

// Record set 23, "AccessControlAlarmRecord". Search condition: AccessAlarmCondition.
struct AccessAlarmRecord {
  uint32_t dwSize;
  int32_t RecNo;
  char UserID[128];
  int32_t EventCode;  // code of AccessAlarmNames
  int32_t DevAddrs, IndexNum;
  int32_t Method;  // 1 password, 2 fingerprint, 3 card
  DateTime Time;
  char ReaderID[32];
  DateTimeEx CreateTimeRealUTC;  // in UTC
};
static_assert(sizeof(AccessAlarmRecord) == 244);
void Map(Fields f, AccessAlarmRecord& r);

// Record set 24. Search condition: DoorStatusCondition.
struct DoorStatusRecord {
  uint32_t dwSize, RecNo;
  DateTime CreateTime;  // in UTC
  int32_t Status;       // 1 open, 2 closed, 3 always closed, 4 always open
  char URL[256];
  uint32_t DoorIndex;
};
static_assert(sizeof(DoorStatusRecord) == 296);
void Map(Fields f, DoorStatusRecord& r);

}  // namespace Quorin
