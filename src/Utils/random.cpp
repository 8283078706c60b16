#include "Utils/random.h"

#include <fcntl.h>
#include <unistd.h>

#include <cerrno>

#include "Utils/log.h"

namespace Quorin {

RandomNumberGenerator::RandomNumberGenerator() : fd_(open("/dev/urandom", O_RDONLY | O_CLOEXEC)) {
  if (fd_ < 0) LOG(LogError, "open /dev/urandom fail, error is %d", errno);
}
RandomNumberGenerator::~RandomNumberGenerator() {
  if (fd_ >= 0) close(fd_);
}

bool RandomNumberGenerator::Generate(void* pBuffer, int32_t nSize) {
  if (!pBuffer || nSize <= 0) {
    LOG(LogError, "pBuffer is %p, nSize is %d", pBuffer, nSize);
    return false;
  }
  if (fd_ < 0) {
    LOG(LogError, "fd is -1");
    return false;
  }
  for (char* to = static_cast<char*>(pBuffer); nSize > 0;) {
    const ssize_t n = read(fd_, to, nSize);
    if (n < 0 && errno != EINTR && errno != EAGAIN) return false;
    if (n <= 0) continue;
    to += n;
    nSize -= int32_t(n);
  }
  return true;
}

std::string GenerateRandomString(uint64_t length) try {
  if (length > INT32_MAX) return "";
  std::string bytes(length, 0);
  return RandomNumberGenerator().Generate(bytes.data(), int32_t(length)) ? bytes : "";
} catch (const std::exception&) {  // memory is short
  return "";
}

int32_t GetCipherKeyLength(int32_t flags, int32_t type) {
  const bool hasLongKeys = flags & 6;  // "RPAC" or "ROAE"
  if (hasLongKeys && type == 1) return 24;
  if (hasLongKeys && type == 2) return 32;
  return 16;
}
std::string TruncateKeyForCipher(const std::string& key, int32_t flags, int32_t type) {
  return key.substr(0, GetCipherKeyLength(flags, type));
}

}  // namespace Quorin
