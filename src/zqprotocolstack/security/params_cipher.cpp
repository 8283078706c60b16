#include "zqprotocolstack/security/params_cipher.h"

#include <cstring>
#include <new>
#include <utility>

#include "Json/value.h"
#include "Utils/cipher_negotiator.h"
#include "Utils/log.h"

namespace Quorin {

using Json::Value;

ParamsCipher& ParamsCipher::operator=(const ParamsCipher& other) {
  if (this != &other)
    Init(other.m_strN, other.m_strE, other.m_nFlags, other.m_nAlgorithm, other.m_strKey, other.m_strSalt);
  return *this;
}
void ParamsCipher::Init(const std::string& n, const std::string& e, int flags, int algorithm, const std::string& key,
                        const std::string& salt) {
  m_strN = n;
  m_strE = e;
  m_strKey = key;
  m_strSalt = salt;
  m_nFlags = flags;
  m_nAlgorithm = algorithm;
  m_pCryptoUtil.reset(CreateCryptoUtil(algorithm, flags));
}

bool ParamsCipher::Encrypt(const std::string& plaintext, Value& params) {
  CipherTextParts parts;
  m_pCryptoUtil->SetKey(m_strKey);
  m_pCryptoUtil->SetKey2(m_strSalt);
  m_pCryptoUtil->SetFlags(m_nFlags);
  if (!m_pCryptoUtil->EncryptData(plaintext, m_strN, m_strE, parts)) return false;
  m_strSalt = parts.salt;
  params = Value();
  params["salt"] = parts.salt;
  params["cipher"] = parts.cipher;
  params["content"] = parts.content;
  return true;
}

bool ParamsCipher::Encrypt(const RecordRef& record, Value& root) {
  Value plain;
  if (!record.write(plain)) return false;
  if (!HasPublicKey()) {
    LOG(LogError, "m_strN is empty or m_strE is empty");
    return false;
  }
  if (!HasCipher()) {
    LOG(LogError, "m_pCryptoUtil is null");
    return false;
  }
  if (!Encrypt(Json::Write(plain), root["params"])) {
    LOG(LogError, "m_pCryptoUtil EncryptData fail");
    return false;
  }
  return true;
}

bool ParamsCipher::IsEncrypted(const Value& params) { return !params["content"].isNull(); }
bool ParamsCipher::DecryptReply(const Value& params, std::string& plaintext) {
  return m_pCryptoUtil->DecryptData(params["content"].asText(), plaintext);
}
bool ParamsCipher::DecryptNotice(const Value& params, std::string& plaintext) {
  m_pCryptoUtil->SetKey(m_strKey);
  m_pCryptoUtil->SetKey2(m_strSalt);
  m_pCryptoUtil->SetCipherMode(SelectAesMode(m_nFlags));
  return DecryptReply(params, plaintext);
}

void CJsonParamsEncryptREQ::Init(const RequestInfo& info, IREQ* jsonReq, const std::string& n, const std::string& e,
                                 int flags, int algorithm, const std::string& key, const std::string& salt) {
  SetRequestInfo(info);
  m_pJsonReq = jsonReq;
  m_cipher.Init(n, e, flags, algorithm, key, salt);
}

// Returns the document as a new string with `zeros` zero bytes behind it, which `length` doesn't include. Returns null
// if the new string can't be allocated.
static char* NewText(const Value& root, int* length, int zeros) {
  const std::string text = Json::Write(root);
  char* copy = new (std::nothrow) char[text.size() + zeros]();
  if (!copy) return nullptr;
  std::memcpy(copy, text.data(), text.size());
  *length = int(text.size());
  return copy;
}

char* CJsonParamsEncryptREQ::Serialize(int* outLen) {
  *outLen = 0;
  if (!m_cipher.HasPublicKey()) {
    LOG(LogError, "Public key is null");
    return nullptr;
  }
  if (!m_cipher.HasCipher() || !m_pJsonReq) {
    LOG(LogError, "Operator or JsonReq NULL");
    return nullptr;
  }
  int length = 0;
  std::unique_ptr<char[]> text(m_pJsonReq->Serialize(&length));
  if (!text) {
    LOG(LogError, "Json serialize fail");
    return nullptr;
  }
  Value root;
  if (!Json::Parse(text.get(), root)) {
    LOG(LogError, "Json parse fail");
    return nullptr;
  }
  Value& params = root["params"];
  if (params.isNull()) {  // there is nothing to encrypt: send the request as it is
    *outLen = length;
    return text.release();
  }
  if (!m_cipher.Encrypt(Json::Write(params), params)) {
    LOG(LogError, "Encrypt data fail");
    return nullptr;
  }
  return NewText(root, outLen, 1);
}

int CJsonParamsEncryptREQ::Deserialize(const char* text, int len) {
  if (!m_cipher.HasCipher() || !m_pJsonReq) {
    LOG(LogError, "Operator or JsonReq NULL");
    return -1;
  }
  if (!text) {
    LOG(LogError, "pBuf=%p, nLen=%d", static_cast<const void*>(text), len);
    return ERR_DATA_INVALID;
  }
  Value root;
  if (!Json::Parse(text, root)) {
    LOG(LogError, "Json deserialize fail");
    return ERR_JSON_PARSE;
  }
  Value& params = root["params"];
  if (!ParamsCipher::IsEncrypted(params)) return m_pJsonReq->Deserialize(text, len);
  if (!root["result"].isBool()) {
    LOG(LogError, "Json result not bool");
    return ERR_JSON_PARSE;
  }
  std::string plaintext;
  if (!m_cipher.DecryptReply(params, plaintext)) {
    LOG(LogError, "Decrypt data fail");
    return ERR_DECRYPT;
  }
  // The plaintext may end with zeros from the padding. They do no harm: Parse stops at the first one.
  if (!Json::Parse(plaintext.c_str(), params)) return ERR_JSON_PARSE;
  const std::string reply = Json::Write(root);
  return m_pJsonReq->Deserialize(reply.c_str(), int(reply.size()));
}

char* CJsonParamsEncryptREQ::EncryptParams(int* outLen, Value& root) {
  *outLen = 0;
  if (!m_cipher.HasPublicKey()) {
    LOG(LogError, "Public key is null");
    return nullptr;
  }
  if (!m_cipher.HasCipher()) {
    LOG(LogError, "CryptoUtil is NULL");
    return nullptr;
  }
  Value& params = root["params"];
  if (!m_cipher.Encrypt(Json::Write(params), params)) {
    LOG(LogError, "Encrypt data fail");
    return nullptr;
  }
  char* text = NewText(root, outLen, 33);
  if (text) *outLen += 33;
  return text;
}

int CJsonParamsEncryptREQ::DecryptText(const char* text, int len, std::string& out) {
  if (!m_cipher.HasCipher()) {
    LOG(LogError, "Operator is NULL");
    return -1;
  }
  if (!text || len < 0) {
    LOG(LogError, "pBuf=%p, nLen=%d", static_cast<const void*>(text), len);
    return ERR_DATA_INVALID;
  }
  const std::string whole(text, len);
  Value root;
  if (!Json::Parse(whole.c_str(), root)) {
    LOG(LogError, "Json deserialize fail");
    return ERR_JSON_PARSE;
  }
  const Value& params = std::as_const(root)["params"];
  if (!ParamsCipher::IsEncrypted(params)) {
    out = whole;
    return 0;
  }
  if (!m_cipher.DecryptNotice(params, out)) {
    LOG(LogError, "Decrypt data fail");
    return ERR_DECRYPT;
  }
  return 0;
}

}  // namespace Quorin
