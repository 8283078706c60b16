#include "zqprotocolstack/stream/vehicles/state.h"

#include <cstring>

#include "zqprotocolstack/events/vehicles/state.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, NET_TYRE_INFO& r) {
  f("SensorID", r.SensorIDs, r.SensorIDCount);
  f("TyreNum", r.TyreNum);
  f("TyrePlace", r.TyrePlace);
  f.ifPresent("AlarmFlag", r.AlarmFlag,
              AnyCase("None,Normal,HighPressure,LowerPressure,HighTemp,HighTempHighPressure,HighTempLowPressure")
                  .readUnknownAs(7));
  f("Temp", r.Temp);
  f("TempLimit", r.TempLimit);
  f("Pressure", r.Pressure);
  f("UpperLimit", r.UpperLimit);
  f("LowerLimit", r.LowerLimit);
  f("Voltage", r.Voltage);
}
static void Map(Fields f, ALARM_TYRE_INFO& r) {
  MapEvent(f, r);
  f("TyreInfo", r.Tyres, r.TyreCount);
  if (r.TyreCount > 128) r.TyreCount = 128;
}

static void Map(Fields f, Oil4GFlowRate& r) {
  MapEvent(f, r);
  f("FlowRate", r.FlowRate);
}

// Returns 1 for "On", 2 for any other value, and 0 for a missing one.
static int32_t PowerOf(Fields f) {
  if (f.isNull()) return 0;
  return std::strcmp(f.asText(), "On") ? 2 : 1;
}
static void Map(Fields f, VehicleACC& r) {
  MapEvent(f, r);
  r.Status = PowerOf(f["Status"]);
  r.ConstantElectricStatus = PowerOf(f["ConstantElectricStatus"]);
  f("TotalMileage", r.TotalMileage);
  MapTimeWithMs(f["StartTime"], r.StartTime);
  f("StartGPS", r.StartGPS);
}

static void Map(Fields f, Oil4GOverFlow& r) {
  MapEvent(f, r);
  f("FlowRateCur", r.FlowRateCur);
  f("FlowRateMax", r.FlowRateMax);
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

static void Map(Fields f, VehicleOilLevel& r) {
  MapEvent(f, r);
  f("OilLevel", r.OilLevel);
}

static void Map(Fields f, VehicleLoad& r) {
  MapEvent(f, r);
  f("ADValue", r.ADValue);
  f("Load", r.Load);
}

static void Map(Fields f, VehicleState& r) {
  MapEvent(f, r);
  MapVehicleState(f, r);
  f("Status", r.Status, ",VehiclePark,VehicleMotion,VehicleSport");
  f("AlarmFlag", r.AlarmFlag);
}

static void Map(Fields f, VehicleMaintaince& r) {
  MapEvent(f, r);
  f("Maintainer", r.Maintainer);
  f("MaintainerID", r.MaintainerID);
  f("Info", r.Info);
}

static void Map(Fields f, EngineFailureStatus& r) {
  MapEvent(f, r);
  f.inRange("Status", r.Status, 0, 4, 0);
}

static void Map(Fields f, TimeToPowerOff& r) {
  MapEvent(f, r);
  f("Countdown", r.Countdown);
}

static void Map(Fields f, VehiclePeripheralAlarm& r) {
  MapEvent(f, r);
  f("PeripheralType", r.PeripheralType, ",CAN");
  f("AlarmType", r.AlarmType);
  f("Speed", r.Speed);
  f("Distance", r.Distance);
}

static void Map(Fields f, RefrigeShutDown& r) {
  MapEvent(f, r);
  f("LeftTime", r.LeftTime);
}

static void Map(Fields f, CurOil& r) {
  MapEvent(f, r);
  f("EventConfirm", r.EventConfirm);
  f("CarNo", r.CarNo);
  f("DataType", r.DataType, ",Realtime,History");
  f("StartUTC", r.StartUTC);
  f("CurOil", r.CurOil);
  f("StartGPS", r.StartGPS);
  f("OilTankage", r.OilTankage);
  f("OilChange", r.OilChange);
  f("TimeZone", r.TimeZone);
  f("DSTTune", r.DSTTune);
  f("Mileage", r.Mileage);
  f.strict("SubOilList", r.SubOilList, r.SubOilListNum);
}

extern const Rows<AlarmType> StateAlarms = {
    {"TyreInfoEvent", TypeOf<ALARM_TYRE_INFO>},
    {"Oil4GFlowRate", TypeOf<Oil4GFlowRate>},
    {"VehicleACC", TypeOf<VehicleACC>},
    {"Oil4GOverFlow", TypeOf<Oil4GOverFlow>},
    {"BatteryTemperature", TypeOf<BatteryTemperature>},
    {"TirePressureAlarm", TypeOf<TirePressureAlarm>},
    {"VehicleOilLevel", TypeOf<VehicleOilLevel>},
    {"VehicleLoad", TypeOf<VehicleLoad>},
    {"VehicleState", TypeOf<VehicleState>},
    {"VehicleMaintaince", TypeOf<VehicleMaintaince>},
    {"EngineFailureStatus", TypeOf<EngineFailureStatus>},
    {"TimeToPowerOff", TypeOf<TimeToPowerOff>},
    {"VehiclePeripheralAlarm", TypeOf<VehiclePeripheralAlarm>},
    {"RefrigeShutDown", TypeOf<RefrigeShutDown>},
    {"CurOil", TypeOf<CurOil>},
};

}  // namespace Quorin::Stream
