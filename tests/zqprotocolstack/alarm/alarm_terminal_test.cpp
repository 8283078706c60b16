#include "zqprotocolstack/alarm/alarm_terminal.h"

#include "zqprotocolstack/check_request.h"

TEST(AlarmTerminal, Alarms) {
  const auto trigger = std::make_unique<CReqUnifiedInfoCollectTriggerAlarm>();
  const struct {
    int mode, type;
    const char *name, *expected;
  } cases[] = {
      {0, 10, "", R"({"TriggerMode":"absent","AlarmType":"absent","Name":"absent","GPS":[1.5,2.5,0.0]})"},
      {1, 9, "n", R"({"TriggerMode":"TAVI","AlarmType":"Hold-up","Name":"n","EventHandler":{"BeepEnable":true}})"},
  };
  for (const auto& c : cases) {
    NET_IN_UNIFIEDINFOCOLLECT_TRIGGERALARM& in = trigger->m_stuIn;
    in.TriggerMode = c.mode;
    in.AlarmType = c.type;
    std::strcpy(in.Name, c.name);
    in.GPS[0] = 1.5;
    in.GPS[1] = 2.5;
    in.EventHandler.HasBeepEnable = true;
    in.EventHandler.BeepEnable = true;
    EXPECT_TRUE(Has(Tree(Sent(*trigger))["params"]["Info"], c.expected));
  }
  EXPECT_TRUE(Accepts(*trigger, R"({"result":true})"));
}

TEST(AlarmTerminal, Status) {
  NET_UNIFIEDINFO_STATUS_INFO r = {};
  Json::Value text = Tree(R"({"Status":{"Power":{"BatteryPercent":1,"PowerType":2},"Net":{"WifiIntensity":3,
      "WifiSignal":4,"CellulSignal":5,"CellulIntensity":6,"EthState":"Connect","3Gflux":7,"3GfluxByTime":8,
      "WifiState":"Disconnect","CellularState":"Connect","SimInfo":[{"Status":"Offline","Index":9,"PINStatus":"PINLock",
      "PositionStatus":"Unexist"}]},"System":{"Version":"v"},"Basic":{"Tamper":1}}})");
  Mistreat(text, [&] { Read(text, r); });
  Read(text, r);
  EXPECT_EQ(Values(r.BatteryPercent, r.PowerType, r.WifiIntensity, r.WifiSignal, r.CellulSignal, r.CellulIntensity,
                   r.EthState, r.Flux3G, r.FluxByTime3G, r.WifiState, r.CellularState, r.Version, r.Tamper),
            "1 2 3 4 5 6 1 7 8 2 1 v 1");
  EXPECT_EQ(Values(r.SimInfoNum, r.SimInfo->Status, r.SimInfo->Index, r.SimInfo->PINStatus, r.SimInfo->PositionStatus),
            "1 2 9 2 2");
  Read(Tree(R"({"Status":{"Power":{"PowerType":3},"Basic":{"Tamper":true}}})"), r);
  EXPECT_EQ(Values(r.BatteryPercent, r.PowerType, r.WifiSignal, r.Version, r.Tamper), "-1 -1 0  -1");
}
