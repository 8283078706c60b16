#include "Utils/net_address.h"

#include <cstdio>
#include <cstdlib>
#include <cstring>

namespace Quorin {

char* IpToText(uint32_t address, char* buffer, int32_t size) {
  if (buffer && size > 0)
    snprintf(buffer, static_cast<size_t>(size), "%u.%u.%u.%u", address & 255, address >> 8 & 255, address >> 16 & 255,
             address >> 24);
  return buffer;
}

uint32_t TextToIp(const char* text) {
  uint32_t address = 0;
  for (int shift = 0; text && shift < 32; shift += 8) {
    address |= (static_cast<uint32_t>(atoi(text)) & 255) << shift;
    text = strchr(text, '.');
    if (text) ++text;
  }
  return address;
}

}  // namespace Quorin
