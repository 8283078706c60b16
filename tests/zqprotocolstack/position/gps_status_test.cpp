#include "zqprotocolstack/position/gps_status.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/records/check_record.h"
#include "zqprotocolstack/stream/stream.h"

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
