#include "zqprotocolstack/stream/driving.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

void Map(Fields f, VehicleDrivingRecord& r) {
  MapEvent(f, r);
  f("AverageSpeed", r.AverageSpeed);
  f("IdlingTimes", r.IdlingTimes);
  f("Mileage", r.Mileage);
  f("DriverID", r.DriverID);
  MapTimeWithMs(f["StartTime"], r.StartTime);
  f("MaxSpeed", r.MaxSpeed);
  MapTimeWithMs(f["EndTime"], r.EndTime);
}

void Map(Fields f, DriveEvent& r) {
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

void Map(Fields f, TiredDriveCheck& r) {
  MapEvent(f, r);
  f("EventConfirm", r.EventConfirm);
  f.ifPresent("GPS", r.GPS);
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

void Map(Fields f, ContinuousDriving& r) {
  MapEvent(f, r);
  f("EventTime", r.EventTime);
  f("DriverID", r.DriverID);
}

static void Map(Fields f, CurOil::Tank& r) {
  f("CurOilSub", r.CurOilSub);
  f("OilTankageSub", r.OilTankageSub);
  f("OilChangeSub", r.OilChangeSub);
}
void Map(Fields f, CurOil& r) {
  MapEvent(f, r);
  f("EventConfirm", r.EventConfirm);
  f("CarNo", r.CarNo);
  f("DataType", r.DataType, ",Realtime,History");
  f.ifPresent("GPS", r.GPS);
  f("StartUTC", r.StartUTC);
  f("CurOil", r.CurOil);
  f.ifPresent("StartGPS", r.StartGPS);
  f("OilTankage", r.OilTankage);
  f("OilChange", r.OilChange);
  f("TimeZone", r.TimeZone);
  f("DSTTune", r.DSTTune);
  f("Mileage", r.Mileage);
  f.strict("SubOilList", r.SubOilList, r.SubOilListNum);
}

void Map(Fields f, THData& r) {
  MapEvent(f, r);
  f("TimeZone", r.TimeZone);
  f("Temperature", r.Temperature);
  f("Humidity", r.Humidity);
  f.ifPresent("GPS", r.GPS);
  f("DSTTune", r.DSTTune);
}

extern const Rows<AlarmType> DrivingAlarms = {
    {13576, TypeOf<DriveEvent>},           {13577, TypeOf<ContinuousDriving>}, {13578, TypeOf<THData>},
    {13579, TypeOf<VehicleDrivingRecord>}, {13580, TypeOf<TiredDriveCheck>},   {13581, TypeOf<CurOil>},
};

}  // namespace Quorin::Stream
