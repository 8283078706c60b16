// Random bytes from the operating system, and the key lengths of ciphers.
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

// Returns the key length in bytes: 24 for type 1, 32 for type 2, otherwise 16. flags is the mask that
// CCipherNegotiator::GetAesCaps writes: if it has neither "RPAC" nor "ROAE", the length is always 16.
int32_t GetCipherKeyLength(int32_t flags, int32_t type);
// Returns the first GetCipherKeyLength bytes of key.
std::string TruncateKeyForCipher(const std::string& key, int32_t flags, int32_t type);

}  // namespace Quorin
