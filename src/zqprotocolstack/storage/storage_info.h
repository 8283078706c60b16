// The disks and partitions of a device, its tanks (enclosures for disks), when the recordings of each channel begin and
// end, and notifications about recorded files.
#pragma once
#include <pthread.h>

#include <list>
#include <vector>

#include "Mapping/times.h"
#include "zqprotocolstack/storage/array_result.h"

namespace Quorin {

class COSEvent;

struct StoragePartitionAllInfo {
  Bool IsError;
  int32_t Type;  // 1 read and write, 2 read only, 3 generic
  double TotalBytes, UsedBytes;
  char Path[128];
  Bool IsFsChecking;
  uint8_t Reserved[124];
};
static_assert(sizeof(StoragePartitionAllInfo) == 280);

struct StorageDeviceAllInfo {
  char Name[32];
  Bool CantHotPlug;
  float LifePercent;
  int32_t LockState, SDEncryptFlag, HealthDataFlag;  // 0 to 2, -1 any other or missing
  int32_t State;                                     // 1 error, 2 initializing, 3 success
  StoragePartitionAllInfo Detail[12];
  int32_t DetailNum;
  uint8_t Reserved[516];
};
static_assert(sizeof(StorageDeviceAllInfo) == 3936);

struct StorageAllInfo {
  uint32_t dwSize;
  int32_t DeviceNum;
  StorageDeviceAllInfo Devices[8];
};
static_assert(sizeof(StorageAllInfo) == 31496);
void Map(Fields f, StorageAllInfo& r);

struct StorageTankInfo {
  struct Tank {
    int32_t SlotNum;
    uint8_t Reserved[2044];
  };
  uint32_t dwSize;
  int32_t TankNum;
  Tank Tanks[32];
};
static_assert(sizeof(StorageTankInfo) == 65544);
void Map(Fields f, StorageTankInfo& r);

struct BoundTimeQuery {
  uint32_t dwSize;
  CountOrNone ChannelNum;
  uint32_t* Channels;  // the caller's array
};
static_assert(sizeof(BoundTimeQuery) == 16);
void Map(Fields f, BoundTimeQuery& r);

struct ChannelBoundTime {
  uint32_t Channel;
  DateTime StartTime, EndTime;
  uint8_t Reserved[1020];
};
static_assert(sizeof(ChannelBoundTime) == 1072);
void Map(Fields f, ChannelBoundTime& r);

// `count` is the number of channels in the reply, which may be larger than `capacity`.
struct ChannelBoundTimes : ArrayResult<"time", ChannelBoundTime> {};
void Map(Fields f, ChannelBoundTimes& r);

struct StorageRecordInfo {
  uint32_t dwSize;
  int32_t Channel;
  char FileName[260];
  uint32_t Type;
  int32_t IsDeleted;
};
static_assert(sizeof(StorageRecordInfo) == 276);

struct RecordInfoAttachParam {
  uint32_t dwSize;
  int32_t Interval, Delay;
  // The library doesn't call this function, but copies cbNotify and dwUser to each RecordInfoBatch.
  void* cbNotify;
  uint64_t dwUser;
};
static_assert(sizeof(RecordInfoAttachParam) == 32);
void Map(Fields f, RecordInfoAttachParam& r);

struct RecordInfoBatch {  // the files of one notification
  std::vector<StorageRecordInfo> records;
  uint64_t first, second;  // the values that were passed to CReqStorageAttachRecordInfo::SetRequest
  void* cbNotify;
  uint64_t dwUser;
};

struct CReqStorageInstance : Instance<"storage.factory.instance"> {};
struct CReqStorageDestroy : Request<"storage.destroy"> {};
struct CReqGetDeviceAllInfo : NeedsParams<"storage.getDeviceAllInfo", NoRecord, StorageAllInfo> {};
struct CReqGetStorageTankInfo : Request<"storage.getTankInfo", NoRecord, StorageTankInfo> {};
struct CGetStorageBoundTime : Request<"storage.getBoundTime", BoundTimeQuery, ChannelBoundTimes> {};

// The caller passes a list, a mutex and an event to SetQueue. To deliver the files of a notification, the request locks
// the mutex, adds a batch with the files to the list, unlocks the mutex, and sets the event unless it is null. The
// caller must delete the batches. GetResult returns 1 after a reply has been read.
class CReqStorageAttachRecordInfo
    : public Attach<"storage.attachRecordInfo", "client.notifyRecordInfo", NoRecord, RecordInfoAttachParam> {
 public:
  void SetRequest(const RequestInfo& info, const RecordInfoAttachParam& in, uint64_t first, uint64_t second);
  void SetQueue(std::list<RecordInfoBatch*>* batches, pthread_mutex_t* mutex, COSEvent* event);

 protected:
  bool ParseResult(const Json::Value& root) override;
  bool ReadNotice(const Json::Value& params) override;

 private:
  uint64_t m_nFirst = 0, m_nSecond = 0;
  std::list<RecordInfoBatch*>* m_pBatches = nullptr;
  pthread_mutex_t* m_pMutex = nullptr;
  COSEvent* m_pEvent = nullptr;
};

}  // namespace Quorin
