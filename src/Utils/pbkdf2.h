// Keys from passwords: PBKDF2 with HMAC-SHA-256.
#pragma once
#include <cstdint>
#include <string>

namespace Quorin {

struct PBKDF2Input {
  uint8_t byPurpose = 10;  // does not change the key
  uint32_t nIterations = 500;
  std::string strContent, strSalt;
};

class PBKDF2Algorithm {
 public:
  void SetKeyLength(int32_t length) { length_ = length; }
  int32_t DeriveKey(const PBKDF2Input& stuIn, std::string& key);  // 0, or -1 with the key as it was

 private:
  int32_t length_ = 32;
};

}  // namespace Quorin
