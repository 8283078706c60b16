#include "Utils/read_write_mutex.h"

namespace Quorin::ZQTools {

void CReadWriteMutex::EnterReading(bool) {
  std::unique_lock lock(mutex_);
  free_.wait(lock, [this] { return !writing_; });
  ++readers_;
}
void CReadWriteMutex::LeaveReading() {
  const std::lock_guard lock(mutex_);
  if (!--readers_) free_.notify_all();
}

void CReadWriteMutex::EnterWriting(bool) {
  std::unique_lock lock(mutex_);
  free_.wait(lock, [this] { return !writing_ && !readers_; });
  writing_ = true;
}
void CReadWriteMutex::LeaveWriting() {
  const std::lock_guard lock(mutex_);
  writing_ = false;
  free_.notify_all();
}

CReadWriteMutexLock::CReadWriteMutexLock(CReadWriteMutex& mutex, bool write, bool lockNow, bool)
    : mutex_(mutex), write_(write) {
  if (lockNow) Lock(write);
}
CReadWriteMutexLock::~CReadWriteMutexLock() { Unlock(); }

void CReadWriteMutexLock::Lock(bool write) {
  write_ = write;
  if (write) mutex_.EnterWriting();
  else mutex_.EnterReading();
  locked_ = true;
}
void CReadWriteMutexLock::Relock() { Lock(write_); }
void CReadWriteMutexLock::Unlock() {
  if (!locked_) return;
  if (write_) mutex_.LeaveWriting();
  else mutex_.LeaveReading();
  locked_ = false;
}

}  // namespace Quorin::ZQTools
