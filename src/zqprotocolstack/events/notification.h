// A notification of intelligent events: from a device's text to the structures that the application gets.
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
  std::unique_ptr<void, void (*)(void*)> structure;  // released with all that it owns
};

// One notification, with its events in params.info.Events. Nothing is sent: the application's network layer subscribes
// to them.
class CReqRealPicture : public IPDU {
 public:
  CReqRealPicture();
  ~CReqRealPicture() override;

  // The bytes that follow the text, to be set before it is read. Pictures that were enciphered have their places in the
  // deciphered payload, and are left out where OpensslMgr's LoadOpenssl wasn't called.
  void SetPayloadLength(uint32_t length) { m_nPayloadLength = length; }
  void SetPayload(const void* payload) { m_pPayload = payload; }
  const std::string& GetDecryptedPayload() const { return m_strDeciphered; }

  char* Serialize(int* length) override;
  int Deserialize(const char* text, int length) override;  // 1, or 0 for a text that is not JSON

  void ParseEventList(const Json::Value& root);  // its "Event", else its "EventList"
  void ParseEventValue(const Json::Value& events);

  // Reads an event of one type into a caller's buffer, as much as that holds, and gives 0 or an error code. What the
  // structure points to belongs to the arena. Only a few types can be asked for.
  static uint32_t ParseRequestedEvent(const Json::Value& event, uint32_t type, void* out, uint32_t outSize,
                                      uint32_t* written, Arena& owner);

  int32_t m_nReply = -1;                                 // what the device answered, 0 or 1
  std::vector<EventRecord> m_lstEvents;                  // in the order in which they were sent
  std::unique_ptr<PictureNotificationHeader> m_pHeader;  // what the last notification said of its pictures

 protected:
  virtual void PushEvent(EventRecord event);

 private:
  void DispatchEvents(const Json::Value& events, EventContext& context);
  void DispatchEvent(const Json::Value& event, EventContext& context);

  const void* m_pPayload = nullptr;
  uint32_t m_nPayloadLength = 0;
  std::string m_strDeciphered;
};

}  // namespace Quorin
