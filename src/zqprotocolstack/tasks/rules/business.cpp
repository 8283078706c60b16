/*
 * Maps the records of business rules to and from JSON, and lists them by event code in a table at
 * the end. Four of the rules share MapBusiness, which adapts to the fields that a record has; the
 * others name their members themselves. The rule for installed algorithms has a second level: its
 * text RuleType decides which nested record is mapped, and a type that is not supported ends in a
 * log entry.
 */
#include "zqprotocolstack/tasks/rules/business.h"

#include <string>

#include "Utils/log.h"
#include "zqprotocolstack/events/dictionary.h"

namespace Quorin {

// A template because the records hold the same members in different widths and places. The
// `requires` tests look for a field by its exact name at compile time, so renaming ShopAddress or
// DectRegionNumber in a record would drop the JSON member without any error.
template <class Rule> static void MapBusiness(Fields f, Rule& r) {
  MapTaskRule(f, r);
  f("AlarmPicNum", r.AlarmPicNum);
  f("SnapObjRectEnable", r.SnapObjRectEnable);
  f("MaxReportInterval", r.MaxReportInterval);
  if constexpr (requires { r.ShopAddress; }) f("ShopAddress", r.ShopAddress);
  if constexpr (requires { r.DectRegionNumber; }) f("DectRegionNumber", r.DectRegionNumber);
}

static void Map(Fields f, NET_CITY_NON_MOTOR_PARKING_RULE_INFO& r) {
  MapBusiness(f, r);
  f("SnapShotMode", r.SnapShotMode);
  f("AlarmNum", r.AlarmNum);
  f("Interval", r.Interval);
}

static void Map(Fields f, NET_HUDDLE_MATERIAL_REGION& r) {
  f.orNull("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  // The record holds one more than the JSON number: 0 is read as 1, and 1 is written as 0. A
  // record left at 0 is written as -1. The sums are done unsigned because they then wrap around at
  // the limits, where signed overflow would be undefined.
  if (f.reading()) r.RegionType = int32_t(uint32_t(f["RegionType"].asInt()) + 1);
  else f["RegionType"].store(int32_t(uint32_t(r.RegionType) - 1));
}
static void Map(Fields f, NET_HUDDLE_MATERIAL_RULE_INFO& r) {
  MapBusiness(f, r);
  // Spelled differently from the DectRegionNumber that MapBusiness looks for, so it has to be
  // mapped here.
  f("DetectRegionNumber", r.DetectRegionNumber);
  f("AlarmCycle", r.AlarmCycle);
  f("AlarmThresHold", r.AlarmThresHold);
  f("SizeFilter", r.SizeFilter);
  f("Regions", r.Regions, r.RegionsNum);
  f("RuleType", r.RuleType, ",ConstructionSite");
}

static void Map(Fields f, NET_SHOP_PRESENCE_RULE_INFO& r) { MapBusiness(f, r); }
static void Map(Fields f, NET_FLOW_BUSINESS_RULE_INFO& r) { MapBusiness(f, r); }

static void Map(Fields f, NET_FINANCE_CASH_TRANSACTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  f.orNull("HumanDetectRegion", r.HumanDetectRegion, r.HumanDetectRegionNum);
}

static void Map(Fields f, NET_MOSAIC_TARGET_INFO& r) {
  // A code outside the list is written as the name at position 0: 9 becomes "Unknow", and 2 is
  // "Plate".
  f("MosaicTargetType", r.MosaicTargetType, Names("Unknow,HumanFace,Plate,Human,Vehicle,Nomotor").writeOthersAs(0));
  // -1 stands for a missing member: reading sets it, and writing then leaves the member out. 0 is
  // a real mode and is sent.
  if (f.reading() || r.MosaicMode >= 0) f("MosaicMode", r.MosaicMode, -1);
  f("ObjectIDs", r.ObjectIDs, r.ObjectIDsNum);
}
static void Map(Fields f, MosaicTime& r) {
  f("UTC", r.UTC);
  f("UTCMS", r.UTCMS);
}
static void Map(Fields f, NET_MOSAIC_TIME_INFO& r) {
  f("StartTimeStamp", r.StartTimeStamp);
  f("EndTimeStamp", r.EndTimeStamp);
}
static void Map(Fields f, NET_MOSAIC_AREA_INFO& r) {
  f("MosaicArea", r.MosaicArea);
  f("MosaicTime", r.MosaicTime, r.MosaicTimeNum);
}
static void Map(Fields f, NET_MOSAIC_RULE_INFO& r) {
  f("MosaicTargetInformation", r.MosaicTargetInformation, r.MosaicTargetInformationNum);
  f("MosaicAreaInformation", r.MosaicAreaInformation, r.MosaicAreaInformationNum);
  f("UsageType", r.UsageType, r.UsageTypeNum);
  f.unlessEmpty("RecordTag", r.RecordTag);
  // The two flat fields of the record become one nested object, "VideoStartTime".
  f["VideoStartTime"]("UTC", r.VideoStartUTC);
  f["VideoStartTime"]("UTCMS", r.VideoStartUTCMS);
}

static void Map(Fields f, NET_OPEN_INTELLI_STAY_DETECTION_INFO& r) {
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("TriggerPosition", r.TriggerPosition, r.TriggerPositionNum);
  f("TriggerTargetsNumber", r.TriggerTargetsNumber);
  f("MinDuration", r.MinDuration);
  f("ReportInterval", r.ReportInterval);
  f("TrackDuration", r.TrackDuration);
  f("SizeFilter", r.SizeFilter);
  f("FeatureFilter", r.FeatureFilter, r.FeatureFilterNum);
  f.unlessEmpty("RuleType", r.RuleType);
  f.unlessEmpty("DetectObject", r.DetectObject);
  f("Sensitivity", r.Sensitivity);
  f("LinkedSchemeDetectDuration", r.LinkedSchemeDetectDuration);
  MapFilled(f, "ExcludeRegion", r.ExcludeRegion, r.ExcludeRegionNum);
  f("VehicheSubClass", r.VehicheSubClass, r.VehicheSubClassNum);
  f("WaitTime", r.WaitTime);
  f("AreaID", r.AreaID);
}
// RuleType has to be mapped before it is examined, because when reading it is only filled by that
// line.
static void Map(Fields f, NET_OPEN_INTELLI_RULE_INFO& r) {
  constexpr uint32_t StayDetection = 6;
  f("AlgoPackId", r.AlgoPackId);
  f("Type", r.Type);
  f("RuleType", r.RuleType);
  // The bounded length matters when all 32 bytes are used and no terminating zero is left.
  const std::string type(r.RuleType, strnlen(r.RuleType, sizeof r.RuleType));
  const uint32_t code = EventTypeNameToCode(type.c_str());
  // By now AlgoPackId, Type and RuleType are already mapped, so an unsupported type leaves them in
  // place and only "RuleConfig" is missing. To support another type, add a record pointer and a
  // branch for its code here.
  if (code != StayDetection)
    return LOG(LogError, "VideoAnalyseRule(OpenIntelli)  do not support the rule type :%s, EventCode is %x",
               type.c_str(), code);
  // Only writing needs the caller's record beforehand, so the test does not apply to reading.
  if (f.writing() && !r.pstuStayDetection) return LOG(LogError, "pstRuleInfo->pstuStayDetection is NULL");
  f("RuleConfig", r.pstuStayDetection);
}

// Code 925 stands for all rules of installed algorithms; the actual kind of rule is in the
// record's RuleType.
extern const Rows<RuleType> TaskBusinessRules = {
    {582, TypeOf<NET_SHOP_PRESENCE_RULE_INFO>},
    {590, TypeOf<NET_FLOW_BUSINESS_RULE_INFO>},
    {592, TypeOf<NET_CITY_NON_MOTOR_PARKING_RULE_INFO>},
    {770, TypeOf<NET_FINANCE_CASH_TRANSACTION_RULE_INFO>},
    {841, TypeOf<NET_HUDDLE_MATERIAL_RULE_INFO>},
    {925, TypeOf<NET_OPEN_INTELLI_RULE_INFO>},
    {1202, TypeOf<NET_MOSAIC_RULE_INFO>},
};

}  // namespace Quorin
