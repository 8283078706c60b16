#include "zqprotocolstack/records/breeding.h"

namespace Quorin {

void Map(Fields f, BreedObjectInfo& r) {
  f("ObjectID", r.ObjectID);
  f("Category", r.Category, ",Pig");
  f("BoundingBox", r.BoundingBox);
  f("ObjectWeight", r.ObjectWeight);
  f("ImageData", r.ImageData);
  f("MotionStatus", r.MotionStatus);
  f("InoutRegion", r.InoutRegion);
  f("ResultType", r.ResultType);
}

}  // namespace Quorin
