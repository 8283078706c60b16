/*
 * Checks thermal noise reduction and display options, where a flat list describes one channel and
 * a list of lists describes several.
 */
#include "config/media/thermal.h"

#include "config/check_command.h"

TEST(Thermal, Denoise) {
  Buffer<CFG_THERM_DENOISE_INFO> r("ThermDenoise", 2);
  const std::string entries = R"([{"Enable":true,"DenoiseValue":3},{"Enable":false,"DenoiseValue":-5}])";
  EXPECT_TRUE(r.parse(Reply(entries)));
  // The negative value is raised to 0.
  EXPECT_EQ(Values(r.length, r->stuDenoise[0].nDenoiseValue, r->stuDenoise[1].nDenoiseValue), "1432 3 0");
  EXPECT_TRUE(r.parse(Reply("[" + entries + "," + entries + "]")));
  EXPECT_EQ(Values(r.length, r[1].stuDenoise[0].nDenoiseValue, Tree(r.pack()).size()), "2864 3 2");
  // Room for one record only: two channels are now refused instead of being cut to one.
  r.size = 1432;
  EXPECT_FALSE(r.parse(Reply("[" + entries + "," + entries + "]")));
  EXPECT_FALSE(r.parse(Reply("{}")));
  // A single record is written as a flat list of three profiles, although two were sent.
  EXPECT_EQ(Tree(r.pack()).size(), 3u);
}

TEST(Thermal, OptionsOfManyChannels) {
  Buffer<ThermographyOptionsConfig> r("ThermographyOptions", 2);
  const std::string option =
      R"({"Colorization":"White Hot","OptimizedRegion":{"Regions":)" + ListOf(90, "[1,2,3,4]") + "}}";
  EXPECT_TRUE(r.parse(Reply("[[" + option + "," + option + "],[" + option + "]]")));
  // 90 regions are cut to 80.
  EXPECT_EQ(
      Values(r[0].OptionNum, r[1].OptionNum, r[0].Options[1].Colorization, r[0].Options[1].OptimizedRegion.RegionNum),
      "2 1 1 80");
  // The same two options without inner lists now both belong to the first channel.
  EXPECT_TRUE(r.parse(Reply("[" + option + "," + option + "]")));
  EXPECT_EQ(r[0].OptionNum, 2);
}
