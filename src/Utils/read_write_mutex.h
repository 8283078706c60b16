// This header is for applications: the library itself doesn't use it.
#pragma once
#include <condition_variable>
#include <mutex>

namespace Quorin::ZQTools {

// Lets one writer or any number of readers enter. Waiting writers don't keep readers out.
//
// A thread may enter for reading several times, and must then leave as often. A thread that has entered for writing
// must leave before it enters again, and a reader must leave before it enters for writing: otherwise the thread waits
// for itself. The thread that leaves needn't be the one that entered.
class CReadWriteMutex {
 public:
  CReadWriteMutex() = default;
  CReadWriteMutex(const CReadWriteMutex&) = delete;
  virtual ~CReadWriteMutex() = default;

  virtual void LeaveReading();
  // EnterReading and EnterWriting ignore `wait`: they wait until the thread may enter.
  virtual void EnterReading(bool wait = true);
  virtual void EnterWriting(bool wait = true);
  virtual void LeaveWriting();

 private:
  std::mutex mutex_;
  std::condition_variable free_;
  int readers_ = 0;
  bool writing_ = false;
};

// The constructor enters the mutex if lockNow is set. The destructor leaves the mutex if the object is still in it.
// Call Lock and Relock only while the object isn't in the mutex.
class CReadWriteMutexLock {
 public:
  CReadWriteMutexLock(CReadWriteMutex& mutex, bool write, bool lockNow = true, bool wait = true);
  CReadWriteMutexLock(const CReadWriteMutexLock&) = delete;
  virtual ~CReadWriteMutexLock();

  virtual void Lock(bool write);
  virtual void Relock();
  virtual void Unlock();

 private:
  CReadWriteMutex& mutex_;
  bool write_, locked_ = false;
};

}  // namespace Quorin::ZQTools
