/*
 * Checks privacy masks for one and for several channels, each channel having its own record with a
 * count of masks.
 */
#include "config/media/privacy.h"

#include "config/check_command.h"

TEST(Privacy, MasksOfManyChannels) {
  Buffer<PrivacyMaskingConfig> r("PrivacyMasking", 2);
  const std::string mask =
      R"({"Enable":true,"ShapeType":"Polygon","Rect":[1,2,3,4],"Polygon":[[1,2],[5],[3,4]],"Color":[1,2,3,4],"Mosaic":24})";
  r.length = 0;
  EXPECT_TRUE(r.parse(Reply("[[" + mask + "],[]]")));
  // The point [5] lacks a coordinate and is dropped, which leaves 2 of 3 points. Mosaic 24 is
  // stored as 4.
  EXPECT_EQ(Values(r[0].Count, r[1].Count, r[0].Masks[0].PolygonCount.value, r[0].Masks[0].Mosaic), "1 0 2 4");
  EXPECT_EQ(Json::Write(Tree(r.pack())[1]), Line("[]"));
  // With one record the list of masks is written without the outer list of channels.
  r.size = sizeof r[0];
  EXPECT_EQ(
      r.pack(),
      Line(R"([{"Enable":true,"Postion":[0.0,0.0,0.0],"ShapeType":"Polygon","Rect":[1,2,3,4],"Polygon":[[1,2],[3,4]],
                               "Color":[1,2,3,4],"Mosaic":24}])"));
  EXPECT_TRUE(r.parse(Reply(ListOf(65, mask))));
  EXPECT_EQ(r->Count, 64);
}
