// Notifications about the camera that a window shows, and whether its picture is live or recorded.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/split/split_request.h"

namespace Quorin {

struct CReqAttachWindowSource : SplitOrder<"windowManager.attachWindowSource", One<"window">, Proc::Session> {};
struct CReqDetachWindowSource : SplitOrder<"windowManager.detachWindowSource", One<"window">, Proc::Session> {};

struct NET_WINDOW_SOURCE_NOTIFY_INFO {
  int32_t window, CameraChannel;
  DateTime StartTime;
  int32_t Mode;  // 0 live, 1 recorded, 2 any other or missing
  uint8_t Reserved[128];
};
void Map(Fields f, NET_WINDOW_SOURCE_NOTIFY_INFO& r);
struct WindowSourceNotice {
  uint32_t dwSize;
  int32_t count;
  NET_WINDOW_SOURCE_NOTIFY_INFO* list;  // belongs to the request, and is valid until the next notification
};
static_assert(sizeof(WindowSourceNotice) == 16);
bool Map(Fields f, WindowSourceNotice& r);
class CReqNotifyWindowSource : public Notified<"client.notifyWindowSource", WindowSourceNotice> {
 public:
  // The window whose data m_stuOut gets, or -1 for all windows. If a notification lacks the window, all data but its
  // number are 0.
  int32_t m_nWindow = 0;

 protected:
  bool ParseResult(const Json::Value& root) override;
};

}  // namespace Quorin
