#include "zqprotocolstack/split/scenes.h"

#include "zqprotocolstack/check_request.h"

TEST(SplitScenes, AreRead) {
  const std::string windows = R"("Mode":"Split4","Screen":3,"Windows":[{"Enable":true,"WindowID":4,
    "FreePosition":{"Rect":[-1,2,3,4],"Directable":true,"Zorder":5},"Source":{"Enable":true,"Device":"d",
    "VideoChannel":6,"VideoStream":"Preview","AudioChannel":7,"AudioStream":"Preview","UniqueChannel":8,"Interval":9,
    "DeviceInfo":{"Address":"1.2.3.4","Password":"p","VideoInputs":[{"Name":"a"},{"Name":"b"}]}}},{}])";
  const std::string reply = R"({"result":true,"params":{"infos":{)" + windows + "}}}";
  CReqSplitGetAllWindowInfo all;
  EXPECT_EQ(Call(all), "split.getAllWindowInfo " + Line(R"({"channel":0})"));
  EXPECT_TRUE(Accepts(all, reply));
  const WindowWithDevice& r = *all.m_stuOut.value.Windows;
  EXPECT_EQ(Values(all.m_stuOut.value.Mode, all.m_stuOut.value.WindowNum, r.dwSize, r.WindowID, r.Rect[0], r.Zorder),
            "4 2 1400 4 -1 5");
  EXPECT_EQ(Values(r.Device, r.VideoChannel, r.VideoStream, r.AudioStream, r.Interval, r.DeviceInfo.Address,
                   r.DeviceInfo.VideoInputNum, r.DeviceInfo.VideoInputs[1].Name, r.DeviceInfo.CredentialEx->Password),
            "d 6 5 -1 9 1.2.3.4 2 b p");

  CReqSplitGetScene scene;
  EXPECT_TRUE(Accepts(scene, reply));
  EXPECT_EQ(Values(scene.m_stuOut.value.Screen, scene.m_stuOut.value.Windows[0].UniqueChannel,
                   scene.m_stuOut.value.Windows[0].VideoStream),
            "3 8 5");
  CReqSplitGetSceneEx more;
  EXPECT_TRUE(Accepts(more, reply));
  EXPECT_EQ(Values(more.m_stuOut.value.WindowNum, more.m_stuOut.value.Windows[0].WindowID), "2 4");
}

TEST(SplitScenes, AreWritten) {
  const auto set = std::make_unique<CReqSplitSetAllWindowInfo>();
  Display::SplitScene& scene = set->m_stuIn.scene;
  EXPECT_TRUE(Has(Tree(Sent(*set))["params"], R"({"infos":{"Screen":0,"Mode":"Split","Windows":"absent"}})"));
  scene.Mode = 9;
  scene.Screen = 2;
  scene.WindowNum = 1;
  scene.Windows[0].Enable = 1;
  scene.Windows[0].Rect[1] = 5;
  EXPECT_EQ(Call(*set), "split.setScene " + Line(R"({"channel":0,"infos":{"Screen":2,"Mode":"Split9","Windows":[
      {"Enable":true,"FreePosition":{"Rect":[0,5,0,0],"Directable":false,"Zorder":0}}]}})"));
  scene.WindowNum = -1;
  EXPECT_EQ(Tree(Sent(*set))["params"]["infos"]["Windows"].size(), 128u);

  Display::SplitWindow windows[3] = {};
  windows[0].dwSize = sizeof windows[0];
  windows[1].SourceEnable = 1;
  windows[1].VideoChannel = 3;
  windows[1].VideoStream = 9;
  windows[1].AudioStream = 2;
  std::strcpy(windows[1].DeviceInfo.Address, "1.2.3.4");
  scene.WindowNum = 1;
  scene.AllWindows = windows;
  scene.AllWindowsReturned = 3;
  scene.AllWindowsCapacity = 2u;
  const Json::Value sent = Tree(Sent(*set))["params"]["infos"]["Windows"];
  EXPECT_EQ(sent.size(), 2u);
  EXPECT_TRUE(Has(sent[1]["Source"], R"({"Enable":true,"Device":null,"VideoChannel":3,"VideoStream":"absent",
      "AudioStream":"Extra2","DeviceInfo":{"Address":"1.2.3.4"}})"));
  windows[1].DeviceInfo.Address[0] = 0;  // a channel of the device itself
  EXPECT_TRUE(Has(Tree(Sent(*set))["params"]["infos"]["Windows"][1]["Source"], R"({"DeviceInfo":"absent"})"));

  const auto in = std::make_unique<NET_IN_SPLIT_SETSCENE>();
  set->SetRequest({}, *in, 7, "argument");
  EXPECT_TRUE(Has(Tree(Sent(*set))["params"], R"({"compositeID":"argument"})"));
  std::strcpy(in->compositeID, "record");
  set->SetRequest({}, *in, 7, "");
  EXPECT_TRUE(Has(Tree(Sent(*set))["params"], R"({"compositeID":"record"})"));
}
