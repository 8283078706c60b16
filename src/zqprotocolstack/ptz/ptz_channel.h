// A record with the channel of a camera that moves.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct NET_IN_PTZ_CHANNEL {
  uint32_t dwSize;
  uint32_t nChannel;
};
inline void Map(Fields f, NET_IN_PTZ_CHANNEL& r) { f("channel", r.nChannel); }

}  // namespace Quorin
