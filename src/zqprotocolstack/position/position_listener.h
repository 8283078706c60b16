// The position of a vehicle, and events on its way: speeding, driver checks, and zones that it enters or leaves.
#pragma once
#include <set>

#include "Utils/date_time.h"
#include "zqprotocolstack/list_request.h"
#include "zqprotocolstack/records/gps.h"

namespace Quorin {

struct NET_OVERSPEED_EVENT_INFO {
  char Type[32];
  uint32_t LimitSpeed, Speed;
  uint8_t Reserved1[32];
  uint32_t Longitude, Latitude;  // in millionths of a degree
  PackedDateTime UTC;
  uint8_t NotRealTime;
  uint8_t Reserved2[1091];
};
static_assert(sizeof(NET_OVERSPEED_EVENT_INFO) == 1176);

struct NET_DRIVER_CHECK_EVENT_INFO {
  char Name[32];  // "DriverCheck"
  char Type[32], DriverNo[32];
  PackedDateTime UTC;
  uint8_t NotRealTime;
  uint8_t Reserved[1131];
};
static_assert(sizeof(NET_DRIVER_CHECK_EVENT_INFO) == 1232);

struct NET_ENCLOSURE_EVENT_INFO {
  int32_t TypeNum;
  uint8_t Type[16];  // 1 speed limit, 2 driving allowed, 4 driving forbidden, 8 loading, 16 unloading
  int32_t ActionNum;
  uint8_t Action[16];  // 0 entered or any other, 1 left, 2 too fast, 3 no longer too fast
  char DriverNo[32];
  uint32_t EnclosureID, LimitSpeed, Speed;
  DateTime UTC;
  uint32_t Longitude, Latitude;
  uint8_t NotRealTime;
  uint8_t Reserved[2491];
};
static_assert(sizeof(NET_ENCLOSURE_EVENT_INFO) == 2608);

// Subscribes to position reports and events. TakeResult returns them one by one, each with a NET_OVERSPEED_EVENT_INFO,
// NET_DRIVER_CHECK_EVENT_INFO, NET_ENCLOSURE_EVENT_INFO or, for a position report, GpsInfo.
class CReqListenPosition : public CRequest {
 public:
  enum : uint32_t { CreateInstance = 0x30004, Subscription = 0x30005 };  // values of m_nSubType

  char* Serialize(int* length) override;  // the request owns the text

  // Returns 0 for invalid JSON. For other texts, the return value depends on m_nSubType:
  // - CreateInstance: 1. A reply sets m_nReply to the number of the new object, or to 0 if the device refuses.
  // - Subscription: 1 for the reply that accepts the subscription and for a notification with a position report or an
  //   event, 0 for anything else. GetResult returns 0 after that reply, and 1 after a notification.
  int Deserialize(const char* text, int length) override;

  std::set<int32_t> m_setExceptCodes;  // alarm codes of reports and events that the device should not send

 private:
  int ReadNotice(const Json::Value& root);
};

}  // namespace Quorin
