// Encrypts the parameters of requests. Encrypted "params" have only the members "salt", "cipher" and "content".
//
// The caller creates the key from random bytes. Each request needs a new key and an empty salt: SM4 encrypts all texts
// under one key with the same key stream, so two of them would reveal each other.
#pragma once
#include <memory>

#include "Utils/crypto_util.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

// Holds the device's public key, the caller's key and salt, and the cipher that uses them.
class ParamsCipher {
 public:
  ParamsCipher() = default;
  ParamsCipher& operator=(const ParamsCipher& other);  // copies the keys and creates a new cipher
  void Init(const std::string& n, const std::string& e, int flags, int algorithm, const std::string& key,
            const std::string& salt);
  bool HasPublicKey() const { return !m_strN.empty() && !m_strE.empty(); }
  bool HasCipher() const { return m_pCryptoUtil != nullptr; }
  // Returns the salt that the caller passed to Init. If it was empty, returns the salt that was generated for the first
  // text.
  const std::string& GetSalt() const { return m_strSalt; }

  bool Encrypt(const std::string& plaintext, Json::Value& params);
  bool Encrypt(const RecordRef& record, Json::Value& root);  // writes to root["params"]

  static bool IsEncrypted(const Json::Value& params);
  // DecryptReply uses the key of the last text that was encrypted, DecryptNotice the key that Init got.
  bool DecryptReply(const Json::Value& params, std::string& plaintext);
  bool DecryptNotice(const Json::Value& params, std::string& plaintext);

 private:
  std::string m_strN, m_strE, m_strKey, m_strSalt;
  int m_nFlags = 0, m_nAlgorithm = -1;
  std::unique_ptr<CCryptoUtil> m_pCryptoUtil;
};

// Wraps another request: sends it with encrypted parameters, and passes the decrypted reply to it.
class CJsonParamsEncryptREQ : public IREQ {
 public:
  using IREQ::IREQ;

  // jsonReq must live as long as this object. The other parameters are those of SecureRequest::Init.
  void Init(const RequestInfo& info, IREQ* jsonReq, const std::string& n, const std::string& e, int flags,
            int algorithm, const std::string& key, const std::string& salt);
  std::string GetSalt() const { return m_cipher.GetSalt(); }

  char* Serialize(int* outLen) override;
  int Deserialize(const char* text, int len) override;

  // Encrypts the "params" of a message that the caller built. Returns the message as a new string, which the caller
  // must delete[], or null on failure. It ends with 33 zero bytes, which outLen includes.
  virtual char* EncryptParams(int* outLen, Json::Value& root);
  // Decrypts the parameters of a notification to out. If they aren't encrypted, out gets the whole text. Returns 0 or
  // an error code.
  virtual int DecryptText(const char* text, int len, std::string& out);

 private:
  IREQ* m_pJsonReq = nullptr;
  ParamsCipher m_cipher;
};

// A request that encrypts its own parameters. It succeeds unless the device refuses.
//
// Parameters of Init: n and e are the device's public key, in hexadecimal digits. flags are the ciphers that the device
// accepts (CCryptoUtil::SetFlags). algorithm is 0 for AES, 1 for SM4. key has 16 random bytes, or for AES also 24 or
// 32; without a key nothing is sent. If salt is empty, a new one is generated.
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
