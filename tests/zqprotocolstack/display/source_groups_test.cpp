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
      {R"({"Channel":3,"DeviceInfo":{"Address":"2001:db8:1:0:a6b4:c3ff:fe12:3456","Port":80}})",
       R"({"DeviceInfo":{"Address":"absent","Port":80}})"},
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

TEST(SourceGroups, SourceGroups) {
  NET_SOURCE_GROUP_SOURCE sources[2] = {{.Channel = 1, .VideoStream = 6, .DeviceID = "d"},
                                        {.Channel = 3,
                                         .VideoStream = 5,
                                         .Definition = 1,
                                         .Address = "a",
                                         .UserName = "u",
                                         .Password = "p",
                                         .Port = 2,
                                         .Hint = 1,
                                         .MainStreamUrl = "m"}};
  const std::string sent = Written(NET_IN_SET_GROUP_SOURCES{0, "g", 2, sources});
  EXPECT_TRUE(Has(Tree(sent)["Sources"][1], R"({"Channel":3,"VideoStream":"Preview","DeviceID":"absent","DeviceInfo":{
      "Definition":"High","Address":"a","UserName":"u","Password":"p","Port":2,"Hint":"Alarm",
      "VideoInputs":[null,null,null,{"MainStreamUrl":"m"}]}})"));
  EXPECT_EQ(Json::Write(Tree(sent)["Sources"][0]), Line(R"({"Channel":1,"DeviceID":"d"})"));

  const auto groups = std::make_unique<NET_OUT_GET_GROUP_SOURCES>();
  std::vector<NET_SOURCE_GROUP_SOURCE> read(2);
  groups->InfoList[0].Sources = read.data();
  groups->InfoList[0].MaxSourcesNum = 2;
  Read(Tree("{\"InfoList\":[" + sent + "]}"), *groups);
  const NET_SOURCE_GROUP_SOURCE& r = read[1];
  EXPECT_EQ(Values(groups->InfoList[0].SourcesNum, read[0].VideoStream, read[0].DeviceID, r.VideoStream, r.Definition,
                   r.Address, r.Password, r.Port, r.Hint, r.MainStreamUrl),
            "2 -1 d 5 1 a p 2 1 m");
  EXPECT_EQ(Written(NET_IN_SOURCE_GROUP_CELLS{0, "g", {1, 2}, {3, 4}}),
            Line(R"({"GroupID":"g","Start":[1,2],"End":[3,4]})"));
}
