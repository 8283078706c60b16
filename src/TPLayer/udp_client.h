#pragma once
#include "TPLayer/socket_object.h"

namespace Quorin::DEV_IVIR {

// Sends and receives datagrams, which may come from anybody. Opened without a remote address, it answers whoever sends
// the first one. For Close and the listener the same holds as for TPTCPClient.
class TPUDPClient : public TPObject, public IIODriver {
 public:
  TPUDPClient(TPPollThreadPool* pool, uint32_t recvBufLen, ITPListener* listener);
  ~TPUDPClient() override { Finish(this); }

  virtual int32_t Close();
  virtual int32_t Open(const char* remoteIp, int32_t remotePort);  // 0, or -1
  virtual int32_t OpenWithLocal(const char* localIp, int32_t localPort, const char* remoteIp, int32_t remotePort);

  virtual int32_t Send(int32_t sendId, const char* data, int32_t length);
  virtual int32_t SendTo(int32_t sendId, const char* data, int32_t length, const char* ip, uint16_t port);  // as stored

  void FillPollEntry(pollfd* entries, uint32_t* count) override { FillEntry(entries, count); }
  int32_t HandleEvents(void* readyList, void* errorList) override;  // 1 when a datagram has come

 protected:
  // The two halves of Open. From the second one on the listener may delete this object.
  int32_t Create(const char* remoteIp, int32_t remotePort);
  int32_t StartReceiving();
  // A socket for any address on the port, on the interface that has the local address. False on failure.
  bool CreateOnInterface(int family, uint16_t port);

 private:
  int32_t Receive(const SocketRef& socket);

  const uint32_t recvBufLen_;
};

}  // namespace Quorin::DEV_IVIR
