#include "zqprotocolstack/storage/course_files.h"

#include <algorithm>

namespace Quorin {

void Map(Fields f, CourseMediaFindCondition& r) {
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("Keyword", r.Keyword);
  f("Type", r.Type);
  f("RecordType", r.RecordType);
}
void Map(Fields f, CourseMediaFindStart& r) {
  f("totalNum", r.totalNum);
  f("findID", r.findID);
}
void Map(Fields f, CourseMediaFindNext& r) {
  f("findID", r.findID);
  f("offset", r.offset);
  f("count", r.count);
}
void Map(Fields f, CourseMediaFindId& r) { f("findID", r.findID); }

static void Map(Fields f, CourseRecordFile& r) {
  f("realChannel", r.realChannel);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("fileLen", r.fileLen);
  f("fileLenEx", r.fileLenEx);
  f("recordTime", r.recordTime);
  f("fileType", r.fileType);
  f("Compression", r.Compression, ",H.264,H.265");
  f("needUpload", r.needUpload);
}
template <class Course> static void MapCourse(Fields f, Course& r) {
  f("courseName", r.courseName);
  f("teacherName", r.teacherName);
  f("introduction", r.introduction);
}
static void Map(Fields f, CourseMediaFile& r) {
  f("id", r.id);
  MapCourse(f["courseInfo"], r);
  const Fields rows = f["recordInfo"];
  r.recordInfoNum = int32_t(std::min(rows.size(), 64u));
  for (int32_t i = 0; i < r.recordInfoNum; ++i) rows[i].list(r.recordInfo[i], r.recordNums[i]);
}
void Map(Fields f, CourseMediaFindResult& r) {
  f("countResult", r.countResult);
  const Fields files = f["courseMediaFile"];
  const uint32_t count = std::min({uint32_t(r.countResult), files.size(), 64u});
  for (uint32_t i = 0; i < count; ++i) Map(files[int(i)], r.courseMediaFile[i]);
}

static void Map(Fields f, CourseMediaFileInfo& r) {
  MapCourse(f, r);
  f("lockState", r.lockState);
  f("UploadType", r.UploadType);
  MapUtcSeconds(f["startTime"], r.startTime);
  MapUtcSeconds(f["endTime"], r.endTime);
  f("videoConferenceId", r.videoConferenceId);
  f("videoConferenceCreator", r.videoConferenceCreator);
}
void Map(Fields f, ModifyCourseMediaInput& r) {
  f("id", r.id, r.count);
  f("courseInfo", r.courseInfo, r.count);
}

}  // namespace Quorin
