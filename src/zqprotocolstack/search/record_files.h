// Selects, converts and sorts the recordings that a device lists in reply to a search.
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
  uint32_t Length;   // in bytes, but only the low 32 bits
  uint8_t FileType;  // 1 picture, 2 video; 0 any other or missing
  uint8_t DriveNo;   // the low byte of Disk
  uint8_t Partition;
  uint8_t VideoStream;  // 1 main stream, 2 and above extra streams; 0 any other or missing
  uint32_t Cluster;
  char FilePath[260];
  int32_t Events[256], EventsNum;  // Events: codes of event types
  int32_t Flags[128], FlagsNum;    // Flags: codes of RecordFlagNames
  uint32_t Disk;
  char SnapPicPath[512];
  uint32_t MaxTime, MinTime;
  int32_t SummaryNum;
  MediaFileSummary Summary[32];
  uint64_t FileLength;  // in bytes; if it is 0, FilterRecordFile uses Length
  uint32_t TotalFrame;
  int32_t FileState;  // 1 temporary, 2 complete; 0 any other or missing
  char WorkDir[256];
  char Thumbnail[260];
  int32_t IsRealUTC;  // 1: the device has sent StartTimeRealUTC and EndTimeRealUTC
  DateTime StartTimeRealUTC, EndTimeRealUTC;
  int32_t KeyIdsNum;
  char KeyIds[8][64];
  uint8_t Reserved[4];
};
static_assert(sizeof(NET_OUT_MEDIA_QUERY_FILE) == 30128);

// The types of recordings.
enum : uint8_t {
  RecordFileOrdinary,  // without events
  RecordFileAlarm,
  RecordFileMotion,
  RecordFileCard,
  RecordFilePicture,
  RecordFileOther,     // with other events
  RecordFilePos = 19,  // with events of a cash register
};

struct RecordFileEntry {
  uint32_t Channel;
  char FileName[124];
  uint32_t FrameCount;
  uint32_t Size;  // in KiB
  DateTime StartTime, EndTime;
  uint32_t DriveNo;
  uint32_t StartCluster;
  uint8_t nRecordFileType;  // RecordFileOrdinary, ...
  uint8_t IsImportant;
  uint8_t Hint;        // the partition
  uint8_t StreamType;  // 0 main stream, 1 and above extra streams; 255 any other or missing
};
static_assert(sizeof(RecordFileEntry) == 196);

struct RecordFileRecord {
  RecordFileEntry Entry;
  uint8_t Reserved1[4];
  int32_t Events[256], EventsNum;  // Events: codes of event types
  int32_t Flags[128], FlagsNum;    // Flags: codes of RecordFlagNames
  int32_t IsRealUTC;               // 1: the times are stuStartTimeRealUTC and stuEndTimeRealUTC, not those in Entry
  DateTime stuStartTimeRealUTC, stuEndTimeRealUTC;
  uint8_t Reserved2[452];
};
static_assert(sizeof(RecordFileRecord) == 2248);

uint8_t RecordFileType(const NET_OUT_MEDIA_QUERY_FILE& file);  // RecordFileOrdinary, ...
uint8_t IsImportantRecord(const NET_OUT_MEDIA_QUERY_FILE& file);

// Converts file to record and returns 1, or returns 0 if the caller must skip the file; `record` may be partly written
// then. nDownLoadRecordType is 0 for all types, or the wanted RecordFile... type plus 1.
//
// If clip is set, the times in record are cut to queryStart and queryEnd, which must be in UTC if IsRealUTC is 1. If
// clip isn't set, queryStart and queryEnd don't apply to files whose IsRealUTC is 1.
int32_t FilterRecordFile(const NET_OUT_MEDIA_QUERY_FILE* file, RecordFileRecord* record, const DateTime& queryStart,
                         const DateTime& queryEnd, bool clip, int32_t nDownLoadRecordType);

bool RecordFileStartsBefore(const RecordFileRecord* a, const RecordFileRecord* b);
void SortRecordFilesByStartTime(std::list<RecordFileRecord*>& list);
void SortRecordFilesByRealUtcStart(std::list<RecordFileRecord*>& list);

}  // namespace Quorin
