#include "zqprotocolstack/stream/traffic_cameras.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, TrafficThrow& r) { MapEvent(f, r); }

static void Map(Fields f, TrafficRetrograde& r) {
  MapEvent(f, r);
  f("Lane", r.Lane);
}

static void Map(Fields f, TrafficPedestrianRunRedLight& r) { MapEvent(f, r); }

static void Map(Fields f, TrafficPedestrain& r) {
  MapEvent(f, r);
  f("Lane", r.Lane);
}

static void Map(Fields f, TrafficParking& r) {
  MapEvent(f, r);
  f("Lane", r.Lane);
  f("recordEndTime", r.recordEndTime);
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

static void Map(Fields f, TrafficStrobeState& r) {
  MapEvent(f, r);
  f("State", r.State,
    ",StrobeCloseComplete,StrobeOpenComplete,StrobeNotCloseComplete,StrobeNotOpenComplete,StrobeStop,StrobeSpringAlram,"
    "StrobeOpenAlwaysComplete");
  f.inRange("StrobeActionReason", r.StrobeActionReason, 0, 15, 0);
  f("Time", r.Time);
}

static void Map(Fields f, TrafficPictureAnalyse& r) {
  MapEvent(f, r);
  f.ifPresent("Object", r.Object);
  f.ifPresent("Vehicle", r.Vehicle);
  f("FilePath", r.FilePath);
  f.ifPresent("CommInfo", r.CommInfo);
  const Fields analysed = f["AnalyseInfo"];
  analysed.ifPresent("Object", r.AnalysedObject);
  analysed.ifPresent("Vehicle", r.AnalysedVehicle);
  analysed.ifPresent("CommInfo", r.AnalysedCommInfo);
}

static void Map(Fields f, TrafficSuspiciousCar& r) {
  MapEvent(f, r);
  r.State = EventOf(f).Action ? -1 : 2;
  f.ifPresent("Vehicle", r.Vehicle);
  MapTrafficList(f["CarInfo"], r.CarInfo, TrafficList::Blocked);
  f.ifPresent("CommInfo", r.CommInfo);
}

static void Map(Fields f, RadarHighSpeed& r) {
  MapEvent(f, r);
  f("UTC", r.Time);
  f("Speed", r.Speed);
  f("Plate", r.Plate);
}

static void Map(Fields f, RadarConnectState& r) {
  MapEvent(f, r);
  f("ConnectState", r.ConnectState, ",Normal,Exception");
}

static void Map(Fields f, VehicleStandingOverTime& r) {
  MapEvent(f, r);
  f.ifPresent("GPS", r.GPS);
  f("Time", r.Time);
  f("UTC", r.UTCSeconds);
  f("EventConfirm", r.EventConfirm);
  f("ParkingTime", r.ParkingTime);
  f("DeviceID", r.DeviceID);
  f.inRange("EnclosureStatus", r.EnclosureStatus, 1, 2, 0);
}

static void Map(Fields f, ParkingCard& r) {
  MapEvent(f, r);
  f("Type", r.Type, ",Send,Detect");
  f("CardNo", r.CardNo);
  f("Plate", r.Plate);
}

extern const Rows<AlarmType> TrafficCameraAlarms = {
    {12698, TypeOf<VehicleStandingOverTime>}, {12708, TypeOf<ParkingCard>},
    {12711, TypeOf<TrafficSuspiciousCar>},    {12753, TypeOf<RadarConnectState>},
    {12759, TypeOf<TrafficPictureAnalyse>},   {12767, TypeOf<RadarHighSpeed>},
    {12770, TypeOf<TrafficStrobeState>},      {12776, TypeOf<TrafficPedestrianRunRedLight>},
    {12784, TypeOf<TrafficOverSpeed>},        {12785, TypeOf<TrafficUnderSpeed>},
    {12786, TypeOf<TrafficPedestrain>},       {12787, TypeOf<TrafficPedestrain>},
    {12788, TypeOf<TrafficParking>},          {12789, TypeOf<TrafficThrow>},
    {12790, TypeOf<TrafficRetrograde>},
};

}  // namespace Quorin::Stream
