#include "config/rules/filters.h"

namespace Quorin {

bool Map(Fields f, CalibrateBox& r) {
  if (f.reading() && f.isNull()) return false;
  const Fields center = f["CenterPoint"];
  if (f.writing() || center.size() > 1) {
    Map(center[0], r.nCenterX);
    Map(center[1], r.nCenterY);
  }
  f("Ratio", r.fRatio);
  return true;
}

// Maps an array of width and height. An array with fewer than minCount numbers is not read.
static void MapSize(Fields f, float (&size)[2], Given& given, bool asIntegers, uint32_t minCount) {
  if (f.reading()) given = !f.isNull();
  const bool isLeftOut = f.reading() ? f.size() < minCount : !given;
  if (isLeftOut) return;
  for (int i = 0; i < 2; ++i) {
    if (f.writing() && asIntegers) f[i].store(Clamped<uint32_t>(size[i]));
    else Map(f[i], size[i]);
  }
}

template <class Filter> static void MapSizeFilter(Fields f, Filter& r) {
  constexpr Names Modes = "Pixel,Metric,CalibratedPixel", Types = "ByLength,ByArea,ByWidthHeight,ByRatio";
  const bool asIntegers = r.bIntegerSize == 1;
  f("MeasureMode", r.byMeasureMode, AnyCase(Modes).omitUnnamed(), r.bMeasureModePresent);
  f("Type", r.byType, AnyCase(Types).omitUnnamed(), r.bTypePresent);
  MapSize(f["MinSize"], r.stuMinSize, r.bMinSizePresent, asIntegers, 2);
  MapSize(f["MaxSize"], r.stuMaxSize, r.bMaxSizePresent, asIntegers, 2);
  f.orNull("CalibrateBoxs", r.stuCalibrateBoxs, r.nCalibrateBoxCount);
  f.orNull("AreaCalibrateBoxs", r.stuAreaCalibrateBoxs, r.nAreaCalibrateBoxCount);
  f.orNull("RatioCalibrateBoxs", r.stuRatioCalibrateBoxs, r.nRatioCalibrateBoxCount);
  f("BySize", r.bBySize, r.bBySizePresent);

  f("ByArea", r.bByArea, r.bByAreaPresent);
  f("MinArea", r.fMinArea, r.bMinAreaPresent);
  f("MaxArea", r.fMaxArea, r.bMaxAreaPresent);
  MapSize(f["MinAreaSize"], r.stuMinAreaSize, r.bMinAreaSizePresent, asIntegers, 0);
  MapSize(f["MaxAreaSize"], r.stuMaxAreaSize, r.bMaxAreaSizePresent, asIntegers, 0);
  f("ByRatio", r.bByRatio, r.bByRatioPresent);
  f("MinRatio", r.dMinRatio, r.bMinRatioPresent);
  f("MaxRatio", r.dMaxRatio, r.bMaxRatioPresent);
  MapSize(f["MinRatioSize"], r.stuMinRatioSize, r.bMinRatioSizePresent, asIntegers, 0);
  MapSize(f["MaxRatioSize"], r.stuMaxRatioSize, r.bMaxRatioSizePresent, asIntegers, 0);
}

void Map(Fields f, SizeFilter& r) { MapSizeFilter(f, r); }
void Map(Fields f, NET_SIZE_FILTER_INFO& r) { MapSizeFilter(f, r); }

void Map(Fields f, ObjectFilterRecord& r) { f("Type", r.Type, r.TypeNum, ",Human,Vehicle"); }

void MapVehicleType(Fields f, int32_t& code) {
  constexpr int32_t FarmTractor = 20, Tractor = 54;  // both have the name "Tractor", which must read as the second one
  f.name(code, AnyCase(ModuleVehicleTypeNames).omitUnnamed());
  if (f.reading() && code == FarmTractor) code = Tractor;
}

}  // namespace Quorin
