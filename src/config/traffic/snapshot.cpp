#include "config/traffic/snapshot.h"

#include <algorithm>
#include <cstring>

#include "Texts/dictionary.h"
#include "config/command.h"

namespace Quorin {

static void Map(Fields f, BreakingSnapTimes& r) {
  f("Normal", r.Normal);
  f("RunRedLight", r.RunRedLight);
  f("OverLine", r.OverLine);
  f("OverYellowLine", r.OverYellowLine);
  f("Retrograde", r.Retrograde);
  f("UnderSpeed", r.UnderSpeed);
  f("OverSpeed", r.OverSpeed);
  f("WrongRunningRoute", r.WrongRunningRoute);
  f("YellowInRoute", r.YellowInRoute);
  f("SpecialRetrograde", r.SpecialRetrograde);
  f("TurnLeft", r.TurnLeft);
  f("TurnRight", r.TurnRight);
  f("CrossLane", r.CrossLane);
  f("U-Turn", r.U_Turn);
  f("Parking", r.Parking);
  f("WaitingArea", r.WaitingArea);
  f("WrongRoute", r.WrongRoute);
  f("ParkingSpaceParking", r.ParkingSpaceParking);
  f("ParkingSpaceNoParking", r.ParkingSpaceNoParking);
  f("RunYellowLight", r.RunYellowLight);
  f("Stay", r.Stay);
  f("PedestrainPriority", r.PedestrainPriority);
  f("VehicleInBusRoute", r.VehicleInBusRoute);
  f("Backing", r.Backing);
  f("OverStopLine", r.OverStopLine);
  f("ParkingOnYellowBox", r.ParkingOnYellowBox);
  f("RestrictedPlate", r.RestrictedPlate);
  f("NoPassing", r.NoPassing);
  f("WithoutSafeBelt", r.WithoutSafeBelt);
  f.strict("DriverSmoking", r.DriverSmoking);
  f.strict("DriverCalling", r.DriverCalling);
  f("PedestrianRunRedLight", r.PedestrianRunRedLight);
  f.strict("PassNotInOrder", r.PassNotInOrder);
}

static void Map(Fields f, SnapshotRadar& r) {
  f("Angle", r.Angle);
  f("AntiJammingValue", r.AntiJammingValue);
  f("ComeInValue", r.ComeInValue);
  f("ComeOutValue", r.ComeOutValue);
  f("DelayTime", r.DelayTime);
  f("DetectBreaking", r.DetectBreaking);
  f("DetectMode", r.DetectMode);
  f("InstallMode", r.InstallMode);
  f("Level", r.Level);
  f("MultiTargetFilter", r.MultiTargetFilter);
  f("WentEndValue", r.WentEndValue);
  f("WentInValue", r.WentInValue);
  f("WentOutValue", r.WentOutValue);
}

// Maps the schemes of one lane, or those for all lanes.
static void MapSchemes(Fields f, TrafficSnapshotDetector& r) {
  f.ifPresent("CarScheme", r.CarScheme);
  f.ifPresent("SigScheme", r.SigScheme);
}
static void MapDetectors(Fields f, TrafficSnapshotConfig& r) {
  const Fields lanes = f["Detector"];
  f.all("Detector", r.Detector);
  if (f.reading()) r.TopLevelScheme = true;
  for (int i = 0; i < 6; ++i) {
    if (f.reading()) MapSchemes(f, r.Detector[i]);
    if (f.reading() && (lanes[i].has("CarScheme") || lanes[i].has("SigScheme"))) r.TopLevelScheme = false;
    MapSchemes(lanes[i], r.Detector[f.writing() && r.TopLevelScheme ? 0 : i]);
  }
  if (f.writing()) MapSchemes(f, r.Detector[0]);
}

static void MapHandler(Fields f, TrafficSnapshotConfig& r) {
  Map(f, r.EventHandler);
  const uint32_t titles = std::min(uint32_t(r.EventHandler.SnapshotTitleCount), 256u);
  for (uint32_t i = 0; r.EventHandler.HasSnapshotTitle && i < titles; ++i)
    f["SnapshotTitle"][int(i)]("FontSize", r.SnapshotFontSizes[i]);
}

static void Map(Fields f, TrafficSnapshotConfig& r) {
  f("DeviceAddress", r.DeviceAddress);
  f("VideoTitleMask", r.VideoTitleMask);
  f("VideoTitleMask1", r.VideoTitleMask1);
  f("VideoTitleMask2", r.VideoTitleMask2);
  f("MergeVideoTitleMask", r.MergeVideoTitleMask);
  f("MergeVideoTitleMask1", r.MergeVideoTitleMask1);
  f("MergeVideoTitleMask2", r.MergeVideoTitleMask2);
  f("RedLightMargin", r.RedLightMargin);
  f("LongVehicleLengthLevel", r.LongVehicleLengthLevel);
  f.all("LargeVehicleLengthLevel", r.LargeVehicleLengthLevel);
  f.all("MediumVehicleLengthLevel", r.MediumVehicleLengthLevel);
  f.all("SmallVehicleLengthLevel", r.SmallVehicleLengthLevel);
  f("MotoVehicleLengthLevel", r.MotoVehicleLengthLevel);
  f("BreakingSnapTimes", r.BreakingSnapTimes);
  f("Radar", r.Radar);
  MapDetectors(f, r);
  f("CarType", r.CarType);
  f("MaxSpeed", r.MaxSpeed);
  f("FrameMode", r.FrameMode);
  f.all("AdaptiveSpeed", r.AdaptiveSpeed);
  f("TriggerSource", r.TriggerSource);
  f("SnapMode", r.SnapMode);
  f("WorkMode", r.WorkMode);
  f("CarThreShold", r.CarThreShold);
  f("SnapType", r.SnapType);
  f.all("CustomFrameInterval", r.CustomFrameInterval);
  f("KeepAlive", r.KeepAlive);
  f("ParkType", r.ParkType);
  f.ifPresent("ValidUntilTime", r.ValidUntilTime);
  f("OSD", r.OSD);
  f("MergeOSD", r.MergeOSD);
  f("RoadwayCode", r.RoadwayCode);
  MapHandler(f["EventHandler"], r);
  f("CoilSpeedAdjustDelayFrameTime", r.CoilSpeedAdjustDelayFrameTime);
  f("CoilSpeedAdjustEnable", r.CoilSpeedAdjustEnable);
  f("SnapSigMinConfidence", r.SnapSigMinConfidence);
  f.inRange("MixSnapSpeedSource", r.MixSnapSpeedSource, 0, 2, 0);
}

// Returns whether the device has sent a single channel: an object in place of an array.
static bool IsSingle(Fields f) { return f.reading() && f.isObject() && f.size(); }
static void Map(Fields f, TrafficSnapshotConfigList& r) {
  if (IsSingle(f)) {
    r.ChannelNum = 1;
    Map(f, r.Channels[0]);
    return;
  }
  f.list(r.Channels, r.ChannelNum);
  if (f.reading() && f.isArray()) r.ChannelNum = int32_t(f.size());
}
static void Map(Fields f, TrafficSnapshotArrayInfo& r) {
  f.preserve(r.Channels, r.MaxChannels);
  const bool single = IsSingle(f) && r.Channels && r.MaxChannels > 0;
  // If the device has sent a single channel, f is an object, and f[0] is missing. Reading this missing array empties
  // all elements of the caller's array. Then the channel is read into the first one.
  (single ? f[0] : f).callersArrayWithAdded(nullptr, r.Channels, r.MaxChannels, r.ChannelNum);
  if (single) r.ChannelNum = f.readInto(r.Channels, TypeOf<TrafficSnapshotConfig>);
}

// "TrafficSnapshotNew" has two records: the size of the caller's buffer tells which one it contains.
constexpr Command CallersArray = Row<TrafficSnapshotArrayInfo>(
    "TrafficSnapshotNew", OneRecord.withAnyResult().withCallersMembers().asArray(), WholeText);
constexpr Command EightChannels = WithAlternative(
    Row<TrafficSnapshotConfigList>("TrafficSnapshotNew", OneRecord.withAnyResult().asArray(), WholeText), CallersArray);

static void Map(Fields f, CFG_TRAFFIC_SNAP_DEVICE_INFO& r) {
  f("Type", r.szType);
  f("SerialNo", r.szSerialNo);
  f("Vendor", r.szVendor);
  f("WokingState", r.nWokingState);
  f("LightState", r.ucLightState);
}

static void Map(Fields f, CFG_TRAFFIC_SNAP_GET_DEVICE_STATUS_INFO& r) { f.list(r.stuDevices, r.nDeviceNum); }

static void Map(Fields f, TrafficSnapMosaicConfig& r) {
  f("Enable", r.Enable);
  f("PicCompressRate", r.PicCompressRate);
  f("UploadNormalSnap", r.UploadNormalSnap);
}

static void Map(Fields f, SnapshotRuleEntry& r) {
  const Fields type = f["RuleType"], types = f["SnapShotType"];
  if (f.reading()) {
    r.RuleType = int32_t(EventTypeNameToCode(type.asText()));
    if (!r.RuleType) r.RuleType = -1;
  } else if (r.RuleType != -1) {
    const char* name = EventTypeCodeToName(uint32_t(r.RuleType));
    const bool hasNoName = std::strcmp(name, "All") == 0;  // some event types have only a name for their rules
    type.store(hasNoName ? GetRuleTypeName(uint32_t(r.RuleType)) : name);
  }
  f("RepeatInterval", r.RepeatInterval);
  for (int i = 0; i < 4; ++i) types[i].name(r.SnapShotTypes[i], ",Near,Far");
  f.all("SingleInterval", r.SingleIntervals);
}
static void Map(Fields f, PresetSnapshotEntry& r) {
  f("PresetID", r.PresetID);
  f("SnapShotWithRule", r.Rules, r.RuleNum);
}
static void Map(Fields f, SceneSnapShotWithRuleConfig& r) {
  f.createList();
  f.list(r.Presets, r.PresetNum);
}

extern const Rows<Command> SnapshotCommands = {
    Row<TrafficSnapshotConfig>("TrafficSnapshot", OneRecord.withAnyResult(), {}),
    EightChannels,
    ReadRow<CFG_TRAFFIC_SNAP_GET_DEVICE_STATUS_INFO>("trafficSnap.getDeviceStatus",
                                                     {.table = "status",
                                                      .ifOtherType = ParseRules::SucceedsWithLength0,
                                                      .mayBeArray = false,
                                                      .recordIsArray = true}),
    TableRow<TrafficSnapMosaicConfig>("TrafficSnapMosaic", Holds::Many),
    TableRow<SceneSnapShotWithRuleConfig>("SceneSnapShotWithRule", Holds::OneArray),
};

}  // namespace Quorin
