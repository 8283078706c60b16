#include "config/media/ptz.h"

#include <algorithm>
#include <cmath>

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, PtzInfo& r) {
  f("Enable", r.Enable);
  f("Port", r.Port);
  f("ProtocolName", r.ProtocolName);
  f("Address", r.Address);
  f("NumberInMatrixs", r.NumberInMatrixs, r.HasNumberInMatrixs);
  if (f.has("PTZType", r.HasPTZType)) {
    int32_t type = r.PTZType > 0;
    f("PTZType", type);
    if (f.reading()) r.PTZType = type > 0;
  }
  f("Attribute", r.Attribute);
  const Fields homing = f["Homing"];
  int32_t preset = std::max(r.HomingPreset, -1);
  Map(homing[0], preset);
  if (f.reading()) r.HomingPreset = f.has("Homing") ? preset : -1;
  Map(homing[1], r.HomingTime);
  f("ControlMode", r.ControlMode, AnyCase("RS485,Coaxial").omitUnnamed());
}

// In the JSON, pan and tilt are numbers from -1 to 1, where 1 stands for half a turn, and zoom is from 0 to 1. The
// sign of the tilt is the opposite of that in the record. A number out of range is read and written as 0.
static void MapPan(Fields f, int32_t& pan) {
  if (f.writing()) {
    if (pan < 0 || pan > 3600) return f.store(0);
    return f.store((pan < 1800 ? pan : pan - 3600) / 1800.0);
  }
  const double p = f.asDouble();
  pan = 0;
  if (p >= 0 && p <= 1) pan = int32_t(p * 1800 + 0.5);
  else if (p >= -1 && p < 0) pan = int32_t(p * 1800 + 3600.5);
}
static void MapTilt(Fields f, int32_t& tilt) {
  if (f.writing()) {
    if (tilt < -1800 || tilt > 1800) return f.store(0);
    return f.store(-tilt / 1800.0);
  }
  const double t = f.asDouble();
  tilt = t >= -1 && t <= 1 ? int32_t(std::lround(t * -1800)) : 0;
}
static void MapZoom(Fields f, int32_t& zoom) {
  if (f.writing()) {
    if (zoom < 1 || zoom > 128) return f.store(0);
    return f.store(zoom / 128.0);
  }
  const double z = f.asDouble();
  zoom = z >= 0 && z <= 1 ? int32_t(z * 128 + 0.5) : 0;
}
void MapPtzPosition(Fields f, int32_t& pan, int32_t& tilt, int32_t& zoom) {
  if (f.reading() && !(f.isArray() && f.size() == 3)) return;
  MapPan(f[0], pan);
  MapTilt(f[1], tilt);
  MapZoom(f[2], zoom);
}

static void Map(Fields f, PtzPresetInfo& r) {
  f("Enable", r.Enable);
  f("Name", r.Name);
  MapPtzPosition(f["Position"], r.Pan, r.Tilt, r.Zoom);
}

static void Map(Fields, PtzPresetList&) {}  // Row needs it, but MapPresets does the work
static uint32_t MapPresets(Fields f, const Records& records) {
  PtzPresetList& r = records.at<PtzPresetList>(0);
  if (f.writing() && (!r.MaxCount || !r.Presets)) return WritesNothing;
  if (!r.Presets || (f.writing() && r.RetCount > r.MaxCount)) return Failed;
  f.createList();
  // Reading a missing array empties the caller's array. Reading a value of another type changes nothing.
  if (f.writing() || f.isArray()) f.callersArray(nullptr, r.Presets, r.MaxCount, r.RetCount);
  return 1;
}

static void Map(Fields f, PtzTourPoint& r) {
  for (int i = 0; i < 3; ++i) Map(f[i], r.Values[i]);
  Map(f[3], r.Flag);
}
static void Map(Fields f, PtzTourInfo& r) {
  f("Enable", r.Enable);
  f("Name", r.Name);
  f("Presets", r.Points, r.PointNum);
}
static void Map(Fields f, PtzTourListInfo& r) {
  f.createList();
  f.list(r.Tours, r.TourNum);
}

static void Map(Fields f, PtzAutoMovementInfo& r) {
  f("Enable", r.Enable);
  f("TimeSection", r.TimeSection);
  f("Function", r.Function, AnyCase("Tour,Pattern,Preset,Scan,None").readUnknownAs(4).writeUnnamedAs(4));
  f("TourId", r.TourId);
  f("PatternId", r.PatternId);
  f("PresetId", r.PresetId);
  f("ScanId", r.ScanId);
  f["AutoHoming"].zeroOrOne("Enable", r.AutoHomingEnable);
  f["AutoHoming"]("Time", r.AutoHomingTime);
  f.zeroOrOne("SnapshotEnable", r.SnapshotEnable);
  f("SnapshotDelayTime", r.SnapshotDelayTime);
  f("EnableSpecialTime", r.EnableSpecialTime);
  f("SpecialTime", r.SpecialTime, r.SpecialTimeNum);
}

