#include "zqprotocolstack/stream/traffic/signal_controllers.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamSignalControllers, Modes) {
  for (const auto& [sent, mode] : {std::pair{250, 2}, {244, 0}, {3, 0}, {226, 17}}) {
    const auto lamps = Structure<RtscLampRuning>("RtscLampRuning", "\"runMode\":" + std::to_string(sent));
    EXPECT_EQ(lamps.runMode, mode);
  }
  const auto phases =
      Structure<RtscPhaseRuning>("RtscPhaseRuning", R"("runPhaseInfo":)" + ListOf(20, "{\"cntDown\":4}"));
  EXPECT_EQ(Values(phases.runPhaseInfoNum, phases.runPhaseInfo[15].cntDown), "16 4");
}

TEST(StreamSignalControllers, Traffic) {
  const auto r = Large<RtscTrafficInfo>("RtscTrafficInfo", R"("Longitude":[120,30,15.5,7],"Latitude":[],"Altitude":2.5,
      "TrafficInfo":{"EnterTrafficInfo":[{"EnterDir":3,"LanTrafficInfo":[{},{"QueueLen":4}]}]},
      "TrafficState":{"Period":5,"EnterStateInfo":[{"LaneStateInfo":[{"State":6}]}]},"CarInfo":{"Alarm":7},
      "TrafficEvent":{"CarId":"c","Event":8})");
  EXPECT_EQ(Values(r->LongitudeNum, r->Longitude[2], r->LatitudeNum, r->Altitude), "3 15.5 0 2.5");
  EXPECT_EQ(
      Values(r->TrafficInfo.EnterTrafficInfo[0].EnterDir, r->TrafficInfo.EnterTrafficInfo[0].LanTrafficInfo[1].QueueLen,
             r->TrafficState.Period, r->TrafficState.EnterStateInfo[0].LaneStateInfo[0].State, r->CarInfo.Alarm,
             r->TrafficEvent.CarId, r->TrafficEvent.Event),
      "3 4 5 6 7 c 8");
}

TEST(StreamSignalControllers, Running) {
  const std::string lamp = R"({"LampNo":3,"LampColor":[1,2,3,4,5,6]})";
  const std::string data = R"("Status":2,"LampState":{"EnterNumber":1,"EnterInfo":[{"LampInfo":)" + ListOf(60, lamp) +
                           R"(}]},"LaneCtrlState":{"CtrlInfo":[{"Status":4}]},"NextStepInfo":{"StepInfo":[{"LampInfo":
      [{"Type":16},{"Type":15,"StepSequence":[{"Color":[5],"Time":6}]}]}]})";
  const auto r = Large<RtscRunningInfo>("RtscRunningInfo", data);
  EXPECT_EQ(Values(r->Status, r->EnterInfoNum, r->EnterInfo[0].LampInfoNum, r->EnterInfo[0].LampInfo[47].LampColorNum,
                   r->LaneCtrlState.CtrlInfo[0].Status),
            "2 1 48 4 4");
  const NET_RTSC_LAMP_INFO* const lamps = r->NextStepInfo.StepInfo[0].LampInfo;
  EXPECT_EQ(Values(lamps[0].Type, lamps[1].Type, lamps[1].StepSequence[0].Color[0], lamps[1].StepSequence[0].Time),
            "0 15 5 6");
  SetEventVariant(20483, 1);
  const auto brief = Large<RtscRunningLamps>("RtscRunningInfo", data);
  SetEventVariant(20483, 0);
  EXPECT_EQ(Values(brief->Status, brief->EnterInfo[0].LampInfo[47].LampColor[3]), "2 4");
}
