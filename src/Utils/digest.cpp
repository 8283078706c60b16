#include "Utils/digest.h"

#include <cstdio>
#include <cstring>
#include <memory>

#include "Utils/hex.h"
#include "Utils/md5.h"

namespace Quorin {

void Md5Bytes(const void* data, uint32_t length, uint8_t* out) {
  Utils::CMd5 md5;
  md5.update(data, length);
  md5.final(out);
}

void Md5Hex(const void* data, uint32_t length, char* out) {
  Utils::CMd5 md5;
  md5.update(data, length);
  md5.hex(out);
}

void Md5HexUpper(const void* data, uint32_t length, char* out) {
  uint8_t digest[16];
  Md5Bytes(data, length, digest);
  BytesToHex(digest, sizeof digest, true, out);
}

bool Md5FileHexUpper(const char* path, char* out) {
  const std::unique_ptr<FILE, int (*)(FILE*)> file(path ? std::fopen(path, "rbe") : nullptr, std::fclose);
  if (!file || !out) return false;
  Utils::CMd5 md5;
  uint8_t chunk[4096], digest[16];
  while (const size_t length = std::fread(chunk, 1, sizeof chunk, file.get())) md5.update(chunk, length);
  if (std::ferror(file.get())) return false;
  md5.final(digest);
  BytesToHex(digest, sizeof digest, true, out);
  return true;
}

void MakeShortPasswordDigest(char* out, const char* text) {
  if (!out || !text) return;
  uint8_t digest[16];
  Md5Bytes(text, std::strlen(text), digest);
  for (int i = 0; i < 8; ++i)
    out[i] = "0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz"[(digest[2 * i] + digest[2 * i + 1]) % 62];
  out[8] = 0;
}

}  // namespace Quorin
