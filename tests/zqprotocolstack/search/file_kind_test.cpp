/*
 * Checks how a reply's files become records of the kind searched for. The first test reads one
 * file with nearly every key into the general record. The second passes a page through
 * ParseFindFileReply with a time window, which drops files outside it and cuts the others to fit.
 */
#include "zqprotocolstack/search/file_kind.h"

#include "zqprotocolstack/search/check_search.h"
#include "zqprotocolstack/search/record_files.h"

TEST(FileKind, Found) {
  CReqSearch search;
  const auto& r = Found<NET_OUT_MEDIA_QUERY_FILE>(search, 0x50004, R"([{"Channel":1,"StartTime":"2024-01-02 03:04:05",
      "EndTime":"2024-01-02 03:14:05","StartTimeRealUTC":"2024-01-02T01:04:05Z",
      "EndTimeRealUTC":"2024-01-02T01:14:05Z","Type":"DAV","Length":5,"CutLength":4,"HighLength":1,"Disk":258,
      "Cluster":6,"Partition":7,"FilePath":"p","VideoStream":"extra4","Events":["VideoMotion"],
      "Flags":["Event","?"],"Synopsis":{"SnapPicPath":"s","MaxTime":8,"MinTime":9},
      "SummaryNew":[{"Key":"k","Value":{"a":1}}],"TotalFrame":10,"FileState":"Complete","WorkDir":"w",
      "Thumbnail":"t","VideoKeyEncryptionKeyIds":["i"]}])");
  // FileLength joins both parts, 4294967296 + 5 = 4294967301. DriveNo is expected to be 2 for disk
  // 258, which is 258 - 256, while Disk keeps the whole number.
  EXPECT_EQ(Values(r.dwSize, r.Channel, r.StartTime.Minute, r.EndTime.Minute, r.IsRealUTC, r.StartTimeRealUTC.Hour,
                   r.FileType, r.Length, r.FileLength, r.Disk, r.DriveNo, r.Cluster, r.Partition, r.FilePath),
            "30128 1 4 14 1 1 2 5 4294967301 258 2 6 7 p");
  // The unknown flag reads as 0 here and still counts. A summary's value is kept as text, written
  // anew with spaces and a line end.
  EXPECT_EQ(Values(r.VideoStream, r.EventsNum, r.Events[0], r.FlagsNum, r.Flags[0], r.Flags[1], r.SnapPicPath,
                   r.MaxTime, r.MinTime, r.SummaryNum, r.Summary[0].Key, r.Summary[0].Value),
            "5 1 284 2 3 0 s 8 9 1 k { \"a\" : 1 }\n");
  EXPECT_EQ(Values(r.TotalFrame, r.FileState, r.WorkDir, r.Thumbnail, r.KeyIdsNum, r.KeyIds[0]), "10 2 w t 1 i");
}

TEST(FileKind, Window) {
  const DateTime start = {2024, 1, 1, 10, 0, 0}, end = {2024, 1, 1, 11, 0, 0};
  const std::string times = R"("StartTime":"2024-01-01 09:00:00","EndTime":"2024-01-01 )";
  // The files run from 9 to 10, 9 to 10 and 9 to 12, against a window from 10 to 11.
  const std::string page = R"({"params":{"infos":[{"Type":"dav",)" + times + R"(10:00:00"},{"Type":"jpg",)" + times +
                           R"(10:00:00"},{"Type":"dav","CutLength":9,"Length":10,)" + times + R"(12:00:00"}]}})";
  for (uint32_t kind : {0x50004u, 0x5000fu}) {
    CReqSearch search;
    // No condition is needed to read a reply; the kind alone picks the record.
    search.SetCondition({}, kind, nullptr);
    EXPECT_EQ(ParseFindFileReply(&search, page.c_str(), int(page.size()), 1, &start, &end), 1);
    EXPECT_EQ(search.m_stuResult.nCount, 2u);  // nothing is left of the first
    if (kind != 0x50004) continue;
    const auto* files = static_cast<const NET_OUT_MEDIA_QUERY_FILE*>(search.m_stuResult.pRecords);
    // The jpg is kept although it ends just as the window opens, where the first dav is dropped.
    // Its start moves from 9 to 10. The last file is cut to 10 to 11, and its Length is the
    // CutLength.
    EXPECT_EQ(Values(files[0].FileType, files[0].StartTime.Hour, files[1].StartTime.Hour, files[1].EndTime.Hour,
                     files[1].Length),
              "1 10 10 11 9");
  }
}
