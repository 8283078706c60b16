// Sockets for datagrams to many receivers at once.
#pragma once
#include "TPLayer/udp_client.h"

namespace Quorin::DEV_IVIR {

// Sends IPv4 broadcasts, and receives datagrams.
class TPBroadcast : public TPUDPClient {
 public:
  TPBroadcast(ITPListener* listener, TPPollThreadPool* pool) : TPUDPClient(pool, 102400, listener) {}
  ~TPBroadcast() override { Finish(this); }

  // Opens the socket for sending to broadcastIp, or to 255.255.255.255 when broadcastIp is null. Returns 1, or -1 on
  // failure.
  int32_t Open(const char* broadcastIp, int32_t port) override;
  // Does what Open does, but sends from localIp, an IPv4 address of this machine, and from localPort. With localPort 0
  // it chooses a free port from 10000 to 19999. The socket is bound to localIp, so it receives datagrams to this
  // address, but no broadcasts.
  int32_t OpenWithLocal(const char* localIp, int32_t localPort, const char* broadcastIp, int32_t port) override;
  // Creates a socket that can neither send broadcasts nor receive. If OpenWithLocal has set a local address, the
  // function tries to restrict the socket to the network interface that has this address. Open fails until the socket
  // is closed. Returns 0, or -1 on failure.
  int32_t CreateBroadcastSocket();
};

// Receives the datagrams of a multicast group, and sends to the group. Other programs on this machine don't receive
// what it sends to the group.
class TPMulticastClient : public TPUDPClient {
 public:
  using TPUDPClient::TPUDPClient;
  ~TPMulticastClient() override { Finish(this); }

  // Joins the group and returns 0, or -1 on failure. After an earlier OpenWithLocal, Open uses its localIp again, and
  // the port to which that call bound the socket. If localIp is an IPv6 address, groupIp is ignored, and the group is
  // always FF02::B.
  int32_t Open(const char* groupIp, int32_t groupPort) override;
  // Joins the group on the network interface that has the address localIp. A localPort of 0 means groupPort. Returns 0,
  // or -1 on failure.
  int32_t OpenWithLocal(const char* localIp, int32_t localPort, const char* groupIp, int32_t groupPort) override;

 private:
  bool Join(int fd);
};

}  // namespace Quorin::DEV_IVIR
