// The log of the people who came to an access controller's doors, with details such as how they identified themselves,
// their temperature, and their companions.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/times.h"
#include "zqprotocolstack/records/colors.h"

namespace Quorin {

struct AccessCompanion {
  char CompanionCards[32];
  uint8_t Reserved1[32];
  char CompanionNames[120];
  uint8_t Reserved2[256];
};
static_assert(sizeof(AccessCompanion) == 440);

// Record set 16, "AccessControlCardRec". Search condition: AccessEventCondition.
struct AccessEventRecord {
  uint32_t dwSize;
  int32_t RecNo;
  char CardNo[32], Password[64];
  DateTime CreateTime;  // in UTC when read, in local time when written
  int32_t Status;
  int32_t Method;  // the number in the JSON plus 1, but 10 if the JSON has 8, and 11 if it has 9; 0 if missing
  int32_t Door;
  char UserID[32];
  uint8_t Reserved1[4];
  char URL[260], ReaderID[32];
  int32_t CardType;  // -1 if missing
  int32_t ErrorCode;
  char RecordURL[128];
  int32_t Numbers, AttendanceState;
  int32_t Type;  // 1 entry, 2 exit
  char ClassNumber[32], PhoneNumber[16], CardName[64], SN[32];
  Bool CitizenIDResult;
  char CitizenIDName[30];
  uint8_t RedScarfResult;  // the number in the JSON plus 1, but 255 for 255; 0 if missing
  int32_t CitizenIDSex;    // 3 stands for the JSON value 9
  int32_t CitizenIDEthnicity;
  DateTime CitizenIDBirth;  // date only
  char CitizenIDAddress[108], CitizenIDAuthority[48];
  DateTime CitizenIDStart, CitizenIDEnd;  // dates only
  ExactBool IsCitizenIDEndless;
  char SnapFaceURL[128], CitizenPictureURL[128], CitizenIDNo[20];
  int32_t Sex;  // 1 male, 2 female
  char Role[32], ProjNo[32], ProjName[64], BuilderName[64], BuilderID[32], BuilderType[32], BuilderTypeID[8];
  char PictureID[64], ContractID[16], WorkerTypeID[8], WorkerTypeName[32];
  Bool PersonStatus;
  int32_t HatType;
  int32_t HatColor;  // code of HatColorNames
  float CurrentTemperature;
  int32_t TemperatureUnit;  // 0 to 2; -1 any other or missing
  Bool IsOverTemperature;
  uint8_t Reserved2[260];
  int32_t CompanionsNum;
  AccessCompanion Companions[12];
  int32_t Mask;  // the number in the JSON (1 or more) plus 1; 0 any other
  uint32_t FaceIndex;
  int32_t Score, LiftNo;
  char QRCode[512];
  int32_t FaceCheck;
  int32_t QRCodeIsExpired;  // 1 or 2, 0 any other
  int32_t QRCodeState;      // 1 cleared, 2 not cleared
  DateTime QRCodeValidTo;
  int32_t LiftCaller;  // 0 to 4, 0 any other
  uint32_t BlockId;
  char Section[64], WorkClass[256];
  int32_t TestItems;  // 0 to 4; -1 any other or missing
  uint32_t HandValue, LeftFootValue, RightFootValue;
  int32_t ESDResult;  // 0 to 6; -1 any other or missing
  uint8_t Reserved3[128];
  // Reading sets this flag if the JSON has "CardName". The caller sets it after changing CardNameEx, and clears it
  // after changing CardName.
  Bool UseCardNameEx;
  char CardNameEx[128];
  int32_t HSJCResult;  // -1 if missing
  int32_t VaccinateFlag;
  char VaccineName[128];
  int32_t VaccinateDateNum;
  char VaccinateDate[8][32];
  int32_t TravelCodeColor;  // 1 red, 2 green, 3 yellow, 4 orange
  int32_t PassingCityNum;
  char PassingCity[16][128], TrafficPlate[32], RecordLocalUrl[128], HSJCReportDate[32];
  int32_t HSJCExpiresIn;
  char AntigenReportDate[32];
  int32_t AntigenStatus;  // -1 if missing
  int32_t AntigenExpiresIn;
  char CheckOutType[32], CheckOutCause[512];
  uint32_t CreateTimeRealUTC;
  uint8_t Reserved4[20];
  char LocationName[256], LocationAddress[256], LocationType[256];
  int32_t PassResult;
  int32_t CustomerPWDType;  // the number in the JSON plus 1; 0 if missing
  char UserIDEx[128];       // the user ID, even if it is too long for UserID; to change the ID, set both members
};
static_assert(sizeof(AccessEventRecord) == 12600);
void Map(Fields f, AccessEventRecord& r);

}  // namespace Quorin
