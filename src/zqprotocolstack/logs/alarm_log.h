// The alarms that a device has logged. The library has no request classes for these records; applications define their
// own classes (zqprotocolstack/request.h).
#pragma once
#include "Mapping/fields.h"
#include "Mapping/times.h"

namespace Quorin {

struct NET_IN_ALARM_LOG_LIST {
  uint32_t dwSize;
  char szUuid[64];
};
void Map(Fields f, NET_IN_ALARM_LOG_LIST& r);

struct NET_IN_ALARM_LOG_QUERY {
  uint32_t dwSize;
  char szUuid[64];
  int32_t nQueryID;
};
void Map(Fields f, NET_IN_ALARM_LOG_QUERY& r);

inline constexpr Names LogEventTypeNames =
    ",Motion detect,Input alarm,Video loss,No disk,Disk error,Disk full,Net abort,IP conflict,Temperature alarm,"
    "Power fault";

struct NET_ALARM_LOG {
  int32_t emEventType;  // code of LogEventTypeNames
  int32_t nChannel;
  DateTime stuStartTime;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_ALARM_LOG) == 1056);
struct NET_OUT_ALARM_LOG_LIST {
  uint32_t dwSize;
  int32_t nLogNum;
  NET_ALARM_LOG stuLog[100];
  char szDeviceName[64];
  int32_t nQueryID;
};
void Map(Fields f, NET_OUT_ALARM_LOG_LIST& r);

}  // namespace Quorin
