#include "zqprotocolstack/access/bluetooth_cards.h"

namespace Quorin {

void Map(Fields f, NET_BT_CARD_INFO& r) {
  f("AKID", r.nAKID);
  f.wholeOrEmpty("UserID", r.szUserID);
  f.wholeOrEmpty("BTCardNo", r.szBTCardNo);
}

void Map(Fields f, NET_IN_BT_CARD_INSERT& r) { f("BTCardList", r.stuBTCards, r.nNum); }
void Map(Fields f, NET_IN_BT_CARD_AKIDS& r) { f("CardAKIDList", r.nAKIDs, r.nNum); }

void Map(Fields f, NET_OUT_BT_CARD_WRITE& r) {
  if (f["result"].asBool()) return;
  ReadRefusal(f, r);
  f["error"]["detail"]("FailCodes", r.nFailCodes, r.nRetFailCodes);
}
void Map(Fields f, NET_OUT_BT_CARD_LIST& r) {
  if (f["result"].asBool()) return f["params"]("BTCards", r.stuBTCards, r.nRetNum);
  ReadRefusal(f, r);
  f["error"]["detail"]("FailCodes", r.nFailCodes, r.nRetFailCodes);
}

void Map(Fields f, NET_IN_BT_CARD_START_FIND&) { f["Condition"].create(); }

}  // namespace Quorin
