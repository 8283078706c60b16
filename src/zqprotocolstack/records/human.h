// The attributes of people that a device's video analysis detects, such as clothes, bags, hair, age and sex.
#pragma once
#include "zqprotocolstack/records/face.h"
#include "zqprotocolstack/records/images.h"

namespace Quorin {

struct HumanAttributes {
  // CoatColor, TrousersColor: codes of HumanColorNames. Codes above 30 are written as "".
  int32_t CoatColor, CoatType, TrousersColor, TrousersType, HasHat, HasBag;
  Rect BoundingBox;
  uint32_t Age;
  int32_t Sex;  // code of SexNames
  uint32_t Angle, HasUmbrella, Bag, UpperPattern, HairStyle, Cap, BackBag, CarrierBag, ShoulderBag, MessengerBag;
  HumanAttributeImage Image, FaceImage;
  char UID[64];
};
static_assert(sizeof(HumanAttributes) == 696);
void Map(Fields f, HumanAttributes& r);

struct HumanAttributesFull {
  // CoatColor, TrousersColor: codes of HumanColorNames.
  int32_t CoatColor, CoatType, TrousersColor, TrousersType, HasHat, HasBag;
  Rect BoundingBox;
  uint32_t Age;
  int32_t Sex;  // code of SexNames
  uint32_t Angle, HasUmbrella, Bag, UpperPattern, HairStyle, Cap;
  PointU16 Center;
  uint32_t HasVest;
  int32_t HasBadge, HasBabyCarriage;            // 0 to 2
  int32_t IsErrorDetect, HasHead, HasDownBody;  // 0 or 1; -1 any other or missing
  uint32_t AngleConf, UpColorConf, DownColorConf, GenderConf, AgeConf, HatTypeConf, UpTypeConf, DownTypeConf,
      HairTypeConf, HasHeadConf, HasDownBodyConf, UniformStyleConf;
  uint8_t RawCoatType;  // the number in the JSON; if it is above 2, CoatType is 0
};
static_assert(sizeof(HumanAttributesFull) == 152);
void Map(Fields f, HumanAttributesFull& r);  // for reading only

struct HumanAttributesEx {
  int32_t RainCoat, MaskColor;  // all colours in this record: codes of HumanColorNames
  uint32_t QeScore, Integrality;
  int32_t ExtRecordSource;  // 0 to 6; 0 if missing, -1 any other
  int32_t CapColor, UniformStyle;
  uint32_t HumanClarity, HumanCompleteScore;
  Bool IsRelatedFace;
  int32_t CoatStyle, ShoesType, ShoesColor, AgeSeg;
  int32_t Mask;  // -1 if missing
  uint32_t HumanState;
  uint8_t Reserved[980];
};
static_assert(sizeof(HumanAttributesEx) == 1044);
void Map(Fields f, HumanAttributesEx& r);  // for reading only

struct CrowdHumanObject {
  uint32_t ObjectID;
  int32_t UniformStyle;
  Rect BoundingBox, OriginalBoundingBox;
  uint64_t QueueDuration;
  // The library allocates and releases the records that these pointers point to. A pointer is null if its record is
  // missing in the JSON.
  HumanAttributesFull* HumanAttributes;
  struct HumanAttributesEx* HumanAttributesEx;
  FaceAttributesEx* FaceAttributes;
  uint8_t Reserved[96];
};
static_assert(sizeof(CrowdHumanObject) == 168);
void Map(Fields f, CrowdHumanObject& r);  // for reading only

}  // namespace Quorin
