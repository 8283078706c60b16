// The larger record of a camera's analysis settings, with more of what belongs to its own scene.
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
  int32_t RoadwayDirection;  // one more than the number sent; 0 when there was none
  uint8_t Reserved[60];
};

// Parking spaces and light groups count before those in Info.Road. When there are none here, those are sent; when there
// are none there either, the device keeps its own.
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
  RoadwayLane Lanes[8];  // more about Info.Lanes: whoever removes one removes it in both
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

void MapSceneExtension(Fields detail, const char (&type)[128], SceneDetailEx& r);

}  // namespace Quorin
