// Numbers as bytes in a chosen order, on any machine.
#pragma once
#include <cstdint>

namespace Quorin {

inline void PutUInt16(uint32_t value, uint8_t* out, bool littleEndian) {
  out[!littleEndian] = value & 0xff;
  out[littleEndian] = value >> 8 & 0xff;
}
inline void PutUInt32(uint32_t value, uint8_t* out, bool littleEndian) {
  PutUInt16(value, out + (littleEndian ? 0 : 2), littleEndian);
  PutUInt16(value >> 16, out + (littleEndian ? 2 : 0), littleEndian);
}
inline int16_t GetInt16(const uint8_t* in, bool littleEndian) {
  return int16_t(in[!littleEndian] | in[littleEndian] << 8);
}
inline uint32_t GetUInt32(const uint8_t* in, bool littleEndian) {
  const uint32_t first = uint16_t(GetInt16(in, littleEndian)), second = uint16_t(GetInt16(in + 2, littleEndian));
  return littleEndian ? first | second << 16 : first << 16 | second;
}

}  // namespace Quorin
