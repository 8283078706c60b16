#include "Utils/net_address.h"

#include <arpa/inet.h>
#include <net/if.h>
#include <sys/ioctl.h>
#include <sys/socket.h>
#include <unistd.h>

#include <algorithm>
#include <bit>
#include <cerrno>
#include <charconv>
#include <cstdio>
#include <cstdlib>
#include <cstring>
#include <string>
#include <string_view>

#include "Utils/ip_address.h"
#include "Utils/log.h"
#include "Utils/text.h"

namespace Quorin {

char* IpToText(uint32_t address, char* buffer, int32_t size) {
  if (buffer && size > 0)
    std::snprintf(buffer, size_t(size), "%u.%u.%u.%u", address & 255, address >> 8 & 255, address >> 16 & 255,
                  address >> 24);
  return buffer;
}

uint32_t TextToIp(const char* text) {
  uint32_t address = 0;
  for (int shift = 0; text && shift < 32; shift += 8) {
    address |= (uint32_t(std::atoi(text)) & 255) << shift;
    text = std::strchr(text, '.');
    if (text) ++text;
  }
  return address;
}

bool ParseIPv6Address(const char* text, uint8_t* bytes, uint8_t* mask) {
  if (!text || !bytes) return false;
  std::memset(bytes, 0, 16);
  std::string_view address = text;
  if (const size_t slash = address.find('/'); slash != address.npos) {
    if (mask) {
      std::memset(mask, 0, 16);
      const int prefix = std::atoi(text + slash + 1);
      if (prefix < 0 || prefix > 128) return false;
      for (int i = 0; i < prefix; ++i) mask[i / 8] |= 0x80 >> i % 8;
    }
    address = address.substr(0, slash);
  }

  int length = 0;  // how many bytes are written
  int gap = -1;    // how many bytes the groups before "::" fill; -1 without "::"
  for (size_t begin = 0, end; begin < address.size(); begin = end + 1) {
    end = std::min(address.find(':', begin), address.size());
    if (begin < end) {
      const char* const last = address.data() + end;
      uint16_t group = 0;
      if (end - begin > 4 || length == 16 || std::from_chars(address.data() + begin, last, group, 16).ptr != last)
        return false;
      bytes[length++] = uint8_t(group >> 8);
      bytes[length++] = uint8_t(group);
    }
    if (end + 1 < address.size() && address[end + 1] == ':') {
      if (gap >= 0) return false;
      gap = length;
      ++end;
    }
  }
  if (gap < 0) return length == 16;
  std::memmove(bytes + 16 - (length - gap), bytes + gap, size_t(length - gap));
  std::memset(bytes + gap, 0, size_t(16 - length));
  return true;
}

bool FormatIPv6Address(const uint8_t* bytes, const uint8_t* mask, char* buffer, size_t size) {
  if (!buffer) return false;
  std::memset(buffer, 0, size);
  char groups[8 * 5 + 1];
  for (int i = 0; i < 8; ++i) std::snprintf(groups + 5 * i, 6, "%02x%02x:", bytes[2 * i], bytes[2 * i + 1]);
  std::string text(groups, 39);

  if (const size_t zeros = text.find("0000:"); zeros != text.npos) {
    size_t end = zeros;
    while (text.compare(end, 4, "0000") == 0) end = std::min(end + 5, text.size());
    text.replace(zeros, end - zeros, zeros ? ":" : "::");  // a group before the zeros already ends with ":"
  }
  if (mask) {
    int prefix = 0;
    while (prefix < 128 && mask[prefix / 8] == 0xff) prefix += 8;
    if (prefix < 128) prefix += std::countl_one(mask[prefix / 8]);
    text += '/' + std::to_string(prefix);
  }
  if (text.size() >= size) return false;
  std::memcpy(buffer, text.c_str(), text.size());
  return true;
}

bool IsIPv6Address(const char* text) {
  DEV_IVIR::IPAddress address;
  return text && DEV_IVIR::IPAddress::tryParse(text, 0, &address) && address.family() == AF_INET6;
}

static bool FindInterface(int fd, const char* ip, ifreq& found) {
  ifreq all[16];
  ifconf list = {.ifc_len = sizeof all, .ifc_ifcu = {.ifcu_req = all}};
  if (ioctl(fd, SIOCGIFCONF, &list) < 0) {
    LOG(LogError, "ioctl(fd, SIOCGIFCONF) failed ,error : %d", errno);
    return false;
  }
  int i = list.ifc_len / int(sizeof *all);
  LOG(LogInfo, "interface num = %d", i);
  while (--i >= 0) {
    char text[INET_ADDRSTRLEN] = "";
    inet_ntop(AF_INET, &reinterpret_cast<const sockaddr_in&>(all[i].ifr_addr).sin_addr, text, sizeof text);
    LOG(LogInfo, "cur IP %s", text);
    if (!std::strcmp(text, ip)) {
      found = all[i];
      return true;
    }
  }
  return false;
}

int32_t GetLocalMacAddress(uint8_t* mac, const char* ip) {
  const int fd = socket(AF_INET, SOCK_DGRAM | SOCK_CLOEXEC, 0);
  if (fd < 0) return -1;
  ifreq interface = {};
  std::strcpy(interface.ifr_name, "eth0");
  bool found = !ip || FindInterface(fd, ip, interface);
  if (found && ioctl(fd, SIOCGIFHWADDR, &interface) < 0) {
    if (ip) LOG(LogError, "ioctl(fd, SIOCGIFHWADDR) failed ,error : %d", errno);
    found = false;
  }
  close(fd);
  if (!found) return -1;
  std::memcpy(mac, interface.ifr_hwaddr.sa_data, 6);
  return 0;
}

bool TextStartsWith(const char* text, const char* prefix, bool exactCase) {
  if (!text || !prefix || !*text || !*prefix) return false;
  const size_t length = std::strlen(prefix);
  return !(exactCase ? std::strncmp(text, prefix, length) : StrNCaseCompare(text, prefix, length));
}

bool IsHoneywellDevice(const char* mac, uint8_t protocolCode) {
  return protocolCode == 95 || TextStartsWith(mac, "00:1f:55", false) || TextStartsWith(mac, "00:40:84", false);
}

}  // namespace Quorin
