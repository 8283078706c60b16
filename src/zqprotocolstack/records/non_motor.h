// Bicycles, motorcycles, tricycles and the like, with details such as their riders and plates.
#pragma once
#include "zqprotocolstack/records/face.h"
#include "zqprotocolstack/records/images.h"

namespace Quorin {

inline constexpr Names NonMotorCategoryNames =
    ",Tricycle,Motorcycle,Non-Motor,Bicycle,DualTriWheelMotorcycle,LightMotorcycle,EmbassyMotorcycle,"
    "MarginalMotorcycle,AreaoutMotorcycle,ForeignMotorcycle,TrialMotorcycle,CoachMotorcycle,Passerby,VanTricycle,"
    "MannedConvertibleTricycle,NoMannedConvertibleTricycle,Electricbike,FourWheelerNonMotor,Scooter";

struct FeatureVector {  // where the vector is in the binary data that follows the JSON text
  uint32_t Offset, Length;
  Bool FeatureEnc;
  uint8_t Reserved[28];
};
void Map(Fields f, FeatureVector& r);

struct NonMotorRider {
  Bool FeatureValid;
  int32_t Sex;  // code of GenderNames
  int32_t Age, Helmet, Call, Bag, CarrierBag, Umbrella, Glasses, Mask;
  int32_t Emotion;  // code of EmotionNames
  int32_t UpClothes, DownClothes;
  int32_t UpperBodyColor, LowerBodyColor;  // codes of ObjectColorNames
  Given32 HasFaceImage;
  ImageRefIndexed FaceImage;
  uint8_t Reserved1[44];
  Given32 HasFaceAttributes;
  uint8_t Reserved2[4];
  struct FaceAttributes FaceAttributes;
  int32_t HasHat, Cap, HairStyle;
  FeatureVector FaceFeatureVector;
  int32_t FaceFeatureVersion;  // see ParseFeatureVersionCode
  FeatureVector HumanFeatureVector;
  int32_t HumanFeatureVersion;  // see ParseFeatureVersionCode
  uint32_t AgeConf, UpColorConf, DownColorConf, UpTypeConf, DownTypeConf, HatTypeConf, HairTypeConf, UpperPattern,
      UpClothesEx, UniformStyle, RainCoat;
  int32_t CoatStyle, AgeSeg;
  uint32_t ShoulderBag, MessengerBag;
  Given32 HasNewUpClothes;
  int32_t NewUpClothes;
  Given32 HasNewDownClothes;
  int32_t NewDownClothes;
  RectU16 HumanRect;
  uint8_t Reserved3[136];
};
static_assert(sizeof(NonMotorRider) == 600);

struct NonMotorPlate {
  char Text[128];
  Rect BoundingBox, OriginalBoundingBox;
  ImageRefIndexed PlateImage;
  uint8_t Reserved1[508];
  int32_t PlateColor;  // code of NonMotorPlateColorNames
  uint8_t Reserved2[132];
};
static_assert(sizeof(NonMotorPlate) == 824);

struct NonMotorObject {
  int32_t ObjectID;
  int32_t Category;  // code of NonMotorCategoryNames
  Rect64 BoundingBox, OriginalBoundingBox;
  uint32_t MainColor[4];
  int32_t Color;  // code of ObjectColorNames
  Given32 HasImage;
  ImageInfoEx Image;
  uint8_t Reserved1[508];
  int32_t NumOfCycling;
  NonMotorRider RiderList[16];
  ImageRefIndexed SceneImage;
  uint8_t Reserved2[52];
  ImageRefIndexed FaceSceneImage;
  uint8_t Reserved3[52];
  int32_t NumOfFace;
  float Speed;
  struct FeatureVector FeatureVector;
  int32_t FeatureVersion;  // see ParseFeatureVersionCode
  NonMotorPlate Plate;
  PointU16 Center;
  uint8_t Reserved4[44];
  uint32_t CategoryConf;
  char FeatureVersionText[32];
  int32_t NonMotorAngle, Basket, Storagebox;
  uint32_t CompleteScore, ClarityScore, StartSequence, EndSequence;
  Bool IsErrorDetect;
  uint32_t ImageLightType, AbsScore;
  int32_t RainShedType;  // 0 to 4, 0 any other; -1 if missing
  char SerialUUID[22];
  uint8_t Reserved5[2];
  uint32_t HumanFeatureExtractSingle;
  ImageRefIndexed HumanImage;
  uint8_t Reserved6[2900];
};
static_assert(sizeof(NonMotorObject) == 14584);
void Map(Fields f, NonMotorObject& r);  // for reading only

}  // namespace Quorin
