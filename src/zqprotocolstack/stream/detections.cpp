#include "zqprotocolstack/stream/detections.h"

#include <algorithm>

#include "config/rules/abnormality.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, CrossLineDetection& r) {
  MapEvent(f, r);
  f("Direction", r.Direction, ",LeftToRight,RightToLeft,Any");
  f("Level", r.Level);
  f("Object", r.Object, r.HasObject);
  f("Objects", r.Objects, r.ObjectsNum);
  f("PresetName", r.PresetName);
  f("PresetID", r.PresetID);
}

static void Map(Fields f, CrossRegionDetection& r) {
  MapEvent(f, r);
  f("Direction", r.Direction, ",Enter,Leave,Appear,Disappear");
  f("Action", r.RegionAction, ",Inside,Cross,Appear,Disappear");
  f("Level", r.Level);
  f("Object", r.Object, r.HasObject);
  f("Objects", r.Objects, r.ObjectsNum);
  f("Mac", r.Mac);
  f("VehicleCount", r.VehicleCount);
  f("PresetID", r.PresetID);
  f("PresetName", r.PresetName);
}

static void Map(Fields f, LeftDetection& r) {
  MapEvent(f, r);
  f("Level", r.Level);
  f("PresetID", r.PresetID);
  f("PresetName", r.PresetName);
}

static void Map(Fields f, FaceDetection::Face& r) {
  if (f["Angle"].isArray() && f.has("Angle")) f.all("Angle", r.Angle);
  else r.Angle[0] = r.Angle[1] = r.Angle[2] = 999;
  f.all("AngleRange", r.AngleRange);
}

static void Map(Fields f, FaceDetection& r) {
  MapEvent(f, r);
  f("Faces", r.Faces, r.FacesNum);
  f("PresetID", r.PresetID);
}

static void Map(Fields f, VideoAbnormalDetection& r) {
  MapEvent(f, r);
  f("Type", r.Type, AnyCase(VideoAbnormalNames));
  f("Value", r.Value);
}

// The regions come as two lists.
static void MapRegions(Fields ids, Fields names, MotionRegion (&regions)[32], int32_t& count) {
  count = ids.isArray() && names.isArray() ? int32_t(std::min({ids.size(), names.size(), 32u})) : 0;
  for (int32_t i = 0; i < count; ++i) {
    Map(ids[i], regions[i].Id);
    Map(names[i], regions[i].RegionName);
  }
}

static void Map(Fields f, VideoMotion& r) {
  MapEvent(f, r);
  MapRegions(f["Id"], f["RegionName"], r.Regions, r.RegionsNum);
  f("SmartMotionEnable", r.SmartMotionEnable);
  f("AlarmType", r.AlarmType, r.AlarmTypeNum, ",Human,Vehicle,HumanAndVehicle");
  f.ifPresent("GPS", r.GPS);
}

static void Map(Fields f, MoveDetection& r) { MapEvent(f, r); }

static void Map(Fields f, WanderDetection& r) {
  MapEvent(f, r);
  f("Level", r.Level);
  f("PresetID", r.PresetID);
  f("PresetName", r.PresetName);
}

static void Map(Fields f, CrossFenceDetection& r) {
  MapEvent(f, r);
  f("Direction", r.Direction, ",LeftToRight,RightToLeft,Any");
}

static void Map(Fields f, ParkingDetection& r) {
  MapEvent(f, r);
  f("CustomParkNo", r.CustomParkNo);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
}

static void Map(Fields f, SmartMotionHuman::Moving& r) {
  f("HumanID", r.ID);
  f("Rect", r.Box);
}

static void Map(Fields f, SmartMotionHuman& r) {
  MapEvent(f, r);
  MapRegions(f["WindowId"], f["RegionName"], r.Regions, r.RegionsNum);
  f("object", r.object, r.objectNum);
}
static void Map(Fields f, SmartMotionVehicle& r) {
  Map(f, static_cast<SmartMotionHuman&>(r));
  for (int i = 0; i < r.objectNum; ++i) f["object"][i]("VehicleID", r.object[i].ID);
}

static void Map(Fields f, MotionRecordAlarm& r) {
  MapEvent(f, r);
  f("MotionIsOpen", r.MotionIsOpen);
  f("RecordIsOpen", r.RecordIsOpen);
}

static void Map(Fields f, CoveringDetection& r) {
  MapEvent(f, r);
  f("EventType", r.EventType, ",Real,Alarm");
  f("ObjectType", r.ObjectType);
}

static void Map(Fields f, CrossRegionInfo::Crossing& r) {
  f("ObjectType", r.ObjectType, "Unknown,Human,Vehicle,NonMotor,Animal");
  f("ObjectTime", r.ObjectTime);
  f("ObjectUUID", r.ObjectUUID);
}

static void Map(Fields f, CrossRegionInfo& r) {
  MapEvent(f, r);
  f("ChnType", r.ChnType);
  f("TrackTime", r.TrackTime);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("LinkTargetUUID", r.LinkTargetUUID);
  f("ObjectInfo", r.ObjectInfo, r.ObjectInfoNum);
}

static void Map(Fields f, ManNumberAbnormal::User& r) {
  f("UserID", r.UserID);
  f("UserName", r.UserName);
}

static void Map(Fields f, ManNumberAbnormal& r) {
  MapEvent(f, r);
  f.plusOne("Type", r.Type);
  f("UserInfoList", r.UserInfoList, r.UserInfoListNum);
}

static void Map(Fields f, AudioAbnormalDetection& r) {
  MapEvent(f, r);
  r.HasStopped = EventOf(f).Action == 2;
  f("Decibel", r.Decibel);
  f("Frequency", r.Frequency);
  f("AlarmType", r.AlarmType);
}

static void Map(Fields f, AudioMutation& r) {
  MapEvent(f, r);
  r.HasStopped = EventOf(f).Action == 2;
  f("Type", r.Type, ",AudioCry,AudioAlarm,AudioGunshot,AudioExplosion,AudioScream,AudioCrashingGlass");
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

extern const Rows<AlarmType> DetectionAlarms = {
    {8568, TypeOf<AudioAbnormalDetection>}, {8569, TypeOf<AudioMutation>},          {8584, TypeOf<CrossLineDetection>},
    {8585, TypeOf<CrossRegionDetection>},   {8586, TypeOf<LeftDetection>},          {8587, TypeOf<FaceDetection>},
    {8589, TypeOf<LeftDetection>},          {8590, TypeOf<VideoAbnormalDetection>}, {8591, TypeOf<VideoMotion>},
    {8595, TypeOf<MoveDetection>},          {8596, TypeOf<WanderDetection>},        {8597, TypeOf<CrossFenceDetection>},
    {8598, TypeOf<ParkingDetection>},       {8599, TypeOf<MoveDetection>},          {8613, TypeOf<REIDClusterState>},
    {8624, TypeOf<CoveringDetection>},      {8626, TypeOf<CrossRegionInfo>},        {8629, TypeOf<ManNumberAbnormal>},
    {12309, TypeOf<SmartMotionHuman>},      {12310, TypeOf<SmartMotionVehicle>},    {12311, TypeOf<MotionRecordAlarm>},
};

}  // namespace Quorin::Stream
