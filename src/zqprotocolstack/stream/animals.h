// Animals, in the wild, among people and on farms.
#pragma once
#include "zqprotocolstack/records/breeding.h"
#include "zqprotocolstack/records/small_objects.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct AnimalDetection {
  int32_t Index, Action;
  double PTS;
  char Name[128];
  DateTimeEx UTC;
  int32_t Class;
  uint32_t EventID, RuleID, Sequence, Offset, Length;
  uint8_t Reserved1[256];
  uint32_t AnimalsAmount;
  AnimalObject AnimalTypes[32];
  uint8_t Reserved2[132];
  int32_t DetectionSceneType;  // 1 animals, 2 birds, 3 pigs, here and below
  int32_t ObjectListNum;
  struct Group {
    Rect BoundingBox;
    Point16 Point;
    int32_t ObjectID, ObjectNumber;
    uint8_t Reserved[256];
  } ObjectList[64];
  uint8_t Reserved3[1028];
};
static_assert(sizeof(AnimalDetection) == 78944);
void Map(Fields f, AnimalDetection& r);

struct BreedDetection : IndexedEventHead {
  uint32_t RuleID, Sequence;
  int32_t Class;
  uint32_t BreedStallNum;
  int32_t ObjectsNum;
  BreedObjectInfo Objects[64];
  double BreedStallTemp;
  uint8_t Reserved[1024];
};
static_assert(sizeof(BreedDetection) == 119000);
void Map(Fields f, BreedDetection& r);

struct HumanAnimalCoexistence {
  int32_t Index, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t Class;
  uint32_t RuleId;
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t EventID, PresetID;
  int32_t AlarmType, DetectionSceneType;
  uint8_t Reserved[1020];
};
static_assert(sizeof(HumanAnimalCoexistence) == 1240);
void Map(Fields f, HumanAnimalCoexistence& r);

}  // namespace Quorin::Stream
