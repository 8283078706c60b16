#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/traffic/camera_state.h"
#include "zqprotocolstack/traffic/light_detection.h"
#include "zqprotocolstack/traffic/radar_objects.h"
#include "zqprotocolstack/traffic/signal_controller.h"

TEST(LightDetection, Cameras) {
  NET_IN_TRAFFICLIGHT_SET_CAMERA_CFG in = {.CameraNo = 3,
                                           .CameraInfo = {.IP = "i", .Port = 4, .UserName = "u", .Password = "p"}};
  EXPECT_EQ(Call<CReqSetCameraCfg>(in),
            "TrafficLightDetect.setCameraCfg " +
                Line(R"({"CameraNo":3,"CameraInfo":{"IP":"i","Port":4,"UserName":"u","Password":"p"}})"));
  in.CameraInfo.UseLongPassword = true;
  EXPECT_EQ(Call<CReqSetCameraCfg>(in), "TrafficLightDetect.setCameraCfg " +
                                            Line(R"({"CameraNo":3,"CameraInfo":{"IP":"i","Port":4,"UserName":"u"}})"));
  CReqGetCameraCfg get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"CameraNo":3,"CameraInfo":{"IP":"i","Port":4,"UserName":"u",
                               "Password":"p"}}})"));
  const NET_TRAFFICLIGHT_CAMERA_INFO& r = get.m_stuOut.CameraInfo;
  EXPECT_EQ(Values(get.m_stuOut.CameraNo, r.IP, r.Port, r.UserName, r.Password, r.LongPassword), "3 i 4 u p p");

  CReqGetCameraInfo state;
  EXPECT_EQ(Call<CReqGetCameraInfo>({3}), "TrafficLightDetect.getCameraInfo " + Line(R"({"CameraNo":3})"));
  EXPECT_TRUE(Accepts(state, R"({"result":true,"params":{"CameraNo":3,"ConnectState":5,"LightInfo":)" +
                                 ListOf(20, R"({"LightNo":2,"LightState":1})") + "}}"));
  EXPECT_EQ(Values(state.m_stuOut.CameraNo, state.m_stuOut.ConnectState, state.m_stuOut.LightInfoNum,
                   state.m_stuOut.LightInfo[15].LightNo, state.m_stuOut.LightInfo[15].LightState),
            "3 -1 16 2 1");
}

TEST(LightDetection, Channels) {
  int32_t cameras[] = {7, 8, 9};
  NET_IN_TRAFFICLIGHT_SET_CHANNEL_CFG in = {.ChannelNo = 1,
                                            .ChannelInfo = {.CameraNo = 2,
                                                            .EntryDirection = 9,
                                                            .EntryType = {5, 1},
                                                            .EntryTypeNum = 2,
                                                            .LaneNo = 3,
                                                            .CameraNos = cameras}};
  const std::string call = "TrafficLightDetect.setChannelCfg ";
  EXPECT_EQ(Call<CReqSetChannelCfg>(in),
            call + Line(R"({"ChannelNo":1,"ChannelInfo":{"CameraNo":2,"EntryType":[null,1],"LaneNo":3}})"));
  in.ChannelInfo.CameraNosMax = 3, in.ChannelInfo.EntryDirection = 8, in.ChannelInfo.EntryTypeNum = 0;
  EXPECT_EQ(Call<CReqSetChannelCfg>(in),
            call + Line(R"({"ChannelNo":1,"ChannelInfo":{"CameraNo":7,"ExpandCameraNo":[8,9],"EntryDirection":8,
                            "LaneNo":3}})"));

  CReqGetChannelCfg get;
  const std::string reply = R"({"result":true,"params":{"ChannelNo":1,"ChannelInfo":{"CameraNo":7,
      "ExpandCameraNo":[8,9],"EntryDirection":8,"EntryType":[4,5],"LaneNo":3}}})";
  EXPECT_TRUE(Accepts(get, reply));
  std::memset(cameras, 0, sizeof cameras);
  NET_OUT_TRAFFICLIGHT_GET_CHANNEL_CFG out = {.dwSize = 5, .ChannelInfo = {.CameraNos = cameras, .CameraNosMax = 2}};
  get.GetOutput(out);
  const NET_TRAFFICLIGHT_CHANNEL_INFO& r = out.ChannelInfo;
  EXPECT_EQ(Values(out.dwSize, out.ChannelNo, r.CameraNo, r.EntryDirection, r.EntryTypeNum, r.EntryType[0],
                   r.EntryType[1], r.LaneNo),
            "5 1 7 8 2 4 0 3");
  EXPECT_EQ(Values(r.CameraNosNum, r.CameraNosMax, cameras[0], cameras[1], cameras[2]), "3 2 7 8 0");
}

