#include "Utils/locked_counter.h"

#include <sys/times.h>

namespace Quorin {

// Counts from 1 up to and including last, then from 1 again.
static uint32_t Next(std::atomic<uint32_t>& counter, uint32_t last) {
  uint32_t before = counter, next;
  do { next = before < last ? before + 1 : 1; } while (!counter.compare_exchange_weak(before, next));
  return next;
}

uint32_t NextSequenceNumber() {
  static std::atomic<uint32_t> counter;
  return Next(counter, 0x7ffff0);
}
uint32_t NextNonZeroId() {
  static std::atomic<uint32_t> counter;
  return Next(counter, 0xfffffffe);
}

uint32_t GetTickCountMs() {
  tms unused;
  return uint32_t(times(&unused)) * 10;  // a tick of times() has 10 ms on Linux
}

}  // namespace Quorin
