#include "config/alarm/linkage_alarms.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, LinkageAlarmConfig& r) {
  f("Enable", r.Enable);
  f("EventHandler", r.EventHandler);
}

// One of several is written as on only for exactly 1.
struct NetMonitorAbortConfig : LinkageAlarmConfig {};
static void Map(Fields f, NetMonitorAbortConfig& r) {
  f.keep(r.Enable);
  if (f.writing() && TableOf(f).index >= 0) f["Enable"].store(r.Enable.value == 1);
  else f.ifPresent("Enable", r.Enable);
  f("EventHandler", r.EventHandler);
}

static void Map(Fields f, UserLockAlarmConfig& r) { f("EventHandler", r.EventHandler); }

// The same record with the parameter under the key of each alarm.
template <const char* key> struct ValueAlarm : LinkageAlarmValueConfig {};
template <const char* key> void Map(Fields f, ValueAlarm<key>& r) {
  f("Enable", r.Enable);
  f(key, r.Parameter);
  f("EventHandler", r.EventHandler);
}
constexpr char LowerLimit[] = "LowerLimit", TryLoginTimes[] = "TryLoginTimes", DelayLinkTime[] = "DelayLinkTime",
               LimitedTimes[] = "LimitedTimes", Senstivity[] = "Senstivity", Sensitivity[] = "Sensitivity";

struct NotifyTimesAlarm : LinkageAlarmValueConfig {};
static void Map(Fields f, NotifyTimesAlarm& r) {
  f("Enable", r.Enable);
  f.natural("NotifyTimes", r.Parameter);
  f("EventHandler", r.EventHandler);
}

static void Map(Fields f, RCEmergencyCallConfig& r) {
  f("Enable", r.Enable);
  f.orNull("Mode", r.Mode, AnyCase("Keyboard,WirelessControl").from(1).omitOthers());
  f.orNull("AlarmType", r.AlarmType, AnyCase("Fire,Duress,Robber,Medical").from(1).omitOthers());
  f("EventHandler", r.EventHandler);
}

static void Map(Fields f, HighSpeedConfig& r) {
  f("Enable", r.Enable);
  f("SpeedHighLine", r.SpeedHighLine);
  f("Time", r.Time);
  f("AlertSpeed", r.AlertSpeed);
  f("InstantSpeed", r.InstantSpeed);
  f("EventHandler", r.EventHandler);
}

static void Map(Fields f, LowSpeedConfig& r) {
  f("Enable", r.Enable);
  f("SpeedLowLine", r.SpeedLowLine);
  f("Time", r.Time);
  f("SpeedMotion", r.SpeedMotion);
  f("EventHandler", r.EventHandler);
}

static void Map(Fields f, FluxAlarmConfig& r) {
  if (f.reading()) r.Enable.value = f["Enable"].asInt();
  else f("Enable", r.Enable);
  f.keep(r.Normal);
  f.exactly("Normal", r.Normal);
  f("EventHandler", r.EventHandler);
  MapSections(f["EventHandler"]["TimeSection"], r.TimeSection[0], 7, 6);
}

static void Map(Fields f, PowerFaultEntry& r) {
  f("Enable", r.Enable);
  f("CheckInterval", r.CheckInterval);
  f("EncodeBlend", r.EncodeBlend);
  f.keep(r.Rect);
  f.exactly("Rect", r.Rect);
  f("EventHandler", r.EventHandler);
}

static bool Map(Fields f, PowerFaultConfig& r) {  // a single entry may be the table itself
  if (f.writing() || f.isArray()) return f.list(r.Entries, r.Count), true;
  if (!f.isObject()) return false;
  r.Count = 1;
  Map(f, r.Entries[0]);
  return true;
}

// Most of them need a true "result". Some then also tell a length of 0 when there is no table.
constexpr ParseRules Told = {.missing = ParseRules::FailsWithLength, .other = ParseRules::ReadsEmpty, .arrays = false};
constexpr ParseRules Flux = {.clears = ParseRules::AllButLent, .other = ParseRules::ReadsEmpty, .arrays = false};
constexpr PackRules FluxText = {.tooShort = PackRules::WritesNull, .cutsNewline = false};

