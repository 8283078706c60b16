// What is counted on the lanes of a junction: flow, speed, queues and stops.
#pragma once
#include "Mapping/points.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct FlowHead {
  int32_t Action, Index;
  char Name[128];
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t Sequence;
};

struct FlowLane {
  uint32_t Flow, AveSpeed, Occupancy;
  uint8_t Reserved[252];
};
struct TrafficFlowStatEx : FlowHead {
  uint32_t AreaNo, JunNo, DirNo, SecNo;
  FlowLane LaneInfo[32];
  int32_t LaneInfoNum;
  uint8_t Reserved[1276];
};
static_assert(sizeof(TrafficFlowStatEx) == 9924);
void Map(Fields f, TrafficFlowStatEx& r);

struct TrafficFlowJunction : FlowHead {
  uint32_t AreaNo, JunNo, DirNo, LaneDirType, SecNo, LaneNo, VehType, VehSpeed, OccTime;
  uint8_t Reserved[1276];
};
static_assert(sizeof(TrafficFlowJunction) == 1492);
void Map(Fields f, TrafficFlowJunction& r);

struct FlowQueue {
  uint32_t Lane, QueueLen, QueueStartPos, QueueVehNum, QueueVehSpeed, OccTime;
  int32_t OverflowState;  // one more than the 0 or 1 sent; 0 when there was none
  uint8_t Reserved[252];
};
struct TrafficFlowQueueInfo : FlowHead {
  uint32_t DecStatus, AreaNo, JunNo, DirNo, LaneDirType;
  int32_t QueueInfoNum;
  FlowQueue QueueInfo[32];
  uint8_t Reserved[1280];
};
static_assert(sizeof(TrafficFlowQueueInfo) == 10444);
void Map(Fields f, TrafficFlowQueueInfo& r);

struct TrafficFlowVehicleStop : FlowHead {
  uint32_t AreaNo, JunNo, DirNo, LaneDirType, LaneNo, StopPos, StopTimes, StopOccTime;
  uint8_t Reserved[1280];
};
static_assert(sizeof(TrafficFlowVehicleStop) == 1492);
void Map(Fields f, TrafficFlowVehicleStop& r);

struct FlowState {
  int32_t Lane, State, Flow, Period;
  int32_t Approach;  // 1 approaches, 2 leaves
  char DrivingDirection[2][16];
  uint8_t Reserved1[32];
  int32_t Vehicles;
  float AverageSpeed, AverageLength, TimeOccupyRatio, SpaceOccupyRatio, SpaceHeadway, TimeHeadway, Density;
  int32_t OverSpeedVehicles, UnderSpeedVehicles, LargeVehicles, MediumVehicles, SmallVehicles, MotoVehicles,
      LongVehicles;
  int32_t Volume, FlowRate, WholeBackOfQueue, TravelTime, Delay;
  uint8_t Direction[16];  // 1 left, 2 right, 3 straight on, 4 back
  uint8_t DirectionNum;
  int32_t JamState;  // 1 clear, 2 jammed, 3 slowed
  int32_t PassengerCarVehicles, LargeTruckVehicles, MidTruckVehicles, SaloonCarVehicles, MicrobusVehicles,
      MicroTruckVehicles, TricycleVehicles, MotorcycleVehicles, PasserbyVehicles;
  int32_t Rank;  // 1 rapid, 2 trunk, 3 secondary trunk, 4 branch
  int32_t DetailState;
  Bool Occupyheadcoil, OccupyTailcoil, Statistics;
  int32_t LeftVehicles, RightVehicles, StraightVehicles, UTurnVehicles;
  Point16 QueueEnd;
  double BackOfQueue;
  int32_t PeriodByMili;
  int32_t BusVehicles, MPVVehicles, MidPassengerCarVehicles, MiniCarriageVehicles, OilTankTruckVehicles, PickupVehicles,
      SUVVehicles, SuvMpvVehicles, TankCarVehicles, UnknownVehicles;
  int32_t CustomFlowAttribute, RoadFreeLength;
  int32_t OverflowState;  // one more than the number sent; 0 when there was none
  int32_t QueueVehicleNum, SpaceOccupyRatioMultiNum;
  struct Area {
    uint32_t ID;
    float SpaceOccupyRatio;
    uint8_t Reserved[8];
  } SpaceOccupyRatioMulti[32];
  uint32_t TotalStopNum, TotalDelayTime, TotalNum;
  uint8_t Reserved2[88];
  int32_t PresetID;
  uint8_t Reserved3[88];
};
static_assert(sizeof(FlowState) == 1040);
struct TrafficFlowStat {
  int32_t Action, Index;
  char Name[128];
  uint32_t PTS, EventID;
  DateTimeEx UTC;
  int32_t Sequence, FlowStatesNum;
  uint8_t Reserved1[4];
  FlowState FlowStates[8];
  int32_t StopVehiclenum, DetectionAreaVehicleNum;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(TrafficFlowStat) == 9544);
void Map(Fields f, TrafficFlowStat& r);

}  // namespace Quorin::Stream
