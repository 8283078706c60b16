/*
 * Fills eleven events about land, crops, grain and what is found on them. All but one of the Map
 * overloads start with MapSceneEvent, and the power line event uses MapEvent alone. Keys of a
 * single event are read after that, crop names are turned into numbers through the two name lists,
 * and the table at the end ties each code to its struct.
 */
#include "zqprotocolstack/events/land_use.h"

#include "config/rules/class_names.h"
#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_BARELAND_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("UTC", r.UTCSeconds);
  f("Ratio", r.Ratio);
  // Offset and Length are taken out of the nested SceneImage into plain members.
  f["SceneImage"]("Offset", r.SceneImageOffset);
  f["SceneImage"]("Length", r.SceneImageLength);
  f("OriginalImage", r.OriginalImage);
}

void Map(Fields f, DEV_EVENT_HUMAN_ANIMAL_COEXISTENCE_INFO& r) {
  MapSceneEvent(f, r);
  // Comes after MapSceneEvent so that the number from RuleClassNames is the one that stays in
  // Class.
  f("Class", r.Class, RuleClassNames);
  f("RuleId", r.RuleId);
  // A value outside 0 to 2 becomes 0, so a sent 3 reads the same as a sent 0.
  f.inRange("AlarmType", r.AlarmType, 0, 2, 0);
  // The empty first name leaves 0 for no scene, so AnimalScene gives 1 and PigScene 3.
  f("DetectionSceneType", r.DetectionSceneType, ",AnimalScene,BirdScene,PigScene");
}

void Map(Fields f, DEV_EVENT_GRANARY_TRANS_ACTION_DETECTION_INFO& r) { MapSceneEvent(f, r); }

void Map(Fields f, DEV_EVENT_REGION_PROPORTION_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("Ratio", r.Ratio);
  f("AlarmMode", r.AlarmMode);
  f("TriggerType", r.TriggerType);
  f("ObjectTypeID", r.ObjectTypeID);
  f("AlgId", r.AlgId);
  f("AlgName", r.AlgName);
  f("AlarmId", r.AlarmId);
  f("AlarmLevel", r.AlarmLevel);
}

void Map(Fields f, DEV_EVENT_POWERLINE_CHANGE_INFO& r) { MapEvent(f, r); }

void Map(Fields f, DEV_EVENT_ILLEGAL_AD_BOARD_DETECTION_INFO& r) { MapSceneEvent(f, r); }

void Map(Fields f, DEV_EVENT_GRAIN_HEIGHT_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("Value", r.Value);
  f("EventType", r.EventType);
}

void Map(Fields f, DEV_EVENT_TRUCK_NOT_CLEAN_FOR_DUVO_EX_INFO& r) { MapSceneEvent(f, r); }

void Map(Fields f, DEV_EVENT_MATERIAL_FLOW_STATUS_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("UserName", r.UserName);
  f("State", r.State);
}

// A name's place is its number. There is no leading comma here, so Unknown itself is 0, Rice 1 and
// Other 18. New names go at the end to keep the old numbers, and the comma that closes the first
// literal must stay, or Lettuce and Weed would join into one name.
constexpr Names CropNames =
    "Unknown,Rice,Wheat,Corn,Rape,Potato,Soybean,Peanut,Sesame,Sugarcane,Beet,Cotton,Vegetable,Radish,Pea,Lettuce,"
    "Weed,Wasteland,Other";
// Counts in the same way, from Unknown at 0 to YellowRipening at 21. Filling and GrainFilling are
// separate names with the numbers 11 and 5.
constexpr Names GrowthNames =
    "Unknown,Growing,Maturity,Seeding,Emergence,GrainFilling,Podding,Flowering,PhysiologicalMaturity,Silking,Milk,"
    "Filling,Jointing,Trumpet,Dough,Tasseling,Booting,Heading,Tillering,Regreening,FullHeading,YellowRipening";

void Map(Fields f, DEV_EVENT_CROP_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("CropType", r.CropType, CropNames);
  f("CropGrowthAttitude", r.CropGrowthAttitude, GrowthNames);
}

// Reads one mask. Its size and stride are direct fields, while the place of its bytes comes from
// the nested Data.
static void Map(Fields f, DEV_EVENT_GROUND_THING_DETECTION_INFO::Mask& r) {
  f("Width", r.Width);
  f("Height", r.Height);
  f("Depth", r.Depth);
  f("Stride", r.Stride);
  f["Data"]("Offset", r.Offset);
  f["Data"]("Length", r.Length);
  f("RegionID", r.RegionID);
}

// Reads one entry of MapInfo, which gives a pixel value its coarse type and subtype.
static void Map(Fields f, DEV_EVENT_GROUND_THING_DETECTION_INFO::Pixel& r) {
  f("PixelValue", r.PixelValue);
  f("CoarseType", r.CoarseType);
  f("SubType", r.SubType);
}

void Map(Fields f, DEV_EVENT_GROUND_THING_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  // Both counts come from keys of their own and not from the length of the lists read below, so
  // nothing here makes them agree.
  f("MaskNum", r.MaskNum);
  f("MapInfoNum", r.MapInfoNum);
  f.all("MaskInfo", r.MaskInfo);
  f.all("MapInfo", r.MapInfo);
}

// Each row needs a Map overload for its type, so a new event takes a struct, a Map above and a row
// here.
extern const Rows<EventType> LandUseEvents = {
    {896, TypeOf<DEV_EVENT_BARELAND_DETECTION_INFO>},
    {1041, TypeOf<DEV_EVENT_HUMAN_ANIMAL_COEXISTENCE_INFO>},
    {1156, TypeOf<DEV_EVENT_GRANARY_TRANS_ACTION_DETECTION_INFO>},
    {1157, TypeOf<DEV_EVENT_REGION_PROPORTION_DETECTION_INFO>},
    {1165, TypeOf<DEV_EVENT_POWERLINE_CHANGE_INFO>},
    {1166, TypeOf<DEV_EVENT_ILLEGAL_AD_BOARD_DETECTION_INFO>},
    {1167, TypeOf<DEV_EVENT_GRAIN_HEIGHT_DETECTION_INFO>},
    {1170, TypeOf<DEV_EVENT_TRUCK_NOT_CLEAN_FOR_DUVO_EX_INFO>},
    {1173, TypeOf<DEV_EVENT_MATERIAL_FLOW_STATUS_DETECTION_INFO>},
    {1182, TypeOf<DEV_EVENT_CROP_DETECTION_INFO>},
    {1188, TypeOf<DEV_EVENT_GROUND_THING_DETECTION_INFO>},
};

}  // namespace Quorin
