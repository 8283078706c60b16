#include "zqprotocolstack/search/media_files.h"

#include "zqprotocolstack/search/check_search.h"

TEST(MediaFiles, Condition) {
  auto r = std::make_unique<MediaQueryCondition>();
  r->dwSize = sizeof *r;
  const std::string times = R"("StartTime":"0000-00-00 00:00:00","EndTime":"0000-00-00 00:00:00")";
  EXPECT_EQ(Json::Write(Sought(0x50004, *r)), Line(R"({"Channel":0,"Flags":["*"],)" + times + "}"));

  r->Dirs = "a;b;";
  r->Types = 5;
  r->TimeMode = 1;
  r->StartTimeRealUTC = r->EndTimeRealUTC = {2024, 1, 2, 3, 4, 5};
  r->VideoStream = 5;
  r->EventsNum = 3;
  r->Events[0] = 1, r->Events[1] = 512, r->Events[2] = 2;
  r->FlagsNum = 3;
  r->Flags[0] = 99, r->Flags[1] = 14, r->Flags[2] = 2;
  std::strcpy(r->Card.No, "7");
  r->UsersNum = 1;
  std::strcpy(r->Users[0], "u");
  r->Order = 2;
  r->Combination = 2;
  EXPECT_EQ(Json::Write(Sought(0x50004, *r)), Line(R"({"Channel":0,"Dirs":["a","b",""],"Types":["gps"],
      "StartTimeRealUTC":"2024-01-02T03:04:05Z","EndTimeRealUTC":"2024-01-02T03:04:05Z","VideoStream":"ExtraX",
      "Events":["*","AllIntelli","CrossLineDetection","VideoAnalyse"],"Flags":["Timing","Card","Marked"],
      "Card":{"Type":"Card","No":"7","Trade":0,"Error":0,"Amount":"","Change":""},"Users":["u"],"Order":"Descent",
      "Combination":false})"));

  r->Card.Type = 1;
  r->Card.FieldNum = 1;
  std::strcpy(r->Card.Field[0], "f");
  r->EventsExNum = 1;
  r->EventsEx[0] = {2, {1, 9}, 2, {}};
  EXPECT_TRUE(Has(Sought(0x50011, *r), R"({"Card":{"Type":"Field","Field":["f"]},"Events":"absent",
      "EventsEx":[{"Code":"CrossLineDetection","ObjectType":["Human","Unknown"]}]})"));

  const PoliceRecordCondition police = {.PoliceCarID = "c"};
  EXPECT_EQ(Json::Write(Sought(0x50023, police)),
            Line("{" + times + R"(,"DB":{"PoliceRecordFilter":{"PoliceCarID":"c"}}})"));
}

TEST(MediaFiles, Found) {
  CReqSearch search;
  const auto& r = Found<NET_OUT_MEDIA_QUERY_FILE>(search, 0x50004, R"([{"Channel":1,"StartTime":"2024-01-02 03:04:05",
      "EndTime":"2024-01-02 03:14:05","StartTimeRealUTC":"2024-01-02T01:04:05Z",
      "EndTimeRealUTC":"2024-01-02T01:14:05Z","Type":"DAV","Length":5,"CutLength":4,"HighLength":1,"Disk":258,
      "Cluster":6,"Partition":7,"FilePath":"p","VideoStream":"extra4","Events":["VideoMotion"],
      "Flags":["Event","?"],"Synopsis":{"SnapPicPath":"s","MaxTime":8,"MinTime":9},
      "SummaryNew":[{"Key":"k","Value":{"a":1}}],"TotalFrame":10,"FileState":"Complete","WorkDir":"w",
      "Thumbnail":"t","VideoKeyEncryptionKeyIds":["i"]}])");
  EXPECT_EQ(Values(r.dwSize, r.Channel, r.StartTime.Minute, r.EndTime.Minute, r.IsRealUTC, r.StartTimeRealUTC.Hour,
                   r.FileType, r.Length, r.FileLength, r.Disk, r.DriveNo, r.Cluster, r.Partition, r.FilePath),
            "30128 1 4 14 1 1 2 5 4294967301 258 2 6 7 p");
  EXPECT_EQ(Values(r.VideoStream, r.EventsNum, r.Events[0], r.FlagsNum, r.Flags[0], r.Flags[1], r.SnapPicPath,
                   r.MaxTime, r.MinTime, r.SummaryNum, r.Summary[0].Key, r.Summary[0].Value),
            "5 1 284 2 3 0 s 8 9 1 k { \"a\" : 1 }\n");
  EXPECT_EQ(Values(r.TotalFrame, r.FileState, r.WorkDir, r.Thumbnail, r.KeyIdsNum, r.KeyIds[0]), "10 2 w t 1 i");
}

TEST(MediaFiles, Window) {
  const DateTime start = {2024, 1, 1, 10, 0, 0}, end = {2024, 1, 1, 11, 0, 0};
  const std::string times = R"("StartTime":"2024-01-01 09:00:00","EndTime":"2024-01-01 )";
  const std::string page = R"({"params":{"infos":[{"Type":"dav",)" + times + R"(10:00:00"},{"Type":"jpg",)" + times +
                           R"(10:00:00"},{"Type":"dav","CutLength":9,"Length":10,)" + times + R"(12:00:00"}]}})";
  for (uint32_t kind : {0x50004u, 0x5000fu}) {
    CReqSearch search;
    search.SetCondition({}, kind, nullptr);
    EXPECT_EQ(ParseFindFileReply(&search, page.c_str(), int(page.size()), 1, &start, &end), 1);
    EXPECT_EQ(search.m_stuResult.nCount, 2u);  // nothing is left of the first
    if (kind != 0x50004) continue;
    const auto* files = static_cast<const NET_OUT_MEDIA_QUERY_FILE*>(search.m_stuResult.pRecords);
    EXPECT_EQ(Values(files[0].FileType, files[0].StartTime.Hour, files[1].StartTime.Hour, files[1].EndTime.Hour,
                     files[1].Length),
              "1 10 10 11 9");
  }
}

TEST(MediaFiles, Others) {
  CReqSearch search;
  const std::string task = R"({"Key":"videosynopsistask","Value":{"RecNo":3,"CurrentState":"s",
      "VideoSynopsisAnalyseRule":{"OutputType":["SynopsisVideo"]}}})";
  const auto& r = Found<MediaSynopsisFileInfo>(search, 0x50002,
                                               R"([{"Channel":1,"FilePath":"p","Length":5,"Repeat":2,
      "WorkDirSN":4,"SummaryNew":[{"Key":"other","Value":{}},)" +
                                                   task + R"(],"Synopsis":{"MaxTime":6}}])");
  EXPECT_EQ(Values(r.Channel, r.FilePath, r.FileLength, r.Repeat, r.WorkDirSN, r.SummaryNewNum, r.SummaryNew[0].RecNo,
                   r.SummaryNew[0].OutputType, r.SummaryNew[0].CurrentState, r.MaxTime),
            "1 p 5 2 4 1 3 2 s 6");
  const auto& film = Found<MediaDurationFileInfo>(search, 0x50003, R"([{"FilePath":"p","Length":5,"Duration":6}])");
  EXPECT_EQ(Values(film.dwSize, film.FilePath, film.Length, film.Duration), "280 p 5 6");
}
