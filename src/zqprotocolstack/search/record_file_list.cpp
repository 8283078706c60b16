#include "zqprotocolstack/search/record_file_list.h"

#include <algorithm>
#include <cstring>
#include <memory>
#include <new>

#include "Utils/date_time.h"
#include "Utils/log.h"
#include "zqprotocolstack/search/search.h"

namespace Quorin {

RecordFileQueryContext::~RecordFileQueryContext() {
  for (RecordFileRecord* record : lstRecords) delete record;
  delete[] pRecords;
}

int CollectRecordFilesFromReply(const char* text, int length, RecordFileQueryContext* context, char* lastPage) {
  if (length <= 0 || !context) return 0;
  CReqSearch search;
  search.SetCondition({}, 0x50004, nullptr);
  if (!ParseFindFileReply(&search, text, length, context->bCutToWindow)) return 0;
  const MediaFindResult& page = search.m_stuResult;
  if (!search.GetResult() && !page.bResult) return 0;
  const auto* files = static_cast<const NET_OUT_MEDIA_QUERY_FILE*>(page.pRecords);
  for (uint32_t i = 0; i < page.nCount; ++i) {
    std::unique_ptr<RecordFileRecord> record(new (std::nothrow) RecordFileRecord());
    if (!record) return 0;
    if (!FilterRecordFile(&files[i], record.get(), context->stuWindowStart, context->stuWindowEnd,
                          context->bCutToWindow, 0))
      continue;
    context->lstRecords.push_back(record.get());
    record.release();
  }
  if (std::max(page.nCount, page.nFound) < 32) *lastPage = 1;
  return 1;
}

static int32_t EventOf(uint8_t recordFileType) {
  switch (recordFileType) {
    case RecordFileAlarm: return 285;
    case RecordFileMotion: return 284;
    case RecordFilePos: return 371;
    default: return 338;
  }
}
int CollectRecordFilesFromBuffer(const void* entries, int length, RecordFileQueryContext* context, DateTime* nextStart,
                                 char* lastPage) {
  const int count = std::max(length, 0) / int(sizeof(RecordFileEntry));
  LOG(LogInfo, "nFileNum : %d", count);
  if (!count) *lastPage = 1;
  for (int i = 0; i < count; ++i) {
    RecordFileEntry entry;
    std::memcpy(&entry, static_cast<const char*>(entries) + size_t(i) * sizeof entry, sizeof entry);
    const DateTime &start = entry.StartTime, &end = entry.EndTime;
    if (TimeIsAfter(start, context->stuWindowEnd) || TimeIsBefore(end, context->stuWindowStart)) continue;
    if (TimeIsAfter(start, end)) {
      LOG(LogError, "Record file start time(%d-%d-%d %d:%d:%d) is less than end time(%d-%d-%d %d:%d:%d)", start.Year,
          start.Month, start.Day, start.Hour, start.Minute, start.Second, end.Year, end.Month, end.Day, end.Hour,
          end.Minute, end.Second);
      continue;
    }
    std::unique_ptr<RecordFileRecord> record(new (std::nothrow) RecordFileRecord());
    if (!record) return 1;
    record->Entry = entry;
    record->Events[0] = EventOf(entry.nRecordFileType);
    record->EventsNum = 1;
    context->lstRecords.push_back(record.get());
    record.release();
    *nextStart = AddSecondsToTime(end, 1);
  }
  return 0;
}

RecordFileRecord* FlattenRecordFileList(const std::list<RecordFileRecord*>& list) {
  auto* records = new (std::nothrow) RecordFileRecord[list.size()]();
  RecordFileRecord* next = records;
  for (const RecordFileRecord* record : list)
    if (records && record) *next++ = *record;
  return records;
}

void PostRecordFileListResult(const RecordFileQueryContext* context, int errorFlag) {
  if (!context || !context->pWorker) return;
  std::unique_ptr<RecordFileQueryContext> result(new (std::nothrow) RecordFileQueryContext);
  std::unique_ptr<WorkerMessage> message(new (std::nothrow) WorkerMessage());
  if (!result || !message) return;
  result->stuCaller = context->stuCaller;
  if (!context->lstRecords.empty()) result->pRecords = FlattenRecordFileList(context->lstRecords);
  if (result->pRecords) result->nRecords = int32_t(context->lstRecords.size());
  result->nError = errorFlag || result->nRecords != int32_t(context->lstRecords.size());
  message->type = WorkerMessage::RecordFileList;
  message->pResult = result.get();

  RecordFileQueryWorker& worker = *context->pWorker;
  {
    std::lock_guard lock(worker.mutex);
    worker.messages.push_back(message.get());
    message.release();
    result.release();
  }
  worker.event.SetEvent();
}

}  // namespace Quorin
