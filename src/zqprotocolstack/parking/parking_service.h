// Requests to the parking service of a device, such as reserving spaces and setting the parking rule. Also records
// about car parks, such as the texts on screens and the lights of spaces.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_PARKING_ORDER_STATE_INFO {
  uint32_t dwSize, Lane;
  int32_t State;  // 1 free, 2 reserved
};
static_assert(sizeof(NET_PARKING_ORDER_STATE_INFO) == 12);
struct NET_IN_SET_ORDER_STATE {
  uint32_t dwSize;
  NET_PARKING_ORDER_STATE_INFO* state;
  uint32_t stateNum;
};
void Map(Fields f, NET_IN_SET_ORDER_STATE& r);

struct NET_IN_SET_PARK_INFO {
  uint32_t dwSize;
  char PlateNumber[64];
  uint32_t ParkTime;
  char MasterofCar[32], UserType[32];
  uint32_t RemainDay;
  char ParkCharge[32];
  uint32_t RemainSpace, PassEnable;
  DateTime InTime, OutTime;
  int32_t Status;  // 1 a car passes, 2 normal
  char Custom[128], SubUserType[64], Remarks[64], Resource[64];
  uint32_t ParkTimeout, Channel;
};
static_assert(sizeof(NET_IN_SET_PARK_INFO) == 560);
void Map(Fields f, NET_IN_SET_PARK_INFO& r);

struct NET_IN_SET_PARKING_RULE {
  uint32_t dwSize, ParkingTimeThreshold;
};
void Map(Fields f, NET_IN_SET_PARKING_RULE& r);

struct NET_IN_REMOVE_PARKING_CAR_INFO {
  uint32_t dwSize;
  char ParkingNo[32], PlateNumber[5][64];
  int32_t PlateNumberNum;
  uint8_t Reserved[508];
};
static_assert(sizeof(NET_IN_REMOVE_PARKING_CAR_INFO) == 868);
void Map(Fields f, NET_IN_REMOVE_PARKING_CAR_INFO& r);

struct CReqSetOrderState
    : Request<"trafficParking.setOrderState", NET_IN_SET_ORDER_STATE, NoRecord, Envelope::WithObject> {
 protected:
  bool ParseResult(const Json::Value& root) override;  // also accepts a reply that has neither "result" nor "error"
};
struct CReqSetParkInfo : Order<"trafficParking.setParkInfo", NET_IN_SET_PARK_INFO> {};
struct CReqSetParkingRule : Request<"trafficParking.setParkingRule", NET_IN_SET_PARKING_RULE> {};
struct CReqRemoveParkingCarInfo : Request<"trafficParking.removeParkingCarInfo", NET_IN_REMOVE_PARKING_CAR_INFO> {};

// The library has no request classes for the following records; applications define their own classes
// (zqprotocolstack/request.h). The Map functions of these records are for writing.

struct NET_PARKING_SCREEN_SHOW_INFO {
  uint32_t ScreenNo;
  char Text[256];
  int32_t Type, Color, RollMode;
  uint32_t RollSpeed;
  int32_t DisplayEffect;
  uint8_t Reserved[248];
};
static_assert(sizeof(NET_PARKING_SCREEN_SHOW_INFO) == 528);
struct NET_PARKING_BROADCAST_INFO {
  char Text[256];
  int32_t Type;
  uint8_t Reserved[252];
};
static_assert(sizeof(NET_PARKING_BROADCAST_INFO) == 512);
struct NET_PARKING_SCREEN_INFO {
  uint32_t dwSize;
  int32_t ScreenShowInfoNum;
  NET_PARKING_SCREEN_SHOW_INFO ScreenShowInfo[16];
  uint8_t Reserved[4];
  int32_t BroadcastInfoNum;
  NET_PARKING_BROADCAST_INFO BroadcastInfo[16];
  uint32_t Channel;
};
void Map(Fields f, NET_PARKING_SCREEN_INFO& r);

struct NET_PARKING_LIGHT_PLAN_ITEM {
  int32_t Color;  // 1 red, 2 yellow, 3 green, 4 blue, 5 purple, 6 white, 7 pink, 8 cyan
  int32_t State;  // 0 to 4; an item with any other state isn't written
  int32_t KeepTime;
  int32_t ColorEx;  // has the codes of Color
  uint8_t Reserved[124];
};
static_assert(sizeof(NET_PARKING_LIGHT_PLAN_ITEM) == 140);
struct NET_PARKING_SPACE_LIGHT_PLAN {
  uint32_t dwSize;
  // 0 to 255. A negative number isn't written. If the number is above 255, the whole record isn't written.
  int32_t PhysicalLane;
  char CustomParkNo[32];
  int32_t LightPlanNum;
  NET_PARKING_LIGHT_PLAN_ITEM* LightPlan;
  uint32_t Channel;
};
bool Map(Fields f, NET_PARKING_SPACE_LIGHT_PLAN& r);

struct NET_PARKING_CAR_CONDITION {
  uint32_t dwSize;
  int32_t Channel;
  char PlateNumber[64], ParkingNo[32];
  int32_t Status;  // -1 is not written
  ExactBool NeedPicData;
};
void Map(Fields f, NET_PARKING_CAR_CONDITION& r);

struct NET_PARKING_INFO {
  int32_t Channel;
  char PlateNumber[64], ParkingNo[544];
};
static_assert(sizeof(NET_PARKING_INFO) == 612);
struct NET_MODIFY_PARKING_INFO {
  uint32_t dwSize;
  NET_PARKING_INFO ParkingInfoOld, ModifiedParkingInfo;
};
void Map(Fields f, NET_MODIFY_PARKING_INFO& r);

struct NET_PARKING_REMAIN_SPACE {
  uint32_t dwSize, RemainSpace;
};
void Map(Fields f, NET_PARKING_REMAIN_SPACE& r);
struct NET_PARKING_CUSTOM_INFO {
  uint32_t dwSize;
  char Custom[128];
};
void Map(Fields f, NET_PARKING_CUSTOM_INFO& r);

}  // namespace Quorin
