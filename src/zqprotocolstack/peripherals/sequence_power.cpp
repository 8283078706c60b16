#include "zqprotocolstack/peripherals/sequence_power.h"

namespace Quorin {

void Map(Fields f, NET_OUT_SEQUENCEPOWER_GETCAPS& r) {
  f["caps"]("channelNum", r.channelNum);
  if (!f.has("caps")) r.dwSize = 0;
}

}  // namespace Quorin
