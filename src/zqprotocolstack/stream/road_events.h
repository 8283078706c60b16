// What cameras see on the road: dangers, offences, single vehicles, and cars in a parking region.
#pragma once
#include "zqprotocolstack/events/traffic_common.h"
#include "zqprotocolstack/records/traffic_list.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

// The head takes 56 of the 1080 bytes, Lane and Reserved the other 1024. Lane is signed here but
// unsigned in TrafficAccident, which otherwise has the same layout.
struct TrafficRoadAlert : StreamEventHead {
  int32_t Lane;
  uint8_t Reserved[1020];
};
using TrafficCrossLane = TrafficRoadAlert;
using TrafficCarDistanceShort = TrafficRoadAlert;
using TrafficVehicleRacing = TrafficRoadAlert;
// A new member has to take its bytes out of Reserved, or the build stops here. The check doesn't
// notice two members of equal size that swap places.
static_assert(sizeof(TrafficRoadAlert) == 1080);
void Map(Fields f, TrafficRoadAlert& r);

struct TrafficAccident : StreamEventHead {
  uint32_t Lane;
  uint8_t Reserved[1020];
};
using TrafficRoadBlock = TrafficAccident;
using TrafficRoadConstruction = TrafficAccident;
static_assert(sizeof(TrafficAccident) == 1080);
void Map(Fields f, TrafficAccident& r);

// Begins with the same 1080-byte layout as TrafficRoadAlert and adds a second time behind it: 4 +
// 4 + 36 + 1020 more bytes make 2144.
struct TrafficOverYellowLine : StreamEventHead {
  int32_t Lane;
  uint8_t Reserved1[1020];
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(TrafficOverYellowLine) == 2144);
void Map(Fields f, TrafficOverYellowLine& r);

// One element of TrafficCarPassing::CarPassing. Its 280 bytes are a multiple of 8, as the doubles
// need, so the 16 elements lie back to back in 4480 bytes.
struct PassingVehicle {
  uint32_t CarId, Lane;
  char PlateNumber[32], PlateColor[32];
  int32_t Speed, CarSize;
  int32_t MoveState;  // 1 enters, 2 leaves
  DateTimeEx Time;
  uint32_t RoadwayNumber, CoilID;
  // The members before these add up to 128 bytes, so the doubles are aligned without hidden
  // padding.
  double CarX, CarY, CarAngle;
  char Category[32];
  uint32_t OccpyTimes;
  uint8_t Reserved[92];
};
static_assert(sizeof(PassingVehicle) == 280);

// Derives from no head struct but declares Action, Index, Name, EventID and UTC itself. Its Map
// still calls MapEvent on it.
struct TrafficCarPassing {
  int32_t Action, Index;
  char Name[128];
  uint32_t EventID;
  DateTimeEx UTC;
  uint32_t UTCMS, TimeZone, FrameSequence;
  // Goes with CarPassing, which has room for 16 vehicles.
  int32_t CarPassingNum;
  PassingVehicle CarPassing[16];
  uint8_t Reserved[1024];
};
static_assert(sizeof(TrafficCarPassing) == 5696);
void Map(Fields f, TrafficCarPassing& r);

struct ParkingSpaceDetectorState : IndexActionTimeHead {
  int32_t TriggerSource;  // one more than the number sent; 0 when there was none
  uint32_t Lane;
  char DetectionEquipmentID[32], CustomParkNo[32];
  // Kept as a plain number: the Map has no list of names for it.
  int32_t ParkingState;
  uint8_t Reserved[1024];
};
static_assert(sizeof(ParkingSpaceDetectorState) == 1144);
void Map(Fields f, ParkingSpaceDetectorState& r);

// EventID comes after UTC here but before it in TrafficCarPassing, so the two couldn't share one
// head struct.
struct TrafficVehicleInOut {
  int32_t Action, Index;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  uint32_t EventID;
  int32_t Lane;
  uint32_t RoadwayNumber;
  int32_t VehicleInOut;
  uint8_t Reserved[1028];
};
static_assert(sizeof(TrafficVehicleInOut) == 1224);
void Map(Fields f, TrafficVehicleInOut& r);

// Laid out like RegionParkingNoEntryRecord, but the time is that of entering, not of leaving.
struct RegionParkingTimeout : ActionIndexTimeHead {
  DateTimeEx InParkTime;
  char PlateNumber[64], InParkRegion[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(RegionParkingTimeout) == 1296);
void Map(Fields f, RegionParkingTimeout& r);

struct RegionParkingNoEntryRecord : ActionIndexTimeHead {
  DateTimeEx OutParkTime;
  char PlateNumber[64], InParkRegion[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(RegionParkingNoEntryRecord) == 1296);
void Map(Fields f, RegionParkingNoEntryRecord& r);

// Has no fields beyond the head, which is why its Map calls nothing but MapEvent.
struct ClearCar : IndexActionTimeHead {
  uint8_t Reserved[1020];
};
static_assert(sizeof(ClearCar) == 1064);
void Map(Fields f, ClearCar& r);

// The head takes 44 bytes, the totals 12 and Reserved 1024, which makes 1080.
struct OverLoad : ActionIndexTimeHead {
  uint32_t EnteredTotal, ExitedTotal, InsideTotal;
  uint8_t Reserved[1024];
};
static_assert(sizeof(OverLoad) == 1080);
void Map(Fields f, OverLoad& r);

// FrameSequence is signed here but unsigned in TrafficCarPassing.
struct TrafficTrustCar : EventHeaderBlock {
  int32_t Source;
  char Name[128];
  ZQ_MSG_OBJECT Vehicle, Object;
  TrafficListRecord CarInfo;
  uint8_t Reserved1[4];
  EVENT_COMM_INFO CommInfo;
  int32_t FrameSequence;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(TrafficTrustCar) == 6648);
void Map(Fields f, TrafficTrustCar& r);

}  // namespace Quorin::Stream
