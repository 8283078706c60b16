#include "config/analysis/track_scenes.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, TrackSingleScene& r) {
  f("AlarmDelay", r.AlarmDelay);
  f("PresetID", r.PresetID);
}

static void Map(Fields f, TrackTourPoint& r) {
  f("PresetID", r.PresetID);
  f("Duration", r.Duration);
}
static void Map(Fields f, TrackMultiScene& r) {
  f("PriorMode", r.PriorMode, Names("Detect,Switch").from(1).omitUnnamed());
  f("AlarmDelay", r.AlarmDelay);
  f.orEmptyList("TourPath", r.TourPath, r.TourPathNum);
}

static void Map(Fields f, TrackFullScene& r) {
  f("PresetID", r.PresetID);
  f("AlarmDelay", r.AlarmDelay);
  f("Duration", r.Duration);
}

static void Map(Fields f, TrackPositionLimit& r) {
  f("Enable", r.Enable);
  f("Type", r.Type);
  f("Top", r.Top);
  f("Bottom", r.Bottom);
  f("Left", r.Left);
  f("Right", r.Right);
}
static void Map(Fields f, TrackScene& r) {
  f("Direction", r.Direction,
    Names("Approach,Leave,Both,EastToWest,WestToEast,SouthToNorth,NorthToSouth,Other").from(1).omitUnnamed());
  f("PresetID", r.PresetID);
  f("Name", r.Name);
  f("Duration", r.Duration);
  f("MaxZoom", r.MaxZoom);
  f("PositionLimit", r.PositionLimit);
  f("Regression", r.Regression);
}

static void Map(Fields f, IntelliTrackSceneConfig& r) {
  f("Enable", r.Enable);
  f("Type", r.Type);
  f("MaxZoom", r.MaxZoom);
  f("Category", r.Category);
  f("CameraHeight", r.CameraHeight);
  f("IdleDelay", r.IdleDelay);
  f("TrackMode", r.TrackMode, Names("InDoor,OutDoor,Classroom").from(1).omitUnnamed());
  f("SingleScene", r.SingleScene);
  f("MultiScene", r.MultiScene);
  f("FullScene", r.FullScene);
  f.orEmptyList("Scene", r.Scene, r.SceneNum);
}

extern const Rows<Command> TrackSceneCommands = {
    Row<IntelliTrackSceneConfig>(
        "IntelliTrackScene", OneOrEmpty.withCallersMembers().withAnyResult().withLength(ParseRules::CurrentSize), {}),
};

}  // namespace Quorin
