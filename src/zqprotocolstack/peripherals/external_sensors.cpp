#include "zqprotocolstack/peripherals/external_sensors.h"

#include <algorithm>

#include "Json/value.h"

namespace Quorin {

void Map(Fields f, NET_IN_START_FIND_EXTERNAL_SENSOR& r) {
  const Fields condition = f["condition"];
  condition("StartTime", r.StartTime);
  condition("EndTime", r.EndTime);
  condition("Granularity", r.Granularity, ",Hour,Day,Month");
  condition("VideoChannel", r.VideoChannel);
  condition("Index", r.Index);
  condition("RecordHour", r.RecordHour);
}

void Map(Fields f, NET_EXTERNAL_SENSOR_RECORD& r) {
  f("VideoChannel", r.VideoChannel);
  f("Index", r.Index);
  f("RecordTime", r.RecordTime);
  f("Data", r.Data);
}

void Map(Fields f, NET_IN_DO_FIND_EXTERNAL_SENSOR& r) {
  f("token", r.token);
  f("begin", r.begin);
  f("count", r.count);
}
bool Map(Fields f, ExternalSensorRecords& r) {
  const int32_t found = f["found"].asInt();
  f("info", r.info, r.count);
  if (found >= 0) r.count = std::min(r.count, found);
  return !f.isNull() && (!found || (f.has("info") && f["info"].isArray()));
}
void CReqDoFindExternalSensor::GetSensorRecords(NET_OUT_DO_FIND_EXTERNAL_SENSOR& out) const {
  out.returned = out.records ? std::min(uint32_t(m_stuOut.count), out.capacity) : 0;
  std::copy_n(m_stuOut.info, out.returned, out.records);
}

}  // namespace Quorin
