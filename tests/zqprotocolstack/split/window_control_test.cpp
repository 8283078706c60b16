#include "zqprotocolstack/split/window_control.h"

#include "zqprotocolstack/check_request.h"

TEST(WindowControl, WindowControl) {
  EXPECT_EQ(Call<CReqSplitDockControl>({0, 1, "", 2, {1}}),
            "split.dockControl " + Line(R"({"channel":1,"window":2,"dock":true})"));
  EXPECT_EQ(Call<CReqSplitExchangeSource>({3, 4}),
            "split.exchangeSource " + Line(R"({"channel":0,"window1":3,"window2":4})"));
  EXPECT_EQ(Call<CReqSplitSetHighLight>({0, 1, 2, {2}, {255, 0, 1, 128}, 3, 4}),
            "split.setHighLight " + Line(R"({"channel":1,"window":2,"enable":false,"color":[255,0,1,128],"blinkTimes":3,
                                             "blinkInterval":4})"));
  EXPECT_EQ(Call<CReqSplitSetDecoderPolicy>({0, 1, 2, 3}),
            "split.setDecoderPolicy " + Line(R"({"channel":1,"window":2,"policy":3})"));
  CReqSplitGetDecoderPolicy get;
  EXPECT_TRUE(Accepts(get, R"({"params":{"policy":5}})"));
  EXPECT_EQ(get.m_stuOut.value, 5);
}
