// The routing table of a device.
#pragma once
#include "zqprotocolstack/request.h"
#include "zqprotocolstack/started_search.h"

namespace Quorin {

struct NET_ROUTE_INFO {
  char Destination[64];
  uint32_t MaskLength;
  char NextHop[64];
  uint32_t Distance;
  char Egress[32];
  int32_t Type;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_ROUTE_INFO) == 1192);
void Map(Fields f, NET_ROUTE_INFO& r);

struct NET_IN_NETINTERFACEMANAGER_ADD_ROUTE_INFO {
  uint32_t dwSize;
  NET_ROUTE_INFO Info;
};
static_assert(sizeof(NET_IN_NETINTERFACEMANAGER_ADD_ROUTE_INFO) == 1196);
void Map(Fields f, NET_IN_NETINTERFACEMANAGER_ADD_ROUTE_INFO& r);
struct NET_IN_NETINTERFACEMANAGER_MOD_ROUTE_INFO {
  uint32_t dwSize;
  NET_ROUTE_INFO OldRouteInfo, NewRouteInfo;
};
static_assert(sizeof(NET_IN_NETINTERFACEMANAGER_MOD_ROUTE_INFO) == 2388);
void Map(Fields f, NET_IN_NETINTERFACEMANAGER_MOD_ROUTE_INFO& r);
struct NET_IN_NETINTERFACEMANAGER_DEL_ROUTE_INFO {
  uint32_t dwSize, InfoNum;
  NET_ROUTE_INFO Info[256];
};
static_assert(sizeof(NET_IN_NETINTERFACEMANAGER_DEL_ROUTE_INFO) == 305160);
void Map(Fields f, NET_IN_NETINTERFACEMANAGER_DEL_ROUTE_INFO& r);

struct NET_IN_NETINTERFACEMANAGER_START_FIND_ROUTE {
  uint32_t dwSize;
  int32_t Type;  // not written if negative
};
static_assert(sizeof(NET_IN_NETINTERFACEMANAGER_START_FIND_ROUTE) == 8);
void Map(Fields f, NET_IN_NETINTERFACEMANAGER_START_FIND_ROUTE& r);
using FoundRoutes = StartedSearch<"Token", "Count">;

struct NET_IN_NETINTERFACEMANAGER_DO_FIND_ROUTE {
  uint32_t dwSize, Offset, Count;
};
static_assert(sizeof(NET_IN_NETINTERFACEMANAGER_DO_FIND_ROUTE) == 12);
using RoutePage = SearchPage<NET_IN_NETINTERFACEMANAGER_DO_FIND_ROUTE, "Token", "Offset", "Count">;
struct NET_OUT_NETINTERFACEMANAGER_DO_FIND_ROUTE {
  uint32_t dwSize;
  int32_t InfoNum;
  NET_ROUTE_INFO Info[256];
};
static_assert(sizeof(NET_OUT_NETINTERFACEMANAGER_DO_FIND_ROUTE) == 305160);
bool Map(Fields f, NET_OUT_NETINTERFACEMANAGER_DO_FIND_ROUTE& r);

struct CReqAddRouteInfo : Request<"NetInterfaceManager.addRouteInfo", NET_IN_NETINTERFACEMANAGER_ADD_ROUTE_INFO> {};
struct CReqModRouteInfo : Request<"NetInterfaceManager.modRouteInfo", NET_IN_NETINTERFACEMANAGER_MOD_ROUTE_INFO> {};
struct CReqDelRouteInfo : Request<"NetInterfaceManager.delRouteInfo", NET_IN_NETINTERFACEMANAGER_DEL_ROUTE_INFO> {};
struct CReqStartFindRoute
    : NeedsNoResult<"NetInterfaceManager.startFindRoute", NET_IN_NETINTERFACEMANAGER_START_FIND_ROUTE, FoundRoutes> {};
struct CReqDoFindRoute
    : Request<"NetInterfaceManager.doFindRoute", RoutePage, LargeRecord<NET_OUT_NETINTERFACEMANAGER_DO_FIND_ROUTE>> {};
struct CReqStopFindRoute : Order<"NetInterfaceManager.stopFindRoute", One<"Token", uint32_t>> {};

}  // namespace Quorin
