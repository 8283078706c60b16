#include "config/traffic/light_color.h"

#include "Mapping/fields.h"

namespace Quorin {

static void Map(Fields f, LightColorLevel& r) {
  f("Type", r.Type, ",Video,Picture");
  f("Time", r.Time, ",Day,Night");
  f("Level", r.Level);
}

void Map(Fields f, CFG_ADJUST_LIGHT_COLOR& r) {
  f("Mode", r.nMode);
  f("Enable", r.bEnable);
  f("Level", r.nLevel);
  f("VideoEnable", r.bVideoEnable);
  f.exactly("LevelSeparate", r.stLevelSep);
}

}  // namespace Quorin
