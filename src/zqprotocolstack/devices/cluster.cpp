#include "zqprotocolstack/devices/cluster.h"

namespace Quorin {

void Map(Fields f, NET_CLUSTER_STATE& r) { f["states"]("Current", r.emState, Names("idle,master,slave").from(1)); }

void Map(Fields f, NET_IN_REG_SERVER_QUERY_NET& r) { f("RegID", r.szRegID); }
bool Map(Fields f, NET_OUT_REG_SERVER_QUERY_NET& r) {
  const Fields info = f["info"];
  const int32_t state = info.has("Celluar") ? info["Celluar"].asInt() : -1;
  r.nCellular = state == 0 || state == 1 ? state : -1;
  return !info.isNull();
}

}  // namespace Quorin
