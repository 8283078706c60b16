#include "Utils/ip_address.h"

#include <arpa/inet.h>
#include <net/if.h>
#include <netdb.h>

#include <cstddef>
#include <cstring>
#include <string>

#include "Utils/log.h"

namespace Quorin::DEV_IVIR {

bool IPAddress::parseIpAddress(const char* text, uint16_t port) {
  address_ = {};
  if (!*text || inet_aton(text, &address_.v4.sin_addr)) {
    address_.v4.sin_family = AF_INET;
    address_.v4.sin_port = port;
    return true;
  }
  address_ = {};
  std::string number = text;
  if (const size_t percent = number.find('%'); percent != number.npos) {
    std::string interface = number.substr(percent + 1);
    number.resize(percent);
    if (number.starts_with('[')) {  // "[fe80::1%eth0]"
      number.erase(0, 1);
      if (interface.ends_with(']')) interface.pop_back();
    }
    address_.v6.sin6_scope_id = if_nametoindex(interface.c_str());
    if (!address_.v6.sin6_scope_id) return false;
  }
  address_.v6.sin6_family = AF_INET6;
  address_.v6.sin6_port = port;
  return inet_pton(AF_INET6, number.c_str(), &address_.v6.sin6_addr) == 1;
}

bool IPAddress::parseHostName(const char* text, uint16_t port) {
  address_ = {};
  const addrinfo hints = {.ai_family = AF_UNSPEC};
  addrinfo* found = nullptr;
  if (getaddrinfo(text, std::to_string(ntohs(port)).c_str(), &hints, &found) || !found) return false;
  const bool fits = found->ai_addrlen <= sizeof address_;
  if (fits) std::memcpy(&address_, found->ai_addr, found->ai_addrlen);
  freeaddrinfo(found);
  return fits && (family() == AF_INET || family() == AF_INET6);
}

bool IPAddress::tryParse(const char* text, uint16_t port, IPAddress* result) try {
  if (!result) {
    LOG(LogError, "ipaddress is NULL");
    return false;
  }
  if (!text) text = "";
  IPAddress address;
  if (!address.parseIpAddress(text, port) && !address.parseHostName(text, port)) {
    LOG(LogError, "ipaddress is tryParse failed, ip:%s,port%d", text, port);
    return false;
  }
  *result = address;
  return true;
} catch (const std::bad_alloc&) { return false; }

int32_t IPAddress::getIpVersion(const char* text, uint16_t port) {
  if (!text) text = "";
  IPAddress address;
  if (address.parseIpAddress(text, port)) return address.family() == AF_INET ? 1 : 2;
  LOG(LogError, "ipaddress is not IPV4 or IPV6, ip:%s,port%d", text, port);
  return 0;
}

int32_t IPAddress::family() const { return address_.any.sa_family ? address_.any.sa_family : -1; }
const sockaddr* IPAddress::sockAddr() const { return family() < 0 ? nullptr : &address_.any; }
const sockaddr* IPAddress::anySockAddr() {
  if (family() < 0) return nullptr;
  wildcard_ = address_;
  if (family() == AF_INET) wildcard_.v4.sin_addr = {};
  else wildcard_.v6.sin6_addr = {};
  return &wildcard_.any;
}
const sockaddr* IPAddress::sockAddrWithPort(uint16_t port) {
  if (family() < 0) return nullptr;
  static_assert(offsetof(sockaddr_in, sin_port) == offsetof(sockaddr_in6, sin6_port));
  address_.v4.sin_port = port;  // sets the port of an IPv6 address, too
  return &address_.any;
}
int32_t IPAddress::sockAddrLen() const {
  if (family() < 0) return -1;
  return family() == AF_INET ? int32_t(sizeof address_.v4) : int32_t(sizeof address_.v6);
}
int32_t IPAddress::scopeId() const {
  if (family() < 0) return -1;
  return family() == AF_INET ? 0 : int32_t(address_.v6.sin6_scope_id);
}

}  // namespace Quorin::DEV_IVIR