TEST(LightDetection, Mode) {
  EXPECT_EQ(Call<CReqSetDetectMode>({.DetectTimeout = 5, .Mode = 2}),
            "TrafficLightDetect.setDetectMode " + Line(R"({"DetectTimeout":5})"));
  CReqGetDetectMode get;
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{"DetectTimeout":5,"Mode":1}})", 0), 0);
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"DetectTimeout":6,"Mode":2}})"));
  EXPECT_EQ(get.m_stuOut.DetectTimeout, 6);
}

TEST(LightDetection, Notices) {
  CReqTrafficLightStateAttach attach;
  EXPECT_EQ(Call(attach), "TrafficLightDetect.attachTrafficLight null\n");
  EXPECT_TRUE(Accepts(attach, R"({"params":{"SID":4000000000}})"));
  EXPECT_EQ(attach.m_stuOut.value, 4000000000);
  EXPECT_EQ(Call<CReqTrafficLightStateDetach>({7}), "TrafficLightDetect.detachTrafficLight " + Line(R"({"SID":7})"));

  const auto notice = std::make_unique<CReqTrafficLightStateNotity>();
  EXPECT_TRUE(Accepts(*notice, R"({"method":"client.notifyTrafficLightState","params":{"EventTime":1704424545,
      "ChangeChannelGrp":[5,4000000000],"ChannelInfo":[{"ChannelNo":1,"EntryDirection":8,"EntryType":[4,5],
      "LightState":1},{"EntryDirection":9}]}})"));
  const NET_TRAFFICLIGHT_INFO& r = notice->m_stuOut;
  const NET_TRAFFICLIGHT_CHANNEL_STATE* c = r.ChannelInfo;
  EXPECT_EQ(
      Values(r.EventTime.Year, r.EventTime.Second, r.ChangeChannelGrpNum, r.ChangeChannelGrp[1], r.ChannelInfoNum),
      "2024 45 2 4000000000 2");
  EXPECT_EQ(Values(c->ChannelNo, c->EntryDirection, c->EntryTypeNum, c->EntryType[0], c->EntryType[1], c->LightState,
                   c[1].EntryDirection, c[1].LightState),
            "1 8 2 4 0 1 0 -1");
  EXPECT_FALSE(Accepts(*notice, R"({"method":"client.notify","params":{}})"));
}

TEST(CameraState, Notices) {
  EXPECT_EQ(Call<CReqRemoteCameraAttach>({}), "TrafficDeviceFunc.attachCameraState null\n");
  EXPECT_EQ(Call<CReqRemoteCameraDetach>({7}), "TrafficDeviceFunc.detachCameraState " + Line(R"({"SID":7})"));
  const auto notice = std::make_unique<CReqRemoteCameraStateNotityObject>();
  const std::string head = R"({"Vendor":"v","Type":"t","Version":"r","SerialNo":"s","WokingState":1,"MatchState":2)";
  const std::string lamp = head + R"(,"Address":3,"WokingStateCode":4,"Luminance":5,"Sensibility":6,"Power":7.5})";
  EXPECT_TRUE(Accepts(*notice, R"({"method":"client.notifyTrafficCameraState","params":{"Channel":1,"Camera":{
      "WorkState":{"Online":true,"Version":"v","Temperature":1.5,"Power":2.5,"CPUUsage":3,"DeviceType":"d",
        "StorageInfo":[{"State":"Success","Detail":[{"TotalBytes":5,"UsedBytes":6,"IsError":true}]},{"State":"success"}],
        "UpTime":{"Last":7,"Total":8},"MemoryInfo":{"total":9,"free":10},
        "NetResourceStat":{"IPChanneIn":"11kbps","NetRemain":"2048kbps","NetCapability":"13","RemotePreview":"x",
          "RemotePlayAndDownload":"15kbps","RemoteSendRemain":"16kbps","RemoteSendCapability":"17kbps"}},
      "Peripheral":{"DetectorInfo":)" +
                                   ListOf(10, head + R"(,"Usage":[3,4]})") + R"(,"StroboscopicLampInfo":[)" + lamp +
                                   R"(],"FlashLampInfo":[{},)" + lamp + R"(],"ZqrsStroboscopicLampInfo":[{},{},)" +
                                   lamp + R"(],"ZqrsFlashLampInfo":[{},{},{},)" + lamp +
                                   R"(],"ZqrsSteadyLampInfo":[{},{},{},{},)" + lamp + "]}}}}"));
  const NET_TRAFFIC_CAMERA_STATE_INFO& r = notice->m_stuOut;
  const NET_TRAFFIC_CAMERA_WORK_STATE& w = r.WorkState;
  const NET_TRAFFIC_CAMERA_STORAGE_DETAIL& d = w.StorageInfo[0].Detail[0];
  EXPECT_EQ(Values(r.Channel, w.Online, w.Version, w.Temperature, w.Power, w.CPUUsage, w.DeviceType, w.StorageInfoNum,
                   w.StorageInfo[0].State, w.StorageInfo[1].State, d.TotalBytes, d.UsedBytes, d.IsError),
            "1 1 v 1.5 2.5 3 d 2 3 0 5 6 1");
  EXPECT_EQ(Values(w.LastUpTime, w.TotalUpTime, w.TotalMemory, w.FreeMemory, w.NetResourceStat.IPChanneIn,
                   w.NetResourceStat.NetRemain, w.NetResourceStat.NetCapability, w.NetResourceStat.RemotePreview,
                   w.NetResourceStat.RemotePlayAndDownload, w.NetResourceStat.RemoteSendRemain,
                   w.NetResourceStat.RemoteSendCapability),
            "7 8 9 10 11 2048 13 0 15 16 17");
  const NET_TRAFFIC_DETECTOR_INFO& detector = r.DetectorInfo[7];
  EXPECT_EQ(Values(r.DetectorInfoNum, detector.Vendor, detector.Type, detector.Version, detector.SerialNo,
                   detector.WokingState, detector.MatchState, detector.UsageNum, detector.Usage[1]),
            "8 v t r s 1 2 2 4");
  EXPECT_EQ(Values(r.StroboscopicLampInfoNum, r.StroboscopicLampInfo[0].MatchState, r.FlashLampInfoNum,
                   r.FlashLampInfo[1].MatchState, r.ZqrsStroboscopicLampInfoNum, r.ZqrsFlashLampInfoNum,
                   r.ZqrsFlashLampInfo[3].Address, r.ZqrsSteadyLampInfoNum, r.ZqrsSteadyLampInfo[4].Address),
            "1 2 2 2 3 4 3 5 3");
  const NET_TRAFFIC_ZQRS_LAMP_INFO& l = r.ZqrsStroboscopicLampInfo[2];
  EXPECT_EQ(Values(l.Vendor, l.Address, l.WokingStateCode, l.Luminance, l.Sensibility, l.Power), "v 3 4 5 6 7.5");
  ParseTrafficCameraLocalState(Tree("{}"), notice->m_stuOut);
  EXPECT_STREQ(w.Version, "v");
  ParseTrafficCameraLocalState(Tree(R"({"Local":{"Version":"w"}})"), notice->m_stuOut);
  EXPECT_STREQ(w.Version, "w");
}

