/*
 * Checks storage device details, the time span recorded per channel, and the feed of recorded
 * files. The first two parse replies into fixed or caller-supplied arrays. The feed differs: each
 * notice becomes a RecordInfoBatch that is put on a queue and announced through an event, so
 * SetQueue has to be called before notices can be delivered.
 */
#include "zqprotocolstack/storage/storage_info.h"

#include "Utils/os_event.h"
#include "Utils/os_mutex.h"
#include "zqprotocolstack/check_request.h"

TEST(StorageInfo, Devices) {
  const auto get = std::make_unique<CReqGetDeviceAllInfo>();
  EXPECT_TRUE(Accepts(
      *get,
      R"({"result":true,"params":{"info":)" +
          ListOf(
              10,
              R"({"Name":"n","CantHotPlug":true,
      "LifePercent ":1.5,"LockState":2,"SDEncryptFlag":3,"HealthDataFlag":"1","State":"Success","Detail":)" +
                  ListOf(
                      15,
                      R"({"IsError":true,"Type":"ReadOnly","TotalBytes":3e12,"UsedBytes":2,"Path":"p","IsFsChecking":true})") +
                  "}") +
          "}}"));
  const StorageDeviceAllInfo& r = get->m_stuOut.Devices[7];
  const StoragePartitionAllInfo& p = r.Detail[11];
  // Ten devices are cut to 8 and fifteen partitions to 12, so indexes 7 and 11 are the last ones.
  // SDEncryptFlag 3 and a HealthDataFlag given as text both read as -1. LifePercent arrives under
  // a key that ends in a space.
  EXPECT_EQ(Values(get->m_stuOut.DeviceNum, r.Name, r.CantHotPlug, r.LifePercent, r.LockState, r.SDEncryptFlag,
                   r.HealthDataFlag, r.State, r.DetailNum),
            "8 n 1 1.5 2 -1 -1 3 12");
  EXPECT_EQ(Values(p.IsError, p.Type, p.TotalBytes, p.UsedBytes, p.Path, p.IsFsChecking), "1 2 3e+12 2 p 1");
  EXPECT_EQ(get->Deserialize(R"({"result":true})", 0), ERR_DATA_INVALID);

  const auto tanks = std::make_unique<CReqGetStorageTankInfo>();
  EXPECT_TRUE(Accepts(*tanks, R"({"result":true,"params":{"tank":[{"SlotNum":4},{"SlotNum":5}]}})"));
  EXPECT_EQ(Values(tanks->m_stuOut.TankNum, tanks->m_stuOut.Tanks[1].SlotNum), "2 5");
}

TEST(StorageInfo, BoundTimes) {
  uint32_t channels[] = {4, 5};
  // One element more than the limit of 3 given below, to reveal a write past the end.
  ChannelBoundTime times[4] = {};
  CGetStorageBoundTime get;
  get.SetRequest({}, {0, {2}, channels}, {{0, 3, times, 0}});
  EXPECT_EQ(Call(get), "storage.getBoundTime " + Line(R"({"channelList":[4,5]})"));
  get.m_stuOut = {{0, 3, times, 0}};
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"time":)" + ListOf(5, R"({"Channel":4,
      "StartTime":"2024-01-05 03:04:05","EndTime":"2024-01-06 03:04:05"})") +
                               "}}"));
  // The count is 5, the number received, although three entries were stored. Code that walks the
  // array must stop at its capacity as well as at the count.
  EXPECT_EQ(
      Values(get.m_stuOut.count, times[2].Channel, times[2].StartTime.Day, times[2].EndTime.Day, times[3].Channel),
      "5 4 5 6 0");
}

TEST(StorageInfo, RecordedFiles) {
  std::list<RecordInfoBatch*> batches;
  pthread_mutex_t mutex;
  InitMutex(&mutex);
  COSEvent event;
  event.CreateEvent(false, false);
  CReqStorageAttachRecordInfo attach;
  int called = 0;
  // The callback pointer and the 7 are not part of the request. They are kept, with 1 and 2, and
  // copied into every batch so that its receiver knows whom to notify.
  attach.SetRequest({}, {0, 5, 6, &called, 7}, 1, 2);
  EXPECT_EQ(Call(attach), "storage.attachRecordInfo " + Line(R"({"Interval":5,"Delay":6})"));
  const std::string notice = R"({"method":"client.notifyRecordInfo","params":{"info":)";
  const std::string files = R"([{"Channel":4,"FileName":"f","Type":3,"State":"Deleted"},{"State":"deleted"}]}})";
  // The error is what Deserialize returns and the code is what GetErrorCode reports afterwards.
  // They differ when no queue is set: the return is ERR_DATA_INVALID but the code is -1.
  const struct {
    std::string text;
    int error;
    uint32_t code;
  } cases[] = {{R"({"result":true})", 0, 0},
               {R"({"result":false})", ERR_DATA_INVALID, uint32_t(ERR_DATA_INVALID)},
               {notice + files, ERR_DATA_INVALID, uint32_t(-1)},  // nowhere to put them
               {notice + "[]}}", ERR_DATA_INVALID, uint32_t(ERR_DATA_INVALID)},
               {notice + files, 0, 0}};
  for (const auto& c : cases) {
    EXPECT_EQ(attach.Deserialize(c.text.c_str(), 0), c.error) << c.text;
    EXPECT_EQ(attach.GetErrorCode(), c.code) << c.text;
    EXPECT_EQ(attach.GetResult(), 1);
    // The third row, with code -1, is the turning point. The queue is attached after it, so the
    // last row repeats the same text and succeeds. The order of the rows matters.
    if (c.code == uint32_t(-1)) attach.SetQueue(&batches, &mutex, &event);
  }
  // The empty file list was refused, so a single batch is waiting.
  ASSERT_EQ(batches.size(), 1u);
  EXPECT_EQ(event.WaitForEvent(0), 0);
  // Whoever takes a batch off the queue has to delete it.
  const std::unique_ptr<RecordInfoBatch> batch(batches.front());
  const StorageRecordInfo& r = batch->records[0];
  EXPECT_EQ(Values(batch->records.size(), batch->first, batch->second, batch->cbNotify == &called, batch->dwUser),
            "2 1 2 1 7");
  // "Deleted" sets the flag and "deleted" does not, as the state is compared by exact case.
  EXPECT_EQ(Values(r.dwSize, r.Channel, r.FileName, r.Type, r.IsDeleted, batch->records[1].IsDeleted), "276 4 f 3 1 0");
  DestroyMutex(&mutex);
}
