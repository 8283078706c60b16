// An object in events and alarms, for example an animal on a farm.
#pragma once
#include "zqprotocolstack/records/images.h"

namespace Quorin {

struct BreedObjectInfo {
  uint32_t ObjectID;
  int32_t Category;  // 1 pig, 0 any other
  Rect BoundingBox;
  uint32_t ObjectWeight;
  SCENE_IMAGE_INFO_EX ImageData;
  uint32_t MotionStatus, InoutRegion, ResultType;
  uint8_t Reserved[1012];
};
static_assert(sizeof(BreedObjectInfo) == 1840);
void Map(Fields f, BreedObjectInfo& r);  // for reading only

}  // namespace Quorin
