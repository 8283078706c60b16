// Serial ports, those that lead to the drives of cameras among them.
#pragma once
#include <cstddef>
#include <cstdint>

namespace Quorin {

struct LegacySerialPort {
  uint8_t DataBits;  // 0 for 5
  uint8_t StopBits;  // 0 one, 1 one and a half, 2 two
  uint8_t Parity;    // 0 none, 1 odd, 2 even, 3 mark, 4 space
  uint8_t BaudRate;  // 0 300, each step twice as fast up to 38400, 8 57600, 9 115200; 10 another, not written
  uint8_t Protocol;  // its place in the list of names; 255 another, not written
  uint8_t Reserved;
  uint8_t Address, NumberInMatrixs;  // of a drive
};

struct LegacyPtzConfig {  // "Ptz", "Comm"
  char Reserved[4];
  uint32_t ProtocolCount;
  char Protocols[100][16];
  LegacySerialPort Drives[16];  // by channel
  uint32_t FunctionCount;
  char Functions[10][16];
  uint32_t PortCount;  // the caller's
  LegacySerialPort Ports[16];
};
static_assert(offsetof(LegacyPtzConfig, FunctionCount) == 1736 && offsetof(LegacyPtzConfig, Ports) == 1904);

}  // namespace Quorin
