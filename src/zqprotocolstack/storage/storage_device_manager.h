// Requests for the names, the data and the I/O statistics of a device's storage devices.
#pragma once
#include "zqprotocolstack/records/storage_device.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct StorageVolume {
  // 1 physical, 2 RAID, 3 group, 4 iSCSI, 5 single physical, 6 global spare, 7 NAS, 8 single RAID. 0 is sent as an
  // empty string. If volume is any other number, the request is not sent.
  int32_t volume;
};
bool Map(Fields f, StorageVolume& r);

struct StorageDeviceNameList {
  uint32_t dwSize;
  int32_t nameNum;
  char names[128][128];
};
static_assert(sizeof(StorageDeviceNameList) == 16392);
bool Map(Fields f, StorageDeviceNameList& r);

struct StorageDeviceInfoBlock {
  uint32_t dwSize;
  int32_t deviceNum;
  StorageDeviceInfo devices[128];
};
static_assert(sizeof(StorageDeviceInfoBlock) == 1718280);
struct DeviceInfoArray {
  uint32_t dwSize;
  int32_t count, capacity;
  StorageDeviceInfo* devices;  // the caller's array
};
static_assert(sizeof(DeviceInfoArray) == 24);
struct StorageDevices {
  StorageDeviceInfoBlock* block;  // belongs to the request, and is valid until the next reply
};
bool Map(Fields f, StorageDevices& r);

struct StorageDeviceIostat {
  char DeviceName[32];
  uint32_t ReadIos, ReadMerges;
  uint64_t ReadSectors;
  uint32_t WriteIos, WriteMerges;
  uint64_t WriteSectors;
  uint32_t Size, Queue, Wait, Svctm, Util;
  uint8_t Reserved[132];
};
static_assert(sizeof(StorageDeviceIostat) == 216);
struct StorageIostats {
  uint32_t dwSize;
  int32_t deviceNum;
  StorageDeviceIostat devices[512];
};
static_assert(sizeof(StorageIostats) == 110600);
void Map(Fields f, StorageIostats& r);

struct CReqStorageDevMgrInstance : Instance<"StorageDeviceManager.factory.instance"> {};
struct CReqStorageDevMgrDestroy : Order<"StorageDeviceManager.destroy"> {};
struct CReqStorageDevMgrGetDevNames
    : Request<"StorageDeviceManager.getDeviceList", StorageVolume, StorageDeviceNameList> {};
struct CReqStorageDevMgrGetDevInfos : Request<"StorageDeviceManager.getDeviceInfos", StorageVolume, StorageDevices> {
  DeviceInfoArray m_stuArray = {};  // the caller may set an array here, to which the devices are copied, too

 protected:
  bool ParseResult(const Json::Value& root) override;
};
struct CReqStorageDeviceIostats : Request<"StorageDeviceManager.getDeviceIostats", NoRecord, StorageIostats> {};

}  // namespace Quorin
