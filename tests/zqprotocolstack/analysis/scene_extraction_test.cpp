#include "zqprotocolstack/analysis/scene_extraction.h"

#include "zqprotocolstack/check_request.h"

TEST(SceneExtraction, Capabilities) {
  Json::Value params;
  Write(params, NET_IN_GET_CHANNEL_SCENE_CAPS{.channelsNum = 2, .channels = {4, 5}});
  EXPECT_EQ(Json::Write(params), Line(R"({"channels":[4,5]})"));

  const auto channels = std::make_unique<NET_CHANNEL_SCENE_CAPS[]>(4);
  NET_OUT_GET_CHANNEL_SCENE_CAPS r = {.infoRoom = {4}, .info = channels.get()};
  Json::Value reply = Tree(R"({"info":)" + ListOf(10, R"({"channel":5,"Scenes":[{"Type":"GasColor","ObjectDetect":{
      "AttributeExtract":true,"Vehicle":{"FeatureExtract":true}}},{"Type":"traffic"}]})") +
                           "}");
  Mistreat(reply, [&] { Read(reply, r); });
  std::memset(static_cast<void*>(channels.get()), 0, 4 * sizeof channels[0]);
  Read(reply, r);
  const NET_SCENE_EXTRACT_CAPS& scene = channels[3].Scenes[0];
  EXPECT_EQ(Values(r.infoNum, channels[3].channel, channels[3].ScenesNum, scene.Type, channels[3].Scenes[1].Type),
            "4 5 2 85 0");
  EXPECT_EQ(Values(scene.ObjectDetect, scene.FeatureExtract, scene.AttributeExtract, scene.HumanTrait.Present,
                   scene.Vehicle.Present, scene.Vehicle.FeatureExtract, scene.Vehicle.AttributeExtract),
            "1 0 1 0 1 1 0");
}
