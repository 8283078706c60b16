#include "config/alarm/linkage_alarms.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, LinkageAlarmConfig& r) {
  f("Enable", r.Enable);
  f("EventHandler", r.EventHandler);
}

// If the table is an array, only an Enable of exactly 1 is written as true.
struct NetMonitorAbortConfig : LinkageAlarmConfig {};
static void Map(Fields f, NetMonitorAbortConfig& r) {
  f.preserve(r.Enable);
  if (f.writing() && TableOf(f).index >= 0) f["Enable"].store(r.Enable.value == 1);
  else f.ifPresent("Enable", r.Enable);
  f("EventHandler", r.EventHandler);
}

static void Map(Fields f, UserLockAlarmConfig& r) { f("EventHandler", r.EventHandler); }

// A LinkageAlarmValueConfig whose Parameter is the JSON member `key`.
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
  f.orNull("Mode", r.Mode, AnyCase("Keyboard,WirelessControl").from(1).omitUnnamed());
  f.orNull("AlarmType", r.AlarmType, AnyCase("Fire,Duress,Robber,Medical").from(1).omitUnnamed());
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
  f.preserve(r.Normal);
  f.exactly("Normal", r.Normal);
  f("EventHandler", r.EventHandler);
  MapSections(f["EventHandler"]["TimeSection"], r.TimeSection[0], 7, 6);
}

static void Map(Fields f, PowerFaultEntry& r) {
  f("Enable", r.Enable);
  f("CheckInterval", r.CheckInterval);
  f("EncodeBlend", r.EncodeBlend);
  f.preserve(r.Rect);
  f.exactly("Rect", r.Rect);
  f("EventHandler", r.EventHandler);
}

static bool Map(Fields f, PowerFaultConfig& r) {
  if (f.writing() || f.isArray()) {
    f.list(r.Entries, r.Count);
    return true;
  }
  if (!f.isObject()) return false;  // an object is read as the only entry
  r.Count = 1;
  Map(f, r.Entries[0]);
  return true;
}

constexpr ParseRules FailsWithoutTable = {
    .ifMissing = ParseRules::FailsWithLength0, .ifOtherType = ParseRules::ReadsAnyway, .mayBeArray = false};
constexpr ParseRules FluxRules = {
    .clears = ParseRules::AllButCallersMembers, .ifOtherType = ParseRules::ReadsAnyway, .mayBeArray = false};
constexpr PackRules FluxText = {.ifTooShort = PackRules::WritesNull, .mayDropNewline = false};

extern const Rows<Command> LinkageAlarmCommands = {
    Row<LinkageAlarmConfig>("IPConflict", OneRecord.withAnyResult(), {}),
    Row<LinkageAlarmConfig>("NetAbort", OneRecord.withAnyResult(), {}),
    Row<LinkageAlarmConfig>("StorageNotExist", OneRecord.withAnyResult(), {}),
    Row<LinkageAlarmConfig>("StorageFailure", OneRecord.withAnyResult(), {}),
    Row<LinkageAlarmConfig>("MacConflict", OneRecord.withAnyResult(), {}),
    Row<LinkageAlarmConfig>("PSTNBreakLine", OneRecord.withAnyResult(), {}),
    Row<LinkageAlarmConfig>("ParkingCard", OneRecord.withAnyResult(), {}),
    Row<UserLockAlarmConfig>("UserLockAlarm", OneRecord.withAnyResult(), {}),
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
    Row<LinkageAlarmConfig>("DoorNotClosed", FailsWithoutTable, {}),
    Row<LinkageAlarmConfig>("BreakIn", FailsWithoutTable, {}),
    Row<LinkageAlarmConfig>("AntiPassback", FailsWithoutTable, {}),
    Row<LinkageAlarmConfig>("ChassisIntrusion", FailsWithoutTable, {}),
    Row<LinkageAlarmConfig>("Emergency", FailsWithoutTable, {}),
    Row<NetMonitorAbortConfig>("NetMonitorAbort",
                               {.result = ParseRules::IsIgnored,
                                .clears = ParseRules::AllButCallersMembers,
                                .ifMissing = ParseRules::Fails,
                                .ifOtherType = ParseRules::ReadsAnyway},
                               {.root = PackRules::ArrayUnlessOne}),
    TableRow<LinkageAlarmConfig>("NoFlyTime"),

    Row<ValueAlarm<LowerLimit>>("StorageLowSpace", OneRecord.withAnyResult(), {}),
    Row<NotifyTimesAlarm>("GpsNotAligned", OneRecord, {}),
    Row<NotifyTimesAlarm>("WireLessNotConnected", OneRecord, {}),
    Row<ValueAlarm<TryLoginTimes>>("LoginFailureAlarm", OneRecord, {}),
    Row<ValueAlarm<DelayLinkTime>>("Duress", FailsWithoutTable, {}),
    Row<ValueAlarm<LimitedTimes>>("MaliciousAccessControl", FailsWithoutTable, {}),
    Row<ValueAlarm<Senstivity>>("RegulatorDetect", FailsWithoutTable, {}),
    Row<ValueAlarm<Sensitivity>>("MovedDetect", OneOrEmpty, NullForShort),
    Row<RCEmergencyCallConfig>("RCEmergencyCall", OneRecord.withAnyResult(), {}),
    Row<HighSpeedConfig>("HighSpeed", OneRecord.withAnyResult(), {}),
    Row<LowSpeedConfig>("LowSpeed", OneRecord.withAnyResult(), {}),
    Row<FluxAlarmConfig>("DiskFluxAlarm", FluxRules, FluxText),
    Row<FluxAlarmConfig>("NetFluxAlarm", FluxRules, FluxText),
    Row<PowerFaultConfig>("PowerFault",
                          {.clears = ParseRules::AllButCallersMembers,
                           .ifOtherType = ParseRules::ReadsAnyway,
                           .mayBeArray = false,
                           .recordIsArray = true},
                          {}),
};

}  // namespace Quorin
