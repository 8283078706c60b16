#include "zqprotocolstack/stream/drivers.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, TrafficDriverCalling& r) {
  MapEvent(f, r);
  f("GPS", r.GPS);
}

static void Map(Fields f, TrafficDriverSmoking& r) {
  MapEvent(f, r);
  f("GPS", r.GPS);
}

static void Map(Fields f, DriverNotConfirm& r) { MapEvent(f, r); }

static void Map(Fields f, FaceInfoCollect& r) {
  MapEvent(f, r);
  f("UserID", r.UserID);
}

static void Map(Fields f, HighSpeed& r) {
  MapEvent(f, r);
  f.ifPresent("GPS", r.GPS);
  f.strict("SpeedLimit", r.SpeedLimit);
  f.strict("CurSpeed", r.CurSpeed);
  f("MaxSpeed", r.MaxSpeed);
  MapTimeWithMs(f["StartTime"], r.StartTime);
  f("DriverID", r.DriverID);
  f("OverSpeedMileage", r.OverSpeedMileage);
}

static void Map(Fields f, AutoInspection& r) {
  MapEvent(f, r);
  MapTimeWithMs(f["StartTime"], r.StartTime);
  f.strict("CheckResult", r.CheckResult);
}

static void Map(Fields f, BusSharpDecelerate& r) {
  MapEvent(f, r);
  f.ifPresent("GPS", r.GPS);
}

extern const Rows<AlarmType> DriverAlarms = {
    {12719, TypeOf<BusSharpDecelerate>},
    {12853, TypeOf<TrafficDriverCalling>},
    {12854, TypeOf<TrafficDriverSmoking>},
    {12855, TypeOf<TrafficDriverCalling>},
    {12856, TypeOf<TrafficDriverCalling>},
    {12857, TypeOf<TrafficDriverCalling>},
    {12858, TypeOf<TrafficDriverCalling>},
    {12859, TypeOf<AutoInspection>},
    {12863, TypeOf<DriverNotConfirm>},
    {12864, TypeOf<FaceInfoCollect>},
    {12865, TypeOf<HighSpeed>},
};

}  // namespace Quorin::Stream
