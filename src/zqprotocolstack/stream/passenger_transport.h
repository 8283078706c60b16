// Buses, taxis and metro trains: how they are driven, cards and tickets, calls for help, doors and cabs.
#pragma once
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct SwipeOverTime {
  DateTimeEx UTC;
  uint8_t Reserved[1024];
};
static_assert(sizeof(SwipeOverTime) == 1060);
using DrivingWithoutCard = SwipeOverTime;

struct TiredPhysiological : StreamEventHead {
  GpsInfo GPS;
  uint8_t Reserved[512];
};
static_assert(sizeof(TiredPhysiological) == 1344);

struct GpsNotAligned : ActionTimeHead {
  DateTimeEx StartTime;
  uint8_t Reserved[988];
};
static_assert(sizeof(GpsNotAligned) == 1064);

struct Oil4GOverFlow {
  int32_t Index;
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  int32_t FlowRateCur, FlowRateMax;
  uint8_t Reserved2[1028];
};
static_assert(sizeof(Oil4GOverFlow) == 1088);

struct VehicleACC {
  uint32_t dwSize;
  int32_t Status;   // 1 on, 2 off
  int32_t Stopped;  // 0 only when it starts, here and below
  uint8_t Reserved[4];
  GpsInfo GPS;
  int32_t ConstantElectricStatus;  // 1 on, 2 off
  DateTimeEx UTC;
  uint32_t TotalMileage;
  DateTimeEx StartTime;
  GpsInfo StartGPS;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
};
static_assert(sizeof(VehicleACC) == 1688);

struct BusSharpTurn {
  uint32_t dwSize;
  uint8_t Reserved[4];
  GpsInfo GPS;
  DateTimeEx UTC;
  int32_t Action;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
};
static_assert(sizeof(BusSharpTurn) == 864);
using BusSharpAccelerate = BusSharpTurn;

struct BusScram {
  uint32_t dwSize;
  uint8_t Reserved[4];
  GpsInfo GPS;
};
static_assert(sizeof(BusScram) == 784);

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

struct TicketStatistic {
  uint32_t dwSize;
  uint8_t Reserved1[4];
  GpsInfo GPS;
  DateTime Time;
  int32_t NormalCount, DiscountCount, SubsidyCount, DriverCount, NormalPrice, DiscountPrice, SubsidyPrice;
  uint8_t Reserved2[4];
};
static_assert(sizeof(TicketStatistic) == 840);

struct EmergencyHelp {
  uint32_t dwSize;
  DateTime UTC;
  uint32_t ID;
  int32_t Action;
  uint8_t Reserved1[4];
  GpsInfo GPS;
  char IMEI[16];
  uint32_t Distance;
  char PlateNumber[64], ReplyNumber[16], Line[64];
  uint8_t Reserved2[4];
};
static_assert(sizeof(EmergencyHelp) == 984);

struct SubWayDoorState {
  int32_t Stopped;
  uint32_t EventID;
  double PTS;
  DateTimeEx UTC;
  int32_t Index;
  int32_t State;  // 1 lost, 2 isolation, 3 un lock, 4 normal
  uint32_t CarriageNumber;
  uint8_t Reserved[1024];
};
static_assert(sizeof(SubWayDoorState) == 1088);

struct SubWayPECESwitch {
  int32_t Stopped;
  uint32_t EventID;
  double PTS;
  DateTimeEx UTC;
  int32_t Index;
  int32_t State;  // 0 closed, 1 open, -1 unknown, here and below
  uint32_t CarriageNumber;
  uint8_t Reserved[1024];
};
static_assert(sizeof(SubWayPECESwitch) == 1088);

struct SubWayFireAlarm {
  int32_t Stopped;
  uint32_t EventID;
  double PTS;
  DateTimeEx UTC;
  int32_t Index;
  Bool State;
  uint8_t Reserved[1028];
};
static_assert(sizeof(SubWayFireAlarm) == 1088);

struct SubWayEmerHandle {
  int32_t Stopped;
  uint32_t EventID;
  double PTS;
  DateTimeEx UTC;
  Bool State;
  uint32_t CarriageNumber;
  uint8_t Reserved[1028];
};
static_assert(sizeof(SubWayEmerHandle) == 1088);
using SubWayDeraObst = SubWayEmerHandle;

struct SubWayCabCover {
  int32_t Stopped;
  uint32_t EventID;
  double PTS;
  DateTimeEx UTC;
  int32_t State;  // 0 close, 1 open
  uint32_t CarriageNumber;
  uint8_t Reserved[1028];
};
static_assert(sizeof(SubWayCabCover) == 1088);

struct SubWayPECUCall {
  int32_t Stopped;
  uint32_t EventID;
  double PTS;
  DateTimeEx UTC;
  int32_t Index;
  Bool State;
  uint32_t CarriageNumber;
  uint8_t Reserved[1024];
};
static_assert(sizeof(SubWayPECUCall) == 1088);

}  // namespace Quorin::Stream
