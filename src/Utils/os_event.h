#pragma once
#include <condition_variable>
#include <cstdint>
#include <mutex>

namespace Quorin {

// Lets threads wait for one another. Each SetEvent releases one wait, also a later one; with manual reset it releases
// all until ResetEvent. Before CreateEvent and after CloseEvent everything fails.
class COSEvent {
 public:
  static constexpr uint32_t Forever = 0xffffffff;

  COSEvent() = default;
  COSEvent(const COSEvent&) = delete;
  COSEvent& operator=(const COSEvent&) = delete;
  virtual ~COSEvent() = default;

  int32_t CreateEvent(bool manualReset, bool signalled);  // 0
  bool SetEvent();
  bool ResetEvent();
  int32_t WaitForEvent(uint32_t milliseconds);  // 0, or -1 when the time is over
  void CloseEvent();

 private:
  std::mutex mutex_;
  std::condition_variable changed_;
  bool created_ = false, manualReset_ = false;
  uint32_t signals_ = 0;
};

}  // namespace Quorin
