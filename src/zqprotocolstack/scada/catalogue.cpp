#include "zqprotocolstack/scada/catalogue.h"

namespace Quorin {

void Map(Fields f, NET_IN_SCADA_GETPOINTLIST& r) { f("type", r.type); }
static void Map(Fields f, NET_SCADA_POINT_LIST_INFO& r) {
  f("Index", r.Index, r.IndexNum);
  f("Path", r.Path);
}
bool Map(Fields f, NET_OUT_SCADA_GETPOINTLIST& r) {
  f("info", r.Info, r.InfoNum);
  return f["info"].isArray();
}

void Map(Fields f, NET_IN_SCADA_GETINFO& r) { f.orNull("type", r.type, Names("All,YC,YX").from(1).omitUnnamed()); }
static void Map(Fields f, NET_SCADA_INFO& r) {
  f("DevName", r.DevName);
  f("YX", r.YX, r.YXNum);
  f("YC", r.YC, r.YCNum);
}
bool Map(Fields f, NET_OUT_SCADA_GETINFO& r) {
  f("info", r.Info, r.InfoNum);
  return f["info"].isArray();
}

void Map(Fields f, NET_IN_SCADA_GETCAPS& r) { f("name", r.name, Names("All,DevInfo").from(1).omitUnnamed()); }
static void Map(Fields f, NET_SCADA_CAPS_INFO& r) {
  f("DevType", r.DevType);
  f("DevName", r.DevName, r.DevNameNum);
}
bool Map(Fields f, NET_OUT_SCADA_GETCAPS& r) {
  f["caps"]("DevInfo", r.DevInfo, r.DevInfoNum);
  return f["caps"]["DevInfo"].isArray();
}

bool Map(Fields f, NET_SCADA_DEVICE_INFO& r) {
  f("DeviceId", r.DeviceId);
  f("DevName", r.DevName);
  f("DevCode", r.DevCode);
  f("Slot", r.Slot);
  f("Level", r.Level);
  return !f.isNull();
}

static void Map(Fields f, NET_SCADA_DEVICE_STATE_INFO& r) {
  f("DevStatus", r.DevStatus);
  f("DeviceId", r.DeviceId);
  f("DevName", r.DevName);
}
static void Map(Fields f, NET_SCADA_DEVICE_STATUS_INFO& r) {
  f("DevType", r.DevType, ScadaDeviceTypeNames);
  f("DevInfo", r.DevInfo, r.DevInfoNum);
}
void Map(Fields f, NET_OUT_SCADA_GETDEVICESTATUS& r) { f("status", r.Status, r.StatusNum); }

static void Map(Fields f, NET_SCADA_DEVICE_DEPLOY_INFO& r) {
  f("DeviceId", r.DeviceId);
  f("DeployEnable", r.DeployEnable);
}
void Map(Fields f, NET_OUT_SCADA_GETDEVDEPLOYMODE& r) {
  f("FsuDeployEnable", r.FsuDeployEnable);
  f("DeviceList", r.DeviceList, r.DeviceListNum);
}
void Map(Fields f, NET_OUT_SCADA_SETDEVDEPLOYMODE& r) { Map(f, static_cast<ScadaOutcome<128>&>(r)); }

}  // namespace Quorin
