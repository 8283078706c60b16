/*
 * Checks how storage volumes are named in requests and how device lists and I/O statistics are
 * read. A device reply can go to two places at once, the request's own fixed block and an array
 * the caller attaches, and each is cut at its own limit. A volume number without a name stops the
 * request from being built.
 */
#include "zqprotocolstack/storage/storage_device_manager.h"

#include "zqprotocolstack/check_request.h"

TEST(StorageVolumes, Names) {
  CReqStorageDevMgrGetDevNames get;
  const struct {
    int32_t volume;
    // Null marks a volume for which no request may be produced. Volume 0 is valid and is sent as
    // an empty name; 8 is accepted, 9 and -1 are not.
    const char* name;
  } cases[] = {{0, ""}, {4, "iSCSI"}, {8, "InvidualRaidVolume"}, {9, nullptr}, {-1, nullptr}};
  for (const auto& c : cases) {
    int length = 0;
    get.SetRequest({}, {c.volume});
    // The caller owns the returned text and must release it as an array.
    const std::unique_ptr<char[]> text(get.Serialize(&length));
    ASSERT_EQ(text != nullptr, c.name != nullptr);
    if (text) { EXPECT_EQ(Tree(text.get())["params"]["volume"].asString(), c.name); }
  }
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"list":)" + ListOf(130, R"("sda")") + "}}"));
  EXPECT_EQ(Values(get.m_stuOut.nameNum, get.m_stuOut.names[127]), "128 sda");
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{"list":null}})", 0), ERR_DATA_INVALID);
}

TEST(StorageVolumes, Devices) {
  std::vector<StorageDeviceInfo> devices(200);
  CReqStorageDevMgrGetDevInfos get;
  get.SetRequest({}, {1});
  EXPECT_EQ(Call(get), "StorageDeviceManager.getDeviceInfos " + Line(R"({"volume":"PhysicalVolume"})"));
  // The attached array has room for 2, so of three devices the block takes all and the array takes
  // "a" and "b".
  get.m_stuArray = {0, 0, 2, devices.data()};
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"device":[{"Name":"a"},{"Name":"b"},{"Name":"c"}]}})"));
  EXPECT_EQ(Values(get.m_stuOut.block->deviceNum, get.m_stuOut.block->devices[2].Name, get.m_stuArray.count,
                   devices[1].Name, devices[2].Name),
            "3 c 2 b ");
  // One null entry makes the whole reply invalid.
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{"device":[{"Name":"a"},null]}})", 0), ERR_DATA_INVALID);
  get.m_stuArray.capacity = 200;
  EXPECT_EQ(get.Deserialize((R"({"result":true,"params":{"device":)" + ListOf(150, "{}") + "}}").c_str(), 0), 0);
  // With room for 200 the array receives all 150 devices, while the block still stops at 128.
  EXPECT_EQ(Values(get.m_stuOut.block->deviceNum, get.m_stuArray.count), "128 150");

  const auto stats = std::make_unique<CReqStorageDeviceIostats>();
  EXPECT_TRUE(Accepts(*stats, R"({"result":true,"params":{"info":[{},{"DeviceName":"a","ReadIos":1,"ReadMerges":2,
      "ReadSectors":5000000000,"WriteIos":3,"WriteMerges":4,"WriteSectors":6000000000,"Size":5,"Queue":6,"Wait":7,
      "Svctm":8,"Util":9}]}})"));
  const StorageDeviceIostat& r = stats->m_stuOut.devices[1];
  EXPECT_EQ(Values(stats->m_stuOut.deviceNum, r.DeviceName, r.ReadIos, r.ReadMerges, r.ReadSectors, r.WriteIos,
                   r.WriteMerges, r.WriteSectors, r.Size, r.Queue, r.Wait, r.Svctm, r.Util),
            "2 a 1 2 5000000000 3 4 6000000000 5 6 7 8 9");
}
