#pragma once
#include <condition_variable>
#include <mutex>

namespace Quorin::ZQTools {

// Lets in one writer or any number of readers, who go before waiting writers. Another thread may leave for the one that
// entered; who holds it must not enter again.
class CReadWriteMutex {
 public:
  CReadWriteMutex() = default;
  CReadWriteMutex(const CReadWriteMutex&) = delete;
  virtual ~CReadWriteMutex() = default;

  virtual void LeaveReading();
  virtual void EnterReading(bool wait = true);  // always waits, as EnterWriting does
  virtual void EnterWriting(bool wait = true);
  virtual void LeaveWriting();

 private:
  std::mutex mutex_;
  std::condition_variable free_;
  int readers_ = 0;
  bool writing_ = false;
};

// Holds one to its own end, or until Unlock.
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
