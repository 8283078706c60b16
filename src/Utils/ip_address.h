#pragma once
#include <netinet/in.h>

#include <cstdint>

namespace Quorin::DEV_IVIR {

// The address of a socket. Ports are in network order.
class IPAddress {
 public:
  // Reads "192.168.1.10", "fe80::1%eth0" or the name of a host, of which only the first address counts. An empty text
  // is the IPv4 address 0.0.0.0. On failure the result stays as it was.
  static bool tryParse(const char* text, uint16_t port, IPAddress* result);
  static int32_t getIpVersion(const char* text, uint16_t port);  // 1 IPv4, 2 IPv6, 0 for what is no number

  // Null or -1 without an address.
  int32_t family() const;
  const sockaddr* sockAddr() const;
  const sockaddr* anySockAddr();  // the same with the address that stands for all
  const sockaddr* sockAddrWithPort(uint16_t port);
  int32_t sockAddrLen() const;
  int32_t scopeId() const;  // the index of the interface, for IPv6

 private:
  bool parseNumber(const char* text, uint16_t port);
  bool parseHostName(const char* text, uint16_t port);

  union Address {
    sockaddr_in6 v6;
    sockaddr_in v4;
    sockaddr any;
  } address_ = {}, wildcard_ = {};
};

}  // namespace Quorin::DEV_IVIR
