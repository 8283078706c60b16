#include "zqprotocolstack/storage/work_groups.h"

#include <algorithm>

#include "Utils/log.h"

namespace Quorin {

void Map(Fields f, WorkGroupDeviceInfosOutput& r) {
  const Fields devices = f["Devices"];
  if (f.writing()) return;
  r.count = int32_t(std::min(devices.size(), 128u));
  if (!r.Devices) return LOG(LogWarning, "pstuDeviceInfo is NULL");
  int32_t filled = 0;
  devices.lent(nullptr, r.Devices, std::min(r.capacity, r.count), filled);
}

void Map(Fields f, WorkGroupDirectoriesOutput& r) {
  const Fields list = f["list"];
  if (f.writing() || list.isNull()) return;
  r.count = int32_t(std::min(list.size(), uint32_t(std::max(r.capacity, 0))));
  for (int32_t i = 0; r.list && i < r.count; ++i) Map(list[i], r.list[i]);
}

void Map(Fields f, WorkGroupInfo& r) {
  const Fields info = f["info"];
  info("State", r.State, ",Normal,Ruined,Error");
  info("TotalSpace", r.TotalSpace);
  info("FreeSpace", r.FreeSpace);
}

}  // namespace Quorin
