#include "config/access/phone.h"

#include "config/check_command.h"

TEST(Phone, DevList) {
  CFG_DEV_LIST_DEVICE_INFO devices[10] = {};
  Buffer<CFG_DEV_LIST_INFO> r("DevList", 1, 0);
  EXPECT_FALSE(r.parse(Reply("[]")));  // the caller has no array
  r->pstuDevs = devices;
  r->nMaxDevNum = 10;
  EXPECT_TRUE(r.parse(Reply(ListOf(12, R"({"DevName":"Gate","Port":5060})"))));
  EXPECT_EQ(Values(r.length, r->nRetDevNum, devices[9].nPort), "16 12 5060");
  EXPECT_EQ(Tree(r.pack()).size(), 10u);
  EXPECT_TRUE(r.parse(Reply(R"({"Port":1})")));
  EXPECT_EQ(Values(r->nRetDevNum, devices[0].nPort), "1 1");
  r->nMaxDevNum = -1;  // an array without elements
  EXPECT_TRUE(r.parse(Reply(R"({"Port":2})")));
  EXPECT_EQ(devices[0].nPort, 1);
  r->nMaxDevNum = 10;
  EXPECT_TRUE(r.parse(Reply("[]")));
  EXPECT_EQ(r.pack(), Line("[]"));
}

TEST(Phone, VideoTalkPhone) {
  Buffer<CFG_VIDEO_TALK_PHONE_GENERAL_INFO> general("VideoTalkPhoneGeneral", 1, 0);
  EXPECT_TRUE(
      general.parse(Reply(R"({"DisableRingStartTime":"2024-03-05 07:08:09","TimeLimit":[{"MaxRingingTime":3}]})")));
  EXPECT_TRUE(Has(Tree(general.pack()), R"({"DisableRingStartTime":"2024-03-05 07:08:09","DisableRingEndTime":"absent",
      "TimeLimit":[{"MaxRingingTime":3,"MaxConnectingTime":0,"MaxLeaveWordTime":0},
                   {"MaxRingingTime":0,"MaxConnectingTime":0,"MaxLeaveWordTime":0},
                   {"MaxRingingTime":0,"MaxConnectingTime":0,"MaxLeaveWordTime":0}]})"));

  Buffer<CFG_VIDEO_TALK_PHONE_BASIC_INFO> basic("VideoTalkPhoneBasic");
  EXPECT_TRUE(basic.parse(Reply(R"({"EachCallEnable ":false,"EachCallEnable":true,"NoAnswerTransferPlatformEnable":true,
      "AlarmOutputEnable":true,"AutoAnswer":{"Enable":true}})")));
  EXPECT_EQ(Values(basic->bEachCallEnable, basic->bNoAnswerTransferPlatformEnable, basic->bAlarmOutputEnable,
                   basic->stuAutoAnswer.bEnable),
            "0 1 0 1");
  EXPECT_TRUE(Has(Tree(basic.pack()), R"({"AlarmOutputEnable ":false,"EachCallEnable":false,"EachCallEnable ":false,
                                  "AutoAnswer":{"Enable":true,"Enable ":true}})"));
}
