// Translates a device's settings to the formats of older applications, and back (config/legacy/translator.h). Nothing
// is sent to a device.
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
  // `text` must be the value of "table" in the device's reply, not the whole reply. Returns 1, or -1 if translating the
  // setting fails, or 0 if the setting is unknown or the text isn't JSON.
  int Deserialize(const char* text, int length) override;

 private:
  ProtocolFixParam m_stuParam = {};
};

}  // namespace Quorin
