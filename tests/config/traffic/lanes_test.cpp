#include "config/traffic/lanes.h"

#include "config/check_command.h"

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
  EXPECT_EQ(Values(r.length, r[0].nState), "0 2");
  EXPECT_EQ(r.pack(), "failed");  // it takes one only
}

TEST(Lanes, LampsAndCoils) {
  Buffer<CFG_CONSTANT_LAMP_INFO> lamps("ConstantLamp", 1, 0);
  EXPECT_TRUE(lamps.parse(Reply(ListOf(20, R"({"Mode":5,"AutoMode":"icrcut","Brightness":9})"))));
  EXPECT_EQ(Values(lamps.length, lamps->nLampNum, lamps->stuLamp[15].emMode, lamps->stuLamp[15].nBrightness),
            "38276 16 -1 9");
  EXPECT_TRUE(Has(Tree(lamps.pack())[15], R"({"Mode":"absent","AutoMode":""})"));
  EXPECT_TRUE(lamps.parse(Reply(R"([{"Mode":2,"AutoMode":"Timing"}])")));
  EXPECT_TRUE(lamps.parse(Reply("[{}]")));
  EXPECT_EQ(Values(lamps->stuLamp[0].emMode, lamps->stuLamp[0].emAutoMode), "2 0");  // callers know that the mode stays

  Buffer<CFG_TRAFFIC_IO_INFO> io("TrafficIO");
  EXPECT_TRUE(io.parse(Reply(R"({"Lanes":[{"WorkMode":2,"Coils":[{"RedDirection":9,"TriggerMode":3,"Type":-1}]}]})")));
  const CFG_TRAFFIC_IO_COIL_INFO& coil = io->stuLanes[0].stuCoils[0];
  EXPECT_EQ(Values(io->nLaneNum, coil.emRedDirection, coil.emTriggerMode, coil.emType, coil.emSnapTriggerMode),
            "1 1431655765 3 1431655765 0");
  EXPECT_TRUE(Has(Tree(io.pack())["Lanes"][0]["Coils"][0], R"({"RedDirection":"absent","TriggerMode":3})"));
}
