/*
 * Reads four work-site events from JSON into fixed-size records. The table at the end pairs a
 * numeric event code with a record type. That type's Map runs the shared MapSceneEvent first and
 * then adds any fields peculiar to the event.
 */
#include "zqprotocolstack/events/work_sites.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_WORK_STAT_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  // The list starts with an empty name, so "NoWorker" becomes code 1 and "NoRedVest" code 3.
  f("Action", r.Findings, r.FindingsNum, ",NoWorker,SingleWorker,NoRedVest");
  f("Type", r.Type, ",NoWorker,SingleWorker,NoWorkLeader,HandDisinfection,FootDip,ShoesChange");
}

void Map(Fields f, DEV_EVENT_MAN_CAR_COEXISTENCE_INFO& r) { MapSceneEvent(f, r); }

void Map(Fields f, DEV_EVENT_BREAK_RULE_BUILDING_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  const Fields camera = f["CameraPtz"];
  camera.exactly("Position", r.CameraPtz.Position);
  camera("AngelH", r.CameraPtz.AngelH);
  camera("AngelV", r.CameraPtz.AngelV);
  f("BoundingBox", r.BoundingBox);
  // The record has no separate count for pstuObjectsEx2, so the number read here is dropped.
  int32_t count = 0;
  f("Objects", r.pstuObjectsEx2, count);
}

static void Map(Fields f, ForeignMatterObject& r) {
  f("ObjectID", r.ObjectID);
  f("Action", r.Action, ObjectActionNames);
  f("BoundingBox", r.BoundingBox);
}

void Map(Fields f, DEV_EVENT_POWER_LINE_FOREIGN_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("ForeignMatterObjects", r.ForeignMatterObjects, r.ForeignMatterObjectsNum);
}

extern const Rows<EventType> WorkSiteEvents = {
    {628, TypeOf<DEV_EVENT_WORK_STAT_DETECTION_INFO>},
    {652, TypeOf<DEV_EVENT_MAN_CAR_COEXISTENCE_INFO>},
    {783, TypeOf<DEV_EVENT_BREAK_RULE_BUILDING_DETECTION_INFO>},
    {792, TypeOf<DEV_EVENT_POWER_LINE_FOREIGN_DETECTION_INFO>},
};

}  // namespace Quorin
