#include "Utils/pbkdf2.h"

#include <cryptopp/pwdbased.h>
#include <cryptopp/sha.h>

#include "Utils/log.h"

namespace Quorin {

static const uint8_t* Bytes(const std::string& text) { return reinterpret_cast<const uint8_t*>(text.data()); }

int32_t PBKDF2Algorithm::DeriveKey(const PBKDF2Input& stuIn, std::string& key) try {
  if (!stuIn.nIterations) {
    LOG(LogError, "Invalid params stuIn.nIterations:%u", stuIn.nIterations);
    return -1;
  }
  if (stuIn.strContent.empty() || stuIn.strSalt.empty()) {
    LOG(LogError, "stuIn.strContent or stuIn.strSalt is empty");
    return -1;
  }
  std::string derived(length_, 0);
  CryptoPP::PKCS5_PBKDF2_HMAC<CryptoPP::SHA256>().DeriveKey(
      reinterpret_cast<uint8_t*>(derived.data()), derived.size(), stuIn.byPurpose, Bytes(stuIn.strContent),
      stuIn.strContent.size(), Bytes(stuIn.strSalt), stuIn.strSalt.size(), stuIn.nIterations);
  key.swap(derived);
  return 0;
} catch (const std::exception&) {  // an invalid key length, or memory is short
  return -1;
}

}  // namespace Quorin
