#include "zqprotocolstack/thermal/radiometry_queries.h"

#include "zqprotocolstack/records/check_record.h"

TEST(RadiometryQueries, Sent) {
  EXPECT_EQ(Written(RadiometryTemperQuery{0, {1, 2, 3, "n", 4}}),
            Line(R"({"condition":{"Name":"n","PresetId":1,"RuleId":2,"Type":"Area","channel":4}})"));
  EXPECT_EQ(Written(RadiometryPointQuery{0, 1, {2, -3}}), Line(R"({"coordinate":[2,-3]})"));
  EXPECT_EQ(Written(RadiometryRegionQuery{0, 1, 2, {{3, 4}, {5, 6}}}),
            Line(R"({"Channel":1,"Polygon":[[3,4],[5,6]]})"));
  EXPECT_EQ(Written(RadiometryCapsName{}), Line(R"({"name":"All"})"));
  EXPECT_EQ(Written(TemperStatFindCondition{0, {2024, 1, 5, 3, 4, 5}, {2024, 1, 6, 3, 4, 5}, 2, 1, 60}),
            Line(R"({"condition":{"EndTime":"2024-01-06 03:04:05","Period":60,"StartTime":"2024-01-05 03:04:05",
                     "Type":"Line","channel":1}})"));
  EXPECT_EQ(Written(TemperFindNext{0, 1, 2, 3}), Line(R"({"beginNumber":2,"count":3,"token":1})"));
  EXPECT_EQ(Written(TemperFindToken{0, 1}), Line(R"({"token":1})"));
}

TEST(RadiometryQueries, Temperatures) {
  const Parsed<PointTempInfoReply> point(R"({"pointTempInfo":{"Type":"Line","TemperatureUnit":"Fahrenheit",
      "TemperAver":1.5,"TemperMax":2.5,"TemperMin":0.5,"TemperMid":3.5,"TemperStd":4.5,"TemperMaxPoint":[1,2],
      "TemperMinPoint":[3,4]}})");
  const RadiometryTemperInfo& r = point.record->Info;
  EXPECT_EQ(Values(r.Type, r.TemperatureUnit, r.TemperAver, r.TemperMax, r.TemperMin, r.TemperMid, r.TemperStd,
                   r.TemperMaxPoint.y, r.TemperMinPoint.x),
            "2 2 1.5 2.5 0.5 3.5 4.5 2 3");
  Parsed<RegionTempInfo> region(R"({"RegionTempInfo":{"TemperatureUnit":"Fahrenheit","TemperAver":1,"TemperMax":2,
      "TemperMin":3,"TemperMaxPoint":[4,5,6],"TemperMinPoint":[7,8]}})");
  EXPECT_EQ(Values(region->TemperatureUnit, region->TemperAver, region->TemperMax, region->TemperMin,
                   region->TemperMaxPoint[1], region->TemperMinPoint[0]),
            "1 1 2 3 5 7");
  EXPECT_EQ(Parsed<RegionTempInfo>("{}")->TemperatureUnit, -1);
}

TEST(RadiometryQueries, Recorded) {
  const std::string item =
      R"({"Time":"2024-01-05 03:04:06","PresetId":1,"RuleId":2,"Name":"n","Coordinate":[[3,4],[5,6]],
      "channel":7,"Type":"Area","TemperatureUnit":"Centigrade",
      "QueryTemperInfo":{"TemperAve":1.5,"TemperMax":2.5,"TemperMin":0.5}})";
  Parsed<TemperFindReply> reply(R"({"found":40,"info":)" + ListOf(40, item) + "}");
  const TemperQueryItem& r = reply->info[31];
  EXPECT_EQ(Values(reply->found, r.Time.Second, r.PresetId, r.RuleId, r.Name, r.FirstCoordinate.y, r.CoordinateNum,
                   r.Coordinate[1].y, r.channel, r.Type, r.TemperatureUnit, r.TemperAve, r.TemperMax, r.TemperMin),
            "40 6 1 2 n 4 2 6 7 3 1 1.5 2.5 0.5");
  Parsed<TemperQueryInfoList> list(R"({"info":[)" + item + "]}");
  EXPECT_EQ(Values(list->infoNum, list->info[0].Type, list->info[0].Coordinate[1].x, list->info[0].TemperMin),
            "1 2 5 0.5");
  Parsed<TemperFindStart> start(R"({"token":1,"totalCount":2})");
  EXPECT_EQ(Values(start->token, start->totalCount), "1 2");
}

TEST(RadiometryQueries, Caps) {
  Parsed<RadiometryCaps> r(
      R"({"TotalNum":{"MaxNum":1,"MaxAreas":2,"Spots":3,"Lines":4},"TemperPresets":{"MaxPresets":5},
      "MeterInfo":{"Type":["Spot","Area"],"ObjectEmissivity":{"Max":6},"ObjectDistanceMeter":{"Max":7},
      "ReflectedTemperature":{"Max":8},"RelativeHumidity":{"Max":9},"AtmosphericTemperature":{"Max":10}},
      "Statistics":{"MinPeriod":11},"Isotherm":{"MaxTemp":1.5,"MinTemp":0.5}})");
  EXPECT_EQ(Values(r->MaxNum, r->MaxAreas, r->Spots, r->Lines, r->MaxPresets, r->MeterTypes, r->ObjectEmissivity.Max,
                   r->ObjectDistanceMeter.Max, r->ReflectedTemperature.Max, r->RelativeHumidity.Max,
                   r->AtmosphericTemperature.Max, r->MinPeriod, r->MaxTemp, r->MinTemp),
            "1 2 3 4 5 10 6 7 8 9 10 11 1.5 0.5");
  EXPECT_EQ(Parsed<RadiometryCaps>(R"({"MeterInfo":{"Type":["Other","Line"]}})")->MeterTypes, 5u);
}
