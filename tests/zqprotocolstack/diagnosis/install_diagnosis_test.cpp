#include "zqprotocolstack/diagnosis/install_diagnosis.h"

#include "zqprotocolstack/check_request.h"

TEST(InstallDiagnosis, Caps) {
  CReqGetInstallDiagnosticStatCaps caps;
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"Caps":[{"Channel":3,"Events":)" +
                                ListOf(50, R"("CrossLineDetection")") + "}]}}"));
  const NET_INSTALL_DIAGNOSTIC_CHANNEL& r = caps.m_stuOut.stuChannel[0];
  EXPECT_EQ(Values(caps.m_stuOut.nChannelNum, r.nChannel, r.nEventNum, r.emEvent[31].value), "1 3 32 2");
}

TEST(InstallDiagnosis, Results) {
  CReqInstallDiagnosticStat attach("installDiagnosticStat.attach");
  EXPECT_EQ(Call(attach), "installDiagnosticStat.attach null\n");
  attach.m_stuIn = {.nChannelNum = 1, .nChannel = {5}, .nEventNum = 2, .emEvent = {{2}, {99999}}};
  EXPECT_EQ(Call(attach), "installDiagnosticStat.attach " +
                              Line(R"({"Filter":{"Channels":[5],"Events":["CrossLineDetection","All"]}})"));
  const std::string text = R"({"method":"client.notifyInstallDiagnosticInfo","params":{"Channel":1,"Result":[{},
      {"Code":"CrossLineDetection","DiagnosticDataList":)" +
                           ListOf(200, R"({"PitchAngle":2,"YawAngle":3,"RollAngle":4,"Quality":5,"Width":6,"Hight":7,
      "Height":8})") + "}]}}";
  EXPECT_EQ(attach.Deserialize(text.c_str(), 0), 0);
  const NET_INSTALL_DIAGNOSTIC_INFO& r = *attach.m_stuNotice.record;
  const NET_INSTALL_DIAGNOSTIC_DATA& data = r.stuResult[1].stuData[127];
  EXPECT_EQ(Values(r.nChannel, r.nResultNum, r.stuResult[1].nCode == AlarmNameToCode("CrossLineDetection"),
                   r.stuResult[1].nDataNum, data.nPitchAngle, data.nYawAngle, data.nRollAngle, data.nQuality,
                   data.nWidth, data.nHeight),
            "1 2 1 128 2 3 4 5 6 7");
}
