#include "TPLayer/tcp_server.h"

#include <netinet/in.h>
#include <netinet/tcp.h>
#include <unistd.h>

#include <cerrno>
#include <cstring>

#include "TPLayer/address_texts.h"
#include "Utils/log.h"

namespace Quorin::DEV_IVIR {

int32_t TPTCPServer::Listen(const char* localIp, int32_t localPort) {
  if (GetSocket()) return -1;
  SetLocalAddress(localIp, localPort);
  SetTarget(localIp, localPort);
  if (CreateSocket(Tcp)) return -1;
  const SocketRef socket = GetSocket();
  stop_ = std::make_shared<WakeupPipe>();
  if (socket && stop_->IsOpen() && !listen(socket->fd, 5) &&
      !thread_.CreateThread(0, ListenThreadFunc, this, 0, nullptr))
    return 1;
  CloseSocket(nullptr);
  return -1;
}

void TPTCPServer::StopListening() {
  if (!CloseSocket(nullptr)) return;
  stop_->Notify();
  thread_.WaitThread(0);
  thread_.CloseThread();
}

void* TPTCPServer::ListenThreadFunc(void* server) {
  static_cast<TPTCPServer*>(server)->ListenSocket();
  return nullptr;
}

int32_t TPTCPServer::ListenSocket() {
  const SocketRef socket = GetSocket();
  const auto stop = stop_;
  if (!socket) return -1;
  while (!socket->closed) {  // OnAccept may have deleted the server
    pollfd entries[] = {stop->Entry(), {socket->fd, POLLIN, 0}};
    if (poll(entries, 2, -1) < 0 && errno != EINTR) {
      LOG(LogError, "ListenSocket: poll error, error is %s", std::strerror(errno));
      return -1;
    }
    if (entries[0].revents) return 1;
    if (!entries[1].revents) continue;
    sockaddr_storage peer = {};
    socklen_t length = sizeof peer;
    const int fd = accept4(socket->fd, reinterpret_cast<sockaddr*>(&peer), &length, SOCK_NONBLOCK | SOCK_CLOEXEC);
    if (fd >= 0) {
      Accept(fd, peer);
    } else if (errno != EAGAIN && errno != EINTR && errno != ECONNABORTED) {
      LOG(LogError, "ListenSocket: accept error, error is %s", std::strerror(errno));
      WaitFor(entries[0].fd, POLLIN, Deadline(100));  // the connection stays there until there is room for it
    }
  }
  return 1;
}

void TPTCPServer::Accept(int fd, const sockaddr_storage& peer) {
  const int on = 1;
  setsockopt(fd, IPPROTO_TCP, TCP_NODELAY, &on, sizeof on);
  ApplyBufferSizes(fd);
  char host[64] = "";
  uint16_t port = 0;
  FormatAddress(peer, host, sizeof host, &port);
  StripScopeId(host, sizeof host);
  OnAccept(m_nEngineId, fd, NextConnectionId(), host, port);
}

int32_t TPTCPServer::OnAccept(void*, int32_t sock, int32_t, const char*, int32_t) { return close(sock); }

}  // namespace Quorin::DEV_IVIR
