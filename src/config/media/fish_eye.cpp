#include "config/media/fish_eye.h"

#include <algorithm>

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, FishEyeWindowPosition& r) {
  f("WinID", r.winId);
  f("X", r.x);
  f("Y", r.y);
  f("HorizontalAngle", r.horizontalAngle);
  f("VerticalAngle", r.verticalAngle);
}

static void Map(Fields f, FishEyeInfo& r) {
  const Fields position = f["Position"];
  if (f.reading()) r.modeCount = position.isObject() ? std::min(position.size(), 8u) : 0;
  for (uint32_t i = 0; i < std::min(r.modeCount, 8u); ++i) {
    const Fields windows = position.memberAt(int(i), r.modes[i].mode, FishEyeModeNames);
    windows.create();
    windows.list(r.modes[i].windows, r.modes[i].windowCount);
  }
  const bool known = r.calibrateMode >= 1 && r.calibrateMode <= 8;
  if (f.reading() || known) f("CalibrateMode", r.calibrateMode, FishEyeModeNames);
}

extern const Rows<Command> FishEyeCommands = {
    Row<FishEyeInfo>(
        "FishEye",
        {.result = ParseRules::IsIgnored, .ifMissing = ParseRules::ReadsAnyway, .ifOtherType = ParseRules::ReadsAnyway},
        ArrayUnlessOne(UnclearedText)),
};

}  // namespace Quorin
