// Sockets for datagrams to many receivers at once.
// This header is for applications: the library itself doesn't use it.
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
  // Does what Open does, but sends from the IPv4 address localIp of this machine, and from localPort. With localPort 0
  // it chooses a free port. To receive broadcasts, pass an empty string as localIp.
  int32_t OpenWithLocal(const char* localIp, int32_t localPort, const char* broadcastIp, int32_t port) override;
  // Creates a socket that can neither send broadcasts nor receive. Open fails until the socket is closed. Returns 0, or
  // -1 on failure.
  int32_t CreateBroadcastSocket();
};

// Receives the datagrams of a multicast group, and sends to the group. Programs on this machine usually don't receive
// what it sends, since the socket option IP_MULTICAST_LOOP is off.
class TPMulticastClient : public TPUDPClient {
 public:
  using TPUDPClient::TPUDPClient;
  ~TPMulticastClient() override { Finish(this); }

  // Joins the group and returns 0, or -1 on failure. After an earlier OpenWithLocal, Open uses the same local address
  // and port again. If the local address is an IPv6 address, groupIp is ignored and the group is FF02::B.
  int32_t Open(const char* groupIp, int32_t groupPort) override;
  // Does what Open does, but on the network interface that has localIp, an address of this machine. A localPort of 0
  // means groupPort.
  int32_t OpenWithLocal(const char* localIp, int32_t localPort, const char* groupIp, int32_t groupPort) override;

 private:
  bool Join(int fd);
};

}  // namespace Quorin::DEV_IVIR
