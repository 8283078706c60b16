/*
 * Reads radar alarms about regions and lines, and camera alarms about crowds, distance and
 * staying, into fixed records. RadarRegionAlarms picks the record by alarm number; its Map calls
 * MapEvent first and then reads its own keys. Small overloads for targets, cards, crowds and
 * regions serve the entries of the lists.
 */
#include "zqprotocolstack/stream/radar_regions.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

// The two lists run in opposite order: "Alarm" is 1 as a type but 2 as a level. Swapping them
// would still compile and give wrong codes.
static constexpr Names AlarmTypeNames = ",Alarm,Warning", AlarmLevelNames = ",Warning,Alarm";

static void Map(Fields f, RadarTarget& r) {
  f("ObjectID", r.ObjectID);
  f("ObjectType", r.ObjectType, ",Human,Vehicle");
}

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
  // The alarm's own ObjectType is read as a plain number, while RadarTarget turns the names
  // "Human" and "Vehicle" into 1 and 2.
  f("ObjectType", r.ObjectType);
  f("UpDownGoing", r.UpDownGoing);
  f("Distance", r.Distance);
  f("Angle", r.Angle);
  f("TargetUUID", r.TargetUUID);
}

static void Map(Fields f, ALARM_RADAR_LINEDETECTION_INFO& r) {
  MapEvent(f, r);
  f("Objects", r.Objects, r.ObjectsNum);
  f("PresetID", r.PresetID);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("Longitude", r.Longitude);
  f("Latitude", r.Latitude);
  f("AlarmLevel", r.AlarmLevel, AlarmLevelNames);
  f("AlarmFlag", r.AlarmFlag);
  f("AlarmType", r.AlarmType, AlarmTypeNames);
}

static void Map(Fields f, CrowdDetection::Crowd& r) {
  f("Center", r.Center);
  f("Radius", r.Radius);
}

static void Map(Fields f, CrowdDetection::Region& r) {
  f("RegionID", r.RegionID);
  f("PeopleNum", r.PeopleNum);
}

static void Map(Fields f, CrowdDetection& r) {
  MapEvent(f, r);
  // Keeps the two lowest bits and drops the others: 7 becomes 3, 6 becomes 2 and 4 becomes 0.
  r.AlarmMask = int32_t(f["AlarmMask"].asUInt() & 3);
  f("CrowdList", r.CrowdList, r.CrowdListNum);
  f("RegionList", r.RegionList, r.RegionListNum);
}

static void Map(Fields f, DistanceDetection& r) {
  MapEvent(f, r);
  f("PresetID", r.PresetID);
}

static void Map(Fields f, StayDetection& r) {
  MapEvent(f, r);
  f("PresetID", r.PresetID);
}

static void Map(Fields f, LeaveDetection& r) { MapEvent(f, r); }

// 13149 and 13373 both fill a LeaveDetection, which has no field to tell them apart, so the reader
// has to go by the alarm number.
extern const Rows<AlarmType> RadarRegionAlarms = {
    {13061, TypeOf<CrowdDetection>},
    {13134, TypeOf<DistanceDetection>},
    {13135, TypeOf<StayDetection>},
    {13149, TypeOf<LeaveDetection>},
    {13168, TypeOf<ALARM_RADAR_REGIONDETECTION_INFO>},
    {13169, TypeOf<ALARM_RADAR_LINEDETECTION_INFO>},
    {13373, TypeOf<LeaveDetection>},
};

}  // namespace Quorin::Stream
