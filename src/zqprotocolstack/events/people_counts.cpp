/*
 * Fills the records of events that count people or compare such counts, for example with the
 * number of seats. PeopleCountEvents finds the record type by the number of the event, and the Map
 * for that type reads the JSON: first the common members through MapSceneEvent or MapEvent, then
 * the counts and names of its own. Regions and categories, which come as lists of structs, have a
 * Map for a single element.
 */
#include "zqprotocolstack/events/people_counts.h"

#include "config/rules/class_names.h"
#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_CROWD_LEVEL_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("TriggerMode", r.TriggerMode, ",Adaptive,Custom");
  f("CrowdDetectNum", r.CrowdDetectNum);
  f("CrowdRankResult", r.CrowdRankResult);
  f("CrowdGroupName", r.CrowdGroupName);
}

// Reads nothing beyond the common members, but gives the type a Map like the other TypeOf rows
// below.
void Map(Fields f, DEV_EVENT_REGION_DEFENSE_DETECTION_INFO& r) { MapEvent(f, r); }

void Map(Fields f, DEV_EVENT_HEAD_LIFT_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  // Class is a number in this record, so the name is looked up in RuleClassNames. The other
  // records here keep Class as text.
  f("Class", r.Class, RuleClassNames);
  f("FaceCount", r.FaceCount);
  f("HumanCount", r.HumanCount);
}

static void Map(Fields f, DEV_EVENT_MULTI_MAN_NUM_DETECTION_INFO::Region& r) {
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
}

void Map(Fields f, DEV_EVENT_MULTI_MAN_NUM_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  // Info is a pointer, so the record sets no limit to the number of regions, unlike the 20 points
  // within a region.
  f("Info", r.Info, r.InfoNum);
}

void Map(Fields f, DEV_EVENT_OBJECT_QUANTITY_DETECTION_INFO& r) { MapSceneEvent(f, r); }

void Map(Fields f, DEV_EVENT_ACTION_COUNT_INFO& r) {
  MapSceneEvent(f, r);
  f("AlgorithmName", r.AlgorithmName);
  f("AlarmID", r.AlarmID);
  f("ActionName", r.ActionName);
  f("ActionCount", r.ActionCount);
}

void Map(Fields f, DEV_EVENT_POSE_EXCEPTION_NUM_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  // Position 0 has a name here, Unknown. Lying and Bend in the JSON become 1 and 3, with a
  // PostureTypeNum of 2.
  f("PostureType", r.PostureType, r.PostureTypeNum, "Unknown,Lying,Upright,Bend,SitGround,SitChair");
}

void Map(Fields f, DEV_EVENT_ATTENDANCE_RATE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("TotalCount", r.TotalCount);
  f("HumanCount", r.HumanCount);
}

void Map(Fields f, DEV_EVENT_SEATING_RATE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("SeatCount", r.SeatCount);
  f("HumanCount", r.HumanCount);
}

static void Map(Fields f, DEV_EVENT_PERSONNEL_CATEGORY_COUNT_INFO::Category& r) {
  f("Type", r.Type);
  f("TotalNum", r.TotalNum);
}

void Map(Fields f, DEV_EVENT_PERSONNEL_CATEGORY_COUNT_INFO& r) {
  MapSceneEvent(f, r);
  // The record has three separate members instead of an image struct, so they are read one by one.
  // The index falls back to -1 because 0 is a valid index.
  const Fields sceneImage = f["SceneImage"];
  sceneImage("IndexInData", r.SceneImageIndexInData, -1);
  sceneImage("Offset", r.SceneImageOffset);
  sceneImage("Length", r.SceneImageLength);
  f("PersonInfo", r.PersonInfo, r.PersonInfoNum);
}

// The keys are numbers, not names. The types in this table have a Map above, even if it only
// forwards, so the rows use TypeOf.
extern const Rows<EventType> PeopleCountEvents = {
    {917, TypeOf<DEV_EVENT_CROWD_LEVEL_DETECTION_INFO>},
    {918, TypeOf<DEV_EVENT_REGION_DEFENSE_DETECTION_INFO>},
    {1030, TypeOf<DEV_EVENT_HEAD_LIFT_DETECTION_INFO>},
    {1087, TypeOf<DEV_EVENT_MULTI_MAN_NUM_DETECTION_INFO>},
    {1088, TypeOf<DEV_EVENT_OBJECT_QUANTITY_DETECTION_INFO>},
    {1134, TypeOf<DEV_EVENT_ACTION_COUNT_INFO>},
    {1154, TypeOf<DEV_EVENT_POSE_EXCEPTION_NUM_DETECTION_INFO>},
    {1206, TypeOf<DEV_EVENT_ATTENDANCE_RATE_DETECTION_INFO>},
    {1207, TypeOf<DEV_EVENT_SEATING_RATE_DETECTION_INFO>},
    {1214, TypeOf<DEV_EVENT_PERSONNEL_CATEGORY_COUNT_INFO>},
};

}  // namespace Quorin
