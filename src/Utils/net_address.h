// Functions for IP addresses and hardware addresses, such as IpToText, IsIPv6Address and GetLocalMacAddress. Also
// TextStartsWith, which compares the beginning of a string.
// This header is for applications: the library itself doesn't use it.
#pragma once
#include <cstddef>
#include <cstdint>

namespace Quorin {

// These functions convert IPv4 addresses. The number has the first part of the address in its lowest byte:
// "192.168.1.2" is 0x0201A8C0. IpToText returns buffer.
char* IpToText(uint32_t address, char* buffer, int32_t size);
uint32_t TextToIp(const char* text);

// Reads an address like "fe80::1/64" into bytes and mask, which have 16 bytes each. mask may be null; without "/64" it
// stays unchanged. Returns false on failure; bytes and mask may be partly written then. Accepts some invalid addresses,
// but not the form "::ffff:192.168.1.2".
bool ParseIPv6Address(const char* text, uint8_t* bytes, uint8_t* mask);

// Writes an address like "fe80::0001/64". The number after "/" is the count of 1 bits at the beginning of mask. If mask
// is null, "/" and the number are left out. Returns false if the string doesn't fit.
bool FormatIPv6Address(const uint8_t* bytes, const uint8_t* mask, char* buffer, size_t size);

bool IsIPv6Address(const char* text);  // true also for a host name whose first IP address is IPv6

// Writes the hardware address (6 bytes) of the network interface that has the IPv4 address ip, or of "eth0" if ip is
// null. Returns 0, or -1 on failure.
int32_t GetLocalMacAddress(uint8_t* mac, const char* ip);

bool TextStartsWith(const char* text, const char* prefix, bool exactCase);  // false if either is null or empty
bool IsHoneywellDevice(const char* mac, uint8_t protocolCode);              // mac: "00:1f:55:01:02:03", or null

}  // namespace Quorin
