// Network addresses as texts and as the bytes they stand for.
#pragma once
#include <cstddef>
#include <cstdint>

namespace Quorin {

// The first number of "192.168.1.2" is the lowest byte.
char* IpToText(uint32_t address, char* buffer, int32_t size);
uint32_t TextToIp(const char* text);

// "fe80::1/64" into 16 bytes each; the mask may be null. What was read before an error stays in them.
bool ParseIPv6Address(const char* text, uint8_t* bytes, uint8_t* mask);

// Writes the four digits of each group, and "::" for the first groups of zeros. A text that does not fit is empty.
bool FormatIPv6Address(const uint8_t* bytes, const uint8_t* mask, char* buffer, size_t size);

bool IsIPv6Address(const char* text);  // or the name of a host that has one

// The hardware address, 6 bytes, of the interface with that IPv4 address, or of "eth0" when it is null. 0, or -1.
int32_t GetLocalMacAddress(uint8_t* mac, const char* ip);

bool TextStartsWith(const char* text, const char* prefix, bool exactCase);
bool IsHoneywellDevice(const char* mac, uint8_t protocolCode);

}  // namespace Quorin
