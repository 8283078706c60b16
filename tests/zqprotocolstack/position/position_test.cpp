#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/position/gps_status.h"
#include "zqprotocolstack/position/position_listener.h"
#include "zqprotocolstack/records/check_record.h"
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

TEST(GpsStatus, Get) {
  CGetGpsStatus get;
  EXPECT_EQ(Call(get), "GpsControl.getGpsStatus null\n");
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"status":{"Speed":4.5,"AlarmPointsNum":1}}})"));
  EXPECT_EQ(get.m_stuOut.status.Speed, 4.5);
}

TEST(GpsStatus, Records) {
  Parsed<NET_OUT_GPS_STATUS_SIMPLE> r(R"({"status":{"Time":[2024,1,2,3,4,5],"Longitude":[120,30,0],"Latitude":[30,0,0],
      "Altitude":1.5,"Speed":2.5,"Bearing":3.5,"AntennasStatus":true,"SatelliteCount":4,"WorkStatus":6,
      "AlarmPoints":[-5],"HDOP":0.5}})");
  EXPECT_EQ(
      Values(r->Time[5], int(r->Longitude), int(r->Latitude), r->Altitude, r->Speed, r->Bearing, r->AntennasStatus,
             r->PositioningResult, r->SatelliteCount, r->WorkStatus, r->AlarmPointsNum, r->AlarmPoints[0], r->HDOP),
      "5 120500000 30000000 1.5 2.5 3.5 1 2 4 5 1 -1 0.5");
  r.read(Tree(R"({"status":{"Time":[1,2,3,4,5],"WorkStatus":5}})"));
  EXPECT_EQ(Values(r->Time[0], r->WorkStatus), "0 0");

  NET_IN_GPS_STATUS in = {0, {1}, 2, 0, 1, {2024, 1, 2, 3, 4, 5}, 120.5, 30, 1.5, 2.5, 3.5, 1, 2, 4, 5, 1, {6}, 0.5};
  EXPECT_EQ(Written(in), Line(R"({"channel":2,"enable":true,"status":{"AlarmPoints":[6],"Altitude":1.5,
      "AntennasStatus":1,"Bearing":3.5,"HDOP":0.5,"Latitude":[30,0,0.0],"Longitude":[120,30,0.0],"SatelliteCount":4,
      "Source":"InertialNavigation","Speed":2.5,"Time":[2024,1,2,3,4,5],"WorkStatus":6}})"));

  Parsed<NET_OUT_GPS_MODULE_INFO> module(R"({"GPS":{"Latitude":"a","Longitude":"b","Speed":"c","ModuleState":"d",
      "Position":"e","RfState":"f","Signal":"g","SearchNumber":{"BD":1,"GPS":2,"GLONASS":3,"BDEffect":4,"GPSEffect":5,
      "GLONASSEffect":6,"InfoEffect":7,"InfoTotal":8}}})");
  EXPECT_EQ(Values(module->Latitude, module->Longitude, module->Speed, module->ModuleState, module->Position,
                   module->RfState, module->Signal, module->BD, module->GPS, module->GLONASS, module->BDEffect,
                   module->GPSEffect, module->GLONASSEffect, module->InfoEffect, module->InfoTotal),
            "a b c d e f g 1 2 3 4 5 6 7 8");

  Parsed<NET_OUT_CITY_ROAD_LIST> city(R"({"info":{"City":"c","RoadList":["r","s"]}})");
  EXPECT_EQ(Values(city->City, city->RoadListNum, city->RoadList[1]), "c 2 s");
  EXPECT_EQ(Written(PositionAddress{0, "a"}), Line(R"({"position":{"Address":"a"}})"));
  EXPECT_EQ(Written(PositionChannel{0, 1}), Line(R"({"channel":1})"));
  EXPECT_EQ(Written(ChannelTimeLevel{0, 1, 2, 3}), Line(R"({"channel":1,"level":3,"time":2})"));
}
