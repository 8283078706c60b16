/*
 * Checks the general media file condition, from empty to nearly full, and two smaller kinds of
 * reply. The condition is built up step by step in one struct, so each later request still holds
 * what was set before. The order of the settings therefore matters to the expected JSON.
 */
#include "zqprotocolstack/search/media_files.h"

#include "zqprotocolstack/search/check_search.h"

TEST(MediaFiles, Condition) {
  auto r = std::make_unique<MediaQueryCondition>();
  r->dwSize = sizeof *r;
  const std::string times = R"("StartTime":"0000-00-00 00:00:00","EndTime":"0000-00-00 00:00:00")";
  // TimeMode 0 sends the local times even when they are zero, and without flags the request asks
  // for "*".
  EXPECT_EQ(Json::Write(Sought(0x50004, *r)), Line(R"({"Channel":0,"Flags":["*"],)" + times + "}"));

  // The text is split at each semicolon, so the one at the end gives an empty third folder.
  r->Dirs = "a;b;";
  r->Types = 5;
  r->TimeMode = 1;
  r->StartTimeRealUTC = r->EndTimeRealUTC = {2024, 1, 2, 3, 4, 5};
  r->VideoStream = 5;
  // Three codes give four names: "VideoAnalyse" is added after them.
  r->EventsNum = 3;
  r->Events[0] = 1;
  r->Events[1] = 512;
  r->Events[2] = 2;
  r->FlagsNum = 3;
  // A flag without a name is sent as "Timing".
  r->Flags[0] = 99;
  r->Flags[1] = 14;
  r->Flags[2] = 2;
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
  // EventsEx replaces the Events set above, which are then not sent. Object type 9 has no name and
  // becomes "Unknown". The same struct also serves kind 0x50011.
  EXPECT_TRUE(Has(Sought(0x50011, *r), R"({"Card":{"Type":"Field","Field":["f"]},"Events":"absent",
      "EventsEx":[{"Code":"CrossLineDetection","ObjectType":["Human","Unknown"]}]})"));

  const PoliceRecordCondition police = {.PoliceCarID = "c"};
  // This condition sends no channel, just the times and its filter.
  EXPECT_EQ(Json::Write(Sought(0x50023, police)),
            Line("{" + times + R"(,"DB":{"PoliceRecordFilter":{"PoliceCarID":"c"}}})"));
}

TEST(MediaFiles, Others) {
  CReqSearch search;
  const std::string task = R"({"Key":"videosynopsistask","Value":{"RecNo":3,"CurrentState":"s",
      "VideoSynopsisAnalyseRule":{"OutputType":["SynopsisVideo"]}}})";
  const auto& r = Found<MediaSynopsisFileInfo>(search, 0x50002,
                                               R"([{"Channel":1,"FilePath":"p","Length":5,"Repeat":2,
      "WorkDirSN":4,"SummaryNew":[{"Key":"other","Value":{}},)" +
                                                   task + R"(],"Synopsis":{"MaxTime":6}}])");
  // The summary with the key "other" is passed over, so the task is the first and only one
  // counted. Its key is found in lower case.
  EXPECT_EQ(Values(r.Channel, r.FilePath, r.FileLength, r.Repeat, r.WorkDirSN, r.SummaryNewNum, r.SummaryNew[0].RecNo,
                   r.SummaryNew[0].OutputType, r.SummaryNew[0].CurrentState, r.MaxTime),
            "1 p 5 2 4 1 3 2 s 6");
  const auto& film = Found<MediaDurationFileInfo>(search, 0x50003, R"([{"FilePath":"p","Length":5,"Duration":6}])");
  EXPECT_EQ(Values(film.dwSize, film.FilePath, film.Length, film.Duration), "280 p 5 6");
}
