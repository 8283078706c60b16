#include "zqprotocolstack/events/monitored_people.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_SLEEP_DETECT_INFO& r) {
  MapSceneEvent(f, r);
  f("RuleType", r.RuleType, r.RuleTypeNum);
}

void Map(Fields f, DEV_EVENT_WALK_AROUND_DETECT_INFO& r) { MapSceneEvent(f, r); }

void Map(Fields f, DEV_EVENT_PLAY_MOBILEPHONE_INFO& r) {
  MapSceneEvent(f, r);
  f["Custom"]("GPS", r.GPS);
  CopyRelatingVideos(f, r.RelatingVideoInfo, r.RelatingVideoInfoNum);
}

void Map(Fields f, DEV_EVENT_STAY_ALONE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  const Fields human = f["Human"];
  human("BoundingBox", r.Human.BoundingBox);
  human("ObjectID", r.Human.ObjectID);
  human("SerialUUID", r.Human.SerialUUID);
  f("HumanAttributes", r.HumanAttributesEx);
  f.ifPresent("HumanAttributes", r.HumanAttributes);
  f("HumanImage", r.HumanImage);
  f("FaceImage", r.FaceImage);
  f("FaceSceneImage", r.FaceSceneImage);
  f.ifPresent("FaceAttributes", r.FaceAttributes);
}

void Map(Fields f, DEV_EVENT_DISTRESS_DETECTION_INFO& r) { MapSceneEvent(f, r); }

extern const Rows<EventType> MonitoredPeopleEvents = {
    {624, TypeOf<DEV_EVENT_STAY_ALONE_DETECTION_INFO>}, {670, TypeOf<DEV_EVENT_SLEEP_DETECT_INFO>},
    {671, TypeOf<DEV_EVENT_WALK_AROUND_DETECT_INFO>},   {768, TypeOf<DEV_EVENT_PLAY_MOBILEPHONE_INFO>},
    {844, TypeOf<DEV_EVENT_DISTRESS_DETECTION_INFO>},
};

}  // namespace Quorin
