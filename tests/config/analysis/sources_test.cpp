#include "config/analysis/sources.h"

#include "config/check_command.h"

TEST(AnalysisSources, VideoAnalyseSource) {
  Buffer<VideoAnalyseSourceInfo> r("VideoAnalyseSource");
  CFG_REMOTE_DEVICE_VIDEO_INPUT_INFO inputs[2] = {};
  r->DeviceInfo.pstuVideoInputs = inputs;
  r->DeviceInfo.nMaxVideoInputs = 2;
  EXPECT_FALSE(r.parse("{"));
  EXPECT_EQ(r->Channel, 0x55555555);
  EXPECT_TRUE(r.parse(Reply(R"({"Stream":"extra2","DeviceInfo":{"VideoInputs":[{"Name":"A"},{"Name":"B"},{}]},
                                "SourceType":"FileStream","FileStreamInfo":{"FilePath":"/a","FileStreamType":"picture"}})")));
  EXPECT_EQ(Values(r.length, r->Channel, r->Stream, r->HasDeviceInfo, r->DeviceInfo.dwSize, inputs[1].szName),
            "1488 0 3 1 1072 B");
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"Stream":"Extra2","DeviceInfo":{"VideoInputChannels":0},
                                      "FileStreamInfo":{"FilePath":"/a","FileStreamType":"Picture"}})"));
  r->SourceType = 2;
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"SourceType":"absent","FileStreamInfo":"absent"})"));
}

TEST(AnalysisSources, Channels) {
  Buffer<VideoAnalyseDeviceChannels> r("intelli.getVideoAnalyseDeviceChannels");
  EXPECT_TRUE(r.parse(R"({"result":12345})"));
  EXPECT_EQ(r->Channels, 12345);
  EXPECT_TRUE(r.parse(R"({"result":true,"params":{"channels":4}})"));
  EXPECT_EQ(r->Channels, 4);
  EXPECT_FALSE(r.parse(R"({"result":false})"));
}
