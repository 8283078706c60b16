/*
 * Runs a listening TCP socket on one thread and passes each new connection to OnAccept. Listen
 * opens the socket and starts the thread with an Acceptor; ListenSocket then polls the socket
 * together with a wakeup pipe. StopListening closes the socket, notifies the pipe and joins the
 * thread. mutex_ guards acceptor_ and isn't held during the join, because OnAccept may need it.
 */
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
  const std::lock_guard lock(mutex_);
  if (LogIfOpen()) return -1;
  std::unique_ptr<Acceptor> acceptor(new Acceptor{this});
  SetLocalAddress(localIp, localPort);
  SetTarget(localIp, localPort);
  if (CreateSocket(Tcp)) return -1;
  acceptor->socket = GetSocket();
  if (!acceptor->stop->IsOpen() || listen(acceptor->socket->fd, SOMAXCONN) ||
      acceptor->thread.CreateThread(0, ListenThreadFunc, acceptor.get(), 0, nullptr)) {
    // The condition creates the thread last, so no thread uses the socket when it is closed here.
    CloseSocket(nullptr);
    return -1;
  }
  acceptor_ = std::move(acceptor);
  return 1;
}

void TPTCPServer::StopListening() {
  std::unique_lock lock(mutex_);
  CloseSocket(nullptr);
  // If OnAccept has called this function, don't wait: the thread ends when OnAccept returns.
  if (!acceptor_ || acceptor_->thread.IsCurrent()) return;
  // Taking the acceptor out under the lock means that a second caller finds null and returns, so
  // the thread is joined once.
  const auto acceptor = std::move(acceptor_);
  lock.unlock();
  acceptor->stop->Notify();
  acceptor->thread.WaitThread(0);
}

void* TPTCPServer::ListenThreadFunc(void* acceptor) {
  const auto& [server, socket, stop, thread] = *static_cast<const Acceptor*>(acceptor);
  server->ListenSocket(socket, stop);
  return nullptr;
}

int32_t TPTCPServer::ListenSocket(SocketRef socket, std::shared_ptr<WakeupPipe> stop) {
  // `closed` is set when OnAccept has stopped or deleted the server.
  while (!socket->closed) {
    pollfd entries[] = {stop->Entry(), {socket->fd, POLLIN, 0}};
    if (poll(entries, 2, -1) < 0 && errno != EINTR) {
      LOG(LogError, "ListenSocket: poll error, error is %s", std::strerror(errno));
      return -1;
    }
    // The pipe is checked first: when both entries are ready, the thread ends without accepting
    // the waiting connection.
    if (entries[0].revents) return 1;
    if (!entries[1].revents) continue;
    sockaddr_storage peer = {};
    socklen_t length = sizeof peer;
    const int fd = accept4(socket->fd, reinterpret_cast<sockaddr*>(&peer), &length, SOCK_NONBLOCK | SOCK_CLOEXEC);
    // A client may give up between poll and accept4. The errors for this, and EINTR, just lead to
    // the next poll.
    if (fd >= 0) {
      Accept(fd, peer);
    } else if (!socket->closed && errno != EAGAIN && errno != EINTR && errno != ECONNABORTED) {
      LOG(LogError, "ListenSocket: accept error, error is %s", std::strerror(errno));
      // If too many files are open, poll() would report the connection again at once. So wait before the next attempt.
      WaitFor(entries[0].fd, POLLIN, Deadline(100));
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
