#include "zqprotocolstack/storage/dev_storage.h"

#include "Json/value.h"
#include "Utils/text.h"

namespace Quorin {

using Json::Value;

void Map(Fields f, StorageDevCollectItem& r) { Map(f, r.name); }

bool Map(Fields f, StorageDeviceReply& r) {
  f("device", r.device);
  return f.has("device");
}

bool Map(Fields f, StorageDeviceName& r) {
  if (r.name) f["name"].store(r.name);
  return r.name;
}

void Map(Fields f, StorageFormatPartitionInput& r) {
  if (r.part) f["part"].store(r.part);
  if (r.fs) f["fs"].store(r.fs);
}

void Map(Fields f, StorageHotSpareInput& r) {
  f["enable"].store(!StrCaseCompare(r.enable, "Enable"));
  f["global"].store(!StrCaseCompare(r.scope, "Global"));
  f("name", r.name);
}

void Map(Fields f, StorageFormatPartitionAsynInput& r) {
  f("part", r.part);
  f["formatInfo"]("FSType", r.FSType, ",EXT3,EXT4,XFS,VFAT,ZQFS,JVFS,NTFS");
  f["formatInfo"]("VolumeLabel", r.VolumeLabel);
}

bool Map(Fields f, HarddiskTemperatureInfo& r) {
  constexpr int Temperature = 194;
  const Fields values = f["values"];
  for (int i = 0; values.isArray() && i < int(values.size()); ++i) {
    const Fields value = values[i];
    if (value["ID"].asInt() != Temperature) continue;
    ReadSmartValue(value, r);
    value("Sync", r.Sync);
    return true;
  }
  return false;
}

static void Map(Fields f, StorageSmartValue& r) {
  ReadSmartValue(f, r);
  f("Sync", r.Sync, -1);
}
void Map(Fields f, StorageSmartValues& r) { f("values", r.values, r.count); }

bool CReqStorageDevCollect::PacketParams(Value& root) {
  m_stuInfo.object = 0;
  return Request::PacketParams(root);
}

bool CReqStorageDevFormatPatition::PacketParams(Value& root) {
  if (!m_strPassword.empty()) {
    Value& login = root["params"]["authN"];
    login["mode"] = "pwd";
    login["password"] = m_strPassword.c_str();
  }
  return Order::PacketParams(root);
}

}  // namespace Quorin
