// This header is for applications: the library itself doesn't use it.
#pragma once
#include <string>

#include "TPLayer/socket_object.h"

namespace Quorin::DEV_IVIR {

// A TCP connection. StartTls encrypts it. ITPListener says which threads call the listener, and TPObject::Socket what
// happens from Connect to Close.
//
// Close waits until the listener's running calls for this connection have ended; afterwards the listener gets no more
// calls for it. So the thread that calls Close must not hold a lock that the listener needs. Inside a listener, Close
// doesn't wait: other threads may still call the listener afterwards.
//
// A derived class must call Finish(this) in its destructor.
class TPTCPClient : public TPObject, public IIODriver {
 public:
  // The buffer for received data can grow to maxRecvBufLen bytes, which should be 1,024 to 51,200. For longer messages
  // see ITPListener::OnData. listener may be null.
  TPTCPClient(TPPollThreadPool* pool, int32_t maxRecvBufLen, ITPListener* listener);
  ~TPTCPClient() override { Finish(this); }

  // Closes the connection and returns 0. The device may lose data that it hasn't received yet. If another thread is
  // waiting for the device in Connect or StartTls, its call fails.
  virtual int32_t Close();
  // Closes the connection and returns 0. The system tries to deliver the data that it has taken already, so the call
  // may take 100 ms longer than Close. Data in the queue of Send is lost.
  virtual int32_t CloseGracefully();
  int32_t Disconnect();  // closes the connection and frees its TLS session; returns 0

  // Connects to a device. remoteIp is an IP address or a host name. Waits up to timeoutMs milliseconds; if timeoutMs is
  // negative, until the system gives up. Looking up a host name may take longer. Returns 0, or -1 on failure. It also
  // fails when the previous connection hasn't been closed, even if that connection is lost. The listener may be called
  // before Connect returns.
  virtual int32_t Connect(const char* remoteIp, int32_t remotePort, int32_t timeoutMs);
  // Does what Connect does, but from a certain address and port of this machine. Later calls of Connect use them, too.
  virtual int32_t ConnectFrom(const char* localIp, int32_t localPort, const char* remoteIp, int32_t remotePort,
                              int32_t timeoutMs);
  // Uses a connected socket, such as the one that TPTCPServer::OnAccept gets. This object owns sock afterwards, even if
  // the call fails. Returns 0, or -1 on failure.
  virtual int32_t Attach(int32_t sock, int32_t connId, const char* remoteIp, int32_t remotePort);

  // Sends as much as the system takes at once, and puts a copy of the rest into a queue. While the queue isn't empty,
  // all new data goes there. When the system has taken all data of a call, OnSendDone gets the sendId of that call,
  // possibly before Send returns.
  //
  // Data with sendId -1 is urgent, and OnSendDone isn't called for it. In the queue it goes before data that isn't
  // urgent, but behind the first element, which may have been sent in part.
  //
  // Returns 0 on success, -1 when memory is short or an argument is invalid, and -3 when the queue is full and the data
  // isn't urgent. Returns -2 without a connection, during StartTls, after SetConnected(false), and after a timeout that
  // CheckAliveTimeout has found. For a StartTls that has failed, see EnableTls.
  virtual int32_t Send(int32_t sendId, const char* data, int32_t length);

  // Sets how many seconds may pass without data before CheckAliveTimeout returns 1; the default is 60. This class sends
  // no heartbeats: it only stores data and interval, for a derived class. Returns 0, or -1 when data is null or size is
  // below 1; the time and the interval are set even then.
  virtual int32_t SetHeartbeat(const char* data, int32_t size, int32_t interval, int32_t timeoutSec);
  // Stops or resumes receiving. While receiving is stopped, the loss of the connection may go unnoticed. Returns 0, or
  // -1 without a connection.
  int32_t EnableReceive(bool enable);
  // Sets the socket option TCP_NODELAY. Returns 0, or -1 on failure.
  int32_t SetNoDelay(bool on);
  // After SetConnected(false), Send returns -2 and CheckAliveTimeout returns 1, until SetConnected(true) or a new
  // connection. Data is still received. Returns 0, or -1 without a connection.
  int32_t SetConnected(bool connected);

