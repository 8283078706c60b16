#include "zqprotocolstack/stream/vehicle_alarms.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

void Map(Fields f, BlindAlarm& r) {
  MapEvent(f, r);
  f.ifPresent("GPS", r.GPS);
}

void Map(Fields f, RemoteDisassemblyAlarm& r) {
  MapEvent(f, r);
  f.ifPresent("GPS", r.GPS);
}

void Map(Fields f, EngineFailureStatus& r) {
  MapEvent(f, r);
  f.inRange("Status", r.Status, 0, 4, 0);
  f.ifPresent("GPS", r.GPS);
}

void Map(Fields f, DisassemblyAlarm& r) {
  MapEvent(f, r);
  f.ifPresent("GPS", r.GPS);
}

void Map(Fields f, VehiclePeripheralAlarm& r) {
  MapEvent(f, r);
  f.ifPresent("GPS", r.GPS);
  f("PeripheralType", r.PeripheralType, ",CAN");
  f("AlarmType", r.AlarmType);
  f("Speed", r.Speed);
  f("Distance", r.Distance);
}

void Map(Fields f, AlarmZolGPS& r) {
  MapEvent(f, r);
  f.ifPresent("GPS", r.GPS);
  f("ControlledType", r.ControlledType, ",FocalCar,GuaranteeCar,FollowCar,Other");
  f("PlateNumber", r.PlateNumber);
}

void Map(Fields f, HumidityAlarm& r) {
  MapEvent(f, r);
  f("CurrentValue", r.CurrentValue);
  f("LimitValue", r.LimitValue);
  f.ifPresent("GPS", r.GPS);
  f("TimeZone", r.TimeZone);
  f("DSTTune", r.DSTTune);
}

void Map(Fields f, LowSpeed& r) {
  MapEvent(f, r);
  r.GPS = static_cast<GpsInfo*>(f.allocate(sizeof *r.GPS));
  if (r.GPS && f.has("GPS")) Map(f["GPS"], *r.GPS);
}

void Map(Fields f, VehicleDetention& r) {
  MapEvent(f, r);
  f("DetentionStartTime", r.DetentionStartTime);
  f("PlateNumber", r.PlateNumber);
}

void Map(Fields f, RefrigeShutDown& r) {
  MapEvent(f, r);
  f("LeftTime", r.LeftTime);
}

void Map(Fields f, TimeToPowerOff& r) {
  MapEvent(f, r);
  f("Countdown", r.Countdown);
}

void Map(Fields f, SleepControlStatus& r) {
  MapEvent(f, r);
  f.inRange("DevStatus", r.DevStatus, 1, 2, 0);
  f("SleepMode", r.SleepMode, ",Timing,ShortMessage,TimePeriod,MoveCtrl");
}

void Map(Fields f, AlarmCutLine& r) { MapEvent(f, r); }

extern const Rows<AlarmType> VehicleAlarms = {
    {13370, TypeOf<BlindAlarm>},
    {13380, TypeOf<LowSpeed>},
    {13391, TypeOf<EngineFailureStatus>},
    {13412, TypeOf<TimeToPowerOff>},
    {13414, TypeOf<VehiclePeripheralAlarm>},
    {13419, TypeOf<RefrigeShutDown>},
    {13425, TypeOf<DisassemblyAlarm>},
    {13426, TypeOf<SleepControlStatus>},
    {13427, TypeOf<RemoteDisassemblyAlarm>},
    {13446, TypeOf<VehicleDetention>},
    {13449, TypeOf<AlarmZolGPS>},
    {13451, TypeOf<AlarmCutLine>},
    {13456, TypeOf<HumidityAlarm>},
};

}  // namespace Quorin::Stream
