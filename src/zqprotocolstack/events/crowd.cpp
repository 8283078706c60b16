/*
 * Maps fights, people counts, crowd density, queues and object detection into their structures,
 * and lists them by event number. Most mappers call MapSceneEvent and then read their own fields.
 * Flow statistics use the plainer MapEvent, as their structure has no objects, region or scene
 * picture.
 */
#include "zqprotocolstack/events/crowd.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_FIGHT_INFO& r) {
  MapSceneEvent(f, r);
  // DrasticMotion gives 1, SingleFight 2, MultiFight 3.
  f("ActionType", r.ActionType, ",DrasticMotion,SingleFight,MultiFight");
  // The default -1 says there is no such picture, since 0 is a usable index.
  f["HumanImage"]("IndexInData", r.HumanImageIndexInData, -1);
  f["FaceImage"]("IndexInData", r.FaceImageIndexInData, -1);
  f["FaceSceneImage"]("IndexInData", r.FaceSceneImageIndexInData, -1);
  f.ifPresent("HumanAttributes", r.HumanAttributes);
  // Reads the same key again into a second record. Both are allocated on their own, so both have
  // to be released.
  f.ifPresent("HumanAttributes", r.HumanAttributesEx);
  f.ifPresent("FaceAttributes", r.FaceAttributes);
}

void Map(Fields f, DEV_EVENT_FLOWSTAT_INFO& r) {
  MapEvent(f, r);
  f("Left", r.Left);
  f("Right", r.Right);
  f("UpperLimit", r.UpperLimit);
}

void Map(Fields f, DEV_EVENT_NUMBERSTAT_INFO& r) {
  MapSceneEvent(f, r);
  f("Number", r.Number);
  f("UpperLimit", r.UpperLimit);
  f("EnteredNumber", r.EnteredNumber);
  f("ExitedNumber", r.ExitedNumber);
  f("IsCompliant", r.IsCompliant);
  // EnterOver is 1 and PassOver 4; 0 means no name was given.
  f("Type", r.Type, ",EnterOver,ExitOver,InsideOver,PassOver");
  f("PassedNumber", r.PassedNumber);
}

void Map(Fields f, DEV_EVENT_DENSITYDETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("Unit", r.Unit);
  f("Value", r.Value);
}

// No line here calls this overload by name; it is for the templates that map the queue's list and
// pick it by the type of the element.
static void Map(Fields f, QueueObjectInfo& r) {
  f("ObjectID", r.ObjectID);
  f("BoundingBox", r.BoundingBox);
  f("OriginalBoundingBox", r.OriginalBoundingBox);
  f("QueueDuration", r.QueueDuration);
}

void Map(Fields f, DEV_EVENT_QUEUE_INFO& r) {
  MapSceneEvent(f, r);
  // The line has exactly two points and the structure has no count for them, hence this call and
  // not the one with a count.
  f.exactly("DetectLine", r.DetectLine);
  f("QueueDuration", r.QueueDuration);
  f("QueueNumber", r.QueueNumber);
}

void Map(Fields f, DEV_EVENT_OBJECTDETECTION_INFO& r) { MapSceneEvent(f, r); }

extern const Rows<EventType> CrowdEvents = {
    {14, TypeOf<DEV_EVENT_FIGHT_INFO>},      {15, TypeOf<DEV_EVENT_FLOWSTAT_INFO>},
    {16, TypeOf<DEV_EVENT_NUMBERSTAT_INFO>}, {289, TypeOf<DEV_EVENT_DENSITYDETECTION_INFO>},
    {291, TypeOf<DEV_EVENT_QUEUE_INFO>},     {321, TypeOf<DEV_EVENT_OBJECTDETECTION_INFO>},
};

}  // namespace Quorin
