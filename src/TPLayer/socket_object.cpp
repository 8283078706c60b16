#include "TPLayer/socket_object.h"

#include <netinet/in.h>
#include <unistd.h>

#include <cerrno>
#include <cstdio>
#include <cstdlib>
#include <cstring>
#include <new>
#include <utility>

#include "TPLayer/address_texts.h"
#include "Utils/copy.h"
#include "Utils/locked_counter.h"
#include "Utils/log.h"

namespace Quorin::DEV_IVIR {

// Counts up to limit, then begins again at first. From the second round on, first + 1 is left out.
static int32_t Next(std::mutex& mutex, int32_t& last, int32_t first, int32_t limit) {
  const std::lock_guard lock(mutex);
  if (++last <= limit) return last;
  last = first + 1;
  return first;
}
int32_t NextConnectionId() {
  static std::mutex mutex;
  static int32_t last = 0;
  return Next(mutex, last, 0, 29999);
}
uint16_t NextLocalPort() {
  static std::mutex mutex;
  static int32_t last = 9999;
  return uint16_t(Next(mutex, last, 10000, 19999));
}

static std::atomic<uint32_t> tick;
uint32_t GetTickMs() { return tick; }
uint32_t UpdateTickMs() { return tick = GetTickCountMs(); }

TPObject::Socket::~Socket() {
  if (tls) tls->Shutdown();
  close(fd);
}

int32_t TPObject::SetBufferSize(int32_t type, int32_t size) {
  if (size < 0 || size > 0x100000) {
    LOG(LogError, "Invalid socket syze");
    return -2;
  }
  if (type != 1 && type != 2) {
    LOG(LogError, "Invalid tp type:%d", type);
    return -1;
  }
  (type == 1 ? m_nSendBufSize : m_nRecvBufSize) = size;
  return 0;
}
int32_t TPObject::GetBufferSize(int32_t type) const {
  if (type == 1) return m_nSendBufSize;
  return type == 2 ? m_nRecvBufSize : -1;
}
int32_t TPObject::SetMaxSendQueue(int32_t count) {
  if (count < 1 || count > 0xfffe) return -1;
  m_nMaxSendQueue = count;
  return 0;
}

using GetName = int (*)(int, sockaddr*, socklen_t*);
static sockaddr_storage NameOf(int fd, GetName getName) {
  sockaddr_storage address = {};
  socklen_t length = sizeof address;
  if (getName(fd, reinterpret_cast<sockaddr*>(&address), &length)) address.ss_family = AF_UNSPEC;
  return address;
}
static char* FormatName(int fd, GetName getName, char* host, int32_t size) {
  char text[128];
  if (FormatAddress(NameOf(fd, getName), text, sizeof text, nullptr)) {
    StripScopeId(text, sizeof text);
    SafeStrCopy(text, host, size);
  }
  return host;
}
char* TPObject::GetSockName(char* host, int32_t size) const {
  const SocketRef socket = GetSocket();
  return socket ? FormatName(socket->fd, getsockname, host, size) : host;
}
char* TPObject::GetPeerName(char* host, int32_t size) const {
  const SocketRef socket = GetSocket();
  return socket ? FormatName(socket->fd, getpeername, host, size) : host;
}

int32_t TPObject::GetLocalAddress(char* ip, int32_t length, int32_t* port) {
  if (!ip) return -1;
  if (length > 0 && !*ip) SafeStrCopy(m_szLocalIp, ip, length);
  if (!port) return 0;
  *port = ntohs(m_localPort);
  const SocketRef socket = GetSocket();
  char host[128];
  uint16_t bound = 0;
  if (socket && FormatAddress(NameOf(socket->fd, getsockname), host, sizeof host, &bound)) *port = bound;
  return 0;
}
int32_t TPObject::SetPeerAddress(const char* ip, int32_t port) {
  const std::lock_guard lock(m_mutex);
  SafeStrCopy(ip, m_szPeerIp, sizeof m_szPeerIp);
  m_nPeerPort = htons(uint16_t(port));
  return 0;
}
void TPObject::SetLocalAddress(const char* ip, int32_t port) {
  SafeStrCopy(ip, m_szLocalIp, sizeof m_szLocalIp);
  m_localPort = htons(uint16_t(port));
}
void TPObject::SetTarget(const char* ip, int32_t port) {
  if (!ip) ip = "";
  SetPeerAddress(ip, port);
  SafeStrCopy(ip, m_szIP, sizeof m_szIP);
  std::snprintf(m_szPort, sizeof m_szPort, "%d", port);
}

int32_t TPObject::ParseTargetAddress() {
  if (!IPAddress::tryParse(m_szIP, htons(uint16_t(std::atoi(m_szPort))), &m_pAddress)) {
    LOG(LogError, "IPAddress::tryParse failed, m_szIP: %s", m_szIP);
    return -1;
  }
  m_nFamily = m_pAddress.family();
  return 0;
}

void TPObject::ApplyBufferSizes(int fd) const {
  const std::pair<int, int32_t> sizes[] = {{SO_RCVBUF, m_nRecvBufSize}, {SO_SNDBUF, m_nSendBufSize}};
  for (const auto& [option, size] : sizes)
    if (const int result = size ? setsockopt(fd, SOL_SOCKET, option, &size, sizeof size) : 0)
      LOG(LogError, "set socket %s failed, Local socket:%d, return %d, errno = %d",
          option == SO_RCVBUF ? "SO_RCVBUF" : "SO_SNDBUF", fd, result, errno);
}

int32_t TPObject::CreateSocket(Type type) {
  if (GetSocket() || ParseTargetAddress()) return -1;
  const bool choosesPort = type == Udp && !m_localPort;
  const bool binds = choosesPort || m_localPort || *m_szLocalIp;
  IPAddress local;
  if (binds) {
    // The local address and the target must be of one family. When only one of them is given, it decides the family.
    const char* const any = m_nFamily == AF_INET6 ? "::" : "";
    if (!IPAddress::tryParse(*m_szLocalIp ? m_szLocalIp : any, m_localPort, &local)) {
      if (choosesPort) LOG(LogError, "Local IP Parse failed, local ip:%s, local port:%d", m_szLocalIp, 0);
      else LOG(LogError, "IPAddress::tryParse failed, m_szLocalIp: %s", m_szLocalIp);
      return -1;
    }
    if (!*m_szIP) m_nFamily = local.family();
  }

  const int kind = type == Tcp ? SOCK_STREAM : SOCK_DGRAM, protocol = type == Tcp ? IPPROTO_TCP : IPPROTO_UDP;
  const int fd = socket(m_nFamily, kind | SOCK_NONBLOCK | SOCK_CLOEXEC, protocol);
  if (fd < 0) {
    LOG(LogError, "connect failed: %s", std::strerror(errno));
    return -1;
  }
  // With SO_REUSEADDR, other sockets could use the same port. So don't set it for a port that is chosen here.
  const int on = 1;
  if (!choosesPort) setsockopt(fd, SOL_SOCKET, SO_REUSEADDR, &on, sizeof on);
  // Make close() drop unsent data and reset the connection.
  const linger reset = {1, 0};
  setsockopt(fd, SOL_SOCKET, SO_LINGER, &reset, sizeof reset);

  // A link-local IPv6 address can't be bound without its interface ("%eth0"). The caller may pass such an address,
  // since GetSockName cuts the interface off. In that case, bind to all addresses.
  const auto bindTo = [fd, length = socklen_t(local.sockAddrLen())](IPAddress& address) {
    return !bind(fd, address.sockAddr(), length) || (errno == EINVAL && !bind(fd, address.anySockAddr(), length));
  };
  bool done = !binds;
  if (choosesPort) {
    for (int attempts = 10000; attempts-- > 0 && !done;) {
      local.sockAddrWithPort(htons(NextLocalPort()));
      done = bindTo(local);
    }
  } else if (binds) {
    LOG(LogInfo, "create socket localip:%s, localport:%d", m_szLocalIp, ntohs(m_localPort));
    done = bindTo(local);
    if (done) LOG(LogInfo, "bind success localip:%s, localport:%d", m_szLocalIp, ntohs(m_localPort));
    else LOG(LogError, "Err bind socket, err:%s", std::strerror(errno));
  }
  if (!done) {
    close(fd);
    return -1;
  }
  ApplyBufferSizes(fd);
  return Adopt(fd) ? 0 : -1;
}

bool TPObject::Adopt(int fd) try {
  const auto socket = std::make_shared<Socket>(fd);  // closes fd when the function returns false
  const std::lock_guard lock(m_mutex);
  if (m_socket || finished_) return false;
  m_socket = socket;
  return true;
} catch (const std::bad_alloc&) {
  close(fd);
  return false;
}
TPObject::SocketRef TPObject::GetSocket() const {
  const std::lock_guard lock(m_mutex);
  return m_socket;
}
bool TPObject::LogIfOpen() const {
  if (!GetSocket()) return false;
  LOG(LogError, "the socket is open already: close it first");
  return true;
}

bool TPObject::AllocateBuffer(Socket& socket, int32_t size) {
  socket.buffer.reset(size > 0 ? new (std::nothrow) char[size_t(size)] : nullptr);
  socket.size = socket.buffer ? size : 0;
  return socket.size;
}

int32_t TPObject::Register(const SocketRef& socket, IIODriver* driver) {
  std::unique_lock lock(m_mutex);
  if (socket->closed) return -1;
  socket->opening = false;
  auto multiplexer = m_pMultiplexer;
  lock.unlock();
  if (!multiplexer || multiplexer->Add(socket->fd, driver)) {
    multiplexer = m_pPool ? m_pPool->PickMultiplexer() : nullptr;
    if (!multiplexer) return -1;
    lock.lock();
    if (socket->closed) return -1;
    m_pMultiplexer = multiplexer;
    lock.unlock();
    if (multiplexer->Add(socket->fd, driver)) return -1;
  }
  // The listener may have deleted this object since Add: use only local variables.
  if (!socket->closed) return 0;

  // Another thread has closed the socket. If it called Remove before this thread called Add, the driver is still
  // registered, so call Remove again. With ThreadRole::Sender, Remove doesn't wait for the listener, which may be
  // waiting for this thread.
  const ThreadRole role = std::exchange(CurrentThreadRole(), ThreadRole::Sender);
  multiplexer->Remove(socket->fd, driver);
  CurrentThreadRole() = role;
  return 0;
}

void TPObject::Unregister(const SocketRef& socket, IIODriver* driver) {
  std::unique_lock lock(m_mutex);
  socket->entry = nullptr;
  const auto multiplexer = m_pMultiplexer;
  lock.unlock();
  if (multiplexer) multiplexer->Remove(socket->fd, driver);
}

TPObject::SocketRef TPObject::CloseSocket(IIODriver* driver) {
  std::unique_lock lock(m_mutex);
  const SocketRef socket = std::exchange(m_socket, nullptr);
  const auto multiplexer = m_pMultiplexer;
  if (socket) {
    socket->closed = true;
    socket->entry = nullptr;
    if (socket->opening) shutdown(socket->fd, SHUT_RDWR);  // wakes a thread that waits in Connect or StartTls
  }
  lock.unlock();
  if (multiplexer) multiplexer->Remove(socket ? socket->fd : -1, driver);
  if (CurrentThreadRole() == ThreadRole::Other) AwaitNotifications();
  return socket;
}
void TPObject::AwaitEnd(IIODriver* driver) {
  if (m_pMultiplexer) m_pMultiplexer->AwaitEnd(driver);
}
void TPObject::Finish(IIODriver* driver) {
  {
    const std::lock_guard lock(m_mutex);
    finished_ = true;
  }
  CloseSocket(driver);
  AwaitEnd(driver);
  if (CurrentThreadRole() != ThreadRole::Sender) AwaitNotifications();
}

void TPObject::NotifySent(std::unique_lock<std::mutex>& lock, int32_t sendId) {
  if (sendId == -1 || !m_pListener) return lock.unlock();
  // The listener may delete this object. So copy the members first, and use only the copies afterwards.
  ITPListener& listener = *m_pListener;
  void* const engineId = m_nEngineId;
  const int32_t connId = m_nconnId;
  const auto notifying = notifying_;
  ++*notifying;
  lock.unlock();
  const ThreadRole role = std::exchange(CurrentThreadRole(), ThreadRole::Sender);
  listener.OnSendDone(engineId, connId, sendId, 0, 0);
  CurrentThreadRole() = role;
  --*notifying;
  notifying->notify_all();
}
void TPObject::AwaitNotifications() const {
  while (const int32_t count = *notifying_) notifying_->wait(count);
}

void TPObject::FillEntry(pollfd* entries, uint32_t* count) {
  const std::lock_guard lock(m_mutex);
  if (!m_socket) return;
  m_socket->entry = m_socket->events ? &entries[*count] : nullptr;
  if (m_socket->events) entries[(*count)++] = {m_socket->fd, m_socket->events, 0};
}
TPObject::SocketRef TPObject::TakeEvents(short& events) {
  const std::lock_guard lock(m_mutex);
  events = 0;
  if (m_socket && m_socket->entry) std::swap(events, m_socket->entry->revents);
  return m_socket;
}

}  // namespace Quorin::DEV_IVIR
