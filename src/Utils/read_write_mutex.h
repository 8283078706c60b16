#pragma once
#include <condition_variable>
#include <mutex>

namespace Quorin::ZQTools {

// Lets one writer or any number of readers enter. Readers needn't wait for writers that are still waiting themselves.
// The thread that leaves needn't be the one that entered. A thread that has entered for reading may enter for reading
// again, and must leave as often. In all other cases, a thread that enters again before it leaves waits until another
// thread leaves in its place.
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
