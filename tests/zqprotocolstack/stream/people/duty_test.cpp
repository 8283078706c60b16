/*
 * Decodes working-hours and guard-post events from JSON fragments and checks converted times, list
 * entries and the values left when a key is absent.
 */
#include "zqprotocolstack/stream/people/duty.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamDuty, Posts) {
  const auto hours = Structure<ReqWorkTimeCalc>("ReqWorkTimeCalc", R"("OverTime":1.5,
      "WorkStartTime":"2024-05-06 07:08:09")");
  // Type is not sent and must read -1, and the date text is split so that Hour is 7.
  EXPECT_EQ(Values(hours.Type, hours.OverTime, hours.WorkStartTime.Hour), "-1 1.5 7");
  EXPECT_EQ(Structure<UWOperateInfo>("UWOperateInfo", "").ResultCode, -1);
  EXPECT_EQ(Structure<GuardInfoUpdate>("GuardInfoUpdate", R"("Type":"offguard","ID":[3,4])").ID[1], 4);
  const auto post = Structure<ManLeavingDetection>("ManLeavingDetection", R"("ManList":[{"Stature":3,
      "BoundingBox":[1,2,3,4]}],"SourceID":"s")");
  EXPECT_EQ(Values(post.ManListNum, post.ManList[0].Stature, post.ManList[0].BoundingBox.bottom, post.SourceID),
            "1 3 4 s");
}
