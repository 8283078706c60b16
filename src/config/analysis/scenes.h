// The scenes between which a camera changes.
#pragma once
#include "Mapping/both.h"
#include "config/analysis/scene_details.h"

namespace Quorin {

struct SceneDetectRegion {
  Bool Enable;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
};
static_assert(sizeof(SceneDetectRegion) == 168);
void Map(Fields f, SceneDetectRegion& r);

union SceneDetail {  // by the kind of the scene
  TrafficSceneDetail Traffic;
  FaceSceneDetail Face;
  NormalSceneDetail Normal;
  PatrolSceneDetail Patrol;
  AnatomyTempSceneDetail AnatomyTemp;
  float CrowdCameraHeight;
};
struct SceneListEntry {
  char SceneType[128];
  SceneDetail Detail;
  int32_t Depth;  // 1 normal, 2 far, 3 middle, 4 near
  int32_t PtzPresetId;
  int32_t ShortTypeNum;
  char ShortTypes[8][16];
  TrafficLaneBlock LaneBlock;  // of a scene with a list of types; counts before the same members of its detail
  Bool HasTypes;               // the long ones count
  int32_t TypeNum;
  char Types[32][128];
  SceneDetectRegion* DetectRegions;  // the caller's
  int32_t MaxDetectRegions, DetectRegionNum;
};
static_assert(sizeof(SceneListEntry) == 199088);
void Map(Fields f, SceneListEntry& r);

// The members that the record of all settings has for its own scene, too.
template <class T> void MapScene(Fields f, T& r) {
  f("Type", r.SceneType);
  f("Depth", r.Depth, ",Normal,Far,Middle,Near");
  f("PtzPresetId", r.PtzPresetId);
  f["TypeList"].createList();
  MapEither(f, "TypeList", r.ShortTypes, r.ShortTypeNum, r.Types, r.TypeNum, r.HasTypes);
}

}  // namespace Quorin
