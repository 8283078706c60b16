#include "zqprotocolstack/devices/alarm_boxes.h"

namespace Quorin {

bool Map(Fields f, NET_OUT_ALARM_BOX_CAPS& r) {
  const Fields caps = f["Caps"];
  caps("maxBoxNumber", r.maxBoxNumber);
  caps("maxInputPerBox", r.maxInputPerBox);
  caps("maxOutputPerBox", r.maxOutputPerBox);
  return !caps.isNull();
}
void Map(Fields f, NET_ALARM_BOX_VIDEO_STATUS& r) { f("state", r.nState, r.nStateNum); }

}  // namespace Quorin
