/*
 * Ties the fields of each behaviour rule record to the JSON members of the rule's configuration. A
 * Map function usually hands the members that many rules share to MapRegionRule or MapTaskRule,
 * then names those of its own rule. The same function serves reading and writing, so a condition
 * on the direction has to be explicit. The functions are static: other files reach them through
 * the table at the end, which goes from event code to record type.
 */
#include "zqprotocolstack/tasks/rules/behaviour.h"

namespace Quorin {

static void Map(Fields f, NET_RIOTER_DETECTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("DetectModes", r.DetectModes, r.DetectModesNum);
  // `all` takes the array without a count: both points belong to the value.
  f.all("MinDetectRect", r.MinDetectRect);
  f("RioterThreshold", r.RioterThreshold);
}

static void Map(Fields f, NET_LEFT_DETECTION_RULE_INFO& r) { MapRegionRule(f, r); }

static void Map(Fields f, NET_STAY_DETECTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("TriggerTargetsNumber", r.TriggerTargetsNumber);
  f("RuleType", r.RuleType);
  f("DetectObject", r.DetectObject, ",HangingPackage");
}

static void Map(Fields f, NET_MOVE_DETECTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("TriggerSpeed", r.TriggerSpeed);
  // A code is the position in the comma-separated list. The list starts with a comma, so 0 is the
  // empty name and 2 is "AbruptSpeedup".
  f("DetectType", r.DetectType, r.DetectTypeNum, ",FastMove,AbruptSpeedup,AbruptSlowdown");
}

static void Map(Fields f, NET_NUMBER_STAT_RULE_INFO& r) {
  MapTaskRule(f, r);
  f("UpperLimit", r.UpperLimit);
  // No comma in front here, so the names start at 0: "Region" is 0 and "Entrance" is 1.
  f("Type", r.Type, "Region,Entrance,");
  f.all("Direction", r.Direction);
  f("EnterThreshold", r.EnterThreshold);
  f("ExitThreshold", r.ExitThreshold);
  f("InsideThreshold", r.InsideThreshold);
  f("DetectLine", r.DetectLine, r.DetectLineNum);
  // Writing leaves the member out unless the value is from 1 to 1800: 0 and 1801 are dropped, 1800
  // is sent. Reading takes the member without this test.
  if (f.reading() || (r.StayMinDuration >= 1 && r.StayMinDuration <= 1800)) f("StayMinDuration", r.StayMinDuration);
}

static void Map(Fields f, NET_MAN_NUM_DETECTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("Threshold", r.Threshold);
  // Sent as a bare number, unlike the DetectType of the movement rule, which goes by name.
  f("DetectType", r.DetectType);
  f("MaxHeight", r.MaxHeight);
  f("MinHeight", r.MinHeight);
  f("PlanId", r.PlanId);
  f("StayDetectEnable", r.StayDetectEnable);
  f("StayMinDuration", r.StayMinDuration);
  f("ManNumAlarmEnable", r.ManNumAlarmEnable);
  f.all("PersonNum", r.PersonNum);
}

static void Map(Fields f, NET_REGION_NUM_STAT_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("snapObjRectEnable", r.snapObjRectEnable);
  f("StatMode", r.StatMode, "interval,change");
}

static void Map(Fields f, NET_STEREO_FIGHT_DETECTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("MaxHeight", r.MaxHeight);
  f("MinHeight", r.MinHeight);
  MapNameIfAny(f, "ActionType", r.ActionType, ",DrasticMotion,SingleFight,MultiFight");
}

// Calls neither of the shared helpers: the line is all that this rule has.
static void Map(Fields f, NET_CLIMB_DETECTION_RULE_INFO& r) { f.orNull("DetectLine", r.DetectLine, r.DetectLineNum); }

static void Map(Fields f, NET_PERSON_BEHAVIOUR_RULE_INFO& r) { MapRegionRule(f, r); }

static void Map(Fields f, NET_LEAVE_DETECTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  f.all("PersonLimit", r.PersonLimit);
}

static void Map(Fields f, NET_SLEEP_DETECT_RULE_INFO& r) {
  MapTaskRule(f, r);
  f("RuleType", r.RuleType, r.RuleTypeNum);
  MapNameIfAny(f, "TriggerMode", r.TriggerMode, ",NoPerson,Leave,Static,OutPersonLimit,NoMoving,OnTable,Sleep");
}

// A new rule needs a Map function above and a row here. Several codes may share one record, as 5
// and 278 do. `extern` is needed because a const object at namespace scope is otherwise visible in
// its own file only.
extern const Rows<RuleType> TaskBehaviourRules = {
    {5, TypeOf<NET_LEFT_DETECTION_RULE_INFO>},      {6, TypeOf<NET_STAY_DETECTION_RULE_INFO>},
    {7, TypeOf<NET_STAY_DETECTION_RULE_INFO>},  // wandering
    {9, TypeOf<NET_MOVE_DETECTION_RULE_INFO>},      {11, TypeOf<NET_RIOTER_DETECTION_RULE_INFO>},
    {16, TypeOf<NET_NUMBER_STAT_RULE_INFO>},        {278, TypeOf<NET_LEFT_DETECTION_RULE_INFO>},  // parked cars
    {296, TypeOf<NET_CLIMB_DETECTION_RULE_INFO>},   {297, TypeOf<NET_LEAVE_DETECTION_RULE_INFO>},
    {526, TypeOf<NET_MAN_NUM_DETECTION_RULE_INFO>}, {567, TypeOf<NET_STEREO_FIGHT_DETECTION_RULE_INFO>},
    {569, TypeOf<NET_PERSON_BEHAVIOUR_RULE_INFO>},  // falls
    {602, TypeOf<NET_PERSON_BEHAVIOUR_RULE_INFO>},  // telephones
    {603, TypeOf<NET_PERSON_BEHAVIOUR_RULE_INFO>},  // smokes
    {670, TypeOf<NET_SLEEP_DETECT_RULE_INFO>},      {1092, TypeOf<NET_REGION_NUM_STAT_RULE_INFO>},
};

}  // namespace Quorin
