// Requests that send bus lines (stops, areas and timetables) to the terminal of a bus, or ask whether the terminal has
// a certain line.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

inline constexpr Names BusDirectionNames = Names("Unknown,Positive,Negative,Around,Disperse").writeUnnamedAs(0);

struct BusCheckLineInput {
  uint32_t dwSize;
  char LineID[32], Designation[32];
  int32_t Direction;  // code of BusDirectionNames
  int32_t SiteCount;
  char DirectionName[32], Version[32];
};
static_assert(sizeof(BusCheckLineInput) == 140);
void Map(Fields f, BusCheckLineInput& r);

struct BusCheckLineOutput {
  uint32_t dwSize;
  char DeviceID[32], LineID[32];
  int32_t RecvStatus;  // 1 updated, 2 not updated
};
static_assert(sizeof(BusCheckLineOutput) == 72);
void Map(Fields f, BusCheckLineOutput& r);

struct BusPoint {
  int32_t Longitude, Latitude;
};

struct BusLineInfo {
  uint32_t dwSize;
  char LineID[32];
  int32_t SiteCount;
  int32_t Direction;  // code of BusDirectionNames
  int32_t SiteNum;
  char SiteID[32], SiteName[32];
  int32_t AreaType;  // 0 enclosure, 1 circle
  int32_t GPSPointNum;
  BusPoint GPSPoint[64];
  int32_t Radius, Speed, DriverTime, TicketPrice;
  TimeSection TimeSchedule[8][6];
  char Designation[64], DirectionName[64], Version[32];
  ExactBool HasLongSiteName;  // 1 to write LongSiteName instead of SiteName
  char LongSiteName[132];
  int32_t LimitDistance;
  int32_t InflexionNum;
  BusPoint Inflexions[64];
  // The caller's array, with InflexionsExNum elements. All of them are written, in place of the elements of Inflexions
  // with the same indexes.
  BusPoint* InflexionsEx;
  int32_t InflexionsExNum;
  int32_t LimitDuration;
  uint8_t Reserved[1008];
  TimeSection TimeScheduleEx[8][36];  // written only by CReqBusDispatchLineInfoEx
};
static_assert(sizeof(BusLineInfo) == 11896);

struct BusDispatchLineInput {
  uint32_t dwSize;
  int32_t count;
  BusLineInfo lines[32];
};
static_assert(sizeof(BusDispatchLineInput) == 380680);
void Map(Fields f, BusDispatchLineInput& r);

struct BusDispatchLineInputEx {
  uint32_t dwSize;
  int32_t count;
  BusLineInfo* lines;  // the caller's array
};
static_assert(sizeof(BusDispatchLineInputEx) == 16);
void Map(Fields f, BusDispatchLineInputEx& r);

// Checks whether the terminal has the given version of a line.
struct CReqBusCheckLineInfo : Request<"bus.checkLine", BusCheckLineInput, BusCheckLineOutput> {};
struct CReqBusDispatchLineInfo : Order<"bus.dispatchLineInfo", BusDispatchLineInput> {};
struct CReqBusDispatchLineInfoEx : Order<"bus.dispatchLineInfo", BusDispatchLineInputEx> {};

}  // namespace Quorin
