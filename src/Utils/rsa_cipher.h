// RSA for texts of any length, which are cut into blocks.
#pragma once
#include <cstdint>
#include <memory>
#include <string>

namespace CryptoPP {
class Integer;
class InvertibleRSAFunction;
class RSAFunction;
}  // namespace CryptoPP

namespace Quorin {

class CRsaCipher {
 public:
  // With selector 0 the padding is that of PKCS #1 version 1.5, else OAEP with SHA-1. Keys that are not set are made
  // when they are first needed.
  CRsaCipher(int32_t modulusBits, int32_t selector);
  CRsaCipher(const CryptoPP::Integer& n, const CryptoPP::Integer& d, const CryptoPP::Integer& e, int32_t selector);
  ~CRsaCipher();

  const CryptoPP::InvertibleRSAFunction& SetPrivateKey(const CryptoPP::Integer& n, const CryptoPP::Integer& d,
                                                       const CryptoPP::Integer& e);
  const CryptoPP::RSAFunction& SetPublicKey(const CryptoPP::Integer& n, const CryptoPP::Integer& e);

  // From bytes to upper-case hexadecimal digits and back; an empty text on failure.
  std::string Encrypt(const std::string& plaintext);
  std::string Decrypt(const std::string& hex);

 private:
  void MakeKeys();

  struct Keys;
  const std::unique_ptr<Keys> keys_;
  const int32_t bits_, selector_;
};

}  // namespace Quorin
