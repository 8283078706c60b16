// Alarms about the flow of traffic, and about what disturbs it, such as too many vehicles, accidents, road works and
// thrown objects. Also "TrafficLinkageAlarm".
#pragma once
#include "zqprotocolstack/records/parking.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct TrafficFlowInfo {
  EventCommonInfo Common;
  int32_t Index;
  uint8_t Action;
  uint8_t Reserved1[3];
  uint32_t Lane, Count, Speed, OverPercent, MetersUints;
  uint8_t Reserved2[1028];
};
static_assert(sizeof(TrafficFlowInfo) == 1240);

struct TrafficJam : StreamEventHead {
  int32_t Lane;
  uint8_t Reserved1[1020];
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(TrafficJam) == 2144);
void Map(Fields f, TrafficJam& r);

struct TrafficThrow : StreamEventHead {
  uint8_t Reserved[1024];
};
static_assert(sizeof(TrafficThrow) == 1080);

struct RuleEventHead {
  int32_t Index, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  uint8_t CountInGroup, IndexInGroup;
  uint8_t Reserved[38];
  int32_t GroupID;
  int32_t Class;  // code of SceneClassNames
  uint32_t EventID, RuleID;
  int32_t PresetID;
  char PresetName[64];
};
static_assert(sizeof(RuleEventHead) == 304);

struct CongestionDetection : RuleEventHead {
  uint32_t AlarmMask, VehicleQuantity, QueueLength;
  int32_t DetectRegionNum;
  Point16 DetectRegion[32];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  uint32_t CrowdRankResult;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(CongestionDetection) == 2536);

struct VehicleLimitDetection : RuleEventHead {
  uint32_t VehicleQuantity;
  int32_t DetectRegionNum;
  Point16 DetectRegion[32];
  int32_t AreaModeInfoNum;
  ParkingArea AreaModeInfo[20];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2048];
};
static_assert(sizeof(VehicleLimitDetection) == 8456);

struct TrafficLinkageAlarm {
  DateTimeEx UTC;
  char code[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(TrafficLinkageAlarm) == 1092);

struct TrafficPLKTQueue : IndexActionPtsHead {
  uint32_t PeriodByMs;
  struct Queue {
    uint32_t QueueLen, Lane, RoadwayNumber;
    uint8_t Reserved[256];
  } Info[5];
  uint8_t Reserved[1024];
};
static_assert(sizeof(TrafficPLKTQueue) == 2424);

struct TrafficXinKong : IndexActionPtsHead {
  char Name[128];
  uint8_t Reserved1[4];
  int32_t LaneInfoNum;
  struct JunctionLane {
    uint32_t Lane;
    int32_t LaneType;
    double LaneOcc;
    uint32_t RoadwayNumber;
    int32_t CurrentVEhicleNum, VehicleNum;
    uint32_t CarId;
    double CarEnterTime, CarLeaveTime;
    uint32_t CarDistance;
    int32_t QueueLen;
    double CarSpeed;
    int32_t CoilsNum;
    struct Coil {
      uint32_t CarId;
      char PlateNum[64];
      int32_t CarType;    // the number in the JSON (0 to 35), otherwise 0
      int32_t Direction;  // the number in the JSON plus 1; 0 if missing
      uint8_t Reserved[1020];
    } Coils[70][2];
    int32_t SolidLaneNumNum, SolidLaneNum[6], VehicleNumByTypeNum;
    uint32_t VehicleNumByType[64];
    int32_t EndLen;
    uint8_t Reserved[1024];
  } LaneInfo[6];
  uint32_t VirtualCoilHeight, VirtualCoilNumber;
  int32_t RangeTime, CurrentAllVehicleNum, PedestrationNum, NonMotorNum;
  uint8_t Reserved2[1000];
};
static_assert(sizeof(TrafficXinKong) == 930160);

struct FlowHead {
  int32_t Action, Index;
  char Name[128];
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t Sequence;
};

struct FlowQueue {
  uint32_t Lane, QueueLen, QueueStartPos, QueueVehNum, QueueVehSpeed, OccTime;
  int32_t OverflowState;  // the number in the JSON (0 or 1) plus 1; 0 if missing or invalid
  uint8_t Reserved[252];
};
struct TrafficFlowQueueInfo : FlowHead {
  uint32_t DecStatus, AreaNo, JunNo, DirNo, LaneDirType;
  int32_t QueueInfoNum;
  FlowQueue QueueInfo[32];
  uint8_t Reserved[1280];
};
static_assert(sizeof(TrafficFlowQueueInfo) == 10444);

struct TrafficFlowJunction : FlowHead {
  uint32_t AreaNo, JunNo, DirNo, LaneDirType, SecNo, LaneNo, VehType, VehSpeed, OccTime;
  uint8_t Reserved[1276];
};
static_assert(sizeof(TrafficFlowJunction) == 1492);

struct TrafficFlowVehicleStop : FlowHead {
  uint32_t AreaNo, JunNo, DirNo, LaneDirType, LaneNo, StopPos, StopTimes, StopOccTime;
  uint8_t Reserved[1280];
};
static_assert(sizeof(TrafficFlowVehicleStop) == 1492);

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
  uint8_t Direction[16];  // 1 left, 2 right, 3 straight on, 4 U-turn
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
  int32_t CustomFlowAttribute;  // the number in the JSON (0 to 2), otherwise 0
  int32_t RoadFreeLength;
  int32_t OverflowState;  // the number in the JSON plus 1; 0 if missing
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

struct TrafficRoadAlert : StreamEventHead {
  int32_t Lane;
  uint8_t Reserved[1020];
};
static_assert(sizeof(TrafficRoadAlert) == 1080);
void Map(Fields f, TrafficRoadAlert& r);

struct TrafficAccident : StreamEventHead {
  uint32_t Lane;
  uint8_t Reserved[1020];
};
using TrafficRoadBlock = TrafficAccident;
using TrafficRoadConstruction = TrafficAccident;
static_assert(sizeof(TrafficAccident) == 1080);

}  // namespace Quorin::Stream
