#include "zqprotocolstack/access/face_door.h"

#include "Mapping/binary.h"
#include "Utils/log.h"
#include "zqprotocolstack/records/site_worker.h"

namespace Quorin {

static void Map(Fields f, FaceDoorEducation& r) {
  f("InfoType", r.InfoType);
  f("StudentSeatNumber", r.StudentSeatNumber);
  f("InfoContent", r.InfoContent);
  if (r.VoiceType) f("VoiceType", r.VoiceType);
}

static void Map(Fields f, EpidemicAreaExperience& r) {
  f("EpidemicAreaAddr", r.EpidemicAreaAddr);
  MapDateTimeDashed(f["EpidemicAreaTime"], r.EpidemicAreaTime);
}
static void Map(Fields f, FaceDoorHealthCode& r) {
  f("CitizenID", r.CitizenID);
  f("CitizenName", r.CitizenName);
  f("PermanentAddr", r.PermanentAddr);
  f("CurrentAddr", r.CurrentAddr);
  f("HealthCodeStatus", r.HealthCodeStatus, ",Red,Green,Yellow,Invalid,Grey,Orange,Purple");
  f("PhoneNumber", r.PhoneNumber);
  f("AbnormalCodeReason", r.AbnormalCodeReason);
  MapDateTimeDashed(f["QueryTime"], r.QueryTime);
  f("EpidemicAreaExperience", r.Experience, r.ExperienceNum);
}

static void Map(Fields f, FaceDoorIDCard& r) {
  f.create();
  if (!r.Type) return;
  f["Type"].store(int32_t(uint32_t(r.Type) - 1));
  f("CitizenName", r.CitizenName);
  f["Sex"].store(r.Sex == 3 ? 9 : r.Sex);
  MapDate(f["BirthDay"], r.BirthDay);
  f("Address", r.Address);
  f("CitizenID", r.CitizenID);
  f("Authority", r.Authority);
  MapDate(f["BeginValidTime"], r.BeginValidTime);
  MapDate(f["EndValidTime"], r.EndValidTime);
  f("EventGroupID", r.EventGroupID);
}

static void Map(Fields f, FaceDoorBusStation& r) {
  f("BusNumber", r.BusNumber);
  f("ParkPosition", r.ParkPosition);
  f("AlcoholState", r.AlcoholState);
  f("RepairState", r.RepairState);
  f("OilState", r.OilState);
  f("WashState", r.WashState);
  f("CashState", r.CashState);
  f("ScheduleState", r.ScheduleState);
}

static void Map(Fields f, FaceDoorWorker& r) {
  f("Sex", r.Sex);
  if (r.bProjNameEx) f("ProjName", r.ProjNameEx);
  else f("ProjName", r.ProjName);
  MapSiteWorker(f, r);
  f.zeroOrOne("PersonStatus", r.PersonStatus);
}

static void Map(Fields f, FaceDoorTest& r) {
  f("HSJCReportDate", r.HSJCReportDate);
  f("HSJCExpiresIn", r.HSJCExpiresIn);
  f("HSJCResult", r.HSJCResult);
  f("HSJCInstitution", r.HSJCInstitution);
}

static void Map(Fields f, FaceDoorVaccine& r) {
  f("VaccinateFlag", r.VaccinateFlag);
  f("VaccineName", r.VaccineName);
  f("VaccinateDate", r.VaccinateDate, r.VaccinateDateNum);
  if (r.VaccineIntensifyFlag == 1 || r.VaccineIntensifyFlag == 2)
    f["VaccineIntensifyFlag"].store(r.VaccineIntensifyFlag - 1);
}

static void Map(Fields f, FaceDoorTravel& r) {
  f("TravelCodeColor", r.TravelCodeColor, ",Red,Green,Yellow,Orange");
  f("PassingCity", r.PassingCity, r.PassingCityNum);
}

static void Map(Fields f, FaceDoorVisitor& r) {
  f("VisitorName", r.VisitorName);
  f("VisitorTel", r.VisitorTel);
  f("VisitorStartTime", r.VisitorStartTime);
  f("VisitorEndTime", r.VisitorEndTime);
  f("VisitorAccessFor", r.VisitorAccessFor);
  f("VisitorCitizenID", r.VisitorCitizenID);
  f("RespondentName", r.RespondentName);
  f("RespondentTel", r.RespondentTel);
  f("RespondentCompany", r.RespondentCompany);
  f("RespondentSection", r.RespondentSection);
}

static void Map(Fields f, FaceDoorExtension& r) {
  const Fields antigen = f["AntigenInfo"];
  f("UserName", r.UserName);
  f["CustomMedicalInfo"]("VoiceType", r.VoiceType);
  antigen("AntigenStatus", r.AntigenStatus);
  antigen("AntigenReportDate", r.AntigenReportDate);
  antigen("AntigenExpiresIn", r.AntigenExpiresIn);
  f["CustomEducationInfo"]("VoiceTTSMessage", r.VoiceTTSMessage);
  f("CheckLocal", r.CheckLocal);
  f.unlessEmpty("TransmissionUuid", r.TransmissionUuid);
}

static void StoreImage(Fields f, const char* bytes, int32_t length) {
  f.create();  // stays null if there is no image
  SetJsonBase64Binary(f, bytes, length);
}

bool Map(Fields f, FaceDoorInput& in) {
  FaceDoorParam& r = in.Param;
  if (r.Status == -1 || r.UserType == -1 || (r.bExtension && !r.pstuExtension)) return false;
  f("Status", r.Status);
  StoreImage(f["ImageInfo"]["LibImage"], r.pLibImage, r.nLibImageLen);
  StoreImage(f["ImageInfo"]["SnapImage"], r.pSnapImage, r.nSnapImageLen);

  const Fields match = f["MatchInfo"];
  match("UserID", r.UserID);
  match("UserName", r.UserName);
  match("UserType", r.UserType);
  match("Name", r.Name);
  match("MatchRate", r.MatchRate);
  match("OpenDoorType", r.OpenDoorType, ",RemoteFace,RemoteQRCode");
  match("ActivationTime", r.ActivationTime);
  match("ExpiryTime", r.ExpiryTime);
  match("Score", r.Score);
  match("CompanyName", r.CompanyName);
  match("CompanionName", r.CompanionName);
  match("CompanionCompany", r.CompanionCompany);
  match("PermissibleArea", r.PermissibleArea);
  match("Section", r.Section);
  match("RoomNo", r.RoomNo);
  match("RemoteQRCodeType", r.RemoteQRCodeType);
  match("CustomEducationInfo", r.pstuEducation);
  match("HealthCode", r.pstuHealthCode);
  match("IDCardInfo", r.pstuIDCard);
  if (r.pstuIDCard && r.pstuIDCard->Type) {
    if (in.protocolFlags & 1) match["IDCardInfo"]("ArgFS", r.pstuIDCard->ArgFS);
    else LOG(LogTrace, "old protocol");
  }
  match("CustomBusStation", r.pstuBusStation);
  match("CustomWorkerInfo", r.pstuWorker);
  match("HSJCInfo", r.pstuTest);
  match("VaccineInfo", r.pstuVaccine);
  match("TravelInfo", r.pstuTravel);
  match("CustomVisitorInfo", r.pstuVisitor);
  if (r.bExtension) Map(match, *r.pstuExtension);
  return true;
}

}  // namespace Quorin
