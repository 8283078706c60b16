// Rules about the safety of work on electrical installations.
#pragma once
#include "zqprotocolstack/tasks/rules/rule.h"

namespace Quorin {

struct ElectricInsulation {  // of gloves and ladders
  Bool Insulate;
};
struct ElectricCurtain {
  int32_t Comparison;  // 0 not, 1 just this colour
  int32_t Color;       // 1 white, 2 orange ... 11 brown
};
struct ElectricFence {
  int32_t Shape;  // 1 general, 2 columnar, 3 a grid
};
struct ElectricSignboard {
  int32_t Type;  // 1 general, 2 warning, 3 nameplate
};
struct ElectricBelt {
  int32_t WearType;  // 1 normal, 2 main belt missing, 3 backup missing, 4 hanging low
};

template <class Tool, size_t Size = 1552> struct ElectricCondition {
  Bool Exist;
  Given32 HasDescription;
  Tool Description;
  uint8_t Reserved[Size - 8 - sizeof(Tool)];
};

template <class Condition> struct NET_ELECTRIC_DETECTION_RULE_INFO : TaskRuleRegion<RegionPoint> {
  NET_SIZE_FILTER_INFO SizeFilter;
  Given32 HasSizeFilter;
  int32_t DetectCondNum;
  Condition DetectCond[32];
};
struct ElectricBeltRule : NET_ELECTRIC_DETECTION_RULE_INFO<ElectricCondition<ElectricBelt>> {
  uint32_t MinDuration, ReportInterval, Sensitivity;
};

}  // namespace Quorin
