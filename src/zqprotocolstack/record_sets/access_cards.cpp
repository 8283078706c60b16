#include "zqprotocolstack/record_sets/access_cards.h"

#include "Utils/log.h"
#include "zqprotocolstack/record_sets/record_fields.h"
#include "zqprotocolstack/records/site_worker.h"

namespace Quorin {

void Map(Fields f, AccessNumbers& r, AccessNumbersEx& ex, bool useEx) {
  if (f.reading() && f.isNull()) return;
  f.create();
  if (f.reading() || useEx) f.list(ex.Numbers, ex.Num);
  if (f.reading() || !useEx) f.list(r.Numbers, r.Num);
}

static void Map(Fields f, AccessDoorTimeSections& r) {
  f("Door", r.Door);
  f.orEmpty("TimeSections", r.TimeSections, r.TimeSectionsNum);
}

static void MapFloors(Fields f, AccessCardRecord& r) {
  if (f.reading()) {
    if (!f.has("Floors")) return;
    f("Floors", r.Floors, r.FloorsNum);
    f("Floors", r.FloorsEx, r.FloorsExNum);
    r.UseFloorsEx = true;
    if (r.pstuFloorsEx2) r.UseFloorsEx2 = true;
  }
  if (f.reading() || r.UseFloorsEx2) {
    if (r.pstuFloorsEx2) f("Floors", r.pstuFloorsEx2->Floors, r.pstuFloorsEx2->Num);
    else LOG(LogInfo, "The pstuFloorsEx2 is doesn't exit");
  } else if (r.UseFloorsEx) {
    f("Floors", r.FloorsEx, r.FloorsExNum);
  } else {
    f("Floors", r.Floors, r.FloorsNum);
  }
}

static void MapPerson(Fields f, AccessCardRecord& r) {
  f("Score", r.Score);
  f("CompanyName", r.CompanyName);
  f("Sex", r.Sex, ",Male,Female");
  f("ProjName", r.ProjName);
  MapSiteWorker(f, r);
  f("PersonStatus", r.PersonStatus);
  if (f.reading() || r.Authority == 1 || r.Authority == 2) f("Authority", r.Authority);
  f("CompanionName", r.CompanionName);
  f("CompanionCompany", r.CompanionCompany);
  f("CompanionCard", r.CompanionCard);
  f("SubUserID", r.SubUserID);
  f("PhoneNumber", r.PhoneNumber);
  f("PhotoPath", r.PhotoPath);
  f("Cause", r.Cause);
  f("CitizenAddress", r.CitizenAddress);
  MapDate(f["Birthday"], r.Birthday);
  f("TempAuthDateStart", r.TempAuthDateStart);
  f("TempAuthDateStop", r.TempAuthDateStop);
  f("StartTimeInPeriodOfValidity", r.StartTimeInPeriodOfValidity);
  f.plusOne("GreenCNHealthStatus", r.GreenCNHealthStatus);
  f.plusOne("RentState", r.RentState);
  if (f.reading() && uint32_t(r.GreenCNHealthStatus) > 4) r.GreenCNHealthStatus = 0;
  if (f.reading() && uint32_t(r.RentState) > 6) r.RentState = 0;
  if (f.reading() || r.AllowPermitFlag) f.inRange("AllowPermitFlag", r.AllowPermitFlag, 1, 3, 0);
}

void Map(Fields f, AccessCardRecord& r) {
  if (f.reading()) f.ifPresent("RecNo", r.RecNo);
  if (f.has("CreateTime")) MapUtcSeconds(f["CreateTime"], r.CreateTime);
  f.ifPresent("CardNo", r.CardNo);
  f.ifPresent("CardName", r.CardName);
  f.ifPresent("UserID", r.UserID);
  f.ifPresent("UserType", r.UserType);
  f.ifPresent("CardStatus", r.CardStatus);
  f.ifPresent("CardType", r.CardType);
  f.ifPresent("Password", r.Password);
  Map(f["Doors"], r.Doors, r.DoorsEx, r.UseDoorsEx);
  Map(f["TimeSections"], r.TimeSections, r.TimeSectionsEx, r.UseDoorsEx);
  f.ifPresent("UseTime", r.UseTime);
  f("ValidDateStart", r.ValidDateStart);
  f("ValidDateEnd", r.ValidDateEnd);
  f.ifPresent("IsValid", r.IsValid);
  f.ifPresent("FirstEnter", r.FirstEnter);
  f.ifPresent("VTOPosition", r.VTOPosition);
  f("Handicap", r.Handicap);
  if (f.reading() ? r.HasFingerprintPacket.value == 1 && f.has("FingerprintPacket") : r.HasFingerprintPacket) {
    const Fields packet = f["FingerprintPacket"];
    packet("Length", r.FingerprintPacket.Length);
    packet("Count", r.FingerprintPacket.Count);
    packet("DuressIndex", r.FingerprintPacket.DuressIndex);
  }
  f.ifPresent("FaceData", r.FaceData, r.FaceDataNum);
  f.ifPresent("DynamicCheckCode", r.DynamicCheckCode);
  if (f.has("RepeatEnterRoute")) f.orEmpty("RepeatEnterRoute", r.RepeatEnterRoute, r.RepeatEnterRouteNum);
  f.ifPresent("RepeatEnterRouteTimeout", r.RepeatEnterRouteTimeout);
  f.ifPresent("CitizenIDNo", r.CitizenIDNo);
  f.ifPresent("SpecialDaysSchedule", r.SpecialDaysSchedule, r.SpecialDaysScheduleNum);
  MapFloors(f, r);
  f.ifPresent("DefaultFloor", r.DefaultFloor);
  f.ifPresent("Section", r.Section);
  f.ifPresent("SectionID", r.SectionID);
  f.ifPresent("WorkClass", r.WorkClass);
  f.ifPresent("TestItems", r.TestItems);
  f.ifPresent("AuthOverdueTime", r.AuthOverdueTime);
  f.ifPresent("UserTimeSections", r.UserTimeSections, r.UserTimeSectionsNum);
  f.ifPresent("ConsumptionTimeSections", r.ConsumptionTimeSections, r.ConsumptionTimeSectionsNum);
  if (f.has("MultiTimeSections")) f.orEmpty("MultiTimeSections", r.MultiTimeSections, r.MultiTimeSectionsNum);
  MapPerson(f, r);
}

}  // namespace Quorin
