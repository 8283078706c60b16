/*
 * Fills the records of belt, package, crane and material events from their JSON. ConveyorEvents
 * maps each event name to a record type, and that type selects the Map overload to run. An
 * overload leaves the common part to MapSceneEvent and reads the event's own keys itself. Events
 * with nothing of their own are listed with SceneOnly and have no Map here.
 */
#include "zqprotocolstack/events/works/conveyors.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_CONVEYER_BELT_BULK_INFO& r) {
  MapSceneEvent(f, r);
  f("DetectLine", r.DetectLine, r.DetectLineNum);
  f("SizeFilterThreshold", r.SizeFilterThreshold);
  f("ConveyorBeltWidth", r.ConveyorBeltWidth);
  f("BulkEventCount", r.BulkEventCount);
}

static void Map(Fields f, DEV_EVENT_CONVEYER_BELT_NONLOAD_INFO& r) {
  MapSceneEvent(f, r);
  f("AlarmLevel", r.AlarmLevel);
  // Codes are positions in the list, and the empty first entry takes 0: "Real" gives 1 and "Alarm"
  // gives 2.
  f("EventDataType", r.EventDataType, ",Real,Alarm");
  f("LoadingRate", r.LoadingRate);
}

static void Map(Fields f, DEV_EVENT_CONVEYER_BELT_RUNOFF_INFO& r) {
  MapSceneEvent(f, r);
  f("WarningThreshold", r.WarningThreshold);
  f("DowntimeThreshold", r.DowntimeThreshold);
  f("AlarmType", r.AlarmType);
  f("RunOffEventCount", r.RunOffEventCount);
  f("RunoffRate", r.RunoffRate);
  f("RunoffDirection", r.RunoffDirection);
  f("AlarmLevel", r.AlarmLevel);
  f("RunOffFlag", r.RunOffFlag);
}

static void Map(Fields f, DEV_EVENT_CONVEYOR_BELT_COAL_RATIO_INFO& r) {
  MapSceneEvent(f, r);
  f("CoalData", r.CoalData);
  f("AlarmOutMode", r.AlarmOutMode);
}

// The records for landed and opened packages derive from this one without adding fields, so this
// overload accepts them too.
static void Map(Fields f, DEV_EVENT_PACK_BROKEN_DETECTION_INFO& r) {
  // The group numbers go into the event that f belongs to, not into r. Keep this ahead of
  // MapSceneEvent, so that whatever it takes from the event's file info already includes them.
  EventFileInfo& group = EventOf(f).FileInfo;
  f("CountInGroup", group.CountInGroup);
  f("IndexInGroup", group.IndexInGroup);
  MapSceneEvent(f, r);
}

static void Map(Fields f, DEV_EVENT_CRANE_LOAD_STAY_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("DetectObject", r.DetectObject, ",HangingPackage");
  f("Type", r.Type);
  f["SceneImage"]("Length", r.SceneImageLength);
  // Index 0 is a valid picture, so a missing index has to become -1 to stay distinguishable.
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
}

static void Map(Fields f, DEV_EVENT_CONVEYOR_ARTICLE_TYPE_INFO& r) {
  MapSceneEvent(f, r);
  f("ArticleType", r.ArticleType, ",AnchorRod");
  f("ArticleEventCount", r.ArticleEventCount);
}

static void Map(Fields f, DEV_EVENT_CONVEYOR_BELT_STATUS_INFO& r) {
  MapSceneEvent(f, r);
  f("CoalData", r.CoalData);
  // The third argument is the value for a missing key: without "StatusType" the record gets 2, not
  // 0.
  f("StatusType", r.StatusType, 2);
  f("ObjectStatusType", r.ObjectStatusType);
  // One event can carry several rule types. Each name becomes its position in the list, so
  // "MoveToStop" is stored as 3, and RuleTypeNum receives how many were stored.
  f("RuleType", r.RuleType, r.RuleTypeNum, ",SthToNth,NthToSth,MoveToStop,StopToMove");
  f("StatusTypeObjRst", r.StatusTypeObjRst);
}

static void Map(Fields f, DEV_EVENT_MATERIAL_FLOW_STATUS_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("UserName", r.UserName);
  f("State", r.State);
}

extern const Rows<EventType> ConveyorEvents = {
    {"ConveyorBlockDetection", SceneOnly<DEV_EVENT_CONVEYORBLOCK_DETECTION_INFO>},
    {"ConveyorBeltBulk", TypeOf<DEV_EVENT_CONVEYER_BELT_BULK_INFO>},
    {"ConveyorBeltNonLoad", TypeOf<DEV_EVENT_CONVEYER_BELT_NONLOAD_INFO>},
    {"ConveyorBeltRunOff", TypeOf<DEV_EVENT_CONVEYER_BELT_RUNOFF_INFO>},
    {"ConveyorBeltCoalRatio", TypeOf<DEV_EVENT_CONVEYOR_BELT_COAL_RATIO_INFO>},
    {"PackBrokenDetection", TypeOf<DEV_EVENT_PACK_BROKEN_DETECTION_INFO>},
    {"PackLandDetection", TypeOf<DEV_EVENT_PACK_LAND_DETECTION_INFO>},
    {"PackOpenDetection", TypeOf<DEV_EVENT_PACK_OPEN_DETECTION_INFO>},
    {"CraneLoadStayDetection", TypeOf<DEV_EVENT_CRANE_LOAD_STAY_DETECTION_INFO>},
    {"ConveyorArticleType", TypeOf<DEV_EVENT_CONVEYOR_ARTICLE_TYPE_INFO>},
    {"ConveyorNthToSthDetection", SceneOnly<DEV_EVENT_CONVEYOR_NTH_TO_STH_DETECTION_INFO>},
    {"ConveyorSthToNthDetection", SceneOnly<DEV_EVENT_CONVEYOR_STH_TO_NTH_DETECTION_INFO>},
    {"ConveyorBeltStatus", TypeOf<DEV_EVENT_CONVEYOR_BELT_STATUS_INFO>},
    {"MaterialFlowStatusDetection", TypeOf<DEV_EVENT_MATERIAL_FLOW_STATUS_DETECTION_INFO>},
};

}  // namespace Quorin
