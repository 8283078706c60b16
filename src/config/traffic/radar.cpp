#include "config/traffic/radar.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, RadarSpeedConfig& r) {
  f("Angle", r.Angle);
  f("LowSpeedTrigger", r.LowSpeedTrigger);
  f("SpeedLimitForSize", r.SpeedLimitForSize);
  f("Name", r.Name);
  f("Sensitivity", r.Sensitivity);
  f("DetectMode", r.DetectMode, -1);
  f.all("SmallCarTriggerSpeed", r.SmallCar.Trigger);
  f.all("SmallCarSpeedLimit", r.SmallCar.Limit);
  if (f.writing() && !r.SpeedLimitForSize) return;
  f.all("MediumCarTriggerSpeed", r.MediumCar.Trigger);
  f.all("MediumCarSpeedLimit", r.MediumCar.Limit);
  f.all("BigCarTriggerSpeed", r.BigCar.Trigger);
  f.all("BigCarSpeedLimit", r.BigCar.Limit);
}

static void Map(Fields f, RadarSpeedMeasureConfig& r) {
  f("SpeedMeasureLimit", r.SpeedMeasureLimit);
  f("SpeedUpperLimit", r.SpeedUpperLimit);
}

extern const Rows<Command> RadarCommands = {
    TableRow<RadarSpeedConfig>("TarvoRadar", Holds::Many),
    TableRow<RadarSpeedMeasureConfig>("RadarSpeedMeasure"),
};

}  // namespace Quorin
