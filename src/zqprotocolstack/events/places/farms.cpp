/*
 * Fills the records of events about animals, crops, fish and grain stores from their JSON.
 * FarmEvents names the record type for each event, and the Map for that type calls MapSceneEvent
 * for the common members before it reads its own. The structs for places of animals and for
 * abnormal objects have small overloads that read one such item.
 */
#include "zqprotocolstack/events/places/farms.h"

#include "config/rules/class_names.h"

namespace Quorin {

static void Map(Fields f, AnimalPlace& r) {
  f("BoundingBox", r.BoundingBox);
  f("Point", r.Point);
  f("ObjectID", r.ObjectID);
  f("ObjectNumber", r.ObjectNumber);
}

static void Map(Fields f, DEV_EVENT_ANIMAL_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  // The JSON calls the picture SceneImage but the record calls it ScenePicture, so its three
  // members are read by hand. A missing index becomes -1, since 0 is a valid one.
  f["SceneImage"]("Offset", r.ScenePicture.Offset);
  f["SceneImage"]("Length", r.ScenePicture.Length);
  f["SceneImage"]("IndexInData", r.ScenePicture.IndexInData, -1);
  const Fields statistics = f["ObjectsStatistics"];
  statistics("AnimalsAmount", r.AnimalsAmount);
  // AnimalsAmount comes from the device, so the loop also stops at 32. The amount itself isn't
  // reduced: if it says 40, 32 types are filled and it stays 40. Code that walks AnimalTypes needs
  // the same double limit.
  for (uint32_t i = 0; i < r.AnimalsAmount && i < 32; ++i) Map(statistics["AnimalTypes"][int(i)], r.AnimalTypes[i]);
  f("DetectionSceneType", r.DetectionSceneType, ",AnimalScene,BirdScene,PigScene");
  f("ObjectList", r.ObjectList, r.ObjectListNum);
}

static void Map(Fields f, DEV_EVENT_BREED_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("BreedStallTemp", r.BreedStallTemp);
  f("BreedStallNum", r.BreedStallNum);
}

static void Map(Fields f, AbnormalObject& r) { f("BoundingBox", r.BoundingBox); }

static void Map(Fields f, DEV_EVENT_OBJECT_ABNORMAL_INFO& r) {
  MapSceneEvent(f, r);
  // The list has a single real name, so Pig gives 1. New names belong at the end, or the stored
  // numbers change their meaning. The same goes for the list below.
  f("ObjectType", r.ObjectType, ",Pig");
  f("AbnormalType", r.AbnormalType, ",Retrograde");
}

static void Map(Fields f, DEV_EVENT_BARELAND_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  // Stored as a plain number in a member with a different name from the one in the JSON.
  f("UTC", r.UTCSeconds);
  f("Ratio", r.Ratio);
  f["SceneImage"]("Offset", r.SceneImageOffset);
  f["SceneImage"]("Length", r.SceneImageLength);
  f("OriginalImage", r.OriginalImage);
}

static void Map(Fields f, DEV_EVENT_HUMAN_ANIMAL_COEXISTENCE_INFO& r) {
  MapSceneEvent(f, r);
  f("Class", r.Class, RuleClassNames);
  f("RuleId", r.RuleId);
  // A number outside 0 to 2 becomes 0, so 5 and 0 look the same afterwards.
  f.inRange("AlarmType", r.AlarmType, 0, 2, 0);
  // The same list as in the animal event. Change both together, so that a number means the same
  // scene in both records.
  f("DetectionSceneType", r.DetectionSceneType, ",AnimalScene,BirdScene,PigScene");
}

static void Map(Fields f, DEV_EVENT_FISH_STATE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("UserName", r.UserName);
  f("CurrentQuantity", r.CurrentQuantity);
  f("AssessmentQuantity", r.AssessmentQuantity);
  f("Type", r.Type);
  f("ActualQuantity", r.ActualQuantity);
  f("LowFish", r.LowFish);
}

static void Map(Fields f, DEV_EVENT_GRAIN_HEIGHT_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("Value", r.Value);
  f("EventType", r.EventType);
}

static void Map(Fields f, DEV_EVENT_CROP_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("CropType", r.CropType, CropNames);
  f("CropGrowthAttitude", r.CropGrowthAttitude, GrowthNames);
}

// GranaryTransActionDetection is the only row without a Map above, hence SceneOnly. A new event
// with members of its own needs both a Map and a TypeOf row.
extern const Rows<EventType> FarmEvents = {
    {"AnimalDetection", TypeOf<DEV_EVENT_ANIMAL_DETECTION_INFO>},
    {"BreedDetection", TypeOf<DEV_EVENT_BREED_DETECTION_INFO>},
    {"ObjectAbnormal", TypeOf<DEV_EVENT_OBJECT_ABNORMAL_INFO>},
    {"BarelandDetection", TypeOf<DEV_EVENT_BARELAND_DETECTION_INFO>},
    {"HumanAnimalCoexistence", TypeOf<DEV_EVENT_HUMAN_ANIMAL_COEXISTENCE_INFO>},
    {"FishStateDetection", TypeOf<DEV_EVENT_FISH_STATE_DETECTION_INFO>},
    {"GranaryTransActionDetection", SceneOnly<DEV_EVENT_GRANARY_TRANS_ACTION_DETECTION_INFO>},
    {"GrainHeightDetection", TypeOf<DEV_EVENT_GRAIN_HEIGHT_DETECTION_INFO>},
    {"CropDetection", TypeOf<DEV_EVENT_CROP_DETECTION_INFO>},
};

}  // namespace Quorin
