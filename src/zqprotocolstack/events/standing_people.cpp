#include "zqprotocolstack/events/standing_people.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

static void Map(Fields f, StandingMan& r) {
  f("Center", r.Center);
  f("SerialUUID", r.SerialUUID);
  f("BoundingBox", r.BoundingBox);
}

void Map(Fields f, DEV_EVENT_MANSTAND_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("ManList", r.ManList, r.ManListNum);
}

static void Map(Fields f, CountedMan& r) {
  const char* const box = f.has("BoundingBox") ? "BoundingBox" : "BoudingBox";  // so some devices spell it
  f(box, r.BoundingBox);
  f("Stature", r.Stature);
}

static void Map(Fields f, NET_EVENT_MANNUM_DETECTION_INFO_EX& r) {
  f("RelatedChannels", r.RelatedChannels, r.RelatedChannelsNum);
}

void Map(Fields f, DEV_EVENT_MANNUM_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("ManList", r.ManList, r.ManListNum);
  f("PrevNumber", r.PrevNumber);
  f("CurrentNumber", r.CurrentNumber);
  f("RuleName", r.RuleName);
  f.inRange("DetectType", r.DetectType, 0, 8, -1);
  f("AlertNum", r.AlertNum);
  f("AlarmType", r.AlarmType);
  Map(f, r.Extension);
}

extern const Rows<EventType> StandingPeopleEvents = {
    {525, TypeOf<DEV_EVENT_MANSTAND_DETECTION_INFO>},
    {526, TypeOf<DEV_EVENT_MANNUM_DETECTION_INFO>},
};

}  // namespace Quorin
