#include "TPLayer/socket_wait.h"

#include <poll.h>

#include <algorithm>
#include <cerrno>

namespace Quorin::DEV_IVIR {

int Deadline::Left() const {
  return forever_ ? -1 : int(std::max<int64_t>(std::chrono::ceil<Milliseconds>(end_ - Now()).count(), 0));
}

short WaitFor(int fd, short events, const Deadline& deadline) {
  pollfd entry = {fd, events, 0};
  int ready;
  do ready = poll(&entry, 1, deadline.Left());
  while (ready < 0 && errno == EINTR);
  return ready > 0 ? entry.revents : short(0);
}

}  // namespace Quorin::DEV_IVIR
