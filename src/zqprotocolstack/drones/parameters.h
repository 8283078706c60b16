// The settings of a drone's autopilot: what it does at a fence, when contact is lost, on its way home and when it
// lands.
#pragma once
#include "zqprotocolstack/drones/frames.h"

namespace Quorin {

struct NET_UAV_PARAM_INFO {
  int32_t nParam;  // its number; -1 for one that has none, which is not sent
  float fValue;
  uint8_t byReserved[12];
};
static_assert(sizeof(NET_UAV_PARAM_INFO) == 20);

struct NET_IN_UAVPARAMS_GET {
  uint32_t dwSize;
  int32_t nTargetSystem, nTargetComponent;  // 8 bits of each are sent
  const int32_t* pParams;                   // numbers
  int32_t nCount;
};
struct NET_OUT_UAVPARAMS_GET {
  uint32_t dwSize;
  NET_UAV_PARAM_INFO* pParams;  // the caller's, with room for as many as were asked for
  int32_t nRetCount;
};
struct NET_IN_UAVPARAMS_SET {
  uint32_t dwSize;
  int32_t nTargetSystem, nTargetComponent;
  const NET_UAV_PARAM_INFO* pParams;
  int32_t nCount;
};

const char* ParamIndexToName(int number);  // "" for others than 0 to 26
int ParamNameToIndex(const char* name);    // -1 for others

class CReqGetUAVParam : public FrameRequest {
 public:
  CReqGetUAVParam() : FrameRequest("uavParams.get") {}
  void SetRequest(const RequestInfo& info, const NET_IN_UAVPARAMS_GET& in);
  using IREQ::GetResult;
  void GetResult(NET_OUT_UAVPARAMS_GET& out) const;
};

class CReqSetUAVParam : public FrameRequest {
 public:
  CReqSetUAVParam() : FrameRequest("uavParams.set") {}
  void SetRequest(const RequestInfo& info, const NET_IN_UAVPARAMS_SET& in);
};

// The output tells how many bytes follow the text. They are for DecodeParams.
class CReqNotifyUAVParam : public Notified<"client.notifyUAVParams", One<"length">> {
 public:
  bool DecodeParams(const uint8_t* data, int length);
  const NET_UAV_PARAM_INFO* GetParams(int* count) const { return *count = m_nCount, m_pParams; }

 private:
  int m_nCount = 0;
  NET_UAV_PARAM_INFO* m_pParams = nullptr;
  Arena m_params;
};

}  // namespace Quorin
