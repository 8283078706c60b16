#include "TPLayer/address_texts.h"

#include <arpa/inet.h>
#include <ifaddrs.h>
#include <netdb.h>
#include <netinet/in.h>
#include <unistd.h>

#include <cerrno>
#include <cstddef>
#include <cstdio>
#include <cstring>
#include <string>

#include "Utils/copy.h"
#include "Utils/log.h"

namespace Quorin::DEV_IVIR {

char* FormatIPv4(const uint8_t* bytes, char* text, uint32_t* length) {
  if (!bytes || !text || !length || *length < 64) return nullptr;
  std::snprintf(text, *length, "%d.%d.%d.%d", bytes[0], bytes[1], bytes[2], bytes[3]);
  return text;
}

void StripScopeId(char* host, int32_t size) {
  if (!host || size < 1) return;
  if (void* const scope = std::memchr(host, '%', strnlen(host, size_t(size)))) *static_cast<char*>(scope) = 0;
}

int32_t GetHostIPv4(char* text, uint32_t* length) {
  char name[228] = "";
  addrinfo hints = {}, *found = nullptr;
  hints.ai_family = AF_INET;
  if (gethostname(name, sizeof name - 1) || getaddrinfo(name, nullptr, &hints, &found) || !found) return -1;
  const in_addr address = reinterpret_cast<const sockaddr_in*>(found->ai_addr)->sin_addr;
  freeaddrinfo(found);
  return FormatIPv4(reinterpret_cast<const uint8_t*>(&address), text, length) ? 0 : -1;
}

static int32_t FindInterface(const char* ip, int family, char* name, int32_t size) {
  ifaddrs* all = nullptr;
  if (!ip || !name || getifaddrs(&all)) {
    LOG(LogError, "getifaddrs failed, errno:%d", errno);
    return 0;
  }
  const std::string wanted(ip, std::strcspn(ip, "%"));
  int32_t found = 0;
  for (const ifaddrs* each = all; each && !found; each = each->ifa_next) {
    if (!each->ifa_addr || each->ifa_addr->sa_family != family) continue;
    char text[INET6_ADDRSTRLEN] = "";
    const void* const bytes = family == AF_INET
                                  ? static_cast<const void*>(&reinterpret_cast<sockaddr_in*>(each->ifa_addr)->sin_addr)
                                  : &reinterpret_cast<sockaddr_in6*>(each->ifa_addr)->sin6_addr;
    if (!inet_ntop(family, bytes, text, sizeof text) || wanted != text) continue;
    SafeStrCopy(each->ifa_name, name, size);
    found = 1;
  }
  freeifaddrs(all);
  return found;
}
int32_t GetEthName(const char* ip, char* name, int32_t size) { return FindInterface(ip, AF_INET, name, size); }
int32_t GetEthNameIPv6(const char* ip, char* name, int32_t size) { return FindInterface(ip, AF_INET6, name, size); }

bool FormatAddress(const sockaddr_storage& address, char* host, int32_t size, uint16_t* port) {
  if (!host || size < 1) return false;
  const auto* const any = reinterpret_cast<const sockaddr*>(&address);
  if (getnameinfo(any, sizeof address, host, socklen_t(size), nullptr, 0, NI_NUMERICHOST)) return false;
  static_assert(offsetof(sockaddr_in, sin_port) == offsetof(sockaddr_in6, sin6_port));
  if (port) *port = ntohs(reinterpret_cast<const sockaddr_in&>(address).sin_port);
  return true;
}

}  // namespace Quorin::DEV_IVIR
