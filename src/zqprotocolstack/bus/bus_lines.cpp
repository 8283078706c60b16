#include "zqprotocolstack/bus/bus_lines.h"

#include "Mapping/callers_array.h"

namespace Quorin {

void Map(Fields f, BusCheckLineInput& r) {
  const Fields line = f["lineInfo"];
  line("LineID", r.LineID);
  line("Designation", r.Designation);
  line("Direction", r.Direction, BusDirectionNames);
  line("SiteCount", r.SiteCount);
  line("DirectionName", r.DirectionName);
  line("Version", r.Version);
}

void Map(Fields f, BusCheckLineOutput& r) {
  const Fields result = f["checkResult"];
  result("DeviceID", r.DeviceID);
  result("LineID", r.LineID);
  result("RecvStatus", r.RecvStatus, AnyCase("Unknown,Updated,NotUpdated"));
}

static void Map(Fields f, BusPoint& r) {
  f("Longitude", r.Longitude);
  f("Latitude", r.Latitude);
}

static void MapInflexions(Fields f, BusLineInfo& r) {
  f("LimitDistance", r.LimitDistance);
  f.orEmptyList("PointArray", r.Inflexions, r.InflexionNum);
  for (int i = 0; r.InflexionsEx && i < r.InflexionsExNum; ++i) Map(f["PointArray"][i], r.InflexionsEx[i]);
  f("LimitDuration", r.LimitDuration);
}

static void Map(Fields f, BusLineInfo& r) {
  f("LineID", r.LineID);
  f("Designation", r.Designation);
  f("DirectionName", r.DirectionName);
  f("Version", r.Version);
  f("SiteID", r.SiteID);
  if (r.HasLongSiteName) f("SiteName", r.LongSiteName);
  else f("SiteName", r.SiteName);
  f("SiteCount", r.SiteCount);
  f("SiteNum", r.SiteNum);
  f("Radius", r.Radius);
  f("Speed", r.Speed);
  f("DriverTime", r.DriverTime);
  f("TicketPrice", r.TicketPrice);
  f("Direction", r.Direction, BusDirectionNames);
  f("AreaType", r.AreaType, Names("Enclosure,Circle").writeUnnamedAs(0));
  for (uint32_t i = 0; i < 64 && i < uint32_t(r.GPSPointNum); ++i) {
    f["GPSPoint"][int(i)]("Longitude", r.GPSPoint[i].Longitude);
    f["GPSPoint"][int(i)]("Latitude ", r.GPSPoint[i].Latitude);  // the name in the JSON ends in a space
  }
  MapSections(f["TimeSchedule"], r.TimeSchedule[0], 8, 6);
  MapInflexions(f["InflexionInfos"], r);
}
void Map(Fields f, BusDispatchLineInput& r) { f.orNull("LinesiteInfos", r.lines, r.count); }

void Map(Fields f, BusDispatchLineInputEx& r) {
  const Fields lines = f["LinesiteInfos"];
  lines.create();
  CallersArray<BusLineInfo> list(r.lines);
  for (int i = 0; r.lines && i < r.count; ++i) {
    BusLineInfo& line = list[uint32_t(i)];
    MapAny<BusLineInfo>(lines[i], &line);
    if (CallersSize(line) >= sizeof line) MapSections(lines[i]["TimeScheduleEx"], line.TimeScheduleEx[0], 8, 36);
  }
}

}  // namespace Quorin
