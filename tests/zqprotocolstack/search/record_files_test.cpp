/*
 * Checks how one file of a query result is filtered into a record and how lists of records are
 * sorted. The fixture holds one file and one record: a test alters the file, calls Filter and
 * reads what landed in the record. Filter wipes the record first, while changes to the file carry
 * over to later calls in the same test.
 */
#include "zqprotocolstack/search/record_files.h"

#include "Utils/date_time.h"
#include "check.h"

namespace {

constexpr DateTime From = {2024, 5, 7, 8, 0, 0}, To = {2024, 5, 7, 9, 0, 0};

DateTime Clock(int hour, int minute, int second = 0) { return {2024, 5, 7, hour, minute, second}; }

struct RecordFiles : testing::Test {
  std::unique_ptr<NET_OUT_MEDIA_QUERY_FILE> file = std::make_unique<NET_OUT_MEDIA_QUERY_FILE>();
  RecordFileRecord record = {};

  int32_t Filter(bool clip = false, int32_t type = 0) {
    record = {};
    return FilterRecordFile(file.get(), &record, From, To, clip, type);
  }
};

TEST_F(RecordFiles, AreChosenByTime) {
  // The window runs from 8:00 to 9:00. A file ending exactly at 8:00 still passes unclipped;
  // clipping leaves it no length, which drops it for type 2 but not for type 1. An end before the
  // start is refused.
  const struct {
    DateTime start, end;
    uint8_t type;
    const char *plain, *clipped;
  } cases[] = {
      {Clock(8, 10), Clock(8, 20), 2, "8:10 8:20", "8:10 8:20"},
      {Clock(7, 50), Clock(9, 20), 2, "7:50 9:20", "8:0 9:0"},
      {Clock(7, 50), Clock(8, 0), 2, "7:50 8:0", "none"},
      {Clock(7, 50), Clock(8, 0), 1, "7:50 8:0", "8:0 8:0"},
      {Clock(9, 0, 1), Clock(9, 20), 2, "none", "none"},
      {Clock(7, 0), Clock(7, 59, 59), 2, "none", "none"},
      {Clock(8, 20), Clock(8, 10), 2, "none", "none"},
  };
  const auto times = [](const DateTime& a, const DateTime& b) {
    return std::to_string(a.Hour) + ":" + std::to_string(a.Minute) + " " + std::to_string(b.Hour) + ":" +
           std::to_string(b.Minute);
  };
  for (const auto& c : cases) {
    SCOPED_TRACE(times(c.start, c.end));
    file->StartTime = c.start;
    file->EndTime = c.end;
    file->FileType = c.type;
    for (const bool clip : {false, true})
      EXPECT_EQ(Filter(clip) ? times(record.Entry.StartTime, record.Entry.EndTime) : "none",
                clip ? c.clipped : c.plain);
  }

  *file = {.IsRealUTC = 1, .StartTimeRealUTC = Clock(7, 0), .EndTimeRealUTC = Clock(8, 30)};
  // With IsRealUTC at 1 the real UTC pair is tested and clipped, 7:00 becoming 8:00, and the
  // entry's local times stay zero.
  EXPECT_EQ(Filter(true), 1);
  EXPECT_EQ(times(record.stuStartTimeRealUTC, record.stuEndTimeRealUTC), "8:0 8:30");
  EXPECT_EQ(Values(record.IsRealUTC, record.Entry.StartTime.Year, record.Entry.EndTime.Year), "1 0 0");
  file->EndTimeRealUTC = From;
  // Ending at 8:00 sharp, the file has no length once clipped. Each call resets the record, so the
  // order in which the two arguments run does not matter.
  EXPECT_EQ(Values(Filter(true), Filter(false)), "0 1");
  file->EndTimeRealUTC = Clock(7, 30);
  EXPECT_EQ(Filter(true), 0);
  file->IsRealUTC = 2;
  EXPECT_EQ(Filter(), 0);
}

TEST_F(RecordFiles, HaveTypes) {
  const struct {
    std::vector<int32_t> events, flags;
    int type;
  } cases[] = {
      {{}, {14}, 0}, {{284, 285}, {}, 2}, {{1, 370}, {2}, 1}, {{371}, {}, 19}, {{1, 2}, {}, 5}, {{284}, {0, 14}, 3},
  };
  file->StartTime = From;
  file->EndTime = To;
  for (const auto& c : cases) {
    // Values of earlier rounds stay in the arrays, so the counts alone must bound what is read:
    // {284} leaves the 2 of {1, 2} in Events[1].
    file->EventsNum = int32_t(c.events.size());
    file->FlagsNum = int32_t(c.flags.size());
    std::copy(c.events.begin(), c.events.end(), file->Events);
    std::copy(c.flags.begin(), c.flags.end(), file->Flags);
    EXPECT_EQ(Filter(), 1);
    EXPECT_EQ(Values(record.Entry.nRecordFileType, record.Entry.IsImportant, record.EventsNum, record.FlagsNum),
              Values(c.type, c.flags == std::vector{2}, c.events.size(), c.flags.size()));
    // Requested and recorded types are numbered differently: asking for 3 finds the row recorded
    // as 2, not the one recorded as 3.
    EXPECT_EQ(Filter(false, 3), c.type == 2);
  }
}

TEST_F(RecordFiles, AreConverted) {
  *file = {.Channel = 3,
           .StartTime = From,
           .EndTime = To,
           .Length = 1023,
           .Partition = 4,
           .Cluster = 5,
           .Disk = 6,
           .TotalFrame = 7};
  std::memset(file->FilePath, 'a', 200);
  const RecordFileEntry& e = record.Entry;
  EXPECT_EQ(Filter(), 1);
  // Size is in units of 1024 bytes, rounded down, so 1023 gives 0. Stream 0 comes out as 255.
  EXPECT_EQ(Values(e.Channel, e.Size, e.Hint, e.StartCluster, e.DriveNo, e.FrameCount, e.StreamType),
            "3 0 4 5 6 7 255");
  EXPECT_EQ(e.FileName, std::string(123, 'a'));
  file->FileLength = 5000000000;
  file->VideoStream = 2;
  EXPECT_EQ(Filter(), 1);
  // FileLength takes precedence over Length, which is still 1023: 5000000000 / 1024 = 4882812.5,
  // cut to 4882812.
  EXPECT_EQ(Values(e.Size, e.StreamType), "4882812 1");
}

TEST(RecordFileLists, AreSorted) {
  std::vector<RecordFileRecord> records(4);
  const int local[] = {9, 8, 9, 7}, utc[] = {1, 2, 0, 1};
  std::list<RecordFileRecord*> list;
  for (int i = 0; i < 4; ++i) {
    records[i].Entry.StartTime.Hour = local[i];
    records[i].stuStartTimeRealUTC.Hour = utc[i];
    list.push_back(&records[i]);
  }
  const auto order = [&] {
    std::string places;
    for (const RecordFileRecord* r : list) places += std::to_string(r - records.data());
    return places;
  };
  SortRecordFilesByStartTime(list);
  EXPECT_EQ(order(), "3102");
  SortRecordFilesByRealUtcStart(list);
  // Equal keys keep the order they had in the list: records 3 and 0 both have UTC hour 1, and 3
  // came first after the local sort.
  EXPECT_EQ(order(), "2301");
}

}  // namespace
