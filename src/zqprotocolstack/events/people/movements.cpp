#include "zqprotocolstack/events/people/movements.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_FIGHT_INFO& r) {
  MapSceneEvent(f, r);
  f("ActionType", r.ActionType, ",DrasticMotion,SingleFight,MultiFight");
  f["HumanImage"]("IndexInData", r.HumanImageIndexInData, -1);
  f["FaceImage"]("IndexInData", r.FaceImageIndexInData, -1);
  f["FaceSceneImage"]("IndexInData", r.FaceSceneImageIndexInData, -1);
  f.ifPresent("HumanAttributes", r.HumanAttributes);
  f.ifPresent("HumanAttributes", r.HumanAttributesEx);
  f.ifPresent("FaceAttributes", r.FaceAttributes);
}

static void Map(Fields f, DEV_EVENT_RUN_INFO& r) {
  MapSceneEvent(f, r);
  f("Speed", r.Speed);
  f("TriggerSpeed", r.TriggerSpeed);
  f("Track", r.Track);
  f("Type", r.Type, AnyCase("FastRun,AbruptSpeedup,AbruptSlowdown"));
}

static void Map(Fields f, DEV_EVENT_RETROGRADE_INFO& r) {
  MapSceneEvent(f, r);
  f("Track", r.Track);
  f("Direction", r.Direction);
}

static void Map(Fields f, DEV_EVENT_IVS_CLIMB_INFO& r) {
  MapSceneEvent(f, r);
  f("DetectLine", r.DetectLine);
}

static void Map(Fields f, DEV_EVENT_TUMBLE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  const Fields object = f["Object"];
  // If "ObjectID" is outside of "Object", MapSceneEvent has read it already.
  object.ifPresent("ObjectID", r.ObjectID);
  object("ObjectType", r.ObjectType);
  object("BoundingBox", r.BoundingBox);
  object("SerialUUID", r.SerialUUID);
  f["HumanImage"]("IndexInData", r.HumanImageIndexInData, -1);
  f["FaceImage"]("IndexInData", r.FaceImageIndexInData, -1);
  f["FaceSceneImage"]("IndexInData", r.FaceSceneImageIndexInData, -1);
  f.ifPresent("HumanAttributes", r.HumanAttributes);
  f.ifPresent("HumanAttributes", r.HumanAttributesEx);
  f.ifPresent("FaceAttributes", r.FaceAttributes);
}

static void Map(Fields f, DEV_EVENT_VIOLENT_THROW_DETECTION_INFO& r) {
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

static void Map(Fields f, DEV_EVENT_HIGH_TOSS_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("ImageInfo", r.ImageInfo);
  f("IsGlobalScene", r.IsGlobalScene);
  f("Mark", r.Mark);
}

static void Map(Fields f, DEV_EVENT_RAILING_PASS_DETECTION_INFO::Climber& r) {
  f("ObjectType", r.ObjectType);
  f("BoundingBox", r.BoundingBox);
  f("ObjectID", r.ObjectID);
}

static void Map(Fields f, DEV_EVENT_RAILING_PASS_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f.all("DetectLine", r.DetectLine);
}

static void Map(Fields f, DEV_EVENT_PUBLIC_SECURITY_ABNORMAL_INFO& r) {
  MapSceneEvent(f, r);
  f("Humans", r.Humans, r.HumansNum);
  f("PublicSecurityAbnormalType", r.PublicSecurityAbnormalType);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
  f["HumanImage"]("IndexInData", r.HumanImageIndexInData, -1);
}

extern const Rows<EventType> MovementEvents = {
    {"TailDetection", SceneOnly<DEV_EVENT_TAIL_INFO>},
    {"RioterDetection", SceneOnly<DEV_EVENT_RIOTER_DETECTION_INFO>},
    {"FightDetection", TypeOf<DEV_EVENT_FIGHT_INFO>},
    {"RunDetection", TypeOf<DEV_EVENT_RUN_INFO>},
    {"RetrogradeDetection", TypeOf<DEV_EVENT_RETROGRADE_INFO>},
    {"ClimbDetection", TypeOf<DEV_EVENT_IVS_CLIMB_INFO>},
    {"TumbleDetection", TypeOf<DEV_EVENT_TUMBLE_DETECTION_INFO>},
    {"ViolentThrowDetection", TypeOf<DEV_EVENT_VIOLENT_THROW_DETECTION_INFO>},
    {"HighTossDetection", TypeOf<DEV_EVENT_HIGH_TOSS_DETECTION_INFO>},
    {"RailingPassDetection", TypeOf<DEV_EVENT_RAILING_PASS_DETECTION_INFO>},
    {"PublicSecurityAbnormal", TypeOf<DEV_EVENT_PUBLIC_SECURITY_ABNORMAL_INFO>},
};

}  // namespace Quorin
