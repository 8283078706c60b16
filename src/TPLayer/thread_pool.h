#pragma once
#include <memory>
#include <mutex>
#include <vector>

#include "TPLayer/multiplexer.h"
#include "Utils/os_thread.h"

namespace Quorin::DEV_IVIR {

// A pool of threads that serve sockets. Close the sockets before you stop their pool: a stopped pool doesn't serve
// them.
class TPPollThreadPool {
 public:
  TPPollThreadPool() = default;
  TPPollThreadPool(const TPPollThreadPool&) = delete;
  ~TPPollThreadPool() { Stop(); }

  // Starts `count` threads, or one for each processor when `count` is below 1. Also makes the process ignore the signal
  // SIGPIPE. Returns 0, or -1 on failure. When the pool is running already, it changes nothing and returns 0.
  int32_t Start(int32_t count);
  // Ends the threads, and waits until the calls of listeners on these threads have ended. If a listener calls Stop,
  // neither this call nor a later one waits for the thread of that listener.
  void Stop();
  // Returns the multiplexer with the fewest sockets, or null when the pool isn't running.
  std::shared_ptr<TPMultiplexer> PickMultiplexer();

 private:
  struct PollThread {
    std::shared_ptr<TPPollMultiplexer> multiplexer = std::make_shared<TPPollMultiplexer>();
    COSThread thread;
  };
  using Threads = std::vector<std::unique_ptr<PollThread>>;
  static void Stop(Threads threads);

  std::mutex mutex_;
  Threads threads_;
};

}  // namespace Quorin::DEV_IVIR