  // Returns 1 when no data has arrived on the connection for longer than the time set with SetHeartbeat. In that case,
  // it also does what SetConnected(false) does, so it goes on returning 1. Also returns 1 without a connection, after
  // SetConnected(false) and during StartTls. Returns 0 otherwise.
  //
  // The function measures time with UpdateTickMs. The caller must call UpdateTickMs before Connect or Attach, and
  // afterwards at intervals much shorter than the time set with SetHeartbeat.
  int32_t CheckAliveTimeout();
  void TouchRecvTime() { m_nLastRecvTick = GetTickMs(); }  // restarts the time that CheckAliveTimeout measures

  // To use TLS, call OpensslMgr::Instance().LoadOpenssl, Connect, EnableTls(true) and StartTls, in this order. Call
  // StartTls again after each Connect: otherwise data may be sent unencrypted.
  //
  // When StartTls fails and leaves the connection unencrypted, Send returns -2 as long as TLS is enabled, also after a
  // new Connect, until another handshake succeeds. Unencrypted data may still arrive.
  void EnableTls(bool on) { m_bTlsEnabled = on; }
  // Sets the path of a file with the certificates to trust. They replace the certificates that the system trusts.
  void SetTrustedCertificates(const char* file) { certificates_ = file ? file : ""; }
  // Performs the handshake, which may take 3 seconds, and returns 1. Returns 0 on failure: also when data waits in the
  // queue of Send, or when the connection is encrypted already. The device's certificate must be trusted and valid for
  // the remoteIp that was passed to Connect or Attach. Discard the data that OnData has received before: it may be
  // forged.
  //
  // The first argument is ignored. `previous` comes from GetOpensslData after an earlier connection, to resume its
  // session; it may be null.
  int32_t StartTls(int32_t, const OpensslDataRef& previous);
  OpensslDataRef GetOpensslData() const;  // the session of the last connection with TLS, or null
  void ClearOpensslData();  // frees the last TLS session; a connection that still uses it becomes unusable
  // Returns SSL_get_error() for the last call of an SSL function; `result` is what that call returned. Returns -1
  // without a session.
  int32_t GetSslError(int32_t result);
  static int32_t IsFatalSslError(int32_t error) { return TlsSession::IsFatal(error); }

  void FillPollEntry(pollfd* entries, uint32_t* count) override { FillEntry(entries, count); }
  int32_t HandleEvents(void* readyList, void* errorList) override;

 protected:
  int32_t m_nHeartbeatInterval = 10;  // the interval from SetHeartbeat; this class doesn't use it
  std::string m_heartbeat;            // the data from SetHeartbeat; this class doesn't use it
  int32_t m_nTlsTimeout = 3000;       // milliseconds

 private:
  int32_t StartReceiving(const SocketRef& socket);  // returns 0, or -1 on failure
  int32_t Fail(const SocketRef& socket);            // closes the socket and returns -1
  void UpdateEvents();  // makes the multiplexer read Socket::events again; call it with m_mutex locked
  // Returns how many bytes the system has taken, or -1 on failure.
  static int32_t Write(Socket& socket, const char* data, int32_t length);
  // Reads into the socket's buffer. Returns how many bytes it has read, which may be 0, or -1 when the connection is
  // lost or the buffer is full.
  int32_t Receive(Socket& socket);
  void OnReadable(const SocketRef& socket);
  void OnWritable(const SocketRef& socket);
  void OnConnectionLost(const SocketRef& socket, int error);
  void EnlargeBuffer(Socket& socket);

  const int32_t m_nMaxRecvBufLen;
  std::atomic<uint32_t> m_nLastRecvTick = GetTickMs();
  std::atomic<bool> m_bTlsEnabled = false;
  std::string certificates_;
  // StartTls sets this flag, unless the connection is encrypted already, and clears it on success. While the flag is
  // set, Send refuses data if m_bTlsEnabled is set, too.
  bool needsTls_ = false;
  Ref<TlsSession> m_openssl;  // the session of the last connection with TLS
};

}  // namespace Quorin::DEV_IVIR
