// Collects the recordings of a period from several replies, and passes them to the thread that waits for them.
#pragma once
#include <list>
#include <mutex>

#include "Mapping/types.h"
#include "Utils/os_event.h"
#include "zqprotocolstack/search/record_files.h"

namespace Quorin {

struct RecordFileQueryContext;

struct WorkerMessage {
  enum : int32_t { RecordFileList = 5 };
  int32_t type;
  RecordFileQueryContext* pResult;
};
struct RecordFileQueryWorker {  // the thread that receives a message must delete the message and its pResult
  std::recursive_mutex mutex;
  std::list<WorkerMessage*> messages;
  COSEvent event;  // set for each message
};

struct RecordFileQueryContext {
  RecordFileQueryContext() = default;
  RecordFileQueryContext(const RecordFileQueryContext&) = delete;
  ~RecordFileQueryContext();

  RecordFileQueryWorker* pWorker = nullptr;
  DateTime stuWindowStart = {}, stuWindowEnd = {};  // the period
  // Whether CollectRecordFilesFromReply cuts the times of the files to the period. If it does, and the device sends its
  // times in UTC, the period must be in UTC, too.
  Bool bCutToWindow = {};
  std::list<RecordFileRecord*> lstRecords;  // deleted by the destructor

  struct {  // the caller's own data, which PostRecordFileListResult sends along with the records
    uint64_t values[3];
    uint32_t words[3];
  } stuCaller = {};

  // Only PostRecordFileListResult sets these members, in the new context that it sends to the worker.
  int32_t nError = 0;
  RecordFileRecord* pRecords = nullptr;
  int32_t nRecords = 0;
};

// Adds files from a reply to a search of kind 0x50004 (search.h), but none that FilterRecordFile rejects. Returns 0 on
// failure. Otherwise returns 1, and sets *lastPage to 1 if nCount and nFound of the reply's MediaFindResult are both
// below 32.
int CollectRecordFilesFromReply(const char* text, int length, RecordFileQueryContext* context, char* lastPage);

// Adds recordings from a reply that isn't JSON: `entries` is an array of RecordFileEntry with a size of `length` bytes.
// Leaves out recordings outside of the period. Sets *nextStart to the start of the next query, unless nothing was
// added, and *lastPage to 1 if the reply is empty. Returns 0, or 1 on failure.
int CollectRecordFilesFromBuffer(const void* entries, int length, RecordFileQueryContext* context, DateTime* nextStart,
                                 char* lastPage);

// Copies the records to a new array, which the caller must delete[]. Returns null if there isn't enough memory.
RecordFileRecord* FlattenRecordFileList(const std::list<RecordFileRecord*>& list);

// Sends a copy of the records to the worker of the context, if it has one. nError of the result is 1 if errorFlag isn't
// 0, or if the records couldn't be copied.
void PostRecordFileListResult(const RecordFileQueryContext* context, int errorFlag);

}  // namespace Quorin
