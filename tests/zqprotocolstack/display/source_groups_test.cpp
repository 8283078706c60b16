#include "zqprotocolstack/display/source_groups.h"

#include "check.h"

// Sources of several groups are read into the same list, one after the other.
TEST(SourceGroups, Sources) {
  const auto sources = std::make_unique<NET_SOURCE_GROUP_SOURCE[]>(1);
  const auto groups = std::make_unique<NET_OUT_GET_GROUP_SOURCES>();
  groups->InfoList[0].Sources = sources.get();
  groups->InfoList[0].MaxSourcesNum = 1;
  const struct {
    const char *sent, *again;
  } cases[] = {
      {R"({"Channel":1,"VideoStream":"Extra1","DeviceID":"front-door"})", R"({"DeviceInfo":"absent"})"},
      {R"({"Channel":2,"DeviceInfo":{"Address":"10.0.0.9","Port":80,"VideoInputs":[{},{},{"MainStreamUrl":"u"}]}})",
       R"({"DeviceID":"absent","VideoStream":"absent",
           "DeviceInfo":{"Address":"10.0.0.9","Port":80,"VideoInputs":[null,null,{"MainStreamUrl":"u"}]}})"},
      {R"({"Channel":3})", R"({"DeviceID":"absent","DeviceInfo":"absent"})"},
  };
  for (const auto& c : cases) {
    Read(Tree(R"({"InfoList":[{"GroupID":"g","Sources":[)" + std::string(c.sent) + "]}]}"), *groups);
    EXPECT_EQ(groups->InfoList[0].SourcesNum, 1u);
    Json::Value again;
    Write(again, sources[0]);
    EXPECT_TRUE(Has(again, c.again)) << c.sent;
  }
}
