// Details of a traffic camera's scene, such as lanes, traffic lights and parking spaces.
#pragma once
#include "Mapping/fields.h"
#include "config/analysis/lanes.h"
#include "config/analysis/modules.h"
#include "config/traffic/light_color.h"

namespace Quorin {

struct TrafficLightAttribute {
  Bool Enable;
  int32_t TypeNum;
  char Types[8][128];
  int32_t DirectionNum;
  char Direction[8][128];
  int32_t YellowTime;
};
static_assert(sizeof(TrafficLightAttribute) == 2064);
void Map(Fields f, TrafficLightAttribute& r);

template <class Attribute> struct LightGroup {
  int32_t Number;
  int32_t Area[4];
  int32_t Direction;  // 1 horizontal, 2 vertical
  Bool ExternalDetection, SwingDetection;
  int32_t LightAttributeNum;
  Attribute LightAttribute[8];
};
template <class Attribute> void Map(Fields f, LightGroup<Attribute>& r) {
  f("Number", r.Number);
  if (f.writing() || f["Area"].size() > 3) f.all("Area", r.Area);
  f("Direction", r.Direction, Names("Horizontal,Vertical").from(1).omitUnnamed().ignoreUnknown());
  f("ExternalDetection", r.ExternalDetection);
  f("SwingDetection", r.SwingDetection);
  f("LightAttribute", r.LightAttribute, r.LightAttributeNum);
}
using TrafficLightGroup = LightGroup<TrafficLightAttribute>;
static_assert(sizeof(TrafficLightGroup) == 16548);

struct TrafficParkingSpace {
  int32_t Number;
  CountOrNone AreaNum;
  RegionPoint Area[20];
  CountOrNone ShieldAreaNum;
  RegionPolygon ShieldArea[16];
  char CustomParkNo[32];
  // AssociateDevice and AssociateDeviceNum are only read and written for the parking spaces of SceneDetailEx.
  char AssociateDevice[16][32];
  int32_t AssociateDeviceNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(TrafficParkingSpace) == 4364);
void Map(Fields f, TrafficParkingSpace& r);

struct TrafficRoad {
  CountOrNone LightGroupNum;
  TrafficLightGroup LightGroups[8];
  Bool HangingWordPlate, NonStdPolicePlate, YellowPlateLetter;
  int32_t ReportMode;  // 1 all, 2 plates
  int32_t PlateMatch;
  int32_t Judgment;  // 1 by lane, 2 by direction, 3 by both
  CountOrNone LeftDivisionLineNum;
  RegionPoint LeftDivisionLine[20];
  CountOrNone RightDivisionLineNum;
  RegionPoint RightDivisionLine[20];
  CFG_ADJUST_LIGHT_COLOR AdjustLightColor;
  CountOrNone ParkingSpaceNum;
  TrafficParkingSpace ParkingSpace[6];
};
static_assert(sizeof(TrafficRoad) == 158992);
void Map(Fields f, TrafficRoad& r);

struct TrafficSceneDetail {
  Given32 HasRuleMode;  // writing ignores HasRuleMode and RuleMode
  int32_t RuleMode;     // 0 old traffic rules, 1 new traffic rules, -1 any other
  float CameraHeight, CameraDistance;
  char Type[128];
  RegionPoint NearDetectPoint, FarDetectPoint;
  int32_t NearDistance, FarDistance;
  CountOrNone PlateHintNum;
  char PlateHints[8][128];
  CountOrNone LaneNum;
  TrafficLane Lanes[8];
  TrafficRoad Road;
};
static_assert(sizeof(TrafficSceneDetail) == 176864);

// Converts the members that TrafficSceneDetail and AnalyseGlobalInfo have in common.
template <class T> void MapTrafficScene(Fields f, T& r) {
  if (f.reading() && f.has("CompatibleModeOfTrafficRule")) {
    r.HasRuleMode = true;
    f("CompatibleModeOfTrafficRule", r.RuleMode, Names("OldTrafficRule,NewTrafficRule").readUnknownAs(-1));
  }
  f("CameraHeight", r.CameraHeight);
  f("CameraDistance", r.CameraDistance);
  f("NearDetectPoint", r.NearDetectPoint);
  f("FarDetectPoint", r.FarDetectPoint);
  f("NearDistance", r.NearDistance);
  f("FarDistance", r.FarDistance);
  MapLaneBlock(f, r);
  MapRoadwayNumbers(f, r);
  Map(f, r.Road);
}

}  // namespace Quorin
