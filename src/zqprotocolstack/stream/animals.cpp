#include "zqprotocolstack/stream/animals.h"

#include "config/rules/class_names.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, AnimalDetection::Group& r) {
  f("BoundingBox", r.BoundingBox);
  f("Point", r.Point);
  f("ObjectID", r.ObjectID);
  f("ObjectNumber", r.ObjectNumber);
}
void Map(Fields f, AnimalDetection& r) {
  MapEvent(f, r);
  f("Class", r.Class, RuleClassNames);
  f("RuleID", r.RuleID);
  f("Sequence", r.Sequence);
  f["SceneImage"]("Offset", r.Offset);
  f["SceneImage"]("Length", r.Length);
  const Fields animals = f["ObjectsStatistics"];
  animals("AnimalsAmount", r.AnimalsAmount);
  for (uint32_t i = 0; i < r.AnimalsAmount && i < 32; ++i) Map(animals["AnimalTypes"][int(i)], r.AnimalTypes[i]);
  f("DetectionSceneType", r.DetectionSceneType, ",AnimalScene,BirdScene,PigScene");
  f("ObjectList", r.ObjectList, r.ObjectListNum);
}

void Map(Fields f, BreedDetection& r) {
  MapEvent(f, r);
  f("RuleID", r.RuleID);
  f("Sequence", r.Sequence);
  f("Class", r.Class, RuleClassNames);
  f("BreedStallNum", r.BreedStallNum);
  f("Objects", r.Objects, r.ObjectsNum);
  f("BreedStallTemp", r.BreedStallTemp);
}

void Map(Fields f, HumanAnimalCoexistence& r) {
  MapEvent(f, r);
  f("Class", r.Class, RuleClassNames);
  f("RuleId", r.RuleId);
  f("PresetID", r.PresetID);
  f.inRange("AlarmType", r.AlarmType, 0, 2, 0);
  f("DetectionSceneType", r.DetectionSceneType, ",AnimalScene,BirdScene,PigScene");
}

extern const Rows<AlarmType> AnimalAlarms = {
    {13436, TypeOf<BreedDetection>},
    {13447, TypeOf<AnimalDetection>},
    {13478, TypeOf<HumanAnimalCoexistence>},
};

}  // namespace Quorin::Stream
