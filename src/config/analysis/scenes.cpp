#include "config/analysis/scenes.h"

namespace Quorin {

void Map(Fields f, SceneDetectRegion& r) {
  f("Enable", r.Enable);
  f.orEmptyList("DetectRegion", r.DetectRegion, r.DetectRegionNum);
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
  detail.callersArrayToCapacity("DetectRegions", r.DetectRegions, r.MaxDetectRegions, r.DetectRegionNum);
  const int32_t typeNum = r.HasTypes ? r.TypeNum : r.ShortTypeNum;
  const bool hasTypeList = f.reading() ? f["TypeList"].size() != 0 : typeNum != 0;
  // LaneBlock may have only some details of a scene of an unknown type. Don't write these: the device could lose the
  // others.
  const bool isKnown = f.reading() || KindOfScene(r.SceneType) != SceneKind::None;
  if (hasTypeList && isKnown) MapLaneBlock(detail, r.LaneBlock);
}

}  // namespace Quorin
