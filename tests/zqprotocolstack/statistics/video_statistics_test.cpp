#include "zqprotocolstack/statistics/video_statistics.h"

#include "zqprotocolstack/check_request.h"

TEST(VideoStatistics, Streams) {
  using namespace ReqVideoStatistics;
  CAttach attach;
  attach.SetRequest({305, 7, 0}, {.Channel = 4, .Type = 6});
  EXPECT_EQ(Call(attach), "videoStatisticsService.attach " + Line(R"({"Channel":4,"Type":6,"proc":310})"));
  EXPECT_EQ(Call<CDetach>({8, 310}), "videoStatisticsService.detach " + Line(R"({"SID":8,"proc":310})"));

  Json::Value notice = Tree(R"({"params":{"VideoStatSummary":{"UTC":5,"UTCMS":250,"Channel":4,"Type":1,"Name":"n",
      "InsideSubtotal":{"PosXs":[6,7]},"RegionNum":20,"RegionList":[{"RegionName":"r","RegionPeopleNum":8}],
      "OpenArea":{"Id":9,"ParkingNum":10},"FaceCount":11,"TankStatus":"Charging","TotalCount":12,"SeatCount":13,
      "EnergyValue":1.5}}})");
  const struct {
    uint32_t size;
    std::string (*read)(const void* record);
  } types[] = {
      {2192,
       [](const void* p) -> std::string {
         const auto& r = *static_cast<const NET_VIDEOSTAT_STREAM_POSXS*>(p);
         return Values(r.UTC.Second, r.Channel, r.PosXsCount, r.PosXs[1]);
       }},
      {19504,
       [](const void* p) -> std::string {
         const auto& r = *static_cast<const NET_VIDEOSTAT_STREAM_REGIONLIST*>(p);
         return Values(r.RegionCount, r.Regions[0].RegionName, r.Regions[0].RegionPeopleNum, r.Regions[15].RegionName);
       }},
      {0, nullptr},
      {18748,
       [](const void* p) -> std::string {
         const auto& r = *static_cast<const NET_VIDEOSTAT_STREAM_PLANAREA*>(p);
         return Values(r.PlanAreaCount, r.OpenAreaId, r.OpenAreaParkingNum);
       }},
      {1076,
       [](const void* p) -> std::string {
         return Values(static_cast<const NET_VIDEOSTAT_STREAM_FACECOUNT*>(p)->FaceCount);
       }},
      {1072,
       [](const void* p) -> std::string {
         return Values(static_cast<const NET_VIDEOSTAT_STREAM_TANKSTATUS*>(p)->TankStatus);
       }},
      {1224,
       [](const void* p) -> std::string {
         const auto& r = *static_cast<const NET_VIDEOSTAT_STREAM_TOTALCOUNT*>(p);
         return Values(r.Name, r.UTC.Second, r.UTC.Millisecond, r.TotalCount);
       }},
      {1224,
       [](const void* p) -> std::string {
         return Values(static_cast<const NET_VIDEOSTAT_STREAM_SEATCOUNT*>(p)->SeatCount);
       }},
      {1072,
       [](const void* p) -> std::string {
         return Values(static_cast<const NET_VIDEOSTAT_STREAM_ENERGYVALUE*>(p)->EnergyValue);
       }},
      {0, nullptr},
  };
  std::string all;
  for (uint32_t type = 0; type < std::size(types); ++type) {
    CNotifyVideoStatStream notify(type);
    EXPECT_EQ(notify.GetRecordSize(), types[type].size);
    EXPECT_TRUE(Accepts(notify, Json::Write(notice)));
    EXPECT_EQ(notify.GetRecord() != nullptr, types[type].size != 0);
    if (notify.GetRecord()) all += types[type].read(notify.GetRecord()) + ";";
  }
  EXPECT_EQ(all, "5 4 2 7;16 r 8 ;0 9 10;11;2;n 5 250 12;13;1.5;");
}

