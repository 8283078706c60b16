#include "zqprotocolstack/events/farm_animals.h"

namespace Quorin {

static void Map(Fields f, AnimalPlace& r) {
  f("BoundingBox", r.BoundingBox);
  f("Point", r.Point);
  f("ObjectID", r.ObjectID);
  f("ObjectNumber", r.ObjectNumber);
}

void Map(Fields f, DEV_EVENT_ANIMAL_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f["SceneImage"]("Offset", r.ScenePicture.Offset);
  f["SceneImage"]("Length", r.ScenePicture.Length);
  f["SceneImage"]("IndexInData", r.ScenePicture.IndexInData, -1);
  const Fields statistics = f["ObjectsStatistics"];
  statistics("AnimalsAmount", r.AnimalsAmount);
  for (uint32_t i = 0; i < r.AnimalsAmount && i < 32; ++i) Map(statistics["AnimalTypes"][int(i)], r.AnimalTypes[i]);
  f("DetectionSceneType", r.DetectionSceneType, ",AnimalScene,BirdScene,PigScene");
  f("ObjectList", r.ObjectList, r.ObjectListNum);
}

void Map(Fields f, DEV_EVENT_BREED_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("BreedStallTemp", r.BreedStallTemp);
  f("BreedStallNum", r.BreedStallNum);
}

static void Map(Fields f, AbnormalObject& r) { f("BoundingBox", r.BoundingBox); }

void Map(Fields f, DEV_EVENT_OBJECT_ABNORMAL_INFO& r) {
  MapSceneEvent(f, r);
  f("ObjectType", r.ObjectType, ",Pig");
  f("AbnormalType", r.AbnormalType, ",Retrograde");
}

extern const Rows<EventType> FarmAnimalEvents = {
    {646, TypeOf<DEV_EVENT_ANIMAL_DETECTION_INFO>},
    {649, TypeOf<DEV_EVENT_BREED_DETECTION_INFO>},
    {832, TypeOf<DEV_EVENT_OBJECT_ABNORMAL_INFO>},
};

}  // namespace Quorin
