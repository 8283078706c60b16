#include "zqprotocolstack/audio/audio_channels.h"

#include "zqprotocolstack/audio/speakers.h"
#include "zqprotocolstack/check_request.h"

TEST(AudioChannels, Requests) {
  CReqGetAudioInputChannel inputs;
  EXPECT_EQ(Call(inputs), "devAudioInput.factory.getCollect null\n");
  EXPECT_TRUE(Accepts(inputs, R"({"result":true,"params":{"channels":3}})"));
  EXPECT_EQ(inputs.m_stuOut.nChannels, 3u);
  EXPECT_FALSE(Accepts(inputs, R"({"result":true})"));
  EXPECT_EQ(Call<CReqSetChannelAudioVolume>({0, 1, 2}),
            "devAudioOutput.setVolume " + Line(R"({"Channel":1,"Volume":2})"));
  EXPECT_EQ(Call<CReqSetChannelAudioEnable>({0, 1, {2}}),
            "devAudioOutput.setAudioOutput " + Line(R"({"Channel":1,"Enable":true})"));
  devAudioOutput::CReqGetCaps caps;
  caps.m_stuIn.nChannel = 4;
  EXPECT_EQ(Call(caps), "devAudioOutput.getCaps " + Line(R"({"channel":4})"));
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"caps":{"Type":{"LineOut":5,"Speaker":6}}}})"));
  EXPECT_EQ(Values(caps.m_stuOut.nLineOut, caps.m_stuOut.nSpeaker), "5 6");
  EXPECT_FALSE(Accepts(caps, R"({"result":true,"params":{}})"));

  EXPECT_EQ(Call<CReqDigitalSpeakerSetVolume>({0, 1, 2}), "DigitalSpeaker.setVolume " + Line(R"({"Id":1,"Vol":2})"));
  EXPECT_EQ(Call<CReqDigitalSpeakerSetAmp>({0, 1, {5}}), "DigitalSpeaker.setAmp " + Line(R"({"Id":1,"Enable":true})"));
}

TEST(AudioChannels, Sources) {
  EXPECT_EQ(Call<CReqClearBindAudioSourceDevInfo>({0, 1}),
            "devAudioOutput.bindSource " + Line(R"({"Channel":1,"Source":null})"));
  EXPECT_EQ(Call<CReqBindAudioSourceDevIDInfo>({0, 1, "d", 8, 2, {}}),
            "devAudioOutput.bindSource " +
                Line(R"({"Channel":1,"Source":{"VideoChannel":2,"Device":"d","VideoStream":""}})"));

  NET_AUDIO_SOURCE_VIDEO_INPUT input = {.szName = "n",
                                        .szCaption = "c",
                                        .szControlID = "i",
                                        .szMainStreamUrl = "m",
                                        .szExtraStreamUrl = "e",
                                        .szOptionalMainUrls = {"o"},
                                        .nOptionalMainUrlsNum = 1,
                                        .emEncryptLevel = 4,
                                        .emEncryptAlgorithm = 3,
                                        .emEncryptExchange = 2,
                                        .szEncryptPSK = "k",
                                        .emServiceType = 3};
  CReqBindAudioSourceDeviceInfo bind;
  bind.m_stuIn = {.nChannel = 1, .emVideoStream = 5, .nVideoChannel = 2, .nInterval = 3};
  NET_AUDIO_SOURCE_DEVICE_INFO& device = bind.m_stuIn.stuDeviceInfo;
  device = {.emDefinition = 2, .emProtocolType = 1, .nPort = 4, .szAddress = "a", .szUserName = "u", .szPassword = "p"};
  device.pstuVideoInputs = &input;
  const std::string sent = R"({"Channel":1,"Source":{"Enable":false,"VideoChannel":2,"VideoStream":"Auto","Interval":3,
      "DeviceInfo":{"Enable":false,"Definition":"High","ProtocolType":"Tarvo","Address":"a","UserName":"u",
      "Password":"p","Name":"","Port":4,"VideoInputChannels":0,"AudioInputChannels":0,"HttpPort":0,"RtspPort":0,
      "DeviceClass":"","DeviceType":"","Hint":"")";
  device.nVideoInputsNum.value = -1;
  EXPECT_EQ(Call(bind), "devAudioOutput.bindSource " + Line(sent + "}}}"));
  device.nVideoInputsNum.value = 1;
  EXPECT_EQ(Call(bind), "devAudioOutput.bindSource " + Line(sent + R"(,"VideoInputs":[{"Name":"n","Caption":"c",
      "ControlID":"i","MainStreamUrl":"m","ExtraStreamUrl":"e","OptionalMainUrls":["o"],"ServiceType":"MCAST",
      "Encrypt":{"Level":"IAXFrame","Algorithm":"3DES","PSK":"k","Exchange":"PSK","Unvarnished":false}}]}}})"));
}
