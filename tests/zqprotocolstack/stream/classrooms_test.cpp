#include "zqprotocolstack/stream/check_stream.h"
#include "zqprotocolstack/stream/people/movements.h"
#include "zqprotocolstack/stream/people/wards.h"

TEST(Classrooms, Counts) {
  const char* const counts = R"("PresetID":4,"FaceCount":5,"TotalCount":6,"SeatCount":7,"HumanCount":8)";
  const auto lifts = Structure<HeadLiftDetection>("HeadLiftDetection", counts);
  EXPECT_EQ(Values(lifts.PresetID, lifts.FaceCount, lifts.HumanCount), "4 5 8");
  EXPECT_EQ(Structure<AttendanceRateDetection>("AttendanceRateDetection", counts).TotalCount, 6u);
  EXPECT_EQ(Structure<SeatingRateDetection>("SeatingRateDetection", counts).SeatCount, 7u);
}

TEST(Classrooms, Behaviour) {
  const auto r = Structure<ClassroomBehavior>("ClassroomBehavior", R"("RuleID":1,"Action":"Sleep","GroupID":3,
      "DetectRegion":[[1,2],[3,4]],"BoundingBox":[5,6,7,8],"SceneImage":{"IndexInData":2},"FaceAttributes":{"Age":40})");
  EXPECT_EQ(
      Values(r.EventHeaderBlock::Action, r.RuleID, r.DataAction, r.GroupID, r.DetectRegionNum, r.DetectRegion[1].y,
             r.BoundingBox.bottom, r.SceneImage.IndexInData, r.FaceImage.IndexInData, r.FaceAttributes.Age),
      "2 1 Sleep 3 2 4 8 2 -1 40");
  EXPECT_EQ(reinterpret_cast<const char*>(&r.BoundingBox) - reinterpret_cast<const char*>(&r), 1520);
  const auto gesture = Structure<GestureDetection>("GestureDetection", R"("GestureInfo":{"Type":"ok","Count":2})");
  EXPECT_EQ(Values(gesture.Channel, gesture.Type, gesture.Count), "3 ok 2");
}
