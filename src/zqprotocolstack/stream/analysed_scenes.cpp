#include "zqprotocolstack/stream/analysed_scenes.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, TailDetection& r) {
  MapEvent(f, r);
  f("SourceID", r.SourceID);
}

static void Map(Fields f, RetrogradeDetection& r) { MapEvent(f, r); }

static void Map(Fields f, ShakeDetection& r) { MapEvent(f, r); }

static void Map(Fields f, HighDecibel& r) { MapEvent(f, r); }

static void Map(Fields f, AudioDetect& r) { MapEvent(f, r); }

static void Map(Fields f, DevStay& r) { MapEvent(f, r); }

static void Map(Fields f, WideViewRegion& r) { MapEvent(f, r); }

static void Map(Fields f, SceneChange& r) { MapEvent(f, r); }

static void Map(Fields f, NearDistanceDetection& r) { MapEvent(f, r); }

static void Map(Fields f, FightDetection& r) { MapEvent(f, r); }

static void Map(Fields f, SoundAlarm& r) { MapEvent(f, r); }

static void Map(Fields f, ManStandDetection::Man& r) { f.all("Center", r.Center); }

static void Map(Fields f, ManStandDetection& r) {
  MapEvent(f, r);
  f("ManList", r.ManList, r.ManListNum);
}

static void Map(Fields f, ManNumDetection::Man& r) {
  Map(f.has("BoundingBox") ? f["BoundingBox"] : f["BoudingBox"], r.BoundingBox);
  f("Stature", r.Stature);
}

static void Map(Fields f, ManNumDetection& r) {
  MapEvent(f, r);
  f("ManList", r.ManList, r.ManListNum);
  f("PrevNumber", r.PrevNumber);
  f("CurrentNumber", r.CurrentNumber);
  f("RuleName", r.RuleName);
  f("AlertNum", r.AlertNum);
  f("AlarmType", r.AlarmType);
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

static void Map(Fields f, PasteDetection& r) {
  MapEvent(f, r);
  f("Object", r.Object);
  f("DetectRegion", r.Points, r.PointsNum);
  EntryOf(f).ifPresent("EventHandler", r.EventHandler);
}

static void Map(Fields f, SmokeDetection& r) {
  MapEvent(f, r);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("CurChannelHFOV", r.CurChannelHFOV);
  f("CurChannelVFOV", r.CurChannelVFOV);
  f.ifPresent("Object", r.Object);
  if (f.has("Position")) f.exactly("Position", r.Position);
  else f.exactly("Postion", r.Position);
}

static void Map(Fields f, PatientDetection& r) {
  MapEvent(f, r);
  f("Action", r.PatientAction, ",CrossRegion,LightOff,StopDetection,StartDetection,Escape,EscapeRelease");
}

static void Map(Fields f, NumberStat& r) {
  MapEvent(f, r);
  f("Number", r.Number);
  f("EnteredNumber", r.EnteredNumber);
  f("ExitedNumber", r.ExitedNumber);
  f("Type", r.Type, ",EnterOver,ExitOver,InsideOver,PassOver");
  f("PassedNumber", r.PassedNumber);
}

static void Map(Fields f, ShootingScoreRecognition& r) {
  MapEvent(f, r);
  f("FilePath", r.FilePath);
  f.all("DetectRegion", r.DetectRegion);
  f("BulletHoles", r.BulletHoles, r.BulletHolesNum);
}

extern const Rows<AlarmType> AnalysedSceneAlarms = {
    {12730, TypeOf<AudioDetect>},
    {12735, TypeOf<SoundAlarm>},
    {12748, TypeOf<NumberStat>},
    {12757, TypeOf<SmokeDetection>},
    {12766, TypeOf<PatientDetection>},
    {12772, TypeOf<PasteDetection>},
    {12773, TypeOf<ShootingScoreRecognition>},
    {12777, TypeOf<FightDetection>},
    {12781, TypeOf<SceneChange>},
    {12794, TypeOf<RetrogradeDetection>},
    {12798, TypeOf<DevStay>},
    {12813, TypeOf<WideViewRegion>},
    {12815, TypeOf<TailDetection>},
    {12818, TypeOf<HighDecibel>},
    {12819, TypeOf<ShakeDetection>},
    {12820, TypeOf<TumbleDetection>},
    {12833, TypeOf<NearDistanceDetection>},
    {12834, TypeOf<ManStandDetection>},
    {12835, TypeOf<ManNumDetection>},
};

}  // namespace Quorin::Stream
