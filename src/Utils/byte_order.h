// Writes and reads integers in little-endian or big-endian byte order, whatever the order of the machine.
#pragma once
#include <cstdint>

namespace Quorin {

inline void PutUInt16(uint32_t value, uint8_t* out, bool littleEndian) {
  const int low = littleEndian ? 0 : 1, high = 1 - low;
  out[low] = value & 0xff;
  out[high] = value >> 8 & 0xff;
}
inline void PutUInt32(uint32_t value, uint8_t* out, bool littleEndian) {
  const int low = littleEndian ? 0 : 2, high = 2 - low;
  PutUInt16(value, out + low, littleEndian);
  PutUInt16(value >> 16, out + high, littleEndian);
}
inline int16_t GetInt16(const uint8_t* in, bool littleEndian) {
  const int low = littleEndian ? 0 : 1, high = 1 - low;
  return int16_t(in[low] | in[high] << 8);
}
inline uint32_t GetUInt32(const uint8_t* in, bool littleEndian) {
  const int low = littleEndian ? 0 : 2, high = 2 - low;
  return uint16_t(GetInt16(in + low, littleEndian)) | uint32_t(uint16_t(GetInt16(in + high, littleEndian))) << 16;
}

}  // namespace Quorin
