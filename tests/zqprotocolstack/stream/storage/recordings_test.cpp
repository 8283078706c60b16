#include "zqprotocolstack/stream/storage/recordings.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamRecordings, States) {
  for (const auto& [data, snap, recording] :
       {std::tuple{"\"CollectMode\":3", 0, 4}, {"\"CollectMode\":2", 3, 3}, {"", 0, 0}}) {
    EXPECT_EQ(Structure<ReqSnap>("ReqSnap", data).CollectMode, snap);
    EXPECT_EQ(Structure<ReqRecord>("ReqRecord", data).CollectMode, recording);
  }
  const auto course =
      Large<CourseRecordUpload>("CourseRecordUpload", R"("Status":3,"FileInfo":[{"ErrorCode":7,"Status":4,
      "FileLength":5000000000}])");
  EXPECT_EQ(Values(course->Status, course->Files[0].ErrorCode, course->Files[0].Status, course->Files[0].FileLength),
            "3 -1 0 5000000000");
  const auto days = Structure<ChannelRecShortageAlarm>("ChannelRecShortageAlarm", R"("days":3,"time":4294967297)");
  EXPECT_EQ(Values(days.days, days.time), "3 1");
  const auto copy = Structure<RecordBackupFailure>("RecordBackupFailure", R"("Reason":3,"TaskInfo":{"Port":4,
      "FileType":"Alarm","StreamType":"Extra2","EndTime":"2024-05-06 07:08:09"})");
  EXPECT_EQ(Values(copy.Reason, copy.Port, copy.FileType, copy.StreamType, copy.EndTime.Second), "3 4 1 2 9");
  const auto file = Structure<NewFile>("NewFile", R"("Event":"CrossLineDetection","Index":3,"StoragePoint":"NASNFS-1",
      "CountInGroup":4,"PoliceID":)" + ListOf(40, "\"p\""));
  EXPECT_EQ(Values(file.dwSize, file.Index, file.Event, file.FileIndex, file.StoragePoint, file.FilesInGroup,
                   file.PoliceIDNum, file.PoliceID[31]),
            "2260 9 2 3 4103 4 32 p");
  EXPECT_EQ(Structure<RecordState>("Record", R"("StreamType":"extra2")").StreamType, 3);
}
