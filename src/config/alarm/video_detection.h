// Alarms for faults and changes of a camera's picture: motion, lost signal, covered lens, picture out of focus.
#pragma once
#include "config/alarm/linkage.h"

namespace Quorin {

struct MotionWindowRect {
  int32_t Threshold, Sensitive, Window[4];
};
static_assert(sizeof(MotionWindowRect) == 24);

struct MotionWindowRegion {
  int32_t Id;
  char Name[64];
  int32_t Threshold, Sensitive, Rows, Cols;
  uint8_t Region[32][32];  // [row][column]: 1 for each cell that is checked for motion
};
static_assert(sizeof(MotionWindowRegion) == 1108);

struct MotionDetectConfig {
  int32_t Reserved;
  Bool Enable;
  int32_t Level, Rows, Cols;
  uint8_t Region[32][32];  // [row][column]: 1 for each cell that is checked for motion
  AlarmLinkageWithTimeSection EventHandler;
  int32_t ParsedMarker;  // reading sets it to 1 in the first record
  Given32 LevelPresent, VolumeRatioPresent;
  int32_t VolumeRatio;
  Given32 SubRatioPresent;
  int32_t SubRatio;
  // A window may have a rectangle in WindowRects and a grid in RegionWindows, with the same index. To remove a window,
  // remove it from both arrays. If a window has both, its Threshold and Sensitive are written from RegionWindows.
  Given32 WindowRectsPresent;
  CountOrNone WindowRectCount;
  MotionWindowRect WindowRects[10];
  Given32 RegionWindowsPresent;  // if true, writing ignores Level, Rows, Cols and Region
  CountOrNone RegionWindowCount;
  MotionWindowRegion RegionWindows[10];
  AlarmLinkageWithTimeSection RemoteEventHandler;
};
static_assert(sizeof(MotionDetectConfig) == 689060);

struct LossDetectConfig {
  int32_t Reserved;
  ExactBool Enable;
  AlarmLinkageWithTimeSection EventHandler;
};
static_assert(sizeof(LossDetectConfig) == 338336);

struct BlindDetectConfig {
  int32_t Reserved;
  ExactBool Enable;
  int32_t Level;
  AlarmLinkageWithTimeSection EventHandler;
};
static_assert(sizeof(BlindDetectConfig) == 338340);

struct UnFocusDetectConfig {
  ExactBool Enable;
  int32_t Sensitivity;
  AlarmLinkageWithTimeSection EventHandler;
};
static_assert(sizeof(UnFocusDetectConfig) == 338336);

}  // namespace Quorin
