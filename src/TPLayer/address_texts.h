// Addresses of this machine and of sockets, as texts.
#pragma once
#include <sys/socket.h>

#include <cstdint>

namespace Quorin::DEV_IVIR {

char* FormatIPv4(const uint8_t* bytes, char* text, uint32_t* length);  // null for a buffer below 64 bytes
void StripScopeId(char* host, int32_t size);                           // makes "fe80::1" of "fe80::1%eth0"
int32_t GetHostIPv4(char* text, uint32_t* length);                     // the first one of the host's name. 0, or -1

// The name of the interface with that address: 1, or 0 when there is none.
int32_t GetEthName(const char* ip, char* name, int32_t size);
int32_t GetEthNameIPv6(const char* ip, char* name, int32_t size);

// The number of the host, with its scope; false when there is none. The port may be null.
bool FormatAddress(const sockaddr_storage& address, char* host, int32_t size, uint16_t* port);

}  // namespace Quorin::DEV_IVIR
