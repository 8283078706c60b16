#include "config/media/master_slave.h"

#include <algorithm>

#include "config/command.h"

namespace Quorin {

constexpr Names TrackingModes =
    Names(
        "AlarmTrack,ManualSelectObjectTrack,AutomaticSelectObjectTrack,SelectPointTrack,MixTrack,"
        "SlaveCameraSelfControl")
        .omitUnnamed();

static bool Map(Fields f, MasterSlaveTrackerCollect& r) {
  const Fields result = TableOf(f).reply["result"];
  if (result.isBool() && !result.asBool()) return false;
  Map(f, r.Channels);
  return true;
}

// Maps an integer in the JSON to a float in the record.
static void MapWhole(Fields f, float& number) {
  if (f.reading()) number = float(f.asInt());
  else if (!f.isBeyondRecord(&number)) f.store(Clamped<int32_t>(number));
}

static void Map(Fields f, MasterSlaveCamera& r) {
  f("Type", r.Type);
  f("SceneType", r.SceneType);
}
static void Map(Fields f, MasterSlaveCameraList& r) {
  f.create();
  if (f.reading() || (r.Count >= 1 && r.Count <= 64)) f.list(r.Entries, r.Count);
}

static void Map(Fields f, MasterSlaveTrackerGlobal& r) {
  MapWhole(f["MaxZoom"], r.MaxZoom);
  MapWhole(f["MinZoom"], r.MinZoom);
  MapWhole(f["ExpectMultiple"], r.ExpectMultiple);
  f("PollTrackTime", r.PollTrackTime);
  f("SelectPointTrackTime", r.SelectPointTrackTime);
  f("ManualSelectObjectTrackTime", r.ManualSelectObjectTrackTime);
  MapWhole(f["ExpectMultipleEngleX"], r.ExpectMultipleEngleX);
  MapWhole(f["ExpectMultipleEngleY"], r.ExpectMultipleEngleY);
  // Without this condition, an older record that lacks TargetFaceSize would be written with an array of nulls.
  if (!f.isBeyondRecord(&r.TargetFaceSize[1]))
    for (int i = 0; i < 2; ++i) MapWhole(f["TargetFaceSize"][i], r.TargetFaceSize[i]);
  MapWhole(f["MinFocus"], r.MinFocus);
  MapWhole(f["MaxFocus"], r.MaxFocus);
  if (f.writing() || f["ZoomType"].isString())
    f("ZoomType", r.ZoomType,
      Names("StationaryExpectMultiple,IVSAdaptive,ExpectMultipleAdaptive").readUnknownAs(-1).omitUnnamed());
  f("TrackingMode", r.TrackingMode, TrackingModes);
  f["CameraInfo"]("Camera", r.Cameras);
  f["CameraInfo"]("Dome", r.Domes);
  f("TrackZoomLevel", r.TrackZoomLevel);
  f("ReturnPtzPreset", r.ReturnPtzPreset);
}

// An entry has room for one scene type, so a camera with several scene types can have several entries.
static void ReadScenes(Fields cameras, MasterSlaveCameraList& r) {
  if (!cameras.isArray()) return;
  for (uint32_t i = 0; i < cameras.size(); ++i) {
    const Fields camera = cameras[int(i)], scenes = camera["SceneType"];
    const uint32_t n = scenes.isNull() ? 1 : scenes.size();
    for (uint32_t k = 0; k < n && r.Count < 64; ++k) {
      MasterSlaveCamera& entry = r.Entries[r.Count++];
      camera("Type", entry.Type);
      Map(scenes[int(k)], entry.SceneType);
    }
  }
}

static void Map(Fields f, MasterSlaveTrackerCaps& r) {
  const Fields modes = f["SupportedTrackingMode"];
  for (uint32_t i = 0; modes.isArray() && i < modes.size(); ++i) {
    int32_t mode = -1;
    modes[int(i)].name(mode, TrackingModes.readUnknownAs(-1));
    if (mode >= 0) r.SupportedTrackingModes[mode] = 1;
  }
  ReadScenes(f["SupportedCameraInfo"]["Camera"], r.Cameras);
  ReadScenes(f["SupportedCameraInfo"]["Dome"], r.Domes);
}

static void Map(Fields f, CalibrateMatrix& r) {
  f.strict("Matrix", r.Matrix, r.Count);
  f.strict("SlaveSN", r.SlaveSN);
}

static void Map(Fields f, CalibratePointPair& r) {
  f.all("masterPoint", r.Master);
  f.all("slavePoint", r.Slave);
}
static void Map(Fields f, CalibrateMatrixEx& r) {
  f.strict("MasterSN", r.MasterSN);
  f.strict("SlaveSN", r.SlaveSN);
  f("Matrix", r.Matrix, r.MatrixNum);
  f("pointPair", r.PointPairs, r.PointPairNum);
  if (f.reading()) r.HasExpectRatio = f.has("ExpectRatio") && f["ExpectRatio"].isArray();
  if (r.HasExpectRatio) f.all("ExpectRatio", r.ExpectRatio);
}
static void Map(Fields f, CalibrateMatrixExList& r) { f.callersArray(nullptr, r.Elements, r.MaxCount, r.Count); }

constexpr Command ListOfMatrices =
    Row<CalibrateMatrixExList>("CalibrateMatrix", OneOrEmpty.withCallersMembers().asArray(), UnclearedText);
constexpr Command Matrices = WithAlternative(
    Row<CalibrateMatrix>("CalibrateMatrix",
                         {.ifMissing = ParseRules::Fails, .ifOtherType = ParseRules::SucceedsWithoutLength},
                         ArrayUnlessExact(NullForShort)),
    ListOfMatrices);

static void Map(Fields f, MasterSlaveGlobalConfig& r) {
  f("Enable", r.Enable);
  f("AutoTrack", r.AutoTrack);
  f.all("AutoTrackTime", r.AutoTrackTime);
  f("LocateUnlockTime", r.LocateUnlockTime);
  f("PriorityArea", r.PriorityAreas, r.PriorityAreaNum);
  if (f.reading() && f["PriorityArea"].size() > 8) r.PriorityAreaNum = f["PriorityArea"].size();
  f("TrackZoomScale", r.TrackZoomScale);
}

static void Map(Fields f, MasterSlaveGroupMaster& r) {
  f("Channel", r.Channel);
  f("Serial", r.Serial);
}
static void Map(Fields f, MasterSlaveGroupSlaver& r) {
  f("Channel", r.Channel);
  f("Serial", r.Serial);
  f("Region", r.Region, r.RegionNum);
}

// "Type" contains MasterNum and SlaverNum: 23 stands for two masters and three slaves. Reading takes these counts from
// "Type" even if the arrays have other lengths.
static void Map(Fields f, MasterSlaveGroupConfig& r) {
  f("Name", r.Name);
  f("Group", r.Group);
  f("MasterType", r.MasterType, ",FishEye,Camera");
  int32_t type = std::clamp(r.MasterNum, 0, 5) * 10 + std::clamp(r.SlaverNum, 0, 5);
  f("Type", type);
  int32_t masters = std::clamp(type / 10, 0, 5), slavers = std::clamp(type % 10, 0, 5);
  if (f.reading()) {
    r.MasterNum = masters;
    r.SlaverNum = slavers;
  }
  f("Master", r.Master, masters);
  f("Slaver", r.Slaver, slavers);
}

extern const Rows<Command> MasterSlaveCommands = {
    ReadRow<MasterSlaveTrackerCollect>("masterSlaveTracker.factory.getCollect",
                                       OneOrEmpty.withAnyResult().withTable("channels")),
    Row<MasterSlaveTrackerGlobal>("MasterSlaveTrackerGlobal", OneRecord, {.clearsBuffer = false}),
    ReadRow<MasterSlaveTrackerCaps>("capsManager.get&MasterSlaveTracker", Caps.withOptionalResult()),
    Matrices,
    TableRow<MasterSlaveGlobalConfig>("MasterSlaveGlobal", Holds::AlwaysMany),
    TableRow<MasterSlaveGroupConfig>("MasterSlaveGroup", Holds::AlwaysMany),
};

}  // namespace Quorin
