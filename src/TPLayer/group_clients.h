// Datagrams for many: broadcast and multicast.
#pragma once
#include "TPLayer/udp_client.h"

namespace Quorin::DEV_IVIR {

class TPBroadcast : public TPUDPClient {
 public:
  TPBroadcast(ITPListener* listener, TPPollThreadPool* pool) : TPUDPClient(pool, 102400, listener) {}

  int32_t Open(const char* broadcastIp, int32_t port) override;  // null: everyone. 1, or -1
  // With a local address it receives what is sent to that one, but no broadcasts.
  int32_t OpenWithLocal(const char* localIp, int32_t localPort, const char* broadcastIp, int32_t port) override;
  // In place of Open's, without SO_BROADCAST: bound to the interface that has the local address. 0, or -1.
  int32_t CreateBroadcastSocket();
};

// Leaves its group when it is closed.
class TPMulticastClient : public TPUDPClient {
 public:
  using TPUDPClient::TPUDPClient;

  int32_t Open(const char* groupIp, int32_t groupPort) override;  // with an IPv6 local address always FF02::B
  // On the group's port when the local one is 0.
  int32_t OpenWithLocal(const char* localIp, int32_t localPort, const char* groupIp, int32_t groupPort) override;

 private:
  bool Join(int fd);
};

}  // namespace Quorin::DEV_IVIR
