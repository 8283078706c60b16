// A farm animal that a camera detected.
#pragma once
#include "zqprotocolstack/records/images.h"

namespace Quorin {

struct BreedObjectInfo {
  uint32_t ObjectID;
  int32_t Category;  // 1 pig
  Rect BoundingBox;
  uint32_t ObjectWeight;
  SCENE_IMAGE_INFO_EX ImageData;
  uint32_t MotionStatus, InoutRegion, ResultType;
  uint8_t Reserved[1012];
};
static_assert(sizeof(BreedObjectInfo) == 1840);
void Map(Fields f, BreedObjectInfo& r);  // for reading only; the record must be zeroed first

}  // namespace Quorin
