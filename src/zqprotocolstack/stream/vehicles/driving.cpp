#include "zqprotocolstack/stream/vehicles/driving.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, AutoInspection& r) {
  MapEvent(f, r);
  MapTimeWithMs(f["StartTime"], r.StartTime);
  f.strict("CheckResult", r.CheckResult);
}

static void Map(Fields f, FaceInfoCollect& r) {
  MapEvent(f, r);
  f("UserID", r.UserID);
}

static void Map(Fields f, HighSpeed& r) {
  MapEvent(f, r);
  f.strict("SpeedLimit", r.SpeedLimit);
  f.strict("CurSpeed", r.CurSpeed);
  f("MaxSpeed", r.MaxSpeed);
  MapTimeWithMs(f["StartTime"], r.StartTime);
  f("DriverID", r.DriverID);
  f("OverSpeedMileage", r.OverSpeedMileage);
}

static void Map(Fields f, LowSpeed& r) {
  MapEvent(f, r);
  r.GPS = static_cast<GpsInfo*>(f.allocateRecord(sizeof *r.GPS));
  if (r.GPS) Map(f["GPS"], *r.GPS);
}

static void Map(Fields f, BlindSpotDetection::Hidden& r) {
  f("LateralDistance", r.LateralDistance);
  Map(f["Object"], r.Object);
}
static void Map(Fields f, BlindSpotDetection& r) {
  MapEvent(f, r);
  f("AlarmLevel", r.AlarmLevel);
  f("ObjectInfo", r.ObjectInfo, r.ObjectInfoNum);
}

static void Map(Fields f, DriveEvent& r) {
  MapEvent(f, r);
  f("Mileage", r.Mileage);
  f("IdlingTimes", r.IdlingTimes);
  f("DrivingTimes", r.DrivingTimes);
  f("MaxSpeed", r.MaxSpeed);
  f("AverageSpeed", r.AverageSpeed);
  f("DriverID", r.DriverID);
  f("Plate", r.Plate);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
}

static void Map(Fields f, ContinuousDriving& r) {
  MapEvent(f, r);
  f("EventTime", r.EventTime);
  f("DriverID", r.DriverID);
}

static void Map(Fields f, THData& r) {
  MapEvent(f, r);
  f("TimeZone", r.TimeZone);
  f("Temperature", r.Temperature);
  f("Humidity", r.Humidity);
  f("DSTTune", r.DSTTune);
}

static void Map(Fields f, VehicleDrivingRecord& r) {
  MapEvent(f, r);
  f("AverageSpeed", r.AverageSpeed);
  f("IdlingTimes", r.IdlingTimes);
  f("Mileage", r.Mileage);
  f("DriverID", r.DriverID);
  MapTimeWithMs(f["StartTime"], r.StartTime);
  f("MaxSpeed", r.MaxSpeed);
  MapTimeWithMs(f["EndTime"], r.EndTime);
}

static void Map(Fields f, TiredDriveCheck& r) {
  MapEvent(f, r);
  f("EventConfirm", r.EventConfirm);
  f("DriverID", r.DriverID);
  MapTimeWithMs(f["EventTime"], r.EventTime);
  f("DriveTime", r.DriveTime);
  f("TotalDriveTime", r.TotalDriveTime);
  f("Mileage", r.Mileage);
  MapTimeWithMs(f["StartTime"], r.StartTime);
  f("TimeZone", r.TimeZone);
  MapTimeWithMs(f["EndTime"], r.EndTime);
  f("DSTTune", r.DSTTune);
}

extern const Rows<AlarmType> DrivingAlarms = {
    {"BusSharpTurn", EventOnly<BusSharpTurn>},
    {"BusScram", EventOnly<BusScram>},
    {"BusSharpAccelerate", EventOnly<BusSharpAccelerate>},
    {"BusSharpDecelerate", EventOnly<BusSharpDecelerate>},
    {"SwipeOverTime", EventOnly<SwipeOverTime>},
    {"DrivingWithoutCard", EventOnly<DrivingWithoutCard>},
    {"TiredPhysiological", EventOnly<TiredPhysiological>},
    {"TrafficDriverCalling", EventOnly<TrafficDriverCalling>},
    {"TrafficDriverSmoking", EventOnly<TrafficDriverSmoking>},
    {"TrafficDriverLowerHead", EventOnly<TrafficDriverLowerHead>},
    {"TrafficDriverLookAround", EventOnly<TrafficDriverLookAround>},
    {"TrafficDriverLeavePost", EventOnly<TrafficDriverLeavePost>},
    {"TrafficDriverYawn", EventOnly<TrafficDriverYawn>},
    {"AutoInspection", TypeOf<AutoInspection>},
    {"DriverNotConfirm", EventOnly<DriverNotConfirm>},
    {"FaceInfoCollect", TypeOf<FaceInfoCollect>},
    {"HighSpeed", TypeOf<HighSpeed>},
    {"BlindAlarm", EventOnly<BlindAlarm>},
    {"LowSpeed", TypeOf<LowSpeed>},
    {"BlindSpotDetection", TypeOf<BlindSpotDetection>},
    {"DriveEvent", TypeOf<DriveEvent>},
    {"ContinuousDriving", TypeOf<ContinuousDriving>},
    {"THData", TypeOf<THData>},
    {"VehicleDrivingRecord", TypeOf<VehicleDrivingRecord>},
    {"TiredDriveCheck", TypeOf<TiredDriveCheck>},
};

}  // namespace Quorin::Stream
