// Where to find the pictures that belong to a request, a reply, an event or an alarm: in the binary data that follows
// the JSON text, or in files. Offset and Length say where a picture is in the binary data. IndexInData is its index
// among the pictures there; 0 or -1 if missing.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/points.h"
#include "Mapping/times.h"

namespace Quorin {

struct ImageRefIndexed {
  uint32_t Offset, Length, Width, Height;
  int32_t IndexInData;
};
static_assert(sizeof(ImageRefIndexed) == 20);

struct ImageInfoEx {
  uint32_t Offset, Length, Width, Height;
  char FilePath[260];
  int32_t IndexInData;
};
static_assert(sizeof(ImageInfoEx) == 280);

struct ImageRefWithId {
  uint32_t Offset, Length, Width, Height;
  char FilePath[260];
  int32_t IndexInData;
  char ImageID[42];
};

struct ImageRefPath {
  uint32_t Offset, Length;
  uint16_t Width, Height;
  uint8_t Reserved1[4];
  Packed<char*> FilePath;  // a string that the library allocates and releases, or the caller's buffer, or null
  Bool8 IsDetected;
  uint8_t Reserved2[2];
  uint8_t QulityScore;
  int32_t nFilePathLen;  // the capacity of FilePath if the caller allocated that buffer
  Point16 stuPoint;
  int32_t IndexInData;
};
static_assert(sizeof(ImageRefPath) == 40);

struct ImageRefFeature {
  uint32_t Offset, Length, Width, Height;
  Bool IsDetected;
  int32_t nFilePathLen;  // the capacity of FilePath if the caller allocated that buffer
  char* FilePath;        // a string that the library allocates and releases, or the caller's buffer, or null
  char PictureID[32];
  int32_t FeatureState, FeatureErrCode;
  int32_t PicOperate;  // the number in the JSON plus 1; 0 if missing
  uint8_t Reserved[20];
};
static_assert(sizeof(ImageRefFeature) == 96);

struct ImageInfoFeature {
  Bool IsDetected;
  uint32_t Offset, Length, Width, Height;
  char FilePath[256], PictureID[32];
  uint32_t FeatureState, FeatureErrCode, PicOperate;
  int32_t IndexInData;
};

struct ImageInfoShortPath {
  int32_t Offset, Length;
  uint16_t Width, Height;
  char FilePath[64];
  Bool8 IsDetected;
};

struct ImageInfo {
  int32_t Offset, Length, Width, Height;
  Bool IsDetected;
  char FilePath[256];
};
static_assert(sizeof(ImageInfo) == 276);

struct AttributeImage {
  uint32_t Length, Width, Height;
  uint8_t Reserved[4];
  char FilePath[256];
};

struct HumanAttributeImage {
  uint32_t Length, Width, Height;
  char FilePath[260];
};

void Map(Fields f, ImageRefIndexed& r);
void Map(Fields f, ImageInfoEx& r);
void Map(Fields f, ImageRefWithId& r);
void Map(Fields f, ImageRefPath& r);
void Map(Fields f, ImageRefFeature& r);
void Map(Fields f, ImageInfoFeature& r);
void Map(Fields f, ImageInfoShortPath& r);
void Map(Fields f, ImageInfo& r);
void Map(Fields f, AttributeImage& r);
void Map(Fields f, HumanAttributeImage& r);

struct SCENE_IMAGE_INFO_EX {
  uint32_t Offset, Length, Width, Height;
  char FilePath[260];
  int32_t IndexInData;
  uint8_t Reserved1[48];
  DateTimeEx SnapTime;  // in UTC
  uint8_t Reserved2[424];
};
static_assert(sizeof(SCENE_IMAGE_INFO_EX) == 788);
void Map(Fields f, SCENE_IMAGE_INFO_EX& r);

}  // namespace Quorin
