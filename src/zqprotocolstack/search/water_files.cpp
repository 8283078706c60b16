/*
 * Converts the conditions and results of four kinds of search between structs and JSON. A
 * condition goes through MapSought, which maps the channel and the times and creates a filter
 * object under DB, and then adds what is special to its kind. A result goes through MapFoundFile
 * first and then takes its own members from the part of SummaryNew that SummaryOf returns. The
 * table at the end ties each search kind to its pair of types.
 */
#include "zqprotocolstack/search/water_files.h"

#include "zqprotocolstack/search/file_kind.h"

namespace Quorin {

// The code is the position in the list. The empty first name takes code 0, so Black is 1 and "*",
// any colour, is 5.
static constexpr Names WaterColorNames = ",Black,Red,Green,Yellow,*";
static constexpr Names BoatActionNames = AnyCase(",Appear,Disappear,Inside,Cross");
static constexpr Names BoatDirectionNames = ",LeftToRight,RightToLeft";

// The time mapping is chosen at compile time: RadarRegionCondition has no TimeMode, so it gets
// local times only.
template <class T> static Fields MapSought(Fields f, T& r, const char* filter) {
  f("Channel", r.Channel);
  if constexpr (requires { r.TimeMode; }) MapSoughtTimes(f, r);
  else MapLocalTimes(f, r);
  // Creates the object even if the caller adds nothing to it, as for buildings and radar regions.
  f["DB"][filter].create();
  return f["DB"][filter];
}

void Map(Fields f, WaterConservancyCondition& r) {
  const Fields filter = MapSought(f, r, "WaterConservancySearch");
  // Code 0 leaves a member out of the filter: EventType 2 with WaterColor 0 names only
  // WaterLevelDetection.
  if (r.EventType) filter("EventType", r.EventType, WaterEventNames);
  if (r.WaterColor) filter("WaterColor", r.WaterColor, WaterColorNames);
}
void Map(Fields f, MEDIAFILE_WATER_CONSERVANCY_SEARCH_INFO& r) {
  MapFoundFile(f, r);
  const Fields value = SummaryOf(f["SummaryNew"], "WaterConservancySearch");
  value("EventType", r.EventType, WaterEventNames);
  value("CurrentRatio", r.CurrentRatio);
  value.upTo("WaterStatus", r.WaterStatus, 3);
  value("WaterValue", r.WaterValue);
  value("WaterColor", r.WaterColor, WaterColorNames);
  value("GlobalSceneFilePath", r.GlobalSceneFilePath);
  value("GlobalScenePicLength", r.GlobalScenePicLength);
  value["ImageInfo"]("Length", r.ImageLength);
  value["ImageInfo"]("FilePath", r.ImagePath);
}

void Map(Fields f, BreakRuleBuildingCondition& r) { MapSought(f, r, "BreakRuleBuildingSearch"); }
void Map(Fields f, MEDIAFILE_BREAK_RULE_BUILDING_SEARCH_INFO& r) {
  MapFoundFile(f, r);
  const Fields value = SummaryOf(f["SummaryNew"], "BreakRuleBuildingSearch");
  value("GlobalSceneFilePath", r.GlobalSceneFilePath);
  value("GlobalScenePicLength", r.GlobalScenePicLength);
}

void Map(Fields f, BoatSearchCondition& r) {
  const Fields filter = MapSought(f, r, "BoatSearch");
  filter("Rule", r.Rule, r.RuleNum, BoatRuleNames);
  if (r.Action) filter("Action", r.Action, BoatActionNames);
  if (r.Direction) filter("Direction", r.Direction, BoatDirectionNames);
}
void Map(Fields f, MEDIAFILE_BOAT_SEARCH_INFO& r) {
  MapFoundFile(f, r);
  const Fields value = SummaryOf(f["SummaryNew"], "BoatSearch");
  value("Rule", r.Rule, BoatRuleNames);
  value("Action", r.Action, BoatActionNames);
  value("Direction", r.Direction, BoatDirectionNames);
  value("GlobalSceneFilePath", r.GlobalSceneFilePath);
  value("GlobalScenePicLength", r.GlobalScenePicLength);
}

void Map(Fields f, RadarRegionCondition& r) { MapSought(f, r, "RadarRegionDetectionFilter"); }
void Map(Fields f, MEDIAFILE_RADAR_REGION_DETECTION_INFO& r) {
  MapFoundFile(f, r);
  const Fields summaries = f["SummaryNew"];
  // Here SummaryNew is a list, and all its matching items map to the same SceneImageEx. The null
  // test keeps an item of another kind from touching images that were read before.
  for (int i = 0; summaries.isArray() && i < int(summaries.size()); ++i) {
    const Fields value = SummaryOf(summaries[i], "RadarRegionDetectionFilter");
    if (!value.isNull()) value("SceneImageEx", r.SceneImageEx, r.SceneImageExNum);
  }
}

// Without extern, a const at namespace scope is visible only in its own source file.
extern const Rows<FileKind> WaterFiles = {
    {0x5001e, TypeOf<WaterConservancyCondition>, TypeOf<MEDIAFILE_WATER_CONSERVANCY_SEARCH_INFO>},
    {0x5001f, TypeOf<BreakRuleBuildingCondition>, TypeOf<MEDIAFILE_BREAK_RULE_BUILDING_SEARCH_INFO>},
    {0x50020, TypeOf<BoatSearchCondition>, TypeOf<MEDIAFILE_BOAT_SEARCH_INFO>},
    {0x50021, TypeOf<RadarRegionCondition>, TypeOf<MEDIAFILE_RADAR_REGION_DETECTION_INFO>},
};

}  // namespace Quorin
