#include "TPLayer/multiplexer.h"

#include <fcntl.h>
#include <unistd.h>

#include <algorithm>
#include <cerrno>
#include <new>

#include "Utils/log.h"

namespace Quorin::DEV_IVIR {

ThreadRole& CurrentThreadRole() {
  static thread_local ThreadRole role = ThreadRole::Other;
  return role;
}

WakeupPipe::WakeupPipe() {
  if (pipe2(ends_, O_NONBLOCK | O_CLOEXEC)) ends_[0] = ends_[1] = -1;
}
WakeupPipe::~WakeupPipe() {
  if (!IsOpen()) return;
  close(ends_[0]);
  close(ends_[1]);
}
void WakeupPipe::Notify() {
  if (!IsOpen()) return;
  // Ignore a failure: when the pipe is full, the thread wakes up anyway.
  [[maybe_unused]] const ssize_t written = write(ends_[1], "0", 1);
}
void WakeupPipe::Drain() {
  char bytes[1024];
  while (read(ends_[0], bytes, sizeof bytes) == ssize_t(sizeof bytes)) {}
}

int32_t TPPollMultiplexer::Run() {
  if (!wakeup_.IsOpen()) return -1;
  {
    const std::lock_guard lock(mutex_);
    thread_ = std::this_thread::get_id();
  }
  CurrentThreadRole() = ThreadRole::Multiplexer;
  for (bool changed = true; !stopped_;) {
    if (changed && !FillEntries()) {
      LOG(LogInfo, "poll list renew failure !");
      poll(nullptr, 0, 100);  // memory is short: wait before the next attempt
      continue;
    }
    changed = false;
    const int ready = poll(entries_.get(), count_, -1);
    if (ready < 1) {
      if (errno != EINTR) LOG(LogInfo, "poll return %d (0:timeout -1:error)! max =%u errno=%d\n", ready, count_, errno);
      continue;
    }
    if (entries_[0].revents) {
      wakeup_.Drain();
      changed = true;
    }
    CallDrivers();
  }
  CurrentThreadRole() = ThreadRole::Other;
  return 0;
}

bool TPPollMultiplexer::FillEntries() {
  const std::lock_guard lock(mutex_);
  const uint32_t needed = uint32_t(drivers_.size()) + 1;
  if (needed > capacity_) {
    const uint32_t capacity = std::max(needed, 4096u);
    entries_.reset();
    entries_.reset(new (std::nothrow) pollfd[capacity]);
    capacity_ = entries_ ? capacity : 0;
    if (!entries_) return false;
  }
  entries_[0] = wakeup_.Entry();
  count_ = 1;
  for (const Registration& each : drivers_) each.driver->FillPollEntry(entries_.get(), &count_);
  return true;
}

void TPPollMultiplexer::CallDrivers() {
  void* unused[2][16] = {};
  std::unique_lock lock(mutex_);
  for (next_ = 0; next_ < drivers_.size();) {
    IIODriver* const driver = running_ = drivers_[next_++].driver;
    lock.unlock();
    driver->HandleEvents(unused[0], unused[1]);
    lock.lock();
    running_ = nullptr;
    callEnded_.notify_all();
  }
}

void TPPollMultiplexer::Stop() {
  stopped_ = true;
  wakeup_.Notify();
}

int32_t TPPollMultiplexer::Add(int32_t sock, IIODriver* driver) try {
  if (stopped_ || !wakeup_.IsOpen()) return -1;
  {
    const std::lock_guard lock(mutex_);
    drivers_.push_back({sock, driver});
  }
  wakeup_.Notify();
  return 0;
} catch (const std::bad_alloc&) { return -1; }

int32_t TPPollMultiplexer::Remove(int32_t sock, IIODriver* driver) {
  {
    const std::lock_guard lock(mutex_);
    for (size_t i = drivers_.size(); i-- > 0;)
      if (drivers_[i].sock == sock && drivers_[i].driver == driver) {
        drivers_.erase(drivers_.begin() + ptrdiff_t(i));
        if (i < next_) --next_;  // the drivers after it have moved forward by one
      }
  }
  wakeup_.Notify();
  if (CurrentThreadRole() == ThreadRole::Other) AwaitEnd(driver);
  return 0;
}

void TPPollMultiplexer::AwaitEnd(IIODriver* driver) {
  std::unique_lock lock(mutex_);
  if (thread_ != std::this_thread::get_id()) callEnded_.wait(lock, [&] { return running_ != driver; });
}

int32_t TPPollMultiplexer::Update(int32_t, int32_t) {
  wakeup_.Notify();
  return 0;
}

int32_t TPPollMultiplexer::GetCount() {
  const std::lock_guard lock(mutex_);
  return wakeup_.IsOpen() ? int32_t(drivers_.size()) : -1;
}

}  // namespace Quorin::DEV_IVIR
