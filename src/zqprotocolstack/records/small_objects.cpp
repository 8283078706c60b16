/*
 * Fills records of detected objects from JSON. Each record has its own overload, which pairs the
 * JSON names with the fields; boxes, points and pictures inside a record go through the same kind
 * of call. Where a call passes a list of names, the field receives a code, otherwise it keeps what
 * the JSON has. The overloads share no state and don't depend on each other's order.
 */
#include "zqprotocolstack/records/small_objects.h"

namespace Quorin {

void Map(Fields f, TrackObjectAction& r) {
  f("ObjectID", r.ObjectID);
  f("BoundingBox", r.BoundingBox);
  f("OriginalBoundingBox", r.OriginalBoundingBox);
  f("Action", r.Action, ObjectActionNames);
  f("RelativeID", r.RelativeID);
  f("Center", r.Center);
}

// Action has no list of names here, so the record keeps the word itself: "Move" stays text, while
// TrackObjectAction stores it as 2.
void Map(Fields f, ObjectBoxAction& r) {
  f("ObjectID", r.ObjectID);
  f("BoundingBox", r.BoundingBox);
  f("OriginalBoundingBox", r.OriginalBoundingBox);
  f("Action", r.Action);
}

void Map(Fields f, ObjectTrackFrame& r) {
  f("ObjectID", r.ObjectID);
  f["GEObjectType"]("TypeIndex", r.TypeIndex);
  f["GEObjectType"]("TypeName", r.TypeName);
  f("Confidence", r.Confidence);
  f("Action", r.Action, ObjectActionNames);
  f("BoundingBox", r.BoundingBox);
  f("OriginalBoundingBox", r.OriginalBoundingBox);
  f("Center", r.Center);
  // HasMainColor lets a user of the record tell a missing colour from one whose four bytes are all
  // 0.
  if (f.has("MainColor", r.HasMainColor)) f.all("MainColor", r.MainColor);
  const Fields image = f["Image"];
  image("Offset", r.Offset);
  image("Length", r.Length);
  image("Width", r.Width);
  image("Height", r.Height);
  image("FilePath", r.FilePath);
  f["CurrentTimeStamp"]("UTC", r.CurrentTimeStamp);
  // The milliseconds are a separate JSON member beside UTC, but both end up in the same
  // DateTimeEx.
  f["CurrentTimeStamp"]("UTCMS", r.CurrentTimeStamp.Millisecond);
}

void Map(Fields f, AnimalObject& r) {
  f("ObjectID", r.ObjectID);
  f("Category", r.Category, AnimalCategoryNames);
  f("BoundingBox", r.BoundingBox);
  f("ObjectWeight", r.ObjectWeight);
  f("ImageData", r.ImageData);
  f("MotionStatus", r.MotionStatus);
  f("InoutRegion", r.InoutRegion);
  f("ResultType", r.ResultType);
}

void Map(Fields f, ObjectCenterType& r) {
  f("ObjectID", r.ObjectID);
  f("ObjectType", r.ObjectType, ObjectTypeNames);
  f("BoundingBox", r.BoundingBox);
  f("Center", r.Center);
}

void Map(Fields f, ObjectCenterTypeEx& r) {
  f("ObjectID", r.ObjectID);
  f("ObjectType", r.ObjectType);
  f("Sequence", r.Sequence);
  f("Score", r.Score);
  f("BoundingBox", r.BoundingBox);
  f("Center", r.Center);
}

void Map(Fields f, BelongBoxInfo& r) {
  f.all("BelongBox", r.BelongBox);
  f("BoxInfo", r.BoxInfo);
  f("Point", r.Point);
}

void Map(Fields f, ObjectText& r) {
  f("ObjectID", r.ObjectID);
  f("Text", r.Text);
}

void Map(Fields f, CountedMan& r) {
  // The correct spelling wins if a device sends both.
  f(f.has("BoundingBox") ? "BoundingBox" : "BoudingBox", r.BoundingBox);  // some devices misspell it
  f("Stature", r.Stature);
}

void Map(Fields f, NET_CROWD_CIRCLE& r) {
  f("Center", r.Center);
  f("Radius", r.Radius);
}

void Map(Fields f, RadarTarget& r) {
  f("ObjectID", r.ObjectID);
  // The empty first entry takes code 0, which makes Human 1 and Vehicle 2.
  f("ObjectType", r.ObjectType, ",Human,Vehicle");
}

}  // namespace Quorin
