#include "zqprotocolstack/stream/people/movements.h"

#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/records/small_objects.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, ZQ_ALARM_PHONECALL_DETECT& r) {
  MapEvent(f, r);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
}

static void Map(Fields f, TailDetection& r) {
  MapEvent(f, r);
  f("SourceID", r.SourceID);
}

static void Map(Fields f, TumbleDetection& r) {
  MapEvent(f, r);
  f("Class", r.Class, SceneClassNames);
  const Fields object = f["Object"];
  object("ObjectID", r.ObjectID);
  object("ObjectType", r.ObjectType);
  object("BoundingBox", r.BoundingBox);
  f("TriggerType", r.TriggerType, -1);
  f("SubType", r.SubType, -1);
  f("Mac", r.Mac);
}

static void Map(Fields f, HighTossDetection::Thing& r) {
  f("ObjectID", r.ObjectID);
  f("Action", r.Action, ObjectActionNames);
  f("BoundingBox", r.BoundingBox);
  f("Confidence", r.Confidence);
  f("ObjectType", r.ObjectType, ObjectTypeNames);
}
static void Map(Fields f, HighTossDetection& r) {
  MapEvent(f, r);
  f("Objects", r.Objects, r.ObjectsNum);
}

static void Map(Fields f, GestureDetection& r) {
  MapEvent(f, r);
  f["GestureInfo"]("Type", r.Type);
  f["GestureInfo"]("Count", r.Count);
}

static void Map(Fields f, SmokingDetect& r) {
  MapSceneEvent(f, r);
  f("UserName", r.UserName);
}

extern const Rows<AlarmType> MovementAlarms = {
    {"RioterDetection", EventOnly<RioterDetection>},
    {"FightDetection", EventOnly<FightDetection>},
    {"RetrogradeDetection", EventOnly<RetrogradeDetection>},
    {"TailDetection", TypeOf<TailDetection>},
    {"TumbleDetection", TypeOf<TumbleDetection>},
    {"PhoneCallDetect", TypeOf<ZQ_ALARM_PHONECALL_DETECT>},
    {"HighTossDetection", TypeOf<HighTossDetection>},
    {"RunDetection", SceneOnly<RunDetection>},
    {"GestureDetection", TypeOf<GestureDetection>},
    {"SmokingDetect", TypeOf<SmokingDetect>},
    {"FallAlarm", EventOnly<FallAlarm>},
};

}  // namespace Quorin::Stream
