#include "zqprotocolstack/things/smart_home_manager.h"

namespace Quorin {

void Map(Fields f, AllSmartHomeDevices&) { f["Type"].store("All"); }

static void Map(Fields f, NET_SMARTHOME_DEVICE_INFO& r) {
  f("DeviceID", r.DeviceID);
  f("Name", r.Name);
}
// "Devices" is an object. Its members are arrays, one for each type of device.
void Map(Fields f, SmartHomeDevices& r) {
  const Fields types = f["Devices"];
  const int count = types.isObject() ? int(types.size()) : 0;
  size_t capacity = 0;
  for (int i = 0; i < count; ++i) capacity += types[types.keyAt(i)].size();
  r.DevicesNum = 0;
  r.Devices = capacity ? static_cast<NET_SMARTHOME_DEVICE_INFO*>(f.allocate(capacity * sizeof *r.Devices)) : nullptr;
  for (int i = 0; r.Devices && i < count; ++i) {
    const char* name = types.keyAt(i);
    const Fields devices = types[name];
    for (int j = 0; devices.isArray() && j < int(devices.size()); ++j) {
      if (devices[j].isNull()) continue;
      NET_SMARTHOME_DEVICE_INFO& device = r.Devices[r.DevicesNum++];
      MapAny<NET_SMARTHOME_DEVICE_INFO>(devices[j], &device);
      device.Type = CodeOf(name, ",Projector,SequencePower");
    }
  }
}

void Map(Fields f, NET_IN_SMARTHOMEMANAGER_CONFIRMSCENECHANGERESULT& r) {
  f("SceneID", r.SceneID);
  f["Result"].store(r.Result ? 0 : 1);
}

void Map(Fields f, NET_IN_SMARTHOMEMANAGER_CONFIRMAUTHORIZEDRESULT& r) {
  f("TriggerResult", r.TriggerResult);
  f.orNull("QRCode", r.QRCode);
  f("IsTest", r.IsTest);
  f("Timeout", r.Timeout);
  f("ExpiryTime", r.ExpiryTime);
}

}  // namespace Quorin
