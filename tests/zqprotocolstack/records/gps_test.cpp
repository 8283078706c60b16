/*
 * Converts lists of degrees, minutes and seconds to millionths of a degree, writes degrees as such
 * a list, and reads a GPS record.
 */
#include "zqprotocolstack/records/gps.h"

#include "zqprotocolstack/records/check_record.h"

TEST(Gps, Degrees) {
  const Context reading{true};
  // 120 + 30/60 degrees give 120500000. Half a minute more counts in the whole result only. The
  // 1e300 row holds the whole result at 2^32 - 1, while the real one counts just the seconds.
  const std::tuple<const char*, uint32_t, double> lists[] = {{"[120,30,0]", 120500000, 120500000},
                                                             {"[120,30.5,0]", 120508333, 120500000},
                                                             {"[120,30]", 0, 0},
                                                             {"120.5", 0, 0},
                                                             {"[-10,0,0]", 0, 0},
                                                             {"[1e300,0,1e300]", 4294967295, 1e300 / 3600 * 1e6}};
  for (const auto& [text, whole, real] : lists) {
    const Json::Value tree = Tree(text);
    EXPECT_EQ(GpsDmsToMicrodegrees(Fields(tree, reading)), whole) << text;
    EXPECT_DOUBLE_EQ(GpsDmsToDouble(Fields(tree, reading)), real) << text;
  }
  const Context writing{false};
  Json::Value tree;
  // The input is in degrees, not millionths: 0.5083 * 60 = 30.498 minutes, and 0.498 * 60 = 29.88
  // seconds.
  DoubleToGpsDms(Fields(&tree, writing), 120.5083);
  EXPECT_EQ(Json::Write(tree), Line("[120,30,29.88]"));
}

TEST(Gps, Position) {
  Parsed<GpsInfo> r("{\"AntennasStatus\":5,\"AlarmPoints\":" + ListOf(200, "25") +
                    R"(,"Time":[2024,1,2,3,4],"Source":"InertialNavigation","Longitude":[1,0,0]})");
  EXPECT_EQ(Values(r->AntennasStatus, r->AlarmPointsNum, r->AlarmPoints[127], r->Time[0], r->Source, r->Longitude),
            "2 128 8473 0 1 1e+06");
}
