// Reads a notification of intelligent events into the records that the application receives.
#pragma once
#include <memory>
#include <string>
#include <vector>

#include "zqprotocolstack/request.h"

namespace Quorin {

struct EventContext;
struct PictureNotificationHeader;

struct EventRecord {
  uint32_t type;                                     // the code of the event type (event.h)
  uint32_t size;                                     // the size of the record
  std::unique_ptr<void, void (*)(void*)> structure;  // the event's record, released with the memory that it points to
};

// Reads the reply to a subscription, and the notifications that follow, whose events are in params.info.Events. This
// class has no request to send. GetResult returns 0 after a reply, 1 after a notification, and -1 before the first of
// them.
class CReqRealPicture : public IPDU {
 public:
  CReqRealPicture();
  ~CReqRealPicture() override;

  // The payload is the binary data after the text of a notification, such as pictures. The caller must set its length
  // and its address before Deserialize reads the notification.
  //
  // If the pictures are encrypted, Deserialize decrypts them into the string that GetDecryptedPayload returns. This
  // needs OpenSSL (OpensslMgr::LoadOpenssl). The offsets in m_pHeader, and in the lists that events copy from it, then
  // refer to this string. Offsets in an event's own data stay as the device sent them.
  void SetPayloadLength(uint32_t length) { m_nPayloadLength = length; }
  void SetPayload(const void* payload) { m_pPayload = payload; }
  const std::string& GetDecryptedPayload() const { return m_strDecrypted; }

  char* Serialize(int* length) override;                   // always returns null
  int Deserialize(const char* text, int length) override;  // returns 1, or 0 if the text is null or invalid JSON

  // These read an array of events, up to 128 of them. ParseEventList finds the array in the member "Event" of `root`,
  // or in "EventList" if that is missing.
  void ParseEventList(const Json::Value& root);
  void ParseEventValue(const Json::Value& events);

  // Reads an event and copies its record to the caller's buffer `out`, cut to `outSize`. The memory that the record
  // points to belongs to `owner`. Returns 0 and sets `written` to the number of bytes copied, or returns an error code,
  // for example if the event doesn't have the given type. Only these types are supported: 525 "ManStandDetection", 526
  // "ManNumDetection", 668 "WriteOnTheBoardDetection", 879 "ParkingLimitDetection" and 880
  // "ParkingStatusChangeDetection". An unknown action reads as 3.
  static uint32_t ParseRequestedEvent(const Json::Value& event, uint32_t type, void* out, uint32_t outSize,
                                      uint32_t* written, Arena& owner);

  int32_t m_nReply = -1;  // "result" of the last reply: 0 or 1, 0 if missing; -1 before the first reply
  // The events that PushEvent has added, in the order in which the device sent them. This class never removes them.
  std::vector<EventRecord> m_lstEvents;
  // Describes the pictures of the last notification. Null before the first notification.
  std::unique_ptr<PictureNotificationHeader> m_pHeader;

 protected:
  virtual void PushEvent(EventRecord event);  // called for each event that was read; adds it to m_lstEvents

 private:
  void DispatchEvents(const Json::Value& events, EventContext& context);
  void DispatchEvent(const Json::Value& event, EventContext& context);

  const void* m_pPayload = nullptr;
  uint32_t m_nPayloadLength = 0;
  std::string m_strDecrypted;
};

}  // namespace Quorin
