// Buses: cards, tickets, passengers who don't pay and trips that last too long.
#pragma once
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/records/status.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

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
void Map(Fields f, SchoolBusSwipeCard& r);

struct SiteOverTimeAlarm : EventHead {
  int32_t DepartureID, TerminusID;
  DateTime StartTimeUTC, EndTimeUTC;
  uint32_t TimeLimit, DriveTime;
  uint8_t Reserved[1024];
};
static_assert(sizeof(SiteOverTimeAlarm) == 2160);
void Map(Fields f, SiteOverTimeAlarm& r);

struct TicketInfoReport : IndexActionPtsHead {
  PassengerInfo Passenger;
};
static_assert(sizeof(TicketInfoReport) == 696);
void Map(Fields f, TicketInfoReport& r);

struct PreventFreeRide {
  int32_t Index;
  char DeviceID[20], Name[128];
  DateTimeEx UTC;
  int32_t ExceptionType;  // 0 to 2, -1 unknown
  int32_t GetOnBusPeople, GetOffBusPeople, InputNumber, OutputNumber;
  uint8_t Reserved[512];
};
static_assert(sizeof(PreventFreeRide) == 720);
void Map(Fields f, PreventFreeRide& r);

}  // namespace Quorin::Stream
