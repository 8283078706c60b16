#include "config/storage/backup.h"

#include <algorithm>

#include "Mapping/callers_array.h"
#include "Utils/log.h"
#include "config/command.h"

namespace Quorin {

// Reading keeps the pointer pstuVideoInputs in each of the caller's devices. It empties the elements behind the devices
// that it has read, since writing includes all elements up to MaxDeviceNum that have an szID.
static void Map(Fields f, RecordBackupRestore& r) {
  f.preserve(r.Devices, r.MaxDeviceNum);
  f("BitrateLimit", r.BitrateLimit);
  const Fields devices = f["BackupDevices"];
  const int32_t capacity = r.Devices ? std::max(r.MaxDeviceNum, 0) : 0;
  if (f.reading()) r.RetDeviceNum = devices.isObject() ? std::min(int32_t(devices.size()), capacity) : 0;
  CallersArray<CFG_REMOTE_DEVICE_INFO> list(r.Devices);
  for (int32_t i = 0; i < capacity; ++i) {
    CFG_REMOTE_DEVICE_INFO device = list[uint32_t(i)];
    if (f.writing()) {
      if (device.szID[0]) MapAny<CFG_REMOTE_DEVICE_INFO>(devices.memberAt(i, device.szID), &device);
      continue;
    }
    const Fields sent = devices[devices.keyAt(i)];
    sent.readInto(&device, TypeOf<CFG_REMOTE_DEVICE_INFO>);
    if (!sent.isNull()) devices.memberAt(i, device.szID);
    CopyElement(LayoutOf<CFG_REMOTE_DEVICE_INFO>, &device, r.Devices, size_t(i));
  }
}

// Reading accepts an array of speeds, or a single speed.
static bool Map(Fields f, RecordDownloadSpeed& r) {
  f.preserve(r.Speeds, r.MaxSpeedNum);
  if (f.writing() && r.SpeedNum <= 0) return true;
  if (f.reading() && !f.isArray() && !f.isInt()) {
    LOG(LogError, "Media_RecordDownloadSpeed_Parse Function Parameter table is invalid");
    return false;
  }
  if (!r.Speeds) {
    LOG(LogError, f.reading() ? "Media_RecordDownloadSpeed_Parse Function Parameter is invalid"
                              : "Media_RecordBackup_Packet Function Parameter is invalid.");
    return false;
  }
  const bool many = f.reading() ? f.isArray() : r.SpeedNum > 1;
  if (f.reading()) r.SpeedNum = many ? int32_t(f.size()) : 1;
  for (int32_t i = 0; i < std::min(r.SpeedNum, r.MaxSpeedNum); ++i) Map(many ? f[i] : f, r.Speeds[i]);
  return true;
}

extern const Rows<Command> BackupCommands = {
    Row<RecordBackupRestore>("RecordBackupRestore", OneOrEmpty, NullForShort),
    InPlace(Row<RecordDownloadSpeed>("RecordDownloadSpeed", OneRecord.withCallersMembers().asArray(), WholeText)),
};

}  // namespace Quorin
