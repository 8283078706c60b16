#include "zqprotocolstack/audio/audio_formats.h"

#include "zqprotocolstack/check_request.h"

TEST(AudioFormats, Formats) {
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
