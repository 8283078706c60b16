// All of analysis for the video inputs of a device: the settings of its scenes, its modules and its rules.
#pragma once
#include "config/alarm/linkage.h"
#include "config/analysis/global.h"

namespace Quorin {

struct VideoInAnalyseRuleItem {  // the rules of one type
  uint32_t Type;                 // an event type
  uint32_t Size;                 // of one rule's structure
  Bool Enable;
  Given32 HasEventHandler;  // one for all of them
  AlarmLinkage EventHandler;
  WeekTimeSchedule TimeSection;
  int32_t RuleNum;
  char* Rules;          // the caller's, one structure behind the other
  int32_t RulesLength;  // in bytes
};
static_assert(sizeof(VideoInAnalyseRuleItem) == 338536);

// Reading keeps the buffers for rules, time periods and calibration areas, and clears all else. So it brings no
// detection regions: "VideoAnalyseGlobal" does.
struct VideoInAnalyseChannel {
  AnalyseGlobalInfo Global;
  AnalyseModuleList Module;
  VideoInAnalyseRuleItem Rules[8];
  CountOrNone RuleNum;
};
static_assert(sizeof(VideoInAnalyseChannel) == 9610024);

struct VideoInAnalyseRuleList {
  uint32_t ChannelNum;
  VideoInAnalyseChannel Channels[3];
};
static_assert(sizeof(VideoInAnalyseRuleList) == 28830080);

}  // namespace Quorin
