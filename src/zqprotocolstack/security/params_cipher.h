// Enciphered parameters: in place of their own members they have "salt", "cipher" and "content". A key that callers
// give is their own random bytes; each request gets a new one and an empty salt, for SM4 has one key stream for a key.
#pragma once
#include <memory>

#include "Utils/crypto_util.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

// What a session agreed on, and its cipher.
class ParamsCipher {
 public:
  ParamsCipher() = default;
  ParamsCipher& operator=(const ParamsCipher& other);  // with a cipher of its own
  void Init(const std::string& n, const std::string& e, int flags, int algorithm, const std::string& key,
            const std::string& salt);
  bool HasPublicKey() const { return !m_strN.empty() && !m_strE.empty(); }
  bool HasCipher() const { return m_pCryptoUtil != nullptr; }
  const std::string& GetSalt() const { return m_strSalt; }  // unless it was given, that of the first text

  bool Encrypt(const std::string& plaintext, Json::Value& params);
  bool Encrypt(const HeldRecord& record, Json::Value& root);  // into its "params"

  // Content that was enciphered under the key of the last text sent, or under the session's.
  static bool IsEncrypted(const Json::Value& params);
  bool DecryptReply(const Json::Value& params, std::string& plaintext);
  bool DecryptNotice(const Json::Value& params, std::string& plaintext);

 private:
  std::string m_strN, m_strE, m_strKey, m_strSalt;
  int m_nFlags = 0, m_nAlgorithm = -1;
  std::unique_ptr<CCryptoUtil> m_pCryptoUtil;
};

// Sends another request with its parameters enciphered, and hands it the deciphered reply.
class CJsonParamsEncryptREQ : public IREQ {
 public:
  using IREQ::IREQ;

  // The request must stay alive. N and E are the device's public key, the algorithm is 0 for AES and 1 for SM4.
  void Init(const RequestInfo& info, IREQ* jsonReq, const std::string& n, const std::string& e, int flags,
            int algorithm, const std::string& key, const std::string& salt);
  std::string GetSalt() const { return m_cipher.GetSalt(); }

  char* Serialize(int* outLen) override;
  int Deserialize(const char* text, int len) override;

  // The same for an envelope of the caller's, whose text is followed by 33 zeros that count, and for a notification.
  virtual char* EncryptParams(int* outLen, Json::Value& root);
  virtual int DecryptText(const char* text, int len, std::string& out);

 private:
  IREQ* m_pJsonReq = nullptr;
  ParamsCipher m_cipher;
};

// Sends its own record enciphered. Any reply will do, unless the device refuses. What Init takes of the device's key, n
// and e, are hexadecimal digits; flags tell the ciphers that it accepts. The key is 16 random bytes, for AES also 24 or
// 32; without one nothing is sent. An empty salt is made anew.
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
