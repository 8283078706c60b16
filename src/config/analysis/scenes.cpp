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
  const SceneKind kind = KindOfScene(r.SceneType);
  const Fields detail = f["Detail"];
  // For a scene of an unknown type, write only the regions, since the record lacks most other details. If there are no
  // regions, this leaves out "Detail", while callersArrayToCapacity would write empty regions.
  if (f.writing() && kind == SceneKind::None)
    return detail.callersArrayWithAdded("DetectRegions", r.DetectRegions, r.MaxDetectRegions, r.DetectRegionNum);
  MapDetail(detail, r);
  detail.callersArrayToCapacity("DetectRegions", r.DetectRegions, r.MaxDetectRegions, r.DetectRegionNum);
  const int32_t typeNum = r.HasTypes ? r.TypeNum : r.ShortTypeNum;
  const bool hasTypeList = f.reading() ? f["TypeList"].size() != 0 : typeNum != 0;
  if (!hasTypeList) return;
  MapLaneBlock(detail, r.LaneBlock);
  if (kind != SceneKind::Traffic) MapRoadwayNumbers(detail, r.LaneBlock);  // a traffic scene has them in r.Detail
}

}  // namespace Quorin
