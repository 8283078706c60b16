// Which attributes of people, vehicles and boats a device is to tell.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

template <int Room> struct AttributeFilter {
  int32_t Enable;  // 1: only these
  int32_t ShowListNum, ShowList[Room];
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
    NET_AGE_DESC* Desc;  // the caller's: one for each age listed
    uint8_t Reserved[256];
  } Age;
  AttributeFilter<2> Sex;
  AttributeFilter<32> Emotion;
  struct {
    int32_t Enable, ShowListNum, ShowList[16];
    Bool HasGlasses;
    uint8_t Reserved[256];
  } Glasses;
  AttributeFilter<2> Mask, Beard;
  AttributeFilter<16> CoatType;
  AttributeFilter<32> CoatColor;
  AttributeFilter<16> TrousersType;
  AttributeFilter<32> TrousersColor;
  AttributeFilter<16> HasBag;
  AttributeFilter<2> HasUmbrella, RainCoat;
  AttributeFilter<16> HasHat;
  struct {
    int32_t Enable;
    Bool HasHelmet;
    int32_t ShowListNum, ShowList[32];
    uint8_t Reserved[256];
  } Helmet;
  AttributeFilter<2> Vest;
  AttributeFilter<16> HairStyle, Angle;
  AttributeFilter<2> HoldBaby;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_HUMAN_COMPLIANT_FORMAT) == 7136);

struct NET_VEHICLE_COMPLIANT_FORMAT {
  AttributeFilter<32> VehicleColor;
  AttributeFilter<256> Brand;
  AttributeFilter<64> VehicleType;
  AttributeFilter<16> PlateColor;
  AttributeFilter<2> Calling, SafeBelt;
  AttributeFilter<16> Attachment;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_VEHICLE_COMPLIANT_FORMAT) == 4424);

struct NET_NON_MOTOR_COMPLIANT_FORMAT {
  AttributeFilter<32> NonMotorColor;
  struct {
    int32_t Enable;
    uint32_t Number;
    uint8_t Reserved[256];
  } NumOfCycling;
  AttributeFilter<32> Category;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_NON_MOTOR_COMPLIANT_FORMAT) == 2072);

struct NET_BOAT_COMPLIANT_FORMAT {
  AttributeFilter<64> BoatType;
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
  int32_t CompliantEnable;  // 1 sends the format, too
  NET_COMPLIANT_FORMAT CompliantFormat;
  uint8_t Reserved[3072];
};
static_assert(sizeof(NET_COMPLIANT_INFO) == 17248);
void Map(Fields f, NET_COMPLIANT_INFO& r);  // only writes

}  // namespace Quorin