TEST(VideoStatistics, Searches) {
  using namespace ReqVideoStatistics;
  NET_IN_VIDEOSTATISTICS_GETSTATDATA in = {.Channel = 4, .PtzPresetId = 5, .Type = 6, .PartitionNum = 7};
  const std::string times = R"("StartTime":"0000-00-00 00:00:00","EndTime":"0000-00-00 00:00:00")";
  EXPECT_EQ(Call<CGetStatData>({&in}), "videoStatisticsService.getStatData " + Line(R"({"condition":{"Channel":4,
      "PtzPresetId":5,"VideoStatDataInfo":{"Type":6,"PartitionNum":7},)" + times + "}}"));
  int length;
  EXPECT_FALSE(CGetStatData().Serialize(&length));
  const auto data = std::make_unique<VideoStatData>();
  *data = {3, 200, {1, 2}};
  NET_OUT_VIDEOSTATISTICS_GETSTATDATA copy = {};
  EXPECT_EQ(CopyVideoStatData(data.get(), &copy), 1);
  EXPECT_EQ(Values(copy.Value, copy.Count, copy.Values[1]), "3 128 2");

  CGetHeadLiftData heads;
  EXPECT_EQ(Call(heads),
            "videoStatisticsService.getHeadLiftData " + Line(R"({"condition":{"Channel":0,"PtzPresetId":0}})"));
  EXPECT_TRUE(Accepts(heads, R"({"result":true,"params":{"FaceCount":5,"HumanCount":6}})"));
  EXPECT_EQ(Values(heads.m_stuOut.FaceCount, heads.m_stuOut.HumanCount), "5 6");

  CReqStartFindVideoStatisticsService start;
  start.m_stuIn = {
      .ClassType = "c", .Channel = 4, .PresetId = 5, .AreaNameCount = 2, .AreaNameList = {"a", "b"}, .Granularity = 2};
  EXPECT_EQ(Call(start), "videoStatisticsService.startFind " + Line(R"({"Condition":{"AreaNameList":["a","b"],
      "Channel":4,"ClassType":"c","Granularity":"Week","PresetId":5,)" +
                                                                    times + "}}"));
  EXPECT_TRUE(Accepts(start, R"({"result":true,"params":{"Token":7,"TotalCount":8}})"));
  EXPECT_EQ(Values(start.m_stuOut.Token, start.m_stuOut.Out.TotalCount), "7 8");

  const auto find = std::make_unique<CReqDoFindVideoStatisticsService>();
  find->m_stuIn = {{.BeginNumber = 1, .Count = 2}, 7, 4};
  EXPECT_EQ(Call(*find),
            "videoStatisticsService.doFind " + Line(R"({"BeginNumber":1,"Channel":4,"Count":2,"Token":7})"));
  EXPECT_TRUE(Accepts(*find, R"({"result":true,"params":{"Found":3,"Info":{"CrowdDistriMap":{"CrowdDistriMap":{
      "DataList":[{"AreaName":"a","PeopleNum":4}]}},"VehiclesDistri":{"CongestionDetection":{"DataNum":5,
      "DataList":[{"VehiclesNum":6,"LocalTime":"2024-01-02 03:04:05"}]}}}}})"));
  const NET_OUT_VIDEOSTATISTICS_DOFIND& r = find->m_stuOut;
  EXPECT_EQ(Values(r.Found, r.CrowdDataCount, r.CrowdData[0].AreaName, r.CrowdData[0].PeopleNum, r.CongestionDataNum,
                   r.CongestionDataCount, r.CongestionData[0].VehiclesNum, r.CongestionData[0].LocalTime.Hour,
                   r.VehicleLimitDataCount),
            "3 1 a 4 5 1 6 3 0");
  EXPECT_EQ(Call<CReqStopFindVideoStatisticsService>({7, 4}),
            "videoStatisticsService.stopFind " + Line(R"({"Channel":4,"Token":7})"));
}
