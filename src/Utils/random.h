// Random bytes from the operating system, and keys of the length that a cipher takes.
#pragma once
#include <cstdint>
#include <string>

namespace Quorin {

class RandomNumberGenerator {
 public:
  RandomNumberGenerator();
  ~RandomNumberGenerator();
  RandomNumberGenerator(const RandomNumberGenerator&) = delete;
  RandomNumberGenerator& operator=(const RandomNumberGenerator&) = delete;
  bool Generate(void* pBuffer, int32_t nSize);  // all of it or false

 private:
  int fd_;
};
std::string GenerateRandomString(uint64_t length);  // empty on failure

// The flags are the ciphers that a device accepts, the type is 1 for 192 bits and 2 for 256; any other is 128.
int32_t GetCipherKeyLength(int32_t flags, int32_t type);
std::string TruncateKeyForCipher(const std::string& key, int32_t flags, int32_t type);

}  // namespace Quorin
