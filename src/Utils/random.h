// Random bytes from the operating system, and the key lengths of ciphers.
// This header is for applications: the library itself doesn't use it.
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
  bool Generate(void* pBuffer, int32_t nSize);  // returns false on failure

 private:
  int fd_;
};
std::string GenerateRandomString(uint64_t length);  // empty on failure

// Returns the key length in bytes. flags is the mask that CCipherNegotiator::GetAesCaps writes. If it contains "RPAC"
// or "ROAE", the length is 24 for type 1 and 32 for type 2. In all other cases, it is 16.
int32_t GetCipherKeyLength(int32_t flags, int32_t type);
// Returns key, cut to at most GetCipherKeyLength bytes.
std::string TruncateKeyForCipher(const std::string& key, int32_t flags, int32_t type);

}  // namespace Quorin
