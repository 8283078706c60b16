// The storage work groups of a device: their disks, their directories, their state and their space. CWorkGroupInstance
// creates an object for a group, which the other requests need in their RequestInfo.
#pragma once
#include "zqprotocolstack/records/storage_device.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct WorkGroupDeviceInfosOutput {
  uint32_t dwSize;
  uint32_t Reserved;
  StorageDeviceInfo* Devices;  // the caller's array
  int32_t capacity;
  int32_t count;  // how many disks the group has, up to 128; may be larger than capacity
};
static_assert(sizeof(WorkGroupDeviceInfosOutput) == 24);
void Map(Fields f, WorkGroupDeviceInfosOutput& r);

struct WorkGroupDirectoriesOutput {
  uint32_t dwSize;
  int32_t capacity;
  char (*list)[256];  // the caller's array
  int32_t count;
  uint32_t Reserved;
};
static_assert(sizeof(WorkGroupDirectoriesOutput) == 24);
void Map(Fields f, WorkGroupDirectoriesOutput& r);

struct WorkGroupInfo {  // the library has no request class for this record
  uint32_t dwSize;
  int32_t State;  // 1 normal, 2 ruined, 3 error
  int32_t TotalSpace, FreeSpace;
};
void Map(Fields f, WorkGroupInfo& r);

struct CWorkGroupInstance : Instance<"workGroup.factory.instance", One<"name", char[32]>> {};
struct CWorkGroupDestroy : Request<"workGroup.destroy"> {};
struct CGetWorkGroupDeviceInfos : Request<"workGroup.getDeviceInfos", NoRecord, WorkGroupDeviceInfosOutput> {};
struct CReqGetWorkGroupDirectories : Request<"workGroup.getDirectories", NoRecord, WorkGroupDirectoriesOutput> {};

}  // namespace Quorin
