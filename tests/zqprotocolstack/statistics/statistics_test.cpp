/*
 * Checks the number statistics search and summary, then the video statistics server and the video
 * statistics service. The tests follow the life of a subscription or a search: a request is
 * written, its reply supplies a SID or token, notices or result pages are read into records, and
 * the same SID or token goes out again to stop. Some requests own their input and output, while
 * others hold only pointers to the caller's structs, which must then outlive the calls.
 */
#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/statistics/number_statistics.h"
#include "zqprotocolstack/statistics/video_stat_server.h"
#include "zqprotocolstack/statistics/video_statistics.h"

TEST(NumberStatistics, Search) {
  CReqNumberStat request;
  // The subtype has to be set before Deserialize, since the same request object reads the replies
  // of different search steps.
  const auto read = [&](uint32_t code, const std::string& reply) {
    request.m_nSubType = code;
    return request.Deserialize(reply.c_str(), 0);
  };
  // An empty reply still returns 1, because the return value says only that the reply was handled;
  // the failure shows in GetResult as -1.
  EXPECT_EQ(read(CReqNumberStat::FindStart, "{}"), 1);
  EXPECT_EQ(request.GetResult(), -1);
  EXPECT_EQ(read(CReqNumberStat::FindStart, R"({"result":true,"params":{"token":7,"totalCount":8}})"), 1);
  EXPECT_EQ(Values(request.m_nToken, request.m_nTotalCount, request.GetResult(), request.m_bReply), "7 8 0 1");
  // Both calls must give 0: the first subtype does not take the empty reply that FindStart took,
  // and "no" is not JSON.
  EXPECT_EQ(read(0xd0007, "{}") + read(CReqNumberStat::FindStep, "no"), 0);
  const std::string info = R"({"Channel":4,"RuleName":"r","StartTime":"2024-01-31 08:05:09","EnteredSubtotal":5,
      "ExitedSubtotal":6,"AvgInside":7,"HighTempCount":8,"PowerOff":9})";
  Json::Value root = Tree(R"({"result":true,"params":{"found":3,"info":)" + ListOf(5, info) + "}}");
  request.m_nSubType = CReqNumberStat::FindStep;
  // Root is captured by reference and written out again on each call, so every altered state of
  // the tree reaches the parser. The following lines rely on Mistreat leaving root as it was.
  Mistreat(root, [&] { request.Deserialize(Json::Write(root).c_str(), 0); });
  EXPECT_EQ(request.Deserialize(Json::Write(root).c_str(), 0), 1);
  const NET_NUMBERSTAT_INFO& r = request.m_stuFound.pstuNumberStat[2];
  // The reply claims 3 records but lists 5, and the claim limits the count, so index 2 is the last
  // valid record. HighTempCount sits at the top level in the JSON but inside TempCount in the
  // struct.
  EXPECT_EQ(Values(request.GetResult(), request.m_stuFound.nCount, r.dwSize, r.RuleName, r.StartTime.Day,
                   r.StartTime.Second, r.TempCount.HighTempCount, r.PowerOff),
            "1 3 1236 r 31 9 8 9");

  char older[2 * 96] = {};  // callers who know the records up to the second total
  // Each record starts with its own size, and 96 fits in the first byte on a little-endian
  // machine, with the other bytes already zero.
  for (const int i : {0, 96}) older[i] = 96;
  // The copy has to step by the caller's 96 bytes and not by the full 1236, or the second record
  // would land outside this 192-byte buffer. Three records were found, but only 192 / 96 = 2 fit.
  NET_OUT_NUMBERSTAT_RESULT out = {sizeof out, 0, reinterpret_cast<NET_NUMBERSTAT_INFO*>(older), sizeof older};
  EXPECT_TRUE(CopyNumberStatResult(&request.m_stuFound, &out));
  int32_t last[2];
  // The two totals fill bytes 88 to 95 of a short record; adding 96 selects the second record.
  std::memcpy(last, older + 96 + 88, sizeof last);
  EXPECT_EQ(Values(out.nCount, last[0], last[1]), "2 5 6");
  // With no room for even one record the copy must report failure, not success with a count of 0.
  out.nBufferLen = 0;
  EXPECT_FALSE(CopyNumberStatResult(&request.m_stuFound, &out));
}

