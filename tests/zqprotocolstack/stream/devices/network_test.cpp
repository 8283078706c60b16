#include "zqprotocolstack/stream/devices/network.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamNetwork, WifiProbes) {
  const struct {
    const char *gps, *values;
  } cases[] = {{R"({"PositioningResult":1,"Longitude":5,"Latitude":6,"Speed":7})", "1 2 5 6 7"},
               {R"({"PositioningResult":0,"Longitude":5})", "1 1 0 0 0"},
               {"null", "0 0 0 0 0"}};
  for (const auto& c : cases) {
    const auto r =
        Large<AroudWifiSearch>("AroudWifiSearch", std::string("\"GPS\":") + c.gps + R"(,"BasicInfo":{"DeviceSum":3},
        "DevInfo":[{"Authentication":"WPA2-PSK","APEncryption":"AES","MacHistorySSID":["a","b"]}])");
    EXPECT_EQ(Values(r->HasGPS, r->PositioningResult, r->Longitude, r->Latitude, r->Speed), c.values);
    const auto& device = r->DevInfo[0];
    EXPECT_EQ(Values(r->DeviceSum, device.Authentication, device.APEncryption, device.MacHistorySSID[1]), "3 6 4 b");
  }
  EXPECT_EQ(Large<AroudWifiVirtualInfo>("AroudWifiVirtualInfo", "\"DevInfo\":" + ListOf(2000, "{}"))->DevInfoNum, 1024);
  for (const char* entry :
       {R"({"Code":"AroudWifiSearch","Data":{"BasicInfo":[]}})", R"({"Code":"AroudWifiSearch","Data":{"DevInfo":{}}})",
        R"({"Code":"AroudWifiVirtualInfo","Data":{"DevInfo":3}})"}) {
    EventRecord r = {};
    EXPECT_FALSE(ParseEvent(Tree(entry), 0, r)) << entry;
    EXPECT_EQ(r.Structure, nullptr);
  }
}

TEST(StreamNetwork, Links) {
  const auto conflict = Structure<IPConflict>("IPConflict", "\"Mac\":" + ListOf(10, "\"12345678901234567890\""));
  EXPECT_EQ(Values(conflict.MacNum, conflict.Mac[7]), "8 12345678901234567");
  EXPECT_EQ(Structure<NetMonitorAbort>("NetMonitorAbort", "").Index, 10);
  const auto login =
      Structure<LoginFailure>("LoginFailure", R"("Error":3,"AlarmType":"security breaches","MACInfo":"m")");
  EXPECT_EQ(Values(login.Error, login.AlarmType, login.MACInfo), "3 2 m");
  for (const auto& [apn, code] : {std::pair{"", -1}, {R"("APN":"Other")", 0}, {R"("APN":"ChinaMobile")", 2}})
    EXPECT_EQ(Structure<Aroud4GProbeSearch>("Aroud4GProbeSearch", apn).APN, code);
  const auto headset = Structure<BlueToothEvent>("BlueToothEvent", "\"Power\":3");
  EXPECT_EQ(Values(headset.Status, headset.Power, headset.Result), "-1 3 -1");
}
