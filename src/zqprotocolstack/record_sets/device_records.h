// Sets of various devices: discs burnt for a case, readings of sensors, phones that events are pushed to, serials,
// places.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

class Fields;

struct BurnCaseRecord {  // set 3, "BurnInfoRecord"; sought with BurnCaseCondition
  uint32_t dwSize;
  int32_t nChannel;
  DateTime stuStartTime, stuEndTime;
  int32_t nNo, nNum, nDiscNum;
  char szName[128], szPlace[128];
  char szPolice[32][32], szSuspect[32][32];  // the empty ones are left out
  char szMemo[256], szVideoName[128], szClonePerson[32];
};
static_assert(sizeof(BurnCaseRecord) == 2788);
void Map(Fields f, BurnCaseRecord& r);

struct SensorRecord {  // set 19; sought with SensorCondition
  uint32_t dwSize, nRecordNo;
  DateTime stuTime;  // UTC
  uint32_t nID;
  uint8_t byStatus, byExceptionCode, bySwitchOn;
  int32_t nPowerVoltage, nPowerCurrent, nPowerValue;
  double dbActualValue;
  char szName[128];
  int32_t emSenseMethod, emUnit;  // of SensorTypeNames and SensorUnitNames, -1 for any other
};
static_assert(sizeof(SensorRecord) == 200);
void Map(Fields f, SensorRecord& r);

struct AppPushRecord {  // set 26; sought with AppPushCondition
  uint32_t dwSize, nRecordNo, nCreateTime;
  int32_t emServerType;  // 1 Apple, 2 Android, 3 the maker's own
  char szEventName[30];
  int32_t emEventCode;  // of MapPushEventCode
  int32_t nChannel;
  char szAppRegisterID[256], szAppID[256], szDevName[64];
};
static_assert(sizeof(AppPushRecord) == 632);
void Map(Fields f, AppPushRecord& r);

int32_t MapPushEventCode(int32_t code);  // 1 to 25, 0 for any other

struct SerialRecord {  // set 31; sought with SerialRecordCondition
  uint32_t dwSize, nRecordNo, nCreateTime;
  char szSerial[32];
};
static_assert(sizeof(SerialRecord) == 44);
void Map(Fields f, SerialRecord& r);

struct GPSLocationRecord {  // set 17, "GPSLocation"; only to import
  uint32_t dwSize;
  int32_t nRecNo;
  double dLongitude, dLatitude;
  char szPlaceName[128], szRadius[16];
};
static_assert(sizeof(GPSLocationRecord) == 168);
void Map(Fields f, GPSLocationRecord& r);

}  // namespace Quorin
