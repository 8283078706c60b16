// What the structures of a pass at an access point have in common: the numbers of devices, the person's looks and
// health.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

// A member that leaves 0 when it is absent, and has another default for what is out of its range.
inline void MapAccessRange(Fields f, Json::Name key, int32_t& number, int32_t low, int32_t high, int32_t other) {
  if (f.has(key)) f.inRange(key, number, low, high, other);
}

inline int32_t CardTypeOf(Fields f) {  // -1 unknown
  const int32_t sent = f.isNull() ? -1 : f.asInt();
  return (sent >= 0 && sent <= 8) || sent == 19 || sent == 255 ? sent : -1;
}

inline int32_t OpenMethodOf(Fields f) {
  const int32_t sent = f.isNull() ? -1 : f.asInt();
  if (sent < 0 || sent == 10 || sent == 16) return 0;
  return int32_t(uint32_t(sent) + (sent == 8 || sent == 9 ? 2 : 1));
}

template <class T> void MapAccessTraits(Fields f, T& r) {
  const uint32_t mask = f["Mask"].asUInt();
  r.Mask = mask ? int32_t(mask + 1) : 0;
  const Fields properties = f["ObjectProperties"], hat = properties["HatInfo"];
  hat("HatType", r.HatType);
  hat("HatColor", r.HatColor, ",Transparent,Unknown,White,Orange,Pink,Black,Red,Yellow,Gray,Blue,Green,Purple,Brown");
  if (r.HatColor) r.HatColor -= 2;
  if (properties.has("RedScarfResult")) {
    const uint32_t scarf = properties["RedScarfResult"].asUInt();
    r.RedScarfResult = int32_t(scarf == 255 ? scarf : scarf + 1);
  }
}

template <class T> void MapAccessHealth(Fields f, T& r) {
  const Fields temperature = f["ManTemperatureInfo"];
  r.HasTemperature = !temperature.isNull();
  temperature("CurrentTemperature", r.CurrentTemperature);
  MapAccessRange(temperature, "TemperatureUnit", r.TemperatureUnit, 0, 2, -1);
  temperature("IsOverTemperature", r.IsOverTemperature);
  MapAccessRange(temperature, "TempType", r.TemperatureType, 0, 2, -1);
  f("QRCode", r.QRCode);
  f("QRCodeEx", r.QRCodeEx);
  MapAccessRange(f, "QRCodeIsExpired", r.QRCodeIsExpired, 1, 2, 0);
  f("QRCodeState", r.QRCodeState, "Unknown,Cleared,Not Cleared");
  f("QRCodeValidTo", r.QRCodeValidTo);
  MapAccessRange(f, "TestItems", r.TestItems, 0, 4, -1);
  const Fields test = f["TestResult"], vaccine = f["VaccineInfo"], travel = f["TravelInfo"];
  test("HandValue", r.HandValue);
  test("LeftFootValue", r.LeftFootValue);
  test("RightFootValue", r.RightFootValue);
  MapAccessRange(test, "ESDResult", r.ESDResult, 0, 6, -1);
  vaccine("VaccinateFlag", r.VaccinateFlag);
  vaccine("VaccineName", r.VaccineName);
  vaccine("VaccinateDate", r.VaccinateDates, r.VaccinateDatesNum);
  travel("TravelCodeColor", r.TravelCodeColor, ",Red,Green,Yellow,Orange");
  travel("PassingCity", r.PassingCities, r.PassingCitiesNum);
  f("HSJCResult", r.HSJCResult, -1);
  if (const Fields report = f["HSJCInfo"]; !report.isNull()) {
    report("HSJCReportDate", r.HSJCReportDate);
    report("HSJCExpiresIn", r.HSJCExpiresIn);
    report("HSJCResult", r.HSJCInfoResult, -1);
  }
  if (const Fields antigen = f["AntigenInfo"]; !antigen.isNull()) {
    antigen("AntigenReportDate", r.AntigenReportDate);
    antigen("AntigenStatus", r.AntigenStatus, -1);
    antigen("AntigenExpiresIn", r.AntigenExpiresIn);
  }
  f("HealthGreenStatus", r.HealthGreenStatus);
}

}  // namespace Quorin
