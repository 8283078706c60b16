/*
 * Maps belt and package events into their structures and lists six event numbers for them. Each
 * mapper leaves the common part to MapSceneEvent and reads the rest itself. The three package
 * events share one mapper, because two of their structures derive from the third.
 */
#include "zqprotocolstack/events/conveyor_belts.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_CONVEYER_BELT_BULK_INFO& r) {
  MapSceneEvent(f, r);
  f("DetectLine", r.DetectLine, r.DetectLineNum);
  f("SizeFilterThreshold", r.SizeFilterThreshold);
  f("ConveyorBeltWidth", r.ConveyorBeltWidth);
  f("BulkEventCount", r.BulkEventCount);
}

void Map(Fields f, DEV_EVENT_CONVEYER_BELT_NONLOAD_INFO& r) {
  MapSceneEvent(f, r);
  f("AlarmLevel", r.AlarmLevel);
  // The position in the list is the value: Real gives 1, Alarm 2, and 0 is left for no name.
  f("EventDataType", r.EventDataType, ",Real,Alarm");
  f("LoadingRate", r.LoadingRate);
}

void Map(Fields f, DEV_EVENT_CONVEYER_BELT_RUNOFF_INFO& r) {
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

void Map(Fields f, DEV_EVENT_PACK_BROKEN_DETECTION_INFO& r) {
  // The group numbers go into the FileInfo of the event behind f, not into r. They are set before
  // MapSceneEvent so that they are already there when the common part is mapped.
  EventFileInfo& group = EventOf(f).FileInfo;
  f("CountInGroup", group.CountInGroup);
  f("IndexInGroup", group.IndexInGroup);
  MapSceneEvent(f, r);
}

extern const Rows<EventType> ConveyorBeltEvents = {
    {849, TypeOf<DEV_EVENT_CONVEYER_BELT_BULK_INFO>},   {850, TypeOf<DEV_EVENT_CONVEYER_BELT_NONLOAD_INFO>},
    {851, TypeOf<DEV_EVENT_CONVEYER_BELT_RUNOFF_INFO>}, {853, TypeOf<DEV_EVENT_PACK_BROKEN_DETECTION_INFO>},
    {854, TypeOf<DEV_EVENT_PACK_LAND_DETECTION_INFO>},  {855, TypeOf<DEV_EVENT_PACK_OPEN_DETECTION_INFO>},
};

}  // namespace Quorin
