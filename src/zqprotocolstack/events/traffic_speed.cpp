/*
 * Fills the records for driving too fast or too slow. Both Maps run MapTrafficEvent first, then
 * put the speed limits in the record's order with MapSpeedLimit and add a percentage. Only the
 * overspeed record also takes the stretch between two gates, from the Custom part of the message.
 */
#include "zqprotocolstack/events/traffic_speed.h"

namespace Quorin {

// The record wants the upper limit first: a message with [40, 80] gives limit[0] = 80 and limit[1]
// = 40. With fewer than two entries the limits stay as they were.
static void MapSpeedLimit(Fields f, int32_t (&limit)[2]) {  // sent the other way round
  if (f.size() < 2) return;
  limit[0] = f[1].asInt();
  limit[1] = f[0].asInt();
}

static void Map(Fields f, OverSpeedRegion& r) {
  f("DriveInTime", r.DriveInTime);
  f("DriveOutTime", r.DriveOutTime);
  f("Name", r.Name);
  f("Code", r.Code);
  f("Distance", r.Distance);
  f("ThroughTime", r.ThroughTime);
  // Read without MapSpeedLimit, so the order is not turned round here as it is for the event's own
  // limit.
  f.exactly("SpeedLimit", r.SpeedLimit);
  f("DriveInSpeed", r.DriveInSpeed);
  f("DriveOutSpeed", r.DriveOutSpeed);
  f("DriveInAddr", r.DriveInAddr);
  f("DriveOutAddr", r.DriveOutAddr);
}

void Map(Fields f, DEV_EVENT_TRAFFICOVERSPEED_INFO& r) {
  MapTrafficEvent(f, r);
  MapSpeedLimit(f["SpeedLimit"], r.SpeedLimit);
  f("SpeedingPercentage", r.SpeedingPercentage);
  // Tells only that the key was in the message, whatever its value.
  r.HasSceneImage = f.has("SceneImage");
  f["Custom"]("RegionInfo", r.RegionInfo);
}

void Map(Fields f, DEV_EVENT_TRAFFICUNDERSPEED_INFO& r) {
  MapTrafficEvent(f, r);
  MapSpeedLimit(f["SpeedLimit"], r.SpeedLimit);
  f("UnderSpeedingPercentage", r.UnderSpeedingPercentage);
}

extern const Rows<EventType> TrafficSpeedEvents = {
    {262, TypeOf<DEV_EVENT_TRAFFICOVERSPEED_INFO>},
    {263, TypeOf<DEV_EVENT_TRAFFICUNDERSPEED_INFO>},
};

}  // namespace Quorin
