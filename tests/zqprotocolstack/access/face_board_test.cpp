#include "zqprotocolstack/access/face_board.h"

#include "Mapping/versions.h"
#include "zqprotocolstack/check_request.h"

TEST(FaceBoard, Settings) {
  EXPECT_EQ(Call<CReqSetLedMode>({0, 4, 0, 0}), "faceBoard.setLedMode " + Line(R"({"LedType":"Alarm","Mode":0})"));
  EXPECT_EQ(Call<CReqSetLedMode>({0, 5, -1, 0}), "faceBoard.setLedMode " + Line(R"({"LedType":""})"));
  CReqFaceBoardGetInkScreenCaps caps;
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"Modes":)" + ListOf(40, R"({"name":"a","types":1})") + "}}"));
  EXPECT_EQ(Values(caps.m_stuOut.ModeCount, caps.m_stuOut.Modes[31].Name, caps.m_stuOut.Modes[31].Type), "32 a 1");
  CReqGetFaceBoardInkScreenConfig get;
  const std::string config = R"({"name":"a","type":1,"text":"b"})";
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":)" + config + "}"));
  EXPECT_EQ(Call<CReqSetFaceBoardInkScreenConfig>(get.m_stuOut), "faceBoard.setInkScreenConfig " + Line(config));

  CReqWriteFaceBoardCardInfo card;
  card.SetRequest({}, {0, 1, "c"});
  EXPECT_EQ(Call(card), "faceBoard.writeCardInfo " + Line(R"({"WriteType":1,"Content":"c"})"));
  EXPECT_NE(card.Deserialize(R"({"result":false,"error":{"code":2,"message":"m"}})", 0), 0);
  EXPECT_EQ(Values(card.m_stuOut.ErrorCode, card.m_stuOut.ErrorMessage), "2 m");
}

TEST(FaceBoard, Parts) {
  CReqFaceBoradInstance instance;
  EXPECT_TRUE(Has(Tree(Sent(instance)), R"({"object":0,"params":null})"));
  EXPECT_TRUE(Accepts(instance, R"({"result":7})"));
  EXPECT_EQ(instance.GetObject(), 7u);

  CReqGetFanSpeed fans;
  EXPECT_TRUE(Accepts(fans, R"({"result":true,"params":{"speed":{"CPU":1,")" + std::string(80, 'x') + R"(":2}}})"));
  EXPECT_EQ(Values(fans.m_stuOut.FanNum, fans.m_stuOut.Fans[0].dwSize, fans.m_stuOut.Fans[0].Name,
                   fans.m_stuOut.Fans[0].Speed, std::strlen(fans.m_stuOut.Fans[1].Name)),
            "2 72 CPU 1 63");
  CReqGetTemperature heat;
  EXPECT_TRUE(Accepts(heat, R"({"result":true,"params":{"temperature":{"CPU":36.5}}})"));
  EXPECT_EQ(Values(heat.m_stuOut.Temperatures[0].Name, heat.m_stuOut.Temperatures[0].Temperature), "CPU 36.5");

  CReqGetPowerState power;
  EXPECT_TRUE(Accepts(power, R"({"result":true,"params":{"state":{
      "Power":[{"Switch":"OnFault","CurrentState":"UnderCurrent","VoltageState":"Normal"},{}],
      "Battery":[{"Percent":1,"Charging":true,"BatExist":"Missing","State":"Low","Voltage":2.5,
                  "TemperState":"AbnormalTemper"}]}}})"));
  const FaceBoardPower& r = power.m_stuOut;
  EXPECT_EQ(Values(r.PowerNum, r.Power[0].Switch, r.Power[0].CurrentState, r.Power[0].VoltageState, r.Power[1].Switch,
                   r.BatteryNum, r.Battery[0].Percent, r.Battery[0].Charging, r.Battery[0].BatExist, r.Battery[0].State,
                   r.Battery[0].Voltage, r.Battery[0].TemperState),
            "2 2 3 2 0 1 1 1 2 2 2.5 5");
  EXPECT_NE(power.Deserialize(R"({"params":{}})", 0), 0);
}
