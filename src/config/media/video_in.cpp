/*
 * Maps the settings, capabilities and focus state of video inputs. The rows at the end connect a
 * command name with a record and the rules for missing, short or oddly typed data; control then
 * passes to the Map for that record. Defogging and backlight take a detour through MapChannels,
 * since their tables come in two shapes. Several overloads behave differently in the two
 * directions: reading accepts whatever the device sends, while writing leaves out unused profiles,
 * entries or members.
 */
#include "config/media/video_in.h"

#include <algorithm>

#include "config/command.h"

namespace Quorin {

// Maps an array of profiles that has no count in the record. Writing leaves out empty elements at the end: the camera
// may have fewer profiles.
template <class Profile, size_t N> static void MapUsed(Fields f, Profile (&profiles)[N]) {
  // The comparison is by bytes, so an element is empty only if its reserved bytes are zero too.
  // Only the end is trimmed: if just the second of three profiles is filled, count drops from 3 to
  // 2, and the empty first one is still written so that the second keeps its position.
  constexpr Profile Empty = {};
  // When reading, the loop is skipped and the whole capacity N is offered to list.
  uint32_t count = N;
  while (f.writing() && count && std::memcmp(&profiles[count - 1], &Empty, sizeof Empty) == 0) --count;
  f.list(profiles, count);
}

static void Map(Fields f, ExposureProfile& r) {
  f("SlowShutter", r.slowShutter);
  f("Mode", r.mode);
  f("AntiFlicker", r.antiFlicker);
  f("Compensation", r.compensation);
  f("AutoGainMax", r.autoGainMax);
  f("Gain", r.gain);
  f("SlowAutoExposure", r.slowAutoExposure);
  f("Speed", r.speed);
  f("SlowSpeed", r.slowSpeed);
  f("Iris", r.iris);
  f("Backlight", r.backlight);
  f("WideDynamicRange", r.wideDynamicRange);
  f("WideDynamicRangeMode", r.wideDynamicRangeMode);
  f("GlareInhibition", r.glareInhibition);
  f("DoubleExposure", r.doubleExposure);
  f("RecoveryTime", r.recoveryTime);
  f("Value1", r.value1);
  f("Value2", r.value2);
  f("BacklightRegion", r.backlightRegion);
  f("IrisMin", r.irisMin);
  f("IrisMax", r.irisMax);
  f("GainMin", r.gainMin);
  f("GainMax", r.gainMax);
}

static bool Map(Fields f, ExposureProfileList& r) {
  // Capacity and array belong to the caller and are needed even for reading. That is why the row
  // for this record doesn't clear it: clearing would wipe both before they are used.
  if (!r.maxCount || !r.profiles) return false;
  // Writing needs between 1 and maxCount profiles. With maxCount 4, a retCount of 0 or 5 is
  // refused before the array is touched.
  if (f.writing() && (!r.retCount || r.retCount > r.maxCount)) return false;
  // When reading anything but an array, this step is skipped and the result is still true, so
  // retCount keeps its old value.
  if (f.writing() || (f.isArray() && !f.isNull())) f.callersArray(nullptr, r.profiles, r.maxCount, r.retCount);
  return true;
}

static void Map(Fields f, MeteringEntry& r) {
  // A mode that isn't in the list reads as 1, the code of "Partial". A missing one isn't mapped at
  // all.
  if (f.has("Mode", r.modeValid)) f("Mode", r.mode, AnyCase("Average,Partial").readUnknownAs(1).writeUnnamedAs(1));
  // In reading, the flag follows from the data: an empty list counts as no regions. In writing,
  // the flag is the caller's and decides whether "Regions" is mapped.
  if (f.reading()) r.regionsValid = f["Regions"].size() > 0;
  if (r.regionsValid) f("Regions", r.regions, r.regionCount);
}
static void Map(Fields f, VideoInMeteringInfo& r) {
  // Count has to be set before the loop uses it. An array of 300 elements gives 256, the number of
  // entries in the record.
  if (f.reading()) r.count = std::min(f.size(), 256u);
  for (uint32_t i = 0; i < std::min(uint32_t(r.count), 256u); ++i) {
    MeteringEntry& entry = r.entries[i];
    // An entry without a mode is also empty if regionsValid is set but regionCount is 0. Such
    // entries are skipped in writing, while later ones keep their own index i.
    const bool empty = !entry.modeValid && !(entry.regionsValid && entry.regionCount);
    if (f.reading() || !empty) Map(f[int(i)], entry);
  }
}

static void Map(Fields f, VideoInputCaps& r) {
  f("MeteringRegionCount", r.meteringRegionCount);
  f("FishEye", r.fishEye);
  f("ElectricFocus", r.electricFocus);
  f("ExposureMode", r.exposureMode);
  f("WideDynamicRange", r.wideDynamicRange);
  f("GlareInhibition", r.glareInhibition);
}

static void Map(Fields f, VideoInputCapsEx& r) {
  f["Defog"]("Support", r.defogSupport);
  f["ABFFunction"]("Support", r.abfFunctionSupport);
  f["ImageStabilization"]("Support", r.imageStabilizationSupport);
  const Fields line = f["KillShutLine"];
  line("Support", r.killShutLineSupport);
  // The two limits are looked up only if the device sends "Support"; otherwise they stay as they
  // were.
  if (line.has("Support")) {
    line("MaxKillShutLine", r.maxKillShutLine);
    line("MinKillShutLine", r.minKillShutLine);
  }
  const Fields color = f["VideoInColor"];
  color.strict("Support", r.videoInColorSupport);
  // Tests the value mapped on the line above, so the order matters. Without colour support the
  // four flags aren't touched.
  if (r.videoInColorSupport) {
    color.strict("Brightness", r.brightness);
    color.strict("Contrast", r.contrast);
    color.strict("Saturation", r.saturation);
    color.strict("Hue", r.hue);
  }
  f["VideoInFocus"]("Support", r.videoInFocusSupport);
  f["LightingControl"]("Support", r.lightingControlSupport);
}

static void Map(Fields f, FocusStatusInfo& r) {
  f("AutofocusPeak", r.autofocusPeak);
  f("Focus", r.focus);
  f("Zoom", r.zoom);
  // This list has no empty first name, so its codes begin at 0 and "Autofocus" is 1. In
  // "ResetResult" below the codes begin at 1, and 0 is left for no result.
  f("Status", r.status, AnyCase("Normal,Autofocus"));
  f("ZoomMotorSteps", r.zoomMotorSteps);
  f("FocusMotorSteps", r.focusMotorSteps);
  f("ResetResult", r.resetResult, ",Success,Failed");
  f("FocusMode", r.focusMode);
}

static void Map(Fields f, DefogProfile& r) {
  // "Manul" is the spelling exchanged with the device, here and in "LightIntensityMode". With any
  // other spelling the codes 3 and 2 would no longer match it.
  f("Mode", r.mode, ",Off,Auto,Manul");
  f("Intensity", r.intensity);
  f("LightIntensityMode", r.lightIntensityMode, ",Auto,Manul");
  f("LightIntensityLevel", r.lightIntensityLevel);
  f.zeroOrOne("CamDefogEnable", r.camDefogEnable);
}
// Unlike the backlight record, this one has a count of its own, so empty profiles needn't be
// trimmed.
static void Map(Fields f, DefogInfo& r) { f.list(r.profiles, r.profileCount); }

static void Map(Fields f, BacklightProfile& r) {
  // True for all groups in reading, so nothing the device sends is lost whatever the mode. In
  // writing only the group of r.mode passes: mode 3 writes "Mode", "Name" and the members from
  // "GlareInhibition" to "ExposureMaxBLC".
  const auto sent = [&](int32_t mode) { return f.reading() || r.mode == mode; };
  f("Mode", r.mode, ",Off,Backlight,GlareInhibition,WideDynamic,SSA");
  f.unlessEmpty("Name", r.name);
  if (sent(2)) {
    f("BacklightMode", r.backlightMode, ",Default,Region");
    // The region has a meaning only for "Region", code 2, so the default mode is written without
    // it.
    if (f.reading() || r.backlightMode == 2) f.all("BacklightRegion", r.backlightRegion);
  }
  if (sent(3)) {
    f("GlareInhibition", r.glareInhibition);
    f("GlareInhibitionMode", r.glareInhibitionMode, ",Default,Fpga");
    f("GlareInSensitivity", r.glareInSensitivity);
    f("GainMinBLC", r.gainMinBLC);
    f("GainMaxBLC", r.gainMaxBLC);
    f("ExposureMinBLC", r.exposureMinBLC);
    f("ExposureMaxBLC", r.exposureMaxBLC);
  }
  if (sent(4)) {
    f("WideDynamicRange", r.wideDynamicRange);
    f("WideDynamicRangeMode", r.wideDynamicRangeMode);
  }
  if (sent(5)) {
    f("IntensityMode", r.intensityMode, ",Disable,AutoIntensity,ManualIntensity");
    if (f.reading() || r.intensityMode == 3) f("Intensity", r.intensity);
  }
}
static void Map(Fields f, BacklightInfo& r) { MapUsed(f, r.profiles); }

// The table is an array with the profiles of one channel, or an array of such arrays, one for each channel. The first
// element shows which.
static uint32_t MapChannels(Fields f, const Records& records, bool failsIfTooMany) {
  // One record is written as a bare array of profiles, and several as an array of such arrays.
  // Reading doesn't look at the number of records but at the data.
  if (f.writing() && records.count() == 1) return records.map(0, f);
  if (f.writing()) return records.list(f);
  if (!f.size()) return 0;
  if (f[0].isArray()) {
    // Checked before any record is filled: three channel arrays for two records fail as a whole if
    // the caller asks for that. Otherwise the decision is left to records.list.
    if (failsIfTooMany && f.size() > records.count()) return Failed;
    return records.list(f);
  }
  // Objects at the top level are the profiles of a single channel, so the whole array goes to the
  // first record.
  if (f[0].isObject()) return records.map(0, f);
  return 0;
}
// MapDefog and MapBacklight fix the last argument, so that the rows can take them as functions of
// two parameters. Only defogging refuses surplus channels.
static uint32_t MapDefog(Fields f, const Records& records) { return MapChannels(f, records, true); }
static uint32_t MapBacklight(Fields f, const Records& records) { return MapChannels(f, records, false); }

// Shared by defogging and backlight. A change here affects both commands.
constexpr ParseRules ProfileRules{.clears = ParseRules::AllButCallersMembers,
                                  .ifMissing = ParseRules::SucceedsWithoutLength,
                                  .ifOtherType = ParseRules::SucceedsWithLength0,
                                  .recordIsArray = true};

static void Map(Fields f, DayNightProfile& r) {
  // Codes begin at 1 in both lists: "Mechanism" is 2 and "AlarmInput" is 6. A profile of zeros is
  // therefore an unset one, which MapUsed can drop from the end.
  f("Type", r.Type, ",Electron,Mechanism");
  f("Mode", r.Mode, ",Color,Brightness,BlackWhite,Photoresistor,Gain,AlarmInput,IO");
  f("Delay", r.Delay);
  f("Sensitivity", r.Sensitivity);
}

static void Map(Fields f, VideoInDayNight& r) { MapUsed(f, r.Profiles); }

static void Map(Fields f, VideoInChannel& r) {
  f("Type", r.type);
  f("ID", r.id);
  f("Name", r.name);
  f("Manufacturer", r.manufacturer);
  f("Model", r.model);
  f("Address", r.address);
  f("CivilCode", r.civilCode);
  f("Owner", r.owner);
  f("Parental", r.parental);
  f("Enable", r.enable);
  // Here 0 is a real code, "StandardSIP3261", so -1 has to stand for a missing or unknown name.
  f("RegisterWay", r.registerWay,
    Names("StandardSIP3261,PasswordDoubleCertificate,DigitalDoubleCertificate").orMinusOne());
  f("Secrecy", r.secrecy);
  // The row for this record turns clearing off, so without "UpperDevice" both members keep what
  // the caller had put in them.
  if (f.has("UpperDevice")) {
    f["UpperDevice"]("Device", r.upperDevice);
    f["UpperDevice"]("OutputChannel", r.upperOutputChannel);
  }
  f("RemoteName", r.remoteName);
  // Counting starts at 1 without an empty first name: "CVBS" is 1 and "HDMI" is 5. The value 0 has
  // no name and is left out in writing, as in "LineType" below.
  f("SignalType", r.signalType,
    Names("CVBS,SDI,VGA,DVI,HDMI,YPBPR,SFP,KRELT,DUALLINK,AHD,AUTO,TVI").from(1).omitUnnamed());
  f("LineType", r.lineType, Names("COAXIAL,TP10,TP17,TP25,TP35").from(1).omitUnnamed());
}

static void Map(Fields f, VideoInBoundary& r) {
  f("Left", r.left);
  f("Up", r.up);
  f("Right", r.right);
  f("Bottom", r.bottom);
}

// Common to "VideoIn" and "VideoInBoundary"; the row for "VideoIn" only adds that the record isn't
// cleared.
constexpr ParseRules VideoInRules{.ifOtherType = ParseRules::SucceedsWithLength0,
                                  .length = ParseRules::BytesReadOrZero};

// Where no function is named at the end of a row, the Map for the record type does the work.
// Capabilities and focus status are rows for reading only.
extern const Rows<Command> VideoInCommands = {
    Row<ExposureProfileList>("VideoInExposure", OneOrEmpty.asArray().ofOneChannel().withAnyResult().withoutClearing(),
                             UnclearedText),
    Row<VideoInMeteringInfo>("VideoInMetering", OneOrEmpty.asArray().ofOneChannel().withAnyResult(), UnclearedText),
    ReadRow<VideoInputCaps>("devVideoInput.getCaps", Caps.withOptionalResult()),
    ReadRow<VideoInputCapsEx>("devVideoInput.getCapsEx", Caps.withOptionalResult()),
    ReadRow<FocusStatusInfo>("devVideoInput.getFocusStatus", OneOrEmpty.withTable("status")),
    Row<DefogInfo>("VideoInDefog", ProfileRules, UnclearedText, MapDefog),
    Row<BacklightInfo>("VideoInBacklight", ProfileRules, UnclearedText, MapBacklight),
    TableRow<VideoInDayNight>("VideoInDayNight", Holds::Lists),
    Row<VideoInChannel>("VideoIn", VideoInRules.withoutClearing(), ArrayUnlessOne(NullForShort)),
    Row<VideoInBoundary>("VideoInBoundary", VideoInRules, ArrayUnlessExact(NullForShort)),
};

}  // namespace Quorin
