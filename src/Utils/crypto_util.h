// The ciphers of a session with a device, and Base64. A text is encrypted with a symmetric key (AES or SM4), and that
// key with the public key of the device (RSA or SM2).
#pragma once
#include <cstdint>
#include <string>

#include "Utils/sm_cipher.h"

namespace Quorin {

struct AesCipherParams {
  std::string key;      // 16, 24 or 32 bytes
  int32_t mode = 0;     // 0 ECB, 1 CBC with FixedIV, 2 OFB with iv
  int32_t padding = 1;  // 1 zeros, 2 PKCS #7; leave it at 1 for OFB, which needs no padding
  std::string iv;       // 16 bytes; for OFB only
};
// AesEncrypt and AesDecrypt append their result to `out`. On failure they return false and leave `out` unchanged.
// AesDecrypt doesn't remove the zeros with which AesEncrypt has padded the plaintext.
bool AesEncrypt(const AesCipherParams& params, const std::string& plaintext, std::string& out);
bool AesDecrypt(const AesCipherParams& params, const std::string& ciphertext, std::string& out);

// Encode and Decode append their result to `out`. Decode skips invalid characters. When memory is short, both return
// false and leave `out` unchanged.
struct CBase64Codec {
  bool Encode(const std::string& bytes, std::string& out);
  bool Decode(const std::string& base64, std::string& out);
};

// Decodes Base64 and decrypts the bytes with AES, in the mode that SelectAesMode chooses for the flags. The zeros of
// the padding stay at the end of plaintext. On failure, returns false and leaves plaintext unchanged.
bool AesDecryptText(const std::string& base64, std::string& plaintext, const std::string& key, int32_t flags);

struct RsaWrapParams {
  std::string n, e;     // modulus and exponent of the public key, in hexadecimal digits
  int32_t padding = 0;  // 0 PKCS #1 version 1.5, 1 OAEP

  // Encrypts key with the public key. On failure, wrappedKey stays unchanged.
  void WrapKey(const std::string& key, std::string& wrappedKey) const;
};

struct CipherTextParts {
  std::string salt;     // the symmetric key, encrypted with the public key, in hexadecimal digits
  std::string cipher;   // the name of the symmetric cipher, like "AES-128"
  std::string content;  // the encrypted text in Base64
};

// The interface of the ciphers. On failure, functions that return bool return false and leave the output unchanged. The
// functions of this base class do nothing, and return true or an empty string.
class CCryptoUtil {
 public:
  virtual ~CCryptoUtil() = default;
  // Encrypts plaintext with the symmetric key, and the symmetric key with the device's public key. n and e are the
  // public key in hexadecimal digits: modulus and exponent for RSA, the coordinates x and y for SM2. The object keeps
  // the encrypted symmetric key for the next calls: see SetKey2.
  virtual bool EncryptData(const std::string& plaintext, const std::string& n, const std::string& e,
                           CipherTextParts& out);
  virtual bool DecryptData(const std::string& base64, std::string& plaintext);
  // Encrypts, despite its name. In OFB mode that is the same as decrypting.
  virtual bool DecryptRaw(const std::string& bytes, std::string& out);
  virtual bool DecryptRawEx(const std::string& bytes, std::string& out);  // decrypts
  virtual void SetFlags(int32_t flags);  // the accepted ciphers: caps of CCipherNegotiator
  virtual void SetIV(const std::string& iv);
  virtual void SetKey(const std::string& key);
  // Sets the encrypted symmetric key (`salt` of an earlier CipherTextParts), so that EncryptData needn't encrypt the
  // key again. When the symmetric or the public key changes, call SetKey2 with an empty string, and the next
  // EncryptData encrypts the key anew.
  virtual void SetKey2(const std::string& salt);
  virtual void SetPadding(int32_t padding);  // 1 zeros, 2 PKCS #7
  virtual void SetCipherMode(int32_t mode);  // 0 ECB, 1 CBC, 2 OFB
  virtual std::string GetAlgorithmName();
  virtual void Reserved13(int32_t);
};

// The common part of CCryptoUtilAES and CCryptoUtilSM.
class CSessionCrypto : public CCryptoUtil {
 public:
  bool EncryptData(const std::string& plaintext, const std::string& n, const std::string& e,
                   CipherTextParts& out) override;
  bool DecryptData(const std::string& base64, std::string& plaintext) override;
  bool DecryptRaw(const std::string& bytes, std::string& out) override;
  bool DecryptRawEx(const std::string& bytes, std::string& out) override;
  void SetFlags(int32_t flags) override { flags_ = flags; }
  void SetKey2(const std::string& salt) override { salt_ = salt; }

 protected:
  explicit CSessionCrypto(int32_t flags) : flags_(flags) {}
  virtual bool Encrypt(const std::string& plaintext, std::string& out) = 0;
  virtual bool Decrypt(const std::string& ciphertext, std::string& out) = 0;
  virtual void WrapKey(const std::string& n, const std::string& e, std::string& salt) = 0;

  int32_t flags_;

 private:
  std::string salt_;
};

class CCryptoUtilAES : public CSessionCrypto {
 public:
  explicit CCryptoUtilAES(int32_t flags = 0) : CSessionCrypto(flags) {}
  // Encrypts in the mode that SelectAesMode chooses for the flags. This mode replaces the one from SetCipherMode, also
  // for later calls.
  bool EncryptData(const std::string& plaintext, const std::string& n, const std::string& e,
                   CipherTextParts& out) override;
  void SetIV(const std::string& iv) override { params_.iv = iv; }
  void SetKey(const std::string& key) override { params_.key = key; }
  void SetPadding(int32_t padding) override { params_.padding = padding; }
  void SetCipherMode(int32_t mode) override { params_.mode = mode; }
  std::string GetAlgorithmName() override;

 protected:
  bool Encrypt(const std::string& plaintext, std::string& out) override;
  bool Decrypt(const std::string& ciphertext, std::string& out) override;
  void WrapKey(const std::string& n, const std::string& e, std::string& salt) override;

 private:
  AesCipherParams params_;
};

// Always uses OFB without padding: ignores the flags, the mode and the padding.
class CCryptoUtilSM : public CSessionCrypto {
 public:
  explicit CCryptoUtilSM(int32_t flags = 0) : CSessionCrypto(flags) {}
  void SetIV(const std::string& iv) override { context_.iv = iv; }
  void SetKey(const std::string& key) override { context_.key = key; }
  std::string GetAlgorithmName() override;

 protected:
  bool Encrypt(const std::string& plaintext, std::string& out) override;
  bool Decrypt(const std::string& ciphertext, std::string& out) override;
  void WrapKey(const std::string& n, const std::string& e, std::string& salt) override;

 private:
  SmCipherContext context_;
};

// Returns a new cipher, which the caller must delete: AES for algorithm 0, SM4 for 1, null for any other.
CCryptoUtil* CreateCryptoUtil(int32_t algorithm, int32_t flags);

}  // namespace Quorin
