// What a device tells of its storage: disks, partitions and tanks, and when and what was recorded.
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
  int32_t Type;  // 1 to read and write, 2 to read, 3 generic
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
  int32_t LockState, SDEncryptFlag, HealthDataFlag;  // 0 to 2, -1 for any other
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
  uint32_t* Channels;  // the caller's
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

struct ChannelBoundTimes : ArrayResult<"time", ChannelBoundTime> {};  // the count is that of all channels there are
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
  void* cbNotify;  // not called here: it goes with each batch, as the next
  uint64_t dwUser;
};
static_assert(sizeof(RecordInfoAttachParam) == 32);
void Map(Fields f, RecordInfoAttachParam& r);

struct RecordInfoBatch {  // of one notification
  std::vector<StorageRecordInfo> records;
  uint64_t first, second;  // as given to SetRequest
  void* cbNotify;
  uint64_t dwUser;
};

struct CReqStorageInstance : Instance<"storage.factory.instance"> {};
struct CReqStorageDestroy : Request<"storage.destroy"> {};
struct CReqGetDeviceAllInfo : NeedsParams<"storage.getDeviceAllInfo", NoRecord, StorageAllInfo> {};
struct CReqGetStorageTankInfo : Request<"storage.getTankInfo", NoRecord, StorageTankInfo> {};
struct CGetStorageBoundTime : Request<"storage.getBoundTime", BoundTimeQuery, ChannelBoundTimes> {};

// Puts the files of each notification into the caller's list, under its mutex, and then sets its event, if there is
// one. A batch is the caller's to delete. GetResult tells whether there was a reply.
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
