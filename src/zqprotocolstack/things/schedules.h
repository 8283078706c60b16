// The named schedules of a device. The library has no request classes for these records; applications define their own
// classes (zqprotocolstack/request.h).
#pragma once
#include "Mapping/fields.h"
#include "Mapping/times.h"

namespace Quorin {

struct NET_SCHEDULE_INFO {  // a schedule in a request
  char Name[64];
  int32_t Type;  // 1 of a day, 2 of a week
  TimeSection Days[7][6];
  uint8_t Reserved[260];
};
static_assert(sizeof(NET_SCHEDULE_INFO) == 1504);
struct NET_SCHEDULE_DETAIL_INFO {  // a schedule in a reply
  uint32_t ID;
  int32_t Type;  // 1 of a day, 2 of a week
  char Name[64];
  TimeSection Days[7][6];
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_SCHEDULE_DETAIL_INFO) == 1504);

struct NET_SCHEDULE_LIST {
  uint32_t dwSize;
  int32_t ScheduleListNum;
  NET_SCHEDULE_INFO ScheduleList[32];
};
void Map(Fields f, NET_SCHEDULE_LIST& r);
struct NET_SCHEDULE_ID_LIST {
  uint32_t dwSize;
  int32_t IDNum;
  uint32_t ID[32];
};
void Map(Fields f, NET_SCHEDULE_ID_LIST& r);
struct NET_SCHEDULE_ID_AND_LIST {
  uint32_t dwSize;
  int32_t ScheduleListNum;
  uint32_t ID[32];  // the IDs of the schedules in ScheduleList
  NET_SCHEDULE_INFO ScheduleList[32];
};
void Map(Fields f, NET_SCHEDULE_ID_AND_LIST& r);
struct NET_SCHEDULE_DETAIL_LIST {
  uint32_t dwSize;
  int32_t ScheduleListNum;
  NET_SCHEDULE_DETAIL_INFO ScheduleList[32];
};
void Map(Fields f, NET_SCHEDULE_DETAIL_LIST& r);
struct NET_SCHEDULE_QUERY {
  uint32_t dwSize;
  int32_t Type;  // 1 of a day, 2 of a week, 3 all
};
void Map(Fields f, NET_SCHEDULE_QUERY& r);

}  // namespace Quorin
