// Record sets of various devices: discs that were burnt for a police case, sensor readings, phones to which events are
// pushed, serial numbers, and places.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

class Fields;

// Record set 3, "BurnInfoRecord". Search condition: BurnCaseCondition.
struct BurnCaseRecord {
  uint32_t dwSize;
  int32_t nChannel;
  DateTime stuStartTime, stuEndTime;
  int32_t nNo, nNum, nDiscNum;
  char szName[128], szPlace[128];
  char szPolice[32][32], szSuspect[32][32];  // empty names are not written
  char szMemo[256], szVideoName[128], szClonePerson[32];
};
static_assert(sizeof(BurnCaseRecord) == 2788);
void Map(Fields f, BurnCaseRecord& r);

// Record set 19. Search condition: SensorCondition.
struct SensorRecord {
  uint32_t dwSize, nRecordNo;
  DateTime stuTime;  // in UTC
  uint32_t nID;
  uint8_t byStatus, byExceptionCode, bySwitchOn;
  int32_t nPowerVoltage, nPowerCurrent, nPowerValue;
  double dbActualValue;
  char szName[128];
  // Codes of SensorTypeNames and SensorUnitNames; -1 any other or missing. Both are -1 unless the highest byte of nID
  // is 1.
  int32_t emSenseMethod, emUnit;
};
static_assert(sizeof(SensorRecord) == 200);
void Map(Fields f, SensorRecord& r);

// Record set 26. Search condition: AppPushCondition.
struct AppPushRecord {
  uint32_t dwSize, nRecordNo, nCreateTime;
  int32_t emServerType;  // 1 Apple, 2 Android, 3 Tarvo cloud
  char szEventName[30];
  int32_t emEventCode;  // the result of MapPushEventCode
  int32_t nChannel;
  char szAppRegisterID[256], szAppID[256], szDevName[64];
};
static_assert(sizeof(AppPushRecord) == 632);
void Map(Fields f, AppPushRecord& r);

// Translates a device's event code to a number from 1 to 25. Returns 0 if the code is unknown.
int32_t MapPushEventCode(int32_t code);

// Record set 31. Search condition: SerialRecordCondition.
struct SerialRecord {
  uint32_t dwSize, nRecordNo, nCreateTime;
  char szSerial[32];
};
static_assert(sizeof(SerialRecord) == 44);
void Map(Fields f, SerialRecord& r);

// Record set 17, "GPSLocation". Only CReqRcordUpdaterImport uses this record.
struct GPSLocationRecord {
  uint32_t dwSize;
  int32_t nRecNo;
  double dLongitude, dLatitude;
  char szPlaceName[128], szRadius[16];
};
static_assert(sizeof(GPSLocationRecord) == 168);
void Map(Fields f, GPSLocationRecord& r);

}  // namespace Quorin
