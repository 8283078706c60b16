// Waiting for a single socket, without taking longer than allowed.
#pragma once
#include <chrono>
#include <cstdint>

namespace Quorin::DEV_IVIR {

class Deadline {
 public:
  explicit Deadline(int32_t milliseconds) : forever_(milliseconds < 0), end_(Now() + Milliseconds(milliseconds)) {}
  int Left() const;  // in milliseconds; -1 forever

 private:
  using Milliseconds = std::chrono::milliseconds;
  static std::chrono::steady_clock::time_point Now() { return std::chrono::steady_clock::now(); }

  const bool forever_;
  const std::chrono::steady_clock::time_point end_;
};

short WaitFor(int fd, short events, const Deadline& deadline);  // what came of them; 0 when the time is over

}  // namespace Quorin::DEV_IVIR
