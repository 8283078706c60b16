// Waits for the events of many sockets on one thread.
#pragma once
#include <atomic>
#include <condition_variable>
#include <memory>
#include <mutex>
#include <thread>
#include <vector>

#include "TPLayer/driver.h"

namespace Quorin::DEV_IVIR {

class TPMultiplexer {
 public:
  virtual ~TPMultiplexer() = default;

  virtual int32_t Run() = 0;  // until Stop, then 0; -1 when it can't begin
  virtual void Stop() = 0;

  virtual int32_t Add(int32_t sock, IIODriver* driver) = 0;  // 0; -1 when it has stopped, or without memory
  // The driver is not called any more for this socket. A call that is running ends first, unless a driver calls this:
  // so two sockets that close each other don't wait forever.
  virtual int32_t Remove(int32_t sock, IIODriver* driver) = 0;
  virtual void AwaitEnd(IIODriver* driver) = 0;  // of a call that is running, unless it is this call that waits
  virtual int32_t Update(int32_t sock, int32_t events) = 0;  // the driver waits for other events
  virtual int32_t GetCount() = 0;                            // -1 when it can't run
};

// Interrupts a thread that waits in poll().
class WakeupPipe {
 public:
  WakeupPipe();
  WakeupPipe(const WakeupPipe&) = delete;
  ~WakeupPipe();

  bool IsOpen() const { return ends_[0] >= 0; }
  pollfd Entry() const { return {ends_[0], POLLIN, 0}; }
  void Notify();
  void Drain();

 private:
  int ends_[2] = {-1, -1};
};

// Who calls a listener on this thread, if anybody. One that closes sockets doesn't wait for calls on other threads.
enum class Caller { Nobody, Multiplexer, Sender };
Caller& ThisCaller();

class TPPollMultiplexer : public TPMultiplexer {
 public:
  int32_t Run() override;
  void Stop() override;
  int32_t Add(int32_t sock, IIODriver* driver) override;
  int32_t Remove(int32_t sock, IIODriver* driver) override;
  void AwaitEnd(IIODriver* driver) override;
  int32_t Update(int32_t sock, int32_t events) override;
  int32_t GetCount() override;

 private:
  struct Registration {
    int32_t sock;
    IIODriver* driver;
  };

  bool FillEntries();
  void Dispatch();

  std::atomic<bool> stopped_ = false;
  WakeupPipe wakeup_;
  std::unique_ptr<pollfd[]> entries_;  // the first one is the pipe's
  uint32_t capacity_ = 0, count_ = 0;

  std::mutex mutex_;  // for what follows; no driver handles events under it
  std::condition_variable callEnded_;
  std::vector<Registration> drivers_;
  size_t next_ = 0;              // to be called
  IIODriver* called_ = nullptr;  // at the moment
  std::thread::id thread_;
};

}  // namespace Quorin::DEV_IVIR