TEST(NumberStatistics, Summary) {
  const auto r = std::make_unique<NET_VIDEOSTAT_SUMMARY>();
  // UTC is a number with a fraction: 1.5 becomes second 1 and millisecond 500.
  Json::Value root = Tree(R"({"summary":{"Channel":4,"UTC":1.5,"EnteredSubtotal":{"Total":5,"TodayPig":6},
      "InsideSubtotal":{"Total":7,"ManStayStat":[{"EnterTime":"2024-01-31 08:05:09","ManID":8}],"TotalPig":9},
      "PassedSubtotal":{"Today":10},"ExitedDupSubtotal":{"Hour":11},"RuleClass":"c"}})");
  Mistreat(root, [&] { Read(root, *r); });
  Read(root, *r);
  // InsideSubtotal has no struct of its own here: its Total, TotalPig and ManStayStat become the
  // members InsideTotal, InsideTotalPig and ManStayStat of the summary. The entered, passed and
  // exited totals stay nested.
  EXPECT_EQ(Values(r->Channel, r->UTC.Second, r->UTC.Millisecond, r->EnteredSubtotal.TodayPig, r->RuleType,
                   r->InsideTotal, r->ManStayStat[0].EnterTime.Hour, r->ManStayStat[0].ManID, r->InsideTotalPig,
                   r->PassedSubtotal.Today, r->ExitedDupSubtotal.Hour, r->RuleClass),
            "4 1 500 6 1 7 8 8 9 10 11 c");
}

TEST(VideoStatServer, Statistics) {
  using namespace ReqVideoStatServer;
  CInstance instance;
  EXPECT_EQ(Call(instance), "videoStatServer.factory.instance " + Line(R"({"channel":-1})"));
  EXPECT_TRUE(Accepts(instance, R"({"result":7})"));
  EXPECT_EQ(instance.GetObject(), 7u);
  EXPECT_EQ(Call<CDestroy>({}), "videoStatServer.destroy null\n");

  CAttachStatistics attach;
  // MinStayTimeCount tells how many stay times are sent. Granularity 2 has no text in this request
  // and goes out as an empty string, and so does the unset StartTime.
  attach.m_stuIn = {.Granularity = 2, .RuleType = "r", .Cycle = 5, .MinStayTimeCount = 2, .MinStayTime = {3, 4}};
  const std::string condition = R"("Cycle":5,"MinStayTime":[3,4],"RuleType":"r","StartTime":"")";
  EXPECT_EQ(Call(attach),
            "videoStatServer.attachStatistics " + Line(R"({"condition":{"Granularity":"",)" + condition + "}}"));
  EXPECT_TRUE(Accepts(attach, R"({"result":true,"params":{"SID":8}})"));
  EXPECT_EQ(attach.m_stuOut.value, 8u);

  CNotifyStream notify;
  // This notice exceeds two limits on purpose. AreaID is stored in 16 bits, so 70000 becomes 70000
  // - 65536 = 4464, and only the first eight of the nine stay summaries are kept.
  EXPECT_TRUE(Accepts(notify, R"({"method":"client.notifyVideoStatisticsStream","params":{"info":{"AreaID":70000,
      "Granularity":"Minute","EnteredSubtotal":3,"InsideSubtotal":{"Total":4,"ManStaySummary":[1,2,3,4,5,6,7,8,9]}}}})"));
  const NET_VIDEOSTATSERVER_STATISTICS_INFO& s = notify.m_stuOut.value;
  EXPECT_EQ(
      Values(s.AreaID, s.Granularity, s.EnteredSubtotal, s.InsideTotal, s.ManStaySummaryCount, s.ManStaySummary[7]),
      "4464 1 3 4 8 8");

  const auto areas = std::make_unique<CReqGetAreaInfo>();
  EXPECT_EQ(Call(*areas), "videoStatServer.getAreaInfo null\n");
  EXPECT_TRUE(Accepts(*areas, R"({"result":true,"params":{"Channel":4,"info":[{"AreaID":5,"Type":"NumberStat",
      "DetectRegion":[[1,2],[3,4]],"AreaName":"a"},{"Type":"numberstat"}]}})"));
  const NET_VIDEOSTATSERVER_AREA_INFO* a = areas->m_stuOut.Areas;
  // Area types are matched by exact case: "NumberStat" gives 3, while "numberstat" is unknown and
  // gives 0. The area itself is still counted.
  EXPECT_EQ(Values(areas->m_stuOut.AreaCount, a->AreaID, a->Type, a->DetectRegion[1].y, a->AreaName, a[1].Type),
            "2 5 3 4 a 0");
  EXPECT_EQ(Call<CReqClearSectionStat>({}), "videoStatServer.clearSectionStat null\n");
}

