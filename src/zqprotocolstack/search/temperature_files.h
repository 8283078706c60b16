// Searches for people's temperatures, for pictures in which a place was marked, and for moving people and vehicles.
#pragma once
#include "zqprotocolstack/search/face_files.h"

namespace Quorin {

struct SnapshotWithMarkCondition {  // search kind 0x50012, finds MEDIAFILE_SNAPSHORT_WITH_MARK_INFO
  uint32_t dwSize;
  DateTime StartTime, EndTime;
  int32_t TimeMode;  // 0 local, 1 UTC
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(SnapshotWithMarkCondition) == 104);
void Map(Fields f, SnapshotWithMarkCondition& r);

struct MEDIAFILE_SNAPSHORT_WITH_MARK_INFO {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  uint32_t Length;
  char FilePath[260];
  Point16 Position;
  uint8_t Reserved[1020];
  Given32 HasRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(MEDIAFILE_SNAPSHORT_WITH_MARK_INFO) == 1396);
void Map(Fields f, MEDIAFILE_SNAPSHORT_WITH_MARK_INFO& r);

struct AnatomyTempCondition {  // search kind 0x50013, finds MEDIAFILE_ANATOMY_TEMP_INFO
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  int32_t TempType;  // -1 is not written
  uint8_t Reserved1[4];
  Packed<double> Temperature;
  char Name[64];
  uint8_t Reserved2[2048];
  int32_t TimeMode;  // 0 local, 1 UTC
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(AnatomyTempCondition) == 2236);
void Map(Fields f, AnatomyTempCondition& r);

struct TempFaceAttributes {
  int32_t Sex;  // code of SexNames
  uint32_t Age;
  int32_t Emotion;  // code of FaceEmotionNames
  uint8_t Reserved1[4];
  int32_t Eye, Mouth, Mask, Beard;  // the number in the JSON plus 1; 0 if missing
  uint32_t Attractive;
  uint8_t Reserved2[4];
  int32_t Glasses;  // the number in the JSON (0 to 4), but 1 and 2 are swapped; 0 any other
  uint8_t Reserved3[1020];
};
static_assert(sizeof(TempFaceAttributes) == 1064);

struct TempRecognitionCandidate {
  int32_t Similarity;
  FaceDbPersonInfo Person;
  uint8_t Reserved[2048];
};
static_assert(sizeof(TempRecognitionCandidate) == 6768);

struct TempRecognitionObject {
  uint8_t Reserved1[8];
  int32_t Height;
  char FilePath[260];
  uint8_t Reserved2[512];
  int32_t Sex;  // 1 male, 2 female
  uint32_t Age;
  int32_t Glasses;  // the number in the JSON (0 to 2), but 1 and 2 are swapped; 0 any other
  int32_t Emotion;  // code of FaceEmotionNames
  uint8_t Reserved3[4];
  int32_t Eye, Mouth, Mask, Beard;  // the number in the JSON plus 1; 0 if missing
  int32_t Attractive;               // -1 if missing; 0 if the device sends no "Object"
};
static_assert(sizeof(TempRecognitionObject) == 824);

struct TempFaceRecognitionInfo {
  Bool IsGlobalScene;
  MEDIAFILE_IMAGE_PATH ImageInfo;
  int32_t CandidatesNum;
  TempRecognitionCandidate Candidates[50];
  TempRecognitionObject Object;
  uint8_t Reserved[3072];
};
static_assert(sizeof(TempFaceRecognitionInfo) == 342576);

struct MEDIAFILE_ANATOMY_TEMP_INFO {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime, EventTime;
  uint64_t FileLength;
  int32_t Type;  // code of FileTypeNames
  char FilePath[260];
  int32_t Events[256], EventsNum;  // Events: codes of event types
  uint32_t Partition, Disk, Cluster;
  int32_t PicIndex;
  int32_t TempType;  // 1 to 3; 0 any other
  double Temperature;
  uint8_t Reserved1[4];
  int32_t SubType;  // 771 only a temperature, 26 a detected face (Face), 279 a recognised face (Recognition)
  uint8_t Reserved2[1024];
  TempFaceAttributes Face;
  TempFaceRecognitionInfo Recognition;
  char ObjectUrl[8][260];
  int32_t ObjectUrlNum;
  char SecondObjectUrl[260];  // the same as ObjectUrl[1]
  Given32 HasRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(MEDIAFILE_ANATOMY_TEMP_INFO) == 348480);
static_assert(offsetof(MEDIAFILE_ANATOMY_TEMP_INFO, SecondObjectUrl) == 348164);
void Map(Fields f, MEDIAFILE_ANATOMY_TEMP_INFO& r);
// Copies a record to the caller's record `to`. The pointers in `to` must point to the caller's memory or be null. They
// stay unchanged: the function copies the data into that memory.
void CopyVersion(const MEDIAFILE_ANATOMY_TEMP_INFO* from, MEDIAFILE_ANATOMY_TEMP_INFO* to);

struct SMDRecordCondition {  // search kind 0x5001b, finds MEDIAFILE_SMD_RECORD_FILE_INFO
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  int32_t SmdType[8], SmdTypeNum;  // SmdType: 1 people, 2 vehicles, 3 both
  int32_t VideoStream;             // code of SoughtStreamNames
  int32_t TimeMode;                // 0 local, 1 UTC
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(SMDRecordCondition) == 148);
void Map(Fields f, SMDRecordCondition& r);

struct MEDIAFILE_SMD_RECORD_FILE_INFO {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  uint64_t FileLength;
  int32_t Type;         // code of FileTypeNames; 1 any other or missing
  int32_t VideoStream;  // code of FileStreamNames
  char FilePath[260];
  uint8_t Reserved1[4];
  int32_t Events[256], EventsNum;  // Events: codes of event types
  uint32_t Partition, Disk, Cluster;
  int32_t SmdType;  // 1 people, 2 vehicles, 3 both
  uint8_t Reserved2[2044];
  Given32 HasRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(MEDIAFILE_SMD_RECORD_FILE_INFO) == 3480);
void Map(Fields f, MEDIAFILE_SMD_RECORD_FILE_INFO& r);

}  // namespace Quorin
