// The clock of a device.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct EmptyParams {};  // the "params" of getCurrentTime and getCaps: an empty string
void Map(Fields f, EmptyParams& r);

struct NET_TIME_UTC_INFO {
  uint32_t utc;
  uint8_t Reserved[12];
};
static_assert(sizeof(NET_TIME_UTC_INFO) == 16);
struct CurrentTime {
  DateTimeEx local;  // its member UTC is 0 if "utc" is missing
  NET_TIME_UTC_INFO utc;
};
bool Map(Fields f, CurrentTime& r);

struct UtcCaps {
  bool SupportUTC;
};
bool Map(Fields f, UtcCaps& r);

struct NET_IN_SET_CURRENT_UTC {
  uint32_t utc, tolerance;
  uint8_t Reserved[8];
};
static_assert(sizeof(NET_IN_SET_CURRENT_UTC) == 16);
void Map(Fields f, NET_IN_SET_CURRENT_UTC& r);

struct CReqGetCurrentTime : Request<"global.getCurrentTime", EmptyParams, CurrentTime> {};
struct CReqGetUtcCaps : Request<"global.getCaps", EmptyParams, UtcCaps> {};
struct CReqSetCurrentUTC : Request<"global.setCurrentUTC", NET_IN_SET_CURRENT_UTC> {};

}  // namespace Quorin
