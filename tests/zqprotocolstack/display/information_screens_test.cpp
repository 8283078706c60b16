#include "zqprotocolstack/display/information_screens.h"

#include "check.h"

static const std::string Screen = R"({"ID":"s","Status":1,"IsForeverOpen":true,"Time":[{"Enable":true,"DateType":2,
    "PlayDates":[1,2],"OpenTime":"07:05:03","CloseTime":"20:00:00"}],"Bright":1,"Contrast":2,"Saturation":3,"Volume":4,
    "Width":5,"Height":6,"SplitScreenList":[{"ScreenId":"c","Rect":[1,2,3,4],"ChildScreenBright":7}],
    "AutoBright":{"Enable":true,"LightBright":8,"DarkBright":9,"Time":[{"Sunrise":0,"Sunset":20},)" +
                                  ListOf(11, R"({"Sunrise":6,"Sunset":18})").substr(1) + "}}";

TEST(InformationScreens, ScreensComeBackAsTheyWereRead) {
  const auto screens = std::make_unique<NET_DISPLAY_SCREEN_CFG[]>(1);
  NET_OUT_SCREEN_CFG_LIST read = {sizeof read, 1, 0, screens.get()};
  Read(Tree("{\"infos\":{\"s\":" + Screen + ",\"t\":{}}}"), read);
  NET_DISPLAY_SCREEN_CFG& r = screens[0];
  EXPECT_EQ(Values(read.count, r.Status, r.Time[0].DateType, r.Time[0].OpenTime.Minute, r.SunTimes[0].Sunset),
            "1 2 3 5 20");
  r.SunTimes[3] = {0, 0};
  EXPECT_EQ(Written(NET_IN_SCREEN_CFG_LIST{0, {1}, &r}), Line("{\"infos\":{\"s\":" + Screen + "}}"));
  EXPECT_EQ(Written(NET_IN_SCREEN_CFG_LIST{}), Line("{\"infos\":null}"));

  // The array may be uninitialised.
  const auto several = std::make_unique<NET_DISPLAY_SCREEN_CFG[]>(3);
  auto* const words = reinterpret_cast<uint32_t*>(several.get());
  for (uint32_t i = 0; i < 3 * sizeof several[0] / sizeof *words; ++i) words[i] = 60 + i % 7;
  read = {sizeof read, 3, 0, several.get()};
  Read(Tree(R"({"infos":{"a":{"Bright":50},"b":{"Bright":51},"c":{"Bright":52}}})"), read);
  EXPECT_EQ(Values(several[0].Bright, several[1].Bright, several[2].Bright), "50 51 52");

  Read(Tree(R"({"Status":5,"Time":[{"OpenTime":"12","DateType":3}]})"), r);
  EXPECT_EQ(Values(r.ID, r.Status, r.Time[0].OpenTime.Hour, r.Time[0].OpenTime.Minute, r.Time[0].DateType, r.Bright,
                   r.LightBright),
            " 0 12 0 0 0 0");
  EXPECT_TRUE(Has(TreeOf(r), R"({"Status":"absent"})"));
}

TEST(InformationScreens, Status) {
  const struct {
    NET_IN_SCREEN_STATUS in;
    const char* text;
  } cases[] = {{{0, "s", 3, {0, 2, 1}}, R"({"ScreenId":"s","GDNum":3,"Status":"100001010"})"},
               {{0, "s", 3, {0, 7, 1}}, R"({"ScreenId":"s","GDNum":3,"Status":"100"})"}};
  for (const auto& c : cases) EXPECT_EQ(Written(c.in), Line(c.text));
  EXPECT_TRUE(Has(TreeOf(NET_IN_SCREEN_STATUS{0, "s", 200, {}}), R"({"GDNum":170})"));
}

TEST(InformationScreens, Control) {
  EXPECT_EQ(
      Written(DisplayControlInfo{.CmdType = 3, .DisplayEnable = {1}, .DisplayBlack = {2}}),
      Line(R"({"info":{"CmdType":3,"DisplayEnable":true,"DisplayBlack":false,"DisplayLock":false,"ImageControl":0}})"));
}
