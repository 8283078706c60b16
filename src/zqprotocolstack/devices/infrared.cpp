#include "zqprotocolstack/devices/infrared.h"

namespace Quorin {

void Map(Fields f, NET_OUT_ICR_STATE& r) {
  f["info"]("State", r.State, -1);
  f["info"]("Type", r.Type, ",Normal,IR,CPL");
}

}  // namespace Quorin
