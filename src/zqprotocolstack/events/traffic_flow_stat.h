// What a camera counted on each lane: vehicles of every kind, their speeds, gaps and queues.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/records/gps.h"

namespace Quorin {

struct VehicleTypeFlow {
  int32_t ShovelLoaderVehicles, PoultryVehicles, EscortVehicles, PumpTruckVehicles, CraneVehicles, BulldozerVehicles,
      ExcavatorVehicles, NoMannedConvertibleTricycleVehicles, MannedConvertibleTricycleVehicles, VanTricycleVehicles,
      BicycleVehicles, SchoolBusVehicles, TwocycleVehicles, NormalTankTrunkVehicles, SuctionSewageTruckVehicles,
      PowerLotVehicleVehicles, MachineshopTruckVehicles, TractorVehicles, FireEngineVehicles, WateringCarVehicles,
      AmbulanceVehicles, PoliceVehicles, TaxiVehicles, SlotTankCarVehicles, DregsCarVehicles,
      ConcreteMixerTruckVehicles, TrailerVehicles;
  uint8_t Reserved[256];
};
static_assert(sizeof(VehicleTypeFlow) == 364);

struct LaneFlowExtension {
  int32_t Type;  // from 1 normal to 6 dangerous goods
  uint32_t VehiclesMultiFlag;
  char MachineAddress[256], MachineName[256], VehiclesMulti[64];
  int32_t VehicleFlag;  // -1 when there was none, as the next
  int32_t HumanFlag;
  struct Occupation {
    double SpaceOccupyRatio;
    uint32_t ID;
    uint8_t Reserved[60];
  } SpaceOccupyRatioMulti[32];
  int32_t SpaceOccupyRatioMultiNum;
  uint32_t StatTypeEx, NonMotorLeftVehicles, NonMotorRightVehicles, NonMotorStraightVehicles;
  int32_t MultiSectionsFlowInfoNum;
  struct Section {
    uint32_t SectionID;
    int32_t FractureSurfaceID;
    double MeanSpeed;
    int32_t MotorVehicles;
    uint8_t Reserved[1020];
  } MultiSectionsFlowInfo[32];
  double FinalVehicleDist;
  int32_t DisplaceSpeed[8], DisplaceSpeedNum, DisplaceSpeedValueNum;
  float DisplaceSpeedValue[8];
  uint8_t Reserved[1024];
};
static_assert(sizeof(LaneFlowExtension) == 37304);

struct LaneFlow {
  int32_t Lane, State, Flow, Period;
  int32_t Driving;  // 1 towards the camera, 2 away
  char DrivingFrom[16], DrivingTo[16];
  uint8_t Reserved1[32];
  int32_t Vehicles;
  float AverageSpeed, AverageLength, TimeOccupyRatio, SpaceOccupyRatio, SpaceHeadway, TimeHeadway, Density;
  int32_t OverSpeedVehicles, UnderSpeedVehicles, LargeVehicles, MediumVehicles, SmallVehicles, MotoVehicles,
      LongVehicles, Volume, FlowRate, BackOfQueue, TravelTime, Delay;
  uint8_t Direction[16], DirectionNum;  // 1 left, 2 right, 3 straight on, 4 back
  uint8_t Reserved2[3];
  int32_t JamState;  // 1 clear, 2 jammed, 3 slowed
  int32_t PassengerCarVehicles, LargeTruckVehicles, MidTruckVehicles, SaloonCarVehicles, MicrobusVehicles,
      MicroTruckVehicles, TricycleVehicles, MotorcycleVehicles, PasserbyVehicles;
  int32_t Rank;  // 1 rapid, 2 trunk, 3 secondary trunk, 4 branch
  int32_t DetailState;
  Bool Occupyheadcoil, OccupyTailcoil, Statistics;
  int32_t LeftVehicles, RightVehicles, StraightVehicles, UTurnVehicles;
  Point16 QueueEnd;
  double BackOfQueueEx;
  int32_t PeriodByMili, BusVehicles, MPVVehicles, MidPassengerCarVehicles, MiniCarriageVehicles, OilTankTruckVehicles,
      PickupVehicles, SUVVehicles, SuvMpvVehicles, TankCarVehicles, UnknownVehicles, CustomFlowAttribute,
      RoadFreeLength, OverflowState, QueueVehicleNum;
  uint8_t Reserved3[516];
  uint32_t TotalStopNum, TotalDelayTime, TotalNum;
  float AverageStopNum, AverageDelayTime, FlowSaturationRatio, MaxQueueLen, QueueStartingPoint, QueueFinishingPoint;
  char SpaceOccupyNum[64];
  uint8_t Reserved4[4];
  VehicleTypeFlow* pstuVehicleTypeFlow;  // owned, as is the next; null when there was none
  LaneFlowExtension* Extension;
  uint8_t Reserved5[72];
};
static_assert(sizeof(LaneFlow) == 1040);

struct DEV_EVENT_TRAFFIC_FLOW_STAT_INFO {
  int32_t Channel;
  char Name[128];
  uint32_t RuleID;
  uint8_t Reserved1[4];
  uint32_t PTS;
  DateTimeEx UTC;
  int32_t EventID, Sequence, FlowStatesNum;
  LaneFlow FlowStates[8];
  int32_t Class;
  uint8_t Reserved2[128];
  int32_t StopVehiclenum, DetectionAreaVehicleNum;
  GpsPoint GPS;
  uint8_t Reserved3[844];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_FLOW_STAT_INFO) == 9536);

}  // namespace Quorin
