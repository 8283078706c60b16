#include "zqprotocolstack/split/compose_layout.h"

#include "config/media/split_mode.h"

namespace Quorin {

void Map(Fields f, ComposeChannelQuery& r) { f("ComposeChannel", r.ComposeChannel); }

static void Map(Fields f, ComposeWindowId& r) {
  f("WindowId", r.WindowId);
  f("UniqueChannel", r.UniqueChannel);
}
void Map(Fields f, ComposeWindowList& r) {
  f("ComposeChannel", r.ComposeChannel);
  f("Windows", r.Windows, r.WindowsNum);
}

static void Map(Fields f, ComposeWindow& r) {
  f("Channel", r.Channel);
  f("Audio", r.Audio);
  f("Position", r.Position);
}
void Map(Fields f, ComposeSplitConfig& r) {
  f("ComposeChannel", r.ComposeChannel);
  MapSplitMode(f["Split"], r.Split);
  f("Windows", r.Windows, r.WindowsNum);
}
void Map(Fields f, ComposeSplitInfo& r) {
  MapSplitMode(f["Split"], r.Split);
  f("Windows", r.Windows, r.WindowsNum);
}

}  // namespace Quorin
