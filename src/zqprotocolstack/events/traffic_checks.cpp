#include "zqprotocolstack/events/traffic_checks.h"

namespace Quorin {

static void MapSnapTime(Fields f, Json::Name seconds, Json::Name milliseconds, DateTimeEx& r) {
  if (f.isNull()) return;
  Map(f[seconds], r);
  r.Millisecond = int32_t(f[milliseconds].asUInt());
}

void Map(Fields f, DEV_EVENT_TRAFFIC_COMPARE_PLATE_INFO& r) {
  MapVehicleEvent(f, r);
  f("TriggerType", r.TriggerType);
  f("Mark", r.Mark);
  f("Source", r.Source);
  f("FrameSequence", r.FrameSequence);
  f("PlateInfo", r.PlateInfo);
  MapSnapTime(f["SnapTimeInfo"], "FrontUTC", "FrontUTCMS", r.FrontUTC);
  MapSnapTime(f["SnapTimeInfo"], "BackUTC", "BackUTCMS", r.BackUTC);
}

void Map(Fields f, DEV_EVENT_TRANSFINITE_INFO& r) {
  MapEvent(f, r);
  f("Text", r.Text);
  f("Time", r.Time);
  f("Long", r.Long);
  f("Width", r.Width);
  f("Height", r.Height);
  f("ViolationCode", r.ViolationCode);
  f("Describe", r.Describe);
}

void Map(Fields f, DEV_EVENT_VEHICLE_SUSPICIOUS_CAR_INFO& r) {
  MapSignedGroup(f);
  MapVehicleEvent(f, r);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_HIGH_BEAM_INFO& r) {
  MapSignedGroup(f);
  MapVehicleEvent(f, r);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_CAR_DISTANCE_SHORT_INFO& r) {
  MapSignedGroup(f);
  MapVehicleEvent(f, r);
  const uint32_t type = f["EventType"].asUInt();
  r.EventType[0] = type & 1;
  r.EventType[1] = type >> 1 & 1;
}

extern const Rows<EventType> TrafficCheckEvents = {
    {361, TypeOf<DEV_EVENT_TRAFFIC_COMPARE_PLATE_INFO>},      {364, TypeOf<DEV_EVENT_TRANSFINITE_INFO>},
    {541, TypeOf<DEV_EVENT_VEHICLE_SUSPICIOUS_CAR_INFO>},     {552, TypeOf<DEV_EVENT_TRAFFIC_HIGH_BEAM_INFO>},
    {557, TypeOf<DEV_EVENT_TRAFFIC_CAR_DISTANCE_SHORT_INFO>},
};

}  // namespace Quorin
