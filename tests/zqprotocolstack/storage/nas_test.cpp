#include "zqprotocolstack/storage/nas.h"

#include "zqprotocolstack/check_request.h"

TEST(Nas, Directory) {
  EXPECT_EQ(Call<CReqNASDirectoryInstance>({"n"}), "NASDirectory.factory.instance " + Line(R"({"name":"n"})"));
  EXPECT_EQ(Call<CReqNASDirectoryInstance>({""}), "NASDirectory.factory.instance " + Line("null"));
  CReqNASDirectoryGetInfo get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"info":{"FreeSpace":1,"TotalSpace":2,"State":"VgFailed"}}})"));
  EXPECT_EQ(Values(get.m_stuOut.FreeSpace, get.m_stuOut.TotalSpace, get.m_stuOut.State), "1 2 4");
}

TEST(Nas, Subscriptions) {
  CReqNASFileFinder finder;
  finder.SetRequest({305, 7, 0}, {2656, 1, {"p"}, "k", 2, 3, {}});
  EXPECT_EQ(Call(finder), "NASFileManager.attachFileFinder " +
                              Line(R"({"proc":7,"key":"k","findPaths":["p"],"offset":2,"counts":3})"));
  EXPECT_TRUE(Accepts(finder, R"({"method":"client.notifyFileFinder","params":{"finished":true,"fileList":)" +
                                  ListOf(20, "\"f\"") + "}}"));
  EXPECT_EQ(Values(finder.m_stuNotice.FileCount, finder.m_stuNotice.FileList[15], finder.m_stuNotice.Finished),
            "16 f 1");

  CReqNASRepairState repair;
  repair.SetRequestInfo({305, 7, 0});
  EXPECT_EQ(Call(repair), "NASLVDetectionRepair.attachRepairState " + Line(R"({"proc":7})"));
  const std::string notice = R"({"method":"client.notifyRepairState","params":)";
  EXPECT_TRUE(Accepts(repair, notice + R"({"status":1,"lvName":["a","b"]}})"));
  EXPECT_EQ(Values(repair.m_stuNotice.Status, repair.m_stuNotice.LvNameCount, repair.m_stuNotice.LvNames[1]), "1 2 b");
  EXPECT_EQ(repair.Deserialize((notice + R"({"status":2}})").c_str(), 0), 0);
  EXPECT_EQ(Values(repair.m_stuNotice.Status, repair.m_stuNotice.LvNameCount), "-1 2");  // keeps the names
}
