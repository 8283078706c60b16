#include "zqprotocolstack/record_sets/access_cards.h"

#include "Mapping/short_and_long.h"
#include "Utils/log.h"
#include "zqprotocolstack/record_sets/record_fields.h"
#include "zqprotocolstack/records/site_worker.h"

namespace Quorin {

void MapNumbers(Fields f, Json::Name key, AccessNumbers& r, AccessNumbersEx& ex, bool useEx) {
  f[key].create();
  MapShortAndLong(f, key, r.Numbers, r.Num, ex.Numbers, ex.Num, useEx);
}

static void Map(Fields f, AccessDoorTimeSections& r) {
  f("Door", r.Door);
  f.orEmptyList("TimeSections", r.TimeSections, r.TimeSectionsNum);
}

static void MapFloors(Fields f, AccessCardRecord& r) {
  if (f.reading() && r.pstuFloorsEx2) r.UseFloorsEx2 = true;
  const int32_t count = r.UseFloorsEx2 && r.pstuFloorsEx2 ? r.pstuFloorsEx2->Num : r.FloorsExNum;
  if (f.writing() && r.UseFloorsEx && !count && !f.isBeyondRecord(&r.FloorsExNum))
    return f["Floors"].createList();  // not left out, since the caller may have removed all floors
  if (f.reading() || !r.UseFloorsEx2)
    MapShortAndLongFlagged(f, "Floors", r.Floors, r.FloorsNum, r.FloorsEx, r.FloorsExNum, r.UseFloorsEx,
                           WholeStrings());
  if (f.writing() && !r.UseFloorsEx2) return;
  if (r.pstuFloorsEx2) f("Floors", r.pstuFloorsEx2->Floors, r.pstuFloorsEx2->Num, WholeStrings());
  else LOG(LogInfo, "The pstuFloorsEx2 is doesn't exit");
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
  f.inRange("AllowPermitFlag", r.AllowPermitFlag, 1, 3, 0);
}

void Map(Fields f, AccessCardRecord& r) {
  f.preserve(r.Reserved1, r.HasFingerprintPacket, r.FingerprintPacket.CardValue, r.UseDoorsEx, r.pstuFloorsEx2);
  if (f.reading()) f("RecNo", r.RecNo);
  MapUtcSeconds(f["CreateTime"], r.CreateTime);
  f.wholeOrEmpty("CardNo", r.CardNo);
  f("CardName", r.CardName);
  f.wholeOrEmpty("UserID", r.UserID);
  f("UserType", r.UserType);
  f("CardStatus", r.CardStatus);
  f("CardType", r.CardType);
  f("Password", r.Password);
  MapNumbers(f, "Doors", r.Doors, r.DoorsEx, r.UseDoorsEx);
  MapNumbers(f, "TimeSections", r.TimeSections, r.TimeSectionsEx, r.UseDoorsEx);
  f("UseTime", r.UseTime);
  f("ValidDateStart", r.ValidDateStart);
  f("ValidDateEnd", r.ValidDateEnd);
  f("IsValid", r.IsValid);
  f("FirstEnter", r.FirstEnter);
  f("VTOPosition", r.VTOPosition);
  f("Handicap", r.Handicap);
  const bool usesFingerprints =
      f.reading() ? r.HasFingerprintPacket.value == 1 && f.has("FingerprintPacket") : r.HasFingerprintPacket;
  if (usesFingerprints) {
    const Fields packet = f["FingerprintPacket"];
    packet("Length", r.FingerprintPacket.Length);
    packet("Count", r.FingerprintPacket.Count);
    packet("DuressIndex", r.FingerprintPacket.DuressIndex);
  }
  f("FaceData", r.FaceData, r.FaceDataNum);
  f("DynamicCheckCode", r.DynamicCheckCode);
  f.orEmptyList("RepeatEnterRoute", r.RepeatEnterRoute, r.RepeatEnterRouteNum);
  f("RepeatEnterRouteTimeout", r.RepeatEnterRouteTimeout);
  f("CitizenIDNo", r.CitizenIDNo);
  f("SpecialDaysSchedule", r.SpecialDaysSchedule, r.SpecialDaysScheduleNum);
  MapFloors(f, r);
  f("DefaultFloor", r.DefaultFloor);
  f("Section", r.Section);
  f("SectionID", r.SectionID);
  f("WorkClass", r.WorkClass);
  f("TestItems", r.TestItems);
  f("AuthOverdueTime", r.AuthOverdueTime);
  f("UserTimeSections", r.UserTimeSections, r.UserTimeSectionsNum);
  f("ConsumptionTimeSections", r.ConsumptionTimeSections, r.ConsumptionTimeSectionsNum);
  f.orEmptyList("MultiTimeSections", r.MultiTimeSections, r.MultiTimeSectionsNum);
  MapPerson(f, r);
}

void CopyFloors(const AccessCardRecord& found, AccessCardRecord& card) {
  if (card.dwSize < offsetof(AccessCardRecord, DefaultFloor)) return;
  card.UseFloorsEx2 = card.pstuFloorsEx2 != nullptr;
  if (card.pstuFloorsEx2 && found.pstuFloorsEx2) *card.pstuFloorsEx2 = *found.pstuFloorsEx2;
}

}  // namespace Quorin
