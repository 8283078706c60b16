#include "zqprotocolstack/stream/storage/files.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamFiles, Uploads) {
  const auto later = Large<SpecialFileDelayUpload>("SpecialFileDelayUpload", R"("UploadSeq":"q","Files":[{},
      {"FilePath":"p","AlarmRealUTC":86400,"StartTimeRealUTC":"2024-05-06T07:08:09"}])");
  EXPECT_EQ(Values(later->UploadSeq, later->FilesNum, later->Files[1].FilePath, later->Files[1].AlarmRealUTC.Day,
                   later->Files[1].StartTimeRealUTC.Second),
            "q 2 p 2 9");
  const auto now = Large<EmergencyFileUpload>(
      "EmergencyFileUpload",
      R"("Files":)" +
          ListOf(60, R"({"FileType":"mp4","Flags":["Card"],"Remark":"r","Md5":"m","VideoKeyEncryptionKeyIds":["k"]})"));
  const EmergencyFile& last = now->Files[49];
  EXPECT_EQ(Values(last.fileType, last.flags[0], last.remark, last.extension->md5, last.extension->keyIds[0]),
            "2 4 r m k");
  EXPECT_EQ(Large<EmergencyFileUpload>("EmergencyFileUpload", R"("Files":[{}])")->Files[1].extension, nullptr);
  const auto sent = Structure<LeTransferSendData>("LeTransferSendData", "\"Data\":\"" + std::string(2000, 'd') + "\"");
  EXPECT_EQ(std::strlen(sent.Data), 1023u);
  const struct {
    const char *data, *values;
  } packed[] = {
      {R"("Type":1,"Status":4,"SrcList":["a","b"])", "2 5 2"}, {R"("Type":2,"Status":5)", "0 0 0"}, {"", "1 1 0"}};
  for (const auto& c : packed) {
    const auto r = Structure<ALARM_FILE_COMPRESS_STATUS_INFO>("FileCompressStatus", c.data);
    EXPECT_EQ(Values(r.Type, r.Status, r.SrcListNum), c.values);
  }
}
