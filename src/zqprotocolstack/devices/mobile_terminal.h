// The state of a mobile terminal's base, external camera and network.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_MPT_STATUS {
  uint32_t dwSize;
  // Base: 1 on, 2 off. External camera: 1 normal, 2 abnormal. Network: 1 Wi-Fi, 2 mobile, 3 cable, 4 the base.
  int32_t status;
};

class CReqQueryMPTStatus : public IREQ {
 public:
  CReqQueryMPTStatus() : IREQ("MPTStatus.getStatus") {}
  void SetRequest(const RequestInfo& info, uint32_t type) {
    SetRequestInfo(info);
    m_nType = type;
  }
  // Copies the state that was last read for the part that m_nType selects. Returns 0 or an error code.
  int GetMPTStatus(NET_MPT_STATUS* output) const;

  uint32_t m_nType = 0;  // 1 base, 2 external camera, 3 network

 protected:
  bool PacketParams(Json::Value& root) override;
  bool ParseResult(const Json::Value& root) override;

 private:
  int32_t m_nStatus[4] = {};
};

}  // namespace Quorin
