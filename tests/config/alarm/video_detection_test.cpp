/*
 * Checks motion and blind detection, mainly the two forms of a motion table. The older form has
 * one grid for the picture, the newer one a list of windows with a grid or a rectangle each.
 * Reading notes which form was sent, and writing chooses the members and the version from that.
 * Grid rows are numbers in JSON but one field per cell in the record.
 */
#include "config/alarm/video_detection.h"

#include "config/check_command.h"

TEST(MotionDetect, Grids) {
  Buffer<MotionDetectConfig> r("MotionDetect", 2);
  EXPECT_TRUE(r.parse(Reply(R"([{"Region":[1,4294967295],"Level":3},
      {"MotionDetectWindow":[{"Region":[1],"Name":"Gate"},{"Window":[1,2,3,4],"Threshold":5}]}])")));
  // The bit order differs: the lowest bit of a row is column 0 in the old form, but the last of
  // the 22 columns in a window. So the number 1 sets [0][0] in the first record and [0][21] in the
  // second.
  EXPECT_EQ(Values(r.length, r[0].Region[0][0], r[0].Region[1][31], r[1].RegionWindows[0].Region[0][21]),
            "1378120 1 1 1");
  EXPECT_EQ(Values(r[0].ParsedMarker, r[1].ParsedMarker, r[1].WindowRectCount), "1 0 2");
  const Json::Value back = Tree(r.pack());
  // All 32 bits were read, but with 22 columns the row is cut to 2^22 - 1 = 4194303. The row count
  // of 2 comes from the length of the list.
  EXPECT_TRUE(Has(back[0], R"({"DetectVersion":"V1.0","Region":[1,4194303],"Row":2,"Col":22,"Level":3})"));
  EXPECT_TRUE(Has(back[1], R"({"DetectVersion":"V3.0","Region":"absent","Row":"absent"})"));
  EXPECT_TRUE(Has(back[1]["MotionDetectWindow"][0], R"({"Region":[1],"Name":"Gate","Window":"absent"})"));
  EXPECT_TRUE(Has(back[1]["MotionDetectWindow"][1], R"({"Region":"absent","Threshold":5,"Window":[1,2,3,4]})"));
}

// If a window has a rectangle and a grid, both contain its sensitivity.
TEST(MotionDetect, SensitivityIsWrittenFromTheGrid) {
  Buffer<MotionDetectConfig> r("MotionDetect");
  EXPECT_TRUE(r.parse(Reply(R"({"MotionDetectWindow":[{"Region":[1],"Window":[1,2,3,4],"Sensitive":5}]})")));
  // Changes the grid's copy alone; the rectangle still has 5.
  r->RegionWindows[0].Sensitive = 6;
  EXPECT_EQ(Tree(r.pack())["MotionDetectWindow"][0]["Sensitive"].asInt(), 6);
}

TEST(MotionDetect, KeepsItsVersion) {
  EXPECT_TRUE(Has(Echo("MotionDetect", R"({"DetectVersion":"V3.0","MotionDetectWindow":[],"Col":0})"),
                  R"({"DetectVersion":"V3.0","MotionDetectWindow":[],"Col":"absent"})"));
  const char* wide = R"({"Col":32,"MotionDetectWindow":[{"Region":[4294967295]}]})";
  // With 32 columns no bit of the row may be lost, unlike with the default of 22.
  EXPECT_EQ(Echo("MotionDetect", wide)["MotionDetectWindow"][0]["Region"][0].asUInt(), 4294967295u);
}

TEST(MotionDetect, RowsAreCutWhenWritten) {
  Buffer<MotionDetectConfig> r("MotionDetect", 1, 0);
  // Values from the caller are limited when written: 40 rows become 32, and -1 columns become 0.
  r->Rows = 40;
  r->Cols = -1;
  r->WindowRectsPresent = true;
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"Row":32,"Col":0,"MotionDetectWindow":[]})"));
}

TEST(VideoDetection, SwitchesAreOnForExactlyOne) {
  Buffer<BlindDetectConfig> r("BlindDetect");
  EXPECT_TRUE(r.parse(R"({"params":{"table":{"Enable":true,"Level":4}}})"));
  EXPECT_EQ(Values(r.length, r->Enable, r->Level), "338340 1 4");
  // Any value other than 1 must be written as false here, even though it is not 0.
  r->Enable.value = 2;
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"Enable":false,"Level":4})"));
}
