#include "zqprotocolstack/events/driving.h"

namespace Quorin {

template <class T> static void MapDriver(Fields f, T& r) {
  MapEvent(f, r);
  f("DriverID", r.DriverID);
  CopyRelatingVideos(f, r.RelatingVideoInfo, r.RelatingVideoInfoNum);
}

static void Map(Fields f, DriverRecord& r) {
  MapDriver(f, r);
  f("GPS", r.GPS);
}

void Map(Fields f, DEV_EVENT_TIRED_PHYSIOLOGICAL_INFO& r) {
  MapEvent(f, r);
  Map(f, r.Driver);
}

void Map(Fields f, DEV_EVENT_BUS_SHARP_TURN_INFO& r) {
  MapEvent(f, r);
  f("GPS", r.GPS);
}

void Map(Fields f, DEV_EVENT_INFRAREDBLOCK_INFO& r) {
  MapEvent(f, r);
  Map(f, r.Driver);
}

void Map(Fields f, DEV_EVENT_HIGH_SPEED_INFO& r) {
  MapEvent(f, r);
  f.ifPresent("GPS", r.GPS);
  f("SpeedLimit", r.SpeedLimit);
  f("CurSpeed", r.CurSpeed);
  f("MaxSpeed", r.MaxSpeed);
  MapTimeWithMs(f["StartTime"], r.StartTime);
  f("DriverID", r.DriverID);
  f("OverSpeedMileage", r.OverSpeedMileage);
}

void Map(Fields f, DEV_EVENT_LANEDEPARTUREWARNNING_INFO& r) {
  MapDriver(f, r);
  f.ifPresent("GPS", r.GPS);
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

void Map(Fields f, DEV_EVENT_FORWARDCOLLISIONWARNNING_INFO& r) {
  MapDriver(f, r);
  f.ifPresent("GPS", r.GPS);
  f["MediResult"]("ObjectType", r.ObjectType);
  f("MediResult", r.Obstacle);
}

void Map(Fields f, DEV_EVENT_VEHICLEDISTANCENEAR_INFO& r) {
  MapDriver(f, r);
  f("GPS", r.GPS);
  f("MediResult", r.Obstacle);
}

void Map(Fields f, DEV_EVENT_TRAFFICDRIVERABNORMAL_INFO& r) {
  MapEvent(f, r);
  f("GPS", r.GPS);
  f("DriverID", r.DriverID);
}

void Map(Fields f, DEV_EVENT_TRAFFICDRIVERCHANGE_INFO& r) {
  MapEvent(f, r);
  f("GPS", r.GPS);
  f("PrevDriverID", r.PrevDriverID);
  f("CurDriverID", r.CurDriverID);
}

extern const Rows<EventType> DrivingEvents = {
    {519, TypeOf<DEV_EVENT_TIRED_PHYSIOLOGICAL_INFO>},
    {520, TypeOf<DEV_EVENT_BUS_SHARP_TURN_INFO>},
    {522, TypeOf<DEV_EVENT_TRAFFIC_DRIVER_LOWER_HEAD_INFO>},
    {523, TypeOf<DEV_EVENT_TRAFFIC_DRIVER_LOOK_AROUND_INFO>},
    {524, TypeOf<DEV_EVENT_TRAFFIC_DRIVER_LEAVE_POST_INFO>},
    {528, TypeOf<DEV_EVENT_TRAFFIC_DRIVER_YAWN_INFO>},
    {555, TypeOf<DEV_EVENT_HIGH_SPEED_INFO>},
    {593, TypeOf<DEV_EVENT_LANEDEPARTUREWARNNING_INFO>},
    {594, TypeOf<DEV_EVENT_FORWARDCOLLISIONWARNNING_INFO>},
    {619, TypeOf<DEV_EVENT_VEHICLEDISTANCENEAR_INFO>},
    {620, TypeOf<DEV_EVENT_TRAFFICDRIVERABNORMAL_INFO>},
    {621, TypeOf<DEV_EVENT_TRAFFICDRIVERCHANGE_INFO>},
    {629, TypeOf<DEV_EVENT_INFRAREDBLOCK_INFO>},
};

}  // namespace Quorin