TEST(RadarObjects, Objects) {
  EXPECT_EQ(Call<CReqTrafficRadarFactoryInstance>({3}), "trafficRadar.factory.instance " + Line(R"({"channel":3})"));
  EXPECT_EQ(Call<CReqTrafficRadarDestory>({}), "trafficRadar.destroy null\n");
  NET_TRAFFICRADAR_OBJECT_INFO few[4] = {};
  CReqTrafficRadarGetObject get;
  get.m_stuOut = {.objectsMax = 4, .objects = few};
  EXPECT_EQ(Call(get), "trafficRadar.getObject null\n");
  get.m_stuOut = {.objectsMax = 4, .objects = few};
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"objects":)" +
                               ListOf(10, R"({"ID":1,"VerticalPos":2,"HorizontalPos":3,"ObjectLen":4})") + "}}"));
  EXPECT_EQ(Values(get.m_stuOut.objectsNum, few[3].ID, few[3].VerticalPos, few[3].HorizontalPos, few[3].ObjectLen),
            "4 1 2 3 4");

  NET_TRAFFICRADAR_OBJECT_INFO_EX all[2] = {};
  CReqTrafficRadarGetObjectEx more;
  EXPECT_EQ(Call(more), "trafficRadar.getObjectEx null\n");
  more.m_stuOut = {.objectsMax = 2, .objects = all};
  EXPECT_TRUE(Accepts(more, R"({"result":true,"params":{"objectNum":9,"objects":[{"ID":1,"BelongId":2,"ObjectType":62,
      "RadarObjAtt":4,"RadarObjSource":5,"VideoObjAtt":6,"VerticalPos":7,"HorizontalPos":8,"ObjectLen":9,"SpeedX":1.5,
      "SpeedY":2.5},{"ObjectType":63}]}})"));
  EXPECT_EQ(Values(more.m_stuOut.objectNum, more.m_stuOut.objectsNum, all[1].ObjectType), "9 2 -1");
  EXPECT_EQ(Values(all->ID, all->BelongId, all->ObjectType, all->RadarObjAtt, all->RadarObjSource, all->VideoObjAtt,
                   all->VerticalPos, all->HorizontalPos, all->ObjectLen, all->SpeedX, all->SpeedY),
            "1 2 62 4 5 6 7 8 9 1.5 2.5");
}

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
