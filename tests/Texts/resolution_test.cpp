/*
 * Checks two numberings of video resolutions and the names they accept, with 255 as the answer for
 * an unknown or null name.
 */
#include "Texts/resolution.h"

#include "check.h"

TEST(Resolution, Names) {
  // D1 and 704x576 differ in exact code but share type 0. Either x or * may separate the numbers,
  // but without blanks.
  const std::tuple<const char*, int, int> names[] = {
      {"D1", 0, 0},          {"704x576", 1, 0},         {"720p", 27, 17},
      {"1600*1200", 24, 14}, {"1600 * 1200", 255, 255}, {"5_1M", 37, 27},
      {"960H", 38, 28},      {"DV720P", 41, 29},        {"3840x2160", 61, 49},
      {"", 255, 255},        {nullptr, 255, 255},       {"1280x720,1280", 255, 255}};
  for (const auto& [name, code, type] : names)
    EXPECT_EQ(Values(ExactResolutionFromName(name), ResolutionTypeFromName(name)), Values(code, type)) << Values(name);
  // Code 5 is found as "vga" but named "640x480".
  EXPECT_EQ(Values(ResolutionNameToCode("vga"), ResolutionNameToCode(nullptr), ResolutionCodeToName(5),
                   ResolutionCodeToName(2), ResolutionCodeToName(50), ResolutionCodeToName(40)),
            "5 255 640x480 BCIF 160x120 Original");
}
