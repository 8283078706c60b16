// Events about filling stations, gas clouds, gas tanks, oxygen cylinders, leaks, and people who touch an electrostatic
// ball.
#pragma once
#include "zqprotocolstack/events/vehicles/recognition.h"
#include "zqprotocolstack/records/breeding.h"

namespace Quorin {

// The position of the picture is kept in the Image members of the record itself, since there is no
// object or scene image to hold it.
struct DEV_EVENT_TRAFFIC_FCC_INFO {
  EventCommonInfo Common;  // Common.TriggerID is set
  int32_t Num, Litre;
  // Grade of the fuel: 1 "98#", 2 "97#", 3 "95#", 4 "93#", 5 "90#", 6 "10#", 7 "5#", 8 "0#", 9 "-10#", 10 "-20#",
  // 11 "-35#", 12 "-50#".
  int32_t Type;
  int32_t Money;
  char Text[16], Time[32];
  uint32_t ImageOffset, ImageLength;
  uint16_t ImageWidth, ImageHeight;
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_FCC_INFO) == 1288);

struct GasStationVehicle {
  int32_t Action;  // 1 appears, 2 disappears, 3 stays
  uint32_t ObjectID, ImageOffset, ImageLength;
  // Four named bytes between ImageLength and MainColor. Removing them would shift the members from
  // MainColor on.
  uint8_t Reserved1[4];
  Color MainColor;
  int32_t Category;  // code of VehicleTypeNameTable
  uint32_t FrameSequence, CarLogoIndex, SubBrand, BrandYear, Confidence;
  Rect BoundingBox;
  char Text[128];
  uint32_t Speed;
  int32_t Direction;
  char RegionName[64];
  uint8_t Reserved2[448];
};
static_assert(sizeof(GasStationVehicle) == 724);

// The members add up to 16 + 4 + 8 + 4 + 3 + 1 + 128 + 512 = 676 bytes.
struct GasStationPlate {
  uint32_t ObjectID, RelativeID, ImageOffset, ImageLength;
  uint8_t Reserved1[4];
  // Color is a number here, while MainColor in GasStationVehicle has the type Color.
  int32_t Category, Color;  // codes of PlateTypeNames and PlateColorNames
  uint32_t Confidence;
  char Country[3];
  // Fills the 3 bytes of Country up to 4, so that Text starts at offset 36. Without it Text would
  // start at 35, and the size check would still pass, because 675 bytes are rounded up to 676 for
  // the 4-byte members.
  uint8_t Reserved2;
  char Text[128];
  uint8_t Reserved3[512];
};
static_assert(sizeof(GasStationPlate) == 676);

struct DEV_EVENT_GAS_STATION_VEHICLE_DETECTION_INFO : PlainEventHead {
  uint32_t RuleID;
  int32_t Class;
  GasStationVehicle Vehicle;
  GasStationPlate Plate;
  Bool IsGlobalScene;
  // Read from the JSON only if IsGlobalScene is true, so test that flag before using the two
  // values.
  uint32_t GlobalSceneOffset, GlobalSceneLength;
  uint8_t Reserved1[4];
  int32_t CarCandidateNum;
  // The member has the same name as its type. The keyword struct makes clear that the first name
  // is the type, which the member hides inside the record.
  struct CarCandidate CarCandidate[50];
  // The type has no name, so it can be reached only through this member. It takes 16 + 8 + 132 =
  // 156 bytes.
  struct {
    uint32_t FuelingStartTime, FuelingEndTime, Money, Litre;
    char OilType[8];
    uint8_t Reserved[132];
  } FuelDispenser;
  TrafficCarInfo TrafficCar;
  char OilGunColor[32];
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved2[828];
};
static_assert(sizeof(DEV_EVENT_GAS_STATION_VEHICLE_DETECTION_INFO) == 101992);

