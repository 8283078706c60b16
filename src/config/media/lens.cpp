#include "config/media/lens.h"

#include <algorithm>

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

static void Map(Fields f, LightBeam& r) {
  f("Light", r.Light);
  f("Angle", r.Angle);
}

static void Map(Fields f, LightingUnit& r) {
  f("LightType", r.LightType, ",InfraredLight,WhiteLight,LaserLight,AIMixLight,PilotLight");
  f("Mode", r.Mode, ",Manual,ZoomPrio,Timing,Auto,Off,ExclusiveManual,SmartLight,Linking,DuskToDawn,ForceOn");
  f("Correction", r.Correction);
  f("Sensitive", r.Sensitive);
  f("LightSwitchDelay", r.LightSwitchDelay);
  f("NearLight", r.NearLight, r.NearLightNum);
  f("MiddleLight", r.MiddleLight, r.MiddleLightNum);
  f("FarLight", r.FarLight, r.FarLightNum);
  f("PercentOfMaxBrightness", r.PercentOfMaxBrightness);
  f("AIMixLightSwitchDelay", r.AIMixLightSwitchDelay);
}
static void Map(Fields f, LightingV2Info& r) {
  if (f.reading()) r.GroupNum = int32_t(std::min(f.size(), 8u));
  for (uint32_t i = 0; i < std::min(uint32_t(r.GroupNum), 8u); ++i) {
    LightingGroup& group = r.Groups[i];
    if (f.reading() || group.UnitNum) f[int(i)].list(group.Units, group.UnitNum);
  }
}

// The table of one channel is an array of groups, which are arrays themselves. The table of all channels is an array of
// such tables.
static uint32_t MapLighting(Fields f, const Records& records) {
  if (f.writing() && records.isExactlyOne()) return records.map(0, f);
  if (f.writing()) return records.list(f);
  const int32_t channel = TableOf(f).reply["channel"].asInt();
  bool isOfAll = channel < 0 && f.isArray();
  for (int i = 0; i < int(f.size()); ++i)
    for (int k = 0; k < int(f[i].size()); ++k) isOfAll |= f[i][k].isArray() && f[i][k].size();
  if (isOfAll) {
    const uint32_t n = records.list(f);
    for (uint32_t i = 0; i < n; ++i) records.at<LightingV2Info>(i).channel = int32_t(i);
    return n;
  }
  if (channel >= 0) records.at<LightingV2Info>(0).channel = channel;
  return records.map(0, f);
}

constexpr ParseRules ProfileRules{.ifMissing = ParseRules::SucceedsWithoutLength,
                                  .mayBeArray = false,
                                  .recordIsArray = true,
                                  .failsForAllChannels = true};
static constexpr PackRules ProfileText(PackRules::Short tooShort) {
  return {.ifTooShort = tooShort, .clearsBuffer = false, .mayDropNewline = false, .needsSpareByte = true};
}

extern const Rows<Command> LensCommands = {
    Row<VideoInZoomInfo>("VideoInZoom", ProfileRules, ProfileText(PackRules::WritesNull)),
    Row<VideoInFocusInfo>("VideoInFocus", ProfileRules, ProfileText(PackRules::FailsIfEmpty)),
    Row<LightingV2Info>("Lighting_V2",
                        {.ifOtherType = ParseRules::ReadsAnyway, .length = ParseRules::BytesReadRequired}, {},
                        MapLighting),
};

}  // namespace Quorin
