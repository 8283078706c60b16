/*
 * Checks how picture colors, overlay widgets, abnormal-state texts, number statistics and channel
 * titles are read and written. Much depends on the size words inside the records: they tell how
 * far a caller's structure reaches and whether a nested color is written at all. The tests
 * therefore set, shorten or clear these words between parse and pack and compare which fields
 * appear, stay untouched or are left out.
 */
#include "config/media/overlay.h"

#include "config/check_command.h"

TEST(Overlay, VideoColor) {
  Buffer<VideoColorConfig> r("VideoColor", 2, 0);
  SetSizes(LayoutOf<VideoColorConfig>, &r[0]);
  SetSizes(LayoutOf<VideoColorConfig>, &r[1]);
  const std::string sections = R"([{"Brightness":50,"Style":"Gentle","TimeSection":"1 08:30"},{"Style":"gentle"}])";
  EXPECT_TRUE(r.parse(Reply(sections)));
  // Names are matched with their case: "Gentle" gives 1 and "gentle" gives 0. A time without an
  // end is enough to set BeginMinute to 30.
  EXPECT_EQ(
      Values(r.length, r->Count, r->Sections[0].Style, r->Sections[1].Style, r->Sections[0].TimeSection.BeginMinute),
      "1544 2 1 0 30");
  // A list of lists is one list of sections per channel, so two channels take 2 * 1544 = 3088
  // bytes.
  EXPECT_TRUE(r.parse(Reply("[" + sections + "," + sections + "]")));
  EXPECT_EQ(Values(r.length, Tree(r.pack()).size()), "3088 2");
  EXPECT_TRUE(r.parse(Reply("{}")));
  EXPECT_EQ(r.length, 0);
}

TEST(Overlay, VideoWidget) {
  Buffer<VideoWidgetConfig> r("VideoWidget", 1, 0);
  SetSizes(LayoutOf<VideoWidgetConfig>, &r[0]);
  // The reply has no GPSTitle, so this 7 shows that a missing widget leaves its fields alone.
  r->GPSTitle.FrontColor.red = 7;
  EXPECT_TRUE(r.parse(
      Reply(R"({"Covers":)" + ListOf(20, R"({"FrontColor":[1,2,3],"Rect":[1,2,3,4]})") +
            R"(,"CustomTitle":[{"TextAlign":16,"Text":"A"},{"TextAlign":3}],"ChannelTitle":{"ChannelName":"Gate"}})")));
  // 20 covers are cut to 16. A color of three numbers is not taken, so red is 0, while the
  // complete Rect is read.
  EXPECT_EQ(Values(r->CoverCount, r->Covers[15].FrontColor.red, r->Covers[15].Rect.bottom, r->ChannelName),
            "16 0 4 Gate");
  // The text's 16 is stored as 3 and written as 16 again. The text's 3 is no known alignment: it
  // is stored as 0 and left out when written.
  EXPECT_EQ(Values(r->CustomTitles[0].TextAlign, r->CustomTitles[1].TextAlign, r->GPSTitle.FrontColor.red), "3 0 7");
  const Json::Value text = Tree(r.pack());
  EXPECT_TRUE(Has(text["CustomTitle"][0], R"({"TextAlign":16,"Text":"A"})"));
  EXPECT_TRUE(Has(text["CustomTitle"][1], R"({"TextAlign":"absent"})"));
  EXPECT_TRUE(Has(text, R"({"SensorInfo":null,"FontSolutionSnapshot":""})"));
  r->dwSize = r.size = offsetof(VideoWidgetConfig, SensorInfoCount);  // an older caller doesn't know the rest
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"SensorInfo":"absent","FontSolutionSnapshot":"absent"})"));

  r[0] = {};  // without the size words inside
  r.size = sizeof r[0];
  EXPECT_TRUE(r.parse(Reply(R"({"TimeTitle":{"FrontColor":[1,2,3,4]}})")));
  // Keeps the size word and clears the rest. A color with its size is written even if all its
  // parts are 0.
  r->TimeTitle.FrontColor = {r->TimeTitle.FrontColor.dwSize};
  EXPECT_TRUE(Has(Tree(r.pack())["TimeTitle"], R"({"FrontColor":[0,0,0,0],"BackColor":"absent"})"));
}

TEST(Overlay, SystemAbnormal) {
  const char* table = R"({"BackColor":[1,2,3,4],"Rect":[5,6,7,8],"NetAbort":1})";
  EXPECT_TRUE(Has(Echo("OSDSysAbnormal", table), table));
}

TEST(Overlay, CountedNumbers) {
  Buffer<EncodeBlendWidget> r("VideoWidgetNumberStat");
  EXPECT_TRUE(r.parse(Reply(R"({"TextAlign":17,"FrontColor":[1,2,3],"BackColor":[1,2,3,4],"ShowExitNum":true})")));
  // The three-number FrontColor gets its size word of 20 but no values.
  EXPECT_EQ(Values(r->TextAlign, r->FrontColor.dwSize, r->FrontColor.red, r->BackColor.alpha, r->ShowExitNum),
            "4 20 0 4 1");
  // Clears the size word too, which makes the color disappear from the text, unlike the zero
  // FrontColor beside it.
  r->BackColor = {};
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"TextAlign":17,"BackColor":"absent","FrontColor":[0,0,0,0]})"));
}

TEST(Overlay, ChannelTitle) {
  const std::string titles = R"([{"SerialNo":1,"Name":"Gate"},{"SerialNo":2,"Name":""}])";
  const struct {
    uint32_t size;  // of the caller's structure
    std::string table;
    int length, SerialNo;
    const char* Name;
  } cases[] = {
      {8, R"({"SerialNo":7,"Name":"Gate"})", 264, 7, "U"},  // before there were names
      {100, titles, 200, 1, "U"},                           // ends inside the name
      {264, titles, 528, 1, "Gate"},
      {0, titles, 528, 1, "Gate"},  // today's
  };
  Buffer<ChannelTitleConfig> r("ChannelTitle", 2);
  for (const auto& c : cases) {
    r->dwSize = r[1].dwSize = c.size;
    EXPECT_TRUE(r.parse(Reply(c.table)));
    EXPECT_EQ(Values(r->dwSize, r.length, r->SerialNo, r->Name[0]), Values(c.size, c.length, c.SerialNo, c.Name[0]));
  }
  EXPECT_EQ(r.pack(), Line(titles));
}
