#include "zqprotocolstack/devices/human_input.h"

namespace Quorin {

void Map(Fields f, NET_HUMAN_INPUT& r) {
  f("Type", r.Type);
  f("Message", r.Message);
  f("Param1", r.Param1);
  f("Param2", r.Param2);
}

}  // namespace Quorin
