// Parcels at a security check: the waybill, and what the X-ray machine saw inside.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/points.h"

namespace Quorin {

inline constexpr Names XRayObjectTypeNames =
    "Unknow,Knife,BottleLiquid,Gun,Umbrella,Phone,Notebook,Powerbank,Shoes,Rod,Metal,Explosive,ContainerSpray,"
    "ExplosiveFireworks,Lighter,Stick,Brassknuckle,Handcuffs,Ivory,Book,CD,Hammers,Pliers,Axe,Screwdriver,Wrench,"
    "Electricshockstick,Thermos,GlassBottles,PlasticBottle,IgnitionOil,NailPolish,BluntInstrument,Scissors,Electronic,"
    "Pistol,FoldingKnife,SharpKnife,KitchenKnife,UtilityKnife,Fireworks,Firecracker,Powder,ImpenetrableMaterials,"
    "Cigarette,Battery,GunParts,Match,GunGrip,GunMagazine,GunSleeve,GunBarrel,Bullet,Grenade,CeramicSheet,GlassSheet,"
    "IpadBase,SlingShot,Drug,ExplosivePackage,CellBattery,LeadBattery,MetalLighter,CosmeticBottle,ContainerCan,"
    "AirBottle,SquareKnife,WalkieTalkie,Router,Microphone,UnmannedAerialVehicle,ElectricalRelay,Detonator,"
    "BlastingFuse,ExplosiveFluid,NailGun,Nail,DryBattery,LithiumBattery,Saw,TableKnife,PlasticCutter,Bolt,CrossBow,"
    "Shaver,ElectricToothbrush,OilDrum,SafeLiquid,SuspectedLiquid,DangerousLiquid,BulletproofVest,ControlledKnife,"
    "BoxedBeverage,BoxedBeverage,BaggedBeverage,GlassGlue,ToiletWater,WineBottle";

struct WaybillCardImage {
  int32_t Type;  // -1 if missing
  int32_t Offset, Length;
  uint8_t Reserved[244];
};

struct WaybillIdCard {
  char Number[32];
  int32_t Gender;  // -1 if missing
  int32_t ImageNum;
  WaybillCardImage Image[8];
  char Name[32], Nation[32], BirthDate[32], Address[256];
  uint8_t Reserved[260];
};
static_assert(sizeof(WaybillIdCard) == 2700);

struct WaybillImage {
  int32_t Type;  // -1 if missing
  int32_t Offset, Length, Quantity;
  char Agent[32], GoodsName[32], GoodsType[32], FlightNumber[32], Departure[32], Arrival[32], FlightDate[32];
  float Weight;
  uint8_t Reserved[260];
};
static_assert(sizeof(WaybillImage) == 504);

struct WaybillInfo {
  char Number[256];
  int32_t IDCardInfoNum;
  WaybillIdCard IDCardInfo[16];
  int32_t ImageInfoNum;
  WaybillImage ImageInfo[16];
  uint8_t Reserved[1024];
};
static_assert(sizeof(WaybillInfo) == 52552);
void Map(Fields f, WaybillInfo& r);

struct XRayObjectItem {
  int32_t Grade;  // 0 to 2; -1 any other or missing
  int32_t Type;   // code of XRayObjectTypeNames; 0 if only TypeText names the type
  uint32_t Similarity;
  Rect BoundingBox;
  char TypeText[32];
  uint32_t CommonObjectType;
  uint32_t CommonGrade;  // the number in the JSON plus 1; 0 if missing
  uint8_t Reserved[68];
};
static_assert(sizeof(XRayObjectItem) == 136);
void Map(Fields f, XRayObjectItem& r);

struct XRayPicture {
  int32_t Offset, Length;
  uint8_t Reserved[8];
};

struct XRayPackageInfo {
  char PackageTag[32];
  // MainViewInside and SlaveViewInside have the first 32 objects, AllMainViewInside and AllSlaveViewInside all of them.
  int32_t MainViewInsideNum;
  XRayObjectItem MainViewInside[32];
  int32_t SlaveViewInsideNum;
  XRayObjectItem SlaveViewInside[32];
  int32_t ImageInfoNum;
  XRayPicture ImageInfo[32];
  uint8_t Reserved1[12];
  char InspectorID[32];
  int32_t MainViewTotal, SlaveViewTotal;  // the counts of AllMainViewInside and AllSlaveViewInside
  XRayObjectItem *AllMainViewInside, *AllSlaveViewInside;
  // If this flag isn't 0, AllMainViewInside and AllSlaveViewInside are written, not MainViewInside and SlaveViewInside.
  int32_t UseLists;
  uint8_t Reserved2[452];
};
static_assert(sizeof(XRayPackageInfo) == 9784);
void Map(Fields f, XRayPackageInfo& r);

}  // namespace Quorin
