#include "zqprotocolstack/events/vehicles/driving.h"

#include "zqprotocolstack/events/traffic_event.h"
#include "zqprotocolstack/events/vehicles/drivers.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_TRAFFIC_HIGH_BEAM_INFO& r) {
  MapSignedGroup(f);
  MapVehicleEvent(f, r);
}

static void Map(Fields f, DEV_EVENT_HIGH_SPEED_INFO& r) {
  MapEvent(f, r);
  f("SpeedLimit", r.SpeedLimit);
  f("CurSpeed", r.CurSpeed);
  f("MaxSpeed", r.MaxSpeed);
  MapTimeWithMs(f["StartTime"], r.StartTime);
  f("DriverID", r.DriverID);
  f("OverSpeedMileage", r.OverSpeedMileage);
}

static void Map(Fields f, DEV_EVENT_LANEDEPARTUREWARNNING_INFO& r) {
  MapDriver(f, r);
  const Fields result = f["MediResult"];
  if (result.isNull()) return;
  result("DepartureStatus", r.DepartureStatus, -1);
  result("DepartureDistance", r.DepartureDistance);
  result("DepartureAngle", r.DepartureAngle);
}

static void Map(Fields f, ObstaclePlace& r) {
  f("HorizontalDistance", r.HorizontalDistance);
  f("ParallelDistance", r.ParallelDistance);
  f("TargetCoordsX", r.TargetCoordsX);
  f("TargetCoordsY", r.TargetCoordsY);
  f("TargetCoordsHeight", r.TargetCoordsHeight);
  f("TargetCoordsWidth", r.TargetCoordsWidth);
}

static void Map(Fields f, DEV_EVENT_FORWARDCOLLISIONWARNNING_INFO& r) {
  MapDriver(f, r);
  f["MediResult"]("ObjectType", r.ObjectType);
  f("MediResult", r.Obstacle);
}

static void Map(Fields f, DEV_EVENT_VEHICLEDISTANCENEAR_INFO& r) {
  MapDriver(f, r);
  f("MediResult", r.Obstacle);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_HEAD_LAMP_OFF_INFO& r) {
  MapTriggeredEvent(f, r);
  f.inRange("Sequence", r.Sequence, 0, 1, -1);
}

static void Map(Fields f, DEV_EVENT_BLIND_SPOT_DETECTION_INFO::Neighbour& r) {
  f("LateralDistance", r.LateralDistance);
  f.ifPresent("Object", r.Object);
}

static void Map(Fields f, DEV_EVENT_BLIND_SPOT_DETECTION_INFO& r) {
  MapEvent(f, r);
  f("AlarmLevel", r.AlarmLevel);
  f("ObjectInfo", r.ObjectInfo, r.ObjectInfoNum);
  f("TargetCount", r.TargetCount);
  f("EventType", r.EventType);
}

static void Map(Fields f, DEV_EVENT_DRIVE_ASSISTANT_ALARM_INFO& r) {
  MapEvent(f, r);
  f("ForwardCollideFlag", r.ForwardCollideFlag);
  f("ForwardCollideReportFlag", r.ForwardCollideReportFlag);
  f("ForwardCollideTime", r.ForwardCollideTime);
  f("TooCloseFlag", r.TooCloseFlag);
  f("TooCloseReportFlag", r.TooCloseReportFlag);
  f("DepartureState", r.DepartureState);
  f("DepartureReportState", r.DepartureReportState);
  f("DepartureLaneType", r.DepartureLaneType);
  f("SolidLaneChangeFlag", r.SolidLaneChangeFlag);
  f("SolidLaneChangeReportFlag", r.SolidLaneChangeReportFlag);
  f("ImageInfo", r.ImageInfo);
  f("FrontCarGoFlag", r.FrontCarGoFlag);
  f("PedestrianOnZebraFlag", r.PedestrianOnZebraFlag);
  f("PedestrianOnZebraDiscourtesyFlag", r.PedestrianOnZebraDiscourtesyFlag);
  f("TrafficLightStateFlag", r.TrafficLightStateFlag);
  f("TrafficSignsHighSpeed", r.TrafficSignsHighSpeed);
  f("TrafficSignsLowSpeed", r.TrafficSignsLowSpeed);
  f("ForwardCollideObjectType", r.ForwardCollideObjectType);
}

static void Map(Fields f, DeviceStatusInfo::Media& r) {
  f.plusOne("MediaType", r.MediaType);
  f("MediaID", r.MediaID);
}

void Map(Fields f, DeviceStatusInfo& r) {
  f("AlarmID", r.AlarmID);
  f("Speed", r.Speed);
  f("Altitude", r.Altitude);
  f("Latitude", r.Latitude);
  f("Longtitude", r.Longtitude);
  MapUtcSeconds(f["Time"], r.Time);
  f("VehicleStatus", r.VehicleStatus);
  f("MediaNum", r.MediaNum);
  f("MediaInfo", r.MediaInfo, r.MediaInfoNum);
  f("AlarmSequence", r.AlarmSequence);
}

template <class T> static void MapTerminalAlarm(Fields f, T& r) {
  MapEvent(f, r);
  f("DeviceStatus", r.DeviceStatus);
  f("AlarmLevel", r.AlarmLevel);
}
static void Map(Fields f, DEV_EVENT_FREQUENT_CHANGE_LANE_INFO& r) {
  MapTerminalAlarm(f, r);
  f("LineType", r.LineType);
}
static void Map(Fields f, DEV_EVENT_PYROTECHNIC_DETECTION_INFO& r) { MapTerminalAlarm(f, r); }

extern const Rows<EventType> DrivingEvents = {
    {"BusSharpTurn", EventOnly<DEV_EVENT_BUS_SHARP_TURN_INFO>},
    {"TrafficHighBeam", TypeOf<DEV_EVENT_TRAFFIC_HIGH_BEAM_INFO>},
    {"HighSpeed", TypeOf<DEV_EVENT_HIGH_SPEED_INFO>},
    {"LaneDepartureWarnning", TypeOf<DEV_EVENT_LANEDEPARTUREWARNNING_INFO>},
    {"ForwardCollisionWarnning", TypeOf<DEV_EVENT_FORWARDCOLLISIONWARNNING_INFO>},
    {"VehicleDistanceNear", TypeOf<DEV_EVENT_VEHICLEDISTANCENEAR_INFO>},
    {"TrafficHeadLampOff", TypeOf<DEV_EVENT_TRAFFIC_HEAD_LAMP_OFF_INFO>},
    {"BlindSpotDetection", TypeOf<DEV_EVENT_BLIND_SPOT_DETECTION_INFO>},
    {"BlindAlarm", EventOnly<DEV_EVENT_BLIND_ALARM_INFO>},
    {"DriveAssistantAlarm", TypeOf<DEV_EVENT_DRIVE_ASSISTANT_ALARM_INFO>},
    {"TrafficBrightLight", ViolationOnly<DEV_EVENT_TRAFFIC_BRIGHT_LIGHT_INFO>},
    {"_FrequentChangeLane_", TypeOf<DEV_EVENT_FREQUENT_CHANGE_LANE_INFO>},
    {"_PyrotechnicDetection_", TypeOf<DEV_EVENT_PYROTECHNIC_DETECTION_INFO>},
};

}  // namespace Quorin
