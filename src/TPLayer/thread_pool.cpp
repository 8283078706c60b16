#include "TPLayer/thread_pool.h"

#include <unistd.h>

#include <algorithm>
#include <csignal>
#include <utility>

namespace Quorin::DEV_IVIR {

int32_t TPPollThreadPool::Start(int32_t count) {
  const std::lock_guard lock(mutex_);
  if (!threads_.empty()) return 0;
  // Ignore SIGPIPE: otherwise the process may end when OpenSSL writes to a connection that the device has closed.
  std::signal(SIGPIPE, SIG_IGN);
  if (count < 1) count = std::max(int32_t(sysconf(_SC_NPROCESSORS_ONLN)), 1);

  const auto run = [](void* thread) -> void* {
    const auto multiplexer = static_cast<PollThread*>(thread)->multiplexer;
    multiplexer->Run();
    return nullptr;
  };
  Threads threads(static_cast<size_t>(count));
  // Allocate all elements before the first thread runs, since an allocation may throw.
  for (auto& each : threads) each = std::make_unique<PollThread>();
  for (const auto& thread : threads)
    if (thread->multiplexer->GetCount() < 0 || thread->thread.CreateThread(0, run, thread.get(), 0, nullptr)) {
      Stop(std::move(threads));
      return -1;
    }
  threads_ = std::move(threads);
  return 0;
}

void TPPollThreadPool::Stop() {
  std::unique_lock lock(mutex_);
  Threads threads = std::exchange(threads_, {});
  lock.unlock();  // the threads may still run a listener that calls PickMultiplexer
  Stop(std::move(threads));
}
void TPPollThreadPool::Stop(Threads threads) {
  for (const auto& each : threads) each->multiplexer->Stop();
  for (const auto& each : threads) each->thread.WaitThread(0);
}

std::shared_ptr<TPMultiplexer> TPPollThreadPool::PickMultiplexer() {
  const std::lock_guard lock(mutex_);
  std::shared_ptr<TPMultiplexer> best;
  int32_t fewest = 0;
  for (const auto& each : threads_)
    if (const int32_t count = each->multiplexer->GetCount(); !best || count < fewest) {
      best = each->multiplexer;
      fewest = count;
    }
  return best;
}

}  // namespace Quorin::DEV_IVIR
