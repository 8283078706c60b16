// Settings of a drone's autopilot, such as its fences, its speeds, and what it does when contact is lost.
#pragma once
#include "zqprotocolstack/drones/frames.h"

namespace Quorin {

struct NET_UAV_PARAM_INFO {
  // Index of the parameter, see ParamIndexToName; -1 if unknown. A parameter with -1 isn't sent.
  int32_t nParam;
  float fValue;
  uint8_t byReserved[12];
};
static_assert(sizeof(NET_UAV_PARAM_INFO) == 20);

struct NET_IN_UAVPARAMS_GET {
  uint32_t dwSize;
  int32_t nTargetSystem, nTargetComponent;  // only the low 8 bits are sent
  const int32_t* pParams;                   // indexes of parameters
  int32_t nCount;
};
struct NET_OUT_UAVPARAMS_GET {
  uint32_t dwSize;
  NET_UAV_PARAM_INFO* pParams;  // the caller's array, with at least NET_IN_UAVPARAMS_GET::nCount elements
  int32_t nRetCount;
};
struct NET_IN_UAVPARAMS_SET {
  uint32_t dwSize;
  int32_t nTargetSystem, nTargetComponent;
  const NET_UAV_PARAM_INFO* pParams;
  int32_t nCount;
};

const char* ParamIndexToName(int index);  // indexes from 0 to 26; "" for any other
int ParamNameToIndex(const char* name);   // -1 if the name is unknown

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

// m_stuOut.value is the number of bytes that follow the JSON text. The caller passes these bytes to DecodeParams.
class CReqNotifyUAVParam : public Notified<"client.notifyUAVParams", One<"length">> {
 public:
  bool DecodeParams(const uint8_t* data, int length);
  const NET_UAV_PARAM_INFO* GetParams(int* count) const {
    *count = m_nCount;
    return m_pParams;
  }

 private:
  int m_nCount = 0;
  NET_UAV_PARAM_INFO* m_pParams = nullptr;
  Arena m_params;
};

}  // namespace Quorin
