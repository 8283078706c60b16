#pragma once
#include <mutex>

namespace Quorin {

// Locks a mutex in its constructor and unlocks it in its destructor, unless Unlock did so before.
class CScopedLock {
 public:
  explicit CScopedLock(std::recursive_mutex& mutex) : lock_(mutex) {}
  void Unlock() {
    if (lock_) lock_.unlock();
  }

 private:
  std::unique_lock<std::recursive_mutex> lock_;
};

}  // namespace Quorin
