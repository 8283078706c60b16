// Events that the terminal of a bus reports, for example about stops, the driver, passengers, doors, oil and alarms.
//
// Times are in UTC, except for those that are stored as the device sends them: the time in GpsInfo, StandingTime,
// StartTime and EndTime of AddOilInfo, and SiteTime if UTC is missing. DataType is 1 for current data, 2 for earlier
// data.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/times.h"
#include "zqprotocolstack/records/gps.h"

namespace Quorin {

struct BusDriverCheckInfo {
  uint32_t dwSize;
  char CarNo[32], DriverName[16], DriverID[32], Organize[128];
  DateTimeEx UsefulLife;
  GpsInfo GPS;
  DateTimeEx Time;
  int32_t Method;  // 1 POS, 2 by hand
  int32_t Type;    // 1 signs in, 2 signs out
};
static_assert(sizeof(BusDriverCheckInfo) == 1072);

struct BusImportSiteInfo {
  uint32_t dwSize;
  char SiteID[64];
  int32_t SiteNum;
  int32_t LineDirection;  // 1 positive, 2 negative, 3 around, 4 disperse
  char LineID[64];
  DateTimeEx SiteTime;  // only Year to Second are set
  uint32_t UTC;
  int32_t State;       // 1 illegal, 2 legal
  int32_t RecordType;  // 1 by hand, 2 by GPS
  GpsInfo GPS;
  int32_t SiteCount;
  char SiteName[64], Designation[64];
  int32_t DataType;
  Bool EventConfirm;
  uint32_t FromMileage, TotalMileage, FromCostTime, TotalCostTime;
  char ScheduleUniqueId[64];
};
static_assert(sizeof(BusImportSiteInfo) == 1192);

struct BusSubtotalEntry {
  uint32_t DevNum, Inside, Exited;
  uint8_t Reserved[256];
};
struct BusExportSiteInfo {
  uint32_t dwSize;
  char SiteID[64];
  int32_t SiteNum;
  int32_t LineDirection;  // 1 positive, 2 negative, 3 around, 4 disperse
  char LineID[64];
  DateTimeEx SiteTime;  // only Year to Second are set
  uint32_t UTC;
  int32_t State;       // 1 illegal, 2 legal
  int32_t RecordType;  // 1 by hand, 2 by GPS
  GpsInfo GPS;
  int32_t SiteCount;
  char SiteName[64], Designation[64];
  int32_t DataType;
  Bool EventConfirm;
  uint32_t FromMileage, TotalMileage, FromCostTime, TotalCostTime;
  int32_t CurrentPeople;
  uint32_t TotalIn, TotalOut;
  int32_t SubtotalNum;
  BusSubtotalEntry Subtotal[32];
  char ScheduleUniqueId[64];
};
static_assert(sizeof(BusExportSiteInfo) == 9784);

inline constexpr Names BusAbnormalEventTypeNames = AnyCase(
    ",Running,Meal,Block,Call,Breakdown,Discontinued,Robing,Overload,Dispute,Accident,OverSpeed,Rental,"
    "Maintenance,Closure,PubSecurity,EnterPark,LeavePark,Refuel,Fire,Help");
struct BusAbnormalInfo {
  uint32_t dwSize;
  int32_t EventType;  // code of BusAbnormalEventTypeNames
  char CarNo[32], LineID[64];
  int32_t LineDirection;  // 1 positive, 2 negative, 3 around, 4 disperse
  DateTimeEx Time;
  GpsInfo GPS;
};
static_assert(sizeof(BusAbnormalInfo) == 920);

struct VehicleDoorOpenInfo {
  uint32_t dwSize;
  int32_t State;  // 1 open, 2 closed
  int32_t Num;
  DateTime Time;
  uint32_t UTC;
  GpsInfo GPS;
  int32_t DataType;
  Bool EventConfirm;
};
static_assert(sizeof(VehicleDoorOpenInfo) == 824);

struct BusEventHead {
  uint32_t dwSize;
  Bool EventConfirm;
  uint32_t UTC;
  int32_t DataType;
  DateTime Time;
  GpsInfo GPS;
};
struct CurMileageInfo : BusEventHead {
  DateTime StartTime;
  GpsInfo StartGPS;
  uint32_t Mileage;
  char DriverID[32];
};
static_assert(sizeof(CurMileageInfo) == 1656);

struct OilSubTankEntry {
  uint32_t CurOilSub, OilTankageSub;
  int32_t OilChangeSub;
  uint8_t Reserved[252];
};
void Map(Fields f, OilSubTankEntry& r);

struct CurOilInfo : BusEventHead {
  DateTime StartTime;
  GpsInfo StartGPS;
  uint32_t CurOil, OilTankage;
  int32_t OilChange;
  char CarNo[32];
  OilSubTankEntry SubOilList[10];
  int32_t SubOilListNum;
};
static_assert(sizeof(CurOilInfo) == 4304);

struct LowOilInfo : BusEventHead {
  uint32_t CurOil, OilLine, OilTankage;
  char CarNo[32];
};
static_assert(sizeof(LowOilInfo) == 864);

struct StealOilInfo : BusEventHead {
  uint32_t CurOil, OilTankage;
  char CarNo[32];
  DateTimeEx RealUTC;
  Given32 HasRealUTC;
  uint32_t OilDecreased;
};
static_assert(sizeof(StealOilInfo) == 904);

struct PassengerCardCheckInfo {
  Bool EventConfirm;
  char CardNum[64];
  GpsInfo GPS;
  DateTimeEx Time;
  uint32_t UTC;
  int32_t Type;  // 1 signs in, 2 signs out, 3 normal
  char Mac[8];   // "0000" if missing, "" if null
  uint8_t Reserved[1012];
};
static_assert(sizeof(PassengerCardCheckInfo) == 1912);

struct VehicleStandingOverTimeInfo {
  uint32_t dwSize;
  GpsInfo GPS;
  DateTimeEx StandingTime;  // only Year to Second are set
  DateTimeEx Time;
  uint32_t UTC;
  Bool EventConfirm;
  uint8_t Reserved[40];
};
static_assert(sizeof(VehicleStandingOverTimeInfo) == 904);

struct DriveAfterWorkInfo {
  Bool EventConfirm;
  GpsInfo GPS;
  DateTimeEx Time;
  uint32_t UTC;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DriveAfterWorkInfo) == 1848);

