// Waits for a single socket until a deadline.
#pragma once
#include <chrono>
#include <cstdint>

namespace Quorin::DEV_IVIR {

class Deadline {
 public:
  // The deadline is this many milliseconds from now. With a negative number there is no deadline.
  explicit Deadline(int32_t milliseconds) : forever_(milliseconds < 0), end_(Now() + Milliseconds(milliseconds)) {}
  int Left() const;  // returns the remaining milliseconds, or -1 without a deadline, as poll() expects it

 private:
  using Milliseconds = std::chrono::milliseconds;
  static std::chrono::steady_clock::time_point Now() { return std::chrono::steady_clock::now(); }

  const bool forever_;
  const std::chrono::steady_clock::time_point end_;
};

// Waits until the deadline, or until fd has an error or one of the events, such as POLLIN. Returns the events that
// poll() has reported, also POLLERR and POLLHUP, or 0 if there were none.
short WaitFor(int fd, short events, const Deadline& deadline);

}  // namespace Quorin::DEV_IVIR
