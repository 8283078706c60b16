// AnalyseGlobalInfoEx: the settings of AnalyseGlobalInfo, and further details of the scene.
#pragma once
#include "config/analysis/global.h"

namespace Quorin {

struct TrafficLightAttributeEx {
  TrafficLightAttribute Common;
  uint32_t DetectorPort;
  int32_t GroupType;
  uint8_t Reserved[64];
};
struct TrafficLightGroupEx {
  LightGroup<TrafficLightAttributeEx> Common;
  char PassType[16];
  uint8_t Reserved[128];
};
static_assert(sizeof(TrafficLightAttributeEx) == 2136 && sizeof(TrafficLightGroupEx) == 17268);

struct RoadwayLane {
  int32_t RoadwayDirection;  // the number in the JSON plus 1; 0 if missing
  uint8_t Reserved[60];
};

// ParkingSpace and LightGroups are only read and written if SceneType is one of the types with a TrafficSceneDetail
// (listed in SceneDetail). Writing then uses these arrays, unless they are empty, in place of the arrays with the same
// names in AnalyseGlobalInfo::Road.
struct SceneDetailEx {
  int32_t ParkingSpaceNum;
  TrafficParkingSpace ParkingSpace[64];
  CountOrNone LightGroupNum;
  TrafficLightGroupEx LightGroups[8];
  RegionPoint PositionMatchLine[20];
  int32_t PositionMatchLineNum;
  int32_t PositionDetectRegionNum;
  PointU32 PositionDetectRegion[20];
  struct {
    Bool Enable;
    uint32_t BeautyLevel, ModelType, EeLevel, BlackEdge, WhiteEdge, Brightness, Saturation;
  } FaceBeautification;
  uint8_t Reserved1[128];
  int32_t OSDMode;
  int32_t LaneNum;
  RoadwayLane Lanes[8];  // further members of the lanes in AnalyseGlobalInfo; to remove a lane, remove it from both
  PointU32 StraightDivisionLine[20];
  int32_t StraightDivisionLineNum;
  uint32_t FaceAngleUp, FaceAngleRight;
  uint8_t Reserved2[4];
};
static_assert(sizeof(SceneDetailEx) == 418632);

struct AnalyseGlobalInfoEx {  // "RemoteVideoAnalyseGlobal", "VideoAnalyseGlobal"
  AnalyseGlobalInfo Info;
  SceneDetailEx Detail;
};
static_assert(sizeof(AnalyseGlobalInfoEx) == 7030432);

void MapSceneExtension(Fields detail, const AnalyseGlobalInfo& info, SceneDetailEx& r);

}  // namespace Quorin
