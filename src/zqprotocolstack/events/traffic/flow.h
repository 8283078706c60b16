// Events about the amount of traffic: counts, speeds, queues, jams, idle roads, and too many vehicles on a lane or in
// an area.
#pragma once
#include "zqprotocolstack/events/traffic_event.h"
#include "zqprotocolstack/records/parking.h"

namespace Quorin {

struct DEV_EVENT_TRAFFICJAM_INFO {
  EventCommonInfo Common;
  int32_t Lane;
  EventFileInfo FileInfo;
  uint8_t Action, JamLenght;
  uint8_t Reserved1;
  uint8_t PictureIndex;
  DateTimeEx StartJaming;  // in UTC
  int32_t Sequence, AlarmInterval;
  uint32_t Flags;
  PictureSize Resolution;
  int32_t JamRealLength;
  char EventLongID[52];
  uint8_t Reserved2[80];
  Given32 HasJamRegionFlag;
  uint32_t JamRegionFlag;
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved3[4];
  SCENE_IMAGE_INFO_EX* SceneImage;
  VideoObjectFull* FullVehicle;  // null if missing
  GpsPoint GPS;
  uint8_t Reserved4[800];
  TrafficCarInfo TrafficCar;
  EVENT_COMM_INFO CommInfo;
  Bool HasRealUTC;
  uint8_t Reserved5[4];
  DateTimeEx RealUTC;
  uint8_t Reserved6[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFICJAM_INFO) == 7216);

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
  int32_t Type;  // 1 normal, 2 vehicles without a motor, 3 light vehicles, 4 buses, 5 emergencies, 6 dangerous goods
  uint32_t VehiclesMultiFlag;
  char MachineAddress[256], MachineName[256], VehiclesMulti[64];
  int32_t VehicleFlag;  // -1 if missing
  int32_t HumanFlag;    // -1 if missing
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
  int32_t Driving;  // 1 approaches, 2 leaves
  char DrivingFrom[16], DrivingTo[16];
  uint8_t Reserved1[32];
  int32_t Vehicles;
  float AverageSpeed, AverageLength, TimeOccupyRatio, SpaceOccupyRatio, SpaceHeadway, TimeHeadway, Density;
  int32_t OverSpeedVehicles, UnderSpeedVehicles, LargeVehicles, MediumVehicles, SmallVehicles, MotoVehicles,
      LongVehicles, Volume, FlowRate, BackOfQueue, TravelTime, Delay;
  uint8_t Direction[16], DirectionNum;  // Direction: 1 left, 2 right, 3 straight on, 4 U-turn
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
      PickupVehicles, SUVVehicles, SuvMpvVehicles, TankCarVehicles, UnknownVehicles;
  int32_t CustomFlowAttribute;  // the number in the JSON (0 to 2), otherwise 0
  int32_t RoadFreeLength;
  int32_t OverflowState;  // the number in the JSON plus 1; 0 if missing
  int32_t QueueVehicleNum;
  uint8_t Reserved3[516];
  uint32_t TotalStopNum, TotalDelayTime, TotalNum;
  float AverageStopNum, AverageDelayTime, FlowSaturationRatio, MaxQueueLen, QueueStartingPoint, QueueFinishingPoint;
  char SpaceOccupyNum[64];
  uint8_t Reserved4[4];
  VehicleTypeFlow* pstuVehicleTypeFlow;  // null if missing
  LaneFlowExtension* Extension;          // may be null, for example if "DrivingDirection" has fewer than three elements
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
void Map(Fields f, DEV_EVENT_TRAFFIC_FLOW_STAT_INFO& r);

struct DEV_EVENT_TRAFFICIDLE_INFO {
  EventCommonInfo Common;
  EventFileInfo FileInfo;
  PictureSize Resolution;
  uint32_t Flags;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  int32_t Lane;
  uint8_t Reserved2[1028];
  EVENT_COMM_INFO CommInfo;
};
static_assert(sizeof(DEV_EVENT_TRAFFICIDLE_INFO) == 3368);

struct CrowdedRegionHead {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  EventFileInfo FileInfo;
  int32_t Class, EventID;
  uint32_t RuleID, PresetID;
  char PresetName[64];
};
static_assert(sizeof(CrowdedRegionHead) == 304);

struct DEV_EVENT_CONGESTION_DETECTION_INFO : CrowdedRegionHead {
  uint32_t AlarmMask, VehicleQuantity, QueueLength;
  int32_t DetectRegionNum;
  Point16 DetectRegion[32];
  uint32_t CrowdRankResult;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_CONGESTION_DETECTION_INFO) == 1472);

struct DEV_EVENT_VEHICLE_LIMIT_DETECTION_INFO : CrowdedRegionHead {
  uint32_t VehicleQuantity;
  int32_t DetectRegionNum;
  Point16 DetectRegion[32];
  int32_t SpaceType;  // the number in the JSON (0 to 5), otherwise -1
  int32_t UpdateInfoNum;
  ParkingSpaceUpdate UpdateInfo[20];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_VEHICLE_LIMIT_DETECTION_INFO) == 7472);

struct DEV_EVENT_TRAFFIC_FLOW_OVER_INFO : RoadStateHead {
  int32_t Lane, VehicleNums;
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_FLOW_OVER_INFO) == 1272);

struct DEV_EVENT_TRAFFIC_QUEUE_OVERFLOW_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup, Lane, FrameSequence, Sequence;
  float QueueLength;
  int32_t EventID;
  double PTS;
  DateTimeEx UTC;
  Given32 HasVehicle, HasObject, HasNonMotor;
  ZQ_MSG_OBJECT Vehicle, Object;
  NonMotorObject NonMotor;
  uint8_t Reserved1[1064];
  uint32_t OverflowStatus;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_QUEUE_OVERFLOW_INFO) == 18376);

struct DEV_EVENT_TRAFFIC_QUEUE_TIMEOUT_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t GroupID, CountInGroup, IndexInGroup, EventID;
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved1[4];
  Given32 HasVehicle;
  int32_t Lane, FrameSequence, Sequence;
  Given32 HasObject, HasNonMotor;
  ZQ_MSG_OBJECT Vehicle, Object;
  NonMotorObject NonMotor;
  uint8_t Reserved2[2088];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_QUEUE_TIMEOUT_INFO) == 18376);

struct DEV_EVENT_TRAFFIC_INTERSECTION_CONGESTION_INFO : EventHeaderBlock {
  int32_t EventID;
  char Name[128];
  double PTS;
  int32_t GroupID, CountInGroup, IndexInGroup, Mark, Source, FrameSequence;
  uint32_t Lane;
  int32_t Sequence;
  VideoObjectFull Object, Vehicle;
  EVENT_COMM_INFO CommInfo;
  NonMotorObject NonMotor;
  Bool HasNonMotor;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_TRAFFIC_INTERSECTION_CONGESTION_INFO) == 24624);

}  // namespace Quorin
