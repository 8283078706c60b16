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
        {.ifMissing = ParseRules::FailsWithLength0, .ifOtherType = ParseRules::ReadsAnyway, .mayBeArray = false}, {}),
    Row<BurnFullConfig>("BurnFull",
                        {.ifMissing = ParseRules::FailsWithLength0,
                         .ifOtherType = ParseRules::FailsWithLength0,
                         .mayBeArray = false,
                         .recordIsArray = true},
                        {.clearsBuffer = false}),
    Row<SCADADevConfig>("SCADADev", {.ifMissing = ParseRules::Fails}, ArrayUnlessOne(WholeText)),
};

}  // namespace Quorin
