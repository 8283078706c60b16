// The distance that a camera measures with its laser.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct LaserDistanceResult {
  uint32_t dwSize;
  uint32_t Distance;  // in the device's unit
  int32_t OverTimeStatus;
  int32_t Status;  // 0 to 7; -1 any other or missing
};
static_assert(sizeof(LaserDistanceResult) == 16);
inline void Map(Fields f, LaserDistanceResult& r) {
  f("Distance", r.Distance);
  f("OverTimeStatus", r.OverTimeStatus);
  f.inRange("Status", r.Status, 0, 7, -1);
}

struct LaserDistance {  // the library has no request class for this record
  uint32_t dwSize, distance;
};
inline void Map(Fields f, LaserDistance& r) { f("distance", r.distance); }

struct CReqGetDistanceRes
    : NeedsParams<"LaserDistMeasure.getDistanceRes", One<"Channel", uint32_t>, LaserDistanceResult> {};

}  // namespace Quorin
