// The thread that hands log records to a callback.
#pragma once
#include <deque>
#include <memory>
#include <mutex>
#include <string>

#include "Utils/log_open.h"
#include "Utils/os_event.h"
#include "Utils/os_thread.h"

namespace Quorin {

struct LogQueueItem {
  int32_t sequence;
  std::string text;
};

class LogWriter {
 public:
  static std::shared_ptr<LogWriter> Start(LogCallback callback, void* user);  // null when there is no thread
  void Stop();                      // waits for the thread to end, unless that is the caller
  bool Enqueue(LogQueueItem item);  // false when a hundred are waiting

 private:
  static void* LogWriterThreadEntry(void* writer);
  void WriterLoop();
  bool Dequeue(LogQueueItem& item);

  LogCallback callback_;
  void* user_;
  COSThread thread_;
  COSEvent changed_;
  std::mutex mutex_;
  std::deque<LogQueueItem> queue_;
  bool stopped_ = false;
};

}  // namespace Quorin
