#include "zqprotocolstack/display/screen_control.h"

#include "zqprotocolstack/check_request.h"

TEST(ScreenControl, ComesBackAsItWasRead) {
  const std::string params = R"({"CommPort":{"PortIndex":1,"Attribute":[9600,8,"Odd","1"],"Protocol":"p",
      "ScreenCode":["a","b"]},"VideoOutputResolution":["1080"],"ScreenInPorts":[null,[{"Type":"HDMI","Address":"x",
      "Connection":{"Device":"d","OutputChannel":2}}],null]})";
  CReqMonitorWallGetScreenControlParams get;
  EXPECT_EQ(get.Deserialize((R"({"result":true,"params":{"screenParams":)" + params + "}}").c_str(), 0), 0);
  const ScreenControlParams& r = get.m_stuOut->value;
  EXPECT_EQ(Values(r.PortIndex, r.screenCodes[1], r.portCount, r.ports[1].count, r.ports[1].connections[0].Device),
            "1 b 3 1 d");
  const auto set = std::make_unique<CReqMonitorWallSetScreenControlParams>();
  set->m_stuIn.screenParams = r;
  EXPECT_EQ(Json::Write(Tree(Sent(*set))["params"]["screenParams"]), Line(params));
  set->m_stuIn.screenParams.resolutions[0] = 255;  // has no name
  EXPECT_TRUE(Has(Tree(Sent(*set))["params"]["screenParams"], R"({"VideoOutputResolution":"absent"})"));
  set->m_stuIn.screenParams.portCount = set->m_stuIn.screenParams.resolutionCount = 0;
  EXPECT_TRUE(
      Has(Tree(Sent(*set))["params"]["screenParams"], R"({"VideoOutputResolution":null,"ScreenInPorts":null})"));
}
