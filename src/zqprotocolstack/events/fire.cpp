/*
 * Fills the fire and smoke event structs from an event's named fields. Each Map overload runs a
 * shared event mapper first, then MapFire for the keys both events have, and last the keys of its
 * own. The table at the end ties the codes 12 and 13 to the two types.
 */
#include "zqprotocolstack/events/fire.h"

namespace Quorin {

// A template because the two structs share these member names but no base that holds them.
template <class T> static void MapFire(Fields f, T& r) {
  r.HasSceneImage = f.has("SceneImage");
  f("SceneImage", r.SceneImage);
  f.ifPresent("Vehicle", r.Vehicle);
  f.inRange("TriggerType", r.TriggerType, 0, 2, -1);
  f.inRange("Sequence", r.Sequence, 0, 1, -1);
  f("Mark", r.Mark);
  f("Source", r.Source);
  f("FrameSequence", r.FrameSequence);
  f.ifPresent("TrafficCar", r.TrafficCar);
  f.ifPresent("CommInfo", r.CommInfo);
  f("PresetID", r.PresetID);
  f("PresetName", r.PresetName);
  f("MisReport", r.MisReport);
  f("SecondEvaluation", r.SecondEvaluation);
}

void Map(Fields f, DEV_EVENT_FIRE_INFO& r) {
  MapRegionEvent(f, r);
  MapFire(f, r);
  if (f.has("Position", r.HasPosition)) f.all("Position", r.Position);
  f.ifPresent("Object", r.FullObject);
  f["Custom"]("GPS", r.GPS);
}

void Map(Fields f, DEV_EVENT_SMOKE_INFO& r) {
  MapEvent(f, r);
  MapFire(f, r);
  f.ifPresent("Object", r.Object);
  f("Class", r.Class, SceneClassNames);
  f("RuleID", r.Common.RuleID);
  // Postion is a real key here, tried only when Position is missing.
  f.exactly(f.has("Position") ? "Position" : "Postion", r.Position);
  f("CurChannelHFOV", r.CurChannelHFOV);
  f("CurChannelVFOV", r.CurChannelVFOV);
  f("GPS", r.GPS);
  f("Objects", r.Objects, r.ObjectsNum);
  f("SmokeColor", r.SmokeColor, r.SmokeColorNum, ",White,Black,Red,Yellow,Other");
  f["Custom"]("GPS", r.CustomGPS);
}

extern const Rows<EventType> FireEvents = {
    {12, TypeOf<DEV_EVENT_FIRE_INFO>},
    {13, TypeOf<DEV_EVENT_SMOKE_INFO>},
};

}  // namespace Quorin
