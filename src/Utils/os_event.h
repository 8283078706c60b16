#pragma once
#include <condition_variable>
#include <cstdint>
#include <mutex>

namespace Quorin {

// An event that threads can wait for. Each SetEvent lets one wait succeed, or any number of waits if manualReset is
// set. ResetEvent cancels all earlier calls of SetEvent. SetEvent, ResetEvent and WaitForEvent fail before CreateEvent
// and after CloseEvent.
class COSEvent {
 public:
  static constexpr uint32_t Forever = 0xffffffff;

  COSEvent() = default;
  COSEvent(const COSEvent&) = delete;
  COSEvent& operator=(const COSEvent&) = delete;
  virtual ~COSEvent() = default;

  int32_t CreateEvent(bool manualReset, bool signalled);  // returns 0
  bool SetEvent();
  bool ResetEvent();
  int32_t WaitForEvent(uint32_t milliseconds);  // returns 0, or -1 when the time is over or the event is closed
  void CloseEvent();

 private:
  std::mutex mutex_;
  std::condition_variable changed_;
  bool created_ = false, manualReset_ = false;
  uint32_t signals_ = 0;
};

}  // namespace Quorin
