/*
 * Fills the records of two radar events from their JSON fields. MapRadar holds what both have in
 * common: it reads the group, lets MapSceneEvent fill the members of RadarEventHead, then reads
 * the alarm and its images. The region event adds cards, motion and target data. RadarRegionEvents
 * ties the two records to codes 660 and 661.
 */
#include "zqprotocolstack/events/radar_regions.h"

namespace Quorin {

static void Map(Fields f, RadarSeenObject& r) {
  f("ObjectID", r.ObjectID);
  // The list starts with a comma, so name 0 is empty, Human is read as 1 and Vehicle as 2.
  f("ObjectType", r.ObjectType, ",Human,Vehicle");
}

template <class T> static void MapRadar(Fields f, T& r) {
  MapGroup(f);
  MapSceneEvent(f, r);
  f("AlarmLevel", r.AlarmLevel);
  f("AlarmChannel", r.AlarmChannel);
  f("AlarmType", r.AlarmType, ",Alarm,Warning");
  f("SceneImageEx", r.SceneImageEx, r.SceneImageExNum);
}

void Map(Fields f, DEV_EVENT_RADAR_LINE_DETECTION_INFO& r) { MapRadar(f, r); }

static void Map(Fields f, RadarRfidCard& r) { f("CardId", r.CardId); }

void Map(Fields f, DEV_EVENT_RADAR_REGION_DETECTION_INFO& r) {
  MapRadar(f, r);
  f("RFIDCardInfo", r.RFIDCardInfo, r.RFIDCardInfoNum);
  f("Speed", r.Speed);
  f("TrackID", r.TrackID);
  f("ObjectType", r.ObjectType);
  f("AlarmFlag", r.AlarmFlag);
  f("Longitude", r.Longitude);
  f("Latitude", r.Latitude);
  f("UpDownGoing", r.UpDownGoing);
  f("Distance", r.Distance);
  f("Angle", r.Angle);
  f("TargetUUID", r.TargetUUID);
}

extern const Rows<EventType> RadarRegionEvents = {
    {660, TypeOf<DEV_EVENT_RADAR_LINE_DETECTION_INFO>},
    {661, TypeOf<DEV_EVENT_RADAR_REGION_DETECTION_INFO>},
};

}  // namespace Quorin
