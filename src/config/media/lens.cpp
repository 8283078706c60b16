#include "config/media/lens.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, ZoomProfile& r) {
  if (f.reading() || r.Speed >= 0) f("Speed", r.Speed, -1);
  f("DigitalZoom", r.DigitalZoom);
  if (f.reading() || r.ZoomLimit >= 0) f("ZoomLimit", r.ZoomLimit, -1);
  f("Name", r.Name, ",Day,Night,Normal,FrontLight,BackLight,StrongLight,LowLight,Custom");
}

static void Map(Fields f, FocusProfile& r) {
  f("Mode", r.Mode);
  f("Sensitivity", r.Sensitivity);
  f("IRCorrection", r.IRCorrection);
  f.ifPresent("FocusLimitSelectMode", r.FocusLimitSelectMode, Names("Manual,Auto").readUnknownAs(2).omitUnnamed());
  f("FocusLimit", r.FocusLimit);
}

// The channel isn't written. Reading takes it from the reply's member "channel", which stands beside "params".
template <class Info> static bool MapProfiles(Fields f, Info& r) {
  if (f.writing() && r.ProfileNum > 32) return false;
  if (f.reading()) TableOf(f).reply("channel", r.channel);
  f.list(r.Profiles, r.ProfileNum);
  return true;
}
static bool Map(Fields f, VideoInZoomInfo& r) { return MapProfiles(f, r); }
static bool Map(Fields f, VideoInFocusInfo& r) { return MapProfiles(f, r); }

constexpr ParseRules ProfileRules{.ifMissing = ParseRules::SucceedsWithoutLength,
                                  .mayBeArray = false,
                                  .recordIsArray = true,
                                  .failsForAllChannels = true};
static constexpr PackRules ProfileText(PackRules::Short tooShort) {
  return {.ifTooShort = tooShort, .clearsBuffer = false, .mayDropNewline = false, .needsSpareByte = true};
}

static void Map(Fields f, LaserDistMeasureElement& r) {
  f("EncodeBlend", r.EncodeBlend);
  f("Enable", r.Enable);
}

extern const Rows<Command> LensCommands = {
    Row<VideoInZoomInfo>("VideoInZoom", ProfileRules, ProfileText(PackRules::WritesNull)),
    Row<VideoInFocusInfo>("VideoInFocus", ProfileRules, ProfileText(PackRules::FailsIfEmpty)),
    TableRow<LaserDistMeasureElement>("LaserDistMeasure", Holds::Many),
};

}  // namespace Quorin
