// The role of a device in a cluster, and which of its boards is the master.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_CLUSTER_STATE {
  uint32_t dwSize;
  int32_t emState;  // 1 idle, 2 master, 3 slave
};
static_assert(sizeof(NET_CLUSTER_STATE) == 8);
void Map(Fields f, NET_CLUSTER_STATE& r);

struct CReqClusterInstance : Instance<"cluster.factory.instance"> {};
struct CReqClusterDestroy : Order<"cluster.destroy"> {};
struct CReqClusterGetState : Request<"cluster.getState", NoRecord, NET_CLUSTER_STATE> {};

struct MasterSlaveStateList {  // the library has no request class for this record
  uint32_t dwSize;
  int32_t Count;
  struct Entry {
    char Target[64];
    int32_t State;  // 1 master, 2 slave
    int32_t BoardSlot;
    uint8_t Reserved[1024];
  } List[2];
};
void Map(Fields f, MasterSlaveStateList& r);

}  // namespace Quorin