extern const Rows<Command> LinkageAlarmCommands = {
    Row<LinkageAlarmConfig>("IPConflict", AnyResult(OneRecord), {}),
    Row<LinkageAlarmConfig>("NetAbort", AnyResult(OneRecord), {}),
    Row<LinkageAlarmConfig>("StorageNotExist", AnyResult(OneRecord), {}),
    Row<LinkageAlarmConfig>("StorageFailure", AnyResult(OneRecord), {}),
    Row<LinkageAlarmConfig>("MacConflict", AnyResult(OneRecord), {}),
    Row<LinkageAlarmConfig>("PSTNBreakLine", AnyResult(OneRecord), {}),
    Row<LinkageAlarmConfig>("ParkingCard", AnyResult(OneRecord), {}),
    Row<UserLockAlarmConfig>("UserLockAlarm", AnyResult(OneRecord), {}),
    Row<LinkageAlarmConfig>("MCSGeneralCapacityLow", OneRecord, {}),
    Row<LinkageAlarmConfig>("MCSDataNodeOffline", OneRecord, {}),
    Row<LinkageAlarmConfig>("MCSDiskOffline", OneRecord, {}),
    Row<LinkageAlarmConfig>("MCSDiskSlow", OneRecord, {}),
    Row<LinkageAlarmConfig>("MCSDiskBroken", OneRecord, {}),
    Row<LinkageAlarmConfig>("MCSDiskUnknowError", OneRecord, {}),
    Row<LinkageAlarmConfig>("MCSMetadataServerAbnormal", OneRecord, {}),
    Row<LinkageAlarmConfig>("MCSCatalogServerAbnormal", OneRecord, {}),
    Row<LinkageAlarmConfig>("MCSGeneralCapacityResume", OneRecord, {}),
    Row<LinkageAlarmConfig>("MCSDataNodeOnline", OneRecord, {}),
    Row<LinkageAlarmConfig>("MCSDiskOnline", OneRecord, {}),
    Row<LinkageAlarmConfig>("MCSMetadataSlaveOnline", OneRecord, {}),
    Row<LinkageAlarmConfig>("MCSCatalogServerOnline", OneRecord, {}),
    Row<LinkageAlarmConfig>("DoorNotClosed", Told, {}),
    Row<LinkageAlarmConfig>("BreakIn", Told, {}),
    Row<LinkageAlarmConfig>("AntiPassback", Told, {}),
    Row<LinkageAlarmConfig>("ChassisIntrusion", Told, {}),
    Row<LinkageAlarmConfig>("Emergency", Told, {}),
    Row<NetMonitorAbortConfig>("NetMonitorAbort",
                               {.result = ParseRules::Unread,
                                .clears = ParseRules::AllButLent,
                                .missing = ParseRules::Fails,
                                .other = ParseRules::ReadsEmpty},
                               {.root = PackRules::ArrayUnlessOne}),
    TableRow<LinkageAlarmConfig>("NoFlyTime"),

    Row<ValueAlarm<LowerLimit>>("StorageLowSpace", AnyResult(OneRecord), {}),
    Row<NotifyTimesAlarm>("GpsNotAligned", OneRecord, {}),
    Row<NotifyTimesAlarm>("WireLessNotConnected", OneRecord, {}),
    Row<ValueAlarm<TryLoginTimes>>("LoginFailureAlarm", OneRecord, {}),
    Row<ValueAlarm<DelayLinkTime>>("Duress", Told, {}),
    Row<ValueAlarm<LimitedTimes>>("MaliciousAccessControl", Told, {}),
    Row<ValueAlarm<Senstivity>>("RegulatorDetect", Told, {}),
    Row<ValueAlarm<Sensitivity>>("MovedDetect", OneOrNone, NullForShort),
    Row<RCEmergencyCallConfig>("RCEmergencyCall", AnyResult(OneRecord), {}),
    Row<HighSpeedConfig>("HighSpeed", AnyResult(OneRecord), {}),
    Row<LowSpeedConfig>("LowSpeed", AnyResult(OneRecord), {}),
    Row<FluxAlarmConfig>("DiskFluxAlarm", Flux, FluxText),
    Row<FluxAlarmConfig>("NetFluxAlarm", Flux, FluxText),
    Row<PowerFaultConfig>(
        "PowerFault",
        {.clears = ParseRules::AllButLent, .other = ParseRules::ReadsEmpty, .arrays = false, .lists = true}, {}),
};

}  // namespace Quorin
