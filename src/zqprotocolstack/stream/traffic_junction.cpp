#include "zqprotocolstack/stream/traffic_junction.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

void Map(Fields f, TrafficJunction& r) {
  MapJunction(f, r);
  f.upTo("TrackStatus", r.TrackStatus, 2);
}

extern const Rows<AlarmType> TrafficJunctionAlarms = {{13382, TypeOf<TrafficJunction>}};

}  // namespace Quorin::Stream
