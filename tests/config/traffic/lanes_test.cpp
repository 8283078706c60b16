#include "config/traffic/lanes.h"

#include "config/check_command.h"
#include "config/media/thermal.h"
#include "config/traffic/offline_transfer.h"
#include "config/traffic/parking_guidance.h"

TEST(Lanes, TrafficStrobe) {
  Buffer<CFG_TRAFFIC_STROBE_INFO> r("TrafficStrobe", 1, 0);
  EXPECT_TRUE(
      r.parse(Reply(R"([{"ControlType":["traffictrustlist","Order","Gate"],"AllSnapCar":["plate","NoPlate"]},{}])")));
  EXPECT_EQ(Values(r.length, r->nControlTypeNum.value, r->emControlType[0], r->emControlType[1], r->emControlType[2]),
            "674512 3 1 3 0");
  EXPECT_EQ(Values(r->emAllSnapCar[0], r->emAllSnapCar[1]), "0 2");
  r->bEnable.value = 2;
  EXPECT_TRUE(Has(Tree(r.pack()),
                  R"({"Enable":false,"ControlType":["TrafficTrustList","Order",""],"AllSnapCar":["","NoPlate"]})"));
}

TEST(Lanes, Announcements) {
  Buffer<CFG_TRAFFIC_VOICE_BROADCAST_INFO> r("TrafficVoiceBroadcast", 1, 0);
  EXPECT_FALSE(r.parse(Reply("{}")));
  EXPECT_TRUE(r.parse(Reply(ListOf(10, R"({"Enable":["Plate","tips"],"NormalCar":"Welcome"})"))));
  EXPECT_EQ(Values(r.length, r->nBroadcastNum.value, r->stuBroadcast[7].emEnable[0], r->stuBroadcast[7].emEnable[1]),
            "6788 8 2 1");
  r->nBroadcastNum.value = 1;
  r->stuBroadcast[0].nEnableNum.value = 0;
  EXPECT_EQ(r.pack(), Line(R"([{"Enable":null,"NormalCar":"Welcome","SuspiciousCar":"","TrustCar":""}])"));

  Buffer<CFG_LANES_STATE_REPORT_INFO> report("LanesStateReport");
  EXPECT_TRUE(report.parse(Reply(R"({"Enable":5,"Period":60})")));
  EXPECT_EQ(report->bEnable.value, 5);
  EXPECT_EQ(report.pack(), Line(R"({"Enable":false,"Period":60})"));
}

TEST(Lanes, WorkState) {
  Buffer<CFG_WORK_STATE_INFO> r("WorkState", 2);
  EXPECT_TRUE(r.parse(Reply(R"([null,{"State":2}])")));
  EXPECT_EQ(Values(r.length, r[0].nState, r[1].nState), "12 2 0");
  EXPECT_FALSE(r.parse(Reply("[]")));
  EXPECT_EQ(Values(r.length, r[0].nState), "0 0");
  EXPECT_EQ(r.pack(), "failed");  // it takes one only
}

TEST(Lanes, RainBrushMode) {
  Buffer<CFG_RAIN_BRUSH_MODE_INFO> r("RainBrushMode", 2);
  EXPECT_TRUE(r.parse(Reply(R"([{"Mode":"auto","EnableMode":1,"Port":0},{"EnableMode":true,"Sensitivity":-3},{}])")));
  EXPECT_EQ(Values(r.length, r[0].emMode, r[0].emEnableMode, r[1].emEnableMode, r[1].nPort), "32 3 2 0 -2");
  EXPECT_EQ(r.pack(),
            Line(R"([{"EnableMode":1,"Mode":"Auto","Port":0,"Sensitivity":0},{"Mode":"Unknown","Sensitivity":0}])"));
}

TEST(Lanes, LampsAndCoils) {
  Buffer<CFG_CONSTANT_LAMP_INFO> lamps("ConstantLamp", 1, 0);
  EXPECT_TRUE(lamps.parse(Reply(ListOf(20, R"({"Mode":5,"AutoMode":"icrcut","Brightness":9})"))));
  EXPECT_EQ(Values(lamps.length, lamps->nLampNum, lamps->stuLamp[15].emMode, lamps->stuLamp[15].nBrightness),
            "38276 16 -1 9");
  EXPECT_TRUE(Has(Tree(lamps.pack())[15], R"({"Mode":"absent","AutoMode":""})"));

  Buffer<CFG_TRAFFIC_IO_INFO> io("TrafficIO");
  EXPECT_TRUE(io.parse(Reply(R"({"Lanes":[{"WorkMode":2,"Coils":[{"RedDirection":9,"TriggerMode":3,"Type":-1}]}]})")));
  const CFG_TRAFFIC_IO_COIL_INFO& coil = io->stuLanes[0].stuCoils[0];
  EXPECT_EQ(Values(io->nLaneNum, coil.emRedDirection, coil.emTriggerMode, coil.emType, coil.emSnapTriggerMode),
            "1 1431655765 3 1431655765 0");
  EXPECT_TRUE(Has(Tree(io.pack())["Lanes"][0]["Coils"][0], R"({"RedDirection":"absent","TriggerMode":3})"));
}

