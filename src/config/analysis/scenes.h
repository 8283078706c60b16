// The scenes in a camera's video analysis, each with its type and details.
#pragma once
#include "Mapping/short_and_long.h"
#include "config/analysis/scene_details.h"

namespace Quorin {

struct SceneDetectRegion {
  Bool Enable;
  int32_t DetectRegionNum;
  RegionPoint DetectRegion[20];
};
static_assert(sizeof(SceneDetectRegion) == 168);
void Map(Fields f, SceneDetectRegion& r);

union SceneDetail {                    // the type of the scene decides which member is in use
  TrafficSceneDetail Traffic;          // "Traffic", "Highway", "City", "ParkingSpace", "ElecPolice"
  FaceSceneDetail Face;                // "FaceDetection", "FaceRecognition"
  NormalSceneDetail Normal;            // "Normal", "NumberStat", "OperateMonitor", "FaceAnalysis", "HeatMap"
  PatrolSceneDetail Patrol;            // "TrafficPatrol"
  AnatomyTempSceneDetail AnatomyTemp;  // "AnatomyTempDetect"
  float CrowdCameraHeight;             // "CrowdDistriMap", "CrowdPosture"
};
struct SceneListEntry {
  char SceneType[128];
  SceneDetail Detail;
  int32_t Depth;  // 1 normal, 2 far, 3 middle, 4 near
  int32_t PtzPresetId;
  int32_t ShortTypeNum;
  char ShortTypes[8][16];
  // Only read and written if Types or ShortTypes has elements, and only written if SceneDetail lists SceneType. Detail
  // may have some of these members, too: change them in both.
  TrafficLaneBlock LaneBlock;
  Bool HasTypes;  // the caller sets it after changing Types, and clears it after changing ShortTypes
  int32_t TypeNum;
  char Types[32][128];
  SceneDetectRegion* DetectRegions;  // the caller's array, with `MaxDetectRegions` elements
  int32_t MaxDetectRegions;          // capacity of DetectRegions, set by the caller
  int32_t DetectRegionNum;           // how many regions were read; writing also takes the elements behind them
};
static_assert(sizeof(SceneListEntry) == 199088);
void Map(Fields f, SceneListEntry& r);

// Converts the types, the depth and the preset of a scene, for SceneListEntry and AnalyseGlobalInfo.
template <class T> void MapScene(Fields f, T& r) {
  f("Type", r.SceneType);
  f("Depth", r.Depth, ",Normal,Far,Middle,Near");
  f("PtzPresetId", r.PtzPresetId);
  f["TypeList"].createList();
  MapShortAndLongFlagged(f, "TypeList", r.ShortTypes, r.ShortTypeNum, r.Types, r.TypeNum, r.HasTypes);
}

}  // namespace Quorin