static void MapEntries(Fields f, PtzAutoMovementChannel& r) {
  constexpr int32_t capacity = 32;
  if (f.reading()) r.EntryNum = std::min(int32_t(f.size()), capacity);
  if (f.writing() && (r.EntryNum < 1 || r.EntryNum > capacity)) return f.store("none");
  for (int32_t i = 0; i < r.EntryNum; ++i) {
    if (f.reading()) r.Entries[i] = {};
    Map(f[i], r.Entries[i]);
  }
}

static void Map(Fields, PtzAutoMovementList&) {}  // Row needs it, but MapAutoMovements does the work
// The table is an array with the entries of one channel, or with an element for each channel.
static uint32_t MapAutoMovements(Fields f, const Records& records) {
  PtzAutoMovementList& r = records.at<PtzAutoMovementList>(0);
  if (!r.Channels) return Failed;
  if (f.reading()) {
    const bool many = f[0].isArray() || f[0].isString();  // a channel without entries may be the string "none"
    r.ChannelNum = many ? int32_t(f.size()) : 1;
    for (int32_t i = 0; i < std::min(r.ChannelNum, r.MaxChannels); ++i) MapEntries(many ? f[i] : f, r.Channels[i]);
    return 1;
  }
  if (r.ChannelNum < 1 || r.ChannelNum > r.MaxChannels) return Failed;
  if (r.ChannelNum > 1) {
    for (int32_t i = 0; i < r.ChannelNum; ++i) MapEntries(f[i], r.Channels[i]);
    return 1;
  }
  const int32_t entries = r.Channels->EntryNum;
  if (entries < 1 || entries > 32) return Failed;
  MapEntries(f, *r.Channels);
  return 1;
}

static void Map(Fields f, IdleMotionInfo& r) {
  f("Enable", r.Enable);
  f("Timer", r.Timer);
  f("Function", r.Function, AnyCase("None,Preset,Scan,Tour,Pattern,AutoPanGroup"));
  f("PresetId", r.PresetId);
  f("ScanId", r.ScanId);
  f("TourId", r.TourId);
  f("PatternId", r.PatternId);
  f("Second", r.Second);
}

static void Map(Fields f, PowerUpConfig& r) {
  f("Enable", r.Enable);
  f("Function", r.Function, Names("Auto,,Scan,Preset,Pattern,Tour").from(-1).writeUnnamedAs(0));
  f("ScanId", r.ScanId);
  f("PresetId", r.PresetId);
  f("PatternId", r.PatternId);
  f("TourId", r.TourId);
}

static void Map(Fields f, PtzDeviceConfig& r) {
  f("Attribute", r.Attribute);
  f.natural("Address", r.Address);
  f.natural("Port", r.Port);
  f("CurrentMode", r.CurrentMode, "software,hardware");
  f("ProtocolName", r.ProtocolName);
}

extern const Rows<Command> PtzCommands = {
    Row<PtzInfo>("Ptz",
                 {.result = ParseRules::MustBeTrueOrMissing, .ifMissing = ParseRules::Fails, .mayBeArray = false}, {}),
    Row<PtzPresetList>("PtzPreset",
                       {.clears = ParseRules::Nothing,
                        .ifMissing = ParseRules::ReadsAnyway,
                        .ifOtherType = ParseRules::ReadsAnyway,
                        .mayBeArray = false,
                        .recordIsArray = true,
                        .failsForAllChannels = true,
                        .length = ParseRules::NotReturned},
                       {.mayDropNewline = false, .needsSpareByte = true}, MapPresets),
    Row<PtzTourListInfo>("PtzTour", OneOrEmpty.asArray().ofOneChannel(), NullForEmpty),
    Row<PtzAutoMovementList>("PtzAutoMovement",
                             {.result = ParseRules::MustBeTrueOrMissing,
                              .clears = ParseRules::Nothing,
                              .ifMissing = ParseRules::Fails,
                              .mayBeOneRecord = false,
                              .mayBeEmptyArray = false,
                              .length = ParseRules::NotReturned},
                             {.clearsBuffer = false}, MapAutoMovements),
    Row<IdleMotionInfo>("IdleMotion", {.ifMissing = ParseRules::Fails}, ArrayUnlessExact(WholeText)),
    TableRow<PowerUpConfig>("PowerUp", Holds::Many),
    TableRow<PtzDeviceConfig>("PtzDevice", Holds::Many),
};

}  // namespace Quorin
