#include "zqprotocolstack/events/people/gestures.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_BANNER_INFO& r) {
  MapSignedGroup(f);
  MapSceneEvent(f, r);
}

static void Map(Fields f, ObjectSerial& r) { f("SerialUUID", r.SerialUUID); }

static void Map(Fields f, DEV_EVENT_PHONECALL_DETECT_INFO& r) {
  MapSceneEvent(f, r);
  f("UserName", r.UserName);
  if (!f["Object"].isNull()) {
    f("Object", r.Serials[0]);
    r.SerialsNum = 1;
  }
  if (f["Objects"].size()) f("Objects", r.Serials, r.SerialsNum);
}

static void Map(Fields f, DEV_EVENT_SMOKING_DETECT_INFO& r) {
  MapSceneEvent(f, r);
  f("UserName", r.UserName);
  f["Object"]("SerialUUID", r.SerialUUID);
  // MapSceneEvent has copied the list of the notification's pictures. If that list is empty, read "Image" instead.
  if (!r.PicturesNum) f("Image", r.Pictures, r.PicturesNum);
}

static void Map(Fields f, DEV_EVENT_GENERAL_ATTITUDE_DETECTION_INFO& r) {
  MapEvent(f, r);
  const Fields object = f["Object"];
  object("ObjectID", r.ObjectID);
  object("ObjectType", r.ObjectType);
  object("AttitudeType", r.AttitudeType);
  object("BoundingBox", r.BoundingBox);
  object("SerialUUID", r.SerialUUID);
  f["SceneImage"]("Offset", r.SceneImageOffset);
  f["SceneImage"]("Length", r.SceneImageLength);
}

static void Map(Fields f, DEV_EVENT_GENEAL_ATTITUDE_INFO& r) {
  MapSceneEvent(f, r);
  f("AttitudeType", r.AttitudeType, AttitudeNames);
  f("AlgorithmName", r.AlgorithmName);
  f("AlarmID", r.AlarmID);
  f("ActionName", r.ActionName);
  f("PersonAction", r.PersonAction);
}

static void Map(Fields f, DEV_EVENT_GESTURE_DETECTION_INFO& r) {
  MapEvent(f, r);
  f["GestureInfo"]("Type", r.GestureType);
  f["GestureInfo"]("Count", r.GestureCount);
}

static void Map(Fields f, DEV_EVENT_PHOTOGRAPH_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("DriverID", r.DriverID);
  f["Custom"]("GPS", r.GPS);
}

extern const Rows<EventType> GestureEvents = {
    {"BannerDetection", TypeOf<DEV_EVENT_BANNER_INFO>},
    {"PhoneCallDetect", TypeOf<DEV_EVENT_PHONECALL_DETECT_INFO>},
    {"SmokingDetect", TypeOf<DEV_EVENT_SMOKING_DETECT_INFO>},
    {"DistressDetection", SceneOnly<DEV_EVENT_DISTRESS_DETECTION_INFO>},
    {"GeneralAttitudeDetection", TypeOf<DEV_EVENT_GENERAL_ATTITUDE_DETECTION_INFO>},
    {"GenealAttitude", TypeOf<DEV_EVENT_GENEAL_ATTITUDE_INFO>},
    {"GestureDetection", TypeOf<DEV_EVENT_GESTURE_DETECTION_INFO>},
    {"PhotographDetection", TypeOf<DEV_EVENT_PHOTOGRAPH_DETECTION_INFO>},
};

}  // namespace Quorin
