#include "Utils/md5.h"

#define CRYPTOPP_ENABLE_NAMESPACE_WEAK 1
#include <cryptopp/md5.h>

#include <cstring>

#include "Utils/hex.h"

namespace Quorin::Utils {

struct Md5Context {
  CryptoPP::Weak::MD5 hash;
  unsigned char digest[16];
  bool finished = false;
};

CMd5::CMd5() : context_(new Md5Context) {}
CMd5::~CMd5() = default;

void CMd5::init() {
  context_->hash.Restart();
  context_->finished = false;
}

void CMd5::update(const void* data, uint64_t length) {
  if (!data || !length) return;
  context_->finished = false;
  context_->hash.Update(static_cast<const unsigned char*>(data), length);
}

void CMd5::final(unsigned char* digest) {
  if (!digest) return;
  if (!context_->finished) context_->hash.Final(context_->digest);
  context_->finished = true;
  std::memcpy(digest, context_->digest, sizeof context_->digest);
}

void CMd5::hex(char* text) {
  if (!text) return;
  unsigned char digest[16];
  final(digest);
  BytesToHex(digest, sizeof digest, false, text);
}

}  // namespace Quorin::Utils
