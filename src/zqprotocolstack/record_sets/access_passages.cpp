#include "zqprotocolstack/record_sets/access_passages.h"

#include <algorithm>

#include "Mapping/short_and_long.h"
#include "zqprotocolstack/record_sets/record_fields.h"

namespace Quorin {

// The record has the number in the JSON plus 1, but 10 if the JSON has 8, and 11 if it has 9.
static void MapMethod(Fields f, int32_t& method) {
  if (f.writing()) return f.store(method == 10 || method == 11 ? method - 2 : int32_t(uint32_t(method) - 1));
  const int32_t sent = f.asInt();
  method = sent == 8 || sent == 9 ? sent + 2 : int32_t(uint32_t(sent) + 1);
}

static void MapIdentityCard(Fields f, AccessEventRecord& r) {
  f("CitizenIDResult", r.CitizenIDResult);
  f("CitizenIDName", r.CitizenIDName);
  f("CitizenIDNo", r.CitizenIDNo);
  if (f.writing()) {
    f["CitizenIDSex"].store(r.CitizenIDSex == 3 ? 9 : r.CitizenIDSex);
  } else {
    f("CitizenIDSex", r.CitizenIDSex);
    if (r.CitizenIDSex == 9) r.CitizenIDSex = 3;
  }
  const bool isEthnicity = f.writing() ? RecordKeys::isOther(f, RecordKeys::Ethnicity) : f.has("CitizenIDEthnicity");
  f(isEthnicity ? "CitizenIDEthnicity" : "CitizenIDMinzu", r.CitizenIDEthnicity);
  f("CitizenIDAddress", r.CitizenIDAddress);
  f("CitizenIDAuthority", r.CitizenIDAuthority);
  f("CitizenPictureURL", r.CitizenPictureURL);
  MapDate(f["CitizenIDBirth"], r.CitizenIDBirth);
  MapDate(f["CitizenIDStart"], r.CitizenIDStart);
  const Fields end = f["CitizenIDEnd"];
  if (f.reading()) r.IsCitizenIDEndless = !std::strcmp(end.asText(), "Endless");
  if (!r.IsCitizenIDEndless) MapDate(end, r.CitizenIDEnd);
  else if (f.writing()) end.store("Endless");
}

static void MapCompanions(Fields f, AccessEventRecord& r) {
  constexpr uint32_t Capacity = 12;
  const Fields names = f["CompanionNames"], cards = f["CompanionCards"];
  if (f.reading()) {
    const uint32_t named = names.isArray() ? names.size() : 0, carded = cards.isArray() ? cards.size() : 0;
    r.CompanionsNum = int32_t(std::min(Capacity, std::max(named, carded)));
  }
  for (uint32_t i = 0; i < std::min(Capacity, uint32_t(r.CompanionsNum)); ++i) {
    Map(names[int(i)], r.Companions[i].CompanionNames);
    Map(cards[int(i)], r.Companions[i].CompanionCards);
  }
}

// Reads the members that are never written, and RedScarfResult, which Map writes outside of "ObjectProperties".
static void ReadDetails(Fields f, AccessEventRecord& r) {
  f("ReaderID", r.ReaderID);
  f("CardType", r.CardType, -1);
  f("ErrorCode", r.ErrorCode);
  f("RecordURL", r.RecordURL);
  f("Numbers", r.Numbers);
  f.strict("SN", r.SN);
  f("HatType", r.HatType);
  f("HatColor", r.HatColor, HatColorNames);
  f("CurrentTemperature", r.CurrentTemperature);
  f.inRange("TemperatureUnit", r.TemperatureUnit, 0, 2, -1);
  f("IsOverTemperature", r.IsOverTemperature);
  f("Score", r.Score);
  f("FaceCheck", r.FaceCheck);
  f.inRange("QRCodeIsExpired", r.QRCodeIsExpired, 1, 2, 0);
  f("QRCodeState", r.QRCodeState, "Unknown,Cleared,Not Cleared");
  f("QRCodeValidTo", r.QRCodeValidTo);
  f.inRange("LiftCaller", r.LiftCaller, 0, 4, 0);
  f("BlockId", r.BlockId);
  f("Section", r.Section);
  f("WorkClass", r.WorkClass);
  f.inRange("TestItems", r.TestItems, 0, 4, -1);
  f("HandValue", r.HandValue);
  f("LeftFootValue", r.LeftFootValue);
  f("RightFootValue", r.RightFootValue);
  f.inRange("ESDResult", r.ESDResult, 0, 6, -1);
  f("RecordLocalUrl", r.RecordLocalUrl);
  f("CheckOutType", r.CheckOutType);
  f("CheckOutCause", r.CheckOutCause);
  const uint32_t scarf = f["ObjectProperties"]["RedScarfResult"].asUInt();
  r.RedScarfResult = uint8_t(scarf);
  if (r.RedScarfResult != 255 && f["ObjectProperties"].has("RedScarfResult")) ++r.RedScarfResult;
}

void Map(Fields f, AccessEventRecord& r) {
  f("RecNo", r.RecNo);
  f("CardNo", r.CardNo);
  f("Password", r.Password);
  if (f.has("DateTime")) MapUtcSeconds(f["DateTime"], r.CreateTime);
  if (f.has("CreateTime")) MapUtcSeconds(f["CreateTime"], r.CreateTime);
  if (f.reading()) f("Status", r.Status);
  else f["Status"].store(r.Status ? 1 : 0);
  if (f.has("Method")) MapMethod(f["Method"], r.Method);
  f("Door", r.Door);
  MapShortAndLong(f, "UserID", r.UserID, r.UserIDEx, false);
  f("URL", r.URL);
  f("AttendanceState", r.AttendanceState);
  f("Type", r.Type, ",Entry,Exit");
  f.strict("ClassNumber", r.ClassNumber);
  f.strict("PhoneNumber", r.PhoneNumber);
  MapShortAndLongFlagged(f, "CardName", r.CardName, r.CardNameEx, r.UseCardNameEx);
  MapIdentityCard(f, r);
  f("SnapFaceURL", r.SnapFaceURL);
  f("Sex", r.Sex, ",Male,Female");
  f("Role", r.Role);
  f("ProjNo", r.ProjNo);
  f("ProjName", r.ProjName);
  f("BuilderName", r.BuilderName);
  f("BuilderID", r.BuilderID);
  f("BuilderType", r.BuilderType);
  f("BuilderTypeID", r.BuilderTypeID);
  f("PictureID", r.PictureID);
  f("ContractID", r.ContractID);
  f("WorkerTypeID", r.WorkerTypeID);
  f("WorkerTypeName", r.WorkerTypeName);
  f("PersonStatus", r.PersonStatus);
  MapCompanions(f, r);
  if (f.reading()) r.Mask = f["Mask"].asUInt() ? int32_t(f["Mask"].asUInt() + 1) : 0;
  else if (r.Mask != 1) f["Mask"].store(r.Mask ? int32_t(uint32_t(r.Mask) - 1) : 0);
  f("FaceIndex", r.FaceIndex);
  f("LiftNo", r.LiftNo);
  f("QRCode", r.QRCode);
  f("HSJCResult", r.HSJCResult, -1);
  f("HSJCReportDate", r.HSJCReportDate);
  f("HSJCExpiresIn", r.HSJCExpiresIn);
  f("AntigenReportDate", r.AntigenReportDate);
  f("AntigenStatus", r.AntigenStatus, -1);
  f("AntigenExpiresIn", r.AntigenExpiresIn);
  f("VaccinateFlag", r.VaccinateFlag);
  f("VaccineName", r.VaccineName);
  f("VaccinateDate", r.VaccinateDate, r.VaccinateDateNum);
  f("TravelCodeColor", r.TravelCodeColor, ",Red,Green,Yellow,Orange");
  f("PassingCity", r.PassingCity, r.PassingCityNum);
  f("TrafficPlate", r.TrafficPlate);
  f("CreateTimeRealUTC", r.CreateTimeRealUTC);
  f("LocationName", r.LocationName);
  f("LocationAddress", r.LocationAddress);
  f("LocationType", r.LocationType);
  f("PassResult", r.PassResult);
  f.plusOne("CustomerPWDType", r.CustomerPWDType);
  if (f.reading()) ReadDetails(f, r);
  else if (r.RedScarfResult) f["RedScarfResult"].store(r.RedScarfResult == 255 ? 255 : r.RedScarfResult - 1);
}

}  // namespace Quorin