TEST(VideoStatServer, HeatMaps) {
  using namespace ReqVideoStatServer;
  CAttachHeatMapProc attach;
  // The proc value sent is the exclusive or of the first two header numbers: 305 ^ 7 = 310.
  attach.SetRequestInfo({305, 7, 0});
  EXPECT_EQ(Call(attach), "videoStatServer.attachHeatMapProc " + Line(R"({"proc":310})"));
  EXPECT_TRUE(Accepts(attach, R"({"result":true,"params":{"SID":8}})"));
  EXPECT_EQ(attach.m_nSID, 8u);

  NET_IN_VIDEOSTATSERVER_GETHEATMAP in = {.PlanID = 3, .emHeatMapType = 2};
  NET_OUT_VIDEOSTATSERVER_GETHEATMAP out = {};
  CGetHeatMap get;
  int length;
  // Until SetRequest supplies the condition there is nothing to write, so Serialize has to fail.
  EXPECT_FALSE(get.Serialize(&length));
  // The request keeps the addresses of in and out, so both must stay alive while it is used. The
  // change to in further down takes effect without a new SetRequest.
  get.SetRequest({}, {8, &in}, {&out});
  EXPECT_EQ(Call(get), "videoStatServer.getHeatMap " + Line(R"({"SID":8,"condition":{"HeatMapType":"HumanStatistics",
      "PlanID":3,"StartTime":"0000-00-00 00:00:00","EndTime":"0000-00-00 00:00:00"}})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"SID":8,"Token":9}})"));
  // The SID in the reply must equal the one requested, here 8. A reply for SID 7 is rejected
  // before it touches the output, which is why Token is still 9 afterwards.
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{"SID":7,"Token":1}})", 0), ERR_DATA_INVALID);
  EXPECT_EQ(out.Token, 9u);
  // Type 4 has no text to send, so the request fails instead of going out with an empty type.
  in.emHeatMapType = 4;
  EXPECT_FALSE(get.Serialize(&length));

  CNotifyHeatMap notify;
  EXPECT_TRUE(Accepts(notify, R"({"method":"videoStatServer.notifyHeatMap",
                                  "params":{"Token":9,"HeatMapType":"HumanTrack"}})"));
  EXPECT_EQ(Values(notify.m_stuOut.Token, notify.m_stuOut.HeatMapType), "9 3");

  CReqAttachHeatMapMetaData people;
  EXPECT_EQ(Call(people), "videoStatServer.attachHeatMapMetaData null\n");
  // This flag decides whether a condition is sent at all. Once it is set, all four limits are
  // written, including those that are 0.
  people.m_stuIn.ConditionEnable = true;
  people.m_stuIn.OverY = 5;
  EXPECT_EQ(Call(people), "videoStatServer.attachHeatMapMetaData " +
                              Line(R"({"condition":{"OverPieceUpload":0,"OverTimeUpload":0,"OverX":0,"OverY":5}})"));
  EXPECT_TRUE(Accepts(people, R"({"method":"client.notifyHeatMapMetaData","params":{"SID":6,"Info":{"Channel":4,
      "MetaData":[{},{"ObjectID":3,"PersonY":-2}]}}})"));
  const NET_VIDEOSTATSERVER_HEATMAP_METADATA_RESULT& r = people.m_stuNotice;
  // The empty first entry is counted too, so the person with the negative coordinate is at index 1
  // of 2.
  EXPECT_EQ(Values(people.GetResult(), people.m_nSID, r.Channel, r.MetaDataCount, r.pstuMetaDataInfo[1].PersonY),
            "1 6 4 2 -2");
  EXPECT_EQ(Call<CReqDetachHeatMapMetaData>({6}), "videoStatServer.detachHeatMapMetaData " + Line(R"({"SID":6})"));
}

