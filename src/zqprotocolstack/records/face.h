// What an analysis tells of a face.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/records/images.h"

namespace Quorin {

inline constexpr Names GenderNames = ",Male,Female";
inline constexpr Names SexNames = ",Man,Woman";
inline constexpr Names EmotionNames =
    ",Normal,Smile,Anger,Sadness,Disgust,Fear,Surprise,Neutral,Laugh,Happy,Confused,Scream,Calmness";

// Numbers that are one more than the number sent are 0 when there was none.
struct FaceAttributes {
  int32_t Sex;  // of GenderNames
  int32_t Age;
  uint8_t Reserved1[4];
  int32_t Eye, Mouth, Mask, Beard;     // one more
  int32_t Attractive, Glass, Emotion;  // Emotion: of EmotionNames
  Rect64 BoundingBox;
  uint8_t Reserved2[4];
  int32_t Strabismus;
  int32_t Angle[3];  // 180 when there was none
  PointU16 Center;
  int32_t Complexion;
  uint8_t Reserved3[44];
};
static_assert(sizeof(FaceAttributes) == 144);

struct FaceAttributesEx {
  int32_t Sex;                      // of SexNames
  int32_t Age;                      // -1 when there was none
  int32_t FeatureNum, Feature[32];  // of FaceEmotionNames
  uint8_t Reserved1[4];
  int32_t Eye, Mouth, Mask, Beard;  // one more
  int32_t Attractive;
  Rect BoundingBox;
  int32_t Angle[3];  // 999 when there was none
  uint32_t FaceQuality;
  int32_t FaceAlignScore, FaceClarity;  // -1 when there was none
  PointU16 Center;
  int32_t Glass;  // the number sent, but 1 for 2 and 2 for 1
  int32_t FaceDetectConf;
  uint32_t OriginalWidth, OriginalHeight, AngleStatus[3], IlluminationScore;
  uint8_t LeftEyeCoverConf, LeftCheekCoverConf, MouthCoverConf, RightEyeCoverConf, RightCheekCoverConf, ChinCoverConf,
      IsCompleteFace, SaturationScore, BrowCoverConf, NoseCoverConf;
  uint8_t Reserved2[2];
  int32_t AgeSeg;
  uint8_t Reserved3[36];
};
static_assert(sizeof(FaceAttributesEx) == 292);

struct FaceFeatureBrief {
  int32_t Sex;  // of SexNames
  uint32_t Age;
  int32_t Glasses;
  int32_t Beard;  // one more
  uint8_t Reserved1[4];
  int32_t Mask;     // one more
  int32_t Emotion;  // one more, and 1 when there was none
  DateTimeMs SnapTime;
  uint8_t Reserved2[8];
  int32_t Liveness;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(FaceFeatureBrief) == 1088);

struct HumanFeatureBrief {
  int32_t Sex;  // of SexNames
  uint32_t AgeGroup, CoatType, TrousersType, Angle, UpperPattern;
  int32_t TrousersColor;  // the colours are of ClothesColorNames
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

// These only read; the record must be zeroed.
void Map(Fields f, FaceAttributes& r);
void Map(Fields f, FaceAttributesEx& r);
void Map(Fields f, FaceFeatureBrief& r);
void Map(Fields f, HumanFeatureBrief& r);
void Map(Fields f, RelatedObjectBox& r);

void MapFaceState(Fields f, int32_t& state);  // 0, 1 or 2, kept as one more

// The number of the algorithm that extracted a feature, 0 when it is not known. Only features of one can be compared.
int32_t ParseFeatureVersionCode(const char* version);

}  // namespace Quorin
