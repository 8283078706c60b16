// What all sockets have in common. TPObject::Socket describes the life of a socket, from Connect to Close.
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

uint16_t NextLocalPort();    // returns ports from 10000 to 19999, for datagrams
int32_t NextConnectionId();  // returns numbers up to 29999, then begins again at 0

// The clock of TPTCPClient::CheckAliveTimeout, in milliseconds. It stands still between calls of UpdateTickMs, so the
// caller must call that regularly. Both functions return the time of the clock; it is 0 before the first update.
uint32_t GetTickMs();
uint32_t UpdateTickMs();

// The base class of all sockets. Only one thread at a time may open a socket or change its settings. Any thread may
// send on the socket and close it.
class TPObject {
 public:
  explicit TPObject(TPPollThreadPool* pool) : m_nEngineId(pool), m_pPool(pool) {}
  TPObject(const TPObject&) = delete;
  TPObject& operator=(const TPObject&) = delete;
  virtual ~TPObject() = default;

  // Sets the buffer size to request from the system, for sockets that this object opens or accepts afterwards. Type 1
  // is the buffer for sending, 2 for receiving. The size may be up to 1 MiB; with 0, the system chooses the size.
  // Returns 0, or a negative number when an argument is invalid.
  int32_t SetBufferSize(int32_t type, int32_t size);
  int32_t GetBufferSize(int32_t type) const;  // returns -1 if type is neither 1 nor 2
  // Limits the queue of TPTCPClient::Send: while it has more than `count` elements, Send accepts only urgent data,
  // which has sendId -1. Returns 0, or -1 when count isn't 1 to 65534.
  int32_t SetMaxSendQueue(int32_t count);

  // Two values for derived classes. TPTCPClient may reset them when a connection is attached or closed. Both functions
  // return 0.
  int32_t SetUserValue1(int32_t value) {
    m_nUserValue1 = value;
    return 0;
  }
  int32_t SetUserValue2(int32_t value) {
    m_nUserValue2 = value;
    return 0;
  }

  // Copies to ip the local address that the caller has set, and stores the local port in port. For an address that
  // the system has chosen, see GetSockName. ip must hold an empty string: any other string stays unchanged. length is
  // the size of ip. port may be null. Returns 0, or -1 when ip is null. Don't call the function while another thread
  // opens the socket.
  int32_t GetLocalAddress(char* ip, int32_t length, int32_t* port);
  // Sets the address to which TPUDPClient::Send sends, or only the port if ip is null. Returns 0.
  int32_t SetPeerAddress(const char* ip, int32_t port);
  // Writes the socket's local IP address into host, without an interface ("%eth0"), and returns host. Without a socket,
  // host stays unchanged.
  char* GetSockName(char* host, int32_t size) const;
  // Writes the IP address at the other end of a TCP connection into host, without an interface, and returns host. On
  // failure, host stays unchanged.
  char* GetPeerName(char* host, int32_t size) const;

 protected:
  struct SendItem {
    int32_t sendId;
    std::unique_ptr<char[]> data;
    int32_t length, sent;  // sent: how many bytes the system has taken
  };

  // An open file descriptor and its state. The life of a TCP connection:
  // 1. Connect or Attach creates the Socket. `opening` is set: Connect may have to wait until the device answers.
  // 2. When the connection exists, `connected` is set, and Send accepts data. Then `opening` is cleared, and a thread
  //    of the pool begins to serve the socket: it receives data and calls the listener.
  // 3. StartTls performs a TLS handshake, if the caller wants one. During the handshake, `opening` is set, `connected`
  //    is cleared, and no thread of the pool serves the socket. Afterwards, the flags are the same as after step 2. If
  //    the handshake has failed, TPTCPClient::needsTls_ is still set, and Send refuses data: see EnableTls.
  // 4. If the connection ends before the caller closes it, or if an incomplete message fills `buffer`, `lost` is set,
  //    `connected` is cleared, and the listener's OnDisconnect is called. The TPObject still keeps the Socket.
  // 5. Close sets `closed`, and the TPObject lets go of the Socket. ThreadRole decides whether Close waits for calls of
  //    the listener that are still running.
  //
  // A UDP socket goes through the steps 1, 2 and 5, but is never `connected`. The socket of a TPTCPServer goes through
  // the steps 1 and 5.
  //
  // Whoever sends or receives with a Socket holds a SocketRef; when the last of these is gone, the descriptor is
  // closed. So the system can't give the same descriptor to a new socket while a thread still sends or receives with
  // this one.
  struct Socket {
    explicit Socket(int fd) : fd(fd) {}
    ~Socket();

    const int fd;
    std::atomic<bool> closed = false;  // the TPObject has let go of this socket, and may have been deleted since

