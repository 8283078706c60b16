#include "zqprotocolstack/audio/speak.h"

#include "zqprotocolstack/audio/audio_formats.h"
#include "zqprotocolstack/audio/speakers.h"
#include "zqprotocolstack/check_request.h"

TEST(Speak, Play) {
  CReqSpeakStartPlayEx play;
  play.m_stuIn = {
      .nCount = 2, .stuItems = {{0, 3, "A1", 2, 3, "id", 4}, {0, 9, "", 0, 4, "", 0}}, .nListRepeatTimes = 5};
  EXPECT_EQ(Call(play), "speak.startPlayEx " + Line(R"({"info":[
      {"Detail":"A1","Duration":4,"ListRepeatTimes":5,"Nice":"Emergency","PlayID":"id","Times":2,"Type":"PlateNumber"},
      {"Detail":"","Duration":0,"Nice":"","Times":0,"Type":""}]})"));
  play.m_stuIn.nCount = 0;
  EXPECT_EQ(Call(play), "speak.startPlayEx " + Line(R"({"info":null})"));

  CReqSpeakStartPlay start;
  std::strcpy(start.m_stuIn.value, "/a.pcm");
  EXPECT_EQ(Call(start), "speak.startPlay " + Line(R"({"path":"/a.pcm"})"));
  EXPECT_TRUE(Accepts(start, R"({"result":true})"));
  EXPECT_STREQ(start.m_stuOut.szStatus, "OK");
  EXPECT_NE(start.Deserialize(R"({"result":false,"params":{"Status":"Busy"}})", 0), 0);
  EXPECT_STREQ(start.m_stuOut.szStatus, "Busy");

  CReqSpeakStopPlay stop, stopExtended(1);
  EXPECT_EQ(Call(stop) + Call(stopExtended), "speak.stopPlay null\nspeak.stopPlayEx null\n");
  const struct {
    uint32_t mask;
    const char* params;
  } masks[] = {{3, R"({"path":"p","type":["MicOut","Speaker"]})"},
               {2, R"({"path":"p","type":["Speaker"]})"},
               {4, R"({"path":"p"})"}};
  for (const auto& c : masks)
    EXPECT_EQ(Call<CReqSpeakSelectPlay>({.pszPath = "p", .dwTypeMask = c.mask}), "speak.selectPlay " + Line(c.params));
  CReqSpeakSelectPlay nothing;
  int length = 1;
  EXPECT_FALSE(nothing.Serialize(&length));
  EXPECT_EQ(Call<CReqSpeakUpdateFiles>({.nCount = 1, .stuFiles = {{0, "p", 2, {2}}}}),
            "speak.updateFiles " + Line(R"({"info":[{"Action":"Del","Path":"p","SaveFlag":false}]})"));
}

TEST(Speak, Channel) {
  CReqStartChannel channel;
  channel.m_stuIn = {.nChannelCount = {2}, .nChannels = {1, 3}};
  EXPECT_EQ(Call(channel), "speak.startChannel " + Line(R"({"channels":[1,3]})"));
  channel.m_stuIn.nChannelCount.value = -1;
  EXPECT_EQ(Call(channel), "speak.startChannel null\n");
  EXPECT_TRUE(Accepts(channel, R"({"result":true,"params":{"token":4,"formats":
                                   {"Frequency":8000,"Depth":16,"Compression":"G.729"}}})"));
  const NET_OUT_START_TALK_CHANNEL& r = channel.m_stuOut;
  EXPECT_EQ(Values(r.nToken, r.nFrequency, r.nDepth, r.emCompression), "4 8000 16 10");
  EXPECT_EQ(Call<CReqStopTalkChannel>({4}), "speak.stopChannel " + Line(R"({"token":4})"));
}

TEST(Speak, Formats) {
  Json::Value talkback;
  Write(talkback, NET_IN_AUDIO_CHANNEL_STREAM{.nChannel = 0, .emStream = 4});
  EXPECT_EQ(Json::Write(talkback), Line(R"({"channel":1,"stream":"Talkback"})"));
  NET_AUDIO_FORMAT_LIST list = {};
  Read(Tree(R"({"formats":[{"Compression":"ADPCM","Depth":16,"Frequency":8000.0,"PacketPeriod":20},
                           {"Compression":"G.723.53","Depth":2147483648}]})"),
       list);
  EXPECT_EQ(Values(list.nFormatCount, list.stuFormats[0].emCompression, list.stuFormats[0].nDepth,
                   list.stuFormats[0].nFrequency, list.stuFormats[0].nPacketPeriod, list.stuFormats[1].emCompression,
                   list.stuFormats[1].nDepth),
            "2 21 16 0 20 0 0");
  NET_AUDIO_SOURCE_CAPS caps = {.nSourceTypeCount = 3};
  Read(Tree(R"({"caps":{"SupportSourceSelect":true}})"), caps);
  EXPECT_EQ(Values(caps.bSupportSourceSelect, caps.nSourceTypeCount), "1 0");
}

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
