#include "zqprotocolstack/records/vehicle.h"

#include <algorithm>

namespace Quorin {

void Map(Fields f, WeighAndRadarInfo& r) {
  f["WeighInfo"]("Rough", r.roughWeight);
  f["WeighInfo"]("Tare", r.tareWeight);
  f["WeighInfo"]("Net", r.netWeight);
  const Fields radar = f["RadarFreeStream"];
  r.radarAbsTime = Clamped<uint64_t>(radar["ABSTime"].asDouble());
  radar("VehicleID", r.radarVehicleId);
  radar("OBUMAC", r.radarObuMac);
  f("AvailableSpaceNum", r.availableSpaceNum);
  f("RadarTriggerLineNo", r.radarTriggerLineNo);
  if (!f.has("MeasureTemper")) return;
  const Fields temperature = f["MeasureTemper"];
  temperature("LeftTemperature", r.leftTemperature);
  temperature("RightTemperature", r.rightTemperature);
  temperature("HeadTemperature", r.headTemperature);
  temperature("TemperatureUnit", r.temperatureUnit, Names("Centigrade,Fahrenheit").readUnknownAs(-1));
}

void Map(Fields f, AxleWeightInfo& r) {
  r.axleNum = std::min(f["AxleNum"].asUInt(), 8u);
  f("MaxDistance", r.maxDistance);
  for (uint32_t i = 0; i < r.axleNum; ++i) r.axleWeights[i] = f["AxleWeightInfo"][int(i)].asUInt();
  for (uint32_t i = 0; i + 1 < r.axleNum; ++i) r.axleLengths[i] = f["AxleLengthInfo"][int(i)].asUInt();
  f("OverWeight", r.overWeight);
  f("TotalWeight", r.totalWeight);
  f("AxisType", r.axisType);
  f("Speed", r.speed);
}

void Map(Fields f, VehicleMeasureInfo& r) {
  f("VehId", r.VehId);
  f("VehLength", r.VehLength);
  f("VehWidth", r.VehWidth);
  f("VehHeight", r.VehHeight);
  f("VehVolume", r.VehVolume);
  f("Lane", r.Lane);
  const int32_t direction = f["Dir"].asInt();
  r.Dir = direction == -1 ? 2 : direction == 1;
  f("Time", r.Time);
  f("RailingHigh", r.RailingHigh);
  f("VehSpeed", r.VehSpeed);
  f.inRange("VehType", r.VehType, 0, 9, 0);
  f("AxisNum", r.AxisNum);
  f("AxisType", r.AxisType);
}

}  // namespace Quorin
