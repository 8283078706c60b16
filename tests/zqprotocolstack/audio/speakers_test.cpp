#include "zqprotocolstack/audio/speakers.h"

#include "zqprotocolstack/check_request.h"

TEST(Speakers, Remote) {
  NET_IN_REMOTE_SPEAK_GET_CAPS in = {.nChannelCount = 1, .nChannels = {4}};
  const std::vector<NET_REMOTE_SPEAK_CAPS> caps(1);
  NET_OUT_REMOTE_SPEAK_GET_CAPS out = {};
  RemoteSpeak::GetCaps get;
  get.SetRequest({}, {&in}, {&out});
  EXPECT_EQ(Call(get), "RemoteSpeak.getCaps " + Line(R"({"Channels":[4]})"));
  const char* reply = R"({"result":true,"params":{"Caps":[{"SupportedAudioFormat":[{"Format":"G.711a"}],"AudioPlayPath":
                          [{"Path":"p","SupportUpload":true,"MaxFileUploadNum":5,"MaxUploadFileSize":6}]},{}]}})";
  EXPECT_NE(get.Deserialize(reply, 0), 0);
  out.pstuCaps = const_cast<NET_REMOTE_SPEAK_CAPS*>(caps.data());
  out.nMaxCount = 1;
  EXPECT_TRUE(Accepts(get, reply));
  const NET_REMOTE_SPEAK_PLAY_PATH& path = caps[0].stuPlayPaths[0];
  EXPECT_EQ(Values(out.nRetCount, caps[0].stuFormats[0].emFormat, caps[0].nPlayPathCount, path.szPath,
                   path.bSupportUpload, path.nMaxFileUploadNum, path.nMaxUploadFileSize),
            "1 3 1 p 1 5 6");
  RemoteSpeak::CStartPlay play;
  play.m_stuIn = {.nChannel = 3, .szPath = "p"};
  EXPECT_EQ(Call(play), "RemoteSpeak.startPlay " + Line(R"({"Channel":3,"Path":"p"})"));
  EXPECT_TRUE(Accepts(play, R"({"result":true,"params":{"Status":"Busy"}})"));
  EXPECT_EQ(play.m_stuOut.emStatus, 2);
}

TEST(Speakers, Programmes) {
  const auto start = std::make_unique<CReqStartSpeakerProgramManagerPlay>();
  start->m_stuIn = {.nPlayTimes = 2, .nFileCount = 2, .stuFiles = {{"p", 3, {}}, {"", 4, {}}}};
  EXPECT_EQ(Call(*start), "SpeakerProgramManager.startPlay " +
                              Line(R"({"PlayInfo":{"FileList":[{"ID":3,"Path":"p"},{"ID":4}],"PlayTimes":2}})"));
  EXPECT_TRUE(Accepts(*start, R"({"result":true,"params":{"PlayID":"7"}})"));
  EXPECT_STREQ(start->m_stuOut.szPlayID, "7");
  EXPECT_EQ(Call<CReqStopSpeakerProgramManagerPlay>({}), "SpeakerProgramManager.stopPlay null\n");

  const auto attach = std::make_unique<CReqAttachSpeakerProgramManagerPlayState>();
  const std::string notice = R"({"method":"client.notifyIPSProgramPlayState","params":{"SID":9,"PlayInfo":)";
  const std::string whole =
      notice + R"([{"PlayID":"1","Status":"Playing","ProgramID":"2","PlayTimes":3,"CurPlayCount":4,
                                          "CurFileInfo":{"ID":5,"Name":"f"}}]}})";
  EXPECT_TRUE(Accepts(*attach, whole));
  EXPECT_EQ(attach->Deserialize((notice + R"([{"CurPlayCount":5},{}]}})").c_str(), 0), 0);
  const NET_SPEAKER_PROGRAM_PLAY_STATE& r = attach->m_stuNotice.stuStates[0];
  EXPECT_EQ(Values(attach->m_nSID, attach->m_stuNotice.nCount, r.szPlayID, r.szStatus, r.szProgramID, r.nPlayTimes,
                   r.nCurPlayCount, r.nCurFileID, r.szCurFileName),
            "9 2    0 5 0 ");
}
