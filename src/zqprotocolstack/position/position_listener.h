// Where a vehicle is, and what its device reports on the way: its speed, its drivers, the zones that it crosses.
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
  uint8_t Type[16];  // 1 speed limit, 2 driving allowed, 4 forbidden, 8 loading, 16 unloading
  int32_t ActionNum;
  uint8_t Action[16];  // 0 driven in, 1 driven out, 2 too fast, 3 no longer
  char DriverNo[32];
  uint32_t EnclosureID, LimitSpeed, Speed;
  DateTime UTC;
  uint32_t Longitude, Latitude;
  uint8_t NotRealTime;
  uint8_t Reserved[2491];
};
static_assert(sizeof(NET_ENCLOSURE_EVENT_INFO) == 2608);

// The events wait in the request's list. GPS reports have a GpsInfo.
class CReqListenPosition : public CRequest {
 public:
  enum : uint32_t { CreateInstance = 0x30004, Subscription = 0x30005 };  // m_nSubType

  char* Serialize(int* length) override;  // the text stays the request's

  // 1 for a reply, or for a notification that brought an event; 0 for anything else. GetResult then tells which: 0 the
  // consent, 1 anything else. m_nReply is the object's number, then the answer.
  int Deserialize(const char* text, int length) override;

  std::set<int32_t> m_setExceptCodes;  // alarms that are not wanted

 private:
  int ReadNotice(const Json::Value& root);
};

}  // namespace Quorin
