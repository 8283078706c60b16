#include "zqprotocolstack/events/conveyor_belts.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_CONVEYER_BELT_BULK_INFO& r) {
  MapEvent(f, r);
  f("RuleID", r.RuleID);
  f("Class", r.Class, SceneClassNames);
  f("DetectLine", r.DetectLine, r.DetectLineNum);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("SizeFilterThreshold", r.SizeFilterThreshold);
  f("Objects", r.Objects, r.ObjectsNum);
  f("SceneImage", r.SceneImage);
  f("ConveyorBeltWidth", r.ConveyorBeltWidth);
  f("BulkEventCount", r.BulkEventCount);
}

void Map(Fields f, DEV_EVENT_CONVEYER_BELT_NONLOAD_INFO& r) {
  MapEvent(f, r);
  f("RuleID", r.RuleID);
  f("Class", r.Class, SceneClassNames);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("SceneImage", r.SceneImage);
  f("AlarmLevel", r.AlarmLevel);
  f("EventDataType", r.EventDataType, ",Real,Alarm");
  f("LoadingRate", r.LoadingRate);
}

void Map(Fields f, DEV_EVENT_CONVEYER_BELT_RUNOFF_INFO& r) {
  MapEvent(f, r);
  f("RuleID", r.RuleID);
  f("Class", r.Class, SceneClassNames);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("WarningThreshold", r.WarningThreshold);
  f("DowntimeThreshold", r.DowntimeThreshold);
  f("AlarmType", r.AlarmType);
  f("Objects", r.Objects, r.ObjectsNum);
  f("SceneImage", r.SceneImage);
  f("RunOffEventCount", r.RunOffEventCount);
  f("RunoffRate", r.RunoffRate);
  f("RunoffDirection", r.RunoffDirection);
  f("AlarmLevel", r.AlarmLevel);
  f("RunOffFlag", r.RunOffFlag);
}

void Map(Fields f, DEV_EVENT_PACK_BROKEN_DETECTION_INFO& r) {
  EventFileInfo& group = EventOf(f).FileInfo;
  f("CountInGroup", group.CountInGroup);
  f("IndexInGroup", group.IndexInGroup);
  MapEvent(f, r);
  f("Class", r.Class, SceneClassNames);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("Objects", r.Objects, r.ObjectsNum);
  f("PresetID", r.PresetID);
}

extern const Rows<EventType> ConveyorBeltEvents = {
    {849, TypeOf<DEV_EVENT_CONVEYER_BELT_BULK_INFO>},   {850, TypeOf<DEV_EVENT_CONVEYER_BELT_NONLOAD_INFO>},
    {851, TypeOf<DEV_EVENT_CONVEYER_BELT_RUNOFF_INFO>}, {853, TypeOf<DEV_EVENT_PACK_BROKEN_DETECTION_INFO>},
    {854, TypeOf<DEV_EVENT_PACK_LAND_DETECTION_INFO>},  {855, TypeOf<DEV_EVENT_PACK_OPEN_DETECTION_INFO>},
};

}  // namespace Quorin
