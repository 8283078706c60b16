// Requests to a drone's dock: they answer its notifications, set its properties, and control flights. Also the
// dock's notifications about its status, events and other information.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_UASDOCK_MESSAGE {
  uint32_t dwSize;
  uint64_t nTimestamp;
  char szTopic[128], szTid[128], szBid[128], szGateway[128], szMethod[128];
  char szData[10240];  // JSON text
};
static_assert(sizeof(NET_UASDOCK_MESSAGE) == 10896);
void Map(Fields f, NET_UASDOCK_MESSAGE& r);
using NET_IN_UASDOCKSERVICE_DOCKEVENTSREPLY = NET_UASDOCK_MESSAGE;
using NET_IN_UASDOCKSERVICE_DOCKSTATUSREPLY = NET_UASDOCK_MESSAGE;
using NET_IN_UASDOCKSERVICE_FLIGHTTASKPREPARE = NET_UASDOCK_MESSAGE;
using NET_OUT_UASDOCKSERVICE_FLIGHTTASKPREPARE = NET_UASDOCK_MESSAGE;
using NET_IN_UASDOCKSERVICE_FLIGHTTASKEXECUTE = NET_UASDOCK_MESSAGE;
using NET_OUT_UASDOCKSERVICE_FLIGHTTASKEXECUTE = NET_UASDOCK_MESSAGE;
using NET_IN_UASDOCKSERVICE_RETURNHOME = NET_UASDOCK_MESSAGE;
using NET_OUT_UASDOCKSERVICE_RETURNHOME = NET_UASDOCK_MESSAGE;

struct NET_UASDOCK_PROPERTY {
  uint32_t dwSize;
  uint64_t nTimestamp;
  char szTopic[128], szTid[128], szBid[128], szGateway[128];
  char szData[10240];
};
static_assert(sizeof(NET_UASDOCK_PROPERTY) == 10768);
void Map(Fields f, NET_UASDOCK_PROPERTY& r);
using NET_IN_UASDOCKSERVICE_DOCKPROPERTYSET = NET_UASDOCK_PROPERTY;
using NET_OUT_UASDOCKSERVICE_DOCKPROPERTYSET = NET_UASDOCK_PROPERTY;

// The records contain the JSON value "data" as text, in szData. In a request, UnwrapData replaces this text by the
// value, or by null if the text can't be parsed. In a reply or notification, the record's Map function reads "data" if
// it is a string. WrapData writes any other value, except null, to `data` as JSON text, cut to `size`.
bool UnwrapData(Json::Value& root);
void WrapData(const Json::Value& root, char* data, int32_t size);
template <class Base> class DockMessage : public Base {
 protected:
  bool PacketParams(Json::Value& root) override { return Base::PacketParams(root) && UnwrapData(root); }
  bool ParseResult(const Json::Value& root) override {
    if (!Base::ParseResult(root)) return false;
    if constexpr (requires { this->m_stuOut.szData; })
      WrapData(root, this->m_stuOut.szData, sizeof this->m_stuOut.szData);
    return true;
  }
};
template <Key method, class In, class Out = NoRecord> using DockRequest = DockMessage<Request<method, In, Out>>;
template <Key notification, class Notice> using DockNotice = DockMessage<Notified<notification, Notice>>;
struct CReqDockEventsReply : DockRequest<"uasDockService.dockEventsReply", NET_UASDOCK_MESSAGE> {};
struct CReqDockStatusReply : DockRequest<"uasDockService.dockStatusReply", NET_UASDOCK_MESSAGE> {};
struct CReqDockPropertySet : DockRequest<"uasDockService.dockPropertySet", NET_UASDOCK_PROPERTY, NET_UASDOCK_PROPERTY> {
};
struct CReqFlightTaskPrepare
    : DockRequest<"uasDockService.flightTaskPrepare", NET_UASDOCK_MESSAGE, NET_UASDOCK_MESSAGE> {};
struct CReqFlightTaskExecute
    : DockRequest<"uasDockService.flightTaskExecute", NET_UASDOCK_MESSAGE, NET_UASDOCK_MESSAGE> {};
struct CReqReturnHome : DockRequest<"uasDockService.returnHome", NET_UASDOCK_MESSAGE, NET_UASDOCK_MESSAGE> {};

struct NET_NOTIFY_UASDOCKSTATUS {
  char szTopic[128], szTid[128], szBid[128], szGateway[128], szMethod[128], szData[32768];
  uint64_t nTimestamp;
  uint8_t byReserved[1024];
};
static_assert(sizeof(NET_NOTIFY_UASDOCKSTATUS) == 34440);
void Map(Fields f, NET_NOTIFY_UASDOCKSTATUS& r);
struct NET_NOTIFY_UASDOCKINFO {
  char szTopic[128], szTid[128], szBid[128], szGateway[128], szData[32768];
  uint64_t nTimestamp;
  uint8_t byReserved[1024];
};
static_assert(sizeof(NET_NOTIFY_UASDOCKINFO) == 34312);
void Map(Fields f, NET_NOTIFY_UASDOCKINFO& r);
struct NET_NOTIFY_UASDOCKEVENTS {
  char szTopic[128], szTid[128], szBid[128], szGateway[128], szData[32768], szMethod[128];
  uint64_t nTimestamp;
  int32_t nNeedReply;
  uint8_t byReserved[1028];
};
static_assert(sizeof(NET_NOTIFY_UASDOCKEVENTS) == 34448);
void Map(Fields f, NET_NOTIFY_UASDOCKEVENTS& r);

struct CReqNotifyUASDockStatus : DockNotice<"client.notifyUASDockStatus", NET_NOTIFY_UASDOCKSTATUS> {};
struct CReqNotifyUASDockInfo : DockNotice<"client.notifyUASDockInfo", NET_NOTIFY_UASDOCKINFO> {};
struct CReqNotifyUASDockEvents : DockNotice<"client.notifyUASDockEvents", NET_NOTIFY_UASDOCKEVENTS> {};

}  // namespace Quorin
