// Searches for events about water and boats, for illegal buildings, and for events in the regions of a radar.
#pragma once
#include "zqprotocolstack/records/images.h"
#include "zqprotocolstack/search/file_fields.h"

namespace Quorin {

struct WaterConservancyCondition {  // search kind 0x5001e, finds MEDIAFILE_WATER_CONSERVANCY_SEARCH_INFO
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  int32_t EventType;   // 1 floating objects, 2 the level, 3 sewage, 4 the colour; 0 is not written
  int32_t WaterColor;  // 1 Black, 2 Red, 3 Green, 4 Yellow, 5 any; 0 is not written
  int32_t TimeMode;    // 0 local, 1 UTC
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(WaterConservancyCondition) == 116);
void Map(Fields f, WaterConservancyCondition& r);

inline constexpr Names WaterEventNames =
    ",FloatingObjectDetection,WaterLevelDetection,SewageDetection,WaterColorDetection";

struct MEDIAFILE_WATER_CONSERVANCY_SEARCH_INFO {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  int32_t EventType, CurrentRatio;  // EventType: code of WaterEventNames
  int32_t WaterStatus;              // 0 to 3; 0 any other
  float WaterValue;
  int32_t WaterColor;  // 1 black, 2 red, 3 green, 4 yellow
  char GlobalSceneFilePath[256];
  int32_t GlobalScenePicLength;
  int32_t ImageLength;
  char ImagePath[128];
  uint8_t Reserved[892];
  Given32 HasRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(MEDIAFILE_WATER_CONSERVANCY_SEARCH_INFO) == 1412);
void Map(Fields f, MEDIAFILE_WATER_CONSERVANCY_SEARCH_INFO& r);

struct BreakRuleBuildingCondition {  // search kind 0x5001f, finds MEDIAFILE_BREAK_RULE_BUILDING_SEARCH_INFO
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  int32_t TimeMode;  // 0 local, 1 UTC
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(BreakRuleBuildingCondition) == 108);
void Map(Fields f, BreakRuleBuildingCondition& r);

struct MEDIAFILE_BREAK_RULE_BUILDING_SEARCH_INFO {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  char GlobalSceneFilePath[256];
  int32_t GlobalScenePicLength;
  Given32 HasRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(MEDIAFILE_BREAK_RULE_BUILDING_SEARCH_INFO) == 368);
void Map(Fields f, MEDIAFILE_BREAK_RULE_BUILDING_SEARCH_INFO& r);

struct BoatSearchCondition {  // search kind 0x50020, finds MEDIAFILE_BOAT_SEARCH_INFO
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  int32_t RuleNum, Rule[4];  // Rule: 1 crossed a line, 2 a region, 3 moored, 4 fishing
  int32_t Action;            // 1 Appear, 2 Disappear, 3 Inside, 4 Cross; 0 is not written
  int32_t Direction;         // 1 LeftToRight, 2 RightToLeft; 0 is not written
  int32_t TimeMode;          // 0 local, 1 UTC
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(BoatSearchCondition) == 136);
void Map(Fields f, BoatSearchCondition& r);

inline constexpr Names BoatRuleNames = ",CrossLineDetection,CrossRegionDetection,ParkingDetection,FishingDetection";

struct MEDIAFILE_BOAT_SEARCH_INFO {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  // Rule: code of BoatRuleNames; Action: 1 appears, 2 disappears, 3 inside, 4 crosses; Direction: 1 to the right, 2 to
  // the left
  int32_t Rule, Action, Direction;
  char GlobalSceneFilePath[256];
  int32_t GlobalScenePicLength;
  Given32 HasRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(MEDIAFILE_BOAT_SEARCH_INFO) == 380);
void Map(Fields f, MEDIAFILE_BOAT_SEARCH_INFO& r);

struct RadarRegionCondition {  // search kind 0x50021, finds MEDIAFILE_RADAR_REGION_DETECTION_INFO
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
};
static_assert(sizeof(RadarRegionCondition) == 56);
void Map(Fields f, RadarRegionCondition& r);

struct SceneImageExInfo : ImageRefWithId {
  uint8_t Reserved[464];
};
static_assert(sizeof(SceneImageExInfo) == 788);
struct MEDIAFILE_RADAR_REGION_DETECTION_INFO {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  SceneImageExInfo SceneImageEx[10];
  int32_t SceneImageExNum;
};
static_assert(sizeof(MEDIAFILE_RADAR_REGION_DETECTION_INFO) == 7940);
void Map(Fields f, MEDIAFILE_RADAR_REGION_DETECTION_INFO& r);

}  // namespace Quorin
