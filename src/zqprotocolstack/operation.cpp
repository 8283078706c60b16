#include "zqprotocolstack/operation.h"

#include <new>

#include "Utils/log.h"
#include "zqprotocolstack/diagnosis/video_diagnosis.h"
#include "zqprotocolstack/traffic/flow_statistics.h"

namespace Quorin {

char* COperation::Serialize(int* length) {
  if (!m_pRequest) return nullptr;
  m_pRequest->m_nType = m_nCode;
  m_pRequest->m_nSubType = m_nSubType;
  return m_pRequest->Serialize(length);
}

int COperation::Deserialize(const char* text, int length) {
  if (!text) return -1;
  std::unique_ptr<CRequest> request;
  switch (m_nCode) {
    case 0xc0001: request.reset(new (std::nothrow) CReqTrafficFluxStat); break;
    case 0xe0001: request.reset(new (std::nothrow) CReqVideoDiagnosis); break;
    default: return -1;
  }
  if (!request) {
    LOG(LogError, "Deserialize new F failure!");
    return -1;
  }
  request->m_nType = m_nCode;
  request->m_nSubType = m_nSubType;
  request->SetRequestInfo({0, m_nRequestId, 0});
  request->m_pRecord = m_pRecord;
  m_pRequest = std::move(request);
  return m_pRequest->Deserialize(text, length);
}

}  // namespace Quorin
