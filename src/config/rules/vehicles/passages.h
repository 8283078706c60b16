// Analysis rules for vehicles that pass, such as the rules for junctions, gates, overloaded trucks, covered plates and
// dirty vehicles. Also the rule for traffic boards.
#pragma once
#include "config/rules/people/faces.h"

namespace Quorin {

// Maps an array of two numbers. If the device sends fewer, both numbers stay as they were.
template <class Number> void MapPair(Fields f, Number& first, Number& second) {
  const bool isMissing = f.reading() ? f.size() < 2 : f.isBeyondRecord(&first);
  if (isMissing) return;
  Map(f[0], first);
  Map(f[1], second);
}

struct TrafficControlRule {
  char Name[128];
  Bool8 Enable;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  CountOrNone DetectLineNum;
  RegionPoint DetectLine[20];
  struct TimeSection TimeSchedule[7][6];  // when some vehicles may not pass
  CountOrNone VehicleSizesNum;
  char VehicleSizes[4][128];
  CountOrNone PlateTypesNum;
  char PlateTypes[32][128];
  int32_t PlateNumber;  // 0 odd, 1 even, 2 both
  AlarmLinkage EventHandler;
  struct TimeSection TimeSection[7][10];
  int32_t PtzPresetId;
};
static_assert(sizeof(TrafficControlRule) == 347260);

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
  double MetricDistance;
  int32_t SpeedLimit[2];  // the device sends two numbers; [0] is the second one, [1] the first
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
  uint8_t DirectionNum;
  uint8_t Direction[2];  // 1 obverse, 2 reverse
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

struct VehicleAnalyseRule : RegionRule<PresetFirst<Bool8>, CountOrNone> {
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
};
static_assert(sizeof(VehicleAnalyseRule) == 341952);
void Map(Fields f, VehicleAnalyseRule& r);

struct AirportVehicleDetectRule : RegionRule<PresetLast<Bool>> {
  uint8_t Reserved[4096];
};
static_assert(sizeof(AirportVehicleDetectRule) == 345560);
void Map(Fields f, AirportVehicleDetectRule& r);

using VehicleCompareLinkGroup = FaceLinkGroup;

struct VehicleCompareRule : PresetLast<Bool> {
  CountOrNone LinkGroupNum;
  VehicleCompareLinkGroup LinkGroup[20];
  uint8_t Reserved[1024];
};
static_assert(sizeof(VehicleCompareRule) == 7097848);

struct DregsUncoveredDetectionRule : RegionRule<PresetLast<Bool>> {
  uint8_t Reserved[1020];
};
static_assert(sizeof(DregsUncoveredDetectionRule) == 342484);

struct TrafficMotorOverloadRule : PresetLast<Bool> {
  int32_t LaneNumber, SnapTruckByPlateColor, SnapNoPlateMotor;
  int32_t TruckTypeNum;
  int32_t TruckType[32];  // codes of VehicleTypeNameTable
  uint8_t Reserved[4096];
};
static_assert(sizeof(TrafficMotorOverloadRule) == 345540);

struct TrafficPlateOcclusionRule : PresetLast<Bool> {
  int32_t LaneNumber;
  ExactBool SnapMotorcycle;
  uint8_t Reserved[4096];
};
static_assert(sizeof(TrafficPlateOcclusionRule) == 345404);

struct TrafficSpecialVehicleDetectRule : RegionRule<PresetLast<Bool>> {
  uint32_t MinDuration, Sensitivity;
  int32_t VehicleType[64];  // codes of VehicleTypeNameTable
  int32_t VehicleTypeNum;
  uint8_t Reserved[4092];
};
static_assert(sizeof(TrafficSpecialVehicleDetectRule) == 345824);

struct TrafficBoardDetectRule : RegionRule<PresetLast<Bool>> {
  uint32_t MinDuration, Sensitivity;
  uint8_t Reserved[4096];
};
static_assert(sizeof(TrafficBoardDetectRule) == 345568);
void Map(Fields f, TrafficBoardDetectRule& r);
using TrafficVehicleCleanlinessDetectRule = TrafficBoardDetectRule;

struct StreetDirtPart : PresetLast<Bool> {
  RegionPoint DetectRegion[20];
  int32_t DetectRegionNum;
  int32_t Interval;  // "CleanTime" of TruckNotCleanForDUVORule, "AlarmInterval" of RoadOccupationByForeignObjectRule
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  uint8_t Reserved[4096];
};

struct TruckNotCleanForDUVORule : StreetDirtPart {};  // also for "TruckNotCleanForVOKT"
static_assert(sizeof(TruckNotCleanForDUVORule) == 346048);

}  // namespace Quorin
