/*
 * Covers sensor alarms, point-of-sale settings and wifi probe results. Most cases check a
 * fallback: a value outside the accepted set, a list longer than its array, or a group that is
 * null. The last test goes below the helpers and calls ParseEvent directly, because there the
 * whole event must be refused and no structure may be left behind.
 */
#include "zqprotocolstack/stream/check_stream.h"
#include "zqprotocolstack/stream/devices/alarm_inputs.h"
#include "zqprotocolstack/stream/devices/network.h"
#include "zqprotocolstack/stream/devices/sensors.h"
#include "zqprotocolstack/stream/people/duty.h"
#include "zqprotocolstack/stream/places/stations.h"

TEST(FieldTerminals, Sensors) {
  const auto sent = Structure<ProfileAlarmTransmit>("ProfileAlarmTransmit", R"("DevSrcType":"analog","RealUTC":172800,
      "AlarmInfo":{"LowerPower":{"Percent":3},"AlarmIn":{"Channel":4},"SensorValue":{"Value":5.5,"Unit":"u"},
      "CloudInfo":{"VideoLinkChannel":6}})");
  // The groups inside AlarmInfo are flattened into direct fields. SenseMethod is absent from the
  // data and reads 0 here, whereas SensorAbnormal below gives -1 for the same gap.
  EXPECT_EQ(Values(sent.SenseMethod, sent.DevSrcType, sent.RealUTCEx.Day, sent.Percent, sent.AlarmInChannel, sent.Value,
                   sent.Unit, sent.VideoLinkChannel),
            "0 2 3 3 4 5.5 u 6");
  EXPECT_EQ(Structure<SensorAbnormal>("SensorAbnormal", "").SenseMethod, -1);
  // Card accepts the number 2 but neither 3 nor the quoted "1" nor null; those leave -1.
  for (const auto& [card, kept] : {std::pair{"2", 2}, {"3", -1}, {"\"1\"", -1}, {"null", -1}}) {
    const auto r = Structure<PollingAlarm>("PollingAlarm", R"("DeviceState":{"Card":)" + std::string(card) + "}");
    EXPECT_EQ(r.Card, kept);
  }
  EXPECT_EQ(Structure<SCADADevAlarm>("SCADADevAlarm", "").Action, 2);
  EXPECT_EQ(Structure<GuardInfoUpdate>("GuardInfoUpdate", R"("Type":"offguard","ID":[3,4])").ID[1], 4);
}

TEST(BusinessTerminals, Alarms) {
  const auto pos =
      Structure<POSManage>("POSManage", R"("Type":"Modify","Protocol":"POS","LinkChannel":)" + ListOf(40, "3"));
  // 40 channels are given and 32 kept, so index 31 is the last valid one.
  EXPECT_EQ(Values(pos.Type, pos.Protocol, pos.LinkChannelNum, pos.LinkChannel[31]), "2 2 32 3");
  EXPECT_EQ(Structure<FinaceScheme>("FinaceScheme", R"("BusinessSeverType":6)").BusinessSeverType, 0);
}

TEST(WifiProbes, Devices) {
  const struct {
    // PositioningResult is stored one higher than it arrives, 0 as 1 and 1 as 2, which leaves 0 to
    // mean that no GPS was given. In the second case Longitude 5 is dropped because positioning
    // did not succeed. A null GPS also leaves HasGPS at 0.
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
  // 2000 entries are cut to 1024, and the count reports what was stored.
  EXPECT_EQ(Large<AroudWifiVirtualInfo>("AroudWifiVirtualInfo", "\"DevInfo\":" + ListOf(2000, "{}"))->DevInfoNum, 1024);
  for (const char* entry :
       {R"({"Code":"AroudWifiSearch","Data":{"BasicInfo":[]}})", R"({"Code":"AroudWifiSearch","Data":{"DevInfo":{}}})",
        R"({"Code":"AroudWifiVirtualInfo","Data":{"DevInfo":3}})"}) {
    EventRecord r = {};
    // A group or list of the wrong JSON type rejects the whole event. Structure must then be null,
    // so the caller has nothing to release.
    EXPECT_FALSE(ParseEvent(Tree(entry), 0, r)) << entry;
    EXPECT_EQ(r.Structure, nullptr);
  }
}
