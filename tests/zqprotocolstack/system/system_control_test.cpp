#include "zqprotocolstack/system/system_control.h"

#include "zqprotocolstack/check_request.h"

TEST(SystemControl, States) {
  CReqGetCPUTemperature cpu;
  cpu.SetRequest({}, {0, 1});
  EXPECT_EQ(Call(cpu), "magicBox.getCPUTemperature " + Line(R"({"index":1})"));
  EXPECT_TRUE(Accepts(cpu, R"({"result":true,"params":{"temperature":45.5}})"));
  EXPECT_EQ(cpu.m_stuOut.temperature, 45.5f);

  CReqGetSystemInfo info;
  EXPECT_EQ(Call(info), "magicBox.getSystemInfoNew null\n");
  EXPECT_TRUE(Accepts(
      info, R"({"result":true,"params":{"info":{"hasRTC":true,"MCUVersion":)" + ListOf(12, R"("1.2")") + "}}}"));
  EXPECT_EQ(Values(info.m_stuOut.hasRTC, info.m_stuOut.MCUVersionNum, info.m_stuOut.MCUVersion[9]), "1 10 1.2");

  CReqMagicBoxGetWorkModeCaps modes;
  EXPECT_EQ(Call(modes), "magicBox.getWorkModeCaps null\n");
  EXPECT_TRUE(Accepts(modes, R"({"result":true,"params":{"SupportWorkMode":true,"WorkModes":[0,5,6,-1,"1"]}})"));
  const int32_t* const m = modes.m_stuOut.WorkModes;
  EXPECT_EQ(Values(modes.m_stuOut.SupportWorkMode, modes.m_stuOut.WorkModesNum, m[0], m[1], m[2], m[3], m[4]),
            "1 5 0 5 -1 -1 -1");

  EXPECT_EQ(Call<CReqMagicBoxRemoteSleep>({}), "magicBox.remoteSleep null\n");
  EXPECT_EQ(Call<CReqMagicBoxExit>({}), "magicBox.exit null\n");
  EXPECT_EQ(Call<CReqMagicBoxRebootDevice>({}), "magicBox.reboot null\n");
  EXPECT_EQ(Call<CReqDelayReboot>({0, 30}), "magicBox.rebootDelay " + Line(R"({"delay":30})"));
  EXPECT_EQ(Call<CReqProductionDefnitionInstance>({}), "magicBox.factory.instance null\n");
}

TEST(SystemControl, ProductDefinition) {
  const std::string reply = R"({"result":true,"params":{"definition":)" + ListOf(300, R"({"Channel":65538})") + "}}";
  CReqGetProductionDefnition preview, picture, other;
  preview.SetRequest({}, {"RemotePreviewChannel2"});
  EXPECT_EQ(Call(preview), "magicBox.getProductDefinition " + Line(R"({"name":"RemotePreviewChannel2"})"));
  EXPECT_EQ(preview.GetDefinition(), nullptr);
  EXPECT_TRUE(Accepts(preview, reply));
  const auto& channels = *static_cast<const NET_OUT_REMOTE_PREVIEW_CHANNEL_DEFINITION*>(preview.GetDefinition());
  EXPECT_EQ(Values(channels.Count, channels.Channel[255]), "256 2");
  picture.SetRequest({}, {"PicInPicCom"});
  EXPECT_TRUE(Accepts(picture, reply));
  const auto& pictures = *static_cast<const NET_OUT_PICINPIC_COM_DEFINITION*>(picture.GetDefinition());
  EXPECT_EQ(Values(pictures.Count, pictures.Channel[254], pictures.Channel[255]), "255 2 0");
  other.SetRequest({}, {"picinpiccom"});
  EXPECT_EQ(other.Deserialize(reply.c_str(), 0), ERR_DATA_INVALID);
}
