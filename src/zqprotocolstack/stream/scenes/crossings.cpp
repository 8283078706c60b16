#include "zqprotocolstack/stream/scenes/crossings.h"

#include "zqprotocolstack/events/scene_event.h"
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

static void Map(Fields f, CrossFenceDetection& r) {
  MapEvent(f, r);
  f("Direction", r.Direction, ",LeftToRight,RightToLeft,Any");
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

static constexpr Names AlarmTypeNames = ",Alarm,Warning", AlarmLevelNames = ",Warning,Alarm";

static void Map(Fields f, ALARM_RADAR_REGIONDETECTION_INFO::Card& r) { f("CardId", r.CardId); }

static void Map(Fields f, ALARM_RADAR_REGIONDETECTION_INFO& r) {
  MapEvent(f, r);
  f("Objects", r.Objects, r.ObjectsNum);
  f("PresetID", r.PresetID);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("AlarmType", r.AlarmType, AlarmTypeNames);
  f("Longitude", r.Longitude);
  f("Latitude", r.Latitude);
  f("RuleID", r.RuleID);
  f("RFIDCardInfo", r.RFIDCardInfo, r.RFIDCardInfoNum);
  f("AlarmLevel", r.AlarmLevel, AlarmLevelNames);
  f("AlarmFlag", r.AlarmFlag);
  f("AlarmChannel", r.AlarmChannel);
  f("Speed", r.Speed);
  f("TrackID", r.TrackID);
  f("ObjectType", r.ObjectType);
  f("UpDownGoing", r.UpDownGoing);
  f("Distance", r.Distance);
  f("Angle", r.Angle);
  f("TargetUUID", r.TargetUUID);
}

static void Map(Fields f, ALARM_RADAR_LINEDETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("Longitude", r.Longitude);
  f("Latitude", r.Latitude);
  f("AlarmLevel", r.AlarmLevel, AlarmLevelNames);
  f("AlarmFlag", r.AlarmFlag);
  f("AlarmType", r.AlarmType, AlarmTypeNames);
}

extern const Rows<AlarmType> CrossingAlarms = {
    {"CrossLineDetection", TypeOf<CrossLineDetection>},
    {"CrossRegionDetection", TypeOf<CrossRegionDetection>},
    {"CrossFenceDetection", TypeOf<CrossFenceDetection>},
    {"CrossRegionInfo", TypeOf<CrossRegionInfo>},
    {"RadarRegionDetection", TypeOf<ALARM_RADAR_REGIONDETECTION_INFO>},
    {"RadarLineDetection", TypeOf<ALARM_RADAR_LINEDETECTION_INFO>},
};

}  // namespace Quorin::Stream
