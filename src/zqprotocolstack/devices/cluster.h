// The role of a device in a cluster, and the state of the cellular network of a device that has registered with a
// server.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_CLUSTER_STATE {
  uint32_t dwSize;
  int32_t emState;  // 1 idle, 2 master, 3 slave
};
static_assert(sizeof(NET_CLUSTER_STATE) == 8);
void Map(Fields f, NET_CLUSTER_STATE& r);

struct NET_IN_REG_SERVER_QUERY_NET {
  uint32_t dwSize;
  char szRegID[48];
};
static_assert(sizeof(NET_IN_REG_SERVER_QUERY_NET) == 52);
void Map(Fields f, NET_IN_REG_SERVER_QUERY_NET& r);
struct NET_OUT_REG_SERVER_QUERY_NET {
  uint32_t dwSize;
  int32_t nCellular;  // 0 or 1; -1 any other or missing
};
static_assert(sizeof(NET_OUT_REG_SERVER_QUERY_NET) == 8);
bool Map(Fields f, NET_OUT_REG_SERVER_QUERY_NET& r);

struct CReqClusterInstance : Instance<"cluster.factory.instance"> {};
struct CReqClusterDestroy : Order<"cluster.destroy"> {};
struct CReqClusterGetState : Request<"cluster.getState", NoRecord, NET_CLUSTER_STATE> {};
struct CReqDevRegServer : Request<"DevRegServer.queryNet", NET_IN_REG_SERVER_QUERY_NET, NET_OUT_REG_SERVER_QUERY_NET> {
};

}  // namespace Quorin
