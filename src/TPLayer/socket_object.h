#pragma once
#include <poll.h>

#include <atomic>
#include <cstdint>
#include <deque>
#include <memory>
#include <mutex>

#include "TPLayer/driver.h"
#include "TPLayer/thread_pool.h"
#include "TPLayer/tls_session.h"
#include "Utils/ip_address.h"

namespace Quorin::DEV_IVIR {

uint16_t NextLocalPort();    // for datagrams: 10000 to 19999
int32_t NextConnectionId();  // up to 29999, and again from 0
uint32_t GetTickMs();        // 0 until the owner of the sockets updates it
uint32_t UpdateTickMs();

// What all kinds of sockets have in common. One thread at a time opens a socket; any thread may use and close it.
class TPObject {
 public:
  explicit TPObject(TPPollThreadPool* pool) : m_nEngineId(pool), m_pPool(pool) {}
  TPObject(const TPObject&) = delete;
  TPObject& operator=(const TPObject&) = delete;
  virtual ~TPObject() = default;

  // For the sockets that are opened from then on; 0 leaves them as the system makes them. Type 1 is the buffer for
  // sending, 2 the one for receiving. 0; -1 for another type, -2 above 1 MB.
  int32_t SetBufferSize(int32_t type, int32_t size);
  int32_t GetBufferSize(int32_t type) const;
  int32_t SetMaxSendQueue(int32_t count);  // 1 to 65534

  int32_t SetUserValue1(int32_t value) { return m_nUserValue1 = value, 0; }  // for the owner
  int32_t SetUserValue2(int32_t value) { return m_nUserValue2 = value, 0; }

  int32_t GetLocalAddress(char* ip, int32_t length, int32_t* port);  // an address that stands there already stays
  int32_t SetPeerAddress(const char* ip, int32_t port);
  char* GetSockName(char* host, int32_t size) const;  // unchanged without a socket
  char* GetPeerName(char* host, int32_t size) const;

 protected:
  struct SendItem {
    int32_t sendId;
    std::unique_ptr<char[]> data;
    int32_t length, sent;
  };
  // An open socket and all that belongs to it. It is closed when nobody uses it any more, so that its number can't mean
  // another one meanwhile.
  struct Socket {
    explicit Socket(int fd) : fd(fd) {}
    ~Socket();

    const int fd;
    std::atomic<bool> closed = false;  // by its owner, who may be gone

    // Under the owner's mutex:
    bool opening = true, connected = false, lost = false, readsPending = false;
    short events = POLLIN;
    pollfd* entry = nullptr;  // in the list of its multiplexer
    std::deque<SendItem> sendQueue;
    Ref<TlsSession> tls;

    // For the thread that serves it:
    std::unique_ptr<char[]> buffer;
    int32_t size = 0, filled = 0;
  };
  using SocketRef = std::shared_ptr<Socket>;
  enum Type : int32_t { Tcp = 1, Udp };

  void SetLocalAddress(const char* ip, int32_t port);
  void SetTarget(const char* ip, int32_t port);
  int32_t ParseTargetAddress();
  int32_t CreateSocket(int32_t type);  // bound, but not connected. 0, or -1
  bool Adopt(int fd);                  // closes it when there is a socket already
  void ApplyBufferSizes(int fd) const;
  SocketRef GetSocket() const;
  bool IsOpen() const;  // which the log tells, for nothing can be opened then

  bool AllocateBuffer(Socket& socket, int32_t size);
  int32_t Register(const SocketRef& socket, IIODriver* driver);
  void Unregister(const SocketRef& socket, IIODriver* driver);
  SocketRef CloseSocket(IIODriver* driver);  // the driver is not called any more
  void AwaitEnd(IIODriver* driver);
  // Releases the lock, and tells the listener what this thread has sent, unless the id is -1.
  void TellSent(std::unique_lock<std::mutex>& lock, int32_t sendId);
  void Finish(IIODriver* driver);  // closes it for good, before it is destroyed

  void FillEntry(pollfd* entries, uint32_t* count);
  SocketRef TakeEvents(short& events);  // those that have come

  mutable std::mutex m_mutex;
  SocketRef m_socket;
  int32_t m_nconnId = 0;
  char m_szLocalIp[256] = "", m_szPeerIp[256] = "", m_szIP[256] = "", m_szPort[16] = "";
  uint16_t m_localPort = 0, m_nPeerPort = 0;  // in network order
  int32_t m_nFamily = AF_INET;
  IPAddress m_pAddress;  // the target's
  int32_t m_nRecvBufSize = 0x20000, m_nSendBufSize = 0x10000;
  void* const m_nEngineId;
  ITPListener* m_pListener = nullptr;
  TPPollThreadPool* const m_pPool;
  std::shared_ptr<TPMultiplexer> m_pMultiplexer;  // always the same one, until it stops
  std::atomic<int32_t> m_nUserValue1 = 0, m_nUserValue2 = 1;
  int32_t m_nAliveTimeout = 60, m_nMaxSendQueue = 10000;

 private:
  void AwaitTellers() const;

  bool finished_ = false;
  const std::shared_ptr<std::atomic<int32_t>> tellers_ = std::make_shared<std::atomic<int32_t>>(0);  // in TellSent
};

}  // namespace Quorin::DEV_IVIR
