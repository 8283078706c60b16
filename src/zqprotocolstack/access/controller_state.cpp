#include "zqprotocolstack/access/controller_state.h"

namespace Quorin {

void Map(Fields f, NET_OUT_GET_AC_RUNTIME_ENV& r) {
  f["UserManager"]("AllowDevPlatformControl", r.bAllowDevPlatformControl);
}
void Map(Fields f, NET_IN_SET_CARD_MANAGER_STATE& r) {
  f("CardID", r.szCardID);
  f("State", r.nState);
  if (!r.nState) f("ErrorCode", r.nErrorCode);
}

}  // namespace Quorin
