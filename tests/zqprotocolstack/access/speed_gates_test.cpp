#include "zqprotocolstack/access/speed_gates.h"

#include "zqprotocolstack/check_request.h"

TEST(SpeedGates, Config) {
  const std::string board = R"({"MainBoard":{"VoiceList":[{"DirectionIndication":1,"VoiceID":2}],"PassMode":3,
      "OpenDoorSpeed":4,"PassTimeOut":5,"CloseDelayTime":6,"SecurityLevel":7,"SecondOpenEnable":true,
      "SecondOpenTimeSec":8,"MemoryModeEnable":true,"VolumeLevel":9,"DirectionAfterPowerOff":1,"WorkMode":0,
      "WorkModeTimeSec":10,"StartUpMode":2,"MasterWingAngleAdjust":-11,"SlaveWingAngleAdjust":-12,"GateType":21,
      "ChannelWidth":9,"GateMaterial":13,"MemoryModeTimeSec":14,"ChannelHeight":15,"MaxDoorSpeed":16,"CloseDoorSpeed":17,
      "FreeOpenIrLogic":18,"MaxConfigSafeLv":19}})";
  CASGManagerGetConfig get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":)" + board + "}"));
  CASGManagerSetConfig set;
  set.SetRequest({}, get.m_stuOut);
  EXPECT_EQ(Call(set), "ASGManager.setConfig " + Line(board));
  set.m_stuIn.VoiceCount = 0;
  EXPECT_TRUE(Has(Tree(Sent(set))["params"]["MainBoard"], R"({"VoiceList":[]})"));

  get.Deserialize(
      R"({"result":true,"params":{"MainBoard":{"VoiceList":[{}],"PassMode":9,"WorkMode":"1","GateType":30}}})", 0);
  const NET_ASG_MAINBOARD_CONFIG& r = get.m_stuOut;
  EXPECT_EQ(Values(r.Voices[0].VoiceID, r.PassMode, r.WorkMode, r.GateType), "-1 -1 -1 -1");
  set.SetRequest({}, r);
  set.m_stuIn.GateType = 22;
  EXPECT_TRUE(
      Has(Tree(Sent(set))["params"]["MainBoard"],
          R"({"PassMode":"absent","WorkMode":"absent","GateType":"absent","VoiceList":[{"DirectionIndication":0}]})"));
}

TEST(SpeedGates, States) {
  EXPECT_EQ(Call<CASGManagerClearStatistics>({0, {1}}),
            "ASGManager.clearStatistics " + Line(R"({"ClearPassNum":true})"));
  CASGManagerGetConfigCaps caps;
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"SupportPassMode":true,"SupportGateMaterial":true}})"));
  EXPECT_EQ(Values(caps.m_stuOut.SupportVoiceList, caps.m_stuOut.SupportPassMode, caps.m_stuOut.SupportGateMaterial),
            "0 1 1");
  CReqGetGateRunVar state;
  EXPECT_TRUE(Accepts(state, R"({"result":true,"params":{"NOPassModeEn":true,"MotorRunCount":1,"InPassNum":2,
                                 "OutPassNum":3,"AbnormalMotorRunCount":4}})"));
  const NET_OUT_ASG_GATE_RUN_VAR& r = state.m_stuOut;
  EXPECT_EQ(Values(r.DoorState, r.NOPassModeEn, r.MotorRunCount, r.InPassNum, r.OutPassNum, r.AbnormalMotorRunCount),
            "-1 1 1 2 3 4");
}
