#include "config/analysis/modules.h"

#include <algorithm>
#include <cstddef>

#include "Mapping/short_and_long.h"
#include "config/command.h"

namespace Quorin {

static_assert(offsetof(AnalyseModule, ExcludeRegionNum) == 484 && offsetof(AnalyseModule, MinRatio) == 2272 &&
              offsetof(AnalyseModule, ObjectFilter) == 2600 && offsetof(AnalyseModule, AttributeNum) == 14184 &&
              offsetof(AnalyseModule, DetectLineMode) == 16928);

void Map(Fields f, RegionPolygon& r) { f.list(r.Points, r.PointNum); }

static void Map(Fields f, ModuleObjectFilter& r) {
  f("ObjectType", r.ObjectType);
  f("SizeFilter", r.SizeFilter);
}

static void Map(Fields f, SpecialDetectRegionInfo& r) {
  f.orNull("SpecialRegion", r.SpecialRegion, r.SpecialRegionNum);
  f.orNull("Property", r.Property, r.PropertyNum, SpecialRegionPropertyNames);
}

static void MapSize(Fields f, const char* key, float (&size)[2], Given& given) {
  if (f.has(key, given) && (f.writing() || f[key].size() > 1)) f.all(key, size);
}
// Writes a limit other than 0 even if the caller has not set its flag. Without the flag, 0 is not written: as a maximum
// it could exclude all objects.
template <class T> static void MapLimit(Fields f, const char* key, T& limit, Given& given) {
  if (f.reading()) given = f.has(key);
  if (f.reading() || given || !AllZero(limit)) Map(f[key], limit);
}
static void MapSizeFilter(Fields f, AnalyseModule& r) {
  f("BySize", r.BySize, r.HasBySize);
  f("Type", r.SizeType, AnyCase("ByLength,ByArea,ByWidthHeight,ByRatio").omitUnnamed(), r.HasSizeType);
  f("MeasureMode", r.MeasureMode, AnyCase("Pixel,Metric,CalibratedPixel").omitUnnamed(), r.HasMeasureMode);
  MapSize(f, "MinSize", r.MinSize, r.HasMinSize);
  MapSize(f, "MaxSize", r.MaxSize, r.HasMaxSize);
  f.orNull("CalibrateBoxs", r.CalibrateBoxs, r.CalibrateBoxNum);
  f.orNull("AreaCalibrateBoxs", r.AreaCalibrateBoxs, r.AreaCalibrateBoxNum);
  f.orNull("RatioCalibrateBoxs", r.RatioCalibrateBoxs, r.RatioCalibrateBoxNum);
  MapLimit(f, "ByArea", r.ByArea, r.HasByArea);
  MapLimit(f, "MinArea", r.MinArea, r.HasMinArea);
  MapLimit(f, "MaxArea", r.MaxArea, r.HasMaxArea);
  MapLimit(f, "MinAreaSize", r.MinAreaSize, r.HasMinAreaSize);
  MapLimit(f, "MaxAreaSize", r.MaxAreaSize, r.HasMaxAreaSize);
  MapLimit(f, "ByRatio", r.ByRatio, r.HasByRatio);
  MapLimit(f, "MinRatio", r.MinRatio, r.HasMinRatio);
  MapLimit(f, "MaxRatio", r.MaxRatio, r.HasMaxRatio);
  MapLimit(f, "MinRatioSize", r.MinRatioSize, r.HasMinRatioSize);
  MapLimit(f, "MaxRatioSize", r.MaxRatioSize, r.HasMaxRatioSize);
}

void Map(Fields f, AnalyseModule& r) {
  MapShortAndLongFlagged(f, "Type", r.ShortType, r.Type, r.HasType);
  f("ObjectType", r.ObjectType);
  f("PtzPresetId", r.PtzPresetId);
  f("AntiDisturbance", r.AntiDisturbance);
  f("Backlight", r.Backlight);
  f("Shadow", r.Shadow);
  f("SnapShot", r.SnapShot);
  f("ContourAssistantTrack", r.ContourAssistantTrack);
  f("Sensitivity", r.Sensitivity);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("ExcludeRegion", r.ExcludeRegion, r.ExcludeRegionNum);
  f("TrackRegion", r.TrackRegion, r.TrackRegionNum);
  f("Backgroud", r.Background, AnyCase("Normal,Highlight").omitUnnamed(), r.HasBackground);
  f("Accuracy", r.Accuracy, r.HasAccuracy);
  f("MovingStep", r.MovingStep, r.HasMovingStep);
  f("ScalingFactor", r.ScalingFactor, r.HasScalingFactor);
  f("DetectBalance", r.DetectBalance, r.HasDetectBalance);
  MapSizeFilter(f["SizeFilter"], r);
  f("ObjectFilter", r.ObjectFilter, r.ObjectFilterNum);
  const Fields image = f.in("ObjectImageSize", r.HasObjectImageSize);
  image("Width", r.ObjectImageWidth);
  image("Height", r.ObjectImageHeight);
  if (f.reading()) r.HasObjectImageSize = image.has("Width") && image.has("Height");
  f("SpecialDetectRegion", r.SpecialDetectRegion, r.SpecialDetectRegionNum);
  f("Attributes", r.Attributes, r.AttributeNum);
  const Fields types = f["Category"];
  if (f.reading()) r.CategoryNum = types.isArray() ? int32_t(std::min(types.size(), 128u)) : 0;
  for (uint32_t i = 0; i < std::min(uint32_t(r.CategoryNum), 128u); ++i) MapVehicleType(types[int(i)], r.Category[i]);
  f("PlateAnalyseMode", r.PlateAnalyseMode, r.HasPlateAnalyseMode);
  const Fields length = f["LengthFilter"];
  length("MeasureMode", r.LengthMeasureMode, LengthFilterMeasureModeNames);
  length("Type", r.LengthType, LengthFilterTypeNames);
  length("DetectType", r.LengthDetectType);
  length("MinLen", r.MinLen);
  length("MaxLen", r.MaxLen);
  f["DetectSensitivity"]("LowSensitivity", r.LowSensitivity);
  f["DetectSensitivity"]("HighSensitivity", r.HighSensitivity);
  f("DetectLineMode", r.DetectLineMode);
  f("DetectLine", r.DetectLine, r.DetectLineNum);
  f("MotorcycleAsMotor", r.MotorcycleAsMotor);
}

bool Map(Fields f, AnalyseModuleList& r) {
  if (f.writing() && r.ModuleNum > 16) return false;
  f.createList();
  f.list(r.Modules, r.ModuleNum);
  return true;
}

constexpr ParseRules ModuleRules = OneOrEmpty.withOptionalResult().asArray().ofOneChannel();

extern const Rows<Command> ModuleCommands = {
    Row<AnalyseModuleList>("VideoAnalyseModule", ModuleRules, WholeText),
    Row<AnalyseModuleList>("RemoteVideoAnalyseModule", ModuleRules, WholeText),
};

}  // namespace Quorin
