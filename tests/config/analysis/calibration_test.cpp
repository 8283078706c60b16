/*
 * Checks the calibration of analysis scenes, whose list lies in memory that the caller provides.
 * The caller sets the capacity and the pointer before parse, which then fills the elements and
 * sets Count. The test follows one table into the array and back, and then checks replies that
 * fail or are empty.
 */
#include "config/analysis/calibration.h"

#include "config/check_command.h"

TEST(Calibration, VideoAnalyseCalibrate) {
  std::vector<VideoAnalyseCalibrateInfo> scenes(2);
  Buffer<VideoAnalyseCalibrateList> r("VideoAnalyseCalibrate", 1, 0);
  r->MaxCount = 1;
  // A capacity without an array is refused.
  EXPECT_FALSE(r.parse(Reply("[{}]")));
  *r.operator->() = {2, 0, scenes.data()};
  EXPECT_TRUE(
      r.parse(Reply(R"([{"SceneID":1,"Position":[-0.5,-1,1],"CalibrateArea":[null,{"Type":"horizontal","Method":"scene",
      "Line":[null,[1,2]],"Staffs":[null,{"Start":[3,4],"Type":"Cross"}]}]},{"Position":[0.5,1.5]},{}])")));
  const CalibrateAreaInfo& area = scenes[0].CalibrateArea.Areas[1];
  // The third scene exceeds the capacity of 2 and is dropped. A null among the areas still counts,
  // which gives 2.
  EXPECT_EQ(Values(r->Count, scenes[0].HasCalibrateArea, scenes[0].CalibrateArea.AreaNum, scenes[1].HasCalibrateArea),
            "2 1 2 0");
  // A null point is skipped, so the line has 1 point, but a null staff keeps its place, so the
  // sent staff is at index 1.
  EXPECT_EQ(Values(area.Type, area.Method, area.LineNum, area.Line[0].x, area.StaffNum, area.Staffs[1].Start.x),
            "2 0 1 1 2 3");
  // The angles fit a scale of 1800 with 3600 added below zero: -0.5 gives -900 and then 2700, and
  // -1 gives 1800. A position with two numbers instead of three is ignored, so the second Pan is
  // 0.
  EXPECT_EQ(Values(scenes[0].Pan, scenes[0].Tilt, scenes[0].Zoom, scenes[1].Pan), "2700 1800 128 0");

  const Json::Value text = Tree(r.pack());
  EXPECT_TRUE(Has(text[0]["CalibrateArea"][1],
                  R"({"Type":"Horizontal","Method":"","Line":[[1,2]],"Area":[],"Staffs":[
                      {"Start":[0,0],"End":[0,0],"Length":0.0},
                      {"Start":[3,4],"End":[0,0],"Length":0.0,"Type":"Cross"}]})"));
  EXPECT_TRUE(Has(text[0]["CalibrateArea"][0], R"({"Type":"absent","Line":"absent"})"));
  EXPECT_TRUE(Has(text[0], R"({"Position":[-0.5,-1.0,1.0]})"));

  EXPECT_FALSE(r.parse(Reply(R"([{"SceneID":7},null])")));
  // The elements are filled one after the other, so the first is already changed when the null
  // makes the call fail.
  EXPECT_EQ(scenes[0].SceneID, 7);
  EXPECT_TRUE(r.parse(Reply("[]")));
  EXPECT_EQ(r->Count, 0);
}
