#include "zqprotocolstack/events/traffic_control.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

using CarWay = DEV_EVENT_TRAFFICSNAPSHOT_INFO::CarWay;

static void Map(Fields f, CarWay::Signal& r) {
  f("Speed", r.Speed);
  f("CarLength", r.CarLength);
  f("RedTime", r.RedTime);
  f("CapTime", r.CapTime);
  f("SigSequence", r.SigSequence);
  f("Type", r.Type);
  f("Direction", r.Direction);
  f("LightColor", r.LightColor);
  f("SnapFlag", r.SnapFlag);
}

void Map(Fields f, DEV_EVENT_TRAFFICSNAPSHOT_INFO& r) {
  MapEvent(f, r);
  MapCommInfo(f["CommInfo"], r.CommInfo);
  const Fields lanes = f["CarWayInfo"];
  for (int i = 0; i < 8 && lanes.isArray() && i < int(lanes.size()); ++i) {
    const Fields signals = lanes[i]["SigInfo"];
    CarWay lane = {uint8_t(i)};
    for (int j = 0; j < 3 && signals.isArray() && j < int(signals.size()); ++j) {
      if (signals[j].isNull()) continue;
      Map(signals[j], lane.SigInfo[j]);
      ++lane.SigNum;
    }
    if (lane.SigNum) r.CarWayInfo[r.CarWayNum++] = lane;
  }
}

void Map(Fields f, DEV_EVENT_TRAFFICCONTROL_INFO& r) {
  MapSceneEvent(f, r);
  f["Custom"]("GPS", r.GPS);
}

void Map(Fields f, DEV_EVENT_TRAFFICACCIDENT_INFO& r) {
  MapSceneEvent(f, r);
  f["TrafficCar"]("MachineName", r.MachineName);
  f["TrafficCar"]("RoadwayNo", r.RoadwayNo);
  f["TrafficCar"]("PlateNumber", r.PlateNumber);
  f["TrafficCar"]("Category", r.Category);
  f.ifPresent("CommInfo", r.CommInfo);
  f["Custom"]("GPS", r.GPS);
  f("Lane", r.Lane);
}

extern const Rows<EventType> TrafficControlEvents = {
    {21, TypeOf<DEV_EVENT_TRAFFICCONTROL_INFO>},
    {22, TypeOf<DEV_EVENT_TRAFFICACCIDENT_INFO>},
    {25, TypeOf<DEV_EVENT_TRAFFICSNAPSHOT_INFO>},
};

}  // namespace Quorin
