// An operation: a request, and the code (m_nCode) of the class that reads the reply.
#pragma once
#include <memory>

#include "zqprotocolstack/request.h"

namespace Quorin {

class COperation {
 public:
  virtual ~COperation() = default;

  // Passes m_nCode and m_nSubType on to m_pRequest, and returns what its Serialize returns. Returns null if m_pRequest
  // is null.
  char* Serialize(int* length);
  // Replaces m_pRequest by a new request of the class that belongs to m_nCode. The new request reads the reply: this
  // function returns what the request's Deserialize returns, or -1 if `text` is null, no class belongs to m_nCode, or
  // there is no memory for the new request.
  int Deserialize(const char* text, int length);

  uint32_t m_nCode = 0, m_nSubType = 0, m_nRequestId = 0;
  void* m_pRecord = nullptr;  // the caller's record; Deserialize passes it to the new request
  std::unique_ptr<IPDU> m_pRequest;
};

}  // namespace Quorin
