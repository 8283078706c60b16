#include "zqprotocolstack/split/modes.h"

#include <algorithm>

#include "config/media/split_mode.h"

namespace Quorin {

bool Map(Fields f, NET_OUT_SPLIT_GETMODE& r) {
  if (!f.isObject()) return false;
  MapSplitMode(f["mode"], r.mode);
  f("group", r.group);
  f("displayType", r.displayType, Names("General,PIP,Custom").from(1).readUnknownAs(1));
  return true;
}

void Map(Fields f, SplitModeInput& r) {
  MapSplitMode(f["mode"], r.mode);
  f("group", r.group);
  if (r.displayType == 2 || r.displayType == 3) f("displayType", r.displayType, Names("PIP,Custom").from(2));
}

void Map(Fields f, SplitModeQuery& r) { MapSplitMode(f["mode"], r.mode); }

static void MapModes(Fields f, int32_t (&modes)[64], int32_t& count) {
  count = int32_t(std::min(f.size(), 64u));
  for (int32_t i = 0; i < count; ++i) MapSplitMode(f[i], modes[i]);
}

void Map(Fields f, NET_OUT_SPLIT_GETCAPS& r) {
  MapModes(f["Modes"], r.Modes, r.ModeNum);
  MapModes(f["PIPModes"], r.PIPModes, r.PIPModeNum);
  MapModes(f["BootModes"], r.BootModes, r.BootModeNum);
  f("DisplaySources", r.DisplaySources);
  f("FreeWindowCount", r.FreeWindowCount);
  f("SupportedMonitorCollection", r.SupportedMonitorCollection);
  f("InputChannels", r.InputChannels, r.InputChannelNum);
  const Fields types = f["DisplayTypes"];
  r.DisplayTypes = 0;
  for (uint32_t i = 0; i < types.size(); ++i)
    r.DisplayTypes |= uint32_t(CodeOf(types[int(i)].asText(), ",General,PIP"));
}

void Map(Fields f, NET_IN_SPLIT_CONFIG& r) { f["config"]("WorkMode", r.WorkMode, ",Local,Replay"); }

}  // namespace Quorin
