#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/records/radar.h"

namespace Quorin::Stream {

struct VehicleInOutInfo {
  int32_t Action, Index;
  char Name[128];
  DateTimeEx UTC;
  uint32_t EventID;
  RadarTrackObject* ObjectList;
  int32_t ObjectListNum;
  int32_t FlowPacketsNum;
  LaneFlowState FlowPackets[8];
  double RadarInstallAngle;
  uint8_t Reserved[1016];
};
static_assert(sizeof(VehicleInOutInfo) == 3584);
void Map(Fields f, VehicleInOutInfo& r);

}  // namespace Quorin::Stream
