#include "zqprotocolstack/scada/subscriptions.h"

#include "Mapping/versions.h"

namespace Quorin {

static void Map(Fields f, NET_SCADA_ALARM_INFO& r) {
  f("DeviceId", r.DeviceId);
  f("ID", r.ID);
  f("AlarmFlag", r.AlarmFlag);
  f("AlarmTime", r.AlarmTime);
  f("AlarmLevel", r.AlarmLevel);
  f("SerialNo", r.SerialNo);
  f("AlarmDesc", r.AlarmDesc);
  f("SignalName", r.SignalName);
}
bool Map(Fields f, NET_NOTIFY_ALARMINFO& r) {
  const Fields info = f["info"];
  f("info", r.Info, r.InfoNum);
  for (int i = 0; i < r.InfoNum; ++i) info[i]("EventValue", r.Extra[i].EventValue);
  return info.isArray();
}

static void Map(Fields f, NET_SCADA_DATA_INFO& r) {
  f("Time", r.Time);
  f("ID", r.ID);
  f("Type", r.Type);
  f("Unit", r.Unit);
  f("Status", r.Status);
  f("SetupVal", r.SetupVal);
  f("MeasuredVal", r.MeasuredVal);
  f("Address", r.Address);
}
void Map(Fields f, NET_NOTIFY_DATA& r) {
  f("DeviceId", r.DeviceId);
  f("Info", r.Info, r.InfoNum);
}

static constexpr const char* AttachTypes = "UNKOWN,ALL,YC,YX";

static void Map(Fields f, NET_SCADA_POINT_INFO& r) {
  const char* value = f.has("Value") ? "Value" : "value";
  f("DevName", r.DevName);
  f("Type", r.Type, AttachTypes);
  f("PointName", r.PointName);
  if (r.Type == 2) f(value, r.ValueFloat);
  else f(value, r.Value);
  f("FSUID", r.FSUID);
  f("ID", r.ID);
  f("DeviceId", r.DeviceId);
  MapTimeWithMs(f["RecordTime"], r.RecordTime);
}
void Map(Fields f, NET_NOTIFY_POINTINFO& r) {
  SetSizes(LayoutOf<NET_NOTIFY_POINTINFO>, &r);
  f("info", r.Info, r.InfoNum);
}

void Map(Fields f, NET_IN_SCADA_ATTACH& r) { f("type", r.Type, Names(AttachTypes).writeUnnamedAs(0)); }
bool CReqSCADAPointInfoAttach::ReadNotice(const Json::Value& params) {
  Arena arena;
  auto* points = static_cast<NET_NOTIFY_POINTINFO*>(arena.allocate(sizeof(NET_NOTIFY_POINTINFO)));
  if (!points) return false;
  Read(params, *points);
  Notify(points);
  return true;
}

}  // namespace Quorin
