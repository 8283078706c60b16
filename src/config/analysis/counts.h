// The numbers of people and pigs that a camera has counted, and when they came and left.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct CFG_VIDEO_STAT_SUBTOTAL_INFO {
  int32_t nTotal, nToday, nThisMonth, nThisYear, nMaxDaily;
};
struct CFG_VIDEO_STAT_INSIDE_INFO {
  int32_t nTotal, nToday, nThisMonth, nThisYear;
};
struct CFG_VIDEO_STAT_PIG_SUBTOTAL_INFO {
  uint32_t nTotalPig, nHourPig, nTodayPig, nTotalPigInTimeSection;
};
struct CFG_VIDEO_STAT_MAN_STAY_INFO {
  DateTimeEx stuEnterTime, stuExitTime;
  uint8_t byReserved[104];
};
struct CFG_VIDEO_STAT_PIG_STAY_INFO {
  DateTimeSized stuEnterTime, stuExitTime;
  uint8_t byReserved[200];
};
struct CFG_VIDEO_STAT_SUMMARY_INFO {  // "videoStatServer.getSummary"
  uint32_t dwSize;
  int32_t nChannel;
  char szRuleName[128];
  DateTimeEx stuUTC;
  CFG_VIDEO_STAT_SUBTOTAL_INFO stuEnteredSubtotal, stuExitedSubtotal;
  CFG_VIDEO_STAT_INSIDE_INFO stuAvgInside, stuMaxInside;
  uint32_t nInsideTotal;
  int32_t emRuleType;  // 1 counts people who pass, 2 people who are in an area; 1 if missing
  int32_t nManStayStatNum;
  CFG_VIDEO_STAT_MAN_STAY_INFO stuManStayStat[32];
  CFG_VIDEO_STAT_PIG_SUBTOTAL_INFO stuEnteredPigSubtotal, stuExitedPigSubtotal;
  uint32_t nInsideTotalPig;
  int32_t nPigStayStatNum;
  CFG_VIDEO_STAT_PIG_STAY_INFO stuPigStayStat[32];
  uint32_t nInsideTodayPig, nEnteredTotalInTimeSection, nExitedTotalInTimeSection;
};
static_assert(sizeof(CFG_VIDEO_STAT_SUMMARY_INFO) == 14132);
void Map(Fields f, CFG_VIDEO_STAT_SUMMARY_INFO& r);  // for reading only

}  // namespace Quorin
