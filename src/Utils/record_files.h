// Chooses and converts the files that a device names when it is asked for its recordings.
#pragma once
#include <list>

#include "Utils/times.h"

namespace Quorin {

struct MediaFileSummary {
  char Key[64];
  char Value[768];
};

struct NET_OUT_MEDIA_QUERY_FILE {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  uint32_t Length;   // in bytes
  uint8_t FileType;  // 1 a picture, 2 a video
  uint8_t DriveNo;   // the low byte of Disk
  uint8_t Partition;
  uint8_t VideoStream;  // from 1, 0 for none
  uint32_t Cluster;
  char FilePath[260];
  int32_t Events[256], EventsNum;
  int32_t Flags[128], FlagsNum;
  uint32_t Disk;
  char SnapPicPath[512];
  uint32_t MaxTime, MinTime;
  int32_t SummaryNum;
  MediaFileSummary Summary[32];
  uint64_t FileLength;  // 0 when the device tells only the low half
  uint32_t TotalFrame;
  int32_t FileState;  // 1 temporary, 2 complete
  char WorkDir[256];
  char Thumbnail[260];
  int32_t IsRealUTC;  // the times are the next two
  DateTime StartTimeRealUTC, EndTimeRealUTC;
  int32_t KeyIdsNum;
  char KeyIds[8][64];
  uint8_t Reserved[4];
};
static_assert(sizeof(NET_OUT_MEDIA_QUERY_FILE) == 30128);

enum : uint8_t {
  RecordFileOrdinary,
  RecordFileAlarm,
  RecordFileMotion,
  RecordFileCard,
  RecordFilePicture,
  RecordFileOther,
  RecordFilePos = 19,
};

struct RecordFileEntry {
  uint32_t Channel;
  char FileName[124];
  uint32_t FrameCount;
  uint32_t Size;  // in KB
  DateTime StartTime, EndTime;
  uint32_t DriveNo;
  uint32_t StartCluster;
  uint8_t nRecordFileType;
  uint8_t IsImportant;
  uint8_t Hint;
  uint8_t StreamType;  // 255 for none
};
static_assert(sizeof(RecordFileEntry) == 196);

struct RecordFileRecord {
  RecordFileEntry Entry;
  uint8_t Reserved1[4];
  int32_t Events[256], EventsNum;
  int32_t Flags[128], FlagsNum;
  int32_t IsRealUTC;  // the times are the next two, not the entry's
  DateTime stuStartTimeRealUTC, stuEndTimeRealUTC;
  uint8_t Reserved2[452];
};
static_assert(sizeof(RecordFileRecord) == 2248);

uint8_t RecordFileType(const NET_OUT_MEDIA_QUERY_FILE& file);
uint8_t IsImportantRecord(const NET_OUT_MEDIA_QUERY_FILE& file);

// 1 when the file belongs to the result, else 0; the record may be partly written then. Clipping cuts its times to
// those that were asked for, in UTC for a file with IsRealUTC. The wanted type is 0 for all, else one above the type.
int32_t FilterRecordFile(const NET_OUT_MEDIA_QUERY_FILE* file, RecordFileRecord* record, const DateTime& queryStart,
                         const DateTime& queryEnd, bool clip, int32_t nDownLoadRecordType);

bool RecordFileStartsBefore(const RecordFileRecord* a, const RecordFileRecord* b);
void SortRecordFilesByStartTime(std::list<RecordFileRecord*>& list);
void SortRecordFilesByRealUtcStart(std::list<RecordFileRecord*>& list);

}  // namespace Quorin
