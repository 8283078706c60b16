#pragma once
#include <pthread.h>

#include <cstdint>

namespace Quorin {

inline pthread_t CurrentThread() { return pthread_self(); }
inline bool IsCurrentThread(pthread_t thread) { return thread == pthread_self(); }

// A thread that its owner may wait for. Once closed, it runs to its end on its own.
class COSThread {
 public:
  COSThread() = default;
  COSThread(const COSThread&) = delete;
  COSThread& operator=(const COSThread&) = delete;
  virtual ~COSThread() { CloseThread(); }

  int32_t CreateThread(int32_t, void* (*start)(void*), void* argument, int32_t, uint32_t*);  // 0, or -1
  int32_t WaitThread(uint32_t);  // 0 when it has ended, however long that takes; -1 without one and for itself
  void CloseThread();
  bool IsCurrent() const { return state_ == Running && IsCurrentThread(thread_); }
  bool TerminateThread(int32_t);  // asks it to end at its next point of cancellation

 private:
  enum { None, Running, Ended } state_ = None;
  pthread_t thread_;
};

}  // namespace Quorin
