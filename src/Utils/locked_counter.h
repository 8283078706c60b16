// Numbers that threads share.
#pragma once
#include <atomic>
#include <cstdint>

namespace Quorin {

class LockedCounter {
 public:
  void Init() { Set(0); }
  uint32_t Add(int32_t delta) { return count_ += uint32_t(delta); }  // each of these gives the new count
  uint32_t Subtract(int32_t delta) { return count_ -= uint32_t(delta); }
  uint32_t Increment() { return ++count_; }
  uint32_t Decrement() { return --count_; }
  void Set(uint32_t value) { count_ = value; }

 private:
  std::atomic<uint32_t> count_ = 0;
};

uint32_t NextSequenceNumber();  // 1 to 0x7ffff0, and again from 1
uint32_t NextNonZeroId();       // 1 to 0xfffffffe, and again from 1

uint32_t GetTickCountMs();  // since some time in the past; begins again after 49 days

}  // namespace Quorin
