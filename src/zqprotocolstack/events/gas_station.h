// A vehicle at a filling station, what it took, and the registered ones that it resembles.
#pragma once
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/events/traffic_car.h"
#include "zqprotocolstack/events/vehicle_recognition.h"

namespace Quorin {

struct GasStationVehicle {
  int32_t Action;  // 1 appears, 2 disappears, 3 stays
  uint32_t ObjectID, ImageOffset, ImageLength;
  // Counts towards the checked size, so it can't be dropped without making up its bytes elsewhere.
  uint8_t Reserved1[4];
  Color MainColor;
  int32_t Category;  // of VehicleTypeNameTable
  uint32_t FrameSequence, CarLogoIndex, SubBrand, BrandYear, Confidence;
  Rect BoundingBox;
  char Text[128];
  uint32_t Speed;
  int32_t Direction;
  char RegionName[64];
  uint8_t Reserved2[448];
};
static_assert(sizeof(GasStationVehicle) == 724);

struct GasStationPlate {
  uint32_t ObjectID, RelativeID, ImageOffset, ImageLength;
  uint8_t Reserved1[4];
  int32_t Category, Color;  // of PlateTypeNames and PlateColorNames
  uint32_t Confidence;
  char Country[3];
  uint8_t Reserved2;
  char Text[128];
  uint8_t Reserved3[512];
};
// The members add up without padding: 36 bytes up to and including Reserved2, 128 for Text and 512
// for Reserved3 make 676.
static_assert(sizeof(GasStationPlate) == 676);

struct DEV_EVENT_GAS_STATION_VEHICLE_DETECTION_INFO : SceneEventHead {
  uint32_t RuleID;
  int32_t Class;
  GasStationVehicle Vehicle;
  GasStationPlate Plate;
  Bool IsGlobalScene;
  // Read only when IsGlobalScene is set, so check that flag first.
  uint32_t GlobalSceneOffset, GlobalSceneLength;
  uint8_t Reserved1[4];
  int32_t CarCandidateNum;
  // The member has the same name as its type, so struct is written out to keep the two apart.
  // CarCandidateNum is filled along with these 50 places.
  struct CarCandidate CarCandidate[50];
  struct {
    uint32_t FuelingStartTime, FuelingEndTime, Money, Litre;
    char OilType[8];
    uint8_t Reserved[132];
  } FuelDispenser;
  TrafficCarInfo TrafficCar;
  char OilGunColor[32];
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved2[828];
};
static_assert(sizeof(DEV_EVENT_GAS_STATION_VEHICLE_DETECTION_INFO) == 101992);

}  // namespace Quorin
