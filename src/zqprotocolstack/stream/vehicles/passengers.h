// Alarms about buses, trains and their passengers, for example about cards, tickets, counts, doors and emergencies.
#pragma once
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/records/passenger.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct SubWayEmerHandle {
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  uint32_t EventID;
  double PTS;
  DateTimeEx UTC;
  Bool State;
  uint32_t CarriageNumber;
  uint8_t Reserved[1028];
};
static_assert(sizeof(SubWayEmerHandle) == 1088);
using SubWayDeraObst = SubWayEmerHandle;

struct NotClearCar : ActionIndexTimeHead {
  uint8_t Reserved[1024];
};
static_assert(sizeof(NotClearCar) == 1068);

struct TicketStatistic {
  uint32_t dwSize;
  uint8_t Reserved1[4];
  GpsInfo GPS;
  DateTime Time;
  int32_t NormalCount, DiscountCount, SubsidyCount, DriverCount, NormalPrice, DiscountPrice, SubsidyPrice;
  uint8_t Reserved2[4];
};
static_assert(sizeof(TicketStatistic) == 840);

struct PassengerCardCheck {
  Bool EventConfirm;
  char CardNum[64];
  uint8_t Reserved1[4];
  GpsInfo GPS;
  DateTimeEx UTC;
  int32_t UTCSeconds;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(PassengerCardCheck) == 1912);

struct SubWayHead {
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  uint32_t EventID;
  double PTS;
  DateTimeEx UTC;
  int32_t Index;
};
struct SubWayDoorState : SubWayHead {
  int32_t State;  // 1 lost, 2 isolated, 3 unlocked, 4 normal
  uint32_t CarriageNumber;
  uint8_t Reserved[1024];
};
static_assert(sizeof(SubWayDoorState) == 1088);

struct SubWayPECESwitch : SubWayHead {
  int32_t State;  // 0 closed, 1 open, -1 any other or missing
  uint32_t CarriageNumber;
  uint8_t Reserved[1024];
};
static_assert(sizeof(SubWayPECESwitch) == 1088);

struct SubWayFireAlarm : SubWayHead {
  Bool State;
  uint8_t Reserved[1028];
};
static_assert(sizeof(SubWayFireAlarm) == 1088);

struct SubWayCabCover {
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  uint32_t EventID;
  double PTS;
  DateTimeEx UTC;
  int32_t State;  // 0 closed, 1 open, -1 any other or missing
  uint32_t CarriageNumber;
  uint8_t Reserved[1028];
};
static_assert(sizeof(SubWayCabCover) == 1088);

struct SubWayPECUCall : SubWayHead {
  Bool State;
  uint32_t CarriageNumber;
  uint8_t Reserved[1024];
};
static_assert(sizeof(SubWayPECUCall) == 1088);

struct TicketInfoReport : IndexActionPtsHead {
  PassengerInfo Passenger;
};
static_assert(sizeof(TicketInfoReport) == 696);

struct ClearCar : IndexActionTimeHead {
  uint8_t Reserved[1020];
};
static_assert(sizeof(ClearCar) == 1064);

struct OverLoad : ActionIndexTimeHead {
  uint32_t EnteredTotal, ExitedTotal, InsideTotal;
  uint8_t Reserved[1024];
};
static_assert(sizeof(OverLoad) == 1080);

struct PreventFreeRide {
  int32_t Index;
  char DeviceID[20], Name[128];
  DateTimeEx UTC;
  int32_t ExceptionType;  // the number in the JSON (0 to 2), otherwise -1
  int32_t GetOnBusPeople, GetOffBusPeople, InputNumber, OutputNumber;
  uint8_t Reserved[512];
};
static_assert(sizeof(PreventFreeRide) == 720);

struct SiteOverTimeAlarm : EventHead {
  int32_t DepartureID, TerminusID;
  DateTime StartTimeUTC, EndTimeUTC;
  uint32_t TimeLimit, DriveTime;
  uint8_t Reserved[1024];
};
static_assert(sizeof(SiteOverTimeAlarm) == 2160);

struct SchoolBusSwipeCard : EventHeaderBlock {
  char CardID[64], SwipeTime[32];
  uint8_t Reserved1[256];
  char SiteName[64];
  int32_t SiteType;  // 1 signing in, 2 signing out, 3 normal
  uint8_t Reserved2[252];
  DateTimeEx StartTime, EndTime;
  uint8_t Reserved3[260];
  GpsInfo GPS;
  uint8_t Reserved4[1024];
};
static_assert(sizeof(SchoolBusSwipeCard) == 3912);

}  // namespace Quorin::Stream
