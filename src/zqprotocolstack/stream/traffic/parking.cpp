#include "zqprotocolstack/stream/traffic/parking.h"

#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, VehicleStandingOverTime& r) {
  MapEvent(f, r);
  f("Time", r.Time);
  f("UTC", r.UTCSeconds);
  f("EventConfirm", r.EventConfirm);
  f("ParkingTime", r.ParkingTime);
  f("DeviceID", r.DeviceID);
  f.inRange("EnclosureStatus", r.EnclosureStatus, 1, 2, 0);
}

static void Map(Fields f, TrafficParking& r) {
  MapEvent(f, r);
  f("Lane", r.Lane);
  f("recordEndTime", r.recordEndTime);
}

static void Map(Fields f, TrafficParkingTimeout& r) {
  MapEvent(f, r);
  MapUtcSeconds(f["InParkTime"], r.InParkTime);
  MapUtcSeconds(f["OutParkTime"], r.OutParkTime);
  f("ParkingTime", r.ParkingTime);
  f("TrafficCar", r.TrafficCar);
}

static void Map(Fields f, VehicleDetention& r) {
  MapEvent(f, r);
  f("DetentionStartTime", r.DetentionStartTime);
  f("PlateNumber", r.PlateNumber);
}

extern const Rows<AlarmType> ParkingAlarms = {
    {"VehicleStandingOverTime", TypeOf<VehicleStandingOverTime>}, {"TrafficParking", TypeOf<TrafficParking>},
    {"TrafficParkingTimeout", TypeOf<TrafficParkingTimeout>},     {"FireLaneDetection", SceneOnly<FireLaneDetection>},
    {"FireLineDetection", SceneOnly<FireLineDetection>},          {"VehicleDetention", TypeOf<VehicleDetention>},
};

}  // namespace Quorin::Stream
