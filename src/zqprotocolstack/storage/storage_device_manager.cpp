#include "zqprotocolstack/storage/storage_device_manager.h"

#include "Json/value.h"

namespace Quorin {

bool Map(Fields f, StorageVolume& r) {
  f("volume", r.volume, StorageVolumeNames.from(1));
  return r.volume >= 0 && r.volume <= 8;
}

bool Map(Fields f, StorageDeviceNameList& r) {
  f("list", r.names, r.nameNum);
  return f.has("list") && f["list"].isArray();
}

static void Map(Fields f, StorageDeviceInfoBlock& r) { f("device", r.devices, r.deviceNum); }
bool Map(Fields f, StorageDevices& r) {
  const Fields devices = f["device"];
  if (devices.isNull() || !devices.isArray()) return false;
  for (uint32_t i = 0; i < devices.size(); ++i)
    if (devices[int(i)].isNull()) return false;
  Map(f, r.block);
  return true;
}
bool CReqStorageDevMgrGetDevInfos::ParseResult(const Json::Value& root) {
  if (!Request::ParseResult(root)) return false;
  const Context context{true};
  Fields(root["params"], context).callersArray("device", m_stuArray.devices, m_stuArray.capacity, m_stuArray.count);
  return true;
}

static void Map(Fields f, StorageDeviceIostat& r) {
  f("DeviceName", r.DeviceName);
  f("ReadIos", r.ReadIos);
  f("ReadMerges", r.ReadMerges);
  f("ReadSectors", r.ReadSectors);
  f("WriteIos", r.WriteIos);
  f("WriteMerges", r.WriteMerges);
  f("WriteSectors", r.WriteSectors);
  f("Size", r.Size);
  f("Queue", r.Queue);
  f("Wait", r.Wait);
  f("Svctm", r.Svctm);
  f("Util", r.Util);
}
void Map(Fields f, StorageIostats& r) { f("info", r.devices, r.deviceNum); }

}  // namespace Quorin
