/*
 * Checks creating and destroying a work group object and reading its devices, directories and
 * state. The lists are written into arrays owned by the caller, each given with its capacity.
 */
#include "zqprotocolstack/storage/work_groups.h"

#include "zqprotocolstack/check_request.h"

TEST(WorkGroups, AreObjects) {
  CWorkGroupInstance instance;
  instance.SetRequest({}, {"g"});
  EXPECT_EQ(Call(instance), "workGroup.factory.instance " + Line(R"({"name":"g"})"));
  EXPECT_TRUE(Accepts(instance, R"({"result":7})"));
  EXPECT_EQ(instance.GetObject(), 7u);
  // Object number 0 means that no group was created, so the reply counts as a failure.
  EXPECT_FALSE(Accepts(instance, R"({"result":0})"));
  CWorkGroupDestroy destroy;
  EXPECT_EQ(Call(destroy), "workGroup.destroy null\n");
}

TEST(WorkGroups, TellWhatTheyHave) {
  const auto devices = std::make_unique<StorageDeviceInfo[]>(3);
  CGetWorkGroupDeviceInfos get;
  get.SetRequest({}, {}, {0, 0, devices.get(), 2, 0});
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"Devices":)" + ListOf(200, R"({"Name":"d"})") + "}}"));
  // The count is 128 of the 200 received, though just two elements were filled. The third still
  // has dwSize 0.
  EXPECT_EQ(Values(get.m_stuOut.count, devices[1].dwSize, devices[1].Name, devices[2].dwSize), "128 13424 d 0");

  char list[3][256] = {};
  CReqGetWorkGroupDirectories directories;
  directories.SetRequest({}, {}, {0, 2, list, 9, 0});
  EXPECT_EQ(directories.Deserialize(R"({"result":true,"params":{}})", 0), 0);
  EXPECT_EQ(directories.m_stuOut.count, 0);
  EXPECT_TRUE(Accepts(directories, R"({"result":true,"params":{"list":["a","b","c"]}})"));
  // For directories the count stops at the capacity of 2, unlike the device count above.
  EXPECT_EQ(Values(directories.m_stuOut.count, list[1], list[2]), "2 b ");

  WorkGroupInfo info;
  Read(Tree(R"({"info":{"State":"Ruined","TotalSpace":5,"FreeSpace":4}})"), info);
  EXPECT_EQ(Values(info.State, info.TotalSpace, info.FreeSpace), "2 5 4");
}
