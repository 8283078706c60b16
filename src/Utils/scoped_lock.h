#pragma once
#include <mutex>

namespace Quorin {

// Holds a mutex to its own end, or until Unlock.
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
