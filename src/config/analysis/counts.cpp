#include "config/analysis/counts.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, CFG_VIDEO_STAT_SUBTOTAL_INFO& r) {
  f("Total", r.nTotal);
  f("Today", r.nToday);
  f("ThisMonth", r.nThisMonth);
  f("ThisYear", r.nThisYear);
  f("MaxDaily", r.nMaxDaily);
}

static void Map(Fields f, CFG_VIDEO_STAT_INSIDE_INFO& r) {
  f("Total", r.nTotal);
  f("Today", r.nToday);
  f("ThisMonth", r.nThisMonth);
  f("ThisYear", r.nThisYear);
}

static void Map(Fields f, CFG_VIDEO_STAT_PIG_SUBTOTAL_INFO& r) {
  f("TotalPig", r.nTotalPig);
  f("HourPig", r.nHourPig);
  f("TodayPig", r.nTodayPig);
  f("TotalPigInTimeSection", r.nTotalPigInTimeSection);
}

static void Map(Fields f, CFG_VIDEO_STAT_MAN_STAY_INFO& r) {
  MapTimeWithMs(f["EnterTime"], r.stuEnterTime);
  MapTimeWithMs(f["ExitTime"], r.stuExitTime);
}

static void Map(Fields f, CFG_VIDEO_STAT_PIG_STAY_INFO& r) {
  f("EnterTime", r.stuEnterTime);
  f("ExitTime", r.stuExitTime);
}

void Map(Fields f, CFG_VIDEO_STAT_SUMMARY_INFO& r) {
  f("Channel", r.nChannel);
  f("RuleName", r.szRuleName);
  ReadUtcWithMs(f["UTC"], r.stuUTC);
  f("RuleType", r.emRuleType, ",NumberStat,ManNumDetection");
  if (!f.has("RuleType")) r.emRuleType = 1;
  f("EnteredSubtotal", r.stuEnteredSubtotal);
  f("EnteredSubtotal", r.stuEnteredPigSubtotal);
  f["EnteredSubtotal"]("TotalInTimeSection", r.nEnteredTotalInTimeSection);
  f("ExitedSubtotal", r.stuExitedSubtotal);
  f("ExitedSubtotal", r.stuExitedPigSubtotal);
  f["ExitedSubtotal"]("TotalInTimeSection", r.nExitedTotalInTimeSection);
  f("AvgInside", r.stuAvgInside);
  f("MaxInside", r.stuMaxInside);
  const Fields inside = f["InsideSubtotal"];
  inside("Total", r.nInsideTotal);
  inside("ManStayStat", r.stuManStayStat, r.nManStayStatNum);
  inside("TotalPig", r.nInsideTotalPig);
  inside("TodayPig", r.nInsideTodayPig);
  inside("PigStayStat", r.stuPigStayStat, r.nPigStayStatNum);
}

// The summary is in the member "VideoStatSummary" of the table. If that is missing, the table itself is the summary.
static uint32_t MapSummary(Fields table, const Records& records) {
  const Fields inner = table["VideoStatSummary"];
  return records.map(0, inner.isNull() ? table : inner);
}

extern const Rows<Command> CountCommands = {
    InPlace(ReadRow<CFG_VIDEO_STAT_SUMMARY_INFO>("videoStatServer.getSummary",
                                                 {.table = "summary",
                                                  .result = ParseRules::MustBeTrueOrMissing,
                                                  .ifMissing = ParseRules::FailsWithLength0,
                                                  .mayBeArray = false},
                                                 MapSummary)),
};

}  // namespace Quorin
