#include "Utils/hex.h"

#include "Utils/log.h"

namespace Quorin {

uint8_t HexCharToNibble(char digit) {
  if (digit >= '0' && digit <= '9') return digit - '0';
  const char lower = digit | 32;  // 'A' becomes 'a', and 'a' stays
  return lower >= 'a' && lower <= 'f' ? lower - 'a' + 10 : 0;
}

char NibbleToHexChar(uint8_t nibble, bool upper) {
  return (upper ? "0123456789ABCDEF" : "0123456789abcdef")[nibble & 15];
}

int32_t HexToBytes(const char* text, int32_t length, void* out) {
  uint8_t* bytes = static_cast<uint8_t*>(out);
  for (int32_t i = 0; i + 1 < length; i += 2) *bytes++ = HexCharToNibble(text[i]) << 4 | HexCharToNibble(text[i + 1]);
  return length / 2;
}

int32_t BytesToHex(const void* bytes, int32_t length, bool upper, char* out) {
  for (int32_t i = 0; i < length; ++i) {
    const uint8_t byte = static_cast<const uint8_t*>(bytes)[i];
    *out++ = NibbleToHexChar(byte >> 4, upper);
    *out++ = NibbleToHexChar(byte, upper);
  }
  return 2 * length;
}

static std::string Hex(const void* bytes, size_t length, bool upper) {
  std::string text(2 * length, 0);
  BytesToHex(bytes, int32_t(length), upper, text.data());
  return text;
}
std::string BytesToHex(const std::string& bytes) { return Hex(bytes.data(), bytes.size(), true); }

int32_t BytesToHexLower(const void* bytes, uint32_t count, char* buffer, uint32_t size) {
  if (!bytes || !buffer || size < 2 * uint64_t(count) + 1) return 1;
  buffer[BytesToHex(bytes, int32_t(count), false, buffer)] = 0;
  return 0;
}

bool BytesToHexString(const void* data, int32_t len, bool upper, std::string& out) {
  if (!data || len < 1) {
    LOG(LogWarning, "param invalid, from:%p, len:%d", data, len);
    return false;
  }
  out = Hex(data, size_t(len), upper);
  return true;
}

void AppendHexLower(const void* data, int32_t len, std::string& out) {
  if (data && len > 0) out += Hex(data, size_t(len), false);
}

}  // namespace Quorin
