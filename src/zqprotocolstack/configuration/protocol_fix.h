// Asks nothing of a device: it translates settings for older callers.
#pragma once
#include "config/legacy/translator.h"
#include "zqprotocolstack/list_request.h"

namespace Quorin {

class CReqConfigProtocolFix : public CRequest {
 public:
  // What the pointers lead to stays the caller's, and is used by the two calls below.
  void SetParam(const ProtocolFixParam* param) { m_stuParam = *param; }
  char* Serialize(int* length) override;                   // the text stays the request's
  int Deserialize(const char* text, int length) override;  // 1, -1 for what can't be translated, 0 for no such setting

 private:
  ProtocolFixParam m_stuParam = {};
};

}  // namespace Quorin
