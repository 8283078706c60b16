// The access cards of an access controller, with the data and the rights of their owners.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/times.h"

namespace Quorin {

// The doors or schedules of a card or custom password. The record has each list twice: as AccessNumbers and as
// AccessNumbersEx. Reading fills both. Writing takes AccessNumbersEx if the record's flag UseDoorsEx is set. Otherwise
// it takes AccessNumbers and, if that is full, the further elements of AccessNumbersEx.
struct AccessNumbers {
  int32_t Num, Numbers[32];
};
struct AccessNumbersEx {
  int32_t Num, Numbers[128];
};
void MapNumbers(Fields f, Json::Name key, AccessNumbers& r, AccessNumbersEx& ex, bool useEx);

struct AccessCardBlock {  // neither read nor written
  uint32_t dwSize;
  uint32_t Reserved1[2];
  void* Reserved2;
};
static_assert(sizeof(AccessCardBlock) == 24);

struct AccessCardFingerprint {
  int32_t Length, Count;
  uint8_t Reserved1[12];
  uint32_t CardValue;  // neither read nor written; CReqRcordUpdaterGet::SetCardValue sets it
  int32_t DuressIndex;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(AccessCardFingerprint) == 1048);

struct AccessCardFloors {
  int32_t Num;
  char Floors[256][8];
};
struct AccessDoorTimeSections {
  int32_t Door;
  int32_t TimeSectionsNum;
  uint32_t TimeSections[128];
  uint8_t Reserved[504];
};
static_assert(sizeof(AccessDoorTimeSections) == 1024);

// Record set 4, "AccessControlCard". Search condition: AccessCardCondition.
struct AccessCardRecord {
  uint32_t dwSize;
  int32_t RecNo;
  DateTime CreateTime;  // in UTC when read, in local time when written
  char CardNo[32], UserID[32];
  int32_t CardStatus, CardType;
  char Password[64];
  AccessNumbers Doors, TimeSections;
  int32_t UseTime;
  DateTime ValidDateStart, ValidDateEnd;
  Bool IsValid;
  AccessCardBlock Reserved1;
  Bool FirstEnter;
  char CardName[64], VTOPosition[64];
  Bool Handicap;
  // The caller sets this flag to have FingerprintPacket written, or read by CReqRcordUpdaterGet. Searches never read
  // FingerprintPacket.
  Bool HasFingerprintPacket;
  AccessCardFingerprint FingerprintPacket;
  int32_t FaceDataNum;
  char FaceData[20][2048];
  char DynamicCheckCode[16];
  int32_t RepeatEnterRouteNum, RepeatEnterRoute[12], RepeatEnterRouteTimeout;
  // If set, DoorsEx and TimeSectionsEx are written. The comment on AccessNumbers says what is written otherwise.
  Bool UseDoorsEx;
  AccessNumbersEx DoorsEx, TimeSectionsEx;
  char CitizenIDNo[32];
  int32_t SpecialDaysScheduleNum;
  uint32_t SpecialDaysSchedule[128], UserType;
  int32_t FloorsNum;
  char Floors[64][4], Section[64];
  int32_t Score;
  char CompanyName[200];
  uint32_t SectionID;
  int32_t Sex;  // 1 male, 2 female
  char Role[32], ProjNo[32], ProjName[64], BuilderName[64], BuilderID[32], BuilderType[32], BuilderTypeID[8];
  char PictureID[64], ContractID[16], WorkerTypeID[8], WorkerTypeName[32];
  Bool PersonStatus;
  int32_t Authority;  // only written if it is 1 or 2
  char CompanionName[120], CompanionCompany[200];
  DateTime TempAuthDateStart, TempAuthDateStop;
  // Reading sets this flag if the JSON has "Floors". The caller sets it after changing FloorsEx, and clears it after
  // changing Floors.
  Bool UseFloorsEx;
  int32_t FloorsExNum;
  char FloorsEx[512][4], SubUserID[32], PhoneNumber[32], PhotoPath[256], Cause[64], CompanionCard[32];
  char CitizenAddress[128];
  DateTime Birthday;  // date only
  Bool UseFloorsEx2;
  // The caller may provide this list, for names of more than three characters. Then reading fills it and sets
  // UseFloorsEx2. If UseFloorsEx2 is set, this list is written instead of Floors and FloorsEx. Reading stores "?" for a
  // name that is too long for a list, and a list with a "?" is not written.
  AccessCardFloors* pstuFloorsEx2;
  char DefaultFloor[8];
  int32_t UserTimeSectionsNum;
  char UserTimeSections[6][20], WorkClass[256];
  DateTime StartTimeInPeriodOfValidity;
  int32_t TestItems;
  uint32_t AuthOverdueTime;
  int32_t GreenCNHealthStatus;  // the number in the JSON (0 to 3) plus 1; 0 any other
  int32_t AllowPermitFlag;      // 1 to 3, 0 any other
  int32_t RentState;            // the number in the JSON (0 to 5) plus 1; 0 any other
  int32_t ConsumptionTimeSectionsNum;
  char ConsumptionTimeSections[42][34];
  AccessDoorTimeSections MultiTimeSections[128];
  int32_t MultiTimeSectionsNum;
  uint8_t Reserved2[8];
};
static_assert(sizeof(AccessCardRecord) == 181208);
void Map(Fields f, AccessCardRecord& r);
// Copies the floors of a card that a search found to the caller's list card.pstuFloorsEx2, and sets card.UseFloorsEx2.
// Without such a list, clears this flag. card.dwSize must not be 0.
void CopyFloors(const AccessCardRecord& found, AccessCardRecord& card);

}  // namespace Quorin
