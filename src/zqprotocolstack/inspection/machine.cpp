#include "zqprotocolstack/inspection/machine.h"

#include "zqprotocolstack/records/x_ray.h"

namespace Quorin {

static void Map(Fields f, XRayDiagnosisState& r) {
  f("State", r.State, -1);
  f("FailReason", r.FailReason, -1);
  f("ConfirmResult", r.ConfirmResult, -1);
  f.ifPresent("Progress", r.Progress);
  f["Report"].ifPresent("Offset", r.ReportOffset);
  f["Report"].ifPresent("Length", r.ReportLength);
  f("DiagnosisResult", r.DiagnosisResult, -1);
}
void Map(Fields f, NET_OUT_XRAY_GET_DIAGNOSIS_STATE& r) { Map(f["StateInfo"], r.Info); }
void Map(Fields f, NET_XRAY_DIAGNOSIS_STATE_INFO& r) { Map(f["StateInfo"], r.Info); }

void Map(Fields f, NET_IN_XRAY_SEND_KEY& r) {
  const Fields message = f["KeyMessage"];
  message("ClientType", r.ClientType);
  message("Key", r.Key);
  message("Action", r.Action);
}
static void Map(Fields f, NET_XRAY_KEY_FUNC_STATE& r) {
  f("Key", r.Key);
  f("State", r.State);
  f("Value", r.Value);
}
void Map(Fields f, NET_OUT_XRAY_GET_ALL_KEY_FUNC_STATE& r) { f("States", r.States, r.Count); }
void Map(Fields f, NET_XRAY_KEY_FUNC_STATE_INFO& r) { f("StateInfo", r.States, r.Count); }
void Map(Fields f, XRayKeyDetach& r) {
  f("SID", r.SID);
  f("ScreenID", r.ScreenID);
}

void Map(Fields f, NET_XRAY_INFRARED_STATE_INFO& r) {
  const Fields info = f["InfraredStateInfo"];
  info.inRange("Channel", r.Channel, 0, 9, -1);
  info("State", r.State);
  info("UtcMilliSecond", r.UtcMilliSecond);
}
static void Map(Fields f, NET_XRAY_CHANNEL_INFO& r) {
  f("DeviceID", r.DeviceID);
  f("RemoteChannel", r.RemoteChannel, -1);
  f("LogicChannel", r.LogicChannel, -1);
}
void Map(Fields f, NET_OUT_XRAY_GET_INOUT_CHANNEL_INFO& r) {
  f("In", r.In);
  f("Out", r.Out);
}
static void Map(Fields f, NET_XRAY_PERIPHERAL_DEVICE& r) {
  f("IP", r.IP);
  f.inRange("Type", r.Type, 0, 2, 0);
}
void Map(Fields f, NET_XRAY_PERIPHERAL_DEVICE_LIST& r) { f("DeviceList", r.Devices, r.DeviceCount); }

void Map(Fields f, NET_OUT_XRAY_SOURCE_CAPS& r) {
  const Fields caps = f["Caps"];
  caps.all("MinCurrent", r.MinCurrent);
  caps.all("MaxCurrent", r.MaxCurrent);
  caps("Channels", r.Channels);
}
static void Map(Fields f, NET_XRAY_OBJECT_CAPS_ITEM& r) {
  f("Type", r.Type);
  f("Name", r.Name);
  f.inRange("Model", r.Model, 0, 1, -1);
}
void Map(Fields f, NET_OUT_XRAY_OBJECT_MANAGER_CAPS& r) {
  f("Objects", r.Objects, r.ObjectCount);
  f.inRange("SupportXRayCustomItem", r.SupportXRayCustomItem, 0, 1, -1);
}
void Map(Fields f, NET_OUT_XRAY_PACKAGE_MANAGER_CAPS& r) {
  f["Caps"]("ObjectTypes", r.ObjectTypes, r.ObjectTypeCount, XRayObjectTypeNames);
}

}  // namespace Quorin
