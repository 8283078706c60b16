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
    {8599, EventOnly<RioterDetection>}, {12777, EventOnly<FightDetection>}, {12794, EventOnly<RetrogradeDetection>},
    {12815, TypeOf<TailDetection>},     {12820, TypeOf<TumbleDetection>},   {13377, TypeOf<ZQ_ALARM_PHONECALL_DETECT>},
    {13392, TypeOf<HighTossDetection>}, {13442, SceneOnly<RunDetection>},   {13458, TypeOf<GestureDetection>},
    {13530, TypeOf<SmokingDetect>},     {13569, EventOnly<FallAlarm>},
};

}  // namespace Quorin::Stream
