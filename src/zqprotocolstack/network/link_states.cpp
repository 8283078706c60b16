#include "zqprotocolstack/network/link_states.h"

namespace Quorin {

static void Map(Fields f, NET_LINK_STATE& r) {
  f("Ip", r.szIp);
  f("Port", r.nPort);
  f("IsOnline", r.bIsOnline);
}
void Map(Fields f, NET_LINK_STATES& r) { f("States", r.stuState, r.nStateNum); }

}  // namespace Quorin
