#include "zqprotocolstack/position/position_listener.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/stream/stream.h"

struct Listening : CReqListenPosition {
  Listening() {
    SetRequestInfo({5, 3, 7});
    m_nSubType = Subscription;
  }
  int give(const std::string& text) { return Deserialize(text.c_str(), 0); }
  int notice(const std::string& entries) {
    return give(R"({"method":"client.notifypostionuniforminfo","params":{"infoListID":9,"infoList":)" + entries + "}}");
  }
  template <class T> const T& take(uint32_t code) {
    FreeResult(&event);
    EXPECT_TRUE(TakeResult(event));
    EXPECT_EQ(Values(event.AlarmCode, event.StructureSize, event.EventID), Values(code, sizeof(T), 9));
    return *static_cast<const T*>(event.Structure);
  }
  ~Listening() override { FreeResult(&event); }
  Stream::EventRecord event = {};
};

TEST(PositionListener, Subscription) {
  Listening listener;
  int length = 0;
  listener.m_nSubType = CReqListenPosition::CreateInstance;
  EXPECT_EQ(std::string(listener.Serialize(&length)),
            Line(R"({"id":3,"method":"PositionManager.factory.instance","params":null,"session":5})"));
  EXPECT_EQ(listener.give(R"({"result":8})"), 1);
  EXPECT_EQ(listener.m_nReply, 8);
  listener.m_nSubType = CReqListenPosition::Subscription;
  listener.m_setExceptCodes = {8515, 8480, 1};
  EXPECT_EQ(std::string(listener.Serialize(&length)),
            Line(R"({"id":3,"method":"PositionManager.attachUniformInfo","object":7,"session":5,
                     "params":{"exceptType":["OverspeedEvent","GPSStatus"],"object":7,"proc":5}})"));
  EXPECT_EQ(listener.give(R"({"result":false})"), 0);
  EXPECT_EQ(listener.GetResult(), 1);
  EXPECT_EQ(listener.give(R"({"result":true})"), 1);
  EXPECT_EQ(listener.GetResult(), 0);
  EXPECT_EQ(listener.give("no"), 0);
}

TEST(PositionListener, Events) {
  Listening listener;
  const std::string where = R"("Longitude":[120,0,0],"Latitude":[30,0,0],"UTC":1704423846)";
  const std::string entries = R"([{"Type":"OverspeedEvent","RealTime":false,"Detail":{"Type":"High","LimitSpeed":60,
      "Speed":70,)" + where + R"(}},{"Type":"DriverCheckEvent","Detail":{"Type":")" +
                              std::string(40, 't') + R"(","DriverNo":"no",)" + where +
                              R"(}},{"Type":"EnclosureEvent","RealTime":false,
      "Detail":{"Type":["drivein","ForbidDrive","uploadgoods"],"Action":["x","SpeedClear"],"DriverNo":"no",
      "EnclosureID":1,"LimitSpeed":2,"Speed":3,)" +
                              where + R"(}},{"Type":"EnclosureEvent","Detail":{
      "Type":"DriveAllow"}},{"Type":"GPS","RealTime":false,"Detail":{"Speed":4.5}},{"Type":"GPS"},{"Type":"VideoMotion",
      "Detail":{}}])";
  Json::Value odd = Tree(R"({"method":"client.notifyPostionUniformInfo","params":{"infoList":)" + entries + "}}");
  Mistreat(odd, [&] {
    Listening other;
    other.give(Json::Write(odd));
  });
  EXPECT_EQ(listener.notice(entries), 1);
  EXPECT_EQ(listener.GetResult(), 1);

  const auto& speed = listener.take<NET_OVERSPEED_EVENT_INFO>(8480);
  EXPECT_EQ(Values(speed.Type, speed.LimitSpeed, speed.Speed, speed.Longitude, speed.Latitude, uint32_t(speed.UTC.Year),
                   uint32_t(speed.UTC.Day), uint32_t(speed.UTC.Second), speed.NotRealTime),
            "High 60 70 120000000 30000000 24 5 6 1");
  const auto& driver = listener.take<NET_DRIVER_CHECK_EVENT_INFO>(8481);
  EXPECT_EQ(
      Values(driver.Name, std::strlen(driver.Type), driver.DriverNo, uint32_t(driver.UTC.Month), driver.NotRealTime),
      "DriverCheck 31 no 1 0");
  const auto& zone = listener.take<NET_ENCLOSURE_EVENT_INFO>(8486);
  EXPECT_EQ(Values(zone.TypeNum, zone.Type[0], zone.Type[1], zone.Type[2], zone.ActionNum, zone.Action[0],
                   zone.Action[1], zone.DriverNo, zone.EnclosureID, zone.LimitSpeed, zone.Speed, zone.UTC.Year,
                   zone.Longitude, zone.Latitude, zone.NotRealTime),
            "3 0 4 16 2 0 3 no 1 2 3 2024 120000000 30000000 1");
  const auto& single = listener.take<NET_ENCLOSURE_EVENT_INFO>(8486);
  EXPECT_EQ(Values(single.TypeNum, single.Type[0], single.ActionNum), "1 2 0");
  const auto& gps = listener.take<GpsInfo>(8515);
  EXPECT_EQ(Values(gps.Speed, gps.NotRealTime), "4.5 1");
  EXPECT_FALSE(listener.TakeResult(listener.event));
  EXPECT_EQ(listener.notice(R"([{"Type":"GPS"}])"), 0);
}
