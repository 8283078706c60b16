// Roads, junctions and car parks: queues, jams, vehicles that stand too long, and the devices beside the road.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/events/traffic_car.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

// Common start of CongestionDetection and VehicleLimitDetection. A change of its size moves the
// members of both.
struct RuleEventHead {
  int32_t Index, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  uint8_t CountInGroup, IndexInGroup;
  // Brings the 182 bytes before it to 220, so GroupID lies on a 4-byte boundary without hidden
  // padding.
  uint8_t Reserved[38];
  int32_t GroupID;
  int32_t Class;  // of SceneClassNames
  uint32_t EventID, RuleID;
  int32_t PresetID;
  char PresetName[64];
};
static_assert(sizeof(RuleEventHead) == 304);

struct CongestionDetection : RuleEventHead {
  uint32_t AlarmMask, VehicleQuantity, QueueLength;
  // Number of points in DetectRegion, which has room for 32.
  int32_t DetectRegionNum;
  Point16 DetectRegion[32];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  // Lies at offset 1512, between two reserved blocks. Moving it up to the other numbers would keep
  // the size, so the check below wouldn't notice, but the offset would change.
  uint32_t CrowdRankResult;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(CongestionDetection) == 2536);

struct VehicleLimitDetection : RuleEventHead {
  uint32_t VehicleQuantity;
  int32_t DetectRegionNum;
  Point16 DetectRegion[32];
  int32_t AreaModeInfoNum;
  // One area takes 32 + 3 × 4 + 252 = 296 bytes, so the 20 areas fill 5920 of the 8456 bytes.
  struct Area {
    char Name[32];
    uint32_t Count;
    int32_t SpaceType;  // 0 to 5, -1 unknown
    int32_t RemainCnt;
    uint8_t Reserved[252];
  } AreaModeInfo[20];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2048];
};
static_assert(sizeof(VehicleLimitDetection) == 8456);

struct TrafficParkingTimeout : IndexActionTimeHead {
  DateTime InParkTime, OutParkTime;
  uint32_t ParkingTime;
  uint8_t Reserved[1024];
  // Comes after Reserved, so a new member that takes its bytes from the start of Reserved leaves
  // this offset as it is.
  TrafficCarInfo TrafficCar;
};
static_assert(sizeof(TrafficParkingTimeout) == 3872);

struct TrafficPLKTQueue : IndexActionPtsHead {
  uint32_t PeriodByMs;
  // Each queue takes 12 + 256 = 268 bytes, and the 5 together 1340.
  struct Queue {
    uint32_t QueueLen, Lane, RoadwayNumber;
    uint8_t Reserved[256];
  } Info[5];
  uint8_t Reserved[1024];
};
static_assert(sizeof(TrafficPLKTQueue) == 2424);

// Nearly all of its 930160 bytes are coils: 6 lanes × 70 × 2 coils × 1096 bytes make 920640. A
// local variable of this type needs almost 1 MB of stack.
struct TrafficXinKong : IndexActionPtsHead {
  char Name[128];
  // With these 4 bytes, LaneInfo starts at 56 + 128 + 4 + 4 = 192, a multiple of 8 as its doubles
  // need.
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
      int32_t CarType;
      int32_t Direction;  // one more than the number sent
      uint8_t Reserved[1020];
    } Coils[70][2];
    // SolidLaneNumNum belongs to the 6 entries of SolidLaneNum, VehicleNumByTypeNum to the 64 of
    // VehicleNumByType on the next line.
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

// There are 13 kinds of fault, but the list has room for only 4 at a time;
// AbnormalPeripheralListNum is its count.
struct DeviceAbnormal : IndexActionPtsHead {
  char Name[128];
  int32_t PeripheralType;  // 1 RFID off line, 2 RFID outage, 3 lidar off line, 4 lidar outage, 5 screen outage, 6
                           // trumpet outage, 7 alarm light outage
  int32_t AbnormalPeripheralList[4];  // the same, and 8 camera, 9 RCD, 10 radar, 11 flash, 12 strobe lamp offline, 13
                                      // flash lamp worn out
  int32_t AbnormalPeripheralListNum;
  uint8_t Reserved[1000];
};
static_assert(sizeof(DeviceAbnormal) == 1208);

struct ParkingLockState : IndexActionTimeHead {
  uint32_t Lane;
  int32_t State;  // 1 lock rise, 2 lock down, 3 lock error
  uint32_t TriggerSource;
  uint8_t Reserved[1024];
};
static_assert(sizeof(ParkingLockState) == 1080);

// Starts directly with UTC instead of a head: 36 + 32 + 1024 bytes make 1092.
struct TrafficLinkageAlarm {
  DateTimeEx UTC;
  char code[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(TrafficLinkageAlarm) == 1092);

}  // namespace Quorin::Stream
