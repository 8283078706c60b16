// The settings of the video analysis of a device's video inputs: scenes, modules and rules.
#pragma once
#include "config/alarm/linkage.h"
#include "config/analysis/global.h"

namespace Quorin {

struct VideoInAnalyseRuleItem {  // the rules of one type
  uint32_t Type;                 // code of an event type
  uint32_t Size;                 // how many bytes each rule has in Rules; for some types fewer than its struct
  Bool Enable;
  Given32 HasEventHandler;  // whether the rules have a common EventHandler
  AlarmLinkage EventHandler;
  WeekTimeSchedule TimeSection;
  int32_t RuleNum;
  char* Rules;          // the caller's buffer, with the rules one behind the other, each `Size` bytes long
  int32_t RulesLength;  // size of Rules in bytes, set by the caller
};
static_assert(sizeof(VideoInAnalyseRuleItem) == 338536);

// Reading uses the caller's arrays for rules, time periods and calibration areas. It ignores the arrays DetectRegions
// in Global, and sets their pointers to null.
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
