/*
 * Checks that lists of preset names become sets of bits: two modes give 4 + 8 = 12, an unknown
 * name gives 1, and "Alarm" gives bit 19, 524288.
 */
#include "config/media/thermography.h"

#include "check.h"

TEST(Thermography, Capabilities) {
  const auto r = ReadNew<ThermographyCaps>(R"({"caps":{"PresetModes":["Indoor","Outdoor"],"PresetROIModes":["?"],
      "PresetColorization":["Alarm"],"EZoom":{"Max":9,"Step":2},"FFCPeriod":{"MaxN":7}}})");
  EXPECT_EQ(
      Values(r->PresetModes, r->PresetROIModes, r->PresetColorization, r->EZoom.Max, r->EZoom.Step, r->FFCPeriod.MaxN),
      "12 1 524288 9 2 7");
}
