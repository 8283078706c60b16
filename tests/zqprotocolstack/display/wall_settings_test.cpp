#include "zqprotocolstack/display/wall_settings.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/display/wall_tours.h"

static std::string Text(const std::string& method, const char* params) { return method + " " + Line(params); }

TEST(WallSettings, Object) {
  CReqMonitorWallIntance instance;
  EXPECT_EQ(Call(instance), Text("monitorWall.factory.instance", R"({"channel":4294967295})"));
  EXPECT_TRUE(Accepts(instance, R"({"result":8})"));
  EXPECT_EQ(instance.GetObject(), 8u);
  EXPECT_FALSE(Accepts(instance, R"({"result":0})"));
}

TEST(WallSettings, Sent) {
  int32_t outputs[] = {1, 2, 5};
  const std::string schedule = ListOf(8, ListOf(6, R"("0 00:00:00-00:00:00")"));
  const struct {
    std::string call, method, params;
  } cases[] = {
      {Call<CReqMonitorWallGetStatus>({2}), "monitorWall.getStatus", R"({"channel":2})"},
      {Call<CReqMonitorWallReName>({"n", 3}), "monitorWallManager.rename", R"({"newName":"n","channel":3})"},
      {Call<CReqMonitorWallLock>({0, 2, {5}, 0}), "monitorWall.lock", R"({"channel":2,"lock":true})"},
      {Call<CReqMonitorWallPowerOff>({0, 3, "c", 4, 0}), "monitorWall.powerOff",
       R"({"channel":3,"compositeID":"c","output":4})"},
      {Call<CReqMonitorWallGetPowerSchedule>({0, 3, nullptr}), "monitorWall.getPowerSchedule",
       R"({"channel":3,"compositeID":""})"},
      {Call<CReqMonitorWallSetPowerSchedule>({0, 3, "c", {}}), "monitorWall.setPowerSchedule",
       R"({"channel":3,"compositeID":"c","powerSchedule":)" + schedule + "}"},
      {Call<CReqMonitorWallSetDispMode>({0, 3, "c", 4, 5}), "monitorWall.setDisplayMode",
       R"({"channel":3,"compositeID":"c","output":4,"Mode":"Standard"})"},
      {Call<CReqMonitorWallSetVsync>({0, 3, "c"}), "monitorWall.setVsync", R"({"channel":3,"CompositeID":"c"})"},
      {Call<CReqMonitorWallAutoAdjust>({0, 3, "c", outputs, {3}}), "monitorWall.autoAdjust",
       R"({"channel":3,"compositeID":"c","outputs":[1,2,5]})"},
      {Call<CReqMonitorWallSetBackgroundColor>({0, 3, {1, 2, 3, 4}, {5, 6, 7, 8}}), "monitorWall.setBackgroundColor",
       R"({"channel":3,"screen":[1,2,3,4],"window":[5,6,7,8]})"},
      {Call<CReqMonitorWallSetTVInfo>({0, 3, 1, 0, 7}), "monitorWall.setTvInfo",
       R"({"channel":3,"info":{"decodeChannel":"On","controlID":"Off","cameraID":"On"}})"},
      {Call<CReqMonitorWallSwitchDisplaySignal>({0, 3, "c", 4, 8, 5}), "monitorWall.switchDisplaySignalType",
       R"({"channel":3,"compositeID":"c","output":4,"signal":"","index":5})"},
      {Call<CReqMonitorWallSetAttribute>({0, 3, "c", 4, 2, {{4, 10}, {8, 20}, {3, 1}, {32, 1}}}),
       "monitorWall.setAttribute",
       R"({"channel":3,"compositeID":"c","output":4,"type":"VGA","attribute":{"HorPosition":10,"VerPosition":20}})"},
      {Call<CReqMonitorWallSetAttribute>({0, 3, "c", 4, 9, {{1, 10}}}), "monitorWall.setAttribute",
       R"({"channel":3,"compositeID":"c","output":4,"type":"Video","attribute":null})"},
      {Call<CReqMonitorWallSetBackLight>({0, 3, "c", 4, 5}), "monitorWall.setBackLight",
       R"({"channel":3,"compositeID":"c","output":4,"mode":5})"},
      {Call<CReqMonitorWallCtrlCollectionTour>({3, 1}), "monitorWall.controlCollectionTour",
       R"({"channel":3,"action":"start"})"},
      {Call<CReqMonitorWallDetachTour>({3, 5}), "monitorWall.detachTour", R"({"channel":3,"proc":5})"},
  };
  for (const auto& c : cases) EXPECT_EQ(c.call, Text(c.method, c.params.c_str()));
}

