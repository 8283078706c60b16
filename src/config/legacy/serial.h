// Legacy records: serial ports, and the PTZ cameras that they control.
#pragma once
#include <cstddef>
#include <cstdint>

namespace Quorin {

struct LegacySerialPort {
  uint8_t DataBits;  // number of data bits minus 5
  uint8_t StopBits;  // 0 one, 1 one and a half, 2 two; 255 any other, not written
  uint8_t Parity;    // 0 none, 1 odd, 2 even, 3 mark, 4 space; 255 any other, written as null
  // Index into 300, 600, 1200, 2400, 4800, 9600, 19200, 38400, 57600, 115200; 10 any other, written as null.
  uint8_t BaudRate;
  uint8_t Protocol;  // index in Protocols (for cameras) or Functions (for ports); 255 any other, not written
  uint8_t Reserved;
  uint8_t Address, NumberInMatrixs;  // only for cameras
};

// "Ptz" reads and writes only Drives, "Comm" only Ports. The caller sets all other members.
struct LegacyPtzConfig {
  char Reserved[4];
  uint32_t ProtocolCount;
  char Protocols[100][16];
  LegacySerialPort Drives[16];  // the PTZ camera of each channel
  uint32_t FunctionCount;
  char Functions[10][16];
  uint32_t PortCount;  // how many Ports to write; reading ignores it
  LegacySerialPort Ports[16];
};
static_assert(offsetof(LegacyPtzConfig, FunctionCount) == 1736 && offsetof(LegacyPtzConfig, Ports) == 1904);

}  // namespace Quorin
