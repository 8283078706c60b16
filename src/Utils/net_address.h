// Network addresses as texts and as the bytes they stand for.
#pragma once
#include <cstdint>

namespace Quorin {

// The first number of "192.168.1.2" is the lowest byte.
char* IpToText(uint32_t address, char* buffer, int32_t size);
uint32_t TextToIp(const char* text);

}  // namespace Quorin
