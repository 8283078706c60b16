#include "zqprotocolstack/events/traffic/speed.h"

#include "zqprotocolstack/events/check_event.h"

TEST(SpeedEvents, Limits) {
  EventContext event = Notification();
  event.VideoPath = "v.avi";
  static const char data[] =
      R"({"SpeedLimit":[60,120],"Custom":{"IsStrictArea":true,"RegionInfo":{"SpeedLimit":[40,80],"Code":"c"}}})";
  const auto fast = Structure<DEV_EVENT_TRAFFICOVERSPEED_INFO>(262, event, data);
  EXPECT_EQ(Values(fast->SpeedLimit[0], fast->SpeedLimit[1], fast->VideoPath, fast->HasSceneImage,
                   fast->RegionInfo.SpeedLimit[1], fast->RegionInfo.Code),
            "120 60 v.avi 0 80 c");
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFICUNDERSPEED_INFO>(263, event, data)->SpeedLimit[1], 60);
}

TEST(SpeedEvents, Distance) {
  const auto close = Structure<DEV_EVENT_TRAFFIC_CAR_DISTANCE_SHORT_INFO>(557, R"({"EventType":2})");
  EXPECT_EQ(Values(close->EventType[0], close->EventType[1]), "0 1");
}

TEST(SpeedEvents, Racing) {
  const auto race = Structure<DEV_EVENT_TRAFFIC_VEHICLE_RACING_INFO>(
      777, R"({"Object":{"ObjectID":4},"TrafficCar":{"PlateNumber":"A1"},"Lane":2,"Sequence":1,"GroupID":7})");
  EXPECT_EQ(Values(race->Object.ObjectID, race->TrafficCar.PlateNumber, race->Lane, race->Sequence, race->GroupID,
                   race->FileInfo.GroupID, race->Pictures->Width),
            "4 A1 2 1 7 7 30");
}

TEST(SpeedEvents, FollowedCar) {
  const auto r = Structure<DEV_EVENT_FOLLOW_CAR_ALARM_INFO>(
      847, R"({"ImageInfo":)" + ListOf(10, R"({"Type":2,"Length":3})") + "}");
  EXPECT_EQ(Values(r->ImageInfoNum, r->ImageInfo[7].Type, r->ImageInfo[7].Length), "8 -1 3");
}

TEST(SpeedEvents, SharpTurn) {
  const auto sharp = Structure<DEV_EVENT_TRAFFIC_TURN_SHARP_INFO>(
      1112, R"({"TrafficCar":{"PlateNumber":"A1","LaneType":"TidalLane"}})");
  EXPECT_EQ(Values(sharp->Object.Text, sharp->TrafficCar.LaneType), "A1 7");
}
