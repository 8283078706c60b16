#include "zqprotocolstack/system/secure_calls.h"

#include <utility>

#include "Json/value.h"
#include "Utils/log.h"

namespace Quorin {

using Json::Value;

SecureCall::SecureCall(const SecureCall& other, int32_t mode) : SecureCall(mode) {
  m_pJsonReq = other.m_pJsonReq;
  m_cipher = other.m_cipher;
}
void SecureCall::Init(const RequestInfo& info, IREQ* jsonReq, const std::string& n, const std::string& e, int flags,
                      int algorithm, const std::string& key, const std::string& salt) {
  SetRequestInfo(info);
  m_pJsonReq = jsonReq;
  m_cipher.Init(n, e, flags, algorithm, key, salt);
}
void SecureCall::SetMode(int32_t mode) {
  static constexpr const char* Methods[] = {"", "system.multiSec", "system.binarySec", "system.attachSec",
                                            "system.detachSec"};
  m_nMode = mode;
  m_pMethod = Methods[mode >= MultiSec && mode <= DetachSec ? mode : 0];
}

bool SecureCall::PacketParams(Value& root) {
  if (!*m_pMethod) return false;
  if (!m_cipher.HasPublicKey()) {
    LOG(LogError, "m_strN is empty or m_strE is empty");
    return false;
  }
  if (!m_cipher.HasCipher()) {
    LOG(LogError, "m_pCryptoUtil is null");
    return false;
  }
  if (!m_pJsonReq) {
    LOG(LogError, "m_pJsonReq is null");
    return false;
  }
  int length = 0;
  const std::unique_ptr<char[]> text(m_pJsonReq->Serialize(&length));
  if (!text) {
    LOG(LogError, "m_pJsonReq Serialize fail");
    return false;
  }
  std::string plain = text.get();
  if (m_nMode == MultiSec) plain = "[" + plain + "]";
  if (!m_cipher.Encrypt(plain, root["params"])) {
    LOG(LogError, "m_pCryptoUtil EncryptData fail");
    return false;
  }
  PacketUnencrypted(root["params"]);
  return true;
}

bool SecureCall::IsReady() const {
  if (m_pJsonReq && m_cipher.HasCipher()) return true;
  LOG(LogError, "m_pJsonReq:%p, m_pCryptoUtil:%p", static_cast<const void*>(m_pJsonReq),
      static_cast<const void*>(m_cipher.HasCipher() ? &m_cipher : nullptr));
  return false;
}
int SecureCall::Deserialize(const char* text, int length) {
  if (!IsReady()) return -1;
  Value root;
  if (!text || !Json::Parse(text, root)) {
    LOG(LogError, "reader.parse fail");
    return ERR_JSON_PARSE;
  }
  if (!root["result"].isBool()) {
    LOG(LogError, "result is not bool");
    return ERR_JSON_PARSE;
  }
  const Value& params = root["params"];
  ParseUnencrypted(params);
  if (!ParamsCipher::IsEncrypted(params))
    return m_pJsonReq->Deserialize(text, length);  // for example an error without parameters
  std::string plain;
  if (!m_cipher.DecryptReply(params, plain)) {
    LOG(LogError, "m_pCryptoUtil->DecryptData fail");
    return ERR_DECRYPT;
  }
  if (m_nMode == MultiSec) {
    Value replies;
    if (!Json::Parse(plain.c_str(), replies) || std::as_const(replies)[0].isNull()) return ERR_JSON_PARSE;
    plain = Json::Write(replies[0]);
  }
  return m_pJsonReq->Deserialize(plain.c_str(), int(plain.size()));
}

void CMultiAndBinarySecREQ::PacketUnencrypted(Value& params) {
  if (m_nMode == BinarySec) params["binFlag"] = m_nBinFlag;
}

void CAttachAndDetachSecureREQ::PacketUnencrypted(Value& params) {
  if (m_nMode == DetachSec) params["SID"] = m_nSID;
}
void CAttachAndDetachSecureREQ::ParseUnencrypted(const Value& params) {
  if (!params["SID"].isNull()) m_nSID = params["SID"].asUInt();
}
int CAttachAndDetachSecureREQ::DecryptNotify(const char* text, int, std::string* plain) {
  if (!IsReady()) return -1;
  Value root;
  if (!text || !Json::Parse(text, root)) {
    LOG(LogError, "reader.parse fail");
    return ERR_JSON_PARSE;
  }
  const Value& params = root["params"];
  ParseUnencrypted(params);
  if (m_cipher.DecryptNotice(params, *plain)) return 0;
  LOG(LogError, "m_pCryptoUtil->DecryptData fail");
  return ERR_DECRYPT;
}

}  // namespace Quorin
