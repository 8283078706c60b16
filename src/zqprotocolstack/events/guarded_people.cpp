/*
 * Fills events about watched people and their guards. Each Map overload runs a shared event mapper
 * and then reads its own keys, with local overloads for the entries of the image and man lists.
 * Four of the nine listed types have no Map of their own: they derive from a struct that has one,
 * and overload resolution picks that of the base.
 */
#include "zqprotocolstack/events/guarded_people.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_SCALPER_ALARM_INFO& r) {
  MapSceneEvent(f, r);
  f.strict("IsGlobalScene", r.IsGlobalScene);
  f("ImageInfo", r.ImageInfo);
  f.ifPresent("Person", r.Person);
  f("Similarity", r.Similarity);
  f.ifPresent("Face", r.Face);
  f("AppearTimes", r.AppearTimes);
  f("UID", r.UID);
  f("FeatureVersion", r.FeatureVersion);
}

static void Map(Fields f, DEV_EVENT_SECURITY_INSPECTOR_LOOK_AROUND_INFO::Image& r) {
  // A Type other than 0 or 1 becomes -1, so a sent 2 can't pass for a known kind.
  f.inRange("Type", r.Type, 0, 1, -1);
  f("Offset", r.Offset);
  f("Length", r.Length);
}

void Map(Fields f, DEV_EVENT_SECURITY_INSPECTOR_LOOK_AROUND_INFO& r) {
  MapEvent(f, r);
  f("UserName", r.UserName);
  f("ImageInfo", r.ImageInfo, r.ImageInfoNum);
}

void Map(Fields f, DEV_EVENT_PERSON_TRANS_DETECTION_INFO& r) {
  MapEvent(f, r);
  // Fills up to the ten texts of the struct and sets their count along with them.
  f("Violation", r.Violation, r.ViolationNum);
}

void Map(Fields f, DEV_EVENT_PRISONER_STAND_RISE_DETECTION_INFO& r) { MapSceneEvent(f, r); }

static void Map(Fields f, DEV_EVENT_MAN_LEAVING_DETECTION_INFO::Man& r) {
  f("BoundingBox", r.BoundingBox);
  f("Stature", r.Stature);
}

void Map(Fields f, DEV_EVENT_MAN_LEAVING_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("DetectType", r.DetectType);
  f("PrevNumber", r.PrevNumber);
  f("CurrentNumber", r.CurrentNumber);
  // The count is set together with the list, apart from PrevNumber and CurrentNumber, which have
  // keys of their own.
  f("ManList", r.ManList, r.ManListNum);
}

extern const Rows<EventType> GuardedPeopleEvents = {
    {861, TypeOf<DEV_EVENT_SCALPER_ALARM_INFO>},
    {884, TypeOf<DEV_EVENT_SECURITY_INSPECTOR_LOOK_AROUND_INFO>},
    {885, TypeOf<DEV_EVENT_SECURITY_INSPECTOR_LOWER_HEAD_INFO>},
    {886, TypeOf<DEV_EVENT_SECURITY_INSPECTOR_TIRED_INFO>},
    {887, TypeOf<DEV_EVENT_SECURITY_INSPECTOR_YAWN_INFO>},
    {1040, TypeOf<DEV_EVENT_PERSON_TRANS_DETECTION_INFO>},
    {1196, TypeOf<DEV_EVENT_PRISONER_STAND_RISE_DETECTION_INFO>},
    {1197, TypeOf<DEV_EVENT_PRISONER_KEY_PEO_RISE_DETECTION_INFO>},
    {0x1000005, TypeOf<DEV_EVENT_MAN_LEAVING_DETECTION_INFO>},
};

}  // namespace Quorin