TEST(VideoStatistics, Streams) {
  using namespace ReqVideoStatistics;
  CAttach attach;
  attach.SetRequest({305, 7, 0}, {.Channel = 4, .Type = 6});
  EXPECT_EQ(Call(attach), "videoStatisticsService.attach " + Line(R"({"Channel":4,"Type":6,"proc":310})"));
  EXPECT_EQ(Call<CDetach>({8, 310}), "videoStatisticsService.detach " + Line(R"({"SID":8,"proc":310})"));

  // One notice carries the fields of all the record types, so that each type below can be shown to
  // pick out its own part from the same input.
  Json::Value notice = Tree(R"({"params":{"VideoStatSummary":{"UTC":5,"UTCMS":250,"Channel":4,"Type":1,"Name":"n",
      "InsideSubtotal":{"PosXs":[6,7]},"RegionNum":20,"RegionList":[{"RegionName":"r","RegionPeopleNum":8}],
      "OpenArea":{"Id":9,"ParkingNum":10},"FaceCount":11,"TankStatus":"Charging","TotalCount":12,"SeatCount":13,
      "EnergyValue":1.5}}})");
  // The position in this table is the stream type passed to CNotifyVideoStatStream, so the rows
  // must stay in order. Each row pairs the expected record size with a reader that casts the
  // untyped record; a reader in the wrong row would interpret the bytes as another struct. Rows
  // with size 0 stand for types without a record.
  const struct {
    uint32_t size;
    std::string (*read)(const void* record);
  } types[] = {
      {2192,
       [](const void* p) {
         const auto& r = *static_cast<const NET_VIDEOSTAT_STREAM_POSXS*>(p);
         return Values(r.UTC.Second, r.Channel, r.PosXsCount, r.PosXs[1]);
       }},
      {19504,
       [](const void* p) {
         const auto& r = *static_cast<const NET_VIDEOSTAT_STREAM_REGIONLIST*>(p);
         return Values(r.RegionCount, r.Regions[0].RegionName, r.Regions[0].RegionPeopleNum, r.Regions[15].RegionName);
       }},
      {0, nullptr},
      {18748,
       [](const void* p) {
         const auto& r = *static_cast<const NET_VIDEOSTAT_STREAM_PLANAREA*>(p);
         return Values(r.PlanAreaCount, r.OpenAreaId, r.OpenAreaParkingNum);
       }},
      {1076, [](const void* p) { return Values(static_cast<const NET_VIDEOSTAT_STREAM_FACECOUNT*>(p)->FaceCount); }},
      {1072, [](const void* p) { return Values(static_cast<const NET_VIDEOSTAT_STREAM_TANKSTATUS*>(p)->TankStatus); }},
      {1224,
       [](const void* p) {
         const auto& r = *static_cast<const NET_VIDEOSTAT_STREAM_TOTALCOUNT*>(p);
         return Values(r.Name, r.UTC.Second, r.UTC.Millisecond, r.TotalCount);
       }},
      {1224, [](const void* p) { return Values(static_cast<const NET_VIDEOSTAT_STREAM_SEATCOUNT*>(p)->SeatCount); }},
      {1072,
       [](const void* p) { return Values(static_cast<const NET_VIDEOSTAT_STREAM_ENERGYVALUE*>(p)->EnergyValue); }},
      {0, nullptr},
  };
  std::string all;
  for (uint32_t type = 0; type < std::size(types); ++type) {
    CNotifyVideoStatStream notify(type);
    EXPECT_EQ(notify.GetRecordSize(), types[type].size);
    // Types without a record accept the notice as well; they just have nothing to store it in.
    EXPECT_TRUE(Accepts(notify, Json::Write(notice)));
    EXPECT_EQ(notify.GetRecord() != nullptr, types[type].size != 0);
    if (notify.GetRecord()) all += types[type].read(notify.GetRecord()) + ";";
  }
  // The region count comes from RegionNum, 20 limited to 16, and not from the one region listed.
  // Slot 15 is therefore empty, which leaves the space before the second semicolon. Rows 2 and 9
  // add nothing to the text.
  EXPECT_EQ(all, "5 4 2 7;16 r 8 ;0 9 10;11;2;n 5 250 12;13;1.5;");
}

