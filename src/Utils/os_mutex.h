// Functions for pthread mutexes that belong to the caller, and a class that locks and unlocks them.
#pragma once
#include <pthread.h>

namespace Quorin {

inline void InitMutex(pthread_mutex_t* mutex) { pthread_mutex_init(mutex, nullptr); }
inline void InitRecursiveMutex(pthread_mutex_t* mutex) {
  pthread_mutexattr_t attributes;
  pthread_mutexattr_init(&attributes);
  pthread_mutexattr_settype(&attributes, PTHREAD_MUTEX_RECURSIVE);
  pthread_mutex_init(mutex, &attributes);
  pthread_mutexattr_destroy(&attributes);
}
inline void DestroyMutex(pthread_mutex_t* mutex) { pthread_mutex_destroy(mutex); }
inline void LockMutex(pthread_mutex_t* mutex) { pthread_mutex_lock(mutex); }
inline void LockMutexWait(pthread_mutex_t* mutex, bool) { pthread_mutex_lock(mutex); }  // ignores the second parameter
inline void UnlockMutex(pthread_mutex_t* mutex) { pthread_mutex_unlock(mutex); }

inline void CreateRecursiveMutex(pthread_mutex_t*& mutex) { InitRecursiveMutex(mutex = new pthread_mutex_t); }
inline void DestroyHeapMutex(pthread_mutex_t*& mutex) {
  if (mutex) DestroyMutex(mutex);
  delete mutex;
  mutex = nullptr;
}

// Locks a mutex until Unlock is called or the guard is destroyed. The mutex may be null, but the pointer must not
// change while the guard exists.
class MutexPointerGuard {
 public:
  explicit MutexPointerGuard(pthread_mutex_t*& mutex) : mutex_(mutex) { Relock(); }
  MutexPointerGuard(const MutexPointerGuard&) = delete;
  ~MutexPointerGuard() { Unlock(); }

  void Relock() {
    if (!locked_ && mutex_) LockMutex(mutex_);
    locked_ = true;
  }
  void Unlock() {
    if (locked_ && mutex_) UnlockMutex(mutex_);
    locked_ = false;
  }

 private:
  pthread_mutex_t*& mutex_;
  bool locked_ = false;
};

}  // namespace Quorin
