// This header is for applications: the library itself doesn't use it.
#pragma once
#include "TPLayer/socket_object.h"
#include "Utils/os_thread.h"

namespace Quorin::DEV_IVIR {

// Accepts connections on a thread of its own. A derived class must call StopListening in its destructor.
class TPTCPServer : public TPObject {
 public:
  // pool is only passed to OnAccept, as engineId. The listener is never called. Both may be null.
  TPTCPServer(TPPollThreadPool* pool, ITPListener* listener) : TPObject(pool) { m_pListener = listener; }
  ~TPTCPServer() override { StopListening(); }

  // Returns 1, or -1 on failure. With localPort 0 the system chooses a port: call GetLocalAddress to get it.
  int32_t Listen(const char* localIp, int32_t localPort);
  // Stops listening and waits until OnAccept has returned. OnAccept itself may call StopListening, which doesn't wait
  // then.
  void StopListening();

  // Called for each new connection, on the server's thread. An override must close sock or pass it to
  // TPTCPClient::Attach, which also takes connId. Without an override, sock is closed. ip and port are the device's
  // address. The result is unused.
  virtual int32_t OnAccept(void* engineId, int32_t sock, int32_t connId, const char* ip, int32_t port);

 private:
  struct Acceptor {  // the thread and its arguments
    TPTCPServer* server;
    SocketRef socket;
    std::shared_ptr<WakeupPipe> stop = std::make_shared<WakeupPipe>();  // notified to end the thread
    COSThread thread;
  };
  static void* ListenThreadFunc(void* acceptor);
  // Accepts connections. Both arguments are copies, since OnAccept may delete the server.
  int32_t ListenSocket(SocketRef socket, std::shared_ptr<WakeupPipe> stop);
  void Accept(int fd, const sockaddr_storage& peer);

  std::mutex mutex_;
  std::unique_ptr<Acceptor> acceptor_;
};

}  // namespace Quorin::DEV_IVIR
