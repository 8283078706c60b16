#include "zqprotocolstack/events/radar_events.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_LINK_AGE_RADAR_ALARM_INFO::Track& r) {
  f("TrackID", r.TrackID);
  f("Speed", r.Speed);
  f("Longitude", r.Longitude);
  f("Latitude", r.Latitude);
  f("TargetUUID", r.TargetUUID);
}

void Map(Fields f, DEV_EVENT_LINK_AGE_RADAR_ALARM_INFO& r) {
  MapEvent(f, r);
  f("AlarmFlag", r.AlarmFlag);
  f("UpDownGoing", r.UpDownGoing, -1);
  f("TrackObject", r.TrackObject);
}

void Map(Fields f, NET_DEV_EVENT_COLLISION_CONFLICT_INFO& r) {
  MapSceneEvent(f, r);
  f.all("Position", r.Position);
  f.all("GPSPosition", r.GPSPosition);
  f("LeftTime", r.LeftTime);
  f("Type", r.Type);
  f("ConflictLevel", r.ConflictLevel);
  f("Confidence", r.Confidence);
}

static void Map(Fields f, DEV_EVENT_RADAR_ANALYSE_DETECTION_INFO::Link& r) {
  Map(f, static_cast<EventLinkInfo&>(r));
  f("LinkDayNightState", r.LinkDayNightState);
  f("RadarLinkState", r.RadarLinkState);
}

void Map(Fields f, DEV_EVENT_RADAR_ANALYSE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("LocaleTime", r.LocaleTime);
  f("RadarStartTime", r.RadarStartTime);
  f("LinkInfo", r.LinkInfo);
}

void Map(Fields f, DEV_EVENT_SONAR_ALARM_INFO& r) {
  MapEvent(f, r);
  f("AlarmType", r.AlarmType);
  f("DeviceCode", r.DeviceCode);
  f("DeviceName", r.DeviceName);
  f("AlarmDate", r.AlarmDate);
}

extern const Rows<EventType> RadarEvents = {
    {1057, TypeOf<DEV_EVENT_LINK_AGE_RADAR_ALARM_INFO>},
    {1115, TypeOf<NET_DEV_EVENT_COLLISION_CONFLICT_INFO>},
    {1191, TypeOf<DEV_EVENT_RADAR_ANALYSE_DETECTION_INFO>},
    {1229, TypeOf<DEV_EVENT_SONAR_ALARM_INFO>},
};

}  // namespace Quorin
