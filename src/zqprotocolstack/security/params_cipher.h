// Encrypts the parameters of requests. In encrypted "params", the member "content" contains the parameters, encrypted
// with a symmetric key, and "salt" contains that key, encrypted with the device's public key. "cipher" is the name of
// the symmetric cipher.
//
// The caller should create a new key from random bytes for each request, and pass an empty salt with it. A reused key
// weakens the encryption, above all with SM4.
#pragma once
#include <memory>

#include "Utils/crypto_util.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

// Holds the device's public key, the caller's key and salt, and the cipher that uses them.
class ParamsCipher {
 public:
  ParamsCipher() = default;
  ParamsCipher& operator=(const ParamsCipher& other);  // the copy doesn't share the cipher of `other`
  // The parameters are those of SecureRequest::Init.
  void Init(const std::string& n, const std::string& e, int flags, int algorithm, const std::string& key,
            const std::string& salt);
  bool HasPublicKey() const { return !m_strN.empty() && !m_strE.empty(); }
  bool HasCipher() const { return m_pCryptoUtil != nullptr; }
  // Returns the salt that the caller passed to Init. If that salt is empty, Encrypt replaces it by a new one.
  const std::string& GetSalt() const { return m_strSalt; }

  // The Encrypt and Decrypt functions return false on failure. The caller must check HasCipher first, except for the
  // second Encrypt function, which does that itself.

  // Encrypts the string, and replaces `params` by an object with "content", "salt" and "cipher".
  bool Encrypt(const std::string& plaintext, Json::Value& params);
  // Writes the record as JSON, encrypts that and stores it in root["params"].
  bool Encrypt(const RecordRef& record, Json::Value& root);

  static bool IsEncrypted(const Json::Value& params);
  // DecryptReply works only after Encrypt or DecryptNotice, which pass the key to the cipher.
  bool DecryptReply(const Json::Value& params, std::string& plaintext);
  bool DecryptNotice(const Json::Value& params, std::string& plaintext);

 private:
  std::string m_strN, m_strE, m_strKey, m_strSalt;
  int m_nFlags = 0, m_nAlgorithm = -1;
  std::unique_ptr<CCryptoUtil> m_pCryptoUtil;
};

// Wraps another request, to encrypt its parameters and to decrypt its reply.
class CJsonParamsEncryptREQ : public IREQ {
 public:
  using IREQ::IREQ;

  // `jsonReq` must exist until it has read the reply. The other parameters are those of SecureRequest::Init.
  void Init(const RequestInfo& info, IREQ* jsonReq, const std::string& n, const std::string& e, int flags,
            int algorithm, const std::string& key, const std::string& salt);
  std::string GetSalt() const { return m_cipher.GetSalt(); }

  char* Serialize(int* outLen) override;
  int Deserialize(const char* text, int len) override;

  // Encrypts the "params" of a message that the caller built. Returns the message as a new string, which the caller
  // must delete[], or null on failure. The string ends with 33 zero bytes, which outLen includes.
  virtual char* EncryptParams(int* outLen, Json::Value& root);
  // Decrypts the parameters of a notification to `out`. If they aren't encrypted, copies the whole notification to
  // `out`. Returns 0 or an error code.
  virtual int DecryptText(const char* text, int len, std::string& out);

 private:
  IREQ* m_pJsonReq = nullptr;
  ParamsCipher m_cipher;
};

// A request that encrypts its own parameters. It doesn't read the reply into m_stuOut: a derived class can do that in
// ParseResult.
//
// Parameters of Init:
//   n, e       the two parts of the device's public key, in hexadecimal digits
//   flags      the ciphers that the device accepts: `caps` of CCipherNegotiator
//   algorithm  0 AES, 1 SM4, for which the application must load OpenSSL (Utils/openssl_mgr.h)
//   key        16 random bytes, for AES also 24 or 32
//   salt       empty for a new key; for the key of an earlier request, the result of its GetSalt
template <Key method, class In, class Out = NoRecord> class SecureRequest : public Request<method, In, Out> {
 public:
  void Init(const RequestInfo& info, const In& in, const std::string& n, const std::string& e, int flags, int algorithm,
            const std::string& key, const std::string& salt) {
    this->SetRequest(info, in);
    m_cipher.Init(n, e, flags, algorithm, key, salt);
  }
  std::string GetSalt() const { return m_cipher.GetSalt(); }

 protected:
  bool PacketParams(Json::Value& root) override { return m_cipher.Encrypt(this->m_in, root); }
  bool ParseResult(const Json::Value& root) override { return IREQ::ParseResult(root); }

 private:
  ParamsCipher m_cipher;
};

}  // namespace Quorin