struct PadShutdownInfo {
  int32_t DelayTime;
  Bool EventConfirm;
  DateTimeEx Time;
  uint32_t UTC;
  uint8_t Reserved[512];
};
static_assert(sizeof(PadShutdownInfo) == 560);

struct TiredDriveCheckInfo {
  Bool EventConfirm;
  Bool Stop;  // true when the event ends
  int32_t DriveTime;
  GpsInfo GPS;
  DateTimeEx Time;
  uint32_t UTC;
  uint8_t Reserved[1024];
};
static_assert(sizeof(TiredDriveCheckInfo) == 1856);

struct CircuitShiftInfo {
  Bool EventConfirm;
  uint32_t UTC;
  GpsInfo GPS;
  DateTime Time;
  int32_t LineState;  // 1 on its line, 2 off its line
  Bool ShiftAndPark;
  uint8_t Reserved[1016];
};
static_assert(sizeof(CircuitShiftInfo) == 1832);

struct RouteOverTimeInfo {
  Bool EventConfirm;
  uint32_t UTC;
  GpsInfo GPS;
  DateTime Time;
  uint8_t Reserved[1024];
};
static_assert(sizeof(RouteOverTimeInfo) == 1832);

// The record of the events "VehicleCarryAlarm", "VehiclePaulinAlarm" and "VehicleLiftAlarm".
struct VehicleAlarmInfo {
  Bool Stop;  // true when the event ends
  Bool EventConfirm;
  uint32_t UTC;
  GpsInfo GPS;
  DateTime Time;
  uint8_t Reserved[1024];
};
static_assert(sizeof(VehicleAlarmInfo) == 1840);

struct FirePressureAlarmInfo {
  Bool Stop;  // true when the event ends
  uint32_t UTC;
  double FirePressureThreshold, FirePressureValue;
  DateTime Time;
  GpsInfo GPS;
  uint8_t Reserved[1024];
};
static_assert(sizeof(FirePressureAlarmInfo) == 1848);

struct AddOilInfo {
  int32_t State;  // 1 starts, 2 stops
  Bool EventConfirm;
  uint32_t UTC;
  DateTime Time;
  int32_t DataType;
  char CarNo[12];
  uint32_t AddOilVolume;
  DateTime StartTime, EndTime;
  uint8_t Reserved[512];
};
static_assert(sizeof(AddOilInfo) == 616);

struct BusLineEventInfo {
  int32_t Index;
  int32_t Action;  // 1 starts, 2 stops
  Given32 HasRealUTC;
  uint32_t Reserved1;
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  DateTimeEx Time;
  int32_t EventId;
  float Longitude, Latitude;
  int32_t State, Speed;
  DateTimeEx StartTime, EndTime;
  int32_t PlanId, SiteNumber;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(BusLineEventInfo) == 2232);

struct BusEventType {
  uint32_t number;
  const char* code;  // the event's name in the JSON
  RecordType record;
};
const BusEventType* FindBusEvent(const char* code);  // ignores case; returns null if the name is unknown
const char* BusEventCodeToName(uint32_t number);     // returns "" if the number is unknown

}  // namespace Quorin
