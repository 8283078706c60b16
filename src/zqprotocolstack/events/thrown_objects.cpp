/*
 * Fills the records for thrown objects from JSON: shared mappers read the common part, the code
 * here adds the rest, and the table ties event numbers to record types.
 */
#include "zqprotocolstack/events/thrown_objects.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_VIOLENT_THROW_DETECTION_INFO& r) {
  MapGroup(f);
  MapSceneEvent(f, r);
  f("RegionName", r.RegionName);
}

static void Map(Fields f, HighTossObject& r) {
  f("ObjectID", r.ObjectID);
  f("Action", r.Action, ObjectActionNames);
  f("BoundingBox", r.BoundingBox);
  f("Confidence", r.Confidence);
  f("ObjectType", r.ObjectType, ObjectTypeNames);
  f("Center", r.Center);
  f("Image", r.Image);
  f("StartPoint", r.StartPoint);
}

void Map(Fields f, DEV_EVENT_HIGH_TOSS_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("ImageInfo", r.ImageInfo);
  f("IsGlobalScene", r.IsGlobalScene);
  f("Mark", r.Mark);
}

// The extern gives the const table external linkage, so other files can refer to it.
extern const Rows<EventType> ThrownObjectEvents = {
    {637, TypeOf<DEV_EVENT_VIOLENT_THROW_DETECTION_INFO>},
    {653, TypeOf<DEV_EVENT_HIGH_TOSS_DETECTION_INFO>},
};

}  // namespace Quorin
