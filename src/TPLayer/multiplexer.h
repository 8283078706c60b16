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

// Calls the drivers of its sockets on the thread that executes Run. The other functions may be called on any thread.
class TPMultiplexer {
 public:
  virtual ~TPMultiplexer() = default;

  virtual int32_t Run() = 0;  // returns 0 after Stop, or -1 when it can't start
  virtual void Stop() = 0;    // ends Run for good, but doesn't wait until Run has returned

  // Begins to call the driver for this socket. Returns 0, or -1 when the multiplexer has stopped or can't start, or
  // when memory is short.
  virtual int32_t Add(int32_t sock, IIODriver* driver) = 0;
  // Stops calling the driver for this socket. If the current thread's role is ThreadRole::Other, also waits until the
  // driver's running call has ended. Returns 0.
  virtual int32_t Remove(int32_t sock, IIODriver* driver) = 0;
  // Waits until the driver's running call has ended. On the multiplexer's own thread it returns at once.
  virtual void AwaitEnd(IIODriver* driver) = 0;
  // Makes the thread that executes Run call FillPollEntry of all drivers again. The arguments are unused. Returns 0.
  virtual int32_t Update(int32_t sock, int32_t events) = 0;
  // Returns the number of sockets, or -1 when Run can't start.
  virtual int32_t GetCount() = 0;
};

// Interrupts a thread that waits in poll().
class WakeupPipe {
 public:
  WakeupPipe();
  WakeupPipe(const WakeupPipe&) = delete;
  ~WakeupPipe();

  bool IsOpen() const { return ends_[0] >= 0; }
  pollfd Entry() const { return {ends_[0], POLLIN, 0}; }  // for the list that the thread passes to poll()
  void Notify();                                          // makes poll() return
  void Drain();                                           // lets poll() wait again

 private:
  int ends_[2] = {-1, -1};  // [0] to read from, [1] to write to
};

// Says whether the current thread may be inside a call of a listener. There, closing a socket doesn't wait for other
// listeners: otherwise two listeners that close each other's sockets could wait forever.
enum class ThreadRole {
  Other,        // runs no listener
  Multiplexer,  // polls sockets and calls their listeners
  Sender,       // runs an OnSendDone that Send or SendTo has called; TPObject::Register uses this role, too
};
ThreadRole& CurrentThreadRole();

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
  void CallDrivers();

  std::atomic<bool> stopped_ = false;
  WakeupPipe wakeup_;
  std::unique_ptr<pollfd[]> entries_;  // the first entry belongs to wakeup_
  uint32_t capacity_ = 0, count_ = 0;  // of entries_

  std::mutex mutex_;  // guards the members below
  std::condition_variable callEnded_;
  std::vector<Registration> drivers_;
  size_t next_ = 0;               // in CallDrivers, the index of the next driver
  IIODriver* running_ = nullptr;  // the driver whose HandleEvents is running, or null
  std::thread::id thread_;        // the thread that executes Run
};

}  // namespace Quorin::DEV_IVIR
