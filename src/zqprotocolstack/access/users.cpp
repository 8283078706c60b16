#include "zqprotocolstack/access/users.h"

#include <cstring>

#include "Utils/date_time.h"
#include "Utils/log.h"

namespace Quorin {

// Returns whether to map an extension. Reading needs the pointer `extension` and sets the flag `used`; writing needs
// both.
static bool Uses(Fields f, const void* extension, Bool& used, const char* missing) {
  if (f.writing() && !used) return false;
  if (!extension) {
    LOG(LogInfo, "%s", missing);
    return false;
  }
  if (f.reading()) used = true;
  return true;
}

// Maps the three lists of floors (see ACS_USER_RECORD). If the list to write has a name that was cut, szFloors may be
// written in its place: it has room for longer names, but only for 64 floors.
static void MapFloors(Fields f, ACS_USER_RECORD& r) {
  const auto map = [&](auto& floors, int32_t& count) {
    const bool isCut = f.writing() && uint32_t(count) <= 64 && f.anyWasCut(floors, uint32_t(count));
    const int32_t floorNum = isCut ? r.nFloorNum : count;
    if (!floorNum) f["Floors"].createList();  // without this, an empty list would be left out
    if (isCut) f("Floors", r.szFloors, r.nFloorNum, WholeStrings());
    else f("Floors", floors, count, WholeStrings());
  };
  if (f.reading() || !(r.bFloorsEx || r.bFloorsEx2)) f("Floors", r.szFloors, r.nFloorNum, WholeStrings());
  if (f.reading() || (r.bFloorsEx && !r.bFloorsEx2)) map(r.szFloorsEx, r.nFloorExNum);
  if (Uses(f, r.pstuFloorsEx2, r.bFloorsEx2,
           f.reading() ? "The pstuFloorsEx2 is doesn't exit" : "The Device's extension floor does not exist"))
    map(r.pstuFloorsEx2->szFloors, r.pstuFloorsEx2->nFloorNum);
  if (f.reading()) r.bFloorsEx = true;
}

static void Map(Fields f, ACS_MULTI_TIME_SECTION& r) {
  f("Door", r.nDoor);
  f.orEmptyList("TimeSections", r.nTimeSections, r.nTimeSectionNum);
  f.orEmptyList("SpecialDaysSchedule", r.nSpecialDaysSchedule, r.nSpecialDaysScheduleNum);
}
static void Map(Fields f, ACS_USER_INFO_EX2& r) {
  if (r.bSecretProjectInfoEx) f.orEmptyList("SecretProjectInfo", r.szSecretProjectInfoEx, r.nSecretProjectInfoNum);
  else f.orEmptyList("SecretProjectInfo", r.szSecretProjectInfo, r.nSecretProjectInfoNum);
  f.orEmptyList("MultiTimeSections", r.stuMultiTimeSections, r.nMultiTimeSectionNum);
  f.orEmptyList("OperationMode", r.nOperationMode, r.nOperationModeNum);
}

static void MapTimeText(Fields f, DateTimeEx& r) {  // a string like "2024-5-7 8:30:5"
  DateTime t = {r.Year, r.Month, r.Day, r.Hour, r.Minute, r.Second};
  if (f.writing()) return f.store(FormatTimeString(t).c_str());
  ParseTimeString(f.asText(), int32_t(std::strlen(f.asText())), &t);
  r.Year = t.Year;
  r.Month = t.Month;
  r.Day = t.Day;
  r.Hour = t.Hour;
  r.Minute = t.Minute;
  r.Second = t.Second;
}

// Maps members that are not written when they have certain values.
static void MapStates(Fields f, ACS_USER_RECORD& r) {
  const Fields authority = f["Authority"];  // 1 or 2 in the JSON; the record has 0 instead of 2
  if (f.reading()) {
    const uint32_t sent = authority.asUInt();
    r.nAuthority = -1;
    if (sent == 1) r.nAuthority = 1;
    if (sent == 2) r.nAuthority = 0;
  } else if (r.nAuthority == 0 || r.nAuthority == 1) {
    authority.store(r.nAuthority ? 1 : 2);
  }
  f.plusOne("GreenCNHealthStatus", r.nGreenCNHealthStatus);
  if (f.reading() && uint32_t(r.nGreenCNHealthStatus) > 4) r.nGreenCNHealthStatus = 0;
  f.inRange("AllowPermitFlag", r.nAllowPermitFlag, 1, 3, 0);
  if (f.reading() || r.nFinancialUserType >= 0) f("FinancialUserType", r.nFinancialUserType, -1);
  const bool hasUpdateTime = f.reading() ? f.has("UpdateTime") : r.stuUpdateTime.Year != 0;
  if (hasUpdateTime) MapUtcSeconds(f["UpdateTime"], r.stuUpdateTime);
  f.unlessEmpty("WorkPermitDate", r.szWorkPermitDate);
  f.unlessEmpty("InductionExpireDate", r.szInductionExpireDate);
  f.unlessEmpty("MedicalExpireDate", r.szMedicalExpireDate);
}

static void MapUser(Fields f, ACS_USER_RECORD& r, const char* ethnicity) {
  f.preserve(r.pstuFloorsEx2, r.pstuUserInfoEx, r.pstuUserInfoEx2, r.pstuUserInfoEx3);
  MapShortAndLongFlagged(f, "UserID", r.szUserID, r.szUserIDEx, r.bUserIDEx);
  MapShortAndLongFlagged(f, "UserName", r.szUserName, r.szUserNameEx, r.bUserNameEx);
  MapStates(f, r);
  f("UserType", r.nUserType);
  f("UserStatus", r.nUserStatus);
  f("UseTime", r.nUseTime);
  f("IsFirstEnter", r.bFirstEnter);
  f("FirstEnterDoors", r.nFirstEnterDoors, r.nFirstEnterDoorNum);
  f("CitizenIDNo", r.szCitizenIDNo);
  f("Password", r.szPassword);
  f("Doors", r.nDoors, r.nDoorNum);
  f("TimeSections", r.nTimeSections, r.nTimeSectionNum);
  f("SpecialDaysSchedule", r.nSpecialDaysSchedule, r.nSpecialDaysScheduleNum);
  f("RepeatEnterRouteTimeout", r.nRepeatEnterRouteTimeout);
  f("ValidFrom", r.stuValidFrom);
  f("ValidTo", r.stuValidTo);
  f("ValidFroms", r.szValidFroms, r.nValidFromNum);
  f("ValidTos", r.szValidTos, r.nValidToNum);
  f("RoomNo", r.szRoomNo, r.nRoomNum);
  MapFloors(f, r);
  f("ClassInfo", r.szClassInfo);
  f("StudentNum", r.szStudentNum);
  f("CitizenAddress", r.szCitizenAddress);
  f("Birthday", r.stuBirthday);
  f("Sex", r.nSex, ",Male,Female");
  f("Section", r.szSection);
  f("SiteCode", r.szSiteCode);
  f("PhoneNumber", r.szPhoneNumber);
  f("DefaultFloor", r.szDefaultFloor);
  f("HealthStatus", r.bHealthStatus);
  f("UserTimeSections", r.szUserTimeSections, r.nUserTimeSectionNum);
  f(f.has(ethnicity) ? ethnicity : "Minzu", r.szEthnicity);
  f.inRange("TypeOfCertificate", r.nTypeOfCertificate, 1, 9, 0);
  f("CountryOrAreaCode", r.szCountryOrAreaCode);
  f("CountryOrAreaName", r.szCountryOrAreaName);
  f("CertificateVersionNumber", r.szCertificateVersionNumber);
  f("ApplicationAgencyCode", r.szApplicationAgencyCode);
  f("IssuingAuthority", r.szIssuingAuthority);
  f("StartTimeOfCertificateValidity", r.szStartTimeOfCertificateValidity);
  f("EndTimeOfCertificateValidity", r.szEndTimeOfCertificateValidity);
  f("SignNum", r.nSignNum);
  f("ActualResidentialAddr", r.szActualResidentialAddr);
  f("WorkClass", r.szWorkClass);
  f("StartTimeInPeriodOfValidity", r.stuStartTimeInPeriodOfValidity);
  f.inRange("TestItems", r.nTestItems, 0, 4, -1);
  f("AuthOverdueTime", r.nAuthOverdueTime);
  f("HolidayGroupIndex", r.nHolidayGroupIndex);
  f("CustomUserType", r.nCustomUserType);
  f("CustomUserTypeValue", r.nCustomUserTypeValue);
  f("RoleID", r.nRoleID);
  MapTimeText(f["AllowCheckInTime"], r.stuAllowCheckInTime);
  MapTimeText(f["AllowCheckOutTime"], r.stuAllowCheckOutTime);

  if (Uses(f, r.pstuUserInfoEx, r.bUserInfoEx,
           f.reading() ? "The pstuUserInfoEx is doesn't exit" : "The Device's extension suerinfo does not exist"))
    for (int i = 0; i < 42; ++i) Map(f["ConsumptionTimeSections"][i], r.pstuUserInfoEx->szConsumptionTimeSections[i]);
  if (Uses(f, r.pstuUserInfoEx2, r.bUserInfoEx2, "The pstuUserInfoEx2 is NULL")) Map(f, *r.pstuUserInfoEx2);
  if (Uses(f, r.pstuUserInfoEx3, r.bUserInfoEx3, "The pstuUserInfoEx3 is NULL"))
    f.unlessEmpty("WorkInfo", r.pstuUserInfoEx3->szWorkInfo);
}
void Map(Fields f, ACS_USER_RECORD& r) { MapUser(f, r, "Ethnicity"); }

void Map(Fields f, ACS_USER_BATCH_IN& r) {
  const char* ethnicity = r.nOptions & 2 ? "Minzu" : "Ethnicity";
  for (int32_t i = 0; r.stuUsers.pstuInfo && i < r.stuUsers.nNum.value; ++i)
    MapUser(f["UserList"][i], r.stuUsers.pstuInfo[i], ethnicity);
}

void Map(Fields f, ACS_USER_FIND_START_IN& r) {
  f["Condition"].create();
  f["Condition"].unlessEmpty("UserID", r.szUserID);
}
bool Map(Fields f, AccessUserPage& r) {
  f.preserve(r.Page.pstuInfo, r.Page.nMaxNum);
  f("ErrCode", r.ErrCode);
  if (!r.Page.pstuInfo) {
    LOG(LogError, "m_stuOut.pstuInfo is NULL");
    return false;
  }
  if (!f["result"].asBool() || !f["params"].has("Info")) return false;
  f["params"].callersArray("Info", r.Page.pstuInfo, r.Page.nMaxNum, r.Page.nRetNum);
  return true;
}
void Map(Fields f, AccessErrCodes& r) { f("ErrCodes", r.ErrCodes); }

}  // namespace Quorin
