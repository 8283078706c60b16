#include "zqprotocolstack/events/traffic/signals.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

template <size_t N> static void MapBits(Fields f, Bool (&bits)[N]) {
  const uint32_t all = f.asUInt();
  for (size_t i = 0; i < N; ++i) bits[i] = all >> i & 1;
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_LIGHT_FAULT_INFO& r) {
  MapEvent(f, r);
  const Fields states = f["FaultStates"], types = f["FaultType"];
  MapBits(states["StraightLightMask"], r.StraightLightMask);
  MapBits(states["TurnLeftLightMask"], r.TurnLeftLightMask);
  MapBits(states["TurnRightLightMask"], r.TurnRightLightMask);
  MapBits(states["U-TurnLightMask"], r.U_TurnLightMask);
  MapBits(types["StraightLightFaultType"], r.StraightFaultBits);
  MapBits(types["TurnLeftLightFaultType"], r.TurnLeftFaultBits);
  MapBits(types["TurnRightLightFaultType"], r.TurnRightFaultBits);
  MapBits(types["U-TurnLightFaultType"], r.U_TurnFaultBits);
  if (!types.isNull()) {
    types("StraightLightFaultType", r.StraightLightFaultType, -1);
    types("TurnLeftLightFaultType", r.TurnLeftLightFaultType, -1);
    types("TurnRightLightFaultType", r.TurnRightLightFaultType, -1);
    types("U-TurnLightFaultType", r.U_TurnLightFaultType, -1);
    types("HorizontalPedestrainFaultType", r.HorizontalPedestrainFaultType, -1);
  }
  f.inRange("DetectSource", r.DetectSource, 1, 2, 0);
  f.ifPresent("CommInfo", r.CommInfo);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_LANE_INDICATOR_FAULT_INFO::Indicator& r) {
  f.inRange("LightDirection", r.LightDirection, 1, 5, 0);
  f.inRange("LightState", r.LightState, 1, 2, 0);
  f.inRange("FaultType", r.FaultType, 1, 4, 0);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_LANE_INDICATOR_FAULT_INFO& r) {
  MapEvent(f, r);
  f("LaneIndicatorInfo", r.LaneIndicatorInfo, r.LaneIndicatorInfoNum);
}

static void Map(Fields f, NET_DEV_EVENT_SIGNAL_LIGHT_ON_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
  f("ChannelId", r.ChannelId);
}

static void Map(Fields f, DEV_EVENT_LIGHT_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("Type", r.Type);
}

static void Map(Fields f, DEV_EVENT_SIGNAL_LIGHT_SKEW_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
  f("ChannelId", r.ChannelId);
}

extern const Rows<EventType> SignalEvents = {
    {"TrafficLightFault", TypeOf<DEV_EVENT_TRAFFIC_LIGHT_FAULT_INFO>},
    {"TrafficLaneIndicatorFault", TypeOf<DEV_EVENT_TRAFFIC_LANE_INDICATOR_FAULT_INFO>},
    {"SignalLightOnDetection", TypeOf<NET_DEV_EVENT_SIGNAL_LIGHT_ON_DETECTION_INFO>},
    {"SignalLightFlashYellowDetection", TypeOf<NET_DEV_EVENT_SIGNAL_LIGHT_FLASHYELLOW_DETECTION_INFO>},
    {"SignalLightNotBrightEnoughDetection", TypeOf<NET_DEV_EVENT_SIGNAL_LIGHT_NOBRIGHT_DETECTION_INFO>},
    {"SignalLightBlockingDetection", TypeOf<NET_DEV_EVENT_SIGNAL_LIGHT_BLOCKING_DETECTION_INFO>},
    {"SingleColorLightAlwaysOnDetection", TypeOf<NET_DEV_EVENT_SIGNAL_LIGHT_ALWAYSON_DETECTION_INFO>},
    {"LEDScreenNotLightUpDetection", TypeOf<NET_DEV_EVENT_LEDSCREEN_NOTLIGHTUP_DETECTION_INFO>},
    {"SignalLightOffDetection", TypeOf<NET_DEV_EVENT_SIGNAL_LIGHTOFF_DETECTION_INFO>},
    {"LightDetection", TypeOf<DEV_EVENT_LIGHT_DETECTION_INFO>},
    {"SignalLightSkewDetection", TypeOf<DEV_EVENT_SIGNAL_LIGHT_SKEW_DETECTION_INFO>},
};

}  // namespace Quorin
