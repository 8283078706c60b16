#include "zqprotocolstack/security/password_reset.h"

namespace Quorin {

void Map(Fields f, NET_IN_SET_CONTACT_FOR_RESET_PASSWD& r) {
  f("mode", r.mode);
  f("contact", r.contact);
}

}  // namespace Quorin
