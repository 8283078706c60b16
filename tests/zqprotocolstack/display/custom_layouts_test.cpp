#include "zqprotocolstack/display/custom_layouts.h"

#include "check.h"

TEST(CustomLayouts, WindowLayouts) {
  const std::string window = R"({"rect":[1,2,3,4],"logicChannel":5,"zOrder":6})";
  const auto layouts = ReadNew<NET_WINDOW_LAYOUTS>(R"({"res":[{"mode":7,"info":{"name":"n","windows":[)" + window +
                                                   R"(,{"rect":[1,2,3]}]}},{"mode":8}]})");
  EXPECT_EQ(Values(layouts->infoNum, layouts->info[0].windowsNum, layouts->info[0].windows[1].rect.left), "2 2 0");
  layouts->infoNum = 1;
  layouts->info[0].windowsNum = 1;
  EXPECT_EQ(Written(*layouts), Line(R"({"mode":[7],"info":[{"name":"n","windows":[)" + window + "]}]}"));
  const auto codes = ReadNew<NET_WINDOW_LAYOUT_RETURN_CODES>(R"({"res":)" + ListOf(100, R"({"returnCode":9})") + "}");
  EXPECT_EQ(Values(codes->returnCodeNum, codes->returnCode[63]), "64 9");
}
