/*
 * Maps line crossings into one of two structures, a basic one and one with a list of objects. A
 * template fills the fields they share, and each Map adds what only its structure has. The row for
 * event 2 carries a chooser that looks at the fields and can pick the structure of event 337
 * instead.
 */
#include "zqprotocolstack/events/cross_line.h"

#include "Mapping/registry.h"

namespace Quorin {

// Works on both structures by field name alone, so a field used here must keep the same name in
// both, even though types and offsets differ.
template <class T> static void MapCrossLine(Fields f, T& r) {
  MapEvent(f, r);
  f.ifPresent("Object", r.Object);
  f("Track", r.Track, r.TrackNum);
  f("DetectLine", r.DetectLine, r.DetectLineNum);
  f("Direction", r.Direction, AnyCase("LeftToRight,RightToLeft"));
  f("Class", r.Class, SceneClassNames);
  f.ifPresent("SceneImage", r.SceneImage);
  // The key comes in two spellings; RuleID wins when both are there.
  const char* const ruleId = f.has("RuleID") ? "RuleID" : "RuleId";
  f(ruleId, r.RuleID);
  f("PresetID", r.PresetID);
  f("PresetID", r.PresetNumber);
  f("PresetName", r.PresetName);
  f("Humans", r.Humans, r.HumansNum);
  // Level is unsigned, so the -1 for a missing level is stored as 4294967295. Compare with the
  // converted value, not with less than zero.
  f.natural("Level", r.Level, -1);
  f.all("Position", r.Position);
  f("VisibleHFOV", r.VisibleHFOV);
  f("VisibleVFOV", r.VisibleVFOV);
  f("CurChannelHFOV", r.CurChannelHFOV);
  f("CurChannelVFOV", r.CurChannelVFOV);
  f.natural("CarMirrorStatus", r.CarMirrorStatus, -1);
  f.natural("CarLightStatus", r.CarLightStatus, -1);
  f("BoatObjects", r.BoatObjects, r.BoatObjectsNum);
  // UpGoing gives 1, DownGoing 2, and a name outside the list 3.
  f("UpDownGoing", r.UpDownGoing, Names(",UpGoing,DownGoing").unknown(3));
  f["HumanImage"]("IndexInData", r.HumanImageIndexInData, -1);
  f["FaceImage"]("IndexInData", r.FaceImageIndexInData, -1);
  f["FaceSceneImage"]("IndexInData", r.FaceSceneImageIndexInData, -1);
  f("MisReport", r.MisReport);
  f("SecondEvaluation", r.SecondEvaluation);
}

void Map(Fields f, DEV_EVENT_CROSSLINE_INFO& r) {
  MapCrossLine(f, r);
  f["Extension"]("EventLongID", r.EventLongID);
}

void Map(Fields f, DEV_EVENT_CROSSLINE_OBJECTS_INFO& r) {
  MapCrossLine(f, r);
  f("Objects", r.Objects, r.ObjectsNum);
}

// Either a list of objects or a person inside the single object selects 337; null means no other
// type. The lookup relies on the 337 row below.
static const EventType* Choose(Fields f) {
  return f.has("Objects") || f["Object"].has("Person") ? EventTypes().find(337) : nullptr;
}

extern const Rows<EventType> CrossLineEvents = {
    {2, TypeOf<DEV_EVENT_CROSSLINE_INFO>, Choose},
    {337, TypeOf<DEV_EVENT_CROSSLINE_OBJECTS_INFO>},
};

}  // namespace Quorin
