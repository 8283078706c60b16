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

TEST(AnalysisSources, RainBrush) {
  Buffer<RainBrushInfo> r("RainBrush");
  const std::string week = ListOf(8, R"([7,"1 08:00:00-17:30"])");
  EXPECT_TRUE(r.parse(Reply(
      R"({"Enable":true,"RainBrushTour":{"Times":3},"RainBrushCycle":{"Unit":"Hour"},"TimeSchedule":)" + week + "}")));
  const TimeSection* day = r->TimeSchedule[6];
  EXPECT_EQ(Values(day[0].Enable, day[1].Enable, day[1].EndHour, day[1].EndMinute, r->CycleUnit), "0 1 17 30 Hour");
  const Json::Value text = Tree(r.pack());
  EXPECT_TRUE(Has(text, R"({"Enable":true,"RainBrushTour":{"Times":3,"Period":0}})"));
  EXPECT_EQ(Values(text["TimeSchedule"][6][5].asText()), "0 00:00:00-00:00:00");
}

TEST(AnalysisSources, SnapSource) {
  const std::string source = R"({"Channel":4,"Device":"Gate","Enable":true,"LinkVideoChannel":0})";
  for (const std::string& table : {source, "[" + source + "," + source + "]", std::string("null")})
    EXPECT_EQ(Json::Write(Echo("SnapSource", table)), Line(table));
  Buffer<SnapSourceList> r("SnapSource", 1, 0);
  r->SourceNum = 257;
  EXPECT_EQ(r.pack(), "failed");
}

TEST(AnalysisSources, Channels) {
  Buffer<VideoAnalyseDeviceChannels> r("intelli.getVideoAnalyseDeviceChannels");
  EXPECT_TRUE(r.parse(R"({"result":12345})"));
  EXPECT_EQ(r->Channels, 12345);
  EXPECT_TRUE(r.parse(R"({"result":true,"params":{"channels":4}})"));
  EXPECT_EQ(r->Channels, 4);
  EXPECT_FALSE(r.parse(R"({"result":false})"));
}

TEST(AnalysisSources, RemoteDeviceStatus) {
  Buffer<RemoteDeviceStatusList> r("netApp.getRemoteDeviceStatus");
  const auto read = [&](const std::string& status) {
    return r.parse(R"({"result":true,"params":{"status":)" + status + "}}");
  };
  EXPECT_TRUE(read(ListOf(300, R"({"Online":true,"Device":"Gate"})")));
  EXPECT_EQ(Values(r->DeviceNum, r->Devices[255].Device, r->Devices[255].Online), "256 Gate 1");
  EXPECT_FALSE(read(R"([{"Online":true}])"));
  EXPECT_TRUE(r.parse("{}"));
  EXPECT_EQ(r->DeviceNum, 0);
}
