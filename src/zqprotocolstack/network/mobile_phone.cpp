#include "zqprotocolstack/network/mobile_phone.h"

namespace Quorin {

void Map(Fields f, NET_IN_MOBILE_MANUAL_SEND_SMS& r) {
  f("ReceiverNum", r.ReceiverNum);
  f("SendMsg", r.SendMsg);
}
void Map(Fields f, NET_IN_MOBILE_MANUAL_MAKE_CALL& r) { f("ReceiverNum", r.ReceiverNum); }

void Map(Fields f, NET_MOBILE_INTERFACE& r) { f("name", r.name, ",3G,3G1,3G2,3G3"); }
void Map(Fields f, NET_SIM_CARD_IDS& r) {
  f("IMSI", r.IMSI);
  f("ICCID", r.ICCID);
}
void Map(Fields f, NET_SIM_CARD_STATE& r) { f("State", r.State, "Unknown,Unexist,Exist,Unmatch,Pinlock,Puklock"); }
void Map(Fields f, NET_MOBILE_STATE& r) { f.inRange("state", r.state, 0, 3, -1); }

}  // namespace Quorin
