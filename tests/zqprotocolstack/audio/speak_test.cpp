#include "zqprotocolstack/audio/speak.h"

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
