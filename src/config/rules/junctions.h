// Rules about vehicles that pass a junction or a gate: their speed, the signal and their turn.
#pragma once
#include "config/rules/rule.h"

namespace Quorin {

struct TrafficJunctionRule {
  char Name[128];
  Bool8 Enable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t Lane, Direction;
  CountOrNone PreLineNum;
  RegionPoint PreLine[20];
  CountOrNone MiddleLineNum;
  RegionPoint MiddleLine[20];
  CountOrNone PostLineNum;
  RegionPoint PostLine[20];
  int32_t FlowLimit;
  // Kept in config order. The gate and speed rules hold theirs reversed, so a limit copied between
  // these structs needs its indexes swapped.
  int32_t SpeedLimit[2];
  CountOrNone TriggerModeNum;
  char TriggerMode[32][128];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t PtzPresetId;
  uint8_t Reserved[4];
};
static_assert(sizeof(TrafficJunctionRule) == 345916);

struct TrafficGateRule {
  char Name[128];
  Bool8 Enable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t Lane;
  CountOrNone DetectLine1Num;
  RegionPoint DetectLine1[20];
  CountOrNone DetectLine2Num;
  RegionPoint DetectLine2[20];
  CountOrNone LeftLineNum;
  RegionPoint LeftLine[20];
  CountOrNone RightLineNum;
  RegionPoint RightLine[20];
  int32_t SpeedWeight;
  // Where a double aligns to 8 bytes, the whole struct does too and its size must be a multiple of
  // 8. That leaves padding after PtzPresetId, the last member.
  double MetricDistance;
  int32_t SpeedLimit[2];  // devices have it the other way round
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t Direction;
  CountOrNone TriggerModeNum;
  char TriggerMode[32][128];
  int32_t PtzPresetId;
};
static_assert(sizeof(TrafficGateRule) == 346088);

struct TrafficTollGateRule {
  char Name[128];
  Bool8 Enable;
  // These three bytes fill the gap between Enable and the aligned ObjectTypeNum, so they add
  // nothing to the size. With two slots for directions, DirectionNum may go from 0 to 2.
  uint8_t DirectionNum, Direction[2];  // 1 obverse, 2 reverse
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t PtzPresetId;
  uint32_t LaneNumber;
  CountOrNone DetectLineNum;
  RegionPoint DetectLine[20];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
};
static_assert(sizeof(TrafficTollGateRule) == 341468);

// Serves rule numbers 256 and 315, so a member added for one of them is there for the other as
// well.
struct TrafficRunRedLightRule {
  char Name[128];
  Bool8 Enable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t PtzPresetId;
  int32_t LaneNumber, Direction;
  CountOrNone PreLineNum;
  RegionPoint PreLine[20];
  CountOrNone MiddleLineNum;
  RegionPoint MiddleLine[20];
  CountOrNone PostLineNum;
  RegionPoint PostLine[20];
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
};
static_assert(sizeof(TrafficRunRedLightRule) == 341800);

struct TrafficPassNotInOrderRule : RuleCommonPart {
  int32_t LaneNumber, FollowTime;
};
// The two int32_t members take 8 of these bytes, which leaves 341300 for RuleCommonPart.
static_assert(sizeof(TrafficPassNotInOrderRule) == 341308);

// Rule numbers 262 and 263 both use this struct, so margins for too slow and too fast stand side
// by side.
struct TrafficOverSpeedRule {
  char Name[128];
  Bool8 Enable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t PtzPresetId;
  int32_t LaneNumber;
  uint32_t SpeedLimit[2];  // devices have all these limits the other way round
  int32_t MinDuration;
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  Bool8 SpeedLimitForSize;
  int32_t SmallCarSpeedLimit[2];
  int32_t BigCarUnderSpeedMargin, BigCarOverSpeedMargin, UnderSpeedMargin, OverSpeedMargin;
  // With config [40, 60], index 0 of such a pair holds 60 and index 1 holds 40. Code that compares
  // a speed with them must not assume ascending order.
  int32_t BigCarSpeedLimit[2], YellowSpeedLimit[2];
  Bool8 SnapMotorcycle, SnapNoPlateMotor;
};
static_assert(sizeof(TrafficOverSpeedRule) == 341364);

}  // namespace Quorin
