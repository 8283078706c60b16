#include "zqprotocolstack/split/split_request.h"

#include "Utils/text.h"

namespace Quorin {

void SplitAddress::setScreen(const char* id) {
  if (id) CopyText(id, compositeID);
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
