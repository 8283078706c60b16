#include "zqprotocolstack/logic_devices/camera_states.h"

#include "Json/value.h"

namespace Quorin {

void Map(Fields f, CameraStateNotice& r) {
  f("channel", r.channel);
  f("connectionState", r.connectionState,
    Names("Unconnect,Connecting,Connected,Empty,Changed,Hibernation").readUnknownAs(255));
}

void Map(Fields f, CameraStateSubscription& r) { f("channel", r.channels, r.channelNum); }

bool CReqLogicDevAttach::PacketParams(Json::Value& root) {
  root["params"]["proc"] = m_stuInfo.object;
  return CallbackAttach::PacketParams(root);
}
bool CReqLogicDevAttach::ReadNotice(const Json::Value& params) {
  CameraStateNotice notice;
  Read(params["state"], notice);
  Notify(&notice);
  return true;
}
bool CReqLogicDevDetach::PacketParams(Json::Value& root) {
  root["params"]["proc"] = m_stuInfo.object;
  return true;
}

void Map(Fields f, CameraStateQuery& r) {
  if (r.all) f["uniqueChannels"][0].store(-1);
  else f("uniqueChannels", r.uniqueChannels, r.uniqueChannelNum);
}
static void Map(Fields f, CameraStateItem& r) {
  f.inRange("channel", r.channel, INT32_MIN, INT32_MAX, -1);
  f("connectionState", r.connectionState, ",Connecting,Connected,Unconnect,Empty,Disable,UnInited,Hibernation");
  f("capsState", r.capsState, r.HasCapsState);
}
void Map(Fields f, CameraStateList& r) { f.callersArray("states", r.states, r.capacity, r.stateNum); }

}  // namespace Quorin
