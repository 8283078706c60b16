// Computes MD5 digests. Once final or hex has returned a digest, further calls return the same one, until init or more
// data for update begins a new digest.
#pragma once
#include <cstdint>
#include <memory>

namespace Quorin::Utils {

struct Md5Context;

class CMd5 {
 public:
  CMd5();
  ~CMd5();

  void init();
  void update(const void* data, uint64_t length);
  void final(unsigned char* digest);  // 16 bytes
  void hex(char* text);               // 32 lower-case digits, without a terminator

 private:
  const std::unique_ptr<Md5Context> context_;
};

}  // namespace Quorin::Utils
