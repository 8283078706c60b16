// Requests that contain another request in encrypted form, including its method.
#pragma once
#include "zqprotocolstack/security/params_cipher.h"

namespace Quorin {

class SecureCall : public IREQ {
 public:
  // `jsonReq` must exist at each call of Serialize and Deserialize. The other parameters are those of
  // SecureRequest::Init.
  void Init(const RequestInfo& info, IREQ* jsonReq, const std::string& n, const std::string& e, int flags,
            int algorithm, const std::string& key, const std::string& salt);
  std::string GetSalt() const { return m_cipher.GetSalt(); }
  void SetMode(int32_t mode);  // 1 to 4: see the derived classes; with any other mode, nothing is sent
  int Deserialize(const char* text, int length) override;

 protected:
  enum : int32_t { MultiSec = 1, BinarySec, AttachSec, DetachSec };
  explicit SecureCall(int32_t mode) : IREQ("", Envelope::WithoutObject) { SetMode(mode); }
  SecureCall(const SecureCall& other, int32_t mode);
  bool PacketParams(Json::Value& root) override;
  virtual void PacketUnencrypted(Json::Value&) {}       // writes the parameters that are not encrypted
  virtual void ParseUnencrypted(const Json::Value&) {}  // reads the parameters that are not encrypted
  bool IsReady() const;

  int32_t m_nMode;
  IREQ* m_pJsonReq = nullptr;
  ParamsCipher m_cipher;
};

// Sends the request that the caller passed to Init: as "system.multiSec" in mode 1, the default, or as
// "system.binarySec" in mode 2.
class CMultiAndBinarySecREQ : public SecureCall {
 public:
  CMultiAndBinarySecREQ() : SecureCall(MultiSec) {}
  void SetBinFlag(int32_t flag) { m_nBinFlag = flag; }  // only written in mode 2

 protected:
  void PacketUnencrypted(Json::Value& params) override;

 private:
  int32_t m_nBinFlag = 0;
};

// Sends the request that the caller passed to Init: as "system.attachSec" in mode 3, the default, to subscribe, or as
// "system.detachSec" in mode 4, to end the subscription.
class CAttachAndDetachSecureREQ : public SecureCall {
 public:
  CAttachAndDetachSecureREQ() : SecureCall(AttachSec) {}
  // Copies the parameters of Init except `info`. The salt of the copy is the result of other.GetSalt(). The copy has no
  // subscription yet.
  CAttachAndDetachSecureREQ(const CAttachAndDetachSecureREQ& other) : SecureCall(other, AttachSec) {}
  // Decrypts the parameters of a notification to `plain`. Returns 0, or an error code on failure. Parameters that
  // aren't encrypted are a failure, too.
  virtual int DecryptNotify(const char* text, int length, std::string* plain);

  uint32_t m_nSID = 0;  // the device's number for the subscription

 protected:
  void PacketUnencrypted(Json::Value& params) override;
  void ParseUnencrypted(const Json::Value& params) override;
};

}  // namespace Quorin
