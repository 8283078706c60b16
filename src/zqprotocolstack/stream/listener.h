// Subscribes to a device's event stream. The decoded events wait in the request's list.
#pragma once
#include <string>

#include "zqprotocolstack/list_request.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin {

class CReqListenEvent : public CRequest {
 public:
  enum : uint32_t { CreateInstance = 0x30002, Subscription = 0x30003 };

  // Only alarms with these codes, the first 64; without codesGiven all of them. A negative count stands for 64.
  void SetListenParam(const RequestInfo* info, int codesGiven, const uint32_t* codes, int count);

  char* Serialize(int* length) override;                   // for the caller to delete[]
  int Deserialize(const char* text, int length) override;  // as ParseResponse, up to the text's end

  // 1 for a reply, or for a notification that brought an event; 0 for anything else. GetResult is 1 after a
  // notification. m_nReply is what the device answered. The payload follows a text of the given length.
  virtual int ParseResponse(const char* text, int length, int payloadLength);

  // Decodes a single event into a zeroed record.
  bool ParseEventText(const std::string& text, Stream::EventRecord* event, const char* payload, int payloadLength);

  int32_t m_nChannel = -1;  // told with every event

 private:
  int ReadNotice(const Json::Value& root, const char* payload, int payloadLength);

  bool m_bCodesGiven = false;
  uint32_t m_nCodes[64] = {}, m_nCodeCount = 0;
};

}  // namespace Quorin
