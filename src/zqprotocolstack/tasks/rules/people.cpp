/*
 * Maps the rules about people: crowds, counting, climbing, leaving, fights, sleep and faces.
 * TaskPeopleRules finds a record by the name of its rule, not by a number. Most Maps hand the
 * common settings to MapRegionRule or MapSettings and then add their own fields, while the face
 * rules lean on MapFaceGroup, MapFaces and MapFaceAnalysis. Some records serve several rules, so
 * their Maps have to suit each of them.
 */
#include "zqprotocolstack/tasks/rules/people.h"

namespace Quorin {

static void Map(Fields f, NET_RIOTER_DETECTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("DetectModes", r.DetectModes, r.DetectModesNum);
  // Maps the whole array, without a count beside it, unlike DetectModes above.
  f.all("MinDetectRect", r.MinDetectRect);
  f("RioterThreshold", r.RioterThreshold);
}

static void Map(Fields f, NET_NUMBER_STAT_RULE_INFO& r) {
  MapSettings(f, r);
  f("UpperLimit", r.UpperLimit);
  // Codes start at 0 here: 0 is Region and 1 is Entrance. The comma at the end adds an empty name
  // for 2.
  f("Type", r.Type, "Region,Entrance,");
  f.all("Direction", r.Direction);
  f("EnterThreshold", r.EnterThreshold);
  f("ExitThreshold", r.ExitThreshold);
  f("InsideThreshold", r.InsideThreshold);
  f("DetectLine", r.DetectLine, r.DetectLineNum);
  // When writing, only 1 to 1800 goes out; 0 or 2000 leaves the field away. Reading has no such
  // limit.
  if (f.reading() || (r.StayMinDuration >= 1 && r.StayMinDuration <= 1800)) f("StayMinDuration", r.StayMinDuration);
}

// The line is all that this rule maps; no common settings such as a region or a sensitivity go
// with it.
static void Map(Fields f, NET_CLIMB_DETECTION_RULE_INFO& r) { f.orNull("DetectLine", r.DetectLine, r.DetectLineNum); }

static void Map(Fields f, NET_LEAVE_DETECTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  f.all("PersonLimit", r.PersonLimit);
}

static void Map(Fields f, NET_MAN_NUM_DETECTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("Threshold", r.Threshold);
  f("DetectType", r.DetectType);
  f("PlanId", r.PlanId);
  f("StayDetectEnable", r.StayDetectEnable);
  // Goes out unchecked, unlike the field of the same name in NET_NUMBER_STAT_RULE_INFO, which is
  // limited to 1 to 1800.
  f("StayMinDuration", r.StayMinDuration);
  f("ManNumAlarmEnable", r.ManNumAlarmEnable);
  f.all("PersonNum", r.PersonNum);
}

// Handles the single elements of LinkGroup, so a change here reaches the comparison of faces
// below.
void Map(Fields f, NET_LINK_GROUP_INFO& r) { MapFaceGroup(f, r); }
static void Map(Fields f, NET_STRANGER_MODE_INFO& r) { MapFaces(f, r); }
static void Map(Fields f, NET_FACE_ANALYSIS_RULE_INFO& r) { MapFaceAnalysis(f, r); }

static void Map(Fields f, NET_STEREO_FIGHT_DETECTION_RULE_INFO& r) {
  MapRegionRule(f, r);
  // The empty first name leaves 0 for no action; 1 is DrasticMotion, 2 SingleFight and 3
  // MultiFight.
  MapNameIfAny(f, "ActionType", r.ActionType, ",DrasticMotion,SingleFight,MultiFight");
}

// Serves StereoFallDetection, PhoneCallDetect and SmokingDetect, so a field added here would go
// into all three.
static void Map(Fields f, NET_PERSON_BEHAVIOUR_RULE_INFO& r) { MapRegionRule(f, r); }

static void Map(Fields f, NET_BANNER_DETECTION_RULE_INFO& r) {
  MapSettings(f, r);
  f("BannerPercent", r.BannerPercent);
}

static void Map(Fields f, NET_FACE_ATTRIBUTE_RULE_INFO& r) {
  MapRegionRule(f, r);
  // The codes are positions in FaceFeatureNames, and FeatureListNum tells how many of them are in
  // use.
  f("FeatureList", r.FeatureList, r.FeatureListNum, FaceFeatureNames);
  f("TriggerTargets", r.TriggerTargets);
}

static void Map(Fields f, NET_FACE_COMPARE_RULE_INFO& r) {
  f("RemoveRepeatInterval", r.RemoveRepeatInterval);
  f("StayInterval", r.StayInterval);
  f("WanderInterval", r.WanderInterval);
  f("LinkGroup", r.LinkGroup, r.LinkGroupNum);
  f("StrangerMode", r.StrangerMode);
}

static void Map(Fields f, NET_FEATURE_ABSTRACT_RULE_INFO& r) {
  f("FeatureVersions", r.FeatureVersions, r.FeatureVersionsNum);
  // When writing, a number outside 0 to 3 is dropped rather than sent, so -1 can stand for an
  // unset type.
  if (f.reading() || (r.AbstractType >= 0 && r.AbstractType <= 3)) f("AbstractType", r.AbstractType);
}

static void Map(Fields f, NET_SLEEP_DETECT_RULE_INFO& r) {
  MapSettings(f, r);
  f("RuleType", r.RuleType, r.RuleTypeNum);
  // Codes follow the order of the names, from 1 for NoPerson to 7 for Sleep, so new names belong
  // at the end.
  MapNameIfAny(f, "TriggerMode", r.TriggerMode, ",NoPerson,Leave,Static,OutPersonLimit,NoMoving,OnTable,Sleep");
}

static void Map(Fields f, NET_REGION_NUM_STAT_RULE_INFO& r) {
  MapRegionRule(f, r);
  f("snapObjRectEnable", r.snapObjRectEnable);
  // Without an empty first name, the codes start at 0: 0 is interval and 1 is change. A record
  // filled with zeros therefore asks for interval.
  f("StatMode", r.StatMode, "interval,change");
}

// The keys are the names of the rules, so a changed spelling would keep a rule from being found.
// `extern` gives the constant external linkage, which a const at namespace scope wouldn't have by
// itself.
extern const Rows<RuleType> TaskPeopleRules = {
    {"RioterDetection", TypeOf<NET_RIOTER_DETECTION_RULE_INFO>},
    {"NumberStat", TypeOf<NET_NUMBER_STAT_RULE_INFO>},
    {"ClimbDetection", TypeOf<NET_CLIMB_DETECTION_RULE_INFO>},
    {"LeaveDetection", TypeOf<NET_LEAVE_DETECTION_RULE_INFO>},
    {"ManNumDetection", TypeOf<NET_MAN_NUM_DETECTION_RULE_INFO>},
    {"FaceAnalysis", TypeOf<NET_FACE_ANALYSIS_RULE_INFO>},
    {"StereoFightDetection", TypeOf<NET_STEREO_FIGHT_DETECTION_RULE_INFO>},
    {"StereoFallDetection", TypeOf<NET_PERSON_BEHAVIOUR_RULE_INFO>},
    {"BannerDetection", TypeOf<NET_BANNER_DETECTION_RULE_INFO>},
    {"FaceAttribute", TypeOf<NET_FACE_ATTRIBUTE_RULE_INFO>},
    {"FaceCompare", TypeOf<NET_FACE_COMPARE_RULE_INFO>},
    {"PhoneCallDetect", TypeOf<NET_PERSON_BEHAVIOUR_RULE_INFO>},
    {"SmokingDetect", TypeOf<NET_PERSON_BEHAVIOUR_RULE_INFO>},
    {"FeatureAbstract", TypeOf<NET_FEATURE_ABSTRACT_RULE_INFO>},
    {"SleepDetect", TypeOf<NET_SLEEP_DETECT_RULE_INFO>},
    {"RegionNumStat", TypeOf<NET_REGION_NUM_STAT_RULE_INFO>},
};

}  // namespace Quorin
