#include "config/alarm/alarm_input.h"

#include "config/alarm/sense_method.h"
#include "config/command.h"

namespace Quorin {

constexpr Names SensorTypeNames = AnyCase("NC,NO").readUnknownAs(1).writeUnnamedAs(1);

static void MapInput(Fields f, AlarmInConfig& r) {
  TableOf(f).reply["params"]("channel", r.Channel);
  f("Enable", r.Enable);
  f("Name", r.Name);
  f.ifPresent("SensorType", r.SensorType, SensorTypeNames);
  if (f.reading()) r.IDPresent = f.has("ID");
  f("ID", r.ID);
  f("Pole", r.Pole);
  f("EnableControl", r.EnableControl, EnableControlNames);
  f("DisableDelay", r.DisableDelay);
  f("EnableDelay", r.EnableDelay);
}

static void Map(Fields f, AlarmInConfig& r) {
  MapInput(f, r);
  f("SenseMethod", r.SenseMethod, SenseMethodNames);
  f("DefenceAreaType", r.DefenceAreaType,
    AnyCase("Fire,FulldaySound,FulldaySlient,Entrance1,Entrance2,Inside,Outside,PeopleDetect,Robbery")
        .from(7)
        .omitUnnamed());
  f("DefenceAreaType", r.DefenceAreaType, ZoneTypeNames.orUnchanged());
  f("Slot", r.Slot, -1);
  f("Level1", r.Level1, -1);
  f("Level2", r.Level2, r.Level2Present);
  if (f.reading() && !r.Level2Present) r.Level2 = -1;
  f("DoorNotClosedTimeout", r.DoorNotClosedTimeout);
  f("EventHandler", r.EventHandler);
}

static void Map(Fields f, ExAlarmConfig& r) {
  MapInput(f, r);
  f.ifPresent("SenseMethod", r.SenseMethod, SenseMethodNames);
  f("DefenceAreaType", r.DefenceAreaType,
    ",Intime,Delay,Fullday,Follow,Medical,Panic,Fire,FulldaySound,FulldaySlient,Entrance1,Entrance2,Inside,Outside,"
    "PeopleDetect");
  f("EventHandler", r.EventHandler.Linkage);
}

static void Map(Fields f, NetAlarmConfig& r) {
  f("Enable", r.Enable);
  f("Name", r.Name);
  f.ifPresent("SensorType", r.SensorType, SensorTypeNames);
  f("EventHandler", r.EventHandler);
}

static void Map(Fields f, CFG_LOCAL_EXT_ALARM_INFO& r) {
  f("Enable", r.bEnable);
  f("SensorType", r.emSensorType, Names("NC,NO").orUnchanged());
  f("Name", r.szName);
  f("EventHandler", r.stuEventHandler);
}

static void Map(Fields f, SensorModeConfig& r) { f("SensorMode", r.SensorMode, ",TwoState,FourState"); }

static void Map(Fields f, CFG_REMOTE_EVENT_INFO& r) {
  f("Enable", r.bEnable);
  f("Device", r.szDevice);
  f("Code", r.szCode);
  f("Index", r.nIndex);
  f("SensorType", r.emSensorType, Names("NC,NO").omitUnnamed(), r.bSensorType);
  f("EventHandler", r.stuEventHandler);
}

extern const Rows<Command> AlarmInputCommands = {
    Row<AlarmInConfig>("Alarm", OneRecord.withAnyResult().ofOneChannel(), {}),
    Row<ExAlarmConfig>(
        "ExAlarm",
        {.result = ParseRules::IsIgnored, .ifMissing = ParseRules::Fails, .ifOtherType = ParseRules::ReadsAnyway},
        ArrayUnlessExact(WholeText)),
    Row<NetAlarmConfig>("NetAlarm", OneRecord.withAnyResult().ofOneChannel(), {}),
    TableRow<CFG_LOCAL_EXT_ALARM_INFO>("LocalExtAlarm", Holds::AlwaysMany),
    TableRow<SensorModeConfig>("SensorMode"),
    Row<CFG_REMOTE_EVENT_INFO>("RemoteEvent",
                               {.ifMissing = ParseRules::FailsWithLength0,
                                .ifOtherType = ParseRules::FailsWithLength0,
                                .mayBeOneRecord = false},
                               Array(UnclearedText)),
};

}  // namespace Quorin
