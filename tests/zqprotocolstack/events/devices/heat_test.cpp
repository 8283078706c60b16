#include "zqprotocolstack/events/devices/heat.h"

#include "zqprotocolstack/events/check_event.h"

TEST(HeatEvents, FireAndHotSpots) {
  const auto fire = Structure<DEV_EVENT_FIREWARNING_INFO>(
      581, R"({"PicType":"Detail","Info":[{"FireType":3,"GPS":{"Altitude":2.5},"FiringGPS":{"Latitude":7},
          "Postion":[1,2,3],"TemperatureUnit":"Fahrenheit"}]})");
  EXPECT_EQ(
      Values(fire->PicType, fire->InfoNum, fire->Info->FireType, fire->Info->AltitudeEx, fire->Info->FiringGPS.Latitude,
             fire->Info->Postion[2], fire->Info->TemperatureUnit, fire->PicturesNum),
      "3 1 -1 2.5 7 3 2 2");
  EXPECT_FALSE(Structure<DEV_EVENT_FIREWARNING_INFO>(581, R"({"Info":{"FSID":1}})")->Info);
  const auto spot = Structure<DEV_EVENT_HOTSPOTWARNING_INFO>(616, R"({"Point":[1,2,3],"HotSpotValue":80.5})");
  EXPECT_EQ(Values(spot->Point.x, spot->HotSpotValue), "1 80.5");
}

TEST(HeatEvents, Coordinates) {
  EventContext event = Notification();
  event.Index = 4;
  const auto one = Structure<DEV_EVENT_HEAT_IMAGING_TEMPER_INFO>(
      860, event,
      R"({"Name":"n","Channel":5,"Coordinate":[10,20],"Result":"Slope","AlarmCondition":"Above","HotPoint":[1,2],
          "TemperatureUnit":"Fahrenheit"})");
  EXPECT_EQ(Values(one->LongName, one->DataChannel, one->Channel, one->FirstCoordinate.y, one->CoordinateNum,
                   one->Coordinate[0].x, one->Result, one->AlarmCondition, one->HotPoint.y, one->TemperatureUnit,
                   one->Kind, one->Index),
            "n 5 3 20 1 10 9 3 2 2 1 4");
  const auto many =
      Structure<DEV_EVENT_HEAT_IMAGING_TEMPER_INFO_INFO>(1184, event, R"({"Coordinate":)" + ListOf(45, "7") + "}");
  const auto pairs =
      Structure<DEV_EVENT_PRE_HEAT_IMAGING_TEMPER_INFO>(1199, event, R"({"Coordinate":[[10,20],[30,40]]})");
  EXPECT_EQ(Values(many->CoordinateNum, many->Coordinate[19].y, pairs->CoordinateNum, pairs->Coordinate[1].x),
            "20 7 2 30");
}

TEST(HeatEvents, ColdSpot) {
  const auto cold = Structure<DEV_EVENT_COLD_SPOT_WARNING_INFO>(
      1109, R"({"Point":[70000,3],"TemperatureUnit":"Fahrenheit","Threshold":2.5})");
  EXPECT_EQ(Values(cold->Point.x, cold->Point.y, cold->TemperatureUnit, cold->Threshold), "4464 3 2 2.5");
}
