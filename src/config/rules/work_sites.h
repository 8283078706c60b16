// Rules for building sites and petrol stations.
#pragma once
#include "config/rules/filters.h"
#include "config/rules/rule.h"

namespace Quorin {

struct SafetyBelt {
  Bool Exist;
  int32_t WearType;  // 1 normal, 2 main hook missing, 3 spare hook missing, 4 hooked too low
};

struct ElectricBeltDetectionRule : RuleCommonPartD {
  SafetyBelt DetectCond[32];
  CountOrNone DetectCondNum;
  CountOrNone DetectRegionNum;
  RegionPoint DetectRegion[20];
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
};
static_assert(sizeof(ElectricBeltDetectionRule) == 342208);

struct GasStationGroup {
  Bool Enable;
  uint8_t Reserved1[4];
  char GroupID[64], Color[32];
  Bool ShowTitle, ShowPlate;
  AlarmLinkage EventHandler;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(GasStationGroup) == 338288);

struct GasPumpNozzle {
  int32_t SurfaceNumber, NodeNumber;
  char OilType[8];
  uint8_t Reserved[512];
};
static_assert(sizeof(GasPumpNozzle) == 528);

struct GasPumpRegion {
  int32_t DetectRegionNum;
  uint8_t Reserved1[4];
  RegionPoint DetectRegion[4];
  uint32_t MinDuration;
  uint8_t Reserved2[4];
  char RegionName[256];
  int32_t GasPumpNozzleInfoNum;
  uint8_t Reserved3[4];
  GasPumpNozzle GasPumpNozzleInfo[8];
  uint8_t Reserved4[1024];
};
static_assert(sizeof(GasPumpRegion) == 5560);

struct EmptyPlaceDetect {
  Bool Enable;
  uint32_t MinDuration;
  uint8_t Reserved[512];
};

struct GasStationVehicleDetectionRule : RuleCommonPartC {
  int32_t LinkGroupNum;
  GasStationGroup LinkGroup[20];
  int32_t RegionsNum;
  uint8_t Reserved1[4];
  GasPumpRegion Regions[4];
  struct EmptyPlaceDetect EmptyPlaceDetect;
  Given32 HasSizeFilter;
  struct SizeFilter SizeFilter;
  uint8_t Reserved2[512];
};
static_assert(sizeof(GasStationVehicleDetectionRule) == 7130832);

}  // namespace Quorin
