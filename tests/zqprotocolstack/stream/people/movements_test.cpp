/*
 * Runs movement alarms through the stream helpers and compares numbers, enumerations and nested
 * objects. Index 9, Channel 3 and UTCMS 250 are in none of the fragments, so they come from the
 * event the helpers build around them.
 */
#include "zqprotocolstack/stream/people/movements.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamMovements, Alarms) {
  EXPECT_EQ(Structure<FallAlarm>("FallAlarm", "").Index, 9);
  const auto fall = Structure<TumbleDetection>("TumbleDetection", R"("Class":"ATM","SubType":3,"Object":{"ObjectID":4,
      "ObjectType":"o","BoundingBox":[1,2,3,4]})");
  EXPECT_EQ(Values(fall.UTCMS, fall.Class, fall.TriggerType, fall.SubType, fall.ObjectID, fall.ObjectType,
                   fall.BoundingBox.bottom),
            "250 9 -1 3 4 o 4");
  const auto gesture = Structure<GestureDetection>("GestureDetection", R"("GestureInfo":{"Type":"ok","Count":2})");
  EXPECT_EQ(Values(gesture.Channel, gesture.Type, gesture.Count), "3 ok 2");
  const auto smoke = Structure<SmokingDetect>("SmokingDetect", R"("DetectRegion":[[1,2],[3],null,[4,5]],"UserName":"u",
      "Object":{"ObjectID":6})");
  // Neither [3] nor null is a point, so both are left out and the rest close up: two points remain
  // and DetectRegion[1].x is 4. The missing SceneImage reads as index -1.
  EXPECT_EQ(Values(smoke.DetectRegionNum, smoke.DetectRegion[1].x, smoke.UserName, smoke.Object.ObjectID,
                   smoke.SceneImage.IndexInData),
            "2 4 u 6 -1");
  const auto things =
      Large<HighTossDetection>("HighTossDetection", R"("Objects":[{"Action":"Remove","ObjectType":"Smoke"}])");
  EXPECT_EQ(Values(things->ObjectsNum, things->Objects[0].Action, things->Objects[0].ObjectType), "1 4 4");
}
