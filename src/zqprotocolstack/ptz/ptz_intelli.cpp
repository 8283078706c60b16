#include "zqprotocolstack/ptz/ptz_intelli.h"

namespace Quorin {

void Map(Fields f, NET_IN_PTZ_LENS_WISDOM_STATE& r) {
  f("Channel", r.Channel);
  f("Mode", r.Mode);
}
void Map(Fields f, NET_IN_PTZ_FOCUS_AREA& r) {
  f("Channel", r.Channel);
  f("State", r.State);
  f("Rect", r.Area);
}
void Map(Fields f, NET_IN_PTZ_TRACK_MOVE& r) {
  f("channel", r.channel);
  f("flag", r.flag);
  f.all("position", r.position);
  f.all("speed", r.speed);
  const Fields object = f.in("TrackObject", r.HasTrackObject);
  object("Command", r.Command);
  object("LinkObjectID", r.LinkObjectID);
  object("LinkEventID", r.LinkEventID);
  object("AlarmType", r.AlarmType);
  object("SpeedValue", r.SpeedValue);
  object("Longitude", r.Longitude);
  object("Latitude", r.Latitude);
  object("Distance", r.Distance);
  object("ObjectType", r.ObjectType);
  MapUtcSeconds(object["LinkRealUTC"], r.LinkRealUTC);
  object("Azimuth", r.Azimuth);
  object("LinkTargetUUID", r.LinkTargetUUID);
}
void Map(Fields f, NET_OUT_PTZ_TRACK_MOVE_STATUS& r) {
  f("ControlSource", r.ControlSource);
  f.inRange("TrackStatus", r.TrackStatus, 0, 2, -1);
}
void Map(Fields f, NET_IN_PTZ_TRACK_OBJECT_INFO& r) {
  f("Speed", r.Speed, r.HasSpeed);
  f("Azimuth", r.Azimuth, r.HasAzimuth);
  f("Action", r.Action, r.HasAction);
  f("Longitude", r.Longitude, r.HasLongitude);
  f("Latitude", r.Latitude, r.HasLatitude);
  f("Distance", r.Distance, r.HasDistance);
  f("Channel", r.Channel, r.HasChannel);
  f("Time", r.Time, r.HasTime);
  f("TargetId", r.TargetId, r.HasTargetId);
  f("Position", r.Position, r.PositionNum);
  f("ExtBusinessID", r.ExtBusinessID, r.HasExtBusinessID);
}

void Map(Fields f, RegionModeRect& r) {
  f("mode", r.mode, "Global,Auto,InROIRegion,OutROIRegion");
  f("rect", r.rect);
}

}  // namespace Quorin
