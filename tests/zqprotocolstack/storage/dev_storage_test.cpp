#include "zqprotocolstack/storage/dev_storage.h"

#include "zqprotocolstack/check_request.h"

TEST(StorageDevices, Object) {
  CReqStorageDevCollect collect;
  collect.SetRequestInfo({5, 3, 4});
  EXPECT_EQ(Sent(collect), Line(R"({"id":3,"method":"devStorage.factory.getCollect","object":0,"params":null,
                                    "session":5})"));
  EXPECT_TRUE(Accepts(collect, R"({"result":true,"params":{"list":["/dev/sda",5,"/dev/sdb"]}})"));
  const StorageDevCollectItem* names = collect.m_stuOut.items;
  EXPECT_EQ(Values(collect.m_stuOut.count, names[0].name, names[1].name, names[2].name), "3 /dev/sda  /dev/sdb");

  CReqStorageDevInstance instance;
  int length = 5;
  EXPECT_FALSE(instance.Serialize(&length));
  EXPECT_EQ(length, 0);
  EXPECT_EQ(Call<CReqStorageDevInstance>({"/dev/sda"}),
            "devStorage.factory.instance " + Line(R"({"name":"/dev/sda"})"));
  EXPECT_EQ(Call<CReqStorageDevDestroy>({}), "devStorage.destroy null\n");
  EXPECT_EQ(Call<CReqStorageDevEject>({}), "devStorage.eject null\n");
  EXPECT_EQ(Call<CReqStorageDevLoad>({}), "devStorage.load null\n");
}

TEST(StorageDevices, Info) {
  const auto get = std::make_unique<CReqStorageDevGetDeviceInfo>();
  const StorageDeviceInfo& r = get->m_stuOut.device;
  EXPECT_EQ(Call(*get), "devStorage.getDeviceInfo null\n");
  EXPECT_EQ(r.dwSize, 0u);
  EXPECT_TRUE(Accepts(*get, R"({"result":true,"params":{"device":{"Name":"/dev/sda"}}})"));
  EXPECT_EQ(Values(r.dwSize, r.Name), "13424 /dev/sda");
  EXPECT_EQ(get->Deserialize(R"({"result":true})", 0), ERR_DATA_INVALID);
  EXPECT_EQ(get->Deserialize(R"({"error":{"code":268632064}})", 0), int(0x8000043e));
}

TEST(StorageDevices, Formatting) {
  CReqStorageDevFormatPatition format;
  EXPECT_EQ(Call(format), "devStorage.formatPatition null\n");
  format.m_stuIn.part = "/dev/sda1";
  format.m_stuIn.fs = "EXT4";
  format.m_strPassword = "secret";
  EXPECT_EQ(Call(format), "devStorage.formatPatition " + Line(R"({"part":"/dev/sda1","fs":"EXT4",
                              "authN":{"mode":"pwd","password":"secret"}})"));
  for (const auto& [code, name] : {std::pair(5, "ZQFS"), {8, ""}, {-1, ""}}) {
    EXPECT_EQ(Call<CDevStorageFormatPartitionAsyn>({.part = "a", .FSType = code, .VolumeLabel = "v"}),
              "devStorage.formatPartitionAsynEx " +
                  Line(R"({"part":"a","formatInfo":{"VolumeLabel":"v","FSType":")" + std::string(name) + "\"}}"));
  }
  EXPECT_EQ(Call<CReqStorageDevSetHotSpare>({"ENABLE", "global", "a"}),
            "devStorage.setAsHotSpare " + Line(R"({"enable":true,"global":true,"name":"a"})"));
  EXPECT_EQ(Call<CReqStorageDevSetHotSpare>({"on", "local", "a"}),
            "devStorage.setAsHotSpare " + Line(R"({"enable":false,"global":false,"name":"a"})"));
}

TEST(StorageDevices, SmartValues) {
  const std::string value = R"({"ID":194,"Name":"t","Current":40,"Worst":50,"Threshold":60,"Raw":"r","Predict":1)";
  const auto reply = [&](const std::string& values) { return R"({"result":true,"params":{"values":)" + values + "}}"; };
  CReqGetHarddiskTemperature get;
  const HarddiskTemperatureInfo& r = get.m_stuOut;
  EXPECT_EQ(Call(get), "devStorage.getSmartValue null\n");
  EXPECT_TRUE(Accepts(get, reply(R"([{"ID":9},)" + value + R"(,"Sync":2}])")));
  EXPECT_EQ(Values(r.dwSize, r.ID, r.Name, r.Current, r.Worst, r.Threshold, r.Raw, r.Predict, r.Sync),
            "124 194 t 40 50 60 r 1 2");
  for (const char* none : {R"([{"ID":9}])", "[]", "null"})
    EXPECT_EQ(get.Deserialize(reply(none).c_str(), 0), ERR_DATA_INVALID) << none;

  CReqGetDevStorageSmartValue all;
  EXPECT_EQ(Call(all), "devStorage.getSmartValue null\n");
  EXPECT_TRUE(Accepts(all, reply(ListOf(70, value + "}"))));
  const StorageSmartValue& last = all.m_stuOut.values[63];
  EXPECT_EQ(Values(all.m_stuOut.count, last.ID, last.Name, last.Current, last.Worst, last.Threshold, last.Raw,
                   last.Predict, last.Sync),
            "64 194 t 40 50 60 r 1 -1");
}
