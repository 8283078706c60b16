#include "zqprotocolstack/split/windows.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/split/layouts.h"
#include "zqprotocolstack/split/window_control.h"

TEST(Split, Addresses) {
  CReqSplitCloseWindow close;
  close.SetRequest({}, {0, -1, 2, nullptr});
  EXPECT_EQ(Call(close), "split.closeWindow " + Line(R"({"channel":4294967295,"window":2})"));
  close.SetRequest({}, {0, 3, 2, "wall"});
  EXPECT_EQ(Call(close), "split.closeWindow " + Line(R"({"compositeID":"wall","window":2})"));
  close.SetRequest({1, 2, 5}, {0, 3, 2, "wall"});
  EXPECT_TRUE(Has(Tree(Sent(close)), R"({"object":5,"params":{"window":2}})"));
  EXPECT_EQ(Call(close), "split.closeWindow " + Line(R"({"window":2})"));

  CReqSplitSetTopWindow top;
  top.SetRequest({}, {0, -1, 2});
  EXPECT_EQ(Call(top), "split.setTopWindow " + Line(R"({"channel":-1,"window":2})"));
  top.SetRequest({}, {0, -1, 2}, 4, std::string(70, 'a').c_str());
  EXPECT_EQ(std::strlen(Tree(Sent(top))["params"]["compositeID"].asText()), 63u);

  CReqSplitInstance output(7), screen("wall");
  EXPECT_EQ(Call(output), "split.factory.instance " + Line(R"({"channel":7})"));
  EXPECT_EQ(Call(screen), "split.factory.instanceByCompositeID " + Line(R"({"compositeID":"wall"})"));
  EXPECT_FALSE(Accepts(screen, R"({"result":false})"));
  EXPECT_TRUE(Accepts(screen, R"({"result":9})"));
  EXPECT_EQ(screen.GetObject(), 9u);
  CReqSplitDestroy destroy;
  EXPECT_TRUE(Has(Tree(Sent(destroy)), R"({"object":0,"params":null})"));
}

TEST(Split, Layouts) {
  CReqSplitGetMode get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"mode":"Split4","group":2,"displayType":"PIP"}})"));
  EXPECT_EQ(Values(get.m_stuOut.mode, get.m_stuOut.group, get.m_stuOut.displayType), "4 2 2");
  EXPECT_TRUE(Accepts(get, R"({"result":true})"));
  EXPECT_EQ(Values(get.m_stuOut.mode, get.m_stuOut.group, get.m_stuOut.displayType), "1 0 1");
  EXPECT_FALSE(Accepts(get, R"({"result":true,"params":5})"));

  EXPECT_EQ(Call<CReqSplitSetMode>({1004, 2, 3}),
            "split.setMode " + Line(R"({"channel":0,"mode":"PIP4","group":2,"displayType":"Custom"})"));
  EXPECT_EQ(Call<CReqSplitSetMode>({-1, 0, 1}), "split.setMode " + Line(R"({"channel":0,"mode":"","group":0})"));
  EXPECT_EQ(Call<CReqSplitGroupCount>({9}), "split.getGroupCount " + Line(R"({"channel":0,"mode":"Split9"})"));
  EXPECT_EQ(Call<CReqSplitConfig>({0, 1, nullptr, 2}),
            "split.config " + Line(R"({"channel":1,"config":{"WorkMode":"Replay"}})"));

  CReqSplitGetCaps caps;
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"caps":{"Modes":["Split4","Split3"],"DisplaySources":5,
    "FreeWindowCount":6,"SupportedMonitorCollection":7,"DisplayTypes":["General","PIP","Custom"],"PIPModes":["PIP1"],
    "InputChannels":[8,9],"BootModes":["Free2"]}}})"));
  const NET_OUT_SPLIT_GETCAPS& r = caps.m_stuOut.value;
  EXPECT_EQ(Values(r.ModeNum, r.Modes[0], r.Modes[1], r.DisplaySources, r.FreeWindowCount, r.SupportedMonitorCollection,
                   r.DisplayTypes, r.PIPModeNum, r.PIPModes[0], r.InputChannelNum, r.InputChannels[1], r.BootModes[0]),
            "2 4 10 5 6 7 3 1 1001 2 9 2002");
}

TEST(Split, Windows) {
  CReqSplitOpenWindow open;
  open.SetRequest({}, {0, 1, {-7, 2, 3, 4}, {2}});
  EXPECT_EQ(Call(open), "split.openWindow " + Line(R"({"channel":1,"rect":[-7,2,3,4],"directable":true})"));
  EXPECT_TRUE(Accepts(open, R"({"result":true,"params":{"window":3,"zorder":1}})"));
  EXPECT_EQ(Values(open.m_stuOut.window, open.m_stuOut.zorder), "3 1");

  CReqSplitOpenWindows more;
  int length;
  EXPECT_FALSE(more.Serialize(&length));
  Rect rects[] = {{1, 2, 3, 4}, {5, 6, 7, 8}};
  more.SetRequest({}, {0, 1, nullptr, {2}, rects, {0}});
  EXPECT_EQ(Call(more),
            "split.openWindows " + Line(R"({"channel":1,"rects":[[1,2,3,4],[5,6,7,8]],"directable":false})"));
  EXPECT_TRUE(Accepts(more, R"({"result":true,"params":{"windows":[{"window":3,"zorder":1,"ControlID":"c"}]}})"));
  const NET_SPLIT_OPENED_WINDOW& opened = *more.m_stuOut.items;
  EXPECT_EQ(Values(more.m_stuOut.count, opened.dwSize, opened.window, opened.zorder, opened.ControlID), "1 140 3 1 c");

  CReqSplitGetRect rect;
  rect.SetRequest({}, {0, 1, 2});
  EXPECT_EQ(Call(rect), "split.getRect " + Line(R"({"channel":1,"window":2})"));
  EXPECT_TRUE(Accepts(rect, R"({"result":true,"params":{"rect":[1,2,3,-4]}})"));
  EXPECT_EQ(rect.m_stuOut.rect[3], -4);
  EXPECT_TRUE(Accepts(rect, R"({"result":true,"params":{"rect":[1,2,3]}})"));
  EXPECT_EQ(rect.m_stuOut.rect[3], 0);
  EXPECT_EQ(Call<CReqSplitSetRect>({0, 1, 2, {3, 4, 5, 6}, {1}}),
            "split.setRect " + Line(R"({"channel":1,"window":2,"rect":[3,4,5,6],"directable":true})"));

  CReqSplitSetTopWindow top;
  EXPECT_TRUE(Accepts(top, R"({"result":true,"params":{"zorders":[{"window":3,"zorder":1},{"window":4}]}})"));
  EXPECT_EQ(Values(top.m_stuOut.count, top.m_stuOut.items[0].zorder, top.m_stuOut.items[1].window), "2 1 4");
}

TEST(Split, WindowControl) {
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
