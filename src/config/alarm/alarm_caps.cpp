#include "config/alarm/alarm_caps.h"

#include "config/alarm/alarm_input.h"
#include "config/command.h"

namespace Quorin {

static void Map(Fields f, AlarmCaps& r) {
  f("SupportAlarmRegion", r.SupportAlarmRegion);
  f("AlarmPir", r.AlarmPir);
  f("Flash", r.Flash);
  f("MaxDelay", r.MaxDelay);
  f("AlarmBellCount", r.AlarmBellCount);
  f("MaxBackupAlarmServer", r.MaxBackupAlarmServer);
  f("MaxPSTNAlarmServer", r.MaxPSTNAlarmServer);
  f("VTHSensorTypeCorrectly", r.VTHSensorTypeCorrectly);
  f("DefenceAreaTypes", r.DefenceAreaTypes, r.DefenceAreaTypeCount, ZoneTypeNames);
  f("SupportSenseMethod", r.SenseMethodLists, r.SenseMethodListCount);
}

static void Map(Fields f, ExAlarmCaps& r) {
  f("AlarmIn", r.AlarmIn);
  f("AlarmOut", r.AlarmOut);
  f("MaxDelay", r.MaxDelay);
  f("DefenceAreaTypes", r.DefenceAreaTypes, r.DefenceAreaTypeCount, ZoneTypeNames);
  f("SupportSenseMethod", r.SenseMethodLists, r.SenseMethodListCount);
  f("ProtocolList", r.Protocols, r.ProtocolCount, ",ZQ_AlarmBox");
}

static void Map(Fields f, ExAlarmBoxCaps& r) {
  f("AlarmIn", r.AlarmIn);
  f("AlarmOut", r.AlarmOut);
}

constexpr ParseRules AlarmCapsRules = Caps.withResult(ParseRules::MustBeExactlyTrueOrMissing);

extern const Rows<Command> AlarmCapsCommands = {
    ReadRow<AlarmCaps>("alarm.getAlarmCaps", AlarmCapsRules),
    ReadRow<ExAlarmBoxCaps>("alarm.getExAlarmBoxCaps", AlarmCapsRules),
    ReadRow<ExAlarmCaps>("alarm.getExAlarmCaps", AlarmCapsRules),
};

}  // namespace Quorin
