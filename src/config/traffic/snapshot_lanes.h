// The lanes that a traffic camera takes pictures of, each with its detector.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

class Fields;

struct DetectorCoilConfig {
  int32_t DelayFlashID, FlashSerialNum, RedDirection, TriggerMode, FlashSerialNum2, FlashSerialNum3;
};
struct CoilMapEntry {
  uint32_t PhyCoilID, LogicCoilID;
};

struct TrafficSnapshotDetector {
  int32_t DetectBreaking;
  DetectorCoilConfig CoilConfig[3];
  int32_t RoadwayNumber, RoadwayDirection, RedLightCardNum, CoilsNumber, OperationType, CoilsDistance[3], CoilsWidth;
  int32_t SmallCarSpeedLimit[2], BigCarSpeedLimit[2];
  int32_t OverSpeedMargin, BigCarOverSpeedMargin, UnderSpeedMargin, BigCarUnderSpeedMargin;
  Bool8 SpeedLimitForSize, MaskRetrograde;
  uint8_t Reserved[2];
  char DrivingDirection[3][256];  // the direction, such as "Approach" or "Leave", then two more texts
  int32_t OverPercentage;
  int32_t CarScheme, SigScheme;
  ExactBool Enable;
  int32_t YellowSpeedLimit[2];
  int32_t RoadType, SnapMode, DelayMode, DelayTime, TriggerMode, ErrorRange;
  double SpeedCorrection;
  int32_t Obverse;  // 1 if the first of the two strings in "Direction" is "Obverse"
  int32_t Reverse;  // 1 if the second of the two strings in "Direction" is "Reverse"
  char CustomParkNo[33];
  int32_t CoilsMapNum;
  CoilMapEntry CoilsMap[16];
};
static_assert(sizeof(TrafficSnapshotDetector) == 1152);
void Map(Fields f, TrafficSnapshotDetector& r);

}  // namespace Quorin
