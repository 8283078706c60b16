// What checkpoints, scales and radars measure when a vehicle passes. Also names for the state of a barrier, the state
// of a seat belt, and the colour of a plate.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

inline constexpr Names StrobeStateNames = AnyCase(",Close,Auto,Manual");
inline constexpr Names SafeBeltStateNames = AnyCase(",WithSafeBelt,WithoutSafeBelt");
inline constexpr Names RadarPlateColorNames =
    Names(
        "Other,Blue,Yellow,White,Black,YellowbottomBlackText,BluebottomWhiteText,BlackBottomWhiteText,ShadowGreen,"
        "YellowGreen,Unknow,Green,Red,Orange")
        .readUnknownAs(10);

struct WeighAndRadarInfo {
  uint32_t roughWeight, tareWeight, netWeight;
  uint8_t Reserved1[28];
  // Map doesn't set featureOffset, featureLength, vehicleHeadDirection and featureEnc: their JSON members lie outside
  // of this record's object.
  uint32_t featureOffset, featureLength, vehicleHeadDirection;
  uint32_t availableSpaceNum;
  uint64_t radarAbsTime;
  uint32_t radarVehicleId, radarObuMac;
  float leftTemperature, rightTemperature, headTemperature;
  int32_t temperatureUnit;  // 0 centigrade, 1 Fahrenheit; -1 any other or missing
  Bool featureEnc;
  uint32_t radarTriggerLineNo;
};
void Map(Fields f, WeighAndRadarInfo& r);  // for reading only

struct AxleWeightInfo {
  uint32_t axleNum, maxDistance;
  uint32_t axleWeights[8], axleLengths[7];  // axleLengths: the distances between neighbouring axles
  uint32_t overWeight, totalWeight, axisType, speed;
};
static_assert(sizeof(AxleWeightInfo) == 84);
void Map(Fields f, AxleWeightInfo& r);  // for reading only

struct VehicleMeasureInfo {
  uint32_t VehId, VehLength, VehWidth, VehHeight, VehVolume, Lane;
  int32_t Dir;  // 1 if the JSON has 1, 2 if it has -1, otherwise 0
  char Time[32];
  uint32_t RailingHigh, VehSpeed;
  int32_t VehType;
  uint32_t AxisNum, AxisType;
};
static_assert(sizeof(VehicleMeasureInfo) == 80);
void Map(Fields f, VehicleMeasureInfo& r);  // for reading only

}  // namespace Quorin
