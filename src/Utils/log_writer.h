// The thread that passes log messages to a callback.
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
  static std::shared_ptr<LogWriter> Start(LogCallback callback, void* user);  // null when the thread can't be created
  void Stop();                      // waits for the end of the thread, unless that thread itself calls it
  bool Enqueue(LogQueueItem item);  // returns false, and drops the item, when 100 are waiting

 private:
  static void* LogWriterThreadEntry(void* writer);
  void WriterLoop();
  bool Dequeue(LogQueueItem& item);  // waits for an item; returns false after Stop

  LogCallback callback_;
  void* user_;
  COSThread thread_;
  COSEvent changed_;
  std::mutex mutex_;
  std::deque<LogQueueItem> queue_;
  bool stopped_ = false;
};

}  // namespace Quorin
