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
    {"LeftDetection", TypeOf<LeftDetection>},
    {"TakenAwayDetection", TypeOf<TakenAwayDetection>},
    {"MoveDetection", EventOnly<MoveDetection>},
    {"WanderDetection", TypeOf<WanderDetection>},
    {"ParkingDetection", TypeOf<ParkingDetection>},
    {"REIDClusterState", TypeOf<REIDClusterState>},
    {"CoveringDetection", TypeOf<CoveringDetection>},
    {"ShootingScoreRecognition", TypeOf<ShootingScoreRecognition>},
    {"DevStay", EventOnly<DevStay>},
    {"WideViewRegion", EventOnly<WideViewRegion>},
    {"StayDetection", TypeOf<StayDetection>},
    {"YurnCustom", TypeOf<YurnCustom>},
    {"YurnCustomOnce", TypeOf<YurnCustom>},
    {"IntelliTrackEvent", TypeOf<IntelliTrackEvent>},
    {"HumanTrait", TypeOf<HumanTrait>},
};

}  // namespace Quorin::Stream
