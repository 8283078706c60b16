#include "zqprotocolstack/stream/devices/heat.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamHeat, Alarms) {
  const char* const spots = R"("HotSpotValue":1.5,"ColdSpotValue":2.5)";
  EXPECT_EQ(Structure<HotSpotWarning>("HotSpotWarning", spots).Value, 1.5);
  EXPECT_EQ(Structure<ColdSpotWarning>("ColdSpotWarning", spots).Value, 2.5);
  const auto fires = Structure<FireWarningDetails>("FireWarningInfo", R"("Info":[{},{"FireType":2,"Postion":[1,2,3],
      "GPS":{"Latitude":4,"Altitude":5.5},"FiringGPS":{"Altitude":6.5}}])");
  EXPECT_EQ(Values(fires.InfoNum, fires.Info[0].FireType, fires.Info[1].FireType, fires.Info[1].Postion[2],
                   fires.Info[1].Latitude, fires.Info[1].Altitude, fires.Info[1].AltitudeEx,
                   fires.Info[1].FiringGPS.Altitude),
            "2 -1 2 3 4 5.5 5.5 6.5");
  const auto fire = Structure<FireWarningInfo>("FireWarning", R"("BoundingBox":[1,2,3,4],"IsLeaveFireDetect":true)");
  EXPECT_EQ(Values(fire.Edge, fire.BoundingBox.bottom, fire.IsLeaveFireDetect), "1 4 1");
  const struct {
    std::string numbers;
    const char* values;
  } cases[] = {{"[10,20]", "20 1 20"}, {"[1,2,3,4,5,6,7]", "2 3 2"}, {ListOf(50, "3"), "3 20 3"}};
  for (const auto& c : cases) {
    const auto r =
        Structure<HeatImagingTemperAlarmInfo>("HeatImagingTemper", R"("HotPoint":[7,8,9],"Coordinate":)" + c.numbers);
    EXPECT_EQ(Values(r.Coordinate.y, r.PointsNum, r.Points[0].y), c.values);
    EXPECT_EQ(r.HotPoint.y, 8);
  }
}
