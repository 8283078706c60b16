#include "zqprotocolstack/network/sniffer.h"

#include <algorithm>

namespace Quorin {

void Map(Fields f, SnifferQuery& r) { f["condition"]["NetworkCard"].store(r.NetworkCard); }

void Map(Fields f, NET_SNIFFER_INFO& r) {
  f("NetworkSnifferID", r.NetworkSnifferID);
  f("Path", r.Path);
  const Fields more = f["PathEx"];
  r.PathExNum = int32_t(std::min(more.size(), 10u));
  for (int i = 0; i < r.PathExNum; ++i) {
    more[i]("Path", r.PathEx[i]);
    more[i]("FileSize", r.FileSize[i]);
  }
}

static void Map(Fields f, NET_SNIFFER_CAP_INFO& r) {
  f("SrcIP", r.SrcIP);
  f("DstIP", r.DstIP);
  f("SrcPort", r.SrcPort);
  f("DstPort", r.DstPort);
  f("Protocol", r.Protocol, ",tcp,udp");
}
static void Map(Fields f, NET_SNIFFER_FILTER_EX& r) {
  f("CapInfo", r.CapInfo, r.CapInfoNum);
  f("CapType", r.CapType);
}
void Map(Fields f, NET_IN_START_SNIFFER& r) {
  if (r.networkCard && r.networkCard[0]) f["networkCard"].store(r.networkCard);
  if (r.path) f["path"].store(r.path);
  f("saveType", r.saveType, Names("Wireshark/Tcpdump,Remotecap").writeUnnamedAs(0));
  if (r.filter) f["filter"].store(r.filter);
  if (r.captureTime) f("captureTime", r.captureTime);
  f("currentFileSize", r.currentFileSize);
  f("filterEx", r.filterEx, r.HasFilterEx);
}

bool Map(Fields f, SnifferId& r) {
  f("networkSnifferID", r.networkSnifferID);
  return r.networkSnifferID;
}

}  // namespace Quorin
