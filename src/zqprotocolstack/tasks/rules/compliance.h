// Settings of analysis rules: which attributes of people, vehicles and boats the device reports.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

template <int Capacity> struct AttributeFilter {
  int32_t Enable;  // 0 off, 1 on; any other number is written as on, but without ShowList
  int32_t ShowListNum, ShowList[Capacity];
  uint8_t Reserved[256];
};

struct NET_AGE_DESC {
  int32_t Name;  // 1 child, 2 adult, 3 elderly
  uint32_t Range[2];
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_AGE_DESC) == 268);

struct NET_HUMAN_COMPLIANT_FORMAT {
  struct {
    int32_t Enable, ShowListNum, ShowList[16];
    NET_AGE_DESC* Desc;  // the caller's array, with `ShowListNum` elements
    uint8_t Reserved[256];
  } Age;                        // ShowList: 1 child, 2 adult, 3 elderly
  AttributeFilter<2> Sex;       // 1 male, 2 female
  AttributeFilter<32> Emotion;  // codes of EmotionNames
  struct {
    int32_t Enable, ShowListNum, ShowList[16];
    Bool HasGlasses;
    uint8_t Reserved[256];
  } Glasses;
  AttributeFilter<2> Mask, Beard;            // Beard: 1 without, 2 with a beard
  AttributeFilter<16> CoatType;              // 1 long sleeve, 2 short sleeve
  AttributeFilter<32> CoatColor;             // codes of HumanColorNames
  AttributeFilter<16> TrousersType;          // 1 short pants, 2 pants, 3 skirt
  AttributeFilter<32> TrousersColor;         // codes of HumanColorNames
  AttributeFilter<16> HasBag;                // 1 bag, 2 carrier bag, 3 shoulder bag, 4 none
  AttributeFilter<2> HasUmbrella, RainCoat;  // HasUmbrella: 1 with, 2 without; RainCoat: 1 yes, 2 no
  AttributeFilter<16> HasHat;                // 1 with a hat, 2 with a helmet, 3 without
  struct {
    int32_t Enable;
    Bool HasHelmet;
    int32_t ShowListNum, ShowList[32];
    uint8_t Reserved[256];
  } Helmet;                 // ShowList: codes of HumanColorNames
  AttributeFilter<2> Vest;  // numbers; -1 marks an unused element
  // HairStyle: 1 long, 2 short, 3 ponytail, 4 updo, 5 covered; Angle: 1 front, 2 side, 3 rear
  AttributeFilter<16> HairStyle, Angle;
  AttributeFilter<2> HoldBaby;  // 1 holds a baby, 2 doesn't
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_HUMAN_COMPLIANT_FORMAT) == 7136);

inline constexpr Names CompliantVehicleNames =
    ",PassengerCar,LargeTrunk,MidTruck,MidPassengerCar,SaloonCar,Microbus,MicroTruck,SUV,SUVMPV,MPVPickup,"
    "MiniCarriage,TankCar,ConcreteMixerTruck,SuctionSewageTruck,NormalTankTrunk,Tractor,MachineshopTruck,DregsCar,"
    "Police,Ambulance,FireEngine,WateringCar,Taxi,PowerLotVehicle,SchoolBus,Bus,Escort,Other";

inline constexpr Names CompliantPlateColorNames =
    ",Blue,Yellow,White,Black,YellowbottomBlackText,BluebottomWhiteText,BlackBottomWhiteText,ShadowGreen,YellowGreen";

struct NET_VEHICLE_COMPLIANT_FORMAT {
  AttributeFilter<32> VehicleColor;  // codes of ObjectColorNames
  AttributeFilter<256> Brand;
  AttributeFilter<64> VehicleType;       // codes of CompliantVehicleNames
  AttributeFilter<16> PlateColor;        // codes of CompliantPlateColorNames
  AttributeFilter<2> Calling, SafeBelt;  // Calling: 1 is calling, 2 isn't; SafeBelt: 1 with, 2 without a belt
  AttributeFilter<16> Attachment;  // 1 furniture, 2 pendant, 3 tissue box, 4 perfume box, 5 danger, 6 none, 7 card
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_VEHICLE_COMPLIANT_FORMAT) == 4424);

inline constexpr Names CompliantNonMotorNames =
    ",Bicycle,VanTricycle,Motorbike,MannedConvertibleTricycle,NoMannedConvertibleTricycle";

struct NET_NON_MOTOR_COMPLIANT_FORMAT {
  AttributeFilter<32> NonMotorColor;  // codes of ObjectColorNames
  struct {
    int32_t Enable;
    uint32_t Number;
    uint8_t Reserved[256];
  } NumOfCycling;
  AttributeFilter<32> Category;  // codes of CompliantNonMotorNames
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_NON_MOTOR_COMPLIANT_FORMAT) == 2072);

struct NET_BOAT_COMPLIANT_FORMAT {
  AttributeFilter<64> BoatType;  // 1 sand mining ship
};

struct NET_COMPLIANT_FORMAT {
  ExactGiven HasHuman;
  NET_HUMAN_COMPLIANT_FORMAT Human;
  ExactGiven HasVehicle;
  NET_VEHICLE_COMPLIANT_FORMAT Vehicle;
  ExactGiven HasNonMotor;
  NET_NON_MOTOR_COMPLIANT_FORMAT NonMotor;
  NET_BOAT_COMPLIANT_FORMAT Boat;
};

struct NET_COMPLIANT_INFO {
  uint32_t CompliantType;
  int32_t CompliantEnable;  // CompliantFormat is only written if this is 1
  NET_COMPLIANT_FORMAT CompliantFormat;
  uint8_t Reserved[3072];
};
static_assert(sizeof(NET_COMPLIANT_INFO) == 17248);
void Map(Fields f, NET_COMPLIANT_INFO& r);  // for writing only

}  // namespace Quorin
