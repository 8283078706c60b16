/*
 * Writes out which attributes of people, vehicles, non-motor vehicles and boats a rule should
 * report. Control enters at the Map of NET_COMPLIANT_INFO, which returns at once when reading,
 * then goes down through NET_COMPLIANT_FORMAT to one Map per kind of target and from there to
 * MapFilter, directly or through MapNames. Everything below the entry stores values and parses
 * nothing, so it counts on that early return. In the filters and at the top, a nonzero Enable is
 * written as on, but the details follow only if it is exactly 1.
 */
#include "zqprotocolstack/tasks/rules/compliance.h"

#include <algorithm>
#include <iterator>

#include "zqprotocolstack/records/colors.h"
#include "zqprotocolstack/records/face.h"

namespace Quorin {

static constexpr int32_t SkipNone = INT32_MIN;  // for MapFilter: writes all elements

// Writes Enable. If Enable is 1, writes the codes of ShowList, too: by their names, or as numbers if `names` is null.
// Elements with the code `skipped` are written as null, but left out at the end of the array.
template <class Filter> static void MapFilter(Fields f, Filter& r, int32_t skipped, const Names* names = nullptr) {
  f["Enable"].store(r.Enable != 0);
  // The cast turns a negative count into a huge one, so the minimum bounds the loop by the array
  // in either case: both 40 and -1 give 32 for a list of 32 elements.
  const uint32_t n = r.Enable == 1 ? std::min(uint32_t(r.ShowListNum), uint32_t(std::size(r.ShowList))) : 0;
  const Fields list = f["ShowList"];
  for (uint32_t i = 0; i < n; ++i) {
    int32_t code = r.ShowList[i];
    // The index moves on although nothing is stored: with `skipped` 0, the codes {2, 0, 1} fill
    // elements 0 and 2, while {2, 1, 0} fill just 0 and 1.
    if (code == skipped) continue;
    if (names) list[int(i)].name(code, *names);
    else list[int(i)].store(code);
  }
}
// Code 0 is skipped by default because most lists passed here start with a comma, which gives 0 an
// empty name.
template <class Filter> static void MapNames(Fields f, Filter& r, Names names, int32_t skipped = 0) {
  MapFilter(f, r, skipped, &names);
}

static constexpr Names AgeNames = ",Child,Adult,Elderly";
static void Map(Fields f, NET_AGE_DESC& r) {
  f("Name", r.Name, AgeNames);
  f.all("Range", r.Range);
}

static void Map(Fields f, NET_HUMAN_COMPLIANT_FORMAT& r) {
  MapNames(f["Age"], r.Age, AgeNames);
  // Desc is a bare pointer without a size, so its count is worked out as for ShowList, with the
  // same limit of 16. If Enable isn't 1, the count is 0.
  uint32_t ages = r.Age.Enable == 1 ? std::min(uint32_t(r.Age.ShowListNum), 16u) : 0;
  f["Age"]("Desc", r.Age.Desc, ages);
  MapNames(f["Sex"], r.Sex, ",Male,Female");
  MapNames(f["Emotion"], r.Emotion, EmotionNames);
  MapFilter(f["Glasses"], r.Glasses, SkipNone);
  if (r.Glasses.Enable == 1) f["Glasses"]("HasGlasses", r.Glasses.HasGlasses);
  MapFilter(f["Mask"], r.Mask, 0);
  MapNames(f["Beard"], r.Beard, ",None,Beard");
  MapNames(f["CoatType"], r.CoatType, ",LongSleeve,ShortSleeve");
  // With SkipNone, colour code 0 is looked up in HumanColorNames like any other, instead of
  // leaving a gap.
  MapNames(f["CoatColor"], r.CoatColor, HumanColorNames, SkipNone);
  MapNames(f["TrousersType"], r.TrousersType, ",ShortPants,Pants,Skirt");
  MapNames(f["TrousersColor"], r.TrousersColor, HumanColorNames, SkipNone);
  MapNames(f["HasBag"], r.HasBag, ",Bag,CarrierBag,ShoulderBag,None");
  MapNames(f["HasUmbrella"], r.HasUmbrella, ",WithUmbrella,NoUmbrella");
  MapNames(f["RainCoat"], r.RainCoat, ",Yes,No");
  MapNames(f["HasHat"], r.HasHat, ",WithHat,WithHelmet,NoHat");
  MapNames(f["Helmet"], r.Helmet, HumanColorNames, SkipNone);
  if (r.Helmet.Enable == 1) f["Helmet"]("HasHelmet", r.Helmet.HasHelmet);
  // Here 0 is a value of its own and only -1 leaves a gap: {0, -1} writes the single element 0.
  MapFilter(f["Vest"], r.Vest, -1);
  MapNames(f["HairStyle"], r.HairStyle, ",Long,Short,Ponytail,Updo,HeadCovered");
  MapNames(f["Angle"], r.Angle, ",Front,Side,Rear");
  MapNames(f["HoldBaby"], r.HoldBaby, ",Hold,NoHold");
}

static void Map(Fields f, NET_VEHICLE_COMPLIANT_FORMAT& r) {
  MapNames(f["VehicleColor"], r.VehicleColor, ObjectColorNames);
  MapFilter(f["Brand"], r.Brand, SkipNone);
  MapNames(f["VehicleType"], r.VehicleType, CompliantVehicleNames);
  MapNames(f["PlateColor"], r.PlateColor, CompliantPlateColorNames, SkipNone);
  MapNames(f["Calling"], r.Calling, ",Calling,NoCall");
  MapNames(f["SafeBelt"], r.SafeBelt, ",WithSafeBelt,WithoutSafeBelt");
  MapNames(f["Attachment"], r.Attachment, ",Furniture,Pendant,TissueBox,PerfumeBox,Danger,None,Card");
}

static void Map(Fields f, NET_NON_MOTOR_COMPLIANT_FORMAT& r) {
  MapNames(f["NonMotorColor"], r.NonMotorColor, ObjectColorNames);
  f["NumOfCycling"]["Enable"].store(r.NumOfCycling.Enable != 0);
  // ShowList is a plain number here, not an array, so MapFilter can't be used.
  if (r.NumOfCycling.Enable == 1) f["NumOfCycling"]("ShowList", r.NumOfCycling.Number);
  MapNames(f["Category"], r.Category, CompliantNonMotorNames);
}

static void Map(Fields f, NET_COMPLIANT_FORMAT& r) {
  f("Human", r.Human, r.HasHuman);
  f("Vehicle", r.Vehicle, r.HasVehicle);
  f("NonMotor", r.NonMotor, r.HasNonMotor);
  // Boat has no flag like HasHuman, so BoatType gets at least its Enable whenever a
  // CompliantFormat is written.
  MapNames(f["Boat"]["BoatType"], r.Boat.BoatType, ",SandMiningShip");
}

void Map(Fields f, NET_COMPLIANT_INFO& r) {
  if (f.reading()) return;
  f("CompliantType", r.CompliantType);
  f["CompliantEnable"].store(r.CompliantEnable != 0);
  if (r.CompliantEnable == 1) f("CompliantFormat", r.CompliantFormat);
}

}  // namespace Quorin
