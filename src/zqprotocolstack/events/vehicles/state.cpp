#include "zqprotocolstack/events/vehicles/state.h"

namespace Quorin {

static constexpr Names OnNames = Names("On").from(1).readUnknownAs(2);

static void Map(Fields f, DEV_EVENT_VEHICLEACC_INFO& r) {
  MapEvent(f, r);
  f.ifPresent("Status", r.Status, OnNames);
  f.ifPresent("ConstantElectricStatus", r.ConstantElectricStatus, OnNames);
}

static void Map(Fields f, DEV_EVENT_OIL_4G_FLOW_RATE_INFO& r) {
  MapEvent(f, r);
  f("FlowRate", r.FlowRate);
}

static void Map(Fields f, DEV_EVENT_VEHICLE_PERIPHERAL_ALARM_INFO& r) {
  MapEvent(f, r);
  f("PeripheralType", r.PeripheralType, ",CAN");
  f.inRange("AlarmType", r.AlarmType, 1, 7, 0);
  f("Speed", r.Speed);
  f("Distance", r.Distance);
}

static void Map(Fields f, DEV_EVENT_VEHICLE_STATE_INFO& r) {
  MapEvent(f, r);
  MapVehicleState(f, r);
  f("ACK", r.ACK);
  f("Status", r.Status);
  if (f.has("AlarmFlag")) f.inRange("AlarmFlag", r.AlarmFlag, 0, 2, -1);
}

static void Map(Fields f, DEV_EVENT_POSITION_SNAP_INFO& r) {
  MapEvent(f, r);
  f("Type", r.Type);
  f["Preset"]("PresetID", r.PresetID);
  f["Preset"]("PresetName", r.PresetName);
  f("GPS", r.GPS);
  f.all("Absposition", r.Absposition);
  f("PresetGPS", r.PresetGPS);
  f("OperationMileage", r.OperationMileage);
}

static void Map(Fields f, DEV_EVENT_STEAL_OIL_INFO& r) {
  MapEvent(f, r);
  f("EventConfirm", r.EventConfirm);
  f("DataType", r.DataType, ",Realtime,History");
  f("CarNo", r.CarNo);
  f("CurOil", r.CurOil);
  f("OilTankage", r.OilTankage);
  f("OilDecreased", r.OilDecreased);
  f("TimeZone", r.TimeZone);
  f("DSTTune", r.DSTTune);
}

extern const Rows<EventType> StateEvents = {
    {"VehicleACC", TypeOf<DEV_EVENT_VEHICLEACC_INFO>},
    {"Oil4GFlowRate", TypeOf<DEV_EVENT_OIL_4G_FLOW_RATE_INFO>},
    {"InstallCardReader", EventOnly<DEV_EVENT_INSTALL_CARD_READER_INFO>},
    {"AccOffSnap", EventOnly<DEV_EVENT_ACC_OFF_SNAP_INFO>},
    {"VehiclePeripheralAlarm", TypeOf<DEV_EVENT_VEHICLE_PERIPHERAL_ALARM_INFO>},
    {"VehicleState", TypeOf<DEV_EVENT_VEHICLE_STATE_INFO>},
    {"PositionSnap", TypeOf<DEV_EVENT_POSITION_SNAP_INFO>},
    {"StealOil", TypeOf<DEV_EVENT_STEAL_OIL_INFO>},
};

}  // namespace Quorin
