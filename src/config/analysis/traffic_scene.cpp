#include "config/analysis/traffic_scene.h"

namespace Quorin {

void Map(Fields f, TrafficLightAttribute& r) {
  f("Enable", r.Enable);
  f("YellowTime", r.YellowTime);
  f("Types", r.Types, r.TypeNum);
  f("Direction", r.Direction, r.DirectionNum);
}

void Map(Fields f, TrafficParkingSpace& r) {
  f("Number", r.Number);
  f.orNull("Area", r.Area, r.AreaNum);
  f("ShieldArea", r.ShieldArea, r.ShieldAreaNum);
  f("CustomParkNo", r.CustomParkNo);
}

void Map(Fields f, TrafficRoad& r) {
  f("LightGroups", r.LightGroups, r.LightGroupNum);
  f("YellowPlateLetter", r.YellowPlateLetter);
  f("HangingWordPlate", r.HangingWordPlate);
  f("NonStdPolicePlate", r.NonStdPolicePlate);
  f("Judgment", r.Judgment, ",Lane,Direction,Both");
  f("ReportMode", r.ReportMode, ",all,plate");
  f("PlateMatch", r.PlateMatch);
  f.orNull("LeftDivisionLine", r.LeftDivisionLine, r.LeftDivisionLineNum);
  f.orNull("RightDivisionLine", r.RightDivisionLine, r.RightDivisionLineNum);
  f("AdjustLightColor", r.AdjustLightColor);
  f("ParkingSpace", r.ParkingSpace, r.ParkingSpaceNum);
}

}  // namespace Quorin
