#include "Utils/rsa_cipher.h"

#include <cryptopp/nbtheory.h>
#include <cryptopp/osrng.h>
#include <cryptopp/rsa.h>

#include <algorithm>
#include <mutex>

#include "Utils/hex.h"

namespace Quorin {

using CryptoPP::AutoSeededRandomPool;
using CryptoPP::Integer;
using Pkcs = CryptoPP::RSAES<CryptoPP::PKCS1v15>;
using Oaep = CryptoPP::RSAES<CryptoPP::OAEP<CryptoPP::SHA1>>;

struct CRsaCipher::Keys {
  CryptoPP::InvertibleRSAFunction privateKey;
  CryptoPP::RSAFunction publicKey;
  bool hasPrivate = false, hasPublic = false;
};

// Makes Crypto++ build these objects now. If it built them at their first use, other threads could see them half-built
// on AArch64.
static void BuildTables() {
  unsigned count;
  CryptoPP::GetPrimeTable(count);
  CryptoPP::Singleton<CryptoPP::PKCS_EncryptionPaddingScheme>().Ref();
  CryptoPP::Singleton<CryptoPP::OAEP<CryptoPP::SHA1>>().Ref();
}

CRsaCipher::CRsaCipher(int32_t modulusBits, int32_t selector)
    : keys_(new Keys), bits_(modulusBits), selector_(selector) {
  static std::once_flag once;
  std::call_once(once, BuildTables);
}
CRsaCipher::CRsaCipher(const Integer& n, const Integer& d, const Integer& e, int32_t selector)
    : CRsaCipher(0, selector) {
  SetPrivateKey(n, d, e);
  SetPublicKey(n, e);
}
CRsaCipher::~CRsaCipher() = default;

const CryptoPP::InvertibleRSAFunction& CRsaCipher::SetPrivateKey(const Integer& n, const Integer& d, const Integer& e) {
  keys_->hasPrivate = true;
  try {
    keys_->privateKey.Initialize(n, e, d);
  } catch (const std::exception&) {  // for example, the key is invalid
    keys_->privateKey = {};
  }
  return keys_->privateKey;
}
const CryptoPP::RSAFunction& CRsaCipher::SetPublicKey(const Integer& n, const Integer& e) {
  keys_->publicKey.Initialize(n, e);
  keys_->hasPublic = true;
  return keys_->publicKey;
}

void CRsaCipher::GenerateMissingKeys() {
  if (!keys_->hasPrivate) {
    AutoSeededRandomPool random;
    keys_->privateKey.GenerateRandomWithKeySize(random, bits_);
    keys_->hasPrivate = true;
  }
  if (!keys_->hasPublic) SetPublicKey(keys_->privateKey.GetModulus(), keys_->privateKey.GetPublicExponent());
}

std::string CRsaCipher::Encrypt(const std::string& plaintext) try {
  if (!keys_->hasPublic) GenerateMissingKeys();
  const Integer& n = keys_->publicKey.GetModulus();
  const int32_t maxLength = int32_t(n.ByteCount()) - (selector_ ? 42 : 11);  // of the text in a block
  if (maxLength < 1 || n.IsNegative()) return "";

  const Pkcs::Encryptor pkcs(keys_->publicKey);
  const Oaep::Encryptor oaep(keys_->publicKey);
  const CryptoPP::PK_Encryptor& encryptor = selector_ ? static_cast<const CryptoPP::PK_Encryptor&>(oaep) : pkcs;
  AutoSeededRandomPool random;
  std::string all;
  for (size_t at = 0; at < plaintext.size(); at += maxLength) {
    const size_t length = std::min<size_t>(maxLength, plaintext.size() - at);
    std::string block(encryptor.CiphertextLength(length), 0);
    encryptor.Encrypt(random, reinterpret_cast<const uint8_t*>(&plaintext[at]), length,
                      reinterpret_cast<uint8_t*>(block.data()));
    all += BytesToHex(block);
  }
  return all;
} catch (const std::exception&) {  // for example, the key is invalid
  return "";
}

std::string CRsaCipher::Decrypt(const std::string& hex) try {
  if (!keys_->hasPrivate) GenerateMissingKeys();
  const Pkcs::Decryptor pkcs(keys_->privateKey);
  const Oaep::Decryptor oaep(keys_->privateKey);
  const CryptoPP::PK_Decryptor& decryptor = selector_ ? static_cast<const CryptoPP::PK_Decryptor&>(oaep) : pkcs;
  AutoSeededRandomPool random;
  const size_t size = keys_->privateKey.GetModulus().ByteCount();
  std::string all, block(size, 0);
  for (size_t at = 0; at < hex.size(); at += 2 * size) {
    if (!size || hex.size() - at < 2 * size) return "";
    HexToBytes(&hex[at], int32_t(2 * size), block.data());
    std::string text(decryptor.MaxPlaintextLength(size), 0);
    const CryptoPP::DecodingResult result = decryptor.Decrypt(random, reinterpret_cast<const uint8_t*>(block.data()),
                                                              size, reinterpret_cast<uint8_t*>(text.data()));
    if (!result.isValidCoding) return "";
    all.append(text, 0, result.messageLength);
  }
  return all;
} catch (const std::exception&) { return ""; }

}  // namespace Quorin
