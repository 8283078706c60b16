#include "config/alarm/arming.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields whole, ArmLinkConfig& r) {
  const Fields f = whole["EventLink"], server = f["PSTNAlarmServer"];
  f("MMSEnable", r.MMSEnable);
  server("NeedReport", r.NeedReport);
  server("Destination", r.Destinations, r.DestinationNum);
  f("PersonAlarmEnable", r.PersonAlarmEnable);
  f("AlarmOutChannels", r.AlarmOutChannels, r.AlarmOutNum);
  f("VoiceEnable", r.VoiceEnable);
}

static void Map(Fields f, DefenceArmModeConfig& r) { f("EnableDefenceArm", r.EnableDefenceArm); }

static void Map(Fields f, ActionCodeInfo& r) {
  f("Action", r.Action);
  f("Code", r.Code);
}

constexpr Names CommProfileNames =
    Names("Outdoor,AtHome,Whole,RightNow,Auto,Force,Sleeping,Custom").from(1).omitUnnamed();

static void Map(Fields f, CommProfile& r) {
  f.orNull("Name", r.Type, CommProfileNames);
  const Fields channels = f["AlarmInChannels"];
  if (f.reading()) {
    const bool hasCapacity = r.AlarmInChannels && r.AlarmInChannelCount > 0;
    r.RetAlarmInChannelCount = hasCapacity && channels.isArray() ? int32_t(channels.size()) : 0;
    if (!r.RetAlarmInChannelCount) r.AlarmInChannelCount = 0;
  }
  channels.create();
  f.callersArray("AlarmInChannels", r.AlarmInChannels, r.AlarmInChannelCount, r.AlarmInChannelCount);
}

static void Map(Fields f, CommGlobalConfig& r) {
  for (CommProfile& profile : r.Profiles) f.preserve(profile.AlarmInChannels, profile.AlarmInChannelCount);
  f("AlarmEnable", r.AlarmEnable);
  f("ProfileEnable", r.ProfileEnable);
  if (f.writing() && r.CurrentProfile == 0) f["CurrentProfile"].store("");
  else if (f.has("CurrentProfile")) f.orNull("CurrentProfile", r.CurrentProfile, AnyCase(CommProfileNames));
  f("Profiles", r.Profiles, r.ProfileCount);
}

extern const Rows<Command> ArmingCommands = {
    TableRow<ArmLinkConfig>("ArmLink"),
    TableRow<DefenceArmModeConfig>("DefenceArmMode"),
    TableRow<ActionCodeInfo>("SecurityAlarmsPrivacy"),
    Row<CommGlobalConfig>("CommGlobal", OneOrEmpty.withCallersMembers(), WholeText),
};

}  // namespace Quorin
