#include "zqprotocolstack/events/traffic_queues.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_TRAFFIC_QUEUE_OVERFLOW_INFO& r) {
  MapEvent(f, r);
  f("Lane", r.Lane);
  f("FrameSequence", r.FrameSequence);
  f("Sequence", r.Sequence);
  f("QueueLength", r.QueueLength);
  f("Vehicle", r.Vehicle, r.HasVehicle);
  f("Object", r.Object, r.HasObject);
  f("NonMotor", r.NonMotor, r.HasNonMotor);
  f("OverflowStatus", r.OverflowStatus);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_QUEUE_TIMEOUT_INFO& r) {
  MapEvent(f, r);
  f("Lane", r.Lane);
  f("FrameSequence", r.FrameSequence);
  f("Sequence", r.Sequence);
  f("Vehicle", r.Vehicle, r.HasVehicle);
  f("Object", r.Object, r.HasObject);
  f("NonMotor", r.NonMotor, r.HasNonMotor);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_INTERSECTION_CONGESTION_INFO& r) { MapViolation(f, r); }

extern const Rows<EventType> TrafficQueueEvents = {
    {1084, TypeOf<DEV_EVENT_TRAFFIC_QUEUE_OVERFLOW_INFO>},
    {1085, TypeOf<DEV_EVENT_TRAFFIC_QUEUE_TIMEOUT_INFO>},
    {1201, TypeOf<DEV_EVENT_TRAFFIC_INTERSECTION_CONGESTION_INFO>},
};

}  // namespace Quorin
