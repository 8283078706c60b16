// Searches for the measurements of external sensors.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"
#include "zqprotocolstack/started_search.h"

namespace Quorin {

struct NET_IN_START_FIND_EXTERNAL_SENSOR {
  uint32_t dwSize;
  DateTime StartTime, EndTime;
  int32_t Granularity;  // 1 hours, 2 days, 3 months
  uint32_t VideoChannel, Index, RecordHour;
};
void Map(Fields f, NET_IN_START_FIND_EXTERNAL_SENSOR& r);

struct NET_EXTERNAL_SENSOR_RECORD {
  int32_t VideoChannel, Index;
  DateTime RecordTime;
  double Data;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_EXTERNAL_SENSOR_RECORD) == 1064);
void Map(Fields f, NET_EXTERNAL_SENSOR_RECORD& r);

using NET_OUT_START_FIND_EXTERNAL_SENSOR = SizedStartedSearch<uint32_t, int32_t>;
struct NET_IN_DO_FIND_EXTERNAL_SENSOR {
  uint32_t dwSize;
  uint32_t token, begin, count;
};
void Map(Fields f, NET_IN_DO_FIND_EXTERNAL_SENSOR& r);
struct ExternalSensorRecords {
  NET_EXTERNAL_SENSOR_RECORD* info;  // belongs to the request, and is valid until the next reply
  int32_t count;
};
bool Map(Fields f, ExternalSensorRecords& r);
struct NET_OUT_DO_FIND_EXTERNAL_SENSOR {
  uint32_t dwSize;
  uint32_t returned, capacity;
  NET_EXTERNAL_SENSOR_RECORD* records;  // the caller's array, with `capacity` elements
};

struct CReqStartFindExternalSensor : Request<"ExternalSensorManager.startFind", NET_IN_START_FIND_EXTERNAL_SENSOR,
                                             NET_OUT_START_FIND_EXTERNAL_SENSOR> {};
struct CReqDoFindExternalSensor
    : Request<"ExternalSensorManager.doFind", NET_IN_DO_FIND_EXTERNAL_SENSOR, ExternalSensorRecords> {
  // Copies the records in m_stuOut, up to the capacity of out.records.
  void GetSensorRecords(NET_OUT_DO_FIND_EXTERNAL_SENSOR& out) const;
};
struct CReqStopFindExternalSensor : Request<"ExternalSensorManager.stopFind", One<"token", uint32_t>> {};

}  // namespace Quorin
