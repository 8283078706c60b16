// Calls of the system service that hide another request as a whole, its method too.
#pragma once
#include "zqprotocolstack/security/params_cipher.h"

namespace Quorin {

class SecureCall : public IREQ {
 public:
  // The request must stay alive. The other parameters are those of CJsonParamsEncryptREQ.
  void Init(const RequestInfo& info, IREQ* jsonReq, const std::string& n, const std::string& e, int flags,
            int algorithm, const std::string& key, const std::string& salt);
  std::string GetSalt() const { return m_cipher.GetSalt(); }
  void SetMode(int32_t mode);  // one that does not exist sends nothing
  int Deserialize(const char* text, int length) override;

 protected:
  enum : int32_t { MultiSec = 1, BinarySec, AttachSec, DetachSec };
  explicit SecureCall(int32_t mode) : IREQ("", Envelope::WithoutObject) { SetMode(mode); }
  SecureCall(const SecureCall& other, int32_t mode);
  bool PacketParams(Json::Value& root) override;
  virtual void PacketClear(Json::Value&) {}       // what stands beside the hidden text
  virtual void ParseClear(const Json::Value&) {}  // the same in replies
  bool IsReady() const;

  int32_t m_nMode;
  IREQ* m_pJsonReq = nullptr;
  ParamsCipher m_cipher;
};

// Mode 1 is "system.multiSec", mode 2 "system.binarySec".
class CMultiAndBinarySecREQ : public SecureCall {
 public:
  CMultiAndBinarySecREQ() : SecureCall(MultiSec) {}
  void SetBinFlag(int32_t flag) { m_nBinFlag = flag; }

 protected:
  void PacketClear(Json::Value& params) override;

 private:
  int32_t m_nBinFlag = 0;
};

// Subscribes in mode 3, "system.attachSec", and ends the subscription in mode 4, "system.detachSec".
class CAttachAndDetachSecureREQ : public SecureCall {
 public:
  CAttachAndDetachSecureREQ() : SecureCall(AttachSec) {}
  CAttachAndDetachSecureREQ(const CAttachAndDetachSecureREQ& other) : SecureCall(other, AttachSec) {}
  virtual int DecryptNotify(const char* text, int length, std::string* plain);

  uint32_t m_nSID = 0;  // the subscription, as it was named last

 protected:
  void PacketClear(Json::Value& params) override;
  void ParseClear(const Json::Value& params) override;
};

}  // namespace Quorin
