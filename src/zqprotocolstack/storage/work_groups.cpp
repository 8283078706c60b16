#include "zqprotocolstack/storage/work_groups.h"

#include <algorithm>

#include "Utils/log.h"

namespace Quorin {

void Map(Fields f, WorkGroupDeviceInfosOutput& r) {
  f.preserve(r.Devices, r.capacity);
  const Fields devices = f["Devices"];
  if (f.writing()) return;
  r.count = int32_t(std::min(devices.size(), 128u));
  if (!r.Devices) return LOG(LogWarning, "pstuDeviceInfo is NULL");
  int32_t filled = 0;
  devices.callersArray(nullptr, r.Devices, r.capacity, filled);
}

void Map(Fields f, WorkGroupDirectoriesOutput& r) { f.callersArray("list", r.list, r.capacity, r.count); }

void Map(Fields f, WorkGroupInfo& r) {
  const Fields info = f["info"];
  info("State", r.State, ",Normal,Ruined,Error");
  info("TotalSpace", r.TotalSpace);
  info("FreeSpace", r.FreeSpace);
}

}  // namespace Quorin
