#include "config/media/window_sources.h"

#include "config/check_command.h"

TEST(WindowSources, MonitorCollection) {
  std::vector<MonitorCollectionItem> items(4);
  Buffer<MonitorCollectionConfig> r("MonitorCollection", 1, 0);
  *r.operator->() = {.dwSize = 24, .Items = items.data(), .Capacity = 4};
  const std::string gate =
      R"("Gate":{"Mode":"Split3","Windows":[{"Enable":true,"Source":{"Device":"A","VideoStream":"Extra1"}},null,{}]})";
  const std::string table = "{" + gate + R"(,"Floor":{"Directory":true,"Night":{"Mode":"Split4A"}}})";
  EXPECT_TRUE(r.parse(Reply(table)));
  EXPECT_EQ(Values(r.length, r->Count, items[0].Name, items[0].Directory, items[1].Name, items[1].Path, items[2].Name),
            "24 3 Floor 1 Night Floor Gate");
  EXPECT_EQ(Values(items[2].SplitMode, items[2].WindowCount.value, items[2].Windows[1].WindowIndex), "10 2 2");
  r->Capacity = 3;
  const Json::Value text = Tree(r.pack());
  EXPECT_TRUE(
      Has(text, R"({"Floor":{"Directory":true,"Night":{"Mode":"Split4A","Windows":null}},"Gate":{"Mode":"Split3"}})"));
  EXPECT_TRUE(text["Gate"]["Windows"][1].isNull());
  EXPECT_TRUE(Has(text["Gate"]["Windows"][0],
                  R"({"Enable":true,"Source":{"Device":"A","VideoStream":"Extra1","AudioStream":"Main"}})"));
  items[2].Windows[1].WindowIndex = 2000000000;  // no place that a monitor has
  EXPECT_EQ(Tree(r.pack())["Gate"]["Windows"].size(), 1u);
  EXPECT_TRUE(r.parse(Reply("{" + gate + "}")));
  EXPECT_EQ(Values(r->Count, items[0].Name, items[1].Name, items[2].Name), "1 Gate  ");
  r->Capacity = 1;
  EXPECT_TRUE(r.parse(Reply(table)));
  EXPECT_EQ(r->Count, 1);
  EXPECT_TRUE(r.parse(Reply("null")));
  EXPECT_EQ(Values(r.length, r->Count), "0 0");
  r->Capacity = 4;
  const std::string dots = R"({"A":{"B ":{"Directory":true},"Directory":true},
                               "A.B ":{"Directory":true,"Lobby":{"Windows":null}}})";
  EXPECT_TRUE(r.parse(Reply(dots)));
  EXPECT_EQ(r.pack(), Line(dots));
  const std::string content = R"(":{"Directory":true,"Lobby":{"Mode":"Split1","Windows":null}}})";
  EXPECT_TRUE(r.parse(Reply("{\"" + std::string(70, 'd') + content)));  // longer than a name may be
  EXPECT_EQ(r.pack(), Line("{\"" + std::string(63, 'd') + content));
}

TEST(WindowSources, DisplayAndRecordSources) {
  EXPECT_TRUE(Has(Echo("DisplaySource", R"([null,{"Device":"Camera","VideoStream":"Auto"}])")[1],
                  R"({"Device":"Camera","VideoStream":"Auto","Enable":false})"));
  Buffer<DisplaySourceConfig> r("DisplaySource", 1, 0);
  SetSizes(LayoutOf<DisplaySourceConfig>, &r[0]);
  EXPECT_TRUE(r.parse(Reply(R"([[{"VideoChannel":2}],[]])")));
  EXPECT_EQ(Values(r.length, r->Count.value, r->Windows[0].VideoChannel), "12296 1 2");
  EXPECT_FALSE(r.parse(Reply("{}")));
  EXPECT_TRUE(Has(Echo("RecordSource", R"({"VideoStream":5})"), R"({"VideoStream":"Main"})"));
}

TEST(WindowSources, SnapSource) {
  const std::string source = R"({"Channel":4,"Device":"Gate","Enable":true,"LinkVideoChannel":0})";
  for (const std::string& table : {source, "[" + source + "," + source + "]", std::string("null")})
    EXPECT_EQ(Json::Write(Echo("SnapSource", table)), Line(table));
  Buffer<SnapSourceList> r("SnapSource", 1, 0);
  r->SourceNum = 257;
  EXPECT_EQ(r.pack(), "failed");
}
