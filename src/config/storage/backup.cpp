#include "config/storage/backup.h"

#include <algorithm>

#include "Utils/log.h"
#include "config/command.h"

namespace Quorin {

// Reading lends each device the list of video inputs that the caller's one has.
static void Map(Fields f, RecordBackupRestore& r) {
  constexpr const Layout& layout = LayoutOf<CFG_REMOTE_DEVICE_INFO>;
  f("BitrateLimit", r.BitrateLimit);
  const Fields devices = f["BackupDevices"];
  const uint32_t stride = r.Devices ? r.Devices->dwSize : 0;
  int32_t n = stride ? r.MaxDeviceNum : 0;
  if (f.reading()) r.RetDeviceNum = n = devices.isObject() ? std::clamp(int32_t(devices.size()), 0, std::max(n, 0)) : 0;
  for (int32_t i = 0; i < n; ++i) {
    char* callers = reinterpret_cast<char*>(r.Devices) + size_t(i) * stride;
    CFG_REMOTE_DEVICE_INFO device = {.dwSize = sizeof device};
    if (f.reading()) {
      if (!devices.has(devices.nameAt(i))) continue;
      LendLists(layout, callers, &device, stride);
      Map(devices.named(i, device.szID), device);
      CopyVersion(layout, &device, callers, sizeof device, stride);
    } else {
      CopyVersion(layout, callers, &device, stride);
      if (device.szID[0]) Map(devices.named(i, device.szID), device);
    }
  }
}

// A single speed stands without a list.
static bool Map(Fields f, RecordDownloadSpeed& r) {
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
  if (f.reading()) r.SpeedNum = std::clamp(many ? int32_t(f.size()) : 1, 0, std::max(r.MaxSpeedNum, 0));
  for (int32_t i = 0; i < r.SpeedNum; ++i) Map(many ? f[i] : f, r.Speeds[i]);
  return true;
}

static void Map(Fields f, SnapConfig& r) { f("TimeSection", r.TimeSection); }

extern const Rows<Command> BackupCommands = {
    Row<RecordBackupRestore>("RecordBackupRestore", OneKeptAlways, NullForShort),
    InPlace(Row<RecordDownloadSpeed>("RecordDownloadSpeed", OneKept, WholeText)),
    Row<SnapConfig>("Snap", OneKeptAlways, NullForShort),
};

}  // namespace Quorin
