#include "zqprotocolstack/alarm/arming.h"

#include "zqprotocolstack/check_request.h"

TEST(Arming, Calls) {
  const std::string digest = "40AF6DF1F4BF5F030A00B203ADFBB041";  // of the short digest of "admin"
  CReqSetArmMode arm;
  arm.SetRequest({}, {.byArmMode = 2, .pszPwd = "admin", .emProfile = 2, .pszTarget = "box"});
  EXPECT_EQ(Call(arm),
            "alarm.setArmMode " + Line(R"({"mode":"ForceArming","profile":"AtHome","pwd":")" + digest + "\"}"));
  arm.m_bPwdAsGiven = arm.m_bTarget = true;
  arm.m_stuIn.byArmMode = 3;
  EXPECT_TRUE(Has(Tree(Sent(arm)), R"({"target":"box","params":{"mode":"","pwd":"admin"}})"));
  arm.m_stuIn = {};
  EXPECT_TRUE(Has(Tree(Sent(arm)), R"({"target":null,"params":{"mode":"Disarming","pwd":"","profile":""}})"));
  arm.m_bPwdAsGiven = false;  // the digest of nothing
  EXPECT_TRUE(Has(Tree(Sent(arm)), R"({"params":{"pwd":"D41D8CD98F00B204E9800998ECF8427E"}})"));

  CReqSetDefenceArmMode defence;
  defence.SetRequest({}, {.nChannel = 3, .emArmMode = 1});
  std::memset(defence.m_stuIn.szPwd, 'p', 64);
  defence.m_bPwdAsGiven = true;
  EXPECT_EQ(Call(defence),
            "alarm.setDefenceMode " + Line(R"({"channel":3,"mode":"Arming","pwd":")" + std::string(64, 'p') + "\"}"));
  EXPECT_EQ(Call<CReqGetDefenceState>({.nChannelNum = 2, .anChannel = {4, 5}}),
            "alarm.getDefenceState " + Line(R"({"channel":[4,5]})"));
  EXPECT_EQ(Call<CReqGetDefenceState>({}), "alarm.getDefenceState null\n");
}

TEST(Arming, Answers) {
  const struct {
    const char* reply;
    bool device, subregion;
    const char* lists;
  } cases[] = {
      {R"({"result":true,"params":{"detail":{"AlarmSource":[3,5],"AlarmLink":[]}}})", false, true, "2 3 5 0"},
      {R"({"result":false,"params":{"detail":{"AlarmLink":[7]}}})", false, false, "0 0 0 1"},
      {R"({"result":true})", true, true, "0 0 0 0"},
      {"{}", false, false, "0 0 0 0"},
  };
  CReqSetArmModeEx device;
  CReqSetSubsystemArmMode subregion;
  for (const auto& c : cases) {
    SCOPED_TRACE(c.reply);
    EXPECT_EQ(device.Deserialize(c.reply, 0) == 0, c.device);
    EXPECT_EQ(subregion.Deserialize(c.reply, 0) == 0, c.subregion);
    for (const NET_OUT_SET_ARM_MODE_EX* r : {&device.m_stuOut, &subregion.m_stuOut})
      EXPECT_EQ(Values(r->nAlarmSourceNum, r->anAlarmSource[0], r->anAlarmSource[1], r->nAlarmLinkNum), c.lists);
  }
  subregion.m_stuIn = {.nChannel = 2, .szPwd = "p", .emArmMode = 2};
  subregion.m_bPwdAsGiven = true;
  EXPECT_EQ(Call(subregion), "alarmSubregion.setArmMode " + Line(R"({"channel":2,"mode":"Disarming","pwd":"p"})"));

  CReqSetArmModeDestroy destroy;
  EXPECT_TRUE(Accepts(destroy, R"({"result":true})"));
  EXPECT_EQ(destroy.GetResult(), 1);
  EXPECT_NE(destroy.Deserialize(R"({"result":false})", 0), 0);
  EXPECT_EQ(destroy.GetResult(), 0);
}

TEST(Arming, DefenceAreas) {
  CReqGetDefenceState state;
  EXPECT_TRUE(Accepts(state, R"({"result":true,"params":{"State":["bypass","Intruded",8]}})"));
  EXPECT_EQ(Values(state.m_stuOut.nStateNum, state.m_stuOut.emState[0], state.m_stuOut.emState[1]), "3 0 8");

  NET_ACTIVATE_DEFENCE_AREA_INFO areas[2] = {};
  CReqAlarmGetActivateDefenceArea active;
  active.SetRequest({}, {}, {.nMaxDefenceArea = 2, .pstuDefenceArea = areas, .nMaxExDefenceArea = 0});
  EXPECT_TRUE(Accepts(active, R"({"result":true,"params":{"exDefenceAreas":[{}],"defenceAreas":[
      {"Channel":4,"ActivationTime":28799},{"Channel":5,"ActivationTime":31622400},{"Channel":6}]}})"));
  const NET_OUT_GET_ACTIVATE_DEFENCE_AREA& r = active.m_stuOut;
  const DateTime &none = areas[0].stuActivationTime, &time = areas[1].stuActivationTime;
  EXPECT_EQ(Values(r.nRetDefenceArea, r.nRetExDefenceArea, areas[0].nChannel, none.Year, areas[1].nChannel),
            "3 1 4 0 5");
  EXPECT_TRUE(time.Year == 1971 || (time.Year == 1970 && time.Month == 12));  // as the local clock has it
}
