#include "zqprotocolstack/access/users.h"

#include <algorithm>
#include <cstring>

#include "Utils/date_time.h"
#include "Utils/log.h"

namespace Quorin {

// Whether an extension takes part: reading fills one that the caller provides, writing sends one that is in use.
static bool Uses(Fields f, const void* extension, Bool& used, const char* missing) {
  if (f.writing() && !used) return false;
  if (!extension) return LOG(LogInfo, "%s", missing), false;
  if (f.reading()) used = true;
  return true;
}

static void MapFloors(Fields f, ACS_USER_RECORD& r) {
  const bool extended =
      Uses(f, r.pstuFloorsEx2, r.bFloorsEx2,
           f.reading() ? "The pstuFloorsEx2 is doesn't exit" : "The Device's extension floor does not exist");
  if (extended) f("Floors", r.pstuFloorsEx2->szFloors, r.pstuFloorsEx2->nFloorNum);
  if (f.writing() && r.bFloorsEx2) return;
  if (f.reading() || r.bFloorsEx) f("Floors", r.szFloorsEx, r.nFloorExNum);
  if (f.reading() || !r.bFloorsEx) f("Floors", r.szFloors, r.nFloorNum);
  if (f.reading()) r.bFloorsEx = true;
}

static void Map(Fields f, ACS_MULTI_TIME_SECTION& r) {
  f("Door", r.nDoor);
  f.orEmpty("TimeSections", r.nTimeSections, r.nTimeSectionNum);
  f.orEmpty("SpecialDaysSchedule", r.nSpecialDaysSchedule, r.nSpecialDaysScheduleNum);
}
static void Map(Fields f, ACS_USER_INFO_EX2& r) {
  if (r.bSecretProjectInfoEx) f.orEmpty("SecretProjectInfo", r.szSecretProjectInfoEx, r.nSecretProjectInfoNum);
  else f.orEmpty("SecretProjectInfo", r.szSecretProjectInfo, r.nSecretProjectInfoNum);
  f.orEmpty("MultiTimeSections", r.stuMultiTimeSections, r.nMultiTimeSectionNum);
  f.orEmpty("OperationMode", r.nOperationMode, r.nOperationModeNum);
}

static void MapTimeText(Fields f, DateTimeEx& r) {  // "2024-5-7 8:30:5"
  DateTime t = {r.Year, r.Month, r.Day, r.Hour, r.Minute, r.Second};
  if (f.writing()) return f.store(FormatTimeString(t).c_str());
  ParseTimeString(f.asText(), int32_t(std::strlen(f.asText())), &t);
  r.Year = t.Year, r.Month = t.Month, r.Day = t.Day;
  r.Hour = t.Hour, r.Minute = t.Minute, r.Second = t.Second;
}

// Members that are read only when they are there, and written only when they say something.
static void MapStates(Fields f, ACS_USER_RECORD& r) {
  if (f.writing()) {
    if (r.nAuthority == 0 || r.nAuthority == 1) f["Authority"].store(r.nAuthority ? 1 : 2);
    if (r.nGreenCNHealthStatus) f["GreenCNHealthStatus"].store(int32_t(uint32_t(r.nGreenCNHealthStatus) - 1));
    if (r.nAllowPermitFlag) f("AllowPermitFlag", r.nAllowPermitFlag);
    if (r.nFinancialUserType >= 0) f("FinancialUserType", r.nFinancialUserType);
    if (r.stuUpdateTime.Year) MapUtcSeconds(f["UpdateTime"], r.stuUpdateTime);
    f.unlessEmpty("WorkPermitDate", r.szWorkPermitDate);
    f.unlessEmpty("InductionExpireDate", r.szInductionExpireDate);
    f.unlessEmpty("MedicalExpireDate", r.szMedicalExpireDate);
    return;
  }
  const uint32_t authority = f["Authority"].asUInt();
  if (authority == 1 || authority == 2) r.nAuthority = authority == 1;
  if (f.has("GreenCNHealthStatus")) {
    const int32_t status = f["GreenCNHealthStatus"].asInt();
    r.nGreenCNHealthStatus = status >= 0 && status < 4 ? status + 1 : 0;
  }
  if (f.has("AllowPermitFlag")) f.inRange("AllowPermitFlag", r.nAllowPermitFlag, 1, 3, 0);
  f("FinancialUserType", r.nFinancialUserType, -1);
  if (f.has("UpdateTime")) MapUtcSeconds(f["UpdateTime"], r.stuUpdateTime);
  f.ifPresent("WorkPermitDate", r.szWorkPermitDate);
  f.ifPresent("InductionExpireDate", r.szInductionExpireDate);
  f.ifPresent("MedicalExpireDate", r.szMedicalExpireDate);
}

static void MapUser(Fields f, ACS_USER_RECORD& r, const char* ethnicity) {
  if (f.reading() && f.isNull()) return;
  MapEither(f, "UserID", r.szUserID, r.szUserIDEx, r.bUserIDEx);
  MapEither(f, "UserName", r.szUserName, r.szUserNameEx, r.bUserNameEx);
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
  if (f.writing()) f[ethnicity].store(r.szEthnicity);
  else if (f.has("Ethnicity")) f("Ethnicity", r.szEthnicity);
  else f.ifPresent("Minzu", r.szEthnicity);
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
  if (f.writing() || f.has("TestItems")) f.inRange("TestItems", r.nTestItems, 0, 4, -1);
  f.ifPresent("AuthOverdueTime", r.nAuthOverdueTime);
  f("HolidayGroupIndex", r.nHolidayGroupIndex);
  f.ifPresent("CustomUserType", r.nCustomUserType);
  f.ifPresent("CustomUserTypeValue", r.nCustomUserTypeValue);
  f.ifPresent("RoleID", r.nRoleID);
  if (f.has("AllowCheckInTime")) MapTimeText(f["AllowCheckInTime"], r.stuAllowCheckInTime);
  if (f.has("AllowCheckOutTime")) MapTimeText(f["AllowCheckOutTime"], r.stuAllowCheckOutTime);

  if (Uses(f, r.pstuUserInfoEx, r.bUserInfoEx,
           f.reading() ? "The pstuUserInfoEx is doesn't exit" : "The Device's extension suerinfo does not exist"))
    for (int i = 0; i < 42; ++i) Map(f["ConsumptionTimeSections"][i], r.pstuUserInfoEx->szConsumptionTimeSections[i]);
  if (Uses(f, r.pstuUserInfoEx2, r.bUserInfoEx2, "The pstuUserInfoEx2 is NULL")) Map(f, *r.pstuUserInfoEx2);
  if (Uses(f, r.pstuUserInfoEx3, r.bUserInfoEx3, "The pstuUserInfoEx3 is NULL") &&
      (f.reading() ? f.has("WorkInfo") : r.pstuUserInfoEx3->szWorkInfo[0] != 0))
    f("WorkInfo", r.pstuUserInfoEx3->szWorkInfo);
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
  f("ErrCode", r.ErrCode);
  if (!r.Page.pstuInfo) return LOG(LogError, "m_stuOut.pstuInfo is NULL"), false;
  if (!f["result"].asBool() || !f["params"].has("Info")) return false;
  f["params"].kept("Info", r.Page.pstuInfo, r.Page.nMaxNum, r.Page.nRetNum);
  return true;
}
void Map(Fields f, AccessErrCodes& r) { f("ErrCodes", r.ErrCodes); }

}  // namespace Quorin
