#include "Utils/log_writer.h"

namespace Quorin {

std::shared_ptr<LogWriter> LogWriter::Start(LogCallback callback, void* user) {
  const auto writer = std::make_shared<LogWriter>();
  writer->callback_ = callback;
  writer->user_ = user;
  writer->changed_.CreateEvent(false, false);
  // The thread gets a reference of its own, since it may run longer than the logger lives.
  auto ownReference = std::make_unique<std::shared_ptr<LogWriter>>(writer);
  if (writer->thread_.CreateThread(0, LogWriterThreadEntry, ownReference.get(), 0, nullptr)) return nullptr;
  ownReference.release();  // LogWriterThreadEntry deletes it
  return writer;
}

void LogWriter::Stop() {
  {
    const std::lock_guard lock(mutex_);
    stopped_ = true;
  }
  changed_.SetEvent();
  thread_.WaitThread(COSEvent::Forever);
}

bool LogWriter::Enqueue(LogQueueItem item) {
  {
    const std::lock_guard lock(mutex_);
    if (queue_.size() >= 100) return false;
    queue_.push_back(std::move(item));
  }
  return changed_.SetEvent();
}

bool LogWriter::Dequeue(LogQueueItem& item) {
  changed_.WaitForEvent(COSEvent::Forever);
  const std::lock_guard lock(mutex_);
  if (stopped_) return false;
  item = std::move(queue_.front());
  queue_.pop_front();
  return true;
}

void* LogWriter::LogWriterThreadEntry(void* writer) {
  const std::unique_ptr<std::shared_ptr<LogWriter>> ownReference(static_cast<std::shared_ptr<LogWriter>*>(writer));
  (*ownReference)->WriterLoop();
  return nullptr;
}
void LogWriter::WriterLoop() {
  for (LogQueueItem item; Dequeue(item);)
    if (callback_) callback_(item.sequence, item.text.c_str(), int32_t(item.text.size()), user_);
}

}  // namespace Quorin
