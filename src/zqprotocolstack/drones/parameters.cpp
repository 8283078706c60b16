#include "zqprotocolstack/drones/parameters.h"

#include <algorithm>
#include <iterator>

namespace Quorin {

constexpr const char* UAV_PARAM_NAMES[] = {
    "FENCE_ACTION",     "FENCE_ALT_MAX",  "FENCE_ENABLE",   "FENCE_MARGIN",   "FENCE_RADIUS", "FENCE_TYPE",
    "FP_ACTION",        "FP_ALT_MAX",     "FP_ALT_RADIUS",  "FP_ENABLE",      "FP_MARGIN",    "FP_POINTS_MAX",
    "FP_TYPE",          "FS_GCS_ENABLE",  "FS_THR_ENABLE",  "FS_TIME_ENABLE", "LAND_SPEED",   "RTL_ALT",
    "WPNAV_LOIT_SPEED", "WPNAV_SPEED",    "WPNAV_SPEED_DN", "WPNAV_SPEED_UP", "RALLY_ENABLE", "RTL_TYPE",
    "BOUNDARY_UI_TOT",  "BOUNDARY_N_TOT", "BOUNDARY_ON",
};
constexpr size_t ParamNameLength = 16;  // a name of this length has no terminator in a frame
constexpr int ParamValueFrame = UAVFrameLength(25);

const char* ParamIndexToName(int index) {
  return index >= 0 && index < int(std::size(UAV_PARAM_NAMES)) ? UAV_PARAM_NAMES[index] : "";
}
int ParamNameToIndex(const char* name) {
  for (int i = 0; i < int(std::size(UAV_PARAM_NAMES)); ++i)
    if (!std::strcmp(UAV_PARAM_NAMES[i], name)) return i;
  return -1;
}

static bool PutName(uint8_t* to, int index) {
  const char* name = ParamIndexToName(index);
  std::memcpy(to, name, std::strlen(name));
  return *name;
}
static bool ParseParamValue(const uint8_t* frame, NET_UAV_PARAM_INFO& r) {
  r = {.nParam = -1};
  CUAVMessageParser parser;
  if (!parser.Parse(frame, ParamValueFrame)) return false;
  char name[ParamNameLength + 1] = {};
  std::memcpy(name, parser.GetPayload() + 8, ParamNameLength);
  r.nParam = ParamNameToIndex(name);
  r.fValue = NumberAt<float>(parser.GetPayload(), 0);
  return true;
}

void CReqGetUAVParam::SetRequest(const RequestInfo& info, const NET_IN_UAVPARAMS_GET& in) {
  SetRequestInfo(info);
  SetFrames(in.pParams, in.nCount, 20, 20, [&in](uint8_t* payload, int32_t index) {
    payload[0] = payload[1] = 0xff;  // -1 in place of the drone's own index: the name says which parameter is meant
    payload[2] = uint8_t(in.nTargetSystem);
    payload[3] = uint8_t(in.nTargetComponent);
    return PutName(payload + 4, index);
  });
  SetReplyCapacity(in.pParams ? int64_t(in.nCount) * ParamValueFrame : 0);
}
void CReqGetUAVParam::GetResult(NET_OUT_UAVPARAMS_GET& out) const {
  if (!GetReplyBuffer() || !out.pParams) return;
  out.nRetCount = std::min(m_nReplyLength, GetReplyCapacity()) / ParamValueFrame;
  for (int i = 0; i < out.nRetCount; ++i) ParseParamValue(GetReplyBuffer() + i * ParamValueFrame, out.pParams[i]);
}

void CReqSetUAVParam::SetRequest(const RequestInfo& info, const NET_IN_UAVPARAMS_SET& in) {
  SetRequestInfo(info);
  SetFrames(in.pParams, in.nCount, 23, 23, [&in](uint8_t* payload, const NET_UAV_PARAM_INFO& param) {
    std::memcpy(payload, &param.fValue, sizeof param.fValue);
    payload[4] = uint8_t(in.nTargetSystem);
    payload[5] = uint8_t(in.nTargetComponent);
    return PutName(payload + 6, param.nParam);
  });
}

bool CReqNotifyUAVParam::DecodeParams(const uint8_t* data, int length) {
  m_params.clear();
  m_pParams = nullptr;
  m_nCount = 0;
  if (!data || length < 0 || length != m_stuOut.value) return false;
  const int count = length / ParamValueFrame;
  m_pParams = static_cast<NET_UAV_PARAM_INFO*>(m_params.allocate(size_t(count) * sizeof *m_pParams));
  if (!m_pParams) return false;
  m_nCount = count;
  for (int i = 0; i < count; ++i)
    if (!ParseParamValue(data + i * ParamValueFrame, m_pParams[i])) return false;
  return true;
}

}  // namespace Quorin
