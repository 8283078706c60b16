#include "config/analysis/track_scenes.h"

#include "config/check_command.h"

TEST(TrackScenes, ReadAndWritten) {
  Buffer<IntelliTrackSceneConfig> r("IntelliTrackScene", 1, 0);
  SetSizes(LayoutOf<IntelliTrackSceneConfig>, &r[0]);
  const std::string scenes = ListOf(12, R"({"Direction":"Both","PositionLimit":{"Enable":true,"Left":4}})");
  EXPECT_TRUE(r.parse(
      Reply(R"({"Enable":2,"TrackMode":"indoor","MultiScene":{"PriorMode":"Switch"},"Scene":)" + scenes + "}")));
  EXPECT_EQ(Values(r.length, r->Enable, r->SceneNum, r->Scene[9].PositionLimit.Left), "2256 1 10 4");
  r->Enable.value = 2;
  const Json::Value text = Tree(r.pack());
  EXPECT_TRUE(Has(text, R"({"Enable":false,"TrackMode":"absent","MultiScene":{"PriorMode":"Switch","TourPath":[]}})"));
  EXPECT_TRUE(Has(text["Scene"][9], R"({"Direction":"Both","PositionLimit":{"Enable":true,"Left":4}})"));
  EXPECT_TRUE(r.parse("{}"));
  EXPECT_EQ(Values(r.length, r->SceneNum), "2256 0");
}
