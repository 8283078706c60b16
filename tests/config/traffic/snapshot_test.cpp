#include "config/traffic/snapshot.h"

#include "config/check_command.h"

TEST(TrafficSnapshot, ReadAndWritten) {
  const struct {
    const char *sent, *back = sent;
  } cases[] = {
      {R"({"BreakingSnapTimes":{"U-Turn":3,"DriverSmoking":2.0,"DriverCalling":2}})",
       R"({"BreakingSnapTimes":{"U-Turn":3,"DriverSmoking":0,"DriverCalling":2,"Normal":0}})"},
      {R"({"LargeVehicleLengthLevel":[4.5],"MixSnapSpeedSource":3,"AdaptiveSpeed":[1,2],"Radar":{"Level":4}})",
       R"({"LargeVehicleLengthLevel":[4.5,0.0],"MixSnapSpeedSource":0,"AdaptiveSpeed":[1,2],"Radar":{"Level":4}})"},
      {R"({"ValidUntilTime":"2024-01-02 03:04:05"})"},
      {"{}", R"({"ValidUntilTime":"absent"})"},
      {R"({"EventHandler":{"SnapshotTitle":[{"Text":"A","FontSize":12}]}})",
       R"({"EventHandler":{"SnapshotTitle":[{"BackColor":[0,0,0,0],"FontSize":12,"FrontColor":[0,0,0,0],"Point":[0,0],
                                             "Size":[0.0,0.0],"Text":"A"}]}})"},
      {R"({"OSD":{"OSDBlackRegion":{"OSDPosition":"top"},"OSDAttrScheme":"Every Item","OSDWholeAttr":{"NewLine":true},
                  "Seperater":45,"OSDCustomizeSort":[{"Element":[{"Name":"N"}]}],"OSDCustom":{"General":[true,false]}}})",
       R"({"OSD":{"OSDBlackRegion":{"Height":0,"OSDPosition":"TOP"},"OSDAttrScheme":"Every Item","OSDWholeAttr":"absent",
                  "Seperater":"-","OSDContentScheme":"absent","OSDCustom":{"General":[true,false]},"OSDCustomizeSort":
                  [{"Element":[{"Name":"N","NameType":0,"Postfix":"","Prefix":"","SeperaterCount":0}]}]}})"},
      {R"({"MergeOSD":{"Seperater":"-","OSDAttrScheme":"whole","OSDWholeAttr":{"Position":[1,2,3,4],"NewLine":1}}})",
       R"({"MergeOSD":{"Seperater":"-","OSDAttrScheme":"Whole","OSDWholeAttr":{"Position":[1,2,3,4],"NewLine":1}}})"},
  };
  for (const auto& c : cases) EXPECT_TRUE(Has(Echo("TrafficSnapshot", c.sent), c.back)) << c.sent;
}

TEST(TrafficSnapshot, Lanes) {
  const auto echo = [](const std::string& table) { return Echo("TrafficSnapshot", table); };
  const Json::Value lanes =
      echo(R"({"Detector":[{"DrivingDirection":1,"DrivingDirection1":["A","B"],"Direction":["obverse","x"],
      "YellowSpeedLimit":[5],"CoilsMap":)" +
           ListOf(20, R"({"PhyCoilID":3})") + R"(},{"DrivingDirection":0}]})")["Detector"];
  EXPECT_EQ(lanes.size(), 6u);
  EXPECT_EQ(lanes[0]["CoilsMap"].size(), 16u);
  EXPECT_TRUE(Has(lanes[0], R"({"DrivingDirection":1,"DrivingDirection1":["A","B",""],"Direction":["Obverse",""],
                                "YellowSpeedLimit":[0,0]})"));
  EXPECT_TRUE(Has(lanes[1], R"({"DrivingDirection":0,"DrivingDirection1":["Approach","",""],"CoilsMap":"absent"})"));

  // The schemes are those of all lanes, unless a lane has its own.
  const Json::Value common = echo(R"({"CarScheme":3,"Detector":[{},{}]})");
  EXPECT_EQ(Values(common["CarScheme"].asInt(), common["Detector"][1]["CarScheme"].asInt()), "3 3");
  const Json::Value own = echo(R"({"CarScheme":3,"Detector":[{},{"CarScheme":4}]})");
  EXPECT_EQ(Values(own["Detector"][0]["CarScheme"].asInt(), own["Detector"][1]["CarScheme"].asInt()), "3 4");
}

TEST(TrafficSnapshot, Channels) {
  Buffer<TrafficSnapshotConfigList> list("TrafficSnapshotNew");
  EXPECT_TRUE(list.parse(Reply(ListOf(10, R"({"CarType":4})"))));
  EXPECT_EQ(Values(list.length, list->ChannelNum, list->Channels[7].CarType), "3116808 10 4");
  EXPECT_EQ(Tree(list.pack()).size(), 8u);
  list->ChannelNum = 0;
  EXPECT_EQ(list.pack(), "null\n");
  const std::string single = Reply(R"({"CarType":3})");
  EXPECT_TRUE(list.parse(single));
  EXPECT_EQ(Values(list->ChannelNum, list->Channels[0].CarType), "1 3");

  std::vector<TrafficSnapshotConfig> channels(2);
  Buffer<TrafficSnapshotArrayInfo> own("TrafficSnapshotNew", 1, 0);
  *own.operator->() = {channels.data(), 2, 0};
  EXPECT_TRUE(own.parse(Reply(ListOf(5, R"({"CarType":4})"))));
  EXPECT_EQ(Values(own.length, own->ChannelNum, channels[1].CarType, Tree(own.pack()).size()), "16 2 4 2");
  EXPECT_TRUE(own.parse(single));
  EXPECT_EQ(Values(own->ChannelNum, channels[0].CarType), "1 3");
}

TEST(TrafficSnapshot, DevicesBeside) {
  Buffer<CFG_TRAFFIC_SNAP_GET_DEVICE_STATUS_INFO> snap("trafficSnap.getDeviceStatus");
  EXPECT_TRUE(snap.parse("{\"result\":true,\"params\":{\"status\":" + ListOf(20, R"({"LightState":258})") + "}}"));
  EXPECT_EQ(Values(snap.length, snap->nDeviceNum, snap->stuDevices[15].ucLightState), "12612 16 2");
  EXPECT_TRUE(snap.parse(R"({"result":true,"params":{"status":{}}})"));
  EXPECT_EQ(snap.length, 0);
}
