/*
 * Round-trips the settings of rules for wards, each picked by its type number. A case holds the
 * Config text that is read into a record and, where the record can't give the same text back, the
 * text that must be written instead. The second test covers a default that the table can't show.
 */
#include "config/rules/check_rule.h"

TEST(WardRules, Settings) {
  // A lone Direction point in 286 is padded with [0,0]. A quoted "4" in 341 isn't a number and
  // reads as 0. Three numbers where 359 needs four give [0,0,0,0], not a partly filled Min.
  CheckSettings({
      {286, R"({"BedMiddleLine":[[1,2],[3,4]],"BedSide":5,"Direction":[[6,7]],"MinDuration":8,"ReportInterval":9})",
       R"({"BedMiddleLine":[[1,2],[3,4]],"BedSide":5,"Direction":[[6,7],[0,0]],"MinDuration":8,"ReportInterval":9,
           "SizeFilter":null})"},
      {341, R"({"AssisDectLine":[[1,2]],"DetectRegion":null,"MinDuration":3,"ReportInterval":"4"})",
       R"({"AssisDectLine":[[1,2]],"DetectRegion":null,"MinDuration":3,"ReportInterval":0})"},
      {359, R"({"DetectRegion":null,"Direction":[[1,2]],"Region":{"Max":[3,4,5,6],"Min":[7,8,9]}})",
       R"({"DetectRegion":null,"Direction":[[1,2]],"Region":{"Max":[3,4,5,6],"Min":[0,0,0,0]}})"},
      {667, R"({"DetectRegion":[[1,2]],"MaxHeight":-1,"MinDuration":2,"MinHeight":3,"ReportInterval":4,
          "Sensitivity":5})"},
      {668, R"({"CloseUpMode":2,"CloseUpParam":{"Channel":1,"DesignedRegion":[[1,2],[3,4]],"StreamType":"Extra3"},
          "DetectRegion":null,"MaxHeight":1,"MinDuration":2,"MinHeight":3,"Sensitivity":5})"},
      {771, R"({"DetectRegion":null,"HighAutoOffset":1,"HighEnable":true,"HighThresholdTemp":2,
          "HumanTempParam":{"TempPickTime":3},"IsAutoStudy":true,"IsCaptureNormal":true,"LowAutoOffset":4,
          "LowEnable":true,"LowThresholdTemp":5,"Sensitivity":6,"SizeFilter":null})"},
  });
}

// The table sends mode 2, so only this shows that an absent mode is still written, as 0.
TEST(WardRules, AbsentCloseUpMode) { EXPECT_TRUE(Has(Tree(EchoConfig(668, "{}")), R"({"CloseUpMode":0})")); }
