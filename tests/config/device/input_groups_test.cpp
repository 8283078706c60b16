#include "config/device/input_groups.h"

#include "config/check_command.h"

TEST(InputGroups, InTheCallersList) {
  Buffer<CFG_VIDEO_INPUT_GROUP_INFO> r("VideoInputGroup", 1, 0);
  EXPECT_FALSE(r.parse(Reply("{}")));
  auto group = std::make_unique<CFG_VIDEO_INPUT_GROUP_ENTRY_INFO>();
  r->nMaxGroupCount = 1;
  r->pstuGroups = group.get();
  EXPECT_TRUE(
      r.parse(Reply(R"({"B":{},"A":{"ControlID":"c","Inputs":[{"Stream":"Extra2","DeviceInfo":{"Port":5}}]}})")));
  EXPECT_EQ(Values(r.length, r->nRetGroupCount, group->szName, group->nInputCount, group->stuInputs[0].emStream,
                   group->stuInputs[0].stuDeviceInfo.nPort),
            "24 1 A 1 3 5");
  EXPECT_TRUE(
      Has(Tree(r.pack())["A"]["Inputs"][0], R"({"Stream":"Extra2","ConnectingMethod":"","DeviceInfo":{"Port":5}})"));
}

TEST(InputGroups, RecordedDevices) {
  Buffer<CFG_VIDEO_IN_DEV_GROUP_INFO> in("VideoInDevGroup");
  EXPECT_TRUE(in.parse(R"({"result":false,"VideoInDevGroup":[
      {"VideoInDev":{"ID":"a"}},{"VideoInDev":{"Name":"Gate","Status":300}}]})"));
  EXPECT_EQ(Values(in.length, in->nVideoInDevNum, in->stuVideoInDev[0].szID), "166916 1 a");
  EXPECT_EQ(Values(in->stuVideoInDev[1].szName, in->stuVideoInDev[1].byStatus), "Gate 44");
  EXPECT_EQ(in.pack(), "failed");

  Buffer<CFG_DEV_RECORD_GROUP_INFO> out("DevRecordGroup");
  EXPECT_TRUE(out.parse(R"({"DevRecordGroup":[{"DevRecord":{"DevName":"d","ChanID":"7"}}]})"));
  EXPECT_EQ(Values(out.length, out->nDevRecordNum, out->stuDevRecord[0].szChanID), "197636 1 7");
  EXPECT_FALSE(out.parse("{"));
  EXPECT_EQ(out->nDevRecordNum, 1);
}
