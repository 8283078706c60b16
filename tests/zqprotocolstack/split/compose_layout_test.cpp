#include "zqprotocolstack/split/compose_layout.h"

#include "Mapping/fields.h"
#include "check.h"

TEST(ComposeLayout, Windows) {
  const std::string text = R"("Split":"Split4","Windows":[{"Channel":3,"Audio":true,"Position":[1,2,3,4]}]})";
  const auto info = std::make_unique<ComposeSplitInfo>();
  Read(Tree("{" + text), *info);
  ComposeSplitConfig config = {0, 7, info->Split, info->WindowsNum, {info->Windows[0]}};
  Json::Value again, ids;
  Write(again, config);
  EXPECT_EQ(Json::Write(again), Line(R"({"ComposeChannel":7,)" + text));
  Read(Tree(R"({"Windows":[{"Position":[1,2,3]}]})"), *info);
  EXPECT_EQ(Values(info->WindowsNum, info->Windows[0].Position.left), "1 0");

  const auto list = std::make_unique<ComposeWindowList>();
  list->ComposeChannel = 7, list->WindowsNum = 40, list->Windows[35] = {4, 5, {}};
  Write(ids, *list);
  EXPECT_EQ(ids["Windows"].size(), 36u);
  EXPECT_EQ(Json::Write(ids["Windows"][35]), Line(R"({"WindowId":4,"UniqueChannel":5})"));
}
