// Which spaces of a car park are taken, and how many are free in each of its areas. Also a record with the state of one
// space.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_PARKING_SPACE_STATUS_INFO {
  int32_t Lane;
  int32_t Status;  // 1 taken, 2 free
  char CustomParkNo[32];
  int32_t SpaceType;  // 0 or 1; -1 any other or missing
  char Plate[64];
  Bool Enable;
  uint64_t Time;
  uint8_t Reserved[176];
};

struct NET_PARKING_AREA_STATUS_INFO {
  char Name[32];
  uint32_t Count;
  int32_t SpaceType;  // 0 or 1; -1 any other or missing
  int32_t RemainCnt;
  uint8_t Reserved[252];
};

struct NET_OUT_GET_ALL_PARKING_SPACE_STATUS {
  uint32_t dwSize;
  NET_PARKING_SPACE_STATUS_INFO* pStatus;  // the caller's array, with `nMaxCount` elements
  CountOrNone nMaxCount;
  int32_t nRetCount;
  int32_t sceneType;       // 1 "ParkingSpace", 2 "ParkingStatistics"
  int32_t statisticsMode;  // 1 by area, 2 by space
  NET_PARKING_AREA_STATUS_INFO areas[10];
  int32_t nAreaCount;
};
static_assert(sizeof(NET_OUT_GET_ALL_PARKING_SPACE_STATUS) == 3000);
void Map(Fields f, NET_OUT_GET_ALL_PARKING_SPACE_STATUS& r);

struct CReqGetAllParkingSpaceStatus
    : Request<"trafficParking.getAllParkingSpaceStatus", NoRecord, NET_OUT_GET_ALL_PARKING_SPACE_STATUS> {};

struct ParkingSpaceStatus {  // the library has no request class for this record
  uint32_t dwSize;
  int32_t channel;
  char ParkingNum[32];
  uint32_t PresetNum;
  ExactBool HaveCar, ParkingFault;
  int32_t SnapTimes, SnapInterval;
};
void Map(Fields f, ParkingSpaceStatus& r);

}  // namespace Quorin
