#pragma once
#include <string>

#include "TPLayer/socket_object.h"

namespace Quorin::DEV_IVIR {

// A connection with TCP, and with TLS if wanted. Its events go to the listener on the thread that serves it. After
// Close the listener is not called any more, and no call of it is running, unless it is a listener that closes: so hold
// no lock that the listener needs. Close it before it connects again: else that gives -1. A derived class calls
// Finish(this) in its destructor.
class TPTCPClient : public TPObject, public IIODriver {
 public:
  // The buffer grows to maxRecvBufLen, but to 51,200 bytes at most: longer messages are collected by the listener,
  // whose OnData returns 0.
  TPTCPClient(TPPollThreadPool* pool, int32_t maxRecvBufLen, ITPListener* listener);
  ~TPTCPClient() override { Finish(this); }

  virtual int32_t Close();            // what has not been sent is dropped
  virtual int32_t CloseGracefully();  // the other side still gets what was written, not what waits
  int32_t Disconnect();               // Close, and forgets the TLS session

  // Waits for the connection, without limit when the time is below 0. 0, or -1.
  virtual int32_t Connect(const char* remoteIp, int32_t remotePort, int32_t timeoutMs);
  virtual int32_t ConnectFrom(const char* localIp, int32_t localPort, const char* remoteIp, int32_t remotePort,
                              int32_t timeoutMs);
  virtual int32_t Attach(int32_t sock, int32_t connId, const char* remoteIp,
                         int32_t remotePort);  // owns it in any case

  // Writes at once what the system takes, the rest later. OnSendDone tells when all is written, unless the id is -1:
  // such data go before others that still wait. -1 without memory, -2 without a connection, -3 when too much waits.
  virtual int32_t Send(int32_t sendId, const char* data, int32_t length);

  // Sends nothing: it keeps the data and the interval for a derived class, and the time that CheckAliveTimeout allows.
  virtual int32_t SetHeartbeat(const char* data, int32_t size, int32_t interval, int32_t timeoutSec);
  int32_t EnableReceive(bool enable);
  int32_t SetNoDelay(bool on);
  int32_t SetConnected(bool connected);
  void TouchRecvTime() { m_nLastRecvTick = GetTickMs(); }
  // 1 when there is no connection, or nothing has come for too long. The owner calls UpdateTickMs regularly, from
  // before Connect on: without that no time passes.
  int32_t CheckAliveTimeout();

  // OpensslMgr::Instance().LoadOpenssl, Connect, EnableTls, StartTls: from then on all data are enciphered. Every
  // Connect needs its own StartTls. What OnData brought before it may be forged: throw it away. After a handshake that
  // failed, nothing can be sent until TLS is turned off, but plain data may still come.
  void EnableTls(bool on) { m_bTlsEnabled = on; }
  void SetTrustedCertificates(const char* file) { certificates_ = file ? file : ""; }  // in place of the system's
  int32_t StartTls(int32_t, const OpensslDataRef& previous);  // 1, or 0. Takes up the session of an earlier connection
  OpensslDataRef GetOpensslData() const;
  void ClearOpensslData();
  int32_t GetSslError(int32_t result);
  static int32_t IsFatalSslError(int32_t error) { return TlsSession::IsFatal(error); }

  void FillPollEntry(pollfd* entries, uint32_t* count) override { FillEntry(entries, count); }
  int32_t HandleEvents(void* readyList, void* errorList) override;

 protected:
  int32_t m_nHeartbeatInterval = 10;
  std::string m_heartbeat;
  int32_t m_nTlsTimeout = 3000;  // milliseconds

 private:
  int32_t Start(const SocketRef& socket);
  int32_t Fail(const SocketRef& socket);
  void UpdateEvents();  // under the mutex
  static int32_t Write(Socket& socket, const char* data, int32_t length);
  int32_t Receive(Socket& socket);
  void OnReadable(const SocketRef& socket);
  void OnWritable(const SocketRef& socket);
  void OnReceiveError(const SocketRef& socket, int error);
  void ResizeRecvBuffer(Socket& socket);

  const int32_t m_nMaxRecvBufLen;
  std::atomic<uint32_t> m_nLastRecvTick = GetTickMs();
  std::atomic<bool> m_bTlsEnabled = false;
  std::string certificates_;
  bool refusesPlain_ = false;
  Ref<TlsSession> m_openssl;  // of the last connection that had one
};

}  // namespace Quorin::DEV_IVIR
