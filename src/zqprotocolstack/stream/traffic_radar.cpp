#include "zqprotocolstack/stream/traffic_radar.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

void Map(Fields f, VehicleInOutInfo& r) {
  MapEvent(f, r);
  f("ObjectList", r.ObjectList, r.ObjectListNum);
  f("FlowPackets", r.FlowPackets, r.FlowPacketsNum);
  f("RadarInstallAngle", r.RadarInstallAngle);
}

extern const Rows<AlarmType> TrafficRadarAlarms = {{13418, TypeOf<VehicleInOutInfo>}};

}  // namespace Quorin::Stream
