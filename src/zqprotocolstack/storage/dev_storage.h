// Requests about the disks of a device, such as reading their health, formatting them and ejecting them.
#pragma once
#include <string>

#include "zqprotocolstack/records/storage_device.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct StorageDevCollectItem {
  uint32_t dwSize;
  char name[128];
};
static_assert(sizeof(StorageDevCollectItem) == 132);
void Map(Fields f, StorageDevCollectItem& r);

struct StorageDeviceReply {
  StorageDeviceInfo device;
};
bool Map(Fields f, StorageDeviceReply& r);

struct StorageDeviceName {
  const char* name;  // must not be null
};
bool Map(Fields f, StorageDeviceName& r);

struct StorageFormatPartitionInput {
  uint32_t dwSize;
  uint64_t Reserved;
  const char *part, *fs;  // not written if null
};
static_assert(sizeof(StorageFormatPartitionInput) == 32);
void Map(Fields f, StorageFormatPartitionInput& r);

struct StorageHotSpareInput {
  char enable[16];  // "Enable", or any other string to disable the hot spare; ignores case
  char scope[16];   // "Global", or any other string for a hot spare that isn't global; ignores case
  char name[160];
};
static_assert(sizeof(StorageHotSpareInput) == 192);
void Map(Fields f, StorageHotSpareInput& r);

struct StorageFormatPartitionAsynInput {
  uint32_t dwSize;
  uint32_t Reserved;
  char part[32];
  int32_t FSType;  // 1 EXT3, 2 EXT4, 3 XFS, 4 VFAT, 5 ZQFS, 6 JVFS, 7 NTFS
  char VolumeLabel[2108];
};
static_assert(sizeof(StorageFormatPartitionAsynInput) == 2152);
void Map(Fields f, StorageFormatPartitionAsynInput& r);
struct StorageFormatPartitionAsynOutput {
  uint32_t dwSize;
};
inline void Map(Fields, StorageFormatPartitionAsynOutput&) {}

struct HarddiskTemperatureInfo {
  uint32_t dwSize;
  int32_t ID;
  char Name[64];
  int32_t Current, Worst, Threshold;
  char Raw[32];
  int32_t Predict, Sync;
};
static_assert(sizeof(HarddiskTemperatureInfo) == 124);
bool Map(Fields f, HarddiskTemperatureInfo& r);

struct StorageSmartValue {
  uint32_t ID;
  char Name[32];
  uint32_t Current, Worst, Threshold;
  char Raw[32];
  int32_t Predict;
  int32_t Sync;  // -1 if missing
  uint8_t Reserved[256];
};
static_assert(sizeof(StorageSmartValue) == 344);
struct StorageSmartValues {
  uint32_t dwSize;
  int32_t count;
  StorageSmartValue values[64];
};
static_assert(sizeof(StorageSmartValues) == 22024);
void Map(Fields f, StorageSmartValues& r);

// Requests the names of the storage devices. CReqStorageDevInstance sends one of these names, and creates an object for
// that device. The other "devStorage" requests need the object in their RequestInfo.
struct CReqStorageDevCollect
    : Request<"devStorage.factory.getCollect", NoRecord, List<"list", StorageDevCollectItem>, Envelope::WithObject> {
  bool PacketParams(Json::Value& root) override;
};
struct CReqStorageDevInstance : Instance<"devStorage.factory.instance", StorageDeviceName> {};
struct CReqStorageDevDestroy : Order<"devStorage.destroy"> {};

struct CReqStorageDevGetDeviceInfo
    : Request<"devStorage.getDeviceInfo", NoRecord, StorageDeviceReply, Envelope::WithObject> {};
struct CReqStorageDevEject : Order<"devStorage.eject"> {};
struct CReqStorageDevLoad : Order<"devStorage.load"> {};
struct CReqStorageDevFormatPatition : Order<"devStorage.formatPatition", StorageFormatPartitionInput> {
  std::string m_strPassword;  // not written if empty

 protected:
  bool PacketParams(Json::Value& root) override;
};
struct CDevStorageFormatPartitionAsyn
    : Request<"devStorage.formatPartitionAsynEx", StorageFormatPartitionAsynInput, StorageFormatPartitionAsynOutput> {};
struct CReqStorageDevSetHotSpare : Order<"devStorage.setAsHotSpare", StorageHotSpareInput> {};
struct CReqGetHarddiskTemperature : Request<"devStorage.getSmartValue", NoRecord, HarddiskTemperatureInfo> {};
struct CReqGetDevStorageSmartValue : NeedsNoResult<"devStorage.getSmartValue", NoRecord, StorageSmartValues> {};

}  // namespace Quorin
