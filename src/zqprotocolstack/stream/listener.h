// Subscribes to a device's event stream, and reads its notifications. CRequest::TakeResult returns the events.
#pragma once
#include <string>

#include "zqprotocolstack/list_request.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin {

class CReqListenEvent : public CRequest {
 public:
  // The values of m_nSubType: the two steps of the subscription, in this order.
  enum : uint32_t { CreateInstance = 0x30002, Subscription = 0x30003 };

  // Sets which alarms to subscribe to: those in `codes` (at most the first 64), or all alarms if `codesGiven` is 0.
  // Unknown codes are ignored. A negative `count` means 64.
  void SetListenParam(const RequestInfo* info, int codesGiven, const uint32_t* codes, int count);

  char* Serialize(int* length) override;                   // returns a new string; the caller must delete[] it
  int Deserialize(const char* text, int length) override;  // calls ParseResponse without a payload

  // Reads a reply or, with Subscription, a notification. Returns 1, or 0 on failure, for example if the notification
  // has no event that can be read. With CreateInstance, notifications are ignored, and the function returns 1.
  //
  // `length` is the length of the text. It may be 0 if the text ends with a zero byte and has no payload. The payload
  // is the binary data that follows the text: `payloadLength` bytes, from text + length.
  //
  // A reply sets m_nReply: for CreateInstance to the number of the new object, for Subscription to 1, or to 0 if the
  // device refused. With Subscription, GetResult returns 0 after a reply and 1 after a notification.
  virtual int ParseResponse(const char* text, int length, int payloadLength);

  // Reads a single event. The caller must zero `event` first. Returns false if the event is unknown or can't be read.
  bool ParseEventText(const std::string& text, Stream::EventRecord* event, const char* payload, int payloadLength);

  int32_t m_nChannel = -1;  // copied to the member Channel of the few alarms that don't read it from their own data

 private:
  int ReadNotice(const Json::Value& root, const char* payload, int payloadLength);

  bool m_bCodesGiven = false;
  uint32_t m_nCodes[64] = {}, m_nCodeCount = 0;
};

}  // namespace Quorin
