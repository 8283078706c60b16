#include "zqprotocolstack/devices/alarm_boxes.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/devices/thermo_refrigerate.h"

TEST(AlarmBoxes, Boxes) {
  EXPECT_EQ(Call<CReqControlThermoSensor>({0, 1, 2, 3}),
            "ThermoRefrigerate.controlSensor " + Line(R"({"Channel":1,"State":2})"));
  CReqGetAlarmBoxCaps caps;
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"Caps":{"maxBoxNumber":1,"maxInputPerBox":2,
      "maxOutputPerBox":3}}})"));
  EXPECT_EQ(Values(caps.m_stuOut.maxBoxNumber, caps.m_stuOut.maxInputPerBox, caps.m_stuOut.maxOutputPerBox), "1 2 3");
  EXPECT_FALSE(Accepts(caps, R"({"result":true,"params":{"Caps":null}})"));

  ReqGetAlarmBoxVideoConnectionStatus links;
  NET_ALARM_BOX_VIDEO_STATUS states = {};
  links.SetRequest({}, {}, {&states});
  EXPECT_TRUE(Accepts(links, R"({"result":true,"params":{"state":)" + ListOf(20, "4") + "}}"));
  EXPECT_NE(links.Deserialize(R"({"result":false,"params":{"state":[]}})", 0), 0);
  EXPECT_EQ(Values(states.nStateNum, states.nState[15]), "16 4");
}
