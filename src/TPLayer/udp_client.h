#pragma once
#include "TPLayer/socket_object.h"

namespace Quorin::DEV_IVIR {

// Sends datagrams, and receives datagrams from any sender. Ignores received datagrams that are empty. As long as there
// is no remote address, the sender of the next received datagram becomes the remote address.
//
// Close waits until no thread calls the listener for this socket any more. So the thread that calls Close must not hold
// a lock that the listener needs. Inside a listener, Close doesn't wait: other threads may still call the listener
// afterwards.
//
// A derived class must call Finish(this) in its destructor.
class TPUDPClient : public TPObject, public IIODriver {
 public:
  // recvBufLen is the size of the buffer for received data; with 0, Open fails. Datagrams that don't fit are cut.
  // listener may be null.
  TPUDPClient(TPPollThreadPool* pool, uint32_t recvBufLen, ITPListener* listener);
  ~TPUDPClient() override { Finish(this); }

  virtual int32_t Close();  // returns 0
  // Opens the socket for a remote address, which may be null. Returns 0, or -1 on failure.
  virtual int32_t Open(const char* remoteIp, int32_t remotePort);
  // Does what Open does, but with a local address and port. Later calls of Open use them, too. If localPort is 0, each
  // call chooses a free port from 10000 to 19999.
  virtual int32_t OpenWithLocal(const char* localIp, int32_t localPort, const char* remoteIp, int32_t remotePort);

  // Sends a datagram to the remote address. After success it calls OnSendDone, unless sendId is -1, and returns 0.
  // Returns -1 on failure, also when the system's buffer is full.
  virtual int32_t Send(int32_t sendId, const char* data, int32_t length);
  // Does what Send does, but to another address. port is in network byte order.
  virtual int32_t SendTo(int32_t sendId, const char* data, int32_t length, const char* ip, uint16_t port);

  void FillPollEntry(pollfd* entries, uint32_t* count) override { FillEntry(entries, count); }
  int32_t HandleEvents(void* readyList, void* errorList) override;

 protected:
  // Creates the socket, but doesn't receive yet. Returns 0, or -1 on failure.
  int32_t Create(const char* remoteIp, int32_t remotePort);
  // Begins to receive. The listener may be called at once, and may delete this object before StartReceiving returns.
  // Returns 0, or -1 on failure.
  int32_t StartReceiving();
  // Creates a socket and binds it to port, but doesn't receive yet. port is in network byte order. If a local address
  // is set, tries to restrict the socket to the network interface that has this address, or to eth0 if it finds no such
  // interface. When the restriction fails, the function only logs that. Returns false on failure.
  bool CreateOnInterface(int family, uint16_t port);

 private:
  int32_t Receive(const SocketRef& socket);  // returns the result for HandleEvents

  const uint32_t recvBufLen_;
};

}  // namespace Quorin::DEV_IVIR
