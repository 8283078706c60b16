// Commands to the equipment of a junction or a car park's entrance: open the barrier gate, close it or keep it closed
// for a time, record a violation, take a snapshot, force the traffic lights.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_OPEN_STROBE {
  uint32_t dwSize, Reserved1;
  char plateNumber[64];
  int32_t openType;  // 1 normal, 2 as a test, 3 by hand
  int32_t location;
  char customParkNo[32];
  Bool isAutoOpen, isTrustCar;
  int32_t entryOrExitType;
  uint8_t Reserved2[4];
  char key[32];
};
static_assert(sizeof(NET_IN_OPEN_STROBE) == 160);
void Map(Fields f, NET_IN_OPEN_STROBE& r);

struct NET_IN_CLOSE_STROBE {
  uint32_t dwSize, Reserved;
  int32_t location;
  char customParkNo[32], key[32];
};
static_assert(sizeof(NET_IN_CLOSE_STROBE) == 76);
void Map(Fields f, NET_IN_CLOSE_STROBE& r);

struct NET_IN_FORBID_OPEN_STROBE {
  uint32_t dwSize, Reserved;
  int32_t time;
};
static_assert(sizeof(NET_IN_FORBID_OPEN_STROBE) == 12);
void Map(Fields f, NET_IN_FORBID_OPEN_STROBE& r);

struct NET_IN_FORCE_BREAKING {  // makes the device record a violation on some lanes
  uint32_t dwSize, Reserved;
  int32_t laneMask;
  int32_t breakingType;  // code of an event type
  Bool lastRecognized;
};
static_assert(sizeof(NET_IN_FORCE_BREAKING) == 20);
void Map(Fields f, NET_IN_FORCE_BREAKING& r);

struct NET_IN_FORCE_TRAFFIC_LIGHT_STATE {
  uint32_t dwSize;
  uint32_t direction;  // a mask: 1 straight, 2 left, 4 right, 8 U-turn
};
void Map(Fields f, NET_IN_FORCE_TRAFFIC_LIGHT_STATE& r);

struct CReqOpenStrobe : Request<"trafficSnap.openStrobe", NET_IN_OPEN_STROBE> {};
struct CReqCloseStrobe : Request<"trafficSnap.closeStrobe", NET_IN_CLOSE_STROBE, NoRecord, Envelope::WithObject> {};
struct CReqForbidOpenStrobe
    : Request<"trafficSnap.forbidOpenStrobe", NET_IN_FORBID_OPEN_STROBE, NoRecord, Envelope::WithObject> {};
struct CReqForceBreaking : Request<"trafficSnap.forceBreaking", NET_IN_FORCE_BREAKING, NoRecord, Envelope::WithObject> {
};
struct CReqManTrafficSnap : Request<"trafficSnap.manSnap"> {};
struct CReqForceLightState
    : Request<"trafficSnap.forceTrafficLightState", NET_IN_FORCE_TRAFFIC_LIGHT_STATE, NoRecord, Envelope::WithObject> {
};

}  // namespace Quorin