TEST(VideoStatistics, Searches) {
  using namespace ReqVideoStatistics;
  // Type and PartitionNum are flat members here but are sent inside a nested VideoStatDataInfo
  // object.
  NET_IN_VIDEOSTATISTICS_GETSTATDATA in = {.Channel = 4, .PtzPresetId = 5, .Type = 6, .PartitionNum = 7};
  const std::string times = R"("StartTime":"0000-00-00 00:00:00","EndTime":"0000-00-00 00:00:00")";
  EXPECT_EQ(Call<CGetStatData>({&in}), "videoStatisticsService.getStatData " + Line(R"({"condition":{"Channel":4,
      "PtzPresetId":5,"VideoStatDataInfo":{"Type":6,"PartitionNum":7},)" + times + "}}"));
  int length;
  EXPECT_FALSE(CGetStatData().Serialize(&length));
  const auto data = std::make_unique<VideoStatData>();
  *data = {3, 200, {1, 2}};
  NET_OUT_VIDEOSTATISTICS_GETSTATDATA copy = {};
  // The source claims 200 values, but the caller's struct takes 128, so the copy must lower Count
  // as well, or the caller would read past the end of Values.
  EXPECT_EQ(CopyVideoStatData(data.get(), &copy), 1);
  EXPECT_EQ(Values(copy.Value, copy.Count, copy.Values[1]), "3 128 2");

  CGetHeadLiftData heads;
  EXPECT_EQ(Call(heads),
            "videoStatisticsService.getHeadLiftData " + Line(R"({"condition":{"Channel":0,"PtzPresetId":0}})"));
  EXPECT_TRUE(Accepts(heads, R"({"result":true,"params":{"FaceCount":5,"HumanCount":6}})"));
  EXPECT_EQ(Values(heads.m_stuOut.FaceCount, heads.m_stuOut.HumanCount), "5 6");

  CReqStartFindVideoStatisticsService start;
  // Granularity 2 means "Week" in this request, while attachStatistics above writes an empty
  // string for the same number, so the two mappings must not be mixed.
  start.m_stuIn = {
      .ClassType = "c", .Channel = 4, .PresetId = 5, .AreaNameCount = 2, .AreaNameList = {"a", "b"}, .Granularity = 2};
  EXPECT_EQ(Call(start), "videoStatisticsService.startFind " + Line(R"({"Condition":{"AreaNameList":["a","b"],
      "Channel":4,"ClassType":"c","Granularity":"Week","PresetId":5,)" +
                                                                    times + "}}"));
  EXPECT_TRUE(Accepts(start, R"({"result":true,"params":{"Token":7,"TotalCount":8}})"));
  EXPECT_EQ(Values(start.m_stuOut.Token, start.m_stuOut.Out.TotalCount), "7 8");

  const auto find = std::make_unique<CReqDoFindVideoStatisticsService>();
  // The members after the nested range are the token and then the channel: 7 and 4. The stop
  // request at the end takes them in the same order.
  find->m_stuIn = {{.BeginNumber = 1, .Count = 2}, 7, 4};
  EXPECT_EQ(Call(*find),
            "videoStatisticsService.doFind " + Line(R"({"BeginNumber":1,"Channel":4,"Count":2,"Token":7})"));
  EXPECT_TRUE(Accepts(*find, R"({"result":true,"params":{"Found":3,"Info":{"CrowdDistriMap":{"CrowdDistriMap":{
      "DataList":[{"AreaName":"a","PeopleNum":4}]}},"VehiclesDistri":{"CongestionDetection":{"DataNum":5,
      "DataList":[{"VehiclesNum":6,"LocalTime":"2024-01-02 03:04:05"}]}}}}})"));
  const NET_OUT_VIDEOSTATISTICS_DOFIND& r = find->m_stuOut;
  // Congestion data has two counts: CongestionDataNum repeats the 5 the device reported, while
  // CongestionDataCount is the one entry really stored and is the limit for reading the array. The
  // vehicle limit list is absent from the reply, so its count is 0.
  EXPECT_EQ(Values(r.Found, r.CrowdDataCount, r.CrowdData[0].AreaName, r.CrowdData[0].PeopleNum, r.CongestionDataNum,
                   r.CongestionDataCount, r.CongestionData[0].VehiclesNum, r.CongestionData[0].LocalTime.Hour,
                   r.VehicleLimitDataCount),
            "3 1 a 4 5 1 6 3 0");
  EXPECT_EQ(Call<CReqStopFindVideoStatisticsService>({7, 4}),
            "videoStatisticsService.stopFind " + Line(R"({"Channel":4,"Token":7})"));
}
