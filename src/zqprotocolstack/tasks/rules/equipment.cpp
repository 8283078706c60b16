/*
 * Maps the rules that read dials and texts and that watch signal lights and electrical equipment,
 * and lists them by number in TaskEquipmentRules. The parts that rules have in common go through
 * MapRegionRule or MapTaskRule first, then each Map adds its own fields. Several numbers share a
 * record, so a change to one Map can reach several rules. The text rule is the one with real
 * logic, as its number limits and its regions depend on other members.
 */
#include "zqprotocolstack/tasks/rules/equipment.h"

#include <algorithm>

namespace Quorin {

static void Map(Fields f, NET_DIAL_RECOGNITION_RULE_INFO& r) {
  // A code is the position in this list, so names can't be moved or removed: 1 is Platen, 3
  // PointerMeter and 13 DialSwtich. The two literals join into one string, and the comma at the
  // end of the first keeps OilLevel and DialSwtich apart.
  constexpr Names Types =
      ",Platen,Knife,PointerMeter,OilMeter,Led,Lcd,Light,Switch,Respirator,CharIndictor,PointerIndictor,OilLevel,"
      "DialSwtich";
  MapRegionRule(f, r);
  MapNameIfAny(f, "Type", r.Type, Types);
  f("KinfeOpenAngleThreshold", r.KinfeOpenAngleThreshold);
  f("KinfeClossAngleThreshold", r.KinfeClossAngleThreshold);
}

static void Map(Fields f, NET_ELECTRIC_FAULT_DETECT_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("AirborneDetectEnable", r.AirborneDetectEnable);
  f("NestDetectEnable", r.NestDetectEnable);
  f("DialDetectEnable", r.DialDetectEnable);
  f("LeakageDetectEnable", r.LeakageDetectEnable);
  f("DoorDetectEnable", r.DoorDetectEnable);
  f("RespiratorDetectEnable", r.RespiratorDetectEnable);
  f("SmokingDetectEnable", r.SmokingDetectEnable);
  f("InsulatorDetectEnable", r.InsulatorDetectEnable);
  f("CoverPlateDetectEnable", r.CoverPlateDetectEnable);
  f("PressingPlateDetectEnable", r.PressingPlateDetectEnable);
  f("MetalCorrosion", r.MetalCorrosion);
  // This member stands behind the region in the record, unlike the other switches. Members are
  // reached by name, so the order of the calls doesn't have to follow the layout.
  f("WearDetectEnable", r.WearDetectEnable);
}

static void Map(Fields f, NET_SIGNAL_LIGHT_DETECTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("AnomalySecond", r.AnomalySecond);
}
// A type of its own selects this overload, which beats the conversion to the base, so rules 1051
// and 1053 go without AnomalySecond.
static void Map(Fields f, LightBlockingRule& r) { MapRegionRule(f, r); }

static void Map(Fields f, NET_SIGNAL_LIGHT_SKEW_DETECTION_RULE_INFO& r) {
  MapTaskRule(f, r);
  f("AnomalySecond", r.AnomalySecond);
}

static void Map(Fields f, NET_OCR_DETECTION_RULE_INFO& r) {
  MapTaskRule(f, r);
  f("Type", r.Type);
  // When writing, the limits go out only for Type 0. When reading, they are looked up whatever
  // Type is.
  if (f.reading() || !r.Type) {
    const Fields number = f["Number"];
    number("Validbit", r.Validbit);
    number("DetectType", r.DetectType);
    number("UpperLimit", r.UpperLimit);
    number("LowerLimit", r.LowerLimit);
  }
  f("RepeatedReport", r.RepeatedReport);
  f("FuncType", r.FuncType);
  f("AlarmType", r.AlarmType);
  f("MinStringLength", r.MinStringLength);
  f("MaxStringLength", r.MaxStringLength);
  f("DetectLine", r.DetectLine, r.DetectLineNum);
  f("Direction", r.Direction, ",LeftToRight,RightToLeft,Both");
  f("ObjStableSecond", r.ObjStableSecond);
  const Fields regions = f["RecogRegion"];
  // When reading, the number of regions comes from the array itself: 60 entries count as 50, and a
  // value that isn't an array counts as 0.
  if (f.reading()) r.RecogRegionNum = regions.isArray() ? std::min(regions.size(), 50u) : 0;
  // When writing, RecogRegionNum comes from the caller, so it is limited to 50 once more. If the
  // regions have no points, writing skips the loop, and no empty lists go out.
  for (uint32_t i = 0; (f.reading() || r.RecogRegionPointNum) && i < std::min(r.RecogRegionNum, 50u); ++i)
    regions[int(i)].list(r.RecogRegion[i], r.RecogRegionPointNum);
  f("RegionID", r.RegionID, r.RegionIDNum);
}

extern const Rows<RuleType> TaskEquipmentRules = {
    {881, TypeOf<NET_DIAL_RECOGNITION_RULE_INFO>},
    {882, TypeOf<NET_ELECTRIC_FAULT_DETECT_RULE_INFO>},
    {920, TypeOf<NET_DIAL_RECOGNITION_RULE_INFO>},
    {921, TypeOf<NET_OCR_DETECTION_RULE_INFO>},
    {1048, TypeOf<NET_SIGNAL_LIGHT_DETECTION_RULE_INFO>},  // light on
    {1049, TypeOf<NET_SIGNAL_LIGHT_DETECTION_RULE_INFO>},  // flashing yellow
    {1050, TypeOf<NET_SIGNAL_LIGHT_DETECTION_RULE_INFO>},  // not bright enough
    {1051, TypeOf<LightBlockingRule>},
    {1052, TypeOf<NET_SIGNAL_LIGHT_DETECTION_RULE_INFO>},  // one colour always on
    {1053, TypeOf<LightBlockingRule>},                     // screen dark
    {1054, TypeOf<NET_SIGNAL_LIGHT_DETECTION_RULE_INFO>},  // light off
    {1221, TypeOf<NET_SIGNAL_LIGHT_SKEW_DETECTION_RULE_INFO>},
};

}  // namespace Quorin
