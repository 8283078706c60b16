#include "zqprotocolstack/scada/history.h"

#include <algorithm>

namespace Quorin {

void Map(Fields f, NET_IN_SCADA_STARTFIND& r) {
  const Fields condition = f["condition"];
  condition("StartTime", r.StartTime);
  condition["EndTime"].create();
  if (r.HasEndTime) condition("EndTime", r.EndTime);
  condition("DeviceId", r.DeviceId);
  condition("ID", r.ID);
  condition("IDs", r.IDs, r.IDsNum);
}

void Map(Fields f, ScadaPage& r) {
  f("count", r.count);
  f("token", r.token);
  f("beginNumber", r.beginNumber);
}
static void Map(Fields f, ScadaRecord& r) {
  f("Type", r.Type, ",ALL,YC,YX,YT,YK");
  f("ID", r.ID);
  if (r.Type == 2) f("MeasuredVal", r.MeasuredFloat);
  if (r.Type == 3) f("MeasuredVal", r.MeasuredVal);
  if (r.Type == 4) f("SetupVal", r.SetupFloat);
  if (r.Type == 5) f("SetupVal", r.SetupVal);
  f("Status", r.Status);
  f("RecordTime", r.RecordTime);
}
bool Map(Fields f, ScadaRecords& r) {
  const uint32_t found = f["found"].asUInt();
  if (!found) return true;
  f("info", r.items, r.count);
  r.count = int32_t(std::min(uint32_t(r.count), found));
  return f.has("info");
}

}  // namespace Quorin
