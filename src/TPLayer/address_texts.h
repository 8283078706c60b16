// Converts IP addresses to strings, removes the interface from IPv6 addresses, and finds this machine's IPv4 address
// and the names of its network interfaces.
#pragma once
#include <sys/socket.h>

#include <cstdint>

namespace Quorin::DEV_IVIR {

// Writes the four bytes of an address as "192.168.1.10" and returns `text`. `*length` is the size of `text`.
// Returns null when `*length` is below 64 or a pointer is null.
char* FormatIPv4(const uint8_t* bytes, char* text, uint32_t* length);

// Cuts the interface off an IPv6 address: "fe80::1%eth0" becomes "fe80::1". `size` is the size of `host`.
void StripScopeId(char* host, int32_t size);

// Writes the first IPv4 address that the host name of this machine resolves to. On some systems this is 127.0.1.1.
// `*length` is the size of `text`, at least 64. Returns 0, or -1 on failure.
int32_t GetHostIPv4(char* text, uint32_t* length);

// Writes the name of the network interface that has the IPv4 address `ip`, such as "eth0", and returns 1. Returns 0 and
// leaves `name` unchanged when it finds no such interface. `ip` must be written as inet_ntop writes it.
int32_t GetEthName(const char* ip, char* name, int32_t size);

// Does for an IPv6 address what GetEthName does for an IPv4 address. A "%eth0" at the end of `ip` is ignored.
int32_t GetEthNameIPv6(const char* ip, char* name, int32_t size);

// Writes the IP address into `host`. An IPv6 address may end in its interface ("fe80::1%eth0"). Stores the port in host
// byte order, unless `port` is null. Returns false on failure, for example when `address` has the family AF_UNSPEC or
// `host` is too small.
bool FormatAddress(const sockaddr_storage& address, char* host, int32_t size, uint16_t* port);

}  // namespace Quorin::DEV_IVIR
