#pragma once
#include <pthread.h>

#include <cstdint>

namespace Quorin {

inline pthread_t CurrentThread() { return pthread_self(); }
inline bool IsCurrentThread(pthread_t thread) { return thread == pthread_self(); }

// Starts a thread and can wait for its end. CloseThread and the destructor don't stop the thread.
class COSThread {
 public:
  COSThread() = default;
  COSThread(const COSThread&) = delete;
  COSThread& operator=(const COSThread&) = delete;
  virtual ~COSThread() { CloseThread(); }

  // Returns 0, or -1 on failure. Ignores the unnamed parameters.
  int32_t CreateThread(int32_t, void* (*start)(void*), void* argument, int32_t, uint32_t*);
  // Waits until the thread has ended, however long that takes, and returns 0. Returns -1 at once if no thread was
  // started, after CloseThread, and when the thread itself calls it.
  int32_t WaitThread(uint32_t);
  void CloseThread();
  bool IsCurrent() const { return state_ == Running && IsCurrentThread(thread_); }
  bool TerminateThread(int32_t);  // cancels the thread as pthread_cancel does

 private:
  enum { None, Running, Ended } state_ = None;
  pthread_t thread_;
};

}  // namespace Quorin
