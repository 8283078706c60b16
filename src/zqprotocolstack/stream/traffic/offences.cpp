#include "zqprotocolstack/stream/traffic/offences.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, RadarHighSpeed& r) {
  MapEvent(f, r);
  f("UTC", r.Time);
  f("Speed", r.Speed);
  f("Plate", r.Plate);
}

template <class T> static void MapSpeed(Fields f, T& r) {
  MapEvent(f, r);
  f("Speed", r.Speed);
  r.UpperLimit = f["SpeedLimit"][1].asInt();
  r.LowerLimit = f["SpeedLimit"][0].asInt();
  f("Lane", r.Lane);
}
static void Map(Fields f, TrafficOverSpeed& r) { MapSpeed(f, r); }
static void Map(Fields f, TrafficUnderSpeed& r) { MapSpeed(f, r); }

static void Map(Fields f, NonMotorEntrying& r) {
  MapEvent(f, r);
  f("Sequence", r.Sequence);
  f("Objects", r.Objects, r.ObjectsNum);
}

extern const Rows<AlarmType> OffenceAlarms = {
    {"RadarHighSpeed", TypeOf<RadarHighSpeed>},
    {"TrafficPedestrianRunRedLight", EventOnly<TrafficPedestrianRunRedLight>},
    {"TrafficOverSpeed", TypeOf<TrafficOverSpeed>},
    {"TrafficUnderSpeed", TypeOf<TrafficUnderSpeed>},
    {"TrafficPedestrain", TypeOf<TrafficPedestrain>},
    {"TrafficRetrograde", TypeOf<TrafficRetrograde>},
    {"NonMotorEntrying", TypeOf<NonMotorEntrying>},
    {"TrafficCrossLane", TypeOf<TrafficCrossLane>},
    {"TrafficOverYellowLine", TypeOf<TrafficOverYellowLine>},
    {"TrafficCarDistanceShort", TypeOf<TrafficCarDistanceShort>},
    {"TrafficVehicleRacing", TypeOf<TrafficVehicleRacing>},
};

}  // namespace Quorin::Stream
