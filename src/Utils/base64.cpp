/*
 * Converts between bytes and Base64 text in buffers that the caller sizes with the two Len
 * functions. The encoder turns three bytes into four characters and pads with "="; the decoder
 * collects six bits per character and writes a byte as soon as it has eight.
 */
#include "Utils/base64.h"

#include <array>

namespace Quorin {

static constexpr char Alphabet[] = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";
static constexpr uint8_t NotBase64 = 64;
static constexpr std::array<uint8_t, 256> Values = [] {  // the index of a character in Alphabet, or NotBase64
  std::array<uint8_t, 256> values;
  values.fill(NotBase64);
  for (uint8_t i = 0; i < 64; ++i) values[uint8_t(Alphabet[i])] = i;
  return values;
}();

int32_t Base64EncodeLen(int32_t length) { return (length + 2) / 3 * 4 + 1; }

int32_t Base64Encode(char* out, const char* bytes, int32_t length) {
  char* to = out;
  for (int32_t i = 0; i < length; i += 3) {
    const int32_t left = length - i;
    // The casts to uint8_t keep negative chars from spreading sign bits over the group. The single
    // byte "M" (77) gives the indexes 19 and 16, so "TQ==".
    const uint32_t group = uint32_t(uint8_t(bytes[i])) << 16 | (left > 1 ? uint8_t(bytes[i + 1]) : 0) << 8 |
                           (left > 2 ? uint8_t(bytes[i + 2]) : 0);
    *to++ = Alphabet[group >> 18];
    *to++ = Alphabet[group >> 12 & 63];
    *to++ = left > 1 ? Alphabet[group >> 6 & 63] : '=';
    *to++ = left > 2 ? Alphabet[group & 63] : '=';
  }
  *to++ = 0;
  return int32_t(to - out);
}

int32_t Base64DecodeLen(const char* text) {
  int32_t length = 0;
  while (Values[uint8_t(text[length])] != NotBase64) ++length;
  // This is an upper bound: "TQ==" has two characters before the padding, which gives 4, though
  // Base64Decode writes only 2 bytes.
  return (length + 3) / 4 * 3 + 1;
}

int32_t Base64Decode(char* out, const char* text) {
  char* to = out;
  uint32_t bits = 0;
  int bitCount = 0;  // how many of the lowest bits of `bits` are not yet written
  for (; Values[uint8_t(*text)] != NotBase64; ++text) {
    // The bits that this shift pushes out at the top are already written.
    bits = bits << 6 | Values[uint8_t(*text)];
    bitCount += 6;
    if (bitCount >= 8) {
      bitCount -= 8;
      *to++ = char(bits >> bitCount);
    }
  }
  *to = 0;
  return int32_t(to - out);
}

}  // namespace Quorin
