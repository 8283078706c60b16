#include "zqprotocolstack/display/programme_plans.h"

#include <cstdio>

namespace Quorin {

template <class Plan> static void MapPlan(Fields f, Plan& r, int32_t type) {
  f("PlanName", r.PlanName);
  f("PlanID", r.PlanID);
  f("SplitScreenID", r.SplitScreenID);
  if (f.writing()) f["PlanType"].store(type);
}

void Map(Fields f, NET_IMMEDIATE_PLAN_INFO& r) {
  MapPlan(f, r, 0);
  const Fields plan = f["Immediately"];
  plan("Enable", r.Enable);
  plan("PlayTime", r.PlayTime);
  plan("ProgrammeName", r.ProgrammeName);
  plan("ProgrammeID", r.ProgrammeID);
  plan("TemplateType", r.TemplateType);
}

static void Map(Fields f, NET_PLAN_PROGRAMME_INFO& r) {
  f("ProgrammeName", r.ProgrammeName);
  f("ProgrammeID", r.ProgrammeID);
  f("IsBgProgramme", r.IsBgProgramme);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
}

// Reads or writes a date like "2024:01:31". A date of zeros is not written.
static void MapDate(Fields f, Json::Name key, CalendarDate& r) {
  if (f.reading()) {
    r = {};
    std::sscanf(f[key].asText(), "%4u:%2u:%2u", &r.Year, &r.Month, &r.Day);
  } else if (r.Year || r.Month || r.Day) {
    char text[40];
    std::snprintf(text, sizeof text, "%04u:%02u:%02u", r.Year, r.Month, r.Day);
    text[15] = 0;  // cuts a longer text to 15 characters
    f[key].store(text);
  }
}

void Map(Fields f, NET_TIMER_PLAN_INFO& r) {
  MapPlan(f, r, 1);
  const Fields timer = f["Timer"];
  timer.plusOne("PeriodType", r.PeriodType, 3);
  timer.orNull("PlayDates", r.PlayDates, r.PlayDateNum);
  MapDate(timer["CustomPlayDate"], "PlayStartDate", r.PlayStartDate);
  MapDate(timer["CustomPlayDate"], "PlayEndDate", r.PlayEndDate);
  timer.plusOne("ReviewState", r.ReviewState, 1);
  f("ReviewOpinion", r.ReviewOpinion);
  timer("Overdue", r.Overdue);
  timer.orNull("Programmes", r.Programmes, r.ProgrammeNum);
}

void Map(Fields f, NET_OUT_PROGRAMME_PLAN_LIST& r) {
  f.preserve(r.capacity, r.immediate, r.timer);
  const Fields infos = f["infos"];
  r.immediateNum = r.timerNum = 0;
  for (int i = 0; infos.isObject() && i < int(infos.size()); ++i) {
    const Fields plan = infos[infos.keyAt(i)];
    const int32_t type = plan["PlanType"].asInt();
    if (type == 0 && r.immediate && r.immediateNum < r.capacity) Map(plan, r.immediate[r.immediateNum++]);
    if (type == 1 && r.timer && r.timerNum < r.capacity) Map(plan, r.timer[r.timerNum++]);
  }
}

void Map(Fields f, NET_IN_PROGRAMME_PLAN_ID& r) { f("ProgrammePlanID", r.ProgrammePlanID); }
void Map(Fields f, NET_OUT_PROGRAMME_PLAN& r) {
  const Fields plan = f["ProgrammePlan"];
  plan.plusOne("PlanType", r.kind, 1);
  if (r.kind == 1) Map(plan, r.immediate);
  if (r.kind == 2) Map(plan, r.timer);
}
void PacketImmediatePlanWithId(Fields f, NET_IN_IMMEDIATE_PLAN& r) {
  f("ProgrammePlan", r.info);
  f("ProgrammePlanID", r.info.PlanID);
}
void PacketTimerPlanWithId(Fields f, NET_IN_TIMER_PLAN& r) {
  f("ProgrammePlan", r.info);
  f("ProgrammePlanID", r.info.PlanID);
}
void Map(Fields f, NET_IN_PROGRAMME_PLAN_ID_LIST& r) { f("ProgrammePlanIDList", r.ProgrammePlanIDList, r.count); }

}  // namespace Quorin
