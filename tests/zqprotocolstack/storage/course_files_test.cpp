#include "zqprotocolstack/storage/course_files.h"

#include "zqprotocolstack/check_request.h"

TEST(CourseFiles, AreFound) {
  EXPECT_EQ(Written(CourseMediaFindCondition{0, {2024, 1, 5, 3, 4, 5}, {2024, 1, 6, 0, 0, 0}, "k", 7, 8}),
            Line(R"({"StartTime":"2024-01-05 03:04:05","EndTime":"2024-01-06 00:00:00","Keyword":"k","Type":7,)"
                 R"("RecordType":8})"));
  EXPECT_EQ(Written(CourseMediaFindNext{0, 3, 4, 5}), Line(R"({"findID":3,"offset":4,"count":5})"));
  std::unique_ptr<CourseMediaFindResult> r;
  const std::string record = R"({"realChannel":1,"StartTime":"2024-01-05 03:04:05","fileLen":2,"fileLenEx":3,
      "recordTime":4,"fileType":5,"Compression":"H.265","needUpload":6})";
  const std::string files = ListOf(70, R"({"id":9,"courseInfo":{"courseName":"c","teacherName":"t","introduction":"i"},
      "recordInfo":[[],)" + ListOf(20, record) +
                                           "]}");
  for (const char* count : {"2", "100", "-1"}) {
    r = ReadNew<CourseMediaFindResult>(R"({"countResult":)" + std::string(count) + R"(,"courseMediaFile":)" + files +
                                       "}");
    EXPECT_EQ(Values(r->countResult, r->courseMediaFile[1].id, r->courseMediaFile[2].id, r->courseMediaFile[63].id),
              count + std::string(count == std::string("2") ? " 9 0 0" : " 9 9 9"));
  }
  const CourseMediaFile& file = r->courseMediaFile[63];
  const CourseRecordFile& last = file.recordInfo[1][15];
  EXPECT_EQ(Values(file.courseName, file.teacherName, file.introduction, file.recordInfoNum, file.recordNums[1],
                   last.realChannel, last.StartTime.Second, last.fileLen, last.fileLenEx, last.recordTime,
                   last.fileType, last.Compression, last.needUpload),
            "c t i 2 16 1 5 2 3 4 5 2 6");
}

TEST(CourseFiles, AreChanged) {
  int32_t ids[] = {5, 6}, changed[3] = {};
  CourseMediaFileInfo infos[2] = {{"c", "t", "i", 1, 2, {}, {1960, 1, 1, 0, 0, 0}, "v", 3, {}}};
  CModifyCoureMediaFile modify;
  modify.SetRequest({}, {0, {1}, ids, infos}, {0, 2, changed, 0});
  EXPECT_EQ(Call(modify),
            "CourseMediaFile.modifyCoureMediaFile " +
                Line(R"({"id":[5],"courseInfo":[{"courseName":"c","teacherName":"t","introduction":"i","lockState":1,
                     "UploadType":2,"startTime":0,"endTime":0,"videoConferenceId":"v","videoConferenceCreator":3}]})"));
  EXPECT_TRUE(Accepts(modify, R"({"result":true,"params":{"resultId":[5,6,7]}})"));
  EXPECT_EQ(Values(modify.m_stuOut.count, changed[1], changed[2]), "2 6 0");
  EXPECT_EQ(Call<CModifyCoureMediaFile>({0, {-1}, ids, infos}), "CourseMediaFile.modifyCoureMediaFile null\n");
}
