/*
 * Fills the records of vehicles that cross marked lines, stop on a zebra crossing or have an odd
 * plate, and lists their types by event number. Most start from MapVehicleEvent and add to it; the
 * plate record starts from the smaller MapEvent and reads its objects itself. Two of them share
 * MapCrossing, which also sees to the owned NonMotor object.
 */
#include "zqprotocolstack/events/traffic_lines.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_TRAFFIC_OVER_GUIDE_LINE_INFO& r) {
  MapSignedGroup(f);
  MapVehicleEvent(f, r);
  // Shifted by one so that 0 means none was sent: a sent 0 is stored as 1, a sent 2 as 3.
  f.plusOne("TriggerType", r.TriggerType);
  f("Mark", r.Mark);
  f("Source", r.Source);
  f("FrameSequence", r.FrameSequence);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_PLATE_ABNORMAL_INFO& r) {
  MapEvent(f, r);
  // An absent part leaves the record as MapEvent left it; the same goes for the other parts read
  // with ifPresent.
  f.ifPresent("Vehicle", r.Vehicle);
  f.ifPresent("Object", r.Object);
  f("Lane", r.Lane);
  f("Sequence", r.Sequence);
  f.ifPresent("TrafficCar", r.TrafficCar);
  f.ifPresent("CommInfo", r.CommInfo);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_OVER_NON_MOTOR_LINE_INFO& r) {
  MapVehicleEvent(f, r);
  f("TriggerType", r.TriggerType);
  f("Mark", r.Mark);
  f("FrameSequence", r.FrameSequence);
  f("Source", r.Source);
  // Action is a single byte and PTS a whole 32-bit number in this record, so both are stored once
  // more in wider fields. A PTS of 4.5 keeps its half only in FullPTS.
  r.FullAction = EventOf(f).Action;
  CopyPTS(f, r.FullPTS);
}

template <class T> static void MapCrossing(Fields f, T& r) {
  MapSignedGroup(f);
  MapVehicleEvent(f, r);
  // NonMotor is an owned pointer. It is read here only while it is still null, so an object that
  // the shared mapper has put there is not replaced.
  if (!r.NonMotor) f("NonMotor", r.NonMotor);
}
void Map(Fields f, DEV_EVENT_TRAFFIC_JAM_STOP_ON_ZEBRA_CROSSING_INFO& r) { MapCrossing(f, r); }
void Map(Fields f, DEV_EVENT_TRAFFIC_OVER_PASSERSBY_LINE_INFO& r) { MapCrossing(f, r); }

extern const Rows<EventType> TrafficLineEvents = {
    {589, TypeOf<DEV_EVENT_TRAFFIC_JAM_STOP_ON_ZEBRA_CROSSING_INFO>},
    {793, TypeOf<DEV_EVENT_TRAFFIC_OVER_GUIDE_LINE_INFO>},
    {1110, TypeOf<DEV_EVENT_TRAFFIC_PLATE_ABNORMAL_INFO>},
    {1175, TypeOf<DEV_EVENT_TRAFFIC_OVER_PASSERSBY_LINE_INFO>},
    {1176, TypeOf<DEV_EVENT_TRAFFIC_OVER_NON_MOTOR_LINE_INFO>},
};

}  // namespace Quorin
