// Reads and writes the settings that contain accounts on other servers: network storage, dial-up, mail, dynamic DNS and
// telephony. These requests don't encrypt anything: send them through CJsonParamsEncryptREQ (params_cipher.h) or with
// TLS.
#pragma once
#include "Texts/colon_texts.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct SecureNASInfo {
  uint32_t dwSize;
  ExactBool Enable;
  char Name[128], Address[64];
  uint16_t Port;
  uint8_t Reserved[2];
  char Directory[240], UserName[64], Password[64];
  int32_t Interval;
  ExactBool Anonymity;
  int32_t Protocol;  // 1 FTP, 2 SMB, 3 NFS, 4 iSCSI, 5 cloud
};
static_assert(sizeof(SecureNASInfo) == 584);

struct SecurePPPoEInfo {
  uint32_t dwSize;
  ExactBool Enable;
  char UserName[128], Password[128];
};
static_assert(sizeof(SecurePPPoEInfo) == 264);

struct SecureEmailInfo {
  uint32_t dwSize;
  ExactBool Enable;
  char Address[256];
  uint16_t Port;
  uint8_t Reserved[2];
  char SendAddress[128], UserName[64], Password[64];
  char Receivers[128];  // written as the only receiver, unless it is empty; reading empties it
  char Title[64];
  // The caller's buffers. Reading stores one receiver in each buffer, and empties the buffers that are left over.
  // Writing ignores them.
  char (*ReceiverBuffers[128])[128];
  int32_t ReceiverBufferNum;  // the count of ReceiverBuffers
  int32_t ReceiversNum;       // how many receivers the device has, even if there are fewer buffers
  ExactBool SslEnable, TlsEnable;
  uint16_t SendInterv;
  Flag<uint8_t, false, true> Anonymous, AttachEnable;
  Bool HealthReportEnable;       // only read, not written
  int32_t HealthReportInterval;  // only read, not written
};
static_assert(sizeof(SecureEmailInfo) == 1776);

struct SecureSIPInfo {
  uint32_t dwSize, SIPServerPort;
  char SIPServer[64], AccoutName[64], OutboundProxy[40], OutboundProxyID[16];
  uint32_t OutboundProxyPort;
  int32_t UserType;
  char UserID[16], AuthID[64], AuthPassword[64], STUNServer[64], RegisterRealm[64];
  uint32_t RegExpiration, LocalSIPPort, LocalRTPPort;
  ExactBool UnregisterOnReboot;
  char DefaultCallNumber[16];
  int32_t VideoStream, AudioStream;  // 1 main stream, 2 to 4 extra streams
  uint8_t Reserved[128];
  ExactBool RouteEnable;
  int32_t RouteNum;
  char Route[128][128], SIPServerLoginUserName[64], SIPServerLoginPWD[64], SIPServerRedundancy[40];
  char SIPServerRedundancyUserName[64], SIPServerRedundancyPassWord[64], AnalogNumberStart[64], AnalogNumberEnd[64];
  char SIPServerID[16];
  int32_t IsMainVTO;
  ExactBool UserEnable;
};
static_assert(sizeof(SecureSIPInfo) == 17480);

// SetConfigBuffer needs an array of the caller's records. Their struct depends on the type: 1700 SecureNASInfo, 1701
// SecurePPPoEInfo, 1702 SecureEmailInfo, 1703 DdnsServerList (only one), 1704 SecureSIPInfo.
class SecureConfigRequest : public IREQ {
 public:
  void SetType(int32_t type) { m_nType = type; }
  // Returns 0, or -1 if `buffer` is null or `count` is 0.
  int SetConfigBuffer(const RequestInfo& info, void* buffer, int32_t count);

 protected:
  using IREQ::IREQ;
  bool PacketParams(Json::Value& root) override;

  void* m_pBuffer = nullptr;
  int32_t m_nCount = 0, m_nType = 1700;
};
struct CConfigGetSecureReq : SecureConfigRequest {
  CConfigGetSecureReq() : SecureConfigRequest("Security.getConfig") {}

 protected:
  bool ParseResult(const Json::Value& root) override;
};
struct CConfigSetSecureReq : SecureConfigRequest {
  CConfigSetSecureReq() : SecureConfigRequest("Security.setConfig") {}

 protected:
  bool PacketParams(Json::Value& root) override;
  bool ParseResult(const Json::Value& root) override;
};

}  // namespace Quorin
