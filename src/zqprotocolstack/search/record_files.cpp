#include "zqprotocolstack/search/record_files.h"

#include <algorithm>
#include <cstring>

#include "Texts/dictionary_names.h"
#include "Utils/copy.h"
#include "Utils/date_time.h"
#include "Utils/log.h"

namespace Quorin {

enum : int32_t { FlagMarked = 2, FlagCard = 14 };

static bool HasFlag(const NET_OUT_MEDIA_QUERY_FILE& file, int32_t flag) {
  const int32_t* const end = file.Flags + std::clamp(file.FlagsNum, 0, 128);
  return std::find(file.Flags, end, flag) != end;
}

static uint8_t TypeOfEvents(const NET_OUT_MEDIA_QUERY_FILE& file) {
  for (int i = 0; i < std::min(file.EventsNum, 256); ++i) {
    switch (file.Events[i]) {
      case EventCode("AlarmLocal"):
      case EventCode("AlarmIPC"): return RecordFileAlarm;
      case EventCode("VideoMotion"): return RecordFileMotion;
      case EventCode("Pos"): return RecordFilePos;
    }
  }
  return RecordFileOther;
}

uint8_t RecordFileType(const NET_OUT_MEDIA_QUERY_FILE& file) {
  if (file.FileType == 1) return RecordFilePicture;
  if (file.EventsNum <= 0) return RecordFileOrdinary;
  return HasFlag(file, FlagCard) ? uint8_t(RecordFileCard) : TypeOfEvents(file);
}

uint8_t IsImportantRecord(const NET_OUT_MEDIA_QUERY_FILE& file) { return HasFlag(file, FlagMarked); }

static void Convert(const NET_OUT_MEDIA_QUERY_FILE& file, RecordFileEntry& entry) {
  entry = {};
  entry.Channel = uint32_t(file.Channel);
  SafeStrCopy(file.FilePath, entry.FileName, sizeof entry.FileName);
  entry.FrameCount = file.TotalFrame;
  entry.Size = uint32_t((file.FileLength ? file.FileLength : file.Length) / 1024);
  entry.DriveNo = file.Disk;
  entry.StartCluster = file.Cluster;
  entry.nRecordFileType = RecordFileType(file);
  entry.IsImportant = IsImportantRecord(file);
  entry.Hint = file.Partition;
  entry.StreamType = uint8_t(file.VideoStream - 1);
}

int32_t FilterRecordFile(const NET_OUT_MEDIA_QUERY_FILE* file, RecordFileRecord* record, const DateTime& queryStart,
                         const DateTime& queryEnd, bool clip, int32_t nDownLoadRecordType) {
  if (!file || !record || (file->IsRealUTC != 0 && file->IsRealUTC != 1)) return 0;
  const bool isUtc = file->IsRealUTC;
  if (!isUtc) {
    if (TimeIsAfter(file->StartTime, queryEnd) || TimeIsBefore(file->EndTime, queryStart)) return 0;
    if (TimeIsAfter(file->StartTime, file->EndTime)) {
      LOG(LogError, "startTime %s is after endTime %s", FormatTimeString(file->StartTime).c_str(),
          FormatTimeString(file->EndTime).c_str());
      return 0;
    }
  }

  RecordFileEntry& entry = record->Entry;
  Convert(*file, entry);
  DateTime& start = isUtc ? record->stuStartTimeRealUTC : entry.StartTime;
  DateTime& end = isUtc ? record->stuEndTimeRealUTC : entry.EndTime;
  start = isUtc ? file->StartTimeRealUTC : file->StartTime;
  end = isUtc ? file->EndTimeRealUTC : file->EndTime;
  if (clip) {
    if (TimeIsBefore(start, queryStart)) start = queryStart;
    if (TimeIsAfter(end, queryEnd)) end = queryEnd;
    if (TimeIsAfter(start, end)) return 0;  // the file lies outside of the period, or ends before it begins
    if (entry.nRecordFileType != RecordFilePicture && !std::memcmp(&start, &end, sizeof start)) {
      LOG(LogError, "%s",
          isUtc ? "record file type is not 4 and stuStartTimeRealUTC equal to stuEndTimeRealUTC"
                : "record file type is not 4 and startTime equal to endTime");
      return 0;
    }
  }
  if (nDownLoadRecordType && entry.nRecordFileType + 1 != nDownLoadRecordType) {
    LOG(LogError,
        "nDownLoadRecordType is not NET_RECORD_TYPE_ALL and pRecord->nRecordFileType != nDownLoadRecordType-1");
    return 0;
  }

  std::copy_n(file->Events, 256, record->Events);
  record->EventsNum = file->EventsNum;
  std::copy_n(file->Flags, 128, record->Flags);
  record->FlagsNum = file->FlagsNum;
  record->IsRealUTC = file->IsRealUTC;
  return 1;
}

bool RecordFileStartsBefore(const RecordFileRecord* a, const RecordFileRecord* b) {
  return TimeIsBefore(a->Entry.StartTime, b->Entry.StartTime);
}
void SortRecordFilesByStartTime(std::list<RecordFileRecord*>& list) { list.sort(RecordFileStartsBefore); }
void SortRecordFilesByRealUtcStart(std::list<RecordFileRecord*>& list) {
  list.sort([](const RecordFileRecord* a, const RecordFileRecord* b) {
    return TimeIsBefore(a->stuStartTimeRealUTC, b->stuStartTimeRealUTC);
  });
}

}  // namespace Quorin
