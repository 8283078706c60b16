#include "zqprotocolstack/devices/cluster.h"

namespace Quorin {

void Map(Fields f, NET_CLUSTER_STATE& r) { f["states"]("Current", r.emState, Names("idle,master,slave").from(1)); }

static void Map(Fields f, MasterSlaveStateList::Entry& r) {
  f("target", r.Target);
  f("state", r.State, ",Master,Slave");
  f("BoardSlot", r.BoardSlot);
}
void Map(Fields f, MasterSlaveStateList& r) { f("statelist", r.List, r.Count); }

}  // namespace Quorin
