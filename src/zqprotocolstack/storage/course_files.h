// Recorded lessons: searching for their files, and changing the descriptions of the files. The library has no request
// classes for the search; applications define their own classes (zqprotocolstack/request.h).
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/storage/array_result.h"

namespace Quorin {

struct CourseMediaFindCondition {
  uint32_t dwSize;
  DateTime StartTime, EndTime;
  char Keyword[128];
  int32_t Type, RecordType;
};
static_assert(sizeof(CourseMediaFindCondition) == 188);
void Map(Fields f, CourseMediaFindCondition& r);

struct CourseMediaFindStart {
  uint32_t dwSize;
  uint32_t totalNum;
  uint32_t findID;  // identifies the search in later requests
};
void Map(Fields f, CourseMediaFindStart& r);

struct CourseMediaFindNext {
  uint32_t dwSize;
  uint32_t findID;
  int32_t offset, count;
};
void Map(Fields f, CourseMediaFindNext& r);

struct CourseMediaFindId {
  uint32_t dwSize;
  uint32_t findID;
};
void Map(Fields f, CourseMediaFindId& r);

struct CourseRecordFile {
  int32_t realChannel;
  DateTime StartTime, EndTime;
  uint32_t fileLen, fileLenEx, recordTime, fileType;
  int32_t Compression;  // 1 H.264, 2 H.265
  int32_t needUpload;
  uint8_t Reserved[56];
};
static_assert(sizeof(CourseRecordFile) == 132);

struct CourseMediaFile {
  int32_t id;
  char courseName[64], teacherName[64], introduction[128];
  uint8_t Reserved1[64];
  int32_t recordInfoNum, recordNums[64];
  CourseRecordFile recordInfo[64][16];
  uint8_t Reserved2[128];
};
static_assert(sizeof(CourseMediaFile) == 135880);

struct CourseMediaFindResult {
  uint32_t dwSize;
  int32_t countResult;  // the device's count, which may be larger than the number of files that are read
  CourseMediaFile courseMediaFile[64];
};
static_assert(sizeof(CourseMediaFindResult) == 8696328);
void Map(Fields f, CourseMediaFindResult& r);  // only for reading

struct CourseMediaFileInfo {
  char courseName[64], teacherName[64], introduction[128];
  uint32_t lockState, UploadType;
  DateTime startTime, endTime;  // in local time
  char videoConferenceId[64];
  uint32_t videoConferenceCreator;
  uint8_t Reserved[1020];
};
static_assert(sizeof(CourseMediaFileInfo) == 1400);
struct ModifyCourseMediaInput {
  uint32_t dwSize;
  CountOrNone count;
  int32_t* id;  // id and courseInfo: the caller's arrays, with `count` elements
  CourseMediaFileInfo* courseInfo;
};
static_assert(sizeof(ModifyCourseMediaInput) == 24);
void Map(Fields f, ModifyCourseMediaInput& r);
using ModifyCourseMediaOutput = ArrayResult<"resultId", int32_t>;

struct CModifyCoureMediaFile
    : Request<"CourseMediaFile.modifyCoureMediaFile", ModifyCourseMediaInput, ModifyCourseMediaOutput> {};

}  // namespace Quorin
