#include "zqprotocolstack/video/encode_config_caps.h"

#include "zqprotocolstack/check_request.h"

TEST(EncodeConfigCaps, Call) {
  const auto request = std::make_unique<CReqEncodeGetCfgCaps>();
  const struct {
    int32_t stream;
    const char *config, *params;
  } cases[] = {
      {1, nullptr, R"({"channel":2,"stream":"Extra1"})"}, {7, R"({"a":1})", R"({"channel":2,"config":[{"a":1}]})"},
      {-1, "[1,2]", R"({"channel":2,"config":[1,2]})"},   {4, "{", R"({"channel":2,"stream":"Snapshot"})"},
      {4, "5", R"({"channel":2,"stream":"Snapshot"})"},
  };
  for (const auto& c : cases) {
    request->m_stuIn = {.nChannel = 2, .emStream = c.stream, .pszConfig = c.config};
    EXPECT_EQ(Call(*request), "encode.getConfigCaps " + Line(c.params));
  }
}

// The capabilities of a main format with this video.
static const NET_ENCODE_FORMAT_CAPS& FormatOf(CReqEncodeGetCfgCaps& request, const std::string& video) {
  const std::string reply = R"({"result":true,"params":{"caps":{"MainFormat":[{"Video":)" + video + "}]}}}";
  EXPECT_TRUE(Accepts(request, reply));
  request.m_stuOut = {};
  request.Deserialize(reply.c_str(), 0);
  return request.m_stuOut.stuMainFormat[0];
}

TEST(EncodeConfigCaps, Resolutions) {
  const auto request = std::make_unique<CReqEncodeGetCfgCaps>();
  const struct {
    const char* name;
    uint32_t standard;
    const char* size;
  } cases[] = {
      {"d1", 0, "1 704 576"},    {"D1", 1, "1 704 480"}, {"WXGA", 0, "1 1280 800"}, {"704x576", 0, "1 704 576"},
      {"704 * 576", 0, "0 0 0"}, {"x", 0, "0 0 0"},      {"1x2x3", 0, "0 0 0"},     {"1080", 1, "1 1920 1080"},
  };
  for (const auto& c : cases) {
    request->m_nVideoStandard = c.standard;
    const NET_ENCODE_FORMAT_CAPS& r = FormatOf(*request, R"({"ResolutionTypes":[")" + std::string(c.name) + "\"]}");
    EXPECT_EQ(Values(r.nResolutionNum, r.stuResolution[0].nWidth, r.stuResolution[0].nHeight), c.size) << c.name;
  }
  const NET_ENCODE_FORMAT_CAPS& list = FormatOf(*request, R"({"ResolutionTypes":["720P","no","1080P"],
      "ResolutionFPSMax":[60,50,25]})");
  EXPECT_EQ(Values(list.nResolutionNum, list.stuResolution[1].nWidth, list.nResolutionFPSMax[1]), "2 1920 25");

  const NET_ENCODE_FORMAT_CAPS& each = FormatOf(*request, R"({"CompressionTypes":["H.264","h.264","H.265"],
      "IndividualResolution":{"H.264":["720P","VGA"],"H.265":["1080P"]},"ResolutionTypes":["VGA"]})");
  EXPECT_EQ(Values(each.dwVideoCompressionMask, each.bIndividualResolution, each.nResolutionNum,
                   each.nIndividualResolutionNum[7], each.stuIndividualResolution[7][1].nWidth,
                   each.stuIndividualResolution[8][0].nWidth),
            "384 1 1 2 640 1920");
}

TEST(EncodeConfigCaps, Formats) {
  const auto request = std::make_unique<CReqEncodeGetCfgCaps>();
  EXPECT_EQ(request->m_stuOut.stuSnapFormat[1].stuResolutionLimitEx[9].emResolution2, -1);
  const NET_ENCODE_FORMAT_CAPS& r = FormatOf(*request, R"({"BitRateOptions":[512,8192],"CifPFrameSize":[40],"FPSMax":25,
      "ResolutionFPSMax":[25,50],"H264Profile":["high","x"],"EncodingResolutionLimit":[["VGA","1080P"]]})");
  EXPECT_EQ(Values(r.nBitRateOptions[0], r.nBitRateOptions[1], r.nCifPFrameSize[0], r.nFPSMax, r.nResolutionFPSMax[1],
                   r.nH264ProfileNum, r.byH264Profile[0], r.byH264Profile[1]),
            "8192 512 0 0 50 2 4 0");
  EXPECT_EQ(Values(r.nResolutionLimitNum, r.stuResolutionLimit[0].emResolution1, r.stuResolutionLimit[0].emResolution2),
            "1 15 28");

  // One element stands for all channels, else each has its own.
  request->m_stuIn.nChannel = 1;
  const std::string audio = R"({"SnapFormat":[{},{},{}],"ExtraFormat":[{"Audio":{"CompressionTypes":["aac","MP3"]}}]})";
  const struct {
    std::string caps;
    const char* formats;
  } cases[] = {
      {"[" + audio + "]", "2 2 8 0"}, {"[{}," + audio + "]", "2 2 8 0"}, {"[{},{},{}]", "0 0 0 0"}, {"5", "0 0 0 0"}};
  for (const auto& c : cases) {
    request->m_stuOut = {};
    EXPECT_EQ(request->Deserialize((R"({"result":true,"params":{"caps":)" + c.caps + "}}").c_str(), 0), 0);
    const NET_ENCODE_FORMAT_CAPS& extra = request->m_stuOut.stuExtraFormat[0];
    EXPECT_EQ(Values(request->m_stuOut.nSnapFormatNum, extra.nAudioCompressionNum, extra.emAudioCompression[0],
                     extra.emAudioCompression[1]),
              c.formats);
  }
}
