// The users of an access controller.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/access/access_records.h"

namespace Quorin {

// ACS_USER_RECORD has pointers to extensions, which the caller provides. Reading fills the extensions whose pointer
// isn't null, and sets the flag beside the pointer. Writing ignores the extensions whose flag isn't set.
struct ACS_FLOORS_EX2 {
  int32_t nFloorNum;
  char szFloors[256][8];
};
struct ACS_USER_INFO_EX {
  char szConsumptionTimeSections[42][34];
};
struct ACS_MULTI_TIME_SECTION {
  int32_t nDoor;
  int32_t nTimeSectionNum;
  uint32_t nTimeSections[128], nSpecialDaysSchedule[128];
  int32_t nSpecialDaysScheduleNum;
  uint8_t Reserved[508];
};
static_assert(sizeof(ACS_MULTI_TIME_SECTION) == 1544);
struct ACS_USER_INFO_EX2 {
  char szSecretProjectInfo[30][64];
  int32_t nSecretProjectInfoNum;
  int32_t nMultiTimeSectionNum;
  ACS_MULTI_TIME_SECTION stuMultiTimeSections[128];
  // The caller sets this flag, also before reading, to use szSecretProjectInfoEx instead of szSecretProjectInfo.
  Bool bSecretProjectInfoEx;
  char szSecretProjectInfoEx[512][64];
  int32_t nOperationModeNum;
  uint32_t nOperationMode[256];
};
struct ACS_USER_INFO_EX3 {
  char szWorkInfo[1024];
};

// There are three lists of floors. Reading fills szFloors and szFloorsEx, and sets bFloorsEx. If pstuFloorsEx2 isn't
// null, reading also fills the list in it, and sets bFloorsEx2. Writing uses pstuFloorsEx2 if bFloorsEx2 is set, else
// szFloorsEx if bFloorsEx is set, else szFloors.
//
// A floor whose name is too long for a list reads as "?" in it. A list with a "?" is not written; szFloors may be
// written in its place.
struct ACS_USER_RECORD {
  char szUserID[32], szUserName[32];
  int32_t nUserType, nUserStatus, nUseTime;
  char szCitizenIDNo[32], szPassword[64];
  CountOrNone nDoorNum;
  int32_t nDoors[32];
  CountOrNone nTimeSectionNum;
  int32_t nTimeSections[32];
  CountOrNone nSpecialDaysScheduleNum;
  int32_t nSpecialDaysSchedule[128];
  DateTime stuValidFrom, stuValidTo;
  Bool bFirstEnter;
  CountOrNone nFirstEnterDoorNum;
  int32_t nFirstEnterDoors[32];
  int32_t nAuthority;  // 1 if the JSON has 1, 0 if it has 2; -1 any other or missing
  int32_t nRepeatEnterRouteTimeout;
  int32_t nFloorNum;
  char szFloors[64][16];
  CountOrNone nRoomNum;
  char szRoomNo[32][16];
  Bool bFloorsEx;
  int32_t nFloorExNum;
  char szFloorsEx[256][4];
  char szClassInfo[256], szStudentNum[64], szCitizenAddress[128];
  CalendarDate stuBirthday;
  uint8_t Reserved1[12];
  int32_t nSex;  // 1 male, 2 female
  char szSection[128], szSiteCode[32], szPhoneNumber[32], szDefaultFloor[8];
  Bool bFloorsEx2;
  ACS_FLOORS_EX2* pstuFloorsEx2;
  Bool bHealthStatus;
  int32_t nUserTimeSectionNum;
  char szUserTimeSections[6][20];
  char szEthnicity[64];
  int32_t nTypeOfCertificate;  // 1 to 9; 0 any other or missing
  char szCountryOrAreaCode[8], szCountryOrAreaName[64], szCertificateVersionNumber[64], szApplicationAgencyCode[64];
  char szIssuingAuthority[64], szStartTimeOfCertificateValidity[64], szEndTimeOfCertificateValidity[64];
  int32_t nSignNum;
  char szActualResidentialAddr[108], szWorkClass[256];
  DateTime stuStartTimeInPeriodOfValidity;
  int32_t nTestItems;  // 0 to 4; -1 any other or missing
  Bool bUserNameEx;    // the caller sets it after changing szUserNameEx, and clears it after changing szUserName
  char szUserNameEx[128];
  Bool bUserInfoEx;
  ACS_USER_INFO_EX* pstuUserInfoEx;
  uint32_t nAuthOverdueTime;
  int32_t nGreenCNHealthStatus;  // the number in the JSON plus 1: 1 to 4; 0 any other or missing
  int32_t nAllowPermitFlag;      // 1 to 3; 0 any other or missing
  int32_t nHolidayGroupIndex;
  DateTime stuUpdateTime;  // in UTC when read, in local time when written; not written if Year is 0
  char szValidFroms[8][24];
  int32_t nValidFromNum, nValidToNum;
  char szValidTos[8][24];
  char szUserIDEx[128];
  Bool bUserIDEx;              // the caller sets it after changing szUserIDEx, and clears it after changing szUserID
  int32_t nFinancialUserType;  // -1 if missing
  int32_t nCustomUserType;
  uint32_t nCustomUserTypeValue;
  DateTimeEx stuAllowCheckInTime, stuAllowCheckOutTime;
  ACS_USER_INFO_EX2* pstuUserInfoEx2;
  Bool bUserInfoEx2;
  uint32_t nRoleID;
  char szWorkPermitDate[24], szInductionExpireDate[24], szMedicalExpireDate[24];
  ACS_USER_INFO_EX3* pstuUserInfoEx3;
  Bool bUserInfoEx3;
  uint8_t Reserved2[556];
};
static_assert(sizeof(ACS_USER_RECORD) == 6840);
void Map(Fields f, ACS_USER_RECORD& r);

struct ACS_USER_BATCH_IN {
  ACS_BATCH_IN<"UserList", ACS_USER_RECORD> stuUsers;
  uint32_t nOptions;  // if bit 1 (0x2) is set, "Ethnicity" is written under the name "Minzu"
};
void Map(Fields f, ACS_USER_BATCH_IN& r);

struct ACS_USER_FIND_START_IN : ACS_FIND_START_IN {};
void Map(Fields f, ACS_USER_FIND_START_IN& r);

struct ACS_FIND_PAGE_OUT {
  uint32_t dwSize;
  int32_t nRetNum;
  ACS_USER_RECORD* pstuInfo;  // the caller's array
  int32_t nMaxNum;
};
static_assert(sizeof(ACS_FIND_PAGE_OUT) == 24);
struct AccessUserPage {
  ACS_FIND_PAGE_OUT Page;
  uint32_t ErrCode;
};
bool Map(Fields f, AccessUserPage& r);

struct AccessErrCodes {
  uint32_t ErrCodes;
};
void Map(Fields f, AccessErrCodes& r);

struct COperateAccessUserService_Insert : AccessRequest<"AccessUser.insertMulti", ACS_USER_BATCH_IN, ACS_FAIL_OUT> {};
struct COperateAccessUserService_Get
    : AccessRequest<"AccessUser.list", ACS_ID_LIST_IN, ACS_RECORD_LIST_OUT<"Users", ACS_USER_RECORD>> {};
struct COperateAccessUserService_Remove : AccessRequest<"AccessUser.removeMulti", ACS_ID_LIST_IN, ACS_FAIL_OUT> {};
struct COperateAccessUserService_Clear : AccessRequest<"AccessUser.removeAll"> {};

struct CReqUserInfoServiceStartFind : AccessRequest<"AccessUser.startFind", ACS_USER_FIND_START_IN, AccessSearch> {};
struct CReqUserInfoServiceDoFind : AccessRequest<"AccessUser.doFind", AccessPage, AccessUserPage> {};
struct CReqUserInfoServiceStopFind : AccessRequest<"AccessUser.stopFind", One<"Token", uint32_t>, AccessErrCodes> {};

}  // namespace Quorin
