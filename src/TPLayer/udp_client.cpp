#include "TPLayer/udp_client.h"

#include <net/if.h>
#include <netdb.h>
#include <netinet/in.h>
#include <unistd.h>

#include <algorithm>
#include <cerrno>
#include <cstring>

#include "TPLayer/address_texts.h"
#include "Utils/copy.h"
#include "Utils/log.h"

namespace Quorin::DEV_IVIR {

TPUDPClient::TPUDPClient(TPPollThreadPool* pool, uint32_t recvBufLen, ITPListener* listener)
    : TPObject(pool), recvBufLen_(std::min<uint32_t>(recvBufLen, INT32_MAX)) {
  m_pListener = listener;
}
int32_t TPUDPClient::Close() {
  CloseSocket(this);
  return 0;
}

int32_t TPUDPClient::Open(const char* remoteIp, int32_t remotePort) {
  return Create(remoteIp, remotePort) ? -1 : StartReceiving();
}
int32_t TPUDPClient::OpenWithLocal(const char* localIp, int32_t localPort, const char* remoteIp, int32_t remotePort) {
  SetLocalAddress(localIp, std::max(localPort, 0));
  return Open(remoteIp, remotePort);
}

int32_t TPUDPClient::Create(const char* remoteIp, int32_t remotePort) {
  if (LogIfOpen()) return -1;
  SetTarget(remoteIp, remotePort);
  return CreateSocket(Udp);
}
int32_t TPUDPClient::StartReceiving() {
  const SocketRef socket = GetSocket();
  if (!socket) return -1;
  {
    const std::lock_guard lock(m_mutex);
    // Replace a host name by its IP address: otherwise it would be resolved again for each datagram.
    if (*m_szPeerIp)
      getnameinfo(m_pAddress.sockAddr(), socklen_t(m_pAddress.sockAddrLen()), m_szPeerIp, sizeof m_szPeerIp, nullptr, 0,
                  NI_NUMERICHOST);
  }
  if (!AllocateBuffer(*socket, int32_t(recvBufLen_))) {
    LOG(LogError, "New memory failed, len:%u", recvBufLen_);
  } else if (!Register(socket, this)) {
    return 0;
  } else if (!socket->closed) {
    LOG(LogError, "add socket Error:%s,%d,%p", m_szPeerIp, ntohs(m_nPeerPort), static_cast<void*>(this));
  }
  if (!socket->closed) CloseSocket(this);
  return -1;
}

bool TPUDPClient::CreateOnInterface(int family, uint16_t port) {
  if (GetSocket()) {
    LOG(LogError, "Create udp socket failed, local is not null");
    return false;
  }
  const int fd = socket(family, SOCK_DGRAM | SOCK_NONBLOCK | SOCK_CLOEXEC, IPPROTO_UDP);
  if (fd < 0) {
    LOG(LogError, "Create udp socket failed");
    return false;
  }
  const int on = 1;
  if (const int result = setsockopt(fd, SOL_SOCKET, SO_REUSEADDR, &on, sizeof on))
    LOG(LogError, "set socket SO_REUSEADDR failed, Local socket:%d, return %d, errno = %d", fd, result, errno);
  if (*m_szLocalIp) {
    char name[IFNAMSIZ] = "eth0";
    if (family == AF_INET6) GetEthNameIPv6(m_szLocalIp, name, sizeof name);
    else GetEthName(m_szLocalIp, name, sizeof name);
    LOG(LogInfo, "getEhtName:%s,localIP:%s", name, m_szLocalIp);
    if (const int result = setsockopt(fd, SOL_SOCKET, SO_BINDTODEVICE, name, socklen_t(std::strlen(name))))
      LOG(LogError, "set socket SO_BINDTODEVICE failed, Local socket:%d, return %d, errno = %d", fd, result, errno);
  }
  IPAddress any;
  IPAddress::tryParse(family == AF_INET6 ? "::" : "", port, &any);
  if (bind(fd, any.sockAddr(), socklen_t(any.sockAddrLen()))) {
    LOG(LogError, "Bind socket failed. Local socket:%d", fd);
    close(fd);
    return false;
  }
  ApplyBufferSizes(fd);
  return Adopt(fd);
}

int32_t TPUDPClient::Send(int32_t sendId, const char* data, int32_t length) {
  char ip[sizeof m_szPeerIp];
  std::unique_lock lock(m_mutex);
  SafeStrCopy(m_szPeerIp, ip, sizeof ip);
  const uint16_t port = m_nPeerPort;
  lock.unlock();
  return SendTo(sendId, data, length, ip, port);
}
int32_t TPUDPClient::SendTo(int32_t sendId, const char* data, int32_t length, const char* ip, uint16_t port) {
  if (!GetSocket() || length < 0 || (length && !data)) return -1;
  IPAddress to;
  if (!IPAddress::tryParse(ip, port, &to)) {
    LOG(LogError, "IPAddress::tryParse failed, remoteIp: %s", ip);
    return -1;
  }
  std::unique_lock lock(m_mutex);
  const SocketRef socket = m_socket;
  if (!socket) return -1;
  const ssize_t sent = sendto(socket->fd, data, size_t(length), 0, to.sockAddr(), socklen_t(to.sockAddrLen()));
  if (sent != length) {
    LOG(LogError, "udp sendto %s:%d, totalLen:%d, sendLen:%d, error:%d:%s", ip, port, length, int(sent), errno,
        std::strerror(errno));
    return -1;
  }
  NotifySent(lock, sendId);
  return 0;
}

int32_t TPUDPClient::HandleEvents(void*, void*) {
  short events;
  const SocketRef socket = TakeEvents(events);
  return events ? Receive(socket) : 0;
}

int32_t TPUDPClient::Receive(const SocketRef& socket) {
  // When the listener has left the buffer full, empty the buffer: otherwise no more datagrams could be received.
  if (socket->filled == socket->size) socket->filled = 0;
  sockaddr_storage from = {};
  socklen_t length = sizeof from;
  char* const to = socket->buffer.get() + socket->filled;
  const ssize_t count =
      recvfrom(socket->fd, to, size_t(socket->size - socket->filled), 0, reinterpret_cast<sockaddr*>(&from), &length);
  if (count <= 0) return 0;
  {
    const std::lock_guard lock(m_mutex);
    if (socket->closed) return 0;
    uint16_t port;
    if (!*m_szPeerIp && FormatAddress(from, m_szPeerIp, sizeof m_szPeerIp, &port)) m_nPeerPort = htons(port);
  }
  if (!m_pListener) return 1;
  const int32_t filled = socket->filled + int32_t(count);
  const int32_t incomplete = m_pListener->OnData(m_nEngineId, socket->fd, socket->buffer.get(), filled);
  socket->filled = std::clamp(incomplete, 0, filled);
  return 1;
}

}  // namespace Quorin::DEV_IVIR
