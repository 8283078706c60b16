// The lanes of a road in the picture of a traffic camera.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/points.h"

namespace Quorin {

struct TrafficLane {
  int32_t Number;
  int32_t Direction;
  RegionPoint LeftLine[20];
  CountOrNone LeftLineNum;
  RegionPoint RightLine[20];
  CountOrNone RightLineNum;
  int32_t LeftLineType, RightLineType;  // 1 solid white, 2 dotted white, 3 yellow
  Given32 HasDirectionTexts;            // if set, DirectionTexts is in use, otherwise Direction
  CountOrNone DirectionTextNum;
  char DirectionTexts[8][128];
  CountOrNone StopLineNum;
  RegionPoint StopLine[20];
  int32_t TrafficLightNumber;
  Given HasDetectLine, HasPreLine, HasPostLine;
  CountOrNone DetectLineNum;
  RegionPoint DetectLine[20];
  CountOrNone PreLineNum;
  RegionPoint PreLine[20];
  CountOrNone PostLineNum;
  RegionPoint PostLine[20];
  int32_t DrivingDirection;  // 0 approaching, 1 leaving
  char DrivingFrom[16], DrivingTo[16];
  int32_t Rank;            // rank of the road: 1 rapid, 2 trunk, 3 secondary trunk, 4 branch
  uint32_t RoadwayNumber;  // neither read nor written in the LaneBlock of a traffic scene
};
static_assert(sizeof(TrafficLane) == 2084);
void Map(Fields f, TrafficLane& r);

struct TrafficLaneBlock {
  char Type[128];
  CountOrNone PlateHintNum;
  char PlateHints[8][128];
  CountOrNone LaneNum;
  TrafficLane Lanes[8];
};
static_assert(sizeof(TrafficLaneBlock) == 17832);

// Converts the members that TrafficLaneBlock, TrafficSceneDetail and AnalyseGlobalInfo have in common.
template <class T> void MapLaneBlock(Fields f, T& r) {
  f("Type", r.Type);
  f.strict("PlateHints", r.PlateHints, r.PlateHintNum);
  f.strict("Lanes", r.Lanes, r.LaneNum);
}
// Converts the RoadwayNumber of each lane. Call MapLaneBlock first.
template <class T> void MapRoadwayNumbers(Fields f, T& r) {
  for (uint32_t i = 0; i < r.LaneNum && i < 8; ++i) f["Lanes"][int(i)]("RoadwayNumber", r.Lanes[i].RoadwayNumber);
}

}  // namespace Quorin
