#include "Utils/os_thread.h"

namespace Quorin {

int32_t COSThread::CreateThread(int32_t, void* (*start)(void*), void* argument, int32_t, uint32_t*) {
  CloseThread();
  if (pthread_create(&thread_, nullptr, start, argument)) return -1;
  state_ = Running;
  return 0;
}

int32_t COSThread::WaitThread(uint32_t) {
  if (state_ == Running && !IsCurrent() && !pthread_join(thread_, nullptr)) state_ = Ended;
  return state_ == Ended ? 0 : -1;
}

void COSThread::CloseThread() {
  if (state_ == Running) pthread_detach(thread_);
  state_ = None;
}

bool COSThread::TerminateThread(int32_t) { return state_ == Running && !pthread_cancel(thread_); }

}  // namespace Quorin
