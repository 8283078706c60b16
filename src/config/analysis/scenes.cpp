#include "config/analysis/scenes.h"

namespace Quorin {

void Map(Fields f, SceneDetectRegion& r) {
  f("Enable", r.Enable);
  f.orEmpty("DetectRegion", r.DetectRegion, r.DetectRegionNum);
}

static void MapDetail(Fields f, SceneListEntry& r) {
  switch (KindOfScene(r.SceneType)) {
    case SceneKind::Traffic: return MapTrafficScene(f, r.Detail.Traffic);
    case SceneKind::Normal: return MapNormalScene(f, r.Detail.Normal);
    case SceneKind::Patrol: return f.strict("PlateHints", r.Detail.Patrol.PlateHints, r.Detail.Patrol.PlateHintNum);
    case SceneKind::FaceDetection:
    case SceneKind::FaceRecognition: return Map(f, r.Detail.Face);
    case SceneKind::Crowd: return f("CameraHeight", r.Detail.CrowdCameraHeight);
    case SceneKind::AnatomyTemp: return Map(f, r.Detail.AnatomyTemp);
    case SceneKind::None: break;
  }
}

void Map(Fields f, SceneListEntry& r) {
  MapScene(f, r);
  const Fields detail = f["Detail"];
  MapDetail(detail, r);
  detail.keptWhole("DetectRegions", r.DetectRegions, r.MaxDetectRegions, r.DetectRegionNum);
  const bool typed = f.reading() ? f["TypeList"].size() : r.HasTypes ? r.TypeNum : r.ShortTypeNum;
  const bool isKnown = f.reading() || KindOfScene(r.SceneType) != SceneKind::None;  // others keep the device's details
  if (typed && isKnown) MapLaneBlock(detail, r.LaneBlock);
}

}  // namespace Quorin
