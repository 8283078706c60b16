#include "config/analysis/scene_extension.h"

#include <algorithm>
#include <cstring>

namespace Quorin {

static void Map(Fields f, TrafficLightAttributeEx& r) {
  Map(f, r.Common);
  f("DetectorPort", r.DetectorPort);
  f("GroupType", r.GroupType);
}
static void Map(Fields f, TrafficLightGroupEx& r) {
  Map(f, r.Common);
  f("PassType", r.PassType);
}

static void Map(Fields f, RoadwayLane& r) { f.plusOne("RoadwayDirection", r.RoadwayDirection); }

static void MapTraffic(Fields f, SceneDetailEx& r) {
  // Writing has already stored the arrays ParkingSpace and LightGroups of AnalyseGlobalInfo::Road. If the arrays of
  // SceneDetailEx aren't empty, they replace those.
  if (f.reading() || r.ParkingSpaceNum) f.orEmptyList("ParkingSpace", r.ParkingSpace, r.ParkingSpaceNum);
  for (uint32_t i = 0; i < std::min(uint32_t(r.ParkingSpaceNum), 64u); ++i)
    f["ParkingSpace"][int(i)]("AssociateDevice", r.ParkingSpace[i].AssociateDevice,
                              r.ParkingSpace[i].AssociateDeviceNum);
  if (f.reading() || r.LightGroupNum) f.orEmptyList("LightGroups", r.LightGroups, r.LightGroupNum);
  f.orEmptyList("PositionMatchLine", r.PositionMatchLine, r.PositionMatchLineNum);
  f.orEmptyList("PositionDetectRegion", r.PositionDetectRegion, r.PositionDetectRegionNum);
  f.orEmptyList("StraightDivisionLine", r.StraightDivisionLine, r.StraightDivisionLineNum);
}

void MapSceneExtension(Fields f, const AnalyseGlobalInfo& info, SceneDetailEx& r) {
  if (KindOfScene(info.SceneType) == SceneKind::Traffic) MapTraffic(f, r);
  const Fields beautification = f["FaceBeautification"];
  beautification("Enable", r.FaceBeautification.Enable);
  beautification("BeautyLevel", r.FaceBeautification.BeautyLevel);
  beautification("ModelType", r.FaceBeautification.ModelType);
  beautification("EeLevel", r.FaceBeautification.EeLevel);
  beautification("BlackEdge", r.FaceBeautification.BlackEdge);
  beautification("WhiteEdge", r.FaceBeautification.WhiteEdge);
  beautification("Brightness", r.FaceBeautification.Brightness);
  beautification("Saturation", r.FaceBeautification.Saturation);
  f("OSDMode", r.OSDMode);
  // The other members of the lanes are in info.Lanes, which is empty for many types of scenes. Don't write r.Lanes
  // then: incomplete lanes would replace the device's.
  if (f.reading() || info.LaneNum) f("Lanes", r.Lanes, r.LaneNum);
  if (std::strncmp(info.SceneType, "FaceAnalysis", sizeof info.SceneType) != 0) return;
  f("FaceAngleUp", r.FaceAngleUp);
  f("FaceAngleRight", r.FaceAngleRight);
}

}  // namespace Quorin
