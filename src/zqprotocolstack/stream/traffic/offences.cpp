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
    {12767, TypeOf<RadarHighSpeed>},        {12776, EventOnly<TrafficPedestrianRunRedLight>},
    {12784, TypeOf<TrafficOverSpeed>},      {12785, TypeOf<TrafficUnderSpeed>},
    {12786, TypeOf<TrafficPedestrain>},     {12790, TypeOf<TrafficRetrograde>},
    {13428, TypeOf<NonMotorEntrying>},      {13514, TypeOf<TrafficCrossLane>},
    {13515, TypeOf<TrafficOverYellowLine>}, {13519, TypeOf<TrafficCarDistanceShort>},
    {13520, TypeOf<TrafficVehicleRacing>},
};

}  // namespace Quorin::Stream
