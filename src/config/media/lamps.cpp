#include "config/media/lamps.h"

#include <algorithm>

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, LightMode& r) { f("Mode", r.Mode, Names("Close,Open,Linkage").from(1).omitUnnamed()); }

static void Map(Fields f, LightSwitch& r) { f("Enable", r.Enable); }
static void Map(Fields f, LightGlobal& r) { f.list(r.Lights, r.LightNum); }

static void Map(Fields f, StroboscopicLampEntry& r) {
  f("Mode", r.Mode);
  f("Value", r.Value);
  f("Pole", r.Pole);
  f("PreValue", r.PreValue);
  f("DutyCycle", r.DutyCycle);
  f("FrequencyMultiple", r.FrequencyMultiple);
  f("StroboscopicMode", r.StroboscopicMode);
  f("PreTime", r.PreTime);
  f("PulseWidth", r.PulseWidth);
  f("DelayTime", r.DelayTime);
  f("Frequency", r.Frequency);
  f("Port", r.Port, r.PortNum);
}
static void Map(Fields f, StroboscopicLampConfig& r) { f.list(r.Entries, r.EntryNum); }

static void Map(Fields f, CFG_LIGHT_INFO& r) {
  f.strict("Enable", r.bEnable);
  f.strict("Light", r.nLight);
  f.strict("Angle", r.nAngle);
}

static void Map(Fields f, CFG_LIGHTING_DETAIL_INFO& r) {
  f.strict("Correction", r.nCorrection);
  f.strict("Sensitive", r.nSensitive);
  if (f.writing() || f["Mode"].isString())
    f("Mode", r.emMode, ",Manual,ZoomPrio,Timing,Auto,Off,SmartLight,ExclusiveManual,ForceOn");
  if (f.writing() || f["NearLight"].size()) f("NearLight", r.stuNearLights, r.nNearLightCount);
  if (f.writing() || f["FarLight"].size()) f("FarLight", r.stuFarLights, r.nFarLightCount);
}

static bool Map(Fields f, CFG_LIGHTING_INFO& r) {
  if (f.reading() && !f.size()) return false;
  f.list(r.stuLightings, r.nLightingCount);
  return true;
}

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

static void Map(Fields f, LightingSchedule& r) { f("TimeSchedule", r.TimeSchedule); }

static void Map(Fields f, CFG_INFRARED_SET_INFO& r) {
  f("Mode", r.emMode, ",On,Off,Auto");
  f("Light", r.emLight, ",High,Medium,Low");
}

static void Map(Fields f, RainBrushInfo& r) {
  f("Enable", r.Enable);
  f("SpeedRate", r.SpeedRate);
  f("Interval", r.Interval);
  f("ProtectEnable", r.ProtectEnable);
  f("ProtectTime", r.ProtectTime);
  f["RainBrushTour"]("Times", r.TourTimes);
  f["RainBrushTour"]("Period", r.TourPeriod);
  f.all("TimeSchedule", r.TimeSchedule);
  const Fields cycle = f["RainBrushCycle"];
  cycle("Unit", r.CycleUnit);
  cycle("CycleLength", r.CycleLength);
  cycle("RunTime", r.CycleRunTime);
  cycle("CycleInterval", r.CycleInterval);
  cycle("SelfCleanTimes", r.CycleSelfCleanTimes);
  f("SelfCleanRunTime", r.SelfCleanRunTime);
}

static void Map(Fields f, CFG_RAIN_BRUSH_MODE_INFO& r) {
  f("Mode", r.emMode, AnyCase("Unknown,Manual,Timing,Auto,Tour,Cycle").writeUnnamedAs(0));
  int32_t mode = r.emEnableMode == 2;
  if (f.reading() || r.emEnableMode == 1 || r.emEnableMode == 2) f.inRange("EnableMode", mode, 0, 1, -1);
  if (f.reading()) {
    r.emEnableMode = mode + 1;
    r.nPort = -2;
  }
  if (f.reading() || r.nPort != -2) f.strict("Port", r.nPort);
  f.natural("Sensitivity", r.nSensitivity);
}

extern const Rows<Command> LampCommands = {
    Row<LightMode>("Floodlight", OneOrEmpty, NullForShort),
    Row<LightMode>("AirFan", OneOrEmpty, NullForShort),
    Row<LightGlobal>("LightGlobal", OneRecord.asArray(), NullForShort),
    Row<StroboscopicLampConfig>("StroboscopicLamp",
                                {.ifMissing = ParseRules::SucceedsWithoutLength,
                                 .ifOtherType = ParseRules::ReadsAnyway,
                                 .mayBeArray = false,
                                 .recordIsArray = true,
                                 .failsForAllChannels = true},
                                {.clearsBuffer = false}),
    Row<CFG_LIGHTING_INFO>("Lighting",
                           {.clears = ParseRules::Nothing,
                            .ifMissing = ParseRules::Fails,
                            .recordIsArray = true,
                            .length = ParseRules::BytesThatFit},
                           ArrayUnlessOne(WholeText)),
    Row<LightingV2Info>("Lighting_V2",
                        {.ifOtherType = ParseRules::ReadsAnyway, .length = ParseRules::BytesReadRequired}, {},
                        MapLighting),
    TableRow<LightingSchedule>("LightingSchedule", Holds::Many),
    TableRow<CFG_INFRARED_SET_INFO>("InfraredSet", Holds::Many),
    Row<RainBrushInfo>("RainBrush", OneOrEmpty.withAnyResult().withoutLength(), {}),
    Row<CFG_RAIN_BRUSH_MODE_INFO>("RainBrushMode", OneOrMore, ArrayUnlessExact(WholeText)),
};

}  // namespace Quorin
