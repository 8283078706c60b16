#include "zqprotocolstack/storage/storage_info.h"

#include <memory>
#include <new>

#include "Json/value.h"
#include "Utils/os_event.h"
#include "Utils/os_mutex.h"

namespace Quorin {

static void Map(Fields f, StoragePartitionAllInfo& r) {
  f("IsError", r.IsError);
  f("Type", r.Type, ",ReadWrite,ReadOnly,Generic");
  f("TotalBytes", r.TotalBytes);
  f("UsedBytes", r.UsedBytes);
  f("Path", r.Path);
  f("IsFsChecking", r.IsFsChecking);
}
static void Map(Fields f, StorageDeviceAllInfo& r) {
  f("Name", r.Name);
  f("CantHotPlug", r.CantHotPlug);
  // Some devices send the name of this member with a space at its end.
  f(f.has("LifePercent") ? "LifePercent" : "LifePercent ", r.LifePercent);
  f.inRange("LockState", r.LockState, 0, 2, -1);
  f.inRange("SDEncryptFlag", r.SDEncryptFlag, 0, 2, -1);
  f.inRange("HealthDataFlag", r.HealthDataFlag, 0, 2, -1);
  f("State", r.State, ",Error,Initializing,Success");
  f("Detail", r.Detail, r.DetailNum);
}
void Map(Fields f, StorageAllInfo& r) { f("info", r.Devices, r.DeviceNum); }

static void Map(Fields f, StorageTankInfo::Tank& r) { f("SlotNum", r.SlotNum); }
void Map(Fields f, StorageTankInfo& r) { f("tank", r.Tanks, r.TankNum); }

void Map(Fields f, BoundTimeQuery& r) { f("channelList", r.Channels, r.ChannelNum); }
void Map(Fields f, ChannelBoundTime& r) {
  f("Channel", r.Channel);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
}
void Map(Fields f, ChannelBoundTimes& r) {
  f.callersArray("time", r.items, r.capacity, r.count);
  r.count = int32_t(f["time"].size());
}

static void Map(Fields f, StorageRecordInfo& r) {
  f("Channel", r.Channel);
  f("FileName", r.FileName);
  f("Type", r.Type);
  f("State", r.IsDeleted, ",Deleted");
}
void Map(Fields f, RecordInfoAttachParam& r) {
  f("Interval", r.Interval);
  f("Delay", r.Delay);
}

void CReqStorageAttachRecordInfo::SetRequest(const RequestInfo& info, const RecordInfoAttachParam& in, uint64_t first,
                                             uint64_t second) {
  Attach::SetRequest(info, in);
  m_nFirst = first;
  m_nSecond = second;
}
void CReqStorageAttachRecordInfo::SetQueue(std::list<RecordInfoBatch*>* batches, pthread_mutex_t* mutex,
                                           COSEvent* event) {
  m_pBatches = batches;
  m_pMutex = mutex;
  m_pEvent = event;
}
bool CReqStorageAttachRecordInfo::ParseResult(const Json::Value& root) {
  m_nErrorCode = 0;
  if (IsReply(root)) m_nResult = 1;
  const bool good = ParseReplyOrNotice(root);
  if (!good && !m_nErrorCode) m_nErrorCode = uint32_t(ERR_DATA_INVALID);
  return good;
}
bool CReqStorageAttachRecordInfo::ReadNotice(const Json::Value& params) {
  const Json::Value& info = params["info"];
  if (!m_pBatches || !m_pMutex) {
    m_nErrorCode = uint32_t(-1);
    return false;
  }
  if (info.type() != Json::TypeArray || !info.size()) return false;
  if (info.size() > Arena::Budget / sizeof(StorageRecordInfo)) return false;
  std::unique_ptr<RecordInfoBatch> batch(new (std::nothrow) RecordInfoBatch{
      std::vector<StorageRecordInfo>(info.size()), m_nFirst, m_nSecond, m_stuIn.cbNotify, m_stuIn.dwUser});
  if (!batch) {
    m_nErrorCode = uint32_t(ERR_NO_MEMORY);
    return false;
  }
  for (uint32_t i = 0; i < info.size(); ++i) Read(info[int(i)], batch->records[i]);
  {
    const MutexPointerGuard lock(m_pMutex);
    m_pBatches->push_back(batch.get());
    batch.release();
  }
  if (m_pEvent) m_pEvent->SetEvent();
  return true;
}

}  // namespace Quorin
