#include "zqprotocolstack/stream/vehicle_terminals.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, VideoBlind& r) {
  MapEvent(f, r);
  MapTimeWithMs(f["StartTime"], r.StartTime);
  f("GPS", r.GPS);
}

static void Map(Fields f, VideoLoss& r) {
  MapEvent(f, r);
  MapTimeWithMs(f["StartTime"], r.StartTime);
  f("GPS", r.GPS);
  f.inRange("ViFormat", r.ViFormat, 0, 2, -1);
}

static void Map(Fields f, TrafficVehiclePosition& r) {
  MapEvent(f, r);
  f("ObjectID", r.ObjectID);
  f("PlateNumber", r.PlateNumber);
  f("Position", r.Position);
  f("OpenStrobeState", r.OpenStrobeState, AnyCase(",Close,Auto,Manual"));
  f("PlateConfidence", r.PlateConfidence);
  f("PlateColor", r.PlateColor);
  f("PlateType", r.PlateType);
  f("VehicleConfidence", r.VehicleConfidence);
  f("VehicleHeadDirection", r.VehicleHeadDirection);
  f("VehicleDirection", r.VehicleDirection, "Unknow,Head,Tail");
  f("JunctionDirection", r.JunctionDirection, ",Obverse,Reverse");
}

static void Map(Fields f, VehicleState& r) {
  MapEvent(f, r);
  f("Status", r.Status, ",VehiclePark,VehicleMotion,VehicleSport");
  f("OilTankage", r.OilTankage);
  f("CurrentFuel", r.CurrentFuel);
  f("ConsumptionOil", r.ConsumptionOil);
  f("TotalUsedFuel", r.TotalUsedFuel);
  f("TotalDistance", r.TotalDistance);
  f("ServiceDistance", r.ServiceDistance);
  f("CurrentGear", r.CurrentGear, -1);
  f("Speed", r.Speed);
  f("TaskID", r.TaskID);
  f("GPS", r.GPS);
  f("AlarmFlag", r.AlarmFlag);
  f.inRange("CoverStatus", r.CoverStatus, 1, 2, 0);
  f.inRange("LiftStatus", r.LiftStatus, 1, 2, 0);
  f.inRange("LoadStatus", r.LoadStatus, 1, 2, 0);
}

static void Map(Fields f, MPTBaseConnect& r) { MapEvent(f, r); }

static void Map(Fields f, LatestShutDown& r) {
  MapEvent(f, r);
  f("Reason", r.Reason, ",BatteryLowPower,LostPower,Manual,Crash");
}

static void Map(Fields f, BatteryTemperature& r) {
  MapEvent(f, r);
  f("Temperature", r.Temperature);
}

static void Map(Fields f, TirePressureAlarm& r) {
  MapEvent(f, r);
  f("AlarmType", r.AlarmType);
  f("HighLimit", r.HighLimit);
  f("LowLimit", r.LowLimit);
  f("CurValue", r.CurValue);
}

static void Map(Fields f, LawEnforcementInfo& r) {
  MapEvent(f, r);
  f("GPS", r.GPS);
  f("UserID", r.UserID);
  f("UserName", r.UserName);
}

static void Map(Fields f, VehicleOilLevel& r) {
  MapEvent(f, r);
  f("OilLevel", r.OilLevel);
}

static void Map(Fields f, VehicleLoad& r) {
  MapEvent(f, r);
  f("ADValue", r.ADValue);
  f("Load", r.Load);
}

static void Map(Fields f, IMSICheck& r) {
  MapEvent(f, r);
  f("IMSI", r.IMSI);
}

static void Map(Fields f, VehicleMaintaince& r) {
  MapEvent(f, r);
  f("Maintainer", r.Maintainer);
  f("MaintainerID", r.MaintainerID);
  f("Info", r.Info);
}

extern const Rows<AlarmType> VehicleTerminalAlarms = {
    {12860, TypeOf<TrafficVehiclePosition>},
    {12862, TypeOf<VideoBlind>},
    {12866, TypeOf<VideoLoss>},
    {12867, TypeOf<MPTBaseConnect>},
    {12868, TypeOf<LatestShutDown>},
    {12884, TypeOf<BatteryTemperature>},
    {12885, TypeOf<TirePressureAlarm>},
    {13129, TypeOf<LawEnforcementInfo>},
    {13366, TypeOf<VehicleOilLevel>},
    {13367, TypeOf<VehicleLoad>},
    {13368, TypeOf<VehicleState>},
    {13369, TypeOf<IMSICheck>},
    {13371, TypeOf<VehicleMaintaince>},
};

}  // namespace Quorin::Stream
