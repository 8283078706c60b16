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
  uint32_t type, size;
  std::unique_ptr<void, void (*)(void*)> structure;  // releases the structure, and the memory that it points to
};

// Reads the reply to a subscription, and the notifications that follow, whose events are in params.info.Events. This
// class sends no request: the application subscribes by its own means.
class CReqRealPicture : public IPDU {
 public:
  CReqRealPicture();
  ~CReqRealPicture() override;

  // The payload is the binary data that follow the text of a notification, such as pictures. The caller must set both
  // its length and its address before Deserialize. If the pictures are encrypted, Deserialize decrypts them, and their
  // offsets refer to GetDecryptedPayload instead. Without OpenSSL (see OpensslMgr::LoadOpenssl) encrypted pictures are
  // left out.
  void SetPayloadLength(uint32_t length) { m_nPayloadLength = length; }
  void SetPayload(const void* payload) { m_pPayload = payload; }
  const std::string& GetDecryptedPayload() const { return m_strDecrypted; }

  char* Serialize(int* length) override;                   // always returns null
  int Deserialize(const char* text, int length) override;  // returns 1, or 0 if the text is invalid JSON

  void ParseEventList(const Json::Value& root);     // reads the member "Event", or "EventList" if that is missing
  void ParseEventValue(const Json::Value& events);  // reads an array of events

  // Reads an event into the caller's buffer `out`, and sets `written` to the size of its structure, cut to `outSize`.
  // Returns 0, or an error code, for example if the event doesn't have the given type. Only the types 525, 526, 668,
  // 879 and 880 are supported. The memory that the structure points to belongs to `owner`.
  static uint32_t ParseRequestedEvent(const Json::Value& event, uint32_t type, void* out, uint32_t outSize,
                                      uint32_t* written, Arena& owner);

  int32_t m_nReply = -1;                 // "result" of the last reply: 0 or 1; -1 before the first reply
  std::vector<EventRecord> m_lstEvents;  // in the order in which the device sent them
  std::unique_ptr<PictureNotificationHeader> m_pHeader;  // what the last notification says about its pictures

 protected:
  virtual void PushEvent(EventRecord event);  // called for each event; adds it to m_lstEvents

 private:
  void DispatchEvents(const Json::Value& events, EventContext& context);
  void DispatchEvent(const Json::Value& event, EventContext& context);

  const void* m_pPayload = nullptr;
  uint32_t m_nPayloadLength = 0;
  std::string m_strDecrypted;
};

}  // namespace Quorin
