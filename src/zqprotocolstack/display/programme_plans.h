// Plans of information screens: a programme to play immediately, or programmes to play at certain times.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/display/programme_elements.h"

namespace Quorin {

struct NET_IMMEDIATE_PLAN_INFO {
  char PlanName[64], PlanID[64], SplitScreenID[64];
  Bool Enable;
  uint32_t PlayTime;
  char ProgrammeName[64], ProgrammeID[64], TemplateType[64];
  uint8_t Reserved[448];
};
static_assert(sizeof(NET_IMMEDIATE_PLAN_INFO) == 840);
void Map(Fields f, NET_IMMEDIATE_PLAN_INFO& r);

struct NET_PLAN_PROGRAMME_INFO {
  char ProgrammeName[64], ProgrammeID[64];
  Bool IsBgProgramme;
  TimeOfDay StartTime, EndTime;
  uint8_t Reserved[128];
};
static_assert(sizeof(NET_PLAN_PROGRAMME_INFO) == 284);
struct NET_TIMER_PLAN_INFO {
  char PlanName[64], PlanID[64], SplitScreenID[64];
  int32_t PeriodType;  // the number in the JSON (0 to 3) plus 1; 1 if missing, 0 if invalid
  int32_t PlayDateNum;
  uint32_t PlayDates[32];
  CalendarDate PlayStartDate, PlayEndDate;
  int32_t ReviewState;  // the number in the JSON (0 or 1) plus 1; 1 if missing, 0 if invalid
  char ReviewOpinion[64];
  Bool Overdue;
  int32_t ProgrammeNum;
  NET_PLAN_PROGRAMME_INFO Programmes[32];
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_TIMER_PLAN_INFO) == 10028);
void Map(Fields f, NET_TIMER_PLAN_INFO& r);

// The parameters of requests and replies. The library has no request classes for the following records; applications
// define their own classes (zqprotocolstack/request.h).

struct NET_OUT_PROGRAMME_PLAN_LIST {
  uint32_t dwSize;
  int32_t capacity;  // of each of the caller's arrays, immediate and timer
  int32_t immediateNum;
  NET_IMMEDIATE_PLAN_INFO* immediate;
  int32_t timerNum;
  NET_TIMER_PLAN_INFO* timer;
};
void Map(Fields f, NET_OUT_PROGRAMME_PLAN_LIST& r);

struct NET_IN_PROGRAMME_PLAN_ID {
  uint32_t dwSize;
  char ProgrammePlanID[64];
};
using NET_OUT_PROGRAMME_PLAN_ID = NET_IN_PROGRAMME_PLAN_ID;
void Map(Fields f, NET_IN_PROGRAMME_PLAN_ID& r);
struct NET_OUT_PROGRAMME_PLAN {
  uint32_t dwSize;
  int32_t kind;  // 1 immediate, 2 timer; 1 if missing, 0 any other
  NET_IMMEDIATE_PLAN_INFO immediate;
  NET_TIMER_PLAN_INFO timer;
};
void Map(Fields f, NET_OUT_PROGRAMME_PLAN& r);

template <class Plan> struct PlanToAdd {
  uint32_t dwSize;
  Plan info;
};
using NET_IN_IMMEDIATE_PLAN = PlanToAdd<NET_IMMEDIATE_PLAN_INFO>;
using NET_IN_TIMER_PLAN = PlanToAdd<NET_TIMER_PLAN_INFO>;
template <class Plan> void Map(Fields f, PlanToAdd<Plan>& r) { f("info", r.info); }
// These functions write the parameters of the request that changes an existing plan: the one whose ID is info.PlanID.
void PacketImmediatePlanWithId(Fields f, NET_IN_IMMEDIATE_PLAN& r);
void PacketTimerPlanWithId(Fields f, NET_IN_TIMER_PLAN& r);

struct NET_IN_PROGRAMME_PLAN_ID_LIST {
  uint32_t dwSize;
  int32_t count;
  char ProgrammePlanIDList[32][64];
};
void Map(Fields f, NET_IN_PROGRAMME_PLAN_ID_LIST& r);

}  // namespace Quorin
