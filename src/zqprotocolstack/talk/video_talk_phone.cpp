#include "zqprotocolstack/talk/video_talk_phone.h"

#include "Json/value.h"

namespace Quorin {

constexpr Names EM_VTP_CALL_STATE = AnyCase(",Idle,Calling,Called,Ringing,Connecting,Connecting2,Disconnect");

void Map(Fields f, NET_VTP_GET_CALL_STATE& r) {
  if (f.writing()) f("callID", r.szCallID);
  else f("callState", r.emCallState, EM_VTP_CALL_STATE);
}
void Map(Fields f, NET_IN_VTP_DISCONNECT& r) { f("callID", r.szCallID); }

bool Map(Fields f, NET_VTP_CALL_STATE_INFO& r) {
  const Fields state = f["state"];
  state("Number", r.szNumber);
  state("CallID", r.szCallID);
  state("State", r.emCallState, EM_VTP_CALL_STATE);
  return !state.isNull();
}

void Map(Fields f, NET_IN_VTP_DIVERT_ACK& r) {
  f["CallID"].create();
  if (r.pszCallID) f["CallID"].store(r.pszCallID);
  f("Ack", r.emDivertAck, Names("OK,Busy").writeUnnamedAs(0));
}

void Map(Fields f, NET_VTP_CALL_STATUS& r) { f("CallStatus", r.emCallStatus, CallStatusNames); }

void Map(Fields f, NET_IN_VTH_MONITOR& r) {
  f("index", r.nIndex);
  f("type", r.nType);
}

bool CReqVTPInstance::PacketParams(Json::Value& root) {
  static constexpr const char* names[] = {"SIP", "GSM", "Tarvo2"};
  Json::Value& kind = root["subClassID"];
  if (uint32_t(emSubClass) < 3) kind = names[emSubClass];
  return true;
}

}  // namespace Quorin