TEST(Lanes, ParkingGuidance) {
  Buffer<CFG_PARKING_SPACE_SCREEN_INFO> r("ParkingSpaceScreen", 2);
  EXPECT_TRUE(r.parse(Reply(R"([{"ipAddr":10,"port":"80","enable":1,"deviceNo":"A"},null,{}])")));
  EXPECT_EQ(Values(r.length, r->szIpAddr, r->nPort, r->bEnable, r->szDeviceNo, r[1].nPort), "1576  0 0 A 0");
  r.size = 788;
  EXPECT_EQ(Tree(r.pack()).size(), 1u);
  r.size = 1000;
  EXPECT_EQ(r.pack(), "failed");
  EXPECT_EQ(Json::Write(Echo("ParkingSpaceCellStatus", R"({"cellNumber":12,"cellType":2})")),
            Line(R"([{"cellNumber":12,"cellType":2}])"));
}

TEST(Lanes, ParkingSpaceLightState) {
  Buffer<ParkingSpaceLightStateConfig> r("ParkingSpaceLightState");
  const std::string nine =
      R"({"A":1,"Blue":300,"Green":1,"Pink":1,"Purple":1,"Red":null,"White":1,"Yellow":1,"blue":2,"red":3})";
  EXPECT_TRUE(r.parse(Reply(R"({"SpaceFree":{"red":1,"Green":2},"SpaceFull":)" + nine +
                            R"(,"NetworkException":{"NetPortAbort":)" + ListOf(6, R"({"Pink":5})") + "}}")));
  EXPECT_EQ(Values(r->SpaceFull.States[2], r->SpaceFull.States[0], r->NetPortAbortNum.value), "2 0 4");
  r->NetPortAbortNum.value = 6;
  const Json::Value text = Tree(r.pack());
  EXPECT_EQ(Json::Write(text["SpaceFree"]),
            Line(R"({"Blue":0,"Green":2,"Pink":0,"Purple":0,"Red":1,"White":0,"Yellow":0})"));
  EXPECT_EQ(text["NetworkException"]["NetPortAbort"].size(), 4u);
}

TEST(Lanes, TrafficTransferOffline) {
  Buffer<TrafficTransferOfflineConfig> r("TrafficTransferOffline");
  EXPECT_TRUE(r.parse(Reply(R"({"Type":"MAC","Addresses":"A","ClientID":["A",5],"TransferTimes":[1,2,3]})")));
  EXPECT_EQ(Values(r->Enable.value, r->AddressNum, r->ClientIDNum, r->ClientID[1], r->TransferTimeNum), "0 0 2  2");
  r->AddressNum = r->TransferTimeNum = 0;
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"Type":"MAC","Addresses":"absent","ClientID":["A",""],"TransferTimes":[]})"));
}

TEST(Thermal, Denoise) {
  Buffer<CFG_THERM_DENOISE_INFO> r("ThermDenoise", 2);
  const std::string entries = R"([{"Enable":true,"DenoiseValue":3},{"Enable":false,"DenoiseValue":-5}])";
  EXPECT_TRUE(r.parse(Reply(entries)));
  EXPECT_EQ(Values(r.length, r->stuDenoise[0].nDenoiseValue, r->stuDenoise[1].nDenoiseValue), "1432 3 0");
  EXPECT_TRUE(r.parse(Reply("[" + entries + "," + entries + "]")));
  EXPECT_EQ(Values(r.length, r[1].stuDenoise[0].nDenoiseValue, Tree(r.pack()).size()), "2864 3 2");
  r.size = 1432;
  EXPECT_FALSE(r.parse(Reply("[" + entries + "," + entries + "]")));
  EXPECT_FALSE(r.parse(Reply("{}")));
  EXPECT_EQ(Tree(r.pack()).size(), 3u);
}
