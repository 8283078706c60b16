#include "config/alarm/device_alarms.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, BurnFullEntry& r) {
  f("BurnDisk", r.BurnDisk);
  f("Enable", r.Enable);
  f("lowerLimit", r.LowerLimit);
  f("ChangeDisk", r.ChangeDisk);
  if (f.writing() && r.ChangeDisk) f["BurnStop"].store(false);
  else f("BurnStop", r.BurnStop);
  f("EventHandler", r.EventHandler);
}

static void Map(Fields f, BurnFullConfig& r) { f.list(r.Entries, r.Count); }

static void Map(Fields f, BatteryLowPowerAlarmConfig& r) {
  f("Enable", r.Enable);
  f("EventHandler", r.EventHandler);
  if (f.reading() || r.Mode != -1) f("Mode", r.Mode);
  f("Pressure", r.Pressure);
  f("Percent", r.Percent);
  f("LowSet", r.LowSet, r.LowSetCount);
  f("NotifyTimes", r.NotifyTimes);
}

static void Map(Fields f, SCADADevConfig& r) {
  f("Enable", r.Enable);
  f("DevType", r.DevType);
  f("DevName", r.DevName);
  f("Slot", r.Slot);
  f("Level", r.Level);
  f.ifPresent("EventHandler", r.EventHandler);
}

extern const Rows<Command> DeviceAlarmCommands = {
    Row<BatteryLowPowerAlarmConfig>(
        "BatteryLowPowerAlarm",
        {.missing = ParseRules::FailsWithLength, .other = ParseRules::ReadsEmpty, .arrays = false}, {}),
    Row<BurnFullConfig>(
        "BurnFull",
        {.missing = ParseRules::FailsWithLength, .other = ParseRules::FailsWithLength, .arrays = false, .lists = true},
        {.clears = false}),
    Row<SCADADevConfig>("SCADADev", {.missing = ParseRules::Fails}, ArrayUnlessOne(WholeText)),
};

}  // namespace Quorin
