#include "config/alarm/arming_profiles.h"

#include "config/command.h"

namespace Quorin {

constexpr Names CommProfileNames =
    Names("Outdoor,AtHome,Whole,RightNow,Auto,Force,Sleeping,Custom").from(1).omitOthers();

static void Map(Fields f, CommProfile& r) {
  f.orNull("Name", r.Type, CommProfileNames);
  const Fields channels = f["AlarmInChannels"];
  if (f.reading()) {
    const bool room = r.AlarmInChannels && r.AlarmInChannelCount > 0;
    r.RetAlarmInChannelCount = room && channels.isArray() ? int32_t(channels.size()) : 0;
    if (!r.RetAlarmInChannelCount) r.AlarmInChannelCount = 0;
  }
  channels.create();
  f.kept("AlarmInChannels", r.AlarmInChannels, r.AlarmInChannelCount, r.AlarmInChannelCount);
}

static void Map(Fields f, CommGlobalConfig& r) {
  for (CommProfile& profile : r.Profiles) f.keep(profile.AlarmInChannels, profile.AlarmInChannelCount);
  f("AlarmEnable", r.AlarmEnable);
  f("ProfileEnable", r.ProfileEnable);
  if (f.writing() && r.CurrentProfile == 0) f["CurrentProfile"].store("");
  else if (f.has("CurrentProfile")) f.orNull("CurrentProfile", r.CurrentProfile, AnyCase(CommProfileNames));
  f("Profiles", r.Profiles, r.ProfileCount);
}

extern const Rows<Command> ArmingProfileCommands = {
    Row<CommGlobalConfig>("CommGlobal", Lending(OneOrNone), WholeText),
};

}  // namespace Quorin
