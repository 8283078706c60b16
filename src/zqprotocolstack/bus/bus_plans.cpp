#include "zqprotocolstack/bus/bus_plans.h"

#include "Utils/log.h"
#include "zqprotocolstack/bus/bus_lines.h"

namespace Quorin {

static void Map(Fields f, BusScheduleTime& r) {
  f("Day", r.Day);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
}
void Map(Fields f, BusScheduleInput& r) {
  f("LineID", r.LineID);
  f("Direction", r.Direction, BusDirectionNames);
  MapTimeWithMs(f["StartTime"], r.StartTime);
  auto& c = r.CheckLocation;
  const Fields check = f["CheckLocation"], site = check["Site"];
  check("Id", c.Id);
  check("CycleType", c.CycleType);
  check("StartTime", c.StartTime);
  check("EndTime", c.EndTime);
  check("StartDate", c.StartDate);
  check("EndDate", c.EndDate);
  site("Latitude", c.SiteLatitude);
  site("Longitude", c.SiteLongitude);
  site("SiteNumber", c.SiteNumber);
  site("SiteRange", c.SiteRange);
  if (c.CycleType == 2) check("TimeList", c.TimeList, c.TimeListNum);
}

static void Map(Fields f, BusPlanInfo& r) {
  f("ID", r.ID);
  MapTimeWithMs(f["StartTime"], r.StartTime);
  f("DriverName", r.DriverName);
  f("StartSite", r.StartSite);
  f("EndSite", r.EndSite);
  f("State", r.State, Names("Closure,Running").writeUnnamedAs(0));
}

static void Map(Fields f, BusWaypointInfo& r) {
  f("SerialNumber", r.SerialNumber);
  f("Latitude", r.Latitude);
  f("Longitude", r.Longitude);
  f("IsSite", r.IsSite);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("SiteRange", r.SiteRange);
}

template <class Site> static void MapSite(Fields f, Site& r) {
  f("SiteRange", r.SiteRange);
  f("SerialNumber", r.SerialNumber);
  f("Latitude", r.Latitude);
  f("Longitude", r.Longitude);
  f("SiteNumber", r.SiteNumber);
}
static void Map(Fields f, BusPlanSiteInfo& r) { MapSite(f, r); }
static void Map(Fields f, BusSiteAndTimeInfo& r) {
  MapSite(f["Site"], r);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
}

template <class Plan> static void MapPlan(Fields f, Plan& r) {
  const Fields line = f["Line"];
  if (!r.pstuWaypointList) LOG(LogError, "pstuWaypointList is NULL!");
  line.callersArray("WaypointList", r.pstuWaypointList, 1024, r.nWaypointNum);
  line("OffsetDistance", r.OffsetDistance);
  line("LineType", r.LineType);
  line("Id", r.LineId);
  if (!r.pstuSiteList) LOG(LogError, "pstuSiteList is NULL!");
  line.callersArray("SiteList", r.pstuSiteList, 1024, r.nSiteNum);
  if (!r.pstuSiteAndTime) LOG(LogError, "pstuSiteAndTime is NULL!");
  f.callersArray("SiteAndTime", r.pstuSiteAndTime, 1024, r.nSiteAndTimeNum);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("Id", r.Id);
}
static void Map(Fields f, BusLinePlanInfo& r) { MapPlan(f, r); }
static void Map(Fields f, BusCyclePlanInfo& r) {
  MapPlan(f, r);
  f("DayNumber", r.DayNumber);
}

template <class Plan> static void MapPlans(Fields f, const char* key, Plan* plans, int32_t& count) {
  if (!plans) LOG(LogError, "pstuLinePlan is NULL!");
  f.callersArray(key, plans, 32, count);
}
void Map(Fields f, BusWorkPlanInput& r) {
  f("plan", r.plan);
  f("PlanType", r.PlanType);
  f("CycleDays", r.CycleDays);
  f("Id", r.Id);
  f("StartDate", r.StartDate);
  f("EndDate", r.EndDate);
  if (r.PlanType == 1) MapPlans(f, "LinePlan", r.pstuLinePlan, r.nLinePlanNum);
  if (r.PlanType == 2) MapPlans(f, "CyclePlanList", r.pstuCyclePlan, r.nCyclePlanNum);
}

}  // namespace Quorin