template <class Request> static bool SendsNothing(const decltype(Request::m_stuIn)& in) {
  Request request;
  request.SetRequest({}, in);
  int length;
  return !request.Serialize(&length);
}

TEST(WallSettings, NothingToSend) {
  int32_t output = 1;
  EXPECT_TRUE(SendsNothing<CReqMonitorWallIsNameExist>({0, ""}));
  EXPECT_TRUE(SendsNothing<CReqMonitorWallReName>({nullptr, 3}));
  EXPECT_TRUE(SendsNothing<CReqMonitorWallAutoAdjust>({0, 3, "c", &output, {-1}}));
  EXPECT_TRUE(SendsNothing<CReqMonitorWallAutoAdjust>({0, 3, "", &output, {1}}));
  EXPECT_TRUE(SendsNothing<CReqMonitorWallGetWindowInfo>({3, nullptr}));
  EXPECT_TRUE(SendsNothing<CReqMonitorWallGetAttrCaps>({0, 3, "", 4}));
  EXPECT_TRUE(SendsNothing<CReqMonitorWallSetBackLight>({0, 3, "", 4, 5}));
}

TEST(WallSettings, Status) {
  CReqMonitorWallGetStatus status;
  EXPECT_TRUE(Accepts(status, R"({"result":true,"params":{"status":"TOUR",
                                 "info":{"interval":5,"name":"t","group":["a","b"]}}})"));
  const MonitorWallStatus& r = status.m_stuOut;
  EXPECT_EQ(Values(r.status, r.info.interval, r.info.name, r.info.groupNum, r.info.group[1]), "1 5 t 2 b");
  EXPECT_TRUE(Accepts(status, R"({"result":true})"));
  EXPECT_EQ(Values(r.status, r.info.groupNum), "0 0");

  CReqMonitorWallGetLockStatus lock;
  EXPECT_TRUE(Accepts(lock, R"({"result":true,"params":{"lock":1}})"));
  EXPECT_TRUE(lock.m_stuOut.lock);
  EXPECT_FALSE(Accepts(lock, R"({"result":true})"));

  CReqMonitorWallGetTVInfo shown;
  EXPECT_TRUE(Accepts(shown, R"({"result":true,"params":{"info":{"decodeChannel":"on","controlID":"On"}}})"));
  EXPECT_EQ(Values(shown.m_stuOut.decodeChannel, shown.m_stuOut.controlID, shown.m_stuOut.cameraID), "0 1 0");

  CReqMonitorWallGetBackgroundColor colors;
  EXPECT_TRUE(Accepts(colors, R"({"result":true,"params":{"window":[0,0,255,9]}})"));
  EXPECT_EQ(colors.m_stuOut.window.alpha, 9);

  CReqMonitorWallGetPowerSchedule power;
  EXPECT_TRUE(Accepts(power, R"({"result":true,"params":{"powerSchedule":[["1 8:05:00-9:00:00"]]}})"));
  EXPECT_EQ(power.m_stuOut.powerSchedule[0][0].BeginMinute, 5);
  EXPECT_TRUE(Accepts(power, R"({"result":true})"));
  EXPECT_EQ(power.m_stuOut.powerSchedule[0][0].BeginMinute, 0);
}

