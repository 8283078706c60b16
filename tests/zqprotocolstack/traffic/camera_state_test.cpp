#include "zqprotocolstack/traffic/camera_state.h"

#include "zqprotocolstack/check_request.h"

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
