// Records about detected objects. More are in object.h, non_motor.h and analysed_object.h.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/records/images.h"

namespace Quorin {

// Fixes the layout of records about detected objects, and the lists that give names their codes. A
// code is the place of a name in its list, counted from 0. In this list the empty first entry
// takes 0, so Appear is 1 and Move is 2. The Map functions fill the records with these codes, and
// the size checks stop the build if the size of a checked record changes.
inline constexpr Names ObjectActionNames = ",Appear,Move,Stay,Remove,Disappear,Split,Merge,Rename";
// Here 0 has a name of its own, Unknown, so Human is 1, Vehicle 2 and Package 13. A name inserted
// before the end would change the codes after it.
inline constexpr Names ObjectTypeNames =
    "Unknown,Human,Vehicle,Fire,Smoke,Plate,HumanFace,Container,Animal,TrafficLight,PastePaper,HumanHead,Entity,"
    "Package";
inline constexpr Names AnimalCategoryNames = "Unknown,Pig,Cat,Dog,Bird,GoldenMonkey,BlackBeckedCrane,Rat";

struct TrackObjectAction {
  RectU16 BoundingBox, OriginalBoundingBox;
  PointU16 Center;
  uint32_t ObjectID, RelativeID;
  int32_t Action;  // code of ObjectActionNames
  uint8_t Reserved[512];
};
// The boxes and the centre take 20 bytes, the three numbers 12 and the reserve 512. A new field
// must take its bytes from Reserved to keep the sum at 544.
static_assert(sizeof(TrackObjectAction) == 544);

struct ObjectBoxAction {
  uint32_t ObjectID;
  RectU16 BoundingBox, OriginalBoundingBox;
  char Action[16];
};

struct ObjectTrackFrame {
  uint32_t ObjectID, TypeIndex;
  char TypeName[32];
  uint32_t Confidence;
  int32_t Action;  // code of ObjectActionNames
  Rect BoundingBox, OriginalBoundingBox;
  Point16 Center;
  Given32 HasMainColor;
  uint8_t MainColor[4];
  int32_t Offset, Length, Width, Height;  // of the object's picture
  char FilePath[260];
  DateTimeEx CurrentTimeStamp;  // in UTC
  uint8_t Reserved[1024];
};
static_assert(sizeof(ObjectTrackFrame) == 1428);

struct AnimalObject {
  uint32_t ObjectID;
  int32_t Category;  // code of AnimalCategoryNames
  Rect BoundingBox;
  uint32_t ObjectWeight;
  ImageInfoEx ImageData;
  uint8_t Reserved1[504];
  uint32_t MotionStatus, InoutRegion, ResultType;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(AnimalObject) == 1848);

struct ObjectCenterType {
  uint32_t ObjectID;
  int32_t ObjectType;  // code of ObjectTypeNames
  Rect BoundingBox;
  Point16 Center;
};
static_assert(sizeof(ObjectCenterType) == 28);

// Unlike ObjectCenterType, this record keeps the type as text and the box as a Rect64, and adds a
// sequence and a score.
struct ObjectCenterTypeEx {
  int32_t ObjectID;
  char ObjectType[128];
  // Fills the offsets 132 to 135, so that BoundingBox starts at 136, a multiple of 8.
  uint8_t Reserved1[4];
  Rect64 BoundingBox;
  Point16 Center;
  int32_t Sequence, Score;
  uint8_t Reserved2[516];
};
static_assert(sizeof(ObjectCenterTypeEx) == 696);

struct BelongBoxInfo {
  PointU16 BelongBox[4];
  char BoxInfo[64];
  PointU16 Point;
};
// Four points, the text and one more point: 16 + 64 + 4 = 84. There is no reserve, so an added
// field changes the size.
static_assert(sizeof(BelongBoxInfo) == 84);

struct ObjectText {
  uint32_t ObjectID;
  char Text[128];
};
static_assert(sizeof(ObjectText) == 132);

struct CountedMan {
  Rect64 BoundingBox;
  int32_t Stature;
  uint8_t Reserved[132];
};
static_assert(sizeof(CountedMan) == 168);

struct NET_CROWD_CIRCLE {
  Point16 Center;
  uint32_t Radius;
  uint8_t Reserved[1024];
};

struct RadarTarget {
  uint32_t ObjectID;
  // The list for this field is shorter than ObjectTypeNames. Human and Vehicle have the same codes
  // in both, but Fire is 3 there and 0 here.
  int32_t ObjectType;  // 1 person, 2 vehicle, 0 any other
  uint8_t Reserved[1024];
};

// These functions are for reading only.
void Map(Fields f, TrackObjectAction& r);
void Map(Fields f, ObjectBoxAction& r);
void Map(Fields f, ObjectTrackFrame& r);
void Map(Fields f, AnimalObject& r);
void Map(Fields f, ObjectCenterType& r);
void Map(Fields f, ObjectCenterTypeEx& r);
void Map(Fields f, BelongBoxInfo& r);
void Map(Fields f, ObjectText& r);
void Map(Fields f, CountedMan& r);
void Map(Fields f, NET_CROWD_CIRCLE& r);
void Map(Fields f, RadarTarget& r);

}  // namespace Quorin
