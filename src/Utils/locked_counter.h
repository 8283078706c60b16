// Counters that several threads may use at the same time, and a clock in milliseconds.
#pragma once
#include <atomic>
#include <cstdint>

namespace Quorin {

class LockedCounter {
 public:
  void Init() { Set(0); }
  // Add, Subtract, Increment and Decrement return the new value.
  uint32_t Add(int32_t delta) { return count_ += uint32_t(delta); }
  uint32_t Subtract(int32_t delta) { return count_ -= uint32_t(delta); }
  uint32_t Increment() { return ++count_; }
  uint32_t Decrement() { return --count_; }
  void Set(uint32_t value) { count_ = value; }

 private:
  std::atomic<uint32_t> count_ = 0;
};

uint32_t NextSequenceNumber();  // 1 to 0x7ffff0, then 1 again
uint32_t NextNonZeroId();       // 1 to 0xfffffffe, then 1 again

uint32_t GetTickCountMs();  // milliseconds since some moment in the past; wraps around every 49 days

}  // namespace Quorin