TEST(WallSettings, DisplayModes) {
  CReqMonitorWallGetDispMode modes;
  EXPECT_TRUE(Accepts(modes, R"({"result":true,"params":{"Mode":[["Standard","Saving"],[],["Highlight"]]}})"));
  const DisplayModeList& r = modes.m_stuOut;
  EXPECT_EQ(Values(r.RowsReturned, r.Mode[0].ModesReturned, r.Mode[0].Modes[1], r.Mode[1].ModeNum, r.Mode[2].Modes[0]),
            "3 2 2 0 1");
  int32_t room[] = {7, 7};
  DisplayModeRow rows[] = {{sizeof rows[0], room, {{1}}, 0}, {}};
  DisplayModeList mine = {sizeof mine, rows, {{2}}, 0};
  modes.GetOutput(&mine);
  EXPECT_EQ(Values(mine.RowsReturned, rows[0].ModesReturned, room[0], room[1], rows[1].ModesReturned), "2 1 0 7 0");
}

TEST(WallSettings, Windows) {
  MonitorWallWindowInfo room[2];
  CReqMonitorWallGetWindowInfo windows;
  const std::string window = R"({"Enable":true,"State":"Tour","Netflow":1,"Bitrate":2,"Frame":3,"RealTimeFrame":4,
                                 "Compression":"H.265","Resolution":"704x480"})";
  const std::string reply = R"({"result":true,"params":{"info":)" + ListOf(5, window) + "}}";
  EXPECT_FALSE(Accepts(windows, reply));  // nowhere to put them
  windows.SetRequest({}, {3, "c"}, {0, 2, room, 0});
  EXPECT_EQ(Call(windows), Text("monitorWall.getWindowInfo", R"({"channel":3,"compositeID":"c"})"));
  EXPECT_TRUE(Accepts(windows, reply));
  EXPECT_FALSE(Accepts(windows, R"({"result":true})"));  // which changes none
  const MonitorWallWindowInfo& r = room[1];
  EXPECT_EQ(Values(windows.m_stuOut.infoNum, r.State, r.Netflow, r.Bitrate, r.Frame, r.RealTimeFrame, r.Compression,
                   r.ResolutionType, r.Resolution),
            "2 4 1 2 3 4 6 0 2");
}

TEST(WallSettings, PictureSettings) {
  CReqMonitorWallGetAttrCaps caps;
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"attributeCaps":{"Video":["Contrast","Denoise","Gamma"],
                                                                         "MENU":[]}}})"));
  const MonitorWallAttrCaps& r = caps.m_stuOut.attributeCaps;
  EXPECT_EQ(Values(r.Video.Supported, r.Video.Mask, r.MENU.Supported, r.MENU.Mask, r.VGA.Supported), "1 18 1 0 0");
}

TEST(WallSettings, UrlsToReplace) {
  const auto url = std::make_unique<UrlReplaceRecord>(UrlReplaceRecord{"a", "b"});
  UrlReplaceList list = {0, 1, url.get()};
  Json::Value text;
  const Context context{false};
  EXPECT_TRUE(Map(Fields(&text, context), list));
  EXPECT_EQ(Json::Write(text), Line(R"({"Urls":[{"OldUrl":"a","NewUrl":"b"}]})"));
  list.UrlNum = 0;
  EXPECT_FALSE(Map(Fields(&text, context), list));
}

TEST(WallTours, Subscriptions) {
  CReqMonitorWallAttachTour attach;
  attach.SetRequest({3, 6, 0}, {2});
  EXPECT_EQ(Call(attach), Text("monitorWall.attachTour", R"({"channel":2,"proc":5})"));
  EXPECT_EQ(attach.GetProc(), 5u);
  CReqAttachMonitorWallScene scene;
  scene.SetRequest({3, 6, 9}, {2});
  EXPECT_EQ(Call(scene), Text("monitorWall.attachScene", R"({"proc":5})"));
}
