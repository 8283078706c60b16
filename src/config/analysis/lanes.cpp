#include "config/analysis/lanes.h"

#include "config/rules/rule.h"

namespace Quorin {

static void MapLine(Fields f, const char* key, RegionPoint (&line)[20], CountOrNone& count, Given& given) {
  if (f.has(key, given)) f.orNull(key, line, count);
}

void Map(Fields f, TrafficLane& r) {
  constexpr Names LineTypes = Names("WhiteSolid,WhiteDotted,Yellow").from(1).omitUnnamed().ignoreUnknown();
  f("Number", r.Number);
  const Fields driving = f["DrivingDirection"];
  driving[0].name(r.DrivingDirection, Names("Approach,Leave").omitUnnamed().ignoreUnknown());
  Map(driving[1], r.DrivingFrom);
  Map(driving[2], r.DrivingTo);

  const Fields direction = f["Direction"];
  if (f.reading()) r.HasDirectionTexts = !direction.isInt() && direction.size();
  if (r.HasDirectionTexts) MapTexts(direction, r.DirectionTexts, r.DirectionTextNum);
  else f("Direction", r.Direction);

  f("LeftLine", r.LeftLine, r.LeftLineNum);
  f("LeftLineType", r.LeftLineType, LineTypes);
  f("RightLine", r.RightLine, r.RightLineNum);
  f("RightLineType", r.RightLineType, LineTypes);
  f("StopLine", r.StopLine, r.StopLineNum);
  f("TrafficLightNumber", r.TrafficLightNumber);
  MapLine(f, "DetectLine", r.DetectLine, r.DetectLineNum, r.HasDetectLine);
  MapLine(f, "PreLine", r.PreLine, r.PreLineNum, r.HasPreLine);
  MapLine(f, "PostLine", r.PostLine, r.PostLineNum, r.HasPostLine);
  f("Rank", r.Rank, ",Rapid,Trunk,SubTrunk,Branch");
}

}  // namespace Quorin
