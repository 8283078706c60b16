#include "zqprotocolstack/events/smart_motion.h"

#include <algorithm>

namespace Quorin {

using Motion = DEV_EVENT_SMARTMOTIONHUMAN_INFO;

static void Map(Fields f, Motion::Object& r) {
  f("HumanID", r.HumanID);
  f("Rect", r.Rect);
}

void Map(Fields f, Motion& r) {
  MapEvent(f, r);
  const Fields windows = f["WindowId"], names = f["RegionName"];
  if (windows.isArray() && names.isArray()) r.RegionsNum = int32_t(std::min({windows.size(), names.size(), 32u}));
  for (int32_t i = 0; i < r.RegionsNum; ++i) {
    Map(windows[i], r.Regions[i].WindowId);
    Map(names[i], r.Regions[i].RegionName);
  }
  f("object", r.Objects, r.ObjectsNum);
}

extern const Rows<EventType> SmartMotionEvents = {
    {633, TypeOf<DEV_EVENT_SMARTMOTIONHUMAN_INFO>},
    {634, TypeOf<DEV_EVENT_SMARTMOTIONVEHICLE_INFO>},
};

}  // namespace Quorin
