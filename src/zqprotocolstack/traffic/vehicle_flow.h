// How many vehicles a device counted, the cameras that count them, and the car at the pump of a filling station.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"
#include "zqprotocolstack/started_search.h"

namespace Quorin {

struct NET_IN_VEHICLE_FLOW_STAT_GET_GAS_STATION_CAR {
  uint32_t dwSize, Reserved, RequestTime;
  int32_t OperationType;  // written as this number plus 1
  uint32_t OilgunIndex;
  int32_t ReturnType;
};
// Six 4-byte numbers without padding. Reserved keeps its place in the layout although Map doesn't
// write it.
static_assert(sizeof(NET_IN_VEHICLE_FLOW_STAT_GET_GAS_STATION_CAR) == 24);
void Map(Fields f, NET_IN_VEHICLE_FLOW_STAT_GET_GAS_STATION_CAR& r);
struct NET_OUT_VEHICLE_FLOW_STAT_GET_GAS_STATION_CAR {
  uint32_t dwSize;
  int32_t RespondCode;  // 0 to 8; -1 any other or missing
  char Plate[64];
  struct {
    uint32_t Offset, Length;
  } CarImage;
  uint8_t Reserved1[512];
  // 1 other, 2 MPV, 3 SUV, 4 large truck, 5 bus, 6 minibus, 7 pickup, 8 mini carriage, 9 micro truck, 10 carriage,
  // 11 medium truck, 12 medium passenger car, 13 tricycle, 14 motorcycle
  int32_t Category;
  uint8_t Reserved2[12];
};
// The members add up to 4 + 4 + 64 + 8 + 512 + 4 + 12 = 608. Category stands between two reserved
// blocks, so resizing Reserved1 would move it.
static_assert(sizeof(NET_OUT_VEHICLE_FLOW_STAT_GET_GAS_STATION_CAR) == 608);
void Map(Fields f, NET_OUT_VEHICLE_FLOW_STAT_GET_GAS_STATION_CAR& r);

struct NET_VEHICLE_FLOW_STAT_CAMERA {
  uint32_t Channel;
  int32_t Location;  // 1 to 3; 0 any other
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_VEHICLE_FLOW_STAT_CAMERA) == 520);
struct NET_OUT_VEHICLE_FLOW_STAT_GET_CAMERA_LIST {
  uint32_t dwSize;
  int32_t CamerasNum;
  NET_VEHICLE_FLOW_STAT_CAMERA Cameras[256];
};
// 8 bytes of numbers and 256 cameras of 520 bytes give 133128, which is large for a local
// variable.
static_assert(sizeof(NET_OUT_VEHICLE_FLOW_STAT_GET_CAMERA_LIST) == 133128);
void Map(Fields f, NET_OUT_VEHICLE_FLOW_STAT_GET_CAMERA_LIST& r);

struct NET_IN_VEHICLE_FLOW_STAT_START_FIND {
  uint32_t dwSize;
  DateTime StartTime, EndTime;
  char Granularity[8];
  // ChannelsNum belongs to this declaration as a plain int32_t, and it lies behind the 4096 bytes
  // of Channels.
  int32_t Channels[1024], ChannelsNum;
  uint8_t Reserved[1020];
};
// The check relies on a DateTime of 24 bytes: 4 + 48 + 8 + 4096 + 4 + 1020 = 5180.
static_assert(sizeof(NET_IN_VEHICLE_FLOW_STAT_START_FIND) == 5180);
void Map(Fields f, NET_IN_VEHICLE_FLOW_STAT_START_FIND& r);
struct NET_OUT_VEHICLE_FLOW_STAT_START_FIND {
  uint32_t dwSize, TotalCount;
};
static_assert(sizeof(NET_OUT_VEHICLE_FLOW_STAT_START_FIND) == 8);
void Map(Fields f, NET_OUT_VEHICLE_FLOW_STAT_START_FIND& r);

// The caller's part of a page request. It has no token, which VehicleFlowPage adds under the key
// "Token" beside the two numbers here.
struct NET_IN_VEHICLE_FLOW_STAT_DO_FIND {
  uint32_t dwSize, BeginNumber, Count;
};
static_assert(sizeof(NET_IN_VEHICLE_FLOW_STAT_DO_FIND) == 12);
using VehicleFlowPage = SearchPage<NET_IN_VEHICLE_FLOW_STAT_DO_FIND, "Token", "BeginNumber", "Count">;
struct NET_VEHICLE_FLOW_STAT_INFO {
  DateTime StartTime, EndTime;
  uint32_t Total;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_VEHICLE_FLOW_STAT_INFO) == 1072);
struct NET_OUT_VEHICLE_FLOW_STAT_DO_FIND {
  // The caller sets InfoMax before the request, as it is the capacity of Info. InfoNum is the
  // count that reading gives back, while Found is a number from the device.
  uint32_t dwSize, Found, InfoMax, InfoNum;
  NET_VEHICLE_FLOW_STAT_INFO* Info;  // the caller's array, with `InfoMax` elements
};
// Four 4-byte numbers and an 8-byte pointer give 24. With 4-byte pointers the size would be 20 and
// the build would stop.
static_assert(sizeof(NET_OUT_VEHICLE_FLOW_STAT_DO_FIND) == 24);
void Map(Fields f, NET_OUT_VEHICLE_FLOW_STAT_DO_FIND& r);

struct CReqVehicleFlowStatGetGasStationCar
    : Request<"VehicleFlowStat.getGasStationCar", NET_IN_VEHICLE_FLOW_STAT_GET_GAS_STATION_CAR,
              NET_OUT_VEHICLE_FLOW_STAT_GET_GAS_STATION_CAR> {};
struct CReqVehicleFlowStatGetCameraList
    : Request<"VehicleFlowStat.getCameraList", NoRecord, NET_OUT_VEHICLE_FLOW_STAT_GET_CAMERA_LIST> {};
// A search runs in order: startFind gives the token, doFind fetches pages with it, and stopFind
// ends the search with the same token.
struct CReqStartFindVehicleFlowStat : NeedsNoResult<"VehicleFlowStat.startFind", NET_IN_VEHICLE_FLOW_STAT_START_FIND,
                                                    NET_OUT_VEHICLE_FLOW_STAT_START_FIND> {
  // Stays 0 until a reply brings a token. It is a member of the request because the 8-byte output
  // record has no room for it.
  uint32_t m_nToken = 0;

 protected:
  bool ParseResult(const Json::Value& root) override;
};
struct CReqDoFindVehicleFlowStat
    : Request<"VehicleFlowStat.doFind", VehicleFlowPage, NET_OUT_VEHICLE_FLOW_STAT_DO_FIND> {};
struct CReqStopFindVehicleFlowStat : Order<"VehicleFlowStat.stopFind", One<"Token", uint32_t>> {};

}  // namespace Quorin
