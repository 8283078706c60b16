// Requests that send plans to the terminal of a bus: the schedule of a line, and the work plan of a driver.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct BusScheduleTime {
  char StartTime[16], EndTime[16];
  int32_t Day;
  uint8_t Reserved[124];
};
static_assert(sizeof(BusScheduleTime) == 160);

struct BusScheduleInput {
  uint32_t dwSize;
  char LineID[64];
  int32_t Direction;  // code of BusDirectionNames (bus_lines.h)
  DateTimeEx StartTime;
  struct {
    int32_t Id;
    int32_t CycleType;  // TimeList is written only if CycleType is 2
    char StartTime[8], EndTime[8], StartDate[16], EndDate[16];
    char SiteLatitude[16], SiteLongitude[16], SiteNumber[8];
    int32_t SiteRange;
    uint8_t Reserved1[124];
    BusScheduleTime TimeList[32];
    int32_t TimeListNum;
    uint8_t Reserved2[124];
  } CheckLocation;
};
static_assert(sizeof(BusScheduleInput) == 5580);
void Map(Fields f, BusScheduleInput& r);

struct BusPlanInfo {
  uint32_t dwSize;
  char ID[32];
  DateTimeEx StartTime;
  char DriverName[64], StartSite[64], EndSite[64];
  int32_t State;  // 1 running, otherwise closed
};
static_assert(sizeof(BusPlanInfo) == 268);

struct BusWaypointInfo {
  char Latitude[16], Longitude[16], StartTime[8], EndTime[8];
  int32_t SerialNumber;
  Bool IsSite;
  int32_t SiteRange;
  uint8_t Reserved[124];
};
static_assert(sizeof(BusWaypointInfo) == 184);

struct BusPlanSiteInfo {
  char Latitude[16], Longitude[16], SiteNumber[8];
  int32_t SiteRange, SerialNumber;
  uint8_t Reserved[128];
};
static_assert(sizeof(BusPlanSiteInfo) == 176);

struct BusSiteAndTimeInfo {
  int32_t SiteRange, SerialNumber;
  char Latitude[16], Longitude[16], SiteNumber[8];
  uint8_t Reserved1[128];
  char StartTime[8], EndTime[8];
  uint8_t Reserved2[128];
};
static_assert(sizeof(BusSiteAndTimeInfo) == 320);

// The three lists are the caller's arrays. At most 1024 elements of each are written.
struct BusPlanHead {
  int32_t OffsetDistance, LineType, LineId;
  int32_t nWaypointNum;
  BusWaypointInfo* pstuWaypointList;
  BusPlanSiteInfo* pstuSiteList;
  int32_t nSiteNum;
  uint8_t Reserved[124];
  char StartTime[8], EndTime[8];
  BusSiteAndTimeInfo* pstuSiteAndTime;
};
struct BusLinePlanInfo : BusPlanHead {
  int32_t nSiteAndTimeNum;
  int32_t Id;
  uint8_t Reserved[128];
};
static_assert(sizeof(BusLinePlanInfo) == 320);
struct BusCyclePlanInfo : BusPlanHead {
  int32_t nSiteAndTimeNum;
  int32_t DayNumber;
  int32_t Id;
  uint8_t Reserved[124];
};
static_assert(sizeof(BusCyclePlanInfo) == 320);

struct BusWorkPlanInput {
  uint32_t dwSize;
  BusPlanInfo plan;
  char StartDate[16], EndDate[16];
  int32_t PlanType;  // 1 writes pstuLinePlan, 2 writes pstuCyclePlan; at most 32 elements
  int32_t CycleDays;
  BusLinePlanInfo* pstuLinePlan;
  int32_t nLinePlanNum, nCyclePlanNum;
  BusCyclePlanInfo* pstuCyclePlan;
  int32_t Id;
};
static_assert(sizeof(BusWorkPlanInput) == 344);
void Map(Fields f, BusWorkPlanInput& r);

struct CReqBusScheduleInfo : Order<"bus.schedule", BusScheduleInput> {};
struct CReqBusDispatchWorkPlan : Order<"bus.dispatchWorkPlan", BusWorkPlanInput> {};

}  // namespace Quorin
