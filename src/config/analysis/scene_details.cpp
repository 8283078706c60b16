#include "config/analysis/scene_details.h"

#include <cstring>

namespace Quorin {

void Map(Fields f, FaceSceneDetail& r) {
  f("CameraHeight", r.CameraHeight);
  f("CameraDistance", r.CameraDistance);
  f("MainDirection", r.MainDirection, r.MainDirectionNum);
  f("FaceAngleDown", r.FaceAngleDown);
  f("FaceAngleUp", r.FaceAngleUp);
  f("FaceAngleLeft", r.FaceAngleLeft);
  f("FaceAngleRight", r.FaceAngleRight);
  f("DetectType", r.DetectType, AnyCase("SmallFace,LargeFace,Both").from(1).omitUnnamed().ignoreUnknown());
}

void Map(Fields f, AnatomyTempSceneDetail& r) {
  f("FaceDetectType", r.FaceDetectType, ",Visual,Thermal,SwitchByTime");
  f("TimeSection", r.TimeSection);
  if (!f.has("Visual")) return;
  const Fields visual = f["Visual"];
  visual("FaceAngleUp", r.FaceAngleUp);
  visual("FaceAngleRight", r.FaceAngleRight);
  visual("FaceRollRight", r.FaceRollRight);
  visual.zeroOrOne("TempOptimization", r.TempOptimization);
  visual.zeroOrOne("EyesWidthDetection", r.EyesWidthDetection);
}

void Map(Fields f, VehicleCalibration& r) {
  const bool hasSizes =
      f.reading() ? f.has("VehicleWidth") && f.has("CamHeight") && f.has("CamToCarhead") : bool(r.HasSizes);
  if (hasSizes) {
    if (f.reading()) r.HasSizes = true;
    f("VehicleWidth", r.VehicleWidth);
    f("CamHeight", r.CamHeight);
    f("CamToCarhead", r.CamToCarhead);
  }
  if (f.reading() || r.HasSizes) f("CenterPoint", r.CenterPoint);
}

static void Map(Fields f, ParkingAreaMode& r) {
  f("Name", r.Name);
  f("Area", r.Area, r.AreaNum);
  f("Count", r.Count);
  f.plusOne("SpaceType", r.SpaceType);
}
static void Map(Fields f, ParkingSpaceMode& r) {
  f("ParkNo", r.ParkNo);
  f("Coordinate", r.Coordinate);
  f.plusOne("SpaceType", r.SpaceType);
}
void Map(Fields f, ParkingStatistics& r) {
  f("StatisticsMode", r.StatisticsMode);
  f.orEmptyList("AreaMode", r.AreaMode, r.AreaModeNum);
  f.orEmptyList("SpaceMode", r.SpaceMode, r.SpaceModeNum);
  f("ConfidenceFilter", r.ConfidenceFilter);
}

SceneKind KindOfScene(const char* type, size_t size) {
  static constexpr struct {
    const char* type;
    SceneKind kind;
  } Kinds[] = {{"Traffic", SceneKind::Traffic},
               {"Highway", SceneKind::Traffic},
               {"City", SceneKind::Traffic},
               {"ParkingSpace", SceneKind::Traffic},
               {"ElecPolice", SceneKind::Traffic},
               {"Normal", SceneKind::Normal},
               {"NumberStat", SceneKind::Normal},
               {"OperateMonitor", SceneKind::Normal},
               {"FaceAnalysis", SceneKind::Normal},
               {"HeatMap", SceneKind::Normal},
               {"TrafficPatrol", SceneKind::Patrol},
               {"FaceDetection", SceneKind::FaceDetection},
               {"FaceRecognition", SceneKind::FaceRecognition},
               {"CrowdDistriMap", SceneKind::Crowd},
               {"CrowdPosture", SceneKind::Crowd},
               {"AnatomyTempDetect", SceneKind::AnatomyTemp}};
  for (const auto& known : Kinds)
    if (std::strncmp(type, known.type, size) == 0) return known.kind;
  return SceneKind::None;
}

}  // namespace Quorin