    // Guarded by TPObject::m_mutex:
    bool opening = true;        // a thread may be waiting for the connection or for a TLS handshake
    bool connected = false;     // if false, TPTCPClient::Send refuses data
    bool lost = false;          // the connection has ended or its buffer was full; not set when the caller closes it
    bool readsPending = false;  // TLS holds received data that poll() doesn't report
    short events = POLLIN;      // the events to wait for
    pollfd* entry = nullptr;    // the socket's entry in the multiplexer's list, or null
    std::deque<SendItem> sendQueue;
    Ref<TlsSession> tls;  // null without TLS; changes only while no other thread serves the socket

    // For the thread that serves the socket. Other threads use these members only while no thread serves it:
    std::unique_ptr<char[]> buffer;
    int32_t size = 0;    // of buffer
    int32_t filled = 0;  // how many bytes of buffer hold data for the next call of OnData
  };
  using SocketRef = std::shared_ptr<Socket>;
  enum Type : int32_t { Tcp = 1, Udp };

  void SetLocalAddress(const char* ip, int32_t port);  // takes the port in host byte order
  // Sets the address to connect or send to; for a server, its own address. Takes the port in host byte order.
  void SetTarget(const char* ip, int32_t port);
  int32_t ParseTargetAddress();  // resolves the target into m_pAddress; returns 0, or -1 on failure

  // Creates a socket for the addresses from SetTarget and SetLocalAddress, but doesn't connect it. A UDP socket without
  // a local port gets a free port from 10000 to 19999. Returns 0, or -1 on failure.
  int32_t CreateSocket(Type type);
  // Makes fd the object's socket. Closes fd and returns false when the object already has a socket, after Finish, or
  // when memory is short.
  bool Adopt(int fd);
  void ApplyBufferSizes(int fd) const;
  SocketRef GetSocket() const;  // returns null when the object has no socket
  bool LogIfOpen() const;       // returns whether the object has a socket, and logs an error when it has

  bool AllocateBuffer(Socket& socket, int32_t size);  // returns false when size is below 1 or memory is short
  // Lets a thread of the pool serve the socket. That thread calls the listener, which may delete this object before
  // Register returns. Returns 0, or -1 on failure.
  int32_t Register(const SocketRef& socket, IIODriver* driver);
  // Makes the pool's thread stop serving the socket, which stays open. Outside of a listener, the function also waits
  // until the driver's running call has ended.
  void Unregister(const SocketRef& socket, IIODriver* driver);
  // Lets go of the socket and returns it, or null if the object has no socket. Outside of a listener, the function
  // waits until the listener's running calls for this socket have ended; afterwards the listener gets no more calls for
  // it. Inside a listener the function doesn't wait: other threads may still call the listener afterwards.
  SocketRef CloseSocket(IIODriver* driver);
  // Waits until the driver's running call has ended. Returns at once when called from that call itself.
  void AwaitEnd(IIODriver* driver);
  // Unlocks `lock`. Then calls OnSendDone on this thread, unless sendId is -1 or there is no listener.
  void NotifySent(std::unique_lock<std::mutex>& lock, int32_t sendId);
  // Closes the socket for good, and waits until no other thread calls the listener for it. The destructor of each
  // derived class that is an IIODriver must call Finish first, while the members still exist.
  //
  // When Finish is called inside an OnSendDone, it may return while another thread is still inside another OnSendDone.
  void Finish(IIODriver* driver);

  void FillEntry(pollfd* entries, uint32_t* count);  // derived classes call it in IIODriver::FillPollEntry
  SocketRef TakeEvents(short& events);               // returns the socket, and the events that poll() reported for it

  mutable std::mutex m_mutex;
  SocketRef m_socket;  // null unless open
  int32_t m_nconnId = 0;
  char m_szLocalIp[256] = "", m_szPeerIp[256] = "";
  char m_szIP[256] = "", m_szPort[16] = "";   // the address and port from SetTarget
  uint16_t m_localPort = 0, m_nPeerPort = 0;  // in network byte order
  int32_t m_nFamily = AF_INET;
  IPAddress m_pAddress;  // the result of ParseTargetAddress; for a TPMulticastClient, the address of the group
  int32_t m_nRecvBufSize = 0x20000, m_nSendBufSize = 0x10000;
  void* const m_nEngineId;
  ITPListener* m_pListener = nullptr;
  TPPollThreadPool* const m_pPool;
  std::shared_ptr<TPMultiplexer> m_pMultiplexer;  // serves the socket; null before the first Register
  std::atomic<int32_t> m_nUserValue1 = 0, m_nUserValue2 = 1;
  int32_t m_nAliveTimeout = 60;  // seconds
  int32_t m_nMaxSendQueue = 10000;

 private:
  void AwaitNotifications() const;

  bool finished_ = false;
  // How many calls of OnSendDone are running in NotifySent. The counter is shared, since OnSendDone may delete this
  // object while NotifySent still needs the counter.
  const std::shared_ptr<std::atomic<int32_t>> notifying_ = std::make_shared<std::atomic<int32_t>>(0);
};

}  // namespace Quorin::DEV_IVIR
