#include "zqprotocolstack/split/split_request.h"

namespace Quorin {

void SplitAddress::setScreen(const char* id) {
  if (!id) return;
  std::memset(compositeID, 0, sizeof compositeID);
  std::memcpy(compositeID, id, strnlen(id, sizeof compositeID - 1));
}
void SplitAddress::write(Fields params) const {
  if (compositeID[0]) params["compositeID"].store(compositeID);
  else params["channel"].store(uint32_t(channel));
}
void SignedSplitAddress::write(Fields params) const {
  if (compositeID[0]) SplitAddress::write(params);
  else params["channel"].store(channel);
}
void WindowAddress::write(Fields params) const {
  if (compositeID) params["compositeID"].store(compositeID);
  else params["channel"].store(channel);
}

void Map(Fields f, SplitInstanceInput& r) {
  if (r.compositeID) f["compositeID"].store(r.compositeID);
  else f("channel", r.channel);
}

}  // namespace Quorin
