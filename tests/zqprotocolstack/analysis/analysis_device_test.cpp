#include "zqprotocolstack/analysis/analysis_device.h"

#include "zqprotocolstack/check_request.h"

TEST(AnalysisDevice, State) {
  CReqAttachVideoAnalyseState attach;
  EXPECT_EQ(Call(attach), "devVideoAnalyse.attachState null\n");
  EXPECT_TRUE(Accepts(attach, R"({"result":true})"));
  EXPECT_EQ(Values(attach.GetResult(), attach.m_stuNotice.dwSize), "0 0");
  EXPECT_TRUE(Accepts(attach, R"({"method":"client.NotifyVideoChannelState","params":{"progress":5,"State":")" +
                                  std::string(70, 's') + R"(","FailedCode":"f"}})"));
  const NET_VIDEO_CHANNEL_STATE_INFO& r = attach.m_stuNotice;
  EXPECT_EQ(Values(attach.GetResult(), r.dwSize, r.nProgress, std::strlen(r.szState), r.szFailedCode), "1 136 5 63 f");
}

TEST(AnalysisDevice, GetTemplates) {  // the pictures stand behind the text
  NET_IN_GET_TEMPLATE_IMAGE in = {.szRule = "gate"};
  NET_OUT_GET_TEMPLATE_IMAGE out = {};
  CReqVideoAnalyseGetTemplateImage get;
  get.SetRequest({}, {&in}, {&out});
  EXPECT_EQ(Call(get), "devVideoAnalyse.getTemplateImage " + Line(R"({"rule":"gate"})"));

  std::string pictures = R"({"result":true,"params":{"image":[{"Length":3,"Width":1920.0,"FilePath":"a"},
                             {"Offset":3,"Length":2,"Width":1920}]}})";
  const std::string joined = pictures + std::string("abcde", 6);
  const std::string cut = joined.substr(0, joined.size() - 1);
  const std::string black = pictures + std::string("\0bcde", 6);  // the first picture begins with a zero byte
  pictures += std::string("\0abcde", 7);
  const std::string shifted = pictures.substr(0, pictures.size() - 1);
  std::string none = R"({"result":true,"params":{}})";
  none += '\0';
  std::string more = R"({"result":true,"params":{"image":[{"Length":4294967295},{"Length":4294967295}]}})";
  more += '\0';
  char data[6];
  const struct {
    const std::string& reply;
    char* data;
    int room, error, needed;
    const char* got;
  } cases[] = {
      {pictures, data, 6, 0, 5, "abcde"},
      {joined, data, 6, 0, 5, "abcde"},
      {black, data, 6, 0, 5, ""},
      {pictures, data, 4, ERR_PAYLOAD_BUFFER_SMALL, 5, "xxxxx"},
      {pictures, nullptr, 6, ERR_BUFFER_TOO_SMALL, 5, "xxxxx"},
      {none, data, 6, 0, 0, ""},
      {none, nullptr, 0, ERR_BUFFER_TOO_SMALL, 0, "xxxxx"},
      {more, data, 6, ERR_DATA_INVALID, 0, "xxxxx"},
      {cut, data, 6, ERR_DATA_INVALID, 0, "xxxxx"},
      {shifted, data, 6, ERR_DATA_INVALID, 0, "xxxxx"},
  };
  for (const auto& c : cases) {
    SCOPED_TRACE(Values(c.reply.size(), c.room));
    std::strcpy(data, "xxxxx");
    out = {.pData = c.data, .nDataLen = c.room};
    EXPECT_EQ(get.Deserialize(c.reply.data(), int(c.reply.size())), c.error);
    EXPECT_EQ(Values(out.nRetLen, data), Values(c.needed, c.got));
  }
  get.Deserialize(pictures.data(), int(pictures.size()));
  EXPECT_EQ(Values(out.nImageNum, out.stuImages[0].nWidth, out.stuImages[0].szFilePath, out.stuImages[1].nWidth),
            "2 0 a 1920");
}

TEST(AnalysisDevice, Calls) {
  NET_IN_SET_TEMPLATE_IMAGE set = {.szRule = "gate"};
  EXPECT_EQ(Call<CReqVideoAnalyseSetTemplateImage>({&set}),
            "devVideoAnalyse.setTemplateImage " + Line(R"({"rule":"gate"})"));
  set.nImageNum = 1;
  set.stuImages[0] = {.szFilePath = "a", .nOffset = 1, .nLength = 2, .nWidth = 3, .nHeight = 4};
  EXPECT_EQ(Call<CReqVideoAnalyseSetTemplateImage>({&set}),
            "devVideoAnalyse.setTemplateImage " +
                Line(R"({"rule":"gate","image":[{"Offset":1,"Length":2,"Width":3,"Height":4,"FilePath":"a"}]})"));
  EXPECT_EQ(Call<CReqVideoAnalyseStart>({}), "devVideoAnalyse.start null\n");
  EXPECT_EQ(Call<CReqVideoAnalyseStop>({}), "devVideoAnalyse.stop null\n");
  EXPECT_EQ(Call<CReqGetWaterLevelInfobyEvent>({.nChannel = 3, .nPresetId = -1}),
            "devVideoAnalyse.getWaterLevelInfobyEvent " + Line(R"({"channel":3,"PresetId":-1})"));
}

TEST(AnalysisDevice, Results) {
  const auto text = [](const auto& record) {
    Json::Value written;
    Write(written, record);
    return Json::Write(written);
  };
  const VideoAnalyseObjectBoxes boxes = {.nChannel = 2, .nObjectNum = 1, .stuObjects = {{{1, 2, 3, 4}, {}}}};
  EXPECT_EQ(text(boxes), Line(R"({"channel":2,"object":[{"boundingBox":[1,2,3,4]}]})"));
  VideoAnalyseResult result = {.nChannel = 2, .nFrameSequence = 5, .nPhysicalLane = 6};
  EXPECT_EQ(text(result), Line(R"({"channel":2,"analyseResult":[],"frameSequence":5,"PhysicalLane":6})"));
  result.nResultNum = 1;
  result.stuResults[0] = {"A1", {1, 2, 3, 4}, {}};
  EXPECT_TRUE(Has(Tree(text(result)), R"({"analyseResult":[{"PlateNumber":"A1","BoundingBox":[1,2,3,4]}]})"));
}
