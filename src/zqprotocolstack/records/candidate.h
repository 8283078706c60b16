// What a device finds when it compares an object, such as a face or a vehicle, with its databases. VehicleAttributes
// also describes detected vehicles.
#pragma once
#include "zqprotocolstack/records/human.h"
#include "zqprotocolstack/records/person.h"

namespace Quorin {

struct NonMotorAttributes {
  char UID[64];
  Rect BoundingBox;
  uint32_t Helmet;
  char CapColor[16], Category[32], Color[16];
  uint32_t Basket, Storagebox, NumOfCycling;
  AttributeImage Image;
};
void Map(Fields f, NonMotorAttributes& r);  // for reading only

struct VehicleAttributes {
  char UID[64];
  Rect BoundingBox;
  char PlateNumber[32], PlateType[32], PlateColor[32], VehicleColor[32], Category[32], SpecialCar[32], VehicleSign[64];
  uint32_t SubBrand, BrandYear, FurnitureCount, PendantCount, AnnualInspectionCount;
  int32_t AnnualInspectionShape;
  int32_t SunShade, SlaveSeatSunShade;  // 1 with, 2 without
  int32_t CardCount;
  int32_t SafeBelt;  // 1 with, 2 without
  int32_t Calling, PlayPhone, Smoking, SlaveSeatPeople;
  int32_t SlaveSeatSafeBelt;  // 1 with, 2 without
  int32_t HoldBaby, Sunroof, LuggageRack, VehicleCollision, VehiclePrint, BackupTire, Trunk, PlateAttribute, MuskHide;
  AttributeImage Image;
  uint8_t Reserved1[256];
  int32_t PressParkingStatus;
  uint8_t Reserved2[256];
};
static_assert(sizeof(VehicleAttributes) == 1220);
void Map(Fields f, VehicleAttributes& r);

struct FaceCandidate {
  FaceDbPersonInfoBasic stPersonInfo;
  uint8_t bySimilarity, byRange;
  DateTime stTime;
  char szAddress[260];
  Bool bIsHit;
  ImageInfoShortPath stuSceneImage;
  uint8_t Reserved[8];
  int32_t nChannelID;
  char szChannelString[32];
};
static_assert(sizeof(FaceCandidate) == 2664);
void Map(Fields f, FaceCandidate& r);  // for reading only

struct FaceCandidateEx {
  FaceDbPersonInfo stPersonInfo;
  uint8_t bySimilarity, byRange;
  DateTime stTime;
  char szAddress[260];
  Bool bIsHit;
  ImageInfoShortPath stuSceneImage;
  uint8_t Reserved1[8];
  int32_t nChannelID;
  char szSceneImagePath[256];  // like stuSceneImage.FilePath, but with room for a longer path
  HumanAttributes stuHumanAttributes;
  uint8_t Reserved2[192];
  char szChannelString[32];
  DateTime stuTimeRealUTC;
  Given32 bRealUTC;
  int32_t nTaskID;
  uint8_t Reserved3[72];
};
static_assert(sizeof(FaceCandidateEx) == 6376);
void Map(Fields f, FaceCandidateEx& r);  // for reading only

struct NonMotorCandidate {
  FaceCandidateEx Face;
  int32_t Similarity2, TaskID;
  NonMotorAttributes NonMotor;
  uint8_t Reserved1[512];
  VehicleAttributes TrafficCar;
  uint8_t Reserved2[260];
};
static_assert(sizeof(NonMotorCandidate) == 8808);
void Map(Fields f, NonMotorCandidate& r);  // for reading only

}  // namespace Quorin
