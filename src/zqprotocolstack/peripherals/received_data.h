// Subscriptions to the bytes that a device receives. A callback of the caller gets them.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct ReceivedData {
  uint32_t dwSize;
  uint32_t length;
  uint8_t* content;  // valid only during the callback
};
static_assert(sizeof(ReceivedData) == 16);
void Map(Fields f, ReceivedData& r);

struct ReceivedDataAttachInput {
  uint32_t dwSize;
  uint32_t Reserved;
  void (*callback)(uint64_t handle, uint64_t context, const ReceivedData* data, uint64_t user);
  uint64_t user;
};
static_assert(sizeof(ReceivedDataAttachInput) == 24);

// GetResult returns 0 after a refusal, 1 after a successful reply, and 2 after data was passed to the callback. Any
// other text doesn't change it.
class ReceivedDataAttach : public IREQ {
 public:
  // Returns 0, an error code, or -1 if `text` is null or `length` is below 1.
  int Deserialize(const char* text, int length) override;
  void SetAttachInfo(const RequestInfo& info, const ReceivedDataAttachInput& in, uint64_t handle, uint64_t context) {
    SetRequestInfo(info);
    m_stuIn = in;
    m_nHandle = handle;
    m_nContext = context;
  }

  ReceivedDataAttachInput m_stuIn = {};
  int32_t m_nSID = 0;  // the ID of the subscription, if the device sends one

 protected:
  ReceivedDataAttach(const char* method, const char* notification)
      : IREQ(method, Envelope::WithObject), m_pNotification(notification) {
    m_stuIn.dwSize = sizeof m_stuIn;
  }
  virtual int ReadText(const Json::Value& root);

 private:
  const char* m_pNotification;
  uint64_t m_nHandle = 0, m_nContext = 0;
};

}  // namespace Quorin
