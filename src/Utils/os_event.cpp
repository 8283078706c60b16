#include "Utils/os_event.h"

#include <chrono>

namespace Quorin {

int32_t COSEvent::CreateEvent(bool manualReset, bool signalled) {
  const std::lock_guard lock(mutex_);
  created_ = true;
  manualReset_ = manualReset;
  signals_ = signalled;
  return 0;
}

bool COSEvent::SetEvent() {
  const std::lock_guard lock(mutex_);
  if (!created_) return false;
  ++signals_;
  if (manualReset_) changed_.notify_all();
  else changed_.notify_one();
  return true;
}

bool COSEvent::ResetEvent() {
  const std::lock_guard lock(mutex_);
  signals_ = 0;
  return created_;
}

int32_t COSEvent::WaitForEvent(uint32_t milliseconds) {
  std::unique_lock lock(mutex_);
  const auto isOver = [this] { return !created_ || signals_; };
  if (milliseconds == Forever) changed_.wait(lock, isOver);
  else changed_.wait_for(lock, std::chrono::milliseconds(milliseconds), isOver);
  if (!created_ || !signals_) return -1;
  if (!manualReset_) --signals_;
  return 0;
}

void COSEvent::CloseEvent() {
  const std::lock_guard lock(mutex_);
  created_ = false;
  signals_ = 0;
  changed_.notify_all();
}

}  // namespace Quorin
