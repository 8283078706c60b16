// Filters by the size and type of objects, for analysis rules and detection modules. Also the names of vehicle types
// and of the positions that trigger a rule.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct CalibrateBox {
  int32_t nCenterX, nCenterY;
  float fRatio;
};
static_assert(sizeof(CalibrateBox) == 12);
bool Map(Fields f, CalibrateBox& r);

struct SizeFilter {
  int32_t nCalibrateBoxCount;
  CalibrateBox stuCalibrateBoxs[10];
  Given bMeasureModePresent;
  uint8_t byMeasureMode;  // 0 pixels, 1 metres, 2 calibrated pixels
  Given bTypePresent;
  uint8_t byType;        // 0 by length, 1 by area, 2 by width and height, 3 by ratio
  uint8_t bIntegerSize;  // 1 writes widths and heights as integers; 0 after reading
  uint8_t byReserved;
  Given bMinSizePresent, bMaxSizePresent;
  float stuMinSize[2], stuMaxSize[2];  // width and height
  Given bByAreaPresent, bMinAreaPresent, bMaxAreaPresent, bMinAreaSizePresent, bMaxAreaSizePresent;
  Bool8 bByArea;
  float fMinArea, fMaxArea, stuMinAreaSize[2], stuMaxAreaSize[2];
  Given bByRatioPresent, bMinRatioPresent, bMaxRatioPresent, bMinRatioSizePresent, bMaxRatioSizePresent;
  Bool8 bByRatio;
  double dMinRatio, dMaxRatio;
  float stuMinRatioSize[2], stuMaxRatioSize[2];
  int32_t nAreaCalibrateBoxCount;
  CalibrateBox stuAreaCalibrateBoxs[10];
  int32_t nRatioCalibrateBoxCount;
  CalibrateBox stuRatioCalibrateBoxs[10];
  Given bBySizePresent;
  Bool8 bBySize;
};
static_assert(sizeof(SizeFilter) == 480);
void Map(Fields f, SizeFilter& r);

struct NET_SIZE_FILTER_INFO {  // the size filter of analysis tasks
  int32_t nCalibrateBoxCount;
  CalibrateBox stuCalibrateBoxs[10];
  Given bMeasureModePresent;
  uint8_t byMeasureMode;  // 0 pixels, 1 metres, 2 calibrated pixels
  Given bTypePresent;
  uint8_t byType;  // 0 by length, 1 by area, 2 by width and height, 3 by ratio
  Given bMinSizePresent, bMaxSizePresent, bByAreaPresent, bMinAreaPresent, bMaxAreaPresent, bMinAreaSizePresent,
      bMaxAreaSizePresent;
  Bool8 bByArea;
  float stuMinSize[2], stuMaxSize[2], fMinArea, fMaxArea, stuMinAreaSize[2], stuMaxAreaSize[2];
  Given bByRatioPresent, bMinRatioPresent, bMaxRatioPresent, bMinRatioSizePresent, bMaxRatioSizePresent;
  Bool8 bByRatio;
  double dMinRatio, dMaxRatio;
  float stuMinRatioSize[2], stuMaxRatioSize[2];
  int32_t nAreaCalibrateBoxCount;
  CalibrateBox stuAreaCalibrateBoxs[10];
  int32_t nRatioCalibrateBoxCount;
  CalibrateBox stuRatioCalibrateBoxs[10];
  Given bBySizePresent;
  Bool8 bBySize;
  uint8_t bIntegerSize;  // 1 writes widths and heights as integers
  uint8_t byReserved[517];
};
static_assert(sizeof(NET_SIZE_FILTER_INFO) == 984);
void Map(Fields f, NET_SIZE_FILTER_INFO& r);

// Names in the length filters of detection modules (AnalyseModule). Unlike in SizeFilter, the codes begin with 1.
inline constexpr Names LengthFilterMeasureModeNames = ",Pixel,Metric", LengthFilterTypeNames = ",ByHeight";

struct ObjectFilterRecord {
  uint32_t TypeNum;
  int32_t Type[16];  // 1 humans, 2 vehicles
  uint8_t Reserved[1024];
};
static_assert(sizeof(ObjectFilterRecord) == 1092);
void Map(Fields f, ObjectFilterRecord& r);

// The parts of an object that can trigger a rule: points of its bounding box, and the foreground.
inline constexpr Names TriggerPositionNames =
    "Center,LeftCenter,TopCenter,RightCenter,BottomCenter,ForeGround,TopLeftVertex,TopRightVertex,BottomLeftVertex,"
    "BottomRightVertex";
template <size_t N> void MapTriggerPosition(Fields config, uint8_t (&codes)[N], int32_t& count) {
  config.orNull("TriggerPosition", codes, count, AnyCase(TriggerPositionNames).omitUnnamed().skipNulls());
}

// The vehicle types of detection modules. Two codes, 20 and 54, have the name "Tractor".
inline constexpr Names ModuleVehicleTypeNames =
    ",Motor,Non-Motor,Bus,Bicycle,Motorcycle,UnlicensedMotor,LargeCar,MicroCar,EmbassyCar,MarginalCar,AreaoutCar,"
    "ForeignCar,DualTriWheelMotorcycle,LightMotorcycle,EmbassyMotorcycle,MarginalMotorcycle,AreaoutMotorcycle,"
    "ForeignMotorcycle,FarmTransmitCar,Tractor,Trailer,CoachCar,CoachMotorcycle,TrialCar,TrialMotorcycle,"
    "TemporaryEntryCar,TemporaryEntryMotorcycle,TemporarySteerCar,PassengerCar,LargeTruck,MidTruck,SaloonCar,"
    "Microbus,MicroTruck,Tricycle,Passerby,OilTankTruck,TankCar,SUV,MPV,Normal,Yellow,DoubleYellow,Police,Armed,"
    "Military,DoubleMilitary,SAR,Trainning,Personal,Agri,Embassy,Moto,Tractor,OfficialCar,PersonalCar,WarCar,Other,"
    "Civilaviation,Black,PureNewEnergyMicroCar,MixedNewEnergyMicroCar,PureNewEnergyLargeCar,MixedNewEnergyLargeCar";
// Maps a code of ModuleVehicleTypeNames. "Tractor" reads as 54.
void MapVehicleType(Fields f, int32_t& code);

// The vehicle types of rules and of some other records.
inline constexpr Names VehicleTypeNameTable =
    ",Unknown,Motor,Bus,UnlicensedMotor,LargeCar,MicroCar,EmbassyCar,MarginalCar,AreaoutCar,ForeignCar,FarmTransmitCar,"
    "Tractor,Trailer,CoachCar,TrialCar,TemporaryEntryCar,TemporaryEntryMotorcycle,TemporarySteerCar,LargeTruck,"
    "MidTruck,MicroTruck,Microbus,SaloonCar,Carriage,MiniCarriage,SUV-MPV,SUV,MPV,PassengerCar,MotorBus,"
    "MidPassengerCar,MiniBus,Pickup,OilTankTruck,TankCar,SlotTankCar,DregsCar,ConcreteMixerTruck,Taxi,Police,Ambulance,"
    "General,WateringCar,FireEngine,MachineshopTruck,PowerLotVehicle,SuctionSewageTruck,NormalTankTrunk,SchoolBus,"
    "Excavator,Bulldozer,Crane,PumpTruck,Forklift,Electricbike,Non-Motor,Escort";

}  // namespace Quorin
