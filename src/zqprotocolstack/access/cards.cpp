#include "zqprotocolstack/access/cards.h"

namespace Quorin {

void Map(Fields f, ACS_CARD_RECORD& r) {
  f.wholeOrEmpty("CardNo", r.szCardNo);
  f("CardType", r.nCardType);
  f("DynamicCheckCode", r.szDynamicCheckCode);
  MapShortAndLongFlagged(f, "UserID", r.szUserID, r.szUserIDEx, r.bUserIDEx);
  if (f.reading()) MapUtcSeconds(f["UpdateTime"], r.stuUpdateTime);
}

void Map(Fields f, ACS_CARD_NO_LIST_IN& r) { f("CardNoList", r.szCardNo, r.nNum); }

void Map(Fields f, ACS_CARD_LIST_OUT& r) {
  f.preserve(r.nMaxNum, r.pstuInfo, r.pFailCodes);
  int32_t n = 0;
  if (f["result"].asBool()) return f["params"].callersArray("Cards", r.pstuInfo, r.nMaxNum, n);
  const Fields detail = f["error"]["detail"];
  const int32_t failed = ReadFailCodes(f, r.pFailCodes, r.nMaxNum);
  if (detail.isNull()) return;
  f.missingValue().callersArray("Cards", r.pstuInfo, r.nMaxNum, n);  // clears all elements
  detail.callersArray("Cards", r.pstuInfo, failed, n);               // reads at most one card for each fail code
}

void Map(Fields f, ACS_CARD_UPDATE_OUT& r) {
  Map(f, r.stuFailed);
  if (!f["result"].asBool()) f("ErrCode", r.ErrCode);
}

void Map(Fields f, ACS_CARD_FIND_START_IN& r) {
  const Fields condition = f["Condition"];
  condition.create();
  if (r.bUserIDEx) condition.unlessEmpty("UserID", r.szUserIDEx);
  else condition.unlessEmpty("UserID", r.szUserID);
  condition.unlessEmpty("CardNo", r.szCardNo);
}

}  // namespace Quorin
