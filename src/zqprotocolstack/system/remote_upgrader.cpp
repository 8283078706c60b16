#include "zqprotocolstack/system/remote_upgrader.h"

#include "zqprotocolstack/system/upgrader.h"

namespace Quorin {

static void Map(Fields f, NET_REMOTE_UPGRADER_DEV_INFO& r) {
  f("Channel", r.Channel);
  f("Device", r.Device);
  f("protocol", r.protocol, ",Tarvo,Onvif");
}
void Map(Fields f, NET_IN_SELECT_REMOTE_UPGRADER_DEV_LIST& r) {
  f("list", r.pstuDevs, r.nDevNum);
  f("filename", r.filename);
}
void Map(Fields f, NET_IN_REMOTE_UPGRADER_SELECT_DEV_LIST& r) {
  for (uint32_t i = 0; r.pstuDevs && i < r.nDevNum; ++i) {
    f["list"][int(i)]("Channel", r.pstuDevs[i].Channel);
    f["list"][int(i)]("Device", r.pstuDevs[i].Device);
  }
}

void Map(Fields f, NET_IN_GET_UPDATE_SERIAL_EX& r) { f("channel", r.channel); }
static void Map(Fields f, NET_UPDATE_SERIAL_EX_INFO& r) {
  MapFirmware(f, r);
  f("class", r.Class);
}
void Map(Fields f, NET_OUT_GET_UPDATE_SERIAL_EX& r) {
  const Fields list = f["list"];
  if (list.isArray()) {
    f("list", r.stuInfo, r.nInfoNum);
  } else if (list.isObject()) {  // a single element, without an array around it
    r.nInfoNum = 1;
    Map(list, r.stuInfo[0]);
  }
}

void Map(Fields f, NET_IN_REMOTE_UPGRADER_SET_URL& r) {
  f("url", r.url);
  f("spareUrl", r.spareUrl, r.nSpareUrlNum);
  f("channels", r.channels, r.nChannelNum);
  f["param"]("checkSum", r.checkSum);
  f["param"]("checkType", r.checkType);
}

void Map(Fields f, NET_IN_CHOOSE_REMOTE_UPGRADER_CHIP& r) {
  f("channel", r.channel);
  f("chip", r.chip, ",Main,Sub,Geography,ExtendTank-N,ExternDevice");
}

void Map(Fields f, NET_REMOTE_UPGRADER_STATE& r) {
  f("Channel", r.Channel);
  f("State", r.State, ",Init,Downloading,Upgrading,Failed,Succeeded,Cancelled,Preparing");
  f("Progress", r.Progress);
  f("Device", r.Device);
}

void Map(Fields f, NET_IN_UPGRADE_VERIFY& r) { f("Data", r.Data); }
void Map(Fields f, NET_OUT_GET_UPGRADE_VERIFY_DATA& r) {
  f["VerifyInfo"]("Data", r.Data);
  f["VerifyInfo"]("PublicKeyVersion", r.PublicKeyVersion);
}

void RemoteUpgrader::Map(Fields f, AppendData& r) {
  f("totalLength", r.totalLength);
  f("length", r.length);
}
void RemoteUpgrader::Map(Fields f, AllDevices&) { f["list"][0].store("All"); }

}  // namespace Quorin
