#include "zqprotocolstack/records/face.h"

#include <cstring>

#include "zqprotocolstack/records/colors.h"
#include "zqprotocolstack/records/person.h"

namespace Quorin {

void Map(Fields f, FaceAttributes& r) {
  if (f.isNull()) return;
  f("Sex", r.Sex, GenderNames);
  f("Age", r.Age);
  f.plusOne("Eye", r.Eye);
  f.plusOne("Mouth", r.Mouth);
  f.plusOne("Mask", r.Mask);
  f.plusOne("Beard", r.Beard);
  f("Attractive", r.Attractive);
  f("Glass", r.Glass);
  f("Strabismus", r.Strabismus);
  f("Emotion", r.Emotion, EmotionNames);
  f("BoundingBox", r.BoundingBox);
  for (int i = 0; i < 3; ++i) r.Angle[i] = f["Angle"][i].isNull() ? 180 : f["Angle"][i].asInt();
  f("Center", r.Center);
  f("Complexion", r.Complexion);
}

void MapFaceState(Fields f, int32_t& state) {
  const int32_t sent = f.isNull() ? -1 : f.asInt();
  state = sent >= 0 && sent <= 2 ? sent + 1 : 0;
}

void Map(Fields f, FaceAttributesEx& r) {
  if (f.isNull()) return;
  f("Sex", r.Sex, SexNames);
  r.Age = -1;
  f.strict("Age", r.Age);
  f.inRange("AgeSeg", r.AgeSeg, 2, 60, 0);
  f("Feature", r.Feature, r.FeatureNum, FaceEmotionNames);
  MapFaceState(f["Eye"], r.Eye);
  MapFaceState(f["Mouth"], r.Mouth);
  MapFaceState(f["Mask"], r.Mask);
  MapFaceState(f["Beard"], r.Beard);
  f.upTo("Attractive", r.Attractive, 100);
  f("BoundingBox", r.BoundingBox);
  for (int i = 0; i < 3; ++i) r.Angle[i] = f["Angle"].isArray() && f.has("Angle") ? f["Angle"][i].asInt() : 999;
  f("FaceQuality", r.FaceQuality);
  f("FaceAlignScore", r.FaceAlignScore, -1);
  f("FaceClarity", r.FaceClarity, -1);
  f("Center", r.Center);
  f.upTo("Glass", r.Glass, 4);
  if (r.Glass == 1 || r.Glass == 2) r.Glass = 3 - r.Glass;  // devices number these two the other way round
  f("FaceDetectConf", r.FaceDetectConf);
  f("OriginalWidth", r.OriginalWidth);
  f("OriginalHeight", r.OriginalHeight);
  f.exactly("AngleStatus", r.AngleStatus);
  f("LeftEyeCoverConf", r.LeftEyeCoverConf);
  f("LeftCheekCoverConf", r.LeftCheekCoverConf);
  f("MouthCoverConf", r.MouthCoverConf);
  f("RightEyeCoverConf", r.RightEyeCoverConf);
  f("RightCheekCoverConf", r.RightCheekCoverConf);
  f("ChinCoverConf", r.ChinCoverConf);
  f("IsCompleteFace", r.IsCompleteFace);
  f("SaturationScore", r.SaturationScore);
  f("IlluminationScore", r.IlluminationScore);
  f("BrowCoverConf", r.BrowCoverConf);
  f("NoseCoverConf", r.NoseCoverConf);
}

void Map(Fields f, FaceFeatureBrief& r) {
  if (f.isNull()) return;
  f("Sex", r.Sex, SexNames);
  f("Age", r.Age);
  f("Glasses", r.Glasses);
  f.plusOne("Beard", r.Beard);
  f.plusOne("Mask", r.Mask);
  r.Emotion = int32_t(uint32_t(f["Emotion"].asInt()) + 1);
  f("Liveness", r.Liveness);
  f("SnapTime", r.SnapTime);
}

void Map(Fields f, HumanFeatureBrief& r) {
  if (f.isNull()) return;
  f("Sex", r.Sex, SexNames);
  f("AgeGroup", r.AgeGroup);
  f("CoatType", r.CoatType);
  f("TrousersType", r.TrousersType);
  f("Angle", r.Angle);
  f("UpperPattern", r.UpperPattern);
  f("TrousersColor", r.TrousersColor, ClothesColorNames);
  f("Umbrella", r.Umbrella);
  f("UmbrellaColor", r.UmbrellaColor, ClothesColorNames);
  f("Hold", r.Hold);
  f("TrousersPattern", r.TrousersPattern);
  f("HatType", r.HatType);
  f("HatColor", r.HatColor, ClothesColorNames);
  f("UpperType", r.UpperType);
  f("CoatColor", r.CoatColor, ClothesColorNames);
  f("HairStyle", r.HairStyle);
  f("HairColor", r.HairColor, ClothesColorNames);
  f("ShoesType", r.ShoesType);
  f("ShoesColor", r.ShoesColor, ClothesColorNames);
  f("Bag", r.Bag);
  f("BagColor", r.BagColor, ClothesColorNames);
  f("Mask", r.Mask);
  f("MaskColor", r.MaskColor, ClothesColorNames);
  f("SnapTime", r.SnapTime);
}

void Map(Fields f, RelatedObjectBox& r) {
  f("ObjectID", r.ObjectID);
  f("RelativeID", r.RelativeID);
  f("ObjectType", r.ObjectType);
  f("BoundingBox", r.BoundingBox);
  f("OriginalBoundingBox", r.OriginalBoundingBox);
}

int32_t ParseFeatureVersionCode(const char* version) {
  static constexpr struct {
    const char* version;
    int32_t code;
  } Versions[] = {
      {"1003001001001", 1},   {"1003001002001", 2},   {"1003001003001", 3},   {"1003001004001", 4},
      {"1003001001002", 31},  {"1003001002002", 32},  {"1003001003002", 33},  {"1003001004002", 34},
      {"1003001009002", 39},  {"1003001001003", 61},  {"1003001002003", 62},  {"1005000000001", 91},
      {"1005001000001", 92},  {"1006001000001", 93},  {"1005001001000", 94},  {"1006001001000", 95},
      {"1005001001001", 96},  {"1006001001001", 97},  {"2005001001003", 98},  {"2006001001003", 99},
      {"1007000000001", 121}, {"1007000000002", 122}, {"1007001000001", 123}, {"1008001000001", 124},
      {"1007001000002", 125}, {"1008001000002", 126}, {"1102001005000", 151}, {"1102001008001", 152},
      {"1102002001003", 153}, {"1102002039006", 154}, {"1102002039007", 155}, {"1102002039008", 156},
      {"1102000000239", 157}, {"1102000000242", 158}, {"1102000000244", 159}, {"1102000000245", 160},
      {"1204002004002", 181}, {"1204002005007", 182},
  };
  for (const auto& known : Versions)
    if (std::strcmp(known.version, version) == 0) return known.code;
  return 0;
}

}  // namespace Quorin
