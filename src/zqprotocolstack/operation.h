// An operation is a request that the caller identifies by its code.
#pragma once
#include <memory>

#include "zqprotocolstack/request.h"

namespace Quorin {

class COperation {
 public:
  virtual ~COperation() = default;

  // Returns what Serialize of m_pRequest returns, or null if the caller hasn't set m_pRequest.
  char* Serialize(int* length);
  // Replaces m_pRequest by a new request of the class that belongs to m_nCode. The new request reads the reply: this
  // function returns what the request's Deserialize returns, or -1 if `text` is null, no class belongs to m_nCode or
  // memory runs out.
  int Deserialize(const char* text, int length);

  uint32_t m_nCode = 0, m_nSubType = 0, m_nRequestId = 0;
  void* m_pRecord = nullptr;  // the caller's record, into which the reply is read
  std::unique_ptr<IPDU> m_pRequest;
};

}  // namespace Quorin
