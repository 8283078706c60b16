#include "config/media/lens.h"

#include "config/check_command.h"

TEST(Lens, ZoomAndFocus) {
  Buffer<VideoInZoomInfo> zoom("VideoInZoom");
  EXPECT_FALSE(zoom.parse(Reply("{}")));
  EXPECT_TRUE(zoom.parse(R"({"result":1,"channel":4,"params":{"table":)" +
                         ListOf(40, R"({"Name":"Night","Speed":-1})") + "}}"));
  EXPECT_EQ(Values(zoom.length, zoom->channel, zoom->ProfileNum.value, zoom->Profiles[31].Name), "520 4 32 2");
  EXPECT_TRUE(Has(Tree(zoom.pack())[0], R"({"Name":"Night","Speed":"absent","ZoomLimit":"absent"})"));
  zoom->ProfileNum.value = 33;
  EXPECT_EQ(zoom.pack(), "failed");
  zoom.size = 10;
  EXPECT_EQ(zoom.pack(), "null\n");

  Buffer<VideoInFocusInfo> focus("VideoInFocus");
  EXPECT_TRUE(focus.parse(Reply(R"([{"FocusLimitSelectMode":"Auto"},{"FocusLimitSelectMode":"auto"},{}])")));
  EXPECT_EQ(Values(focus->Profiles[0].FocusLimitSelectMode, focus->Profiles[1].FocusLimitSelectMode,
                   focus->Profiles[2].FocusLimitSelectMode),
            "1 2 0");
  EXPECT_TRUE(Has(Tree(focus.pack())[1], R"({"FocusLimitSelectMode":"absent"})"));
}

TEST(Lens, Lighting) {
  Buffer<LightingV2Info> r("Lighting_V2", 2);
  const std::string group = R"([{"LightType":"WhiteLight","NearLight":)" + ListOf(6, R"({"Light":1,"Angle":2})") + "}]";
  EXPECT_TRUE(r.parse(Reply("[" + group + "]")));
  EXPECT_EQ(Values(r.length, r->channel, r->GroupNum, r->Groups[0].UnitNum, r->Groups[0].Units[0].LightType,
                   r->Groups[0].Units[0].NearLightNum, r->Groups[0].Units[0].PercentOfMaxBrightness),
            "6184 0 1 1 2 4 0");
  const std::string all = R"({"channel":-1,)" + Reply(ListOf(3, "[" + group + "]")).substr(1);
  for (const std::string& reply : {Reply("[[],[" + group + "],[]]"), all}) {
    EXPECT_TRUE(r.parse(reply));
    EXPECT_EQ(Values(r.length, r[1].channel, Tree(r.pack()).size()), "12368 1 2");
  }
  r.size = 6185;
  EXPECT_TRUE(Has(Tree(r.pack())[0][0][0], R"({"LightType":"WhiteLight"})"));
  EXPECT_EQ(Parse(r.command, Reply("[]").c_str(), r.records.data(), r.size, nullptr), 0);
}
