// The ciphers of a session with a device: its texts travel under a symmetric key, and that key travels under the
// device's public key.
#pragma once
#include <cstdint>
#include <string>

#include "Utils/sm_cipher.h"

namespace Quorin {

struct AesCipherParams {
  std::string key;      // 16, 24 or 32 bytes
  int32_t mode = 0;     // 0 ECB, 1 CBC with the fixed IV, 2 OFB with the one below
  int32_t padding = 1;  // 1 zeros, 2 PKCS #7
  std::string iv;       // 16 bytes
};
// These append to out, and only when they succeed.
bool AesEncrypt(const AesCipherParams& params, const std::string& plaintext, std::string& out);
bool AesDecrypt(const AesCipherParams& params, const std::string& ciphertext, std::string& out);

struct CBase64Codec {
  bool Encode(const std::string& bytes, std::string& out);
  bool Decode(const std::string& base64, std::string& out);
};

// In one call; the flags are those of SetFlags below.
bool AesDecryptText(const std::string& base64, std::string& plaintext, const std::string& key, int32_t flags);

struct RsaWrapParams {
  std::string n, e;     // in hexadecimal digits
  int32_t padding = 0;  // 0 PKCS #1 version 1.5, 1 OAEP

  void WrapKey(const std::string& key, std::string& wrappedKey) const;  // leaves it as it is on failure
};

struct CipherTextParts {
  std::string salt;     // the key, enciphered and in hexadecimal digits
  std::string cipher;   // the name of the algorithm
  std::string content;  // the enciphered text in Base64
};

// This one does nothing and succeeds.
class CCryptoUtil {
 public:
  virtual ~CCryptoUtil() = default;
  // N and E are the device's public key in hexadecimal digits: modulus and exponent, or the coordinates of a point.
  virtual bool EncryptData(const std::string& plaintext, const std::string& n, const std::string& e,
                           CipherTextParts& out);
  virtual bool DecryptData(const std::string& base64, std::string& plaintext);
  virtual bool DecryptRaw(const std::string& bytes, std::string& out);  // enciphers: the same for a stream cipher
  virtual bool DecryptRawEx(const std::string& bytes, std::string& out);
  virtual void SetFlags(int32_t flags);  // the ciphers that the device accepts
  virtual void SetIV(const std::string& iv);
  virtual void SetKey(const std::string& key);
  virtual void SetKey2(const std::string& salt);  // of an earlier text under this key; empty for a new key
  virtual void SetPadding(int32_t padding);
  virtual void SetCipherMode(int32_t mode);
  virtual std::string GetAlgorithmName();
  virtual void Reserved13(int32_t);
};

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
  bool EncryptData(const std::string& plaintext, const std::string& n, const std::string& e,
                   CipherTextParts& out) override;  // in the mode that the flags say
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

CCryptoUtil* CreateCryptoUtil(int32_t algorithm, int32_t flags);  // 0 AES, 1 SM4, else null; for the caller to delete

}  // namespace Quorin
