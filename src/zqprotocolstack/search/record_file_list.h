// Gathers the recordings of a span of time, page by page, and hands them to the thread that waits for them.
#pragma once
#include <list>
#include <mutex>

#include "Mapping/types.h"
#include "Utils/os_event.h"
#include "Utils/record_files.h"

namespace Quorin {

struct RecordFileQueryContext;

struct WorkerMessage {
  enum : int32_t { RecordFileList = 5 };
  int32_t type;
  RecordFileQueryContext* pResult;
};
struct RecordFileQueryWorker {  // who takes a message owns it, and its result
  std::recursive_mutex mutex;
  std::list<WorkerMessage*> messages;
  COSEvent event;  // set for each message
};

struct RecordFileQueryContext {
  RecordFileQueryContext() = default;
  RecordFileQueryContext(const RecordFileQueryContext&) = delete;
  ~RecordFileQueryContext();

  RecordFileQueryWorker* pWorker = nullptr;
  DateTime stuWindowStart = {}, stuWindowEnd = {};  // in UTC, if files with times in UTC are to be cut
  Bool bCutToWindow = {};                           // the files are told as far as they lie in the window
  std::list<RecordFileRecord*> lstRecords;          // owned

  struct {  // the caller's, for the result
    uint64_t values[3];
    uint32_t words[3];
  } stuCaller = {};

  int32_t nError = 0;  // these are only in a result
  RecordFileRecord* pRecords = nullptr;
  int32_t nRecords = 0;
};

// From a page of a search for files: 1, or 0 when it is none.
int CollectRecordFilesFromReply(const char* text, int length, RecordFileQueryContext* context, char* lastPage);
// From a page of the older query, which is a row of RecordFileEntry: 0, or 1 when memory runs out. The next query may
// begin at nextStart.
int CollectRecordFilesFromBuffer(const void* entries, int length, RecordFileQueryContext* context, DateTime* nextStart,
                                 char* lastPage);

RecordFileRecord* FlattenRecordFileList(const std::list<RecordFileRecord*>& list);  // for delete[]
void PostRecordFileListResult(const RecordFileQueryContext* context, int errorFlag);

}  // namespace Quorin
