#include "zqprotocolstack/stream/scenes/objects.h"

#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, LeftDetection& r) {
  MapSceneEvent(f, r);
  f("Level", r.Level);
}

static void Map(Fields f, WanderDetection& r) {
  MapSceneEvent(f, r);
  f("Level", r.Level);
}

static void Map(Fields f, ParkingDetection& r) {
  MapEvent(f, r);
  f("CustomParkNo", r.CustomParkNo);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
}

static void Map(Fields f, REIDClusterState& r) {
  MapEvent(f, r);
  f("ClusterState", r.ClusterState);
  f("ClusterDate", r.ClusterDate);
  f("ClusterType", r.ClusterType);
  f("DealTime", r.DealTime);
  f("ClusterMessage", r.ClusterMessage);
  f("RecordID", r.RecordID);
}

static void Map(Fields f, CoveringDetection& r) {
  MapEvent(f, r);
  f("EventType", r.EventType, ",Real,Alarm");
  f("ObjectType", r.ObjectType);
}

static void Map(Fields f, ShootingScoreRecognition& r) {
  MapEvent(f, r);
  f("FilePath", r.FilePath);
  f.all("DetectRegion", r.DetectRegion);
  f("BulletHoles", r.BulletHoles, r.BulletHolesNum);
}

static void Map(Fields f, StayDetection& r) {
  MapEvent(f, r);
  f("PresetID", r.PresetID);
}

static void Map(Fields f, YurnCustom& r) {
  MapEvent(f, r);
  f["AppInfo"]("AppName", r.AppName);
  f["AppInfo"]("AppVersion", r.AppVersion);
  f("CustomData", r.CustomData);
}

static void Map(Fields f, IntelliTrackEvent& r) {
  MapEvent(f, r);
  f("TrackStatus", r.TrackStatus);
  f.all("Position", r.Position);
  f("ObjectType", r.ObjectType);
  f("LinkTargetUUID", r.LinkTargetUUID);
  f("ObjectID", r.ObjectID);
}

static void Map(Fields f, HumanTrait& r) {
  MapSceneEvent(f, r);
  f("StaffType", r.StaffType);
  f("AreaIDEx", r.AreaIDEx);
  f["ObjectUUID"]("uuid", r.uuid);
  f("PtzPresetId", r.PtzPresetId);
  f("UniqueID", r.UniqueID);
  f.ifPresent("FaceAttributes", r.FaceAttributes);
  if (!f["FaceAttributes"].has("Angle")) std::memset(r.FaceAttributes.Angle, 0, sizeof r.FaceAttributes.Angle);
  f.ifPresent("HumanAttributes", r.HumanAttributes);
  f.ifPresent("HumanAttributes", r.HumanAttributesEx);
}

extern const Rows<AlarmType> ObjectAlarms = {
    {8586, TypeOf<LeftDetection>},     {8589, TypeOf<TakenAwayDetection>},
    {8595, EventOnly<MoveDetection>},  {8596, TypeOf<WanderDetection>},
    {8598, TypeOf<ParkingDetection>},  {8613, TypeOf<REIDClusterState>},
    {8624, TypeOf<CoveringDetection>}, {12773, TypeOf<ShootingScoreRecognition>},
    {12798, EventOnly<DevStay>},       {12813, EventOnly<WideViewRegion>},
    {13135, TypeOf<StayDetection>},    {13398, TypeOf<YurnCustom>},
    {13399, TypeOf<YurnCustom>},       {13503, TypeOf<IntelliTrackEvent>},
    {13558, TypeOf<HumanTrait>},
};

}  // namespace Quorin::Stream
