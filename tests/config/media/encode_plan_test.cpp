/*
 * Reads encode plans, adaptation settings and regions of interest and writes them back. Null or
 * empty entries must keep their place in the array, and names may return in a different spelling.
 */
#include "config/media/encode_plan.h"

#include "config/check_command.h"

TEST(EncodePlan, SkipsWhatWasNotSent) {
  Buffer<EncodePlanEntry> r("EncodePlan", 3);
  EXPECT_TRUE(r.parse(Reply(R"([null,{"Resolution":"2cif","BitRate":9},{"Resolution":"4K"},{},{}])")));
  EXPECT_EQ(Values(r.length, r[0].Valid, r[1].Resolution, r[2].Resolution), "48 0 2 33");
  // An invalid entry at the end is left out, while the invalid first one stays as null to hold the
  // second in place.
  r[2].Valid = false;
  EXPECT_EQ(r.pack(), Line(R"([null,{"BitRate":9,"ExpectTime":0,"Resolution":"BCIF"}])"));
  EXPECT_TRUE(r.parse(Reply("{}")));
  EXPECT_EQ(r.length, 0);
}

TEST(EncodePlan, Adaptation) {
  Buffer<EncodeAdaptConfig> r("EncodeAdapt", 2);
  EXPECT_TRUE(r.parse(Reply(R"([{"Policy":"quality","FluencyMode":"Slowsync"},{}])")));
  EXPECT_EQ(Values(r.length, r[0].Policy, r[0].FluencyMode), "16 0 4");
  EXPECT_EQ(r.pack(), Line(R"([{"FluencyMode":"Slowsync"},null])"));
  EXPECT_FALSE(r.parse(Reply("5")));
  EXPECT_EQ(Json::Write(Echo("CompressPlay", R"({"Resolution":"1280x960"})")),
            Line(R"({"BitRate":0,"Enable":false,"Resolution":"1_3M"})"));
  EXPECT_TRUE(Has(Echo("CompressPlay", R"({"Resolution":"720p"})"), R"({"Resolution":"720"})"));
}

TEST(EncodePlan, RegionsOfInterest) {
  // The value keeps its JSON type, so true, false and 2 return as sent; ten regions are cut to 8.
  for (const char* track : {"true", "false", "2"}) {
    const std::string regions = R"({"Regions":)" + ListOf(10, "[1,2,3,4]") + R"(,"DynamicTrack":)" + track + "}";
    const Json::Value text = Echo("VideoEncodeROI", regions);
    EXPECT_EQ(text["Regions"].size(), 8u);
    EXPECT_TRUE(Has(text, std::string(R"({"DynamicTrack":)") + track + "}"));
  }
}
