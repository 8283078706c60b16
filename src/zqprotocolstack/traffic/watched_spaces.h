// A camera that watches parking spaces: the cars on them, and the lights above them.
#pragma once
#include "zqprotocolstack/records/traffic_car.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_GET_PARKINGSPACE_STATUS {
  uint32_t dwSize, Reserved[2];
  int32_t* Lane;
  CountOrNone LaneNum;
};
static_assert(sizeof(NET_IN_GET_PARKINGSPACE_STATUS) == 32);
void Map(Fields f, NET_IN_GET_PARKINGSPACE_STATUS& r);
struct NET_PARKINGSPACE_STATUS {
  uint32_t dwSize;
  int32_t Lane;
  uint32_t PictureId;
  TrafficCarInfo TrafficCar;  // its pointers are valid until the request reads another reply or is destroyed
};
static_assert(sizeof(NET_PARKINGSPACE_STATUS) == 2768);
struct NET_OUT_GET_PARKINGSPACE_STATUS {
  uint32_t dwSize;
  NET_PARKINGSPACE_STATUS* status;  // the caller's array, with `statusMax` elements
  int32_t statusMax, statusNum;
};
static_assert(sizeof(NET_OUT_GET_PARKINGSPACE_STATUS) == 24);
void Map(Fields f, NET_OUT_GET_PARKINGSPACE_STATUS& r);

struct NET_PARKINGSPACE_LIGHT_INFO {
  uint32_t dwSize;
  int32_t color;  // 0 red, 1 green, -1 any other or missing
  int32_t state;  // 0 to 2; any other number reads as 0 and isn't written
};
static_assert(sizeof(NET_PARKINGSPACE_LIGHT_INFO) == 12);
struct NET_PARKINGSPACE_LIGHT_STATUS {
  uint32_t dwSize;
  int32_t lightsNum;
  NET_PARKINGSPACE_LIGHT_INFO lights[4];
  int32_t delayTime, keepTime;
};
static_assert(sizeof(NET_PARKINGSPACE_LIGHT_STATUS) == 64);
struct NET_OUT_GET_PARKINGSPACE_LIGHT_STATUS {
  uint32_t dwSize;
  NET_PARKINGSPACE_LIGHT_STATUS status;
};
static_assert(sizeof(NET_OUT_GET_PARKINGSPACE_LIGHT_STATUS) == 68);
void Map(Fields f, NET_OUT_GET_PARKINGSPACE_LIGHT_STATUS& r);
struct NET_IN_SET_PARKINGSPACE_LIGHT_STATUS {
  uint32_t dwSize, Reserved;
  NET_PARKINGSPACE_LIGHT_STATUS status;
};
static_assert(sizeof(NET_IN_SET_PARKINGSPACE_LIGHT_STATUS) == 72);
void Map(Fields f, NET_IN_SET_PARKINGSPACE_LIGHT_STATUS& r);

// Deserialize of these requests returns ERR_DATA_INVALID for every error, never the device's error code.
template <Key method, class In, class Out> struct SpaceRequest : Request<method, In, Out, Envelope::WithObject> {
  int Deserialize(const char* text, int length) override {
    return IREQ::Deserialize(text, length) ? ERR_DATA_INVALID : 0;
  }
};
struct CGetParkingSpaceStatus : SpaceRequest<"trafficSnap.getParkingSpaceStatus", NET_IN_GET_PARKINGSPACE_STATUS,
                                             CallersRecord<NET_OUT_GET_PARKINGSPACE_STATUS>> {};
struct CReqGetCarPortLightStatus
    : SpaceRequest<"trafficSnap.getParkingSpaceLightStatus", NoRecord, NET_OUT_GET_PARKINGSPACE_LIGHT_STATUS> {};
struct CReqSetCarPortLightStatus
    : SpaceRequest<"trafficSnap.setParkingSpaceLightStatus", NET_IN_SET_PARKINGSPACE_LIGHT_STATUS, NoRecord> {};

}  // namespace Quorin
