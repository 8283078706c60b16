#pragma once
#include <netinet/in.h>

#include <cstdint>

namespace Quorin::DEV_IVIR {

// The IP address and port of a socket. Ports are in network byte order.
class IPAddress {
 public:
  // Reads an IP address ("192.168.1.10", "fe80::1%eth0") or looks up a host name and takes its first IP address. A null
  // or empty text means 0.0.0.0. On failure, returns false and leaves `result` unchanged.
  static bool tryParse(const char* text, uint16_t port, IPAddress* result);
  static int32_t getIpVersion(const char* text, uint16_t port);  // 1 IPv4, also for null and ""; 2 IPv6; 0 any other

  // As long as the object has no IP address, these functions return null or -1.
  int32_t family() const;  // AF_INET or AF_INET6
  const sockaddr* sockAddr() const;
  const sockaddr* anySockAddr();                    // 0.0.0.0 or "::" with the object's port
  const sockaddr* sockAddrWithPort(uint16_t port);  // changes the object's port
  int32_t sockAddrLen() const;
  int32_t scopeId() const;  // the index of the network interface; 0 if the IP address has none

 private:
  bool parseIpAddress(const char* text, uint16_t port);
  bool parseHostName(const char* text, uint16_t port);

  union Address {
    sockaddr_in6 v6;
    sockaddr_in v4;
    sockaddr any;
  } address_ = {}, wildcard_ = {};
};

}  // namespace Quorin::DEV_IVIR
