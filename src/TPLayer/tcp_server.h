#pragma once
#include "TPLayer/socket_object.h"
#include "Utils/os_thread.h"

namespace Quorin::DEV_IVIR {

// Accepts connections on a thread of its own. A derived class calls StopListening in its destructor.
class TPTCPServer : public TPObject {
 public:
  TPTCPServer(TPPollThreadPool* pool, ITPListener* listener) : TPObject(pool) { m_pListener = listener; }
  ~TPTCPServer() override { StopListening(); }

  int32_t Listen(const char* localIp, int32_t localPort);  // 1, or -1. GetLocalAddress knows the port chosen for 0
  void StopListening();                                    // no OnAccept is running then, unless it calls this

  // The socket belongs to the one who overrides this; TPTCPClient::Attach takes it. Here it is closed.
  virtual int32_t OnAccept(void* engineId, int32_t sock, int32_t connId, const char* ip, int32_t port);

 private:
  struct Acceptor {
    TPTCPServer* server;
    SocketRef socket;
    std::shared_ptr<WakeupPipe> stop = std::make_shared<WakeupPipe>();  // readable once the thread is to end
    COSThread thread;
  };
  static void* ListenThreadFunc(void* acceptor);
  int32_t ListenSocket(SocketRef socket, std::shared_ptr<WakeupPipe> stop);  // which it needs longer than the server
  void Accept(int fd, const sockaddr_storage& peer);

  std::mutex mutex_;
  std::unique_ptr<Acceptor> acceptor_;
};

}  // namespace Quorin::DEV_IVIR
