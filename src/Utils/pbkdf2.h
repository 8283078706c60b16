// Derives keys from passwords with PBKDF2 and HMAC-SHA-256.
#pragma once
#include <cstdint>
#include <string>

namespace Quorin {

struct PBKDF2Input {
  uint8_t byPurpose = 10;  // has no influence on the key
  uint32_t nIterations = 500;
  std::string strContent;  // the password
  std::string strSalt;
};

class PBKDF2Algorithm {
 public:
  void SetKeyLength(int32_t length) { length_ = length; }
  int32_t DeriveKey(const PBKDF2Input& stuIn, std::string& key);  // returns 0, or -1 and leaves key unchanged

 private:
  int32_t length_ = 32;
};

}  // namespace Quorin
