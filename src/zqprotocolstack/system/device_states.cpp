#include "zqprotocolstack/system/device_states.h"

namespace Quorin {

void Map(Fields f, NET_PORT_MAPPING_STATUS& r) {
  f.preserve(r.nMaxNum, r.pPortMapStatus);
  const Fields status = f["status"], ports = status["PortMapStatus"];
  status("Working", r.Working);
  status("Status", r.Status, "Unknown,Success,Error");
  status("InnerAddress", r.InnerAddress);
  status("OuterAddress", r.OuterAddress);
  r.nRetNum = 0;
  while (r.pPortMapStatus && r.nRetNum < r.nMaxNum && uint32_t(r.nRetNum) < ports.size()) {
    ports[r.nRetNum].name(r.pPortMapStatus[r.nRetNum], "Unknown,Success,Failed");
    ++r.nRetNum;
  }
}

static void Map(Fields f, NET_CHANNEL_GETWAY_CAPS::Caps& r) {
  f.inRange("isSupportGetWay", r.isSupportGetWay, 0, 1, 0);
}
void Map(Fields f, NET_CHANNEL_GETWAY_CAPS& r) {
  f("caps", r.caps, r.nCapsNum);
  f("returnCode", r.returnCode, r.nReturnCodeNum, ",Ok,Failed,Timeout");
}

void Map(Fields f, NET_CHANNEL_LIST& r) { f("channel", r.channel, r.nChannelNum); }

void Map(Fields f, NET_DEVICE_VERSION_INFO& r) {
  const Fields version = f["version"];
  version("Version", r.Version);
  version("BuildDate", r.BuildDate);
  version("WebVersion", r.WebVersion);
  version("SecurityBaseLineVersion", r.SecurityBaseLineVersion);
}

void Map(Fields f, ChannelParam& r) { f("channel", r.channel); }
void Map(Fields f, UuidParam& r) { f("uuid", r.uuid); }
void Map(Fields f, InviteParam& r) { f("action", r.action, ",Invite"); }

}  // namespace Quorin
