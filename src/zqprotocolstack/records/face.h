// The attributes of faces and people that a device's video analysis detects, the boxes around them, and the versions of
// feature vectors.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/records/images.h"

namespace Quorin {

inline constexpr Names GenderNames = ",Male,Female";
inline constexpr Names SexNames = ",Man,Woman";
inline constexpr Names EmotionNames =
    ",Normal,Smile,Anger,Sadness,Disgust,Fear,Surprise,Neutral,Laugh,Happy,Confused,Scream,Calmness";

// All members are 0 if the whole object is missing in the JSON.
struct FaceAttributes {
  int32_t Sex;  // code of GenderNames
  int32_t Age;
  uint8_t Reserved1[4];
  int32_t Eye, Mouth, Mask, Beard;     // the number in the JSON plus 1; 0 if missing
  int32_t Attractive, Glass, Emotion;  // Emotion: code of EmotionNames
  Rect64 BoundingBox;
  uint8_t Reserved2[4];
  int32_t Strabismus;
  int32_t Angle[3];  // 180 if missing
  PointU16 Center;
  int32_t Complexion;
  uint8_t Reserved3[44];
};
static_assert(sizeof(FaceAttributes) == 144);

// All members are 0 if the whole object is missing in the JSON.
struct FaceAttributesEx {
  int32_t Sex;                      // code of SexNames
  int32_t Age;                      // -1 if missing
  int32_t FeatureNum, Feature[32];  // codes of FaceEmotionNames
  uint8_t Reserved1[4];
  int32_t Eye, Mouth, Mask, Beard;  // the number in the JSON (0 to 2) plus 1, otherwise 0
  int32_t Attractive;
  Rect BoundingBox;
  int32_t Angle[3];  // 999 if missing
  uint32_t FaceQuality;
  int32_t FaceAlignScore, FaceClarity;  // -1 if missing
  PointU16 Center;
  int32_t Glass;  // the number in the JSON (0 to 4), but 1 and 2 are swapped; 0 any other
  int32_t FaceDetectConf;
  uint32_t OriginalWidth, OriginalHeight, AngleStatus[3], IlluminationScore;
  uint8_t LeftEyeCoverConf, LeftCheekCoverConf, MouthCoverConf, RightEyeCoverConf, RightCheekCoverConf, ChinCoverConf,
      IsCompleteFace, SaturationScore, BrowCoverConf, NoseCoverConf;
  uint8_t Reserved2[2];
  int32_t AgeSeg;
  uint8_t Reserved3[36];
};
static_assert(sizeof(FaceAttributesEx) == 292);

// All members are 0 if the whole object is missing in the JSON.
struct FaceFeatureBrief {
  int32_t Sex;  // code of SexNames
  uint32_t Age;
  int32_t Glasses;
  int32_t Beard;  // the number in the JSON plus 1; 0 if missing
  uint8_t Reserved1[4];
  int32_t Mask;     // the number in the JSON plus 1; 0 if missing
  int32_t Emotion;  // the number in the JSON plus 1; 1 if missing
  DateTimeMs SnapTime;
  uint8_t Reserved2[8];
  int32_t Liveness;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(FaceFeatureBrief) == 1088);

struct HumanFeatureBrief {
  int32_t Sex;  // code of SexNames
  uint32_t AgeGroup, CoatType, TrousersType, Angle, UpperPattern;
  int32_t TrousersColor;  // all colours in this record: codes of ClothesColorNames
  uint32_t Umbrella;
  int32_t UmbrellaColor;
  uint32_t Hold, TrousersPattern, HatType;
  int32_t HatColor;
  uint32_t UpperType;
  int32_t CoatColor;
  uint32_t HairStyle;
  int32_t HairColor;
  uint32_t ShoesType;
  int32_t ShoesColor;
  uint32_t Bag;
  int32_t BagColor;
  uint32_t Mask;
  int32_t MaskColor;
  DateTimeMs SnapTime;
  uint8_t Reserved[1032];
};
static_assert(sizeof(HumanFeatureBrief) == 1152);

struct RelatedObjectBox {
  uint32_t ObjectID, RelativeID;
  char ObjectType[128];
  Rect BoundingBox, OriginalBoundingBox;
  uint8_t Reserved[1024];
};
static_assert(sizeof(RelatedObjectBox) == 1192);

// These functions are for reading only.
void Map(Fields f, FaceAttributes& r);
void Map(Fields f, FaceAttributesEx& r);
void Map(Fields f, FaceFeatureBrief& r);
void Map(Fields f, HumanFeatureBrief& r);
void Map(Fields f, RelatedObjectBox& r);

// Sets `state` to the number in the JSON plus 1, or to 0 if the number is missing or not from 0 to 2.
void MapFaceState(Fields f, int32_t& state);

// Returns the code for a feature vector's version, such as "1003001001001", or 0 if the version is unknown.
int32_t ParseFeatureVersionCode(const char* version);

}  // namespace Quorin
