#include "zqprotocolstack/traffic/light_detection.h"

#include "zqprotocolstack/check_request.h"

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
  in.ChannelInfo.CameraNosNum = 1, cameras[2] = 0;  // one was read, one added
  EXPECT_EQ(Call<CReqSetChannelCfg>(in),
            call + Line(R"({"ChannelNo":1,"ChannelInfo":{"CameraNo":7,"ExpandCameraNo":[8],"EntryDirection":8,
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
  EXPECT_EQ(Values(get.m_stuOut.DetectTimeout, get.m_stuOut.Mode), "6 -1");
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
