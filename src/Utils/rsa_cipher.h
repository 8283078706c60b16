// Encrypts and decrypts strings of any length with RSA, block by block.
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
  // selector chooses the padding: 0 PKCS #1 version 1.5, otherwise OAEP with SHA-1. The object generates missing keys
  // when it needs them: a private key with modulusBits bits, and the public key that belongs to the private key.
  CRsaCipher(int32_t modulusBits, int32_t selector);
  CRsaCipher(const CryptoPP::Integer& n, const CryptoPP::Integer& d, const CryptoPP::Integer& e, int32_t selector);
  ~CRsaCipher();

  const CryptoPP::InvertibleRSAFunction& SetPrivateKey(const CryptoPP::Integer& n, const CryptoPP::Integer& d,
                                                       const CryptoPP::Integer& e);
  const CryptoPP::RSAFunction& SetPublicKey(const CryptoPP::Integer& n, const CryptoPP::Integer& e);

  // Encrypt returns upper-case hexadecimal digits, which Decrypt reads. Both return an empty string on failure.
  std::string Encrypt(const std::string& plaintext);
  std::string Decrypt(const std::string& hex);

 private:
  void GenerateMissingKeys();

  struct Keys;
  const std::unique_ptr<Keys> keys_;
  const int32_t bits_, selector_;
};

}  // namespace Quorin
