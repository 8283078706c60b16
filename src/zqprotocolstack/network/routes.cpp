#include "zqprotocolstack/network/routes.h"

#include "Utils/log.h"

namespace Quorin {

void Map(Fields f, NET_ROUTE_INFO& r) {
  f("Destination", r.Destination);
  f("MaskLength", r.MaskLength);
  f("NextHop", r.NextHop);
  f("Distance", r.Distance);
  f("Egress", r.Egress);
  f("Type", r.Type);
}

void Map(Fields f, NET_IN_NETINTERFACEMANAGER_ADD_ROUTE_INFO& r) { f("Info", r.Info); }
void Map(Fields f, NET_IN_NETINTERFACEMANAGER_MOD_ROUTE_INFO& r) {
  f["Info"]("OldRouteInfo", r.OldRouteInfo);
  f["Info"]("NewRouteInfo", r.NewRouteInfo);
}
void Map(Fields f, NET_IN_NETINTERFACEMANAGER_DEL_ROUTE_INFO& r) { f("Info", r.Info, r.InfoNum); }

void Map(Fields f, NET_IN_NETINTERFACEMANAGER_START_FIND_ROUTE& r) {
  if (r.Type >= 0) f["Condition"]("Type", r.Type);
}
bool Map(Fields f, NET_OUT_NETINTERFACEMANAGER_DO_FIND_ROUTE& r) {
  if (!f.has("Info")) {
    LOG(LogError, "params.Info is NULL");
    return false;
  }
  f("Info", r.Info, r.InfoNum);
  return true;
}

}  // namespace Quorin
