#include "config/alarm/alarm_output.h"

#include "config/alarm/sense_method.h"
#include "config/command.h"

namespace Quorin {

static void Map(Fields f, AlarmOutConfig& r) {
  f("Name", r.Name);
  f("Type", r.Type);
  f("Mode", r.Mode);
  f("PulseDelay", r.PulseDelay);
  MapPlace(f, r);
  f("Pole", r.Pole, ",Low,High");
  f["TimeSchedule"].ifPresent("Enable", r.TimeScheduleEnable);
}

static void Map(Fields f, ExAlarmOutConfig& r) {
  f.ifPresent("Name", r.Name);
  f("Mode", r.Mode);
}

static void Map(Fields f, AlarmSubSystemConfig& r) {
  f("EventHandler", r.EventHandler);
  f("Name", r.Name);
  f("Enable", r.Enable);
  f("Zone", r.Zone, r.ZoneCount);
  f("ExZone", r.ExZone, r.ExZoneCount);
  f("DisableDelay", r.DisableDelay);
  f("EnableDelay", r.EnableDelay);
  f("IsPublic", r.IsPublic);
  if (f.reading() || r.IsPublic) f("PublicSubSystem", r.PublicSubSystem, r.PublicSubSystemCount);
}

static void Map(Fields f, DefenceAreaDelayConfig& r) {
  f("EnterDelay1", r.EnterDelay1);
  f("EnterDelay2", r.EnterDelay2);
  f("ExitDelay", r.ExitDelay);
}

static void Map(Fields f, AlarmShieldRuleConfig& r) {
  f["HighFrequency"]("Period", r.Period);
  f["HighFrequency"]("MaxCount", r.MaxCount);
}

static void Map(Fields f, AlarmLampConfig& r) {
  if (f.writing() && (r.Mode < 0 || r.Mode > 2)) return;
  f.natural("Mode", r.Mode, -1);
  if (r.Mode > 2) r.Mode = -1;
}

static void Map(Fields f, CFG_ALARM_BELL_INFO& r) {
  f("Delay", r.nDelay);
  f("Enable", r.bEnable);
}

extern const Rows<Command> AlarmOutputCommands = {
    Row<AlarmOutConfig>("AlarmOut", {.clears = ParseRules::Nothing, .ifMissing = ParseRules::Fails},
                        ArrayUnlessExact(WholeText)),
    Row<AlarmShieldRuleConfig>("AlarmShieldRule", OneRecord.withAnyResult().withoutLength(), {}),
    Row<AlarmSubSystemConfig>("AlarmSubSystem",
                              {.ifMissing = ParseRules::Fails, .ifOtherType = ParseRules::SucceedsWithoutLength},
                              WholeText),
    Row<DefenceAreaDelayConfig>("DefenceAreaDelay", OneRecord.withAnyResult().withoutLength(), {}),
    Row<ExAlarmOutConfig>("ExAlarmOut", {.clears = ParseRules::Nothing, .ifOtherType = ParseRules::ReadsAnyway},
                          ArrayUnlessExact(WholeText)),
    TableRow<AlarmLampConfig>("AlarmLamp"),
    Row<CFG_ALARM_BELL_INFO>("AlarmBell",
                             {.ifMissing = ParseRules::Fails, .ifOtherType = ParseRules::SucceedsWithoutLength},
                             ArrayUnlessOne(UnclearedText)),
};

}  // namespace Quorin
