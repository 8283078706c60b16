// Translates settings for older applications. This request is not sent to a device.
#pragma once
#include "config/legacy/translator.h"
#include "zqprotocolstack/list_request.h"

namespace Quorin {

class CReqConfigProtocolFix : public CRequest {
 public:
  // The memory that the pointers in `param` point to must stay valid until Serialize and Deserialize have returned.
  void SetParam(const ProtocolFixParam* param) { m_stuParam = *param; }
  // Returns a JSON object with the translated setting. Its member "result" is false if translating the setting fails.
  // The request owns the string.
  char* Serialize(int* length) override;
  // The text must be the table of the setting alone, without the reply around it. Returns 1, or -1 if translating the
  // setting fails, or 0 if the setting is unknown or the text is invalid.
  int Deserialize(const char* text, int length) override;

 private:
  ProtocolFixParam m_stuParam = {};
};

}  // namespace Quorin
