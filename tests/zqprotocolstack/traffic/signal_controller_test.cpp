#include "zqprotocolstack/traffic/signal_controller.h"

#include "zqprotocolstack/check_request.h"

TEST(SignalTasks, Modes) {
  CReqSetBackupMode backup;
  EXPECT_EQ(Call<CReqSetBackupMode>({3}), "RtscTask.setBackupMode " + Line(R"({"ctrl":3})"));
  const std::pair<const char*, int> errors[] = {{R"({"error":0})", 0},      {R"({"error":8})", 4},
                                                {R"({"error":16384})", 15}, {R"({"error":32768})", -1},
                                                {R"({"error":3})", -1},     {R"({"x":3})", -1}};
  for (const auto& [params, error] : errors) {
    EXPECT_TRUE(Accepts(backup, R"({"result":true,"params":)" + std::string(params) + "}"));
    EXPECT_EQ(backup.m_stuOut.error, error) << params;
  }
  EXPECT_FALSE(Accepts(backup, R"({"result":true})"));
  EXPECT_EQ(Call<CReqSetGlobalMode>({3}), "RtscTask.setGlobalMode " + Line(R"({"mode":3})"));
  CReqGetGlobalMode get;
  EXPECT_EQ(Call(get), "RtscTask.getGlobalMode null\n");
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"mode":3}})"));
  EXPECT_EQ(get.m_stuOut.value, 3);
}

TEST(SignalTasks, Parameters) {
  const std::string params = R"("faultLevel":5,"countDownType":4,"pulseWidth":3,"pulseTime":4,"baudRat":5,"GATType":6,
      "halfTime":7,"defaultRunModel":8,"varLaneCommunicationType":9,"autoProtectEnable":10,"autoProtectWeek":8,
      "autoProtectHour":12,"autoProtectMinute":13,"controlUnlockTime":14,"faultReport":15,"ratedVoltage":16,
      "percentageVal":[17,18,19,20],"StartUpLamp":[21,22],"platformCtrl":23,"platformCtrlVal":[24],"StartUpTime":)";
  CReqGetGlobalParameter get;
  EXPECT_EQ(Call(get), "RtscTask.getGlobalParameter null\n");
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{)" + params + "[25,26,27,28]}}"));
  get.m_stuOut.StartUpTimeNum = 5;
  EXPECT_EQ(Call<CReqSetGlobalParameter>(get.m_stuOut),
            "RtscTask.setGlobalParameter " + Line("{" + params + "[25,26,27]}"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"faultLevel":6,"countDownType":5,"autoProtectWeek":9}})"));
  EXPECT_EQ(Values(get.m_stuOut.faultLevel, get.m_stuOut.countDownType, get.m_stuOut.autoProtectWeek), "0 0 0");
}

TEST(SignalTasks, Running) {
  const auto get = std::make_unique<CReqGetRunningInfo>();
  get->m_stuIn.value = 3;
  EXPECT_EQ(Call(*get), "RtscTask.getRunningInfo " + Line(R"({"Type":3})"));
  const std::string step = R"({"LampNumber":1,"EnterNumber":2,"StepInfo":[{"EnterDir":3,"EnterLampNumber":4,"LampInfo":[
      {"Type":15,"No":5,"StepNumber":6,"StepSequence":[{"Color":[7,8,9,10,11],"Time":12}]},{"Type":16}]}]})";
  EXPECT_TRUE(Accepts(*get, R"({"result":true,"params":{"Type":3,"Longitude":[1.5,2.5],"Latitude":[3.5],"Altitude":4.5,
      "Time":1704424545,"Status":3,"ControlMode":9,
      "LaneState":{"EnterNumber":1,"EnterLaneState":[{"EnterDir":2,"LaneNumber":3,"LaneInfo":[{},{"Type":4}]}]},
      "LaneCtrlState":{"Number":5,"CtrlInfo":)" +
                                ListOf(70, R"({"Type":6,"No":7,"Dir":8,"Status":9})") + R"(},"CurStepInfo":)" + step +
                                R"(,"NextStepInfo":)" + step + "}}"));
  const NET_OUT_RTSC_GET_RUNNING_INFO& r = get->m_stuOut;
  EXPECT_EQ(Values(r.Type, r.LongitudeNum, r.Longitude[1], r.LatitudeNum, r.Latitude[0], r.Altitude, r.Time.Year,
                   r.Status, r.ControlMode),
            "3 2 2.5 1 3.5 4.5 2024 3 9");
  const NET_RTSC_ENTER_LANE_STATE& entry = r.LaneState.EnterLaneState[0];
  EXPECT_EQ(Values(r.LaneState.EnterNumber, r.LaneState.EnterLaneStateNum, entry.EnterDir, entry.LaneNumber,
                   entry.LaneInfoNum, entry.LaneInfo[1].Type),
            "1 1 2 3 2 4");
  const NET_RTSC_LANE_CTRL_INFO& control = r.LaneCtrlState.CtrlInfo[63];
  EXPECT_EQ(Values(r.LaneCtrlState.Number, r.LaneCtrlState.CtrlInfoNum, control.Type, control.No, control.Dir,
                   control.Status),
            "5 64 6 7 8 9");
  for (const NET_RTSC_STEP_STATE* s : {&r.CurStepInfo, &r.NextStepInfo}) {
    const NET_RTSC_STEP_INFO& info = s->StepInfo[0];
    const NET_RTSC_LAMP_INFO& lamp = info.LampInfo[0];
    EXPECT_EQ(Values(s->LampNumber, s->EnterNumber, s->StepInfoNum, info.EnterDir, info.EnterLampNumber,
                     info.LampInfoNum, info.LampInfo[1].Type),
              "1 2 1 3 4 2 0");
    EXPECT_EQ(Values(lamp.Type, lamp.No, lamp.StepNumber, lamp.StepSequenceNum, lamp.StepSequence[0].ColorNum,
                     lamp.StepSequence[0].Color[3], lamp.StepSequence[0].Time),
              "15 5 6 1 4 10 12");
  }
}
