#include "zqprotocolstack/split/window_manager.h"

#include "zqprotocolstack/check_request.h"

TEST(WindowManager, Settings) {
  EXPECT_EQ(Call<CReqWindowManagerInstance>({0, 1, nullptr}),
            "windowManager.factory.instance " + Line(R"({"channel":1,"composite":null})"));
  EXPECT_EQ(Call<CReqWindowManagerInstance>({0, 1, "wall"}),
            "windowManager.factory.instance " + Line(R"({"channel":null,"composite":"wall"})"));
  EXPECT_EQ(Call<CReqWindowManagerSetZOrder>({0, -1, nullptr, 2, {3}}),
            "windowManager.setZorder " + Line(R"({"channel":-1,"window":2,"zorder":"Down"})"));
  EXPECT_EQ(Call<CReqWindowManagerSetZOrder>({0, 1, "", 2, {4}}),
            "windowManager.setZorder " + Line(R"({"compositeID":"","window":2,"zorder":""})"));
  EXPECT_EQ(Call<CReqWindowManagerSetTour>({0, 1, nullptr, 2, {1}}),
            "windowManager.setTour " + Line(R"({"channel":1,"window":2,"action":"stop"})"));
  EXPECT_EQ(Call<CReqWindowManagerSetWorkMode>({0, 1, nullptr, 2, {2}}),
            "windowManager.setWorkMode " + Line(R"({"channel":1,"window":2,"mode":"Replay"})"));
  EXPECT_EQ(Call<CReqWindowLockPosition>({0, 1, "wall", 2, {2}}),
            "windowManager.lockPosition " + Line(R"({"compositeID":"wall","window":2,"lock":false})"));
  EXPECT_EQ(Call<CReqWindowSetMeetingMode>({0, 1, "", 2, {2}}),
            "windowManager.setMeetingMode " + Line(R"({"channel":1,"window":2,"enable":true})"));
  decltype(CReqWindowSetMeetingMode::m_stuIn) endless = {0, 1, "", 2, {2}};
  std::memset(endless.compositeID, 'w', sizeof endless.compositeID);
  EXPECT_EQ(Call<CReqWindowSetMeetingMode>(endless),
            "windowManager.setMeetingMode " +
                Line(R"({"compositeID":")" + std::string(63, 'w') + R"(","window":2,"enable":true})"));
  EXPECT_EQ(Call<CReqWindowSetExceptionLevel>({0, 1, 2, 3}),
            "windowManager.setExceptionLevel " + Line(R"({"channel":1,"window":2,"level":3})"));
  EXPECT_EQ(Call<CReqWindowManagerSetVolumeColumnMode>({0, 1, nullptr, {2}}),
            "windowManager.setVolumeColumn " + Line(R"({"channel":1,"enable":true})"));
  EXPECT_EQ(Call<CReqWmSetBackground>({0, 1, "wall", 2, {1}, "n"}),
            "windowManager.setBackground " + Line(R"({"window":2,"enable":true,"name":"n"})"));

  Json::Value to;
  Write(to["rect"], WindowRectInput{0, 1, 2, {3, 4, 5, 6}});
  Write(to["operation"], WindowOperationInput{0, 1, 2, 3, 4, 5, {6, 7}});
  EXPECT_EQ(Json::Write(to), Line(R"({"rect":{"window":2,"rect":[3,4,5,6]},
    "operation":{"window":2,"info":{"Operation":3,"Flag":4,"ZDelta":5,"Point":[6,7]}}})"));
}

TEST(WindowManager, Answers) {
  CReqWindowManagerSetZOrder order;
  EXPECT_TRUE(Accepts(order, R"({"result":true,"params":{"zorders":[{"window":3,"zorder":4}]}})"));
  EXPECT_EQ(Values(order.m_stuOut.count, order.m_stuOut.items->window, order.m_stuOut.items->zorder), "1 3 4");
  CReqWindowManagerGetTourStatus tour;
  EXPECT_TRUE(Accepts(tour, R"({"result":true,"params":{"status":[{"window":3,"status":"stop"}]}})"));
  EXPECT_EQ(Values(tour.m_stuOut.items->dwSize, tour.m_stuOut.items->window, tour.m_stuOut.items->status), "12 3 2");
  CReqWindowManagerGetWorkMode mode;
  EXPECT_TRUE(Accepts(mode, R"({"result":true,"params":{"mode":"Replay"}})"));
  EXPECT_EQ(mode.m_stuOut.value.value, 2);
  EXPECT_TRUE(Accepts(mode, R"({"result":true,"params":{"mode":"display"}})"));
  EXPECT_EQ(mode.m_stuOut.value.value, 0);
  CReqWmGetBackground background;
  EXPECT_TRUE(Accepts(background, R"({"result":true,"params":{"enable":true,"name":"n"}})"));
  EXPECT_EQ(Values(background.m_stuOut.enable, background.m_stuOut.name), "1 n");
}
