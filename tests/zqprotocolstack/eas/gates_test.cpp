#include "zqprotocolstack/eas/gates.h"

#include "zqprotocolstack/check_request.h"

TEST(Gates, Channels) {
  const std::string info = R"({"Info":[{"DeviceChannel":3,"ChannelState":1,"Name":"n","SN":"s","DetectChannelInfo":
                                [{"DetectChannel":4,"DetectChannelState":5,"Name":"d"}]}]})";
  const auto attach = std::make_unique<CAttachDeviceChannelInfo>();
  attach->m_stuIn.nChannelNum = 2;
  attach->m_stuIn.stuChannels[1].nDeviceChannel = 3;
  EXPECT_EQ(Call(*attach),
            "EASManager.attachDeviceChannelInfo " + Line(R"({"Info":[{"DeviceChannel":0},{"DeviceChannel":3}]})"));
  EXPECT_TRUE(Accepts(*attach, R"({"method":"client.notifyEASDeviceChannelInfo","params":)" + info + "}"));
  EXPECT_NE(attach->Deserialize(R"({"method":"client.notifyEASAlarmInfo"})", 0), 0);
  const auto get = std::make_unique<CGetDeviceChannelInfo>();
  EXPECT_EQ(Call(*get), "EASManager.getDeviceChannelnfo null\n");
  EXPECT_TRUE(Accepts(*get, R"({"params":)" + info + "}"));
  for (const NET_EAS_DEVICE_CHANNEL_INFO* r : {attach->m_stuNotice.stuInfo, get->m_stuOut.stuInfo})
    EXPECT_EQ(Values(r->nDeviceChannel, r->nChannelState, r->szName, r->szSN, r->nDetectChannelNum,
                     r->stuDetectChannel[0].nDetectChannel, r->stuDetectChannel[0].szName),
              "3 1 n s 1 4 d");
}

TEST(Gates, Alarms) {
  const std::string info = R"({"Info":[{"DeviceChannel":3,"Type":"All","AlarmChannel":4,"AlarmData":
                                {"FalseAlarmCount":[5,6],"AlarmCount":7,"AlarmSignalStrength":8}}]})";
  const auto attach = std::make_unique<CAttachEASDevAlarmInfo>();
  attach->m_stuIn.nChannelNum = 1;
  attach->m_stuIn.stuChannels[0] = {.nDeviceChannel = 3, .nTypeNum = 1, .szType = {"FalseAlarm"}};
  EXPECT_EQ(Call(*attach),
            "EASAlarmInfo.attachAlarmInfo " + Line(R"({"Info":[{"DeviceChannel":3,"Type":["FalseAlarm"]}]})"));
  EXPECT_TRUE(Accepts(*attach, R"({"method":"client.notifyEASAlarmInfo","params":)" + info + "}"));
  const NET_EAS_ALARM_INFO_NOTIFY& n = attach->m_stuNotice.stuInfo[0];
  EXPECT_EQ(Values(n.nDeviceChannel, n.szType, n.nFalseAlarmCountNum, n.nFalseAlarmCount[1], n.nAlarmCount,
                   n.nAlarmSignalStrength, n.nAlarmChannel),
            "3 All 2 6 7 8 4");
  const auto get = std::make_unique<CGetEASDevAlarmInfo>();
  EXPECT_TRUE(Accepts(*get, R"({"result":true,"params":)" + info + "}"));
  const NET_OUT_GET_EAS_ALARM_INFO& r = get->m_stuOut;
  EXPECT_EQ(Values(r.nInfoNum, r.stuInfo[0].nFalseAlarmCount[0], r.nAlarmCount[0], r.nAlarmSignalStrength[0]),
            "1 5 7 8");

  NET_EAS_ALARM_TEST_CHANNEL channel = {3, {}};
  EXPECT_EQ(Call<CEASAlarmInfoAlarmTest>({.nChannelNum = 1, .pstuChannels = &channel}),
            "EASAlarmInfo.AlarmTest " + Line(R"({"Info":[{"DeviceChannel":3}]})"));
}

TEST(Gates, OriginalData) {
  NET_EAS_ORIGINAL_DATA_CHANNEL channel = {3, 4, {}};
  const std::vector<NET_EAS_CHANNEL_ORIGINAL_DATA> data(1);
  CGetEASChannelOriginalData get;
  get.SetRequest({}, {.nChannelNum = {1}, .pstuChannels = &channel});
  EXPECT_EQ(Call(get),
            "EASAlarmInfo.getChannelOriginalData " + Line(R"({"Info":[{"DetectChannel":4,"DeviceChannel":3}]})"));
  EXPECT_NE(get.Deserialize(R"({"result":true})", 0), 0);
  get.m_stuOut.nEASChannelOriDataNum = 1;
  get.m_stuOut.pstuEASChannelOriData = const_cast<NET_EAS_CHANNEL_ORIGINAL_DATA*>(data.data());
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"Info":[{"DeviceChannel":3,"DetectChannel":4,"OriginalData":)" +
                               ListOf(70, R"({"Data":[5,6],"UpperLimit":7,"LowerLimit":8})") + "},{}]}}"));
  const NET_EAS_ORIGINAL_DATA& r = data[0].stuOriginalData[63];
  EXPECT_EQ(Values(get.m_stuOut.nRetEASChannelOriDataNum, data[0].nDetectChannel, data[0].nOriginalDataNum, r.nDataNum,
                   r.nData[1], r.nUpperLimit, r.nLowerLimit),
            "2 4 70 2 6 7 8");
}

TEST(Gates, Caps) {
  CGetEASCaps caps;
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"SupportEASManager":1}})"));
  EXPECT_TRUE(caps.m_stuOut.bSupportEASManager);
  const auto device = std::make_unique<CGetDeviceCaps>();
  EXPECT_TRUE(Accepts(*device, R"({"result":true,"params":{"Info":[{"DeviceChannel":1,"Caps":{"SupportLedColor":true,
      "SoundCaps":{"ToneNum":2,"VolumeMin":3,"VolumeMax":4},"AlarmInfoCaps":["All","Noise"]}}]}})"));
  const NET_EAS_DEVICE_CAPS& r = device->m_stuOut.stuCaps[0];
  const NET_EAS_ALARM_INFO_CAPS& a = device->m_stuOut.stuAlarmInfoCaps[0];
  EXPECT_EQ(Values(r.nDeviceChannel, r.bSupportLedColor, r.nToneNum, r.nVolumeMin, r.nVolumeMax, a.nAlarmInfoCapsNum,
                   a.emAlarmInfoCaps[0], a.emAlarmInfoCaps[1]),
            "1 1 2 3 4 2 1 0");
  CGetEASSystemStatus status;
  EXPECT_TRUE(Accepts(
      status, R"({"result":true,"params":{"Info":[{"DeviceChannel":1,"PowerFrequency":50,"PowerVoltage":230}]}})"));
  EXPECT_EQ(Values(status.m_stuOut.nInfoNum, status.m_stuOut.stuInfo[0].nPowerFrequency,
                   status.m_stuOut.stuInfo[0].nPowerVoltage),
            "1 50 230");
}
