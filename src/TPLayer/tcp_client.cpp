#include "TPLayer/tcp_client.h"

#include <fcntl.h>
#include <netinet/in.h>
#include <netinet/tcp.h>

#include <algorithm>
#include <cerrno>
#include <cstring>
#include <new>
#include <utility>

#include "Utils/log.h"

namespace Quorin::DEV_IVIR {

constexpr int32_t FirstBufferSize = 1024, LargestBufferSize = 51200;

TPTCPClient::TPTCPClient(TPPollThreadPool* pool, int32_t maxRecvBufLen, ITPListener* listener)
    : TPObject(pool), m_nMaxRecvBufLen(maxRecvBufLen) {
  m_pListener = listener;
}

int32_t TPTCPClient::Close() {
  CloseSocket(this);
  m_nUserValue1 = 0;
  return 0;
}
int32_t TPTCPClient::CloseGracefully() {
  m_nUserValue1 = 0;
  const SocketRef socket = CloseSocket(this);
  if (!socket) return 0;
  const linger inBackground = {};
  setsockopt(socket->fd, SOL_SOCKET, SO_LINGER, &inBackground, sizeof inBackground);
  if (socket->tls) socket->tls->Shutdown();
  shutdown(socket->fd, SHUT_WR);
  // Closing a socket with unread data resets the connection: the device could lose the data that is still on its way.
  // So read until the device closes its end, too, but not for long.
  const Deadline deadline(100);
  char unused[1024];
  while (deadline.Left() && WaitFor(socket->fd, POLLIN, deadline) && recv(socket->fd, unused, sizeof unused, 0) > 0) {}
  return 0;
}
int32_t TPTCPClient::Disconnect() {
  Close();
  ClearOpensslData();
  return 0;
}

int32_t TPTCPClient::Connect(const char* remoteIp, int32_t remotePort, int32_t timeoutMs) {
  if (LogIfOpen()) return -1;
  const Deadline deadline(timeoutMs);
  SetTarget(remoteIp, remotePort);
  if (CreateSocket(Tcp)) {
    LOG(LogError, "Failed to create connection");
    return -1;
  }
  std::unique_lock lock(m_mutex);
  const SocketRef socket = m_socket;
  if (!socket) return -1;
  int error = connect(socket->fd, m_pAddress.sockAddr(), socklen_t(m_pAddress.sockAddrLen())) ? errno : 0;
  lock.unlock();

  if (error == EINPROGRESS) {
    socklen_t length = sizeof error;
    if (!WaitFor(socket->fd, POLLOUT, deadline)) error = ETIMEDOUT;
    else if (getsockopt(socket->fd, SOL_SOCKET, SO_ERROR, &error, &length)) error = errno;
  }
  if (error) {
    LOG(LogError, "connect() failed: %s", std::strerror(error));
    return Fail(socket);
  }
  char host[128] = "";
  int32_t port = 0;
  LOG(LogInfo, "Connect Client Ip : %s ", GetSockName(host, sizeof host));
  GetLocalAddress(host, sizeof host, &port);
  LOG(LogInfo, "Connect Client Port : %d", port);
  return StartReceiving(socket);
}

int32_t TPTCPClient::ConnectFrom(const char* localIp, int32_t localPort, const char* remoteIp, int32_t remotePort,
                                 int32_t timeoutMs) {
  SetLocalAddress(localIp, localPort);
  return Connect(remoteIp, remotePort, timeoutMs);
}

int32_t TPTCPClient::Attach(int32_t sock, int32_t connId, const char* remoteIp, int32_t remotePort) {
  if (sock < 0) return -1;
  // Set the options before Adopt: afterwards another thread may close the socket.
  const int on = 1, flags = fcntl(sock, F_GETFL);
  fcntl(sock, F_SETFL, flags | O_NONBLOCK);
  if (const int result = setsockopt(sock, SOL_SOCKET, SO_REUSEADDR, &on, sizeof on))
    LOG(LogError, "set socket SO_REUSEADDR failed, Local socket:%d, return %d, errno = %d", sock, result, errno);
  if (!Adopt(sock)) return -1;
  SetTarget(remoteIp, remotePort);
  m_nUserValue1 = 0;
  m_nUserValue2 = 1;
  m_nconnId = connId;
  const SocketRef socket = GetSocket();
  return socket ? StartReceiving(socket) : -1;
}

int32_t TPTCPClient::Fail(const SocketRef& socket) {
  if (!socket->closed) CloseSocket(this);
  return -1;
}
int32_t TPTCPClient::StartReceiving(const SocketRef& socket) {
  if (!AllocateBuffer(*socket, FirstBufferSize)) {
    LOG(LogError, "Failed to create environment");
    return Fail(socket);
  }
  TouchRecvTime();
  {
    const std::lock_guard lock(m_mutex);
    socket->connected = true;
  }
  return Register(socket, this) ? Fail(socket) : 0;
}

void TPTCPClient::UpdateEvents() {
  if (m_pMultiplexer) m_pMultiplexer->Update(0, 0);
}

int32_t TPTCPClient::Write(Socket& socket, const char* data, int32_t length) {
  int32_t written = 0;
  while (written < length) {
    const char* const rest = data + written;
    const int32_t count = socket.tls ? socket.tls->Write(rest, length - written)
                                     : int32_t(send(socket.fd, rest, size_t(length - written), MSG_NOSIGNAL));
    if (count < 0 && (socket.tls || (errno != EAGAIN && errno != EINTR))) return -1;
    if (count <= 0) break;
    written += count;
  }
  return written;
}

int32_t TPTCPClient::Send(int32_t sendId, const char* data, int32_t length) {
  std::unique_lock lock(m_mutex);
  const SocketRef socket = m_socket;
  if (!socket || !socket->connected || (needsTls_ && m_bTlsEnabled)) return -2;
  if (length < 0 || (length && !data)) return -1;
  auto& queue = socket->sendQueue;
  int32_t sent = 0;
  if (queue.empty()) {
    // Ignore an error here: the polling thread meets it again and reports it.
    sent = std::max(Write(*socket, data, length), 0);
    if (sent == length) {
      NotifySent(lock, sendId);
      return 0;
    }
  } else if (sendId != -1 && queue.size() > size_t(m_nMaxSendQueue)) {
    return -3;
  }

  // Urgent data goes before other data, but after the first item, which may have been sent in part.
  auto place = queue.end();
  if (sendId == -1 && !queue.empty())
    place = std::find_if(queue.begin() + 1, queue.end(), [](const SendItem& each) { return each.sendId != -1; });
  try {
    SendItem item = {sendId, std::make_unique_for_overwrite<char[]>(size_t(length - sent)), length - sent, 0};
    std::copy(data + sent, data + length, item.data.get());
    queue.insert(place, std::move(item));
  } catch (const std::bad_alloc&) {
    // If Write has begun the message, the rest of it is lost, so end the connection. With TLS, Write may have begun it
    // even if it returned 0.
    if (sent || (socket->tls && queue.empty())) shutdown(socket->fd, SHUT_RDWR);
    return -1;
  }
  socket->events |= POLLOUT;
  UpdateEvents();
  return 0;
}

int32_t TPTCPClient::HandleEvents(void*, void*) {
  short events;
  const SocketRef socket = TakeEvents(events);
  if (!socket) return 0;
  bool canRead, canWrite;  // may also be true after an error or a hang-up: reading or writing then reports it
  {
    const std::lock_guard lock(m_mutex);
    canRead = socket->events & POLLIN && (events & ~POLLOUT || socket->readsPending);
    canWrite = socket->events & POLLOUT && events & ~POLLIN;
  }
  if (canRead) OnReadable(socket);
  if (canWrite && !socket->closed) OnWritable(socket);
  return 0;
}

int32_t TPTCPClient::Receive(Socket& socket) {
  char* const to = socket.buffer.get() + socket.filled;
  const int32_t space = socket.size - socket.filled;
  if (!space) {  // the listener waits for the rest of a message that is longer than the buffer
    errno = ENOBUFS;
    return -1;
  }
  const std::lock_guard lock(m_mutex);
  if (socket.closed) return 0;
  errno = 0;
  if (socket.tls) return socket.tls->Read(to, space);
  const ssize_t count = recv(socket.fd, to, size_t(space), 0);
  if (count > 0) return int32_t(count);
  const bool isEmpty = count < 0 && (errno == EAGAIN || errno == EINTR);
  return isEmpty ? 0 : -1;
}

void TPTCPClient::OnReadable(const SocketRef& socket) {
  for (bool more = true; more;) {
    const int32_t count = Receive(*socket);
    if (count < 0) return OnConnectionLost(socket, errno);
    if (!count) return;
    socket->filled += count;
    if (socket->filled == socket->size && socket->size <= FirstBufferSize) EnlargeBuffer(*socket);
    TouchRecvTime();
    const int32_t length = socket->filled;
    const TlsSession* const tls = socket->tls.get();
    int32_t incomplete = 0;  // the length of the data that the next call of OnData gets again
    if (m_pListener) incomplete = m_pListener->OnData(m_nEngineId, m_nconnId, socket->buffer.get(), length);
    if (socket->closed) return;  // the listener may have deleted this object

    const std::lock_guard lock(m_mutex);
    // If the listener has started TLS, drop the old data: a message can't continue after the handshake.
    socket->filled = socket->tls.get() == tls ? std::clamp(incomplete, 0, length) : 0;
    socket->readsPending = socket->tls && socket->tls->HasMore();
    more = socket->readsPending && socket->events & POLLIN;
  }
}

void TPTCPClient::EnlargeBuffer(Socket& socket) {
  const int32_t size = std::min(m_nMaxRecvBufLen, LargestBufferSize);
  if (size <= socket.size) {
    LOG(LogError, "Too small cash Len:%d", m_nMaxRecvBufLen);
    return;
  }
  std::unique_ptr<char[]> larger(new (std::nothrow) char[size_t(size)]);
  if (!larger) {
    LOG(LogError, "resize circle buffer error!");
    return;
  }
  std::copy_n(socket.buffer.get(), socket.filled, larger.get());
  socket.buffer = std::move(larger);
  socket.size = size;
}

void TPTCPClient::OnConnectionLost(const SocketRef& socket, int error) {
  std::unique_lock lock(m_mutex);
  if (socket->closed || socket->lost) return;
  if (socket->connected) LOG(LogError, "Receive failed, errno is :%d", error);
  socket->lost = true;
  socket->connected = false;
  socket->events = 0;
  UpdateEvents();
  lock.unlock();
  if (!m_pListener) return;
  LOG(LogError, "onDisconnect , m_nconnId is :%d  m_nEngineId is %d", m_nconnId,
      int(reinterpret_cast<intptr_t>(m_nEngineId)));
  m_pListener->OnDisconnect(m_nEngineId, m_nconnId);
}

void TPTCPClient::OnWritable(const SocketRef& socket) {
  std::unique_lock lock(m_mutex);
  auto& queue = socket->sendQueue;
  // `done` collects the sendIds for OnSendDone. When the array is full, other sockets of this thread have their turn
  // before the rest is sent.
  int32_t done[256], count = 0;
  bool failed = false;
  while (!queue.empty() && !failed && count < 256) {
    SendItem& item = queue.front();
    const int32_t written = Write(*socket, item.data.get() + item.sent, item.length - item.sent);
    failed = written < 0;
    if (!failed) item.sent += written;
    if (item.sent < item.length) break;
    if (item.sendId != -1) done[count++] = item.sendId;
    queue.pop_front();
  }
  const int error = errno;
  if (queue.empty()) {
    socket->events &= ~POLLOUT;
    UpdateEvents();
  }
  lock.unlock();
  for (int32_t i = 0; i < count && m_pListener; ++i) {
    m_pListener->OnSendDone(m_nEngineId, m_nconnId, done[i], 0, 0);
    if (socket->closed) return;  // the listener may have deleted this object
  }
  if (failed) OnConnectionLost(socket, error);
}

int32_t TPTCPClient::SetHeartbeat(const char* data, int32_t size, int32_t interval, int32_t timeoutSec) {
  m_nAliveTimeout = timeoutSec;
  m_nHeartbeatInterval = interval;
  if (!data || size <= 0) return -1;
  m_heartbeat.assign(data, size_t(size));
  return 0;
}

int32_t TPTCPClient::EnableReceive(bool enable) {
  const std::lock_guard lock(m_mutex);
  const SocketRef& socket = m_socket;
  if (!socket || socket->lost || !m_pMultiplexer) return -1;
  if (bool(socket->events & POLLIN) == enable) return 0;
  socket->events ^= POLLIN;
  LOG(LogTrace, "TPTCPClient::EnableReceive:%d m_nFdEvent:%d", enable, socket->events);
  UpdateEvents();
  return 0;
}
int32_t TPTCPClient::SetNoDelay(bool on) {
  const SocketRef socket = GetSocket();
  const int value = on;
  if (socket && !setsockopt(socket->fd, IPPROTO_TCP, TCP_NODELAY, &value, sizeof value)) return 0;
  LOG(LogError, "Set tcp no delay err");
  return -1;
}
int32_t TPTCPClient::SetConnected(bool connected) {
  const std::lock_guard lock(m_mutex);
  if (!m_socket || m_socket->lost) return -1;
  m_socket->connected = connected;
  return 0;
}
int32_t TPTCPClient::CheckAliveTimeout() {
  const uint32_t last = m_nLastRecvTick, elapsed = GetTickMs() - last;
  const std::lock_guard lock(m_mutex);
  if (!m_socket) return 1;
  if (last && elapsed > uint32_t(m_nAliveTimeout) * 1000) m_socket->connected = false;
  return !m_socket->connected;
}

int32_t TPTCPClient::StartTls(int32_t, const OpensslDataRef& previous) {
  const Ref<TlsSession> session(new TlsSession);
  std::unique_lock lock(m_mutex);
  const SocketRef socket = m_socket;
  if (socket && socket->tls) return 0;
  needsTls_ = true;
  if (!m_bTlsEnabled || !socket || !socket->connected || !socket->sendQueue.empty()) return 0;
  socket->connected = false;
  socket->opening = true;
  lock.unlock();
  // No other thread may read from the socket during the handshake. Inside a listener Unregister doesn't wait until the
  // pool's thread has finished, so AwaitEnd does.
  Unregister(socket, this);
  AwaitEnd(this);

  const TlsPeer peer = {m_szIP, certificates_.empty() ? nullptr : certificates_.c_str()};
  const bool secure = session->Start(socket->fd, peer, previous, Deadline(m_nTlsTimeout));

  lock.lock();
  if (socket->closed) return 0;
  if (secure) {
    socket->tls = m_openssl = session;
    socket->filled = 0;
    socket->readsPending = session->HasMore();
    needsTls_ = false;
  }
  socket->connected = true;
  lock.unlock();
  return Register(socket, this) == 0 && secure;
}
OpensslDataRef TPTCPClient::GetOpensslData() const {
  const std::lock_guard lock(m_mutex);
  return m_openssl.get();
}
void TPTCPClient::ClearOpensslData() {
  const std::lock_guard lock(m_mutex);
  if (!m_openssl) return;
  LOG(LogInfo, "Clear Openssl Data");
  m_openssl->Clear();
}
int32_t TPTCPClient::GetSslError(int32_t result) {
  const std::lock_guard lock(m_mutex);
  return m_openssl ? m_openssl->GetError(result) : -1;
}

}  // namespace Quorin::DEV_IVIR