// Each of the three point arrays has room for 20 points and is followed by its own count, so the
// region and the two lines can differ in length.
struct DEV_EVENT_TOUCH_ELECTROSTATIC_BALL_INFO {
  EventCommonInfo Common;
  int32_t Action;
  ZQ_MSG_OBJECT Object;
  ImageRefIndexed SceneImage;
  uint8_t Reserved1[52];
  Point16 DetectRegion[20];
  int32_t DetectRegionNum;
  Point16 UpstairsLine[20];
  int32_t UpstairsLineNum;
  Point16 DownstairsLine[20];
  int32_t DownstairsLineNum;
  uint8_t Reserved2[1028];
};
static_assert(sizeof(DEV_EVENT_TOUCH_ELECTROSTATIC_BALL_INFO) == 2280);

struct DEV_EVENT_OXYGEN_CYLINDER_DETECTION_INFO {
  EventCommonInfo Common;
  int32_t Action;
  ZQ_MSG_OBJECT Object;
  ImageRefIndexed SceneImage;
  uint8_t Reserved[1076];
};
static_assert(sizeof(DEV_EVENT_OXYGEN_CYLINDER_DETECTION_INFO) == 2024);

struct DEV_EVENT_LEAKAGE_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  uint32_t UTCMS;
  // The members so far end at 8 + 128 + 16 + 4 = 156. These bytes bring PTS to offset 160, a
  // multiple of 8, and name the gap that alignment would leave there anyway.
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID, ObjectsNum;
  VideoObjectFull Objects[128];
  float Ratio;
  SCENE_IMAGE_INFO_EX SceneImage;
  // The pictures are stored in place, with room for 32, and ImageNum tells how many are filled.
  // Other records of this header have pointers for their pictures instead.
  NET_EVENT_PIC_INFO Image[32];
  int32_t ImageNum;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_LEAKAGE_DETECTION_INFO) == 371696);

struct DEV_EVENT_GAS_TANK_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128], Class[128];
  int32_t RuleID, GroupID, CountInGroup, IndexInGroup;
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved1[4];
  uint32_t UTCMS;
  int32_t EventID;
  VideoObjectFull Object;        // the first element of Objects if "Object" is missing
  VideoObjectFull Objects[100];  // a single copy of Object if only "Objects" is missing
  // Can be 0 although Object has been assigned: if the JSON has neither form, Object is still
  // copied from Objects[0]. Test the count before relying on either.
  int32_t ObjectsNum, DetectRegionNum;
  Point16 DetectRegion[20];
  uint32_t Count;
  int32_t Level;  // the number in the JSON (0 to 2), otherwise -1
  uint32_t PresetID;
  char PresetName[64];
  GpsInfo GPS;
  ImageRefIndexed SceneImage;
  uint8_t Reserved2[1076];
};
static_assert(sizeof(DEV_EVENT_GAS_TANK_DETECTION_INFO) == 287192);

// GroupID has 64 bits here and 32 bits in the other records of this header that have it, so shared
// code must not narrow it. The objects are of type BreedObjectInfo, not VideoObjectFull.
struct DEV_EVENT_REFUELING_GUN_PERSON_INFO : EventHead {
  char Name[128], Class[16];
  int64_t GroupID;
  int32_t CountInGroup, IndexInGroup;
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  SCENE_IMAGE_INFO_EX SceneImage;
  BreedObjectInfo Objects[8];
  int32_t ObjectsNum, DetectRegionNum;
  PointU16 DetectRegion[20];
  char UserName[32];
  uint32_t PresetID;
  int32_t Type, Sex, AgeSeg;
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_REFUELING_GUN_PERSON_INFO) == 17952);

// Has both Object and Objects like DEV_EVENT_GAS_TANK_DETECTION_INFO, but its Map function in
// gas.cpp does not copy one to the other. A reader should not expect Object to repeat the first
// element.
struct DEV_EVENT_GAS_CLOUD_DETECTION_INFO : EventHeaderBlock {
  int32_t EventID;
  char Name[128], Class[32];
  int32_t CountInGroup, IndexInGroup;
  double PTS;
  int32_t GroupID, DetectRegionNum;
  PointU16 DetectRegion[20];
  VideoObjectFull Object;
  uint32_t PresetID;
  int32_t ObjectsNum;
  VideoObjectFull Objects[100];
  char UserName[32];
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_GAS_CLOUD_DETECTION_INFO) == 287264);

}  // namespace Quorin
