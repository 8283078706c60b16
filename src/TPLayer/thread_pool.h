#pragma once
#include <memory>
#include <mutex>
#include <vector>

#include "TPLayer/multiplexer.h"
#include "Utils/os_thread.h"

namespace Quorin::DEV_IVIR {

// The threads that serve sockets. Each socket keeps to one of them. Sockets are closed before their pool stops: after
// that nothing happens to them any more.
class TPPollThreadPool {
 public:
  TPPollThreadPool() = default;
  TPPollThreadPool(const TPPollThreadPool&) = delete;
  ~TPPollThreadPool() { Stop(); }

  int32_t Start(int32_t count);  // below 1: one for each processor. 0, also when it has started before; or -1
  void Stop();
  std::shared_ptr<TPMultiplexer> PickMultiplexer();  // the one with the fewest sockets; null when there is none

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
