// Owns the request of one operation: one that it was given, or the one that it makes to read a reply.
#pragma once
#include <memory>

#include "zqprotocolstack/request.h"

namespace Quorin {

class COperation {
 public:
  virtual ~COperation() = default;

  char* Serialize(int* length);                   // null without a request
  int Deserialize(const char* text, int length);  // the request's answer, or -1 when there is none for the code

  uint32_t m_nCode = 0, m_nSubType = 0, m_nRequestId = 0;
  void* m_pRecord = nullptr;  // the caller's
  std::unique_ptr<IPDU> m_pRequest;
};

}  // namespace Quorin
