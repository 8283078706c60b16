#include "zqprotocolstack/events/vehicles/state.h"

#include "zqprotocolstack/events/check_event.h"

TEST(VehicleStateEvents, Ignition) {
  const struct {
    const char *data, *values;
  } cases[] = {
      {R"({"Status":"On"})", "1 0"},
      {R"({"Status":"on","ConstantElectricStatus":""})", "2 2"},
      {R"({"ConstantElectricStatus":"On"})", "0 1"},
  };
  for (const auto& c : cases) {
    const auto ignition = Structure<DEV_EVENT_VEHICLEACC_INFO>(304, c.data);
    EXPECT_EQ(Values(ignition->Status, ignition->ConstantElectricStatus), c.values) << c.data;
  }
}

TEST(VehicleStateEvents, State) {
  const auto state = [&](const char* data) {
    const auto r = Structure<DEV_EVENT_VEHICLE_STATE_INFO>(1058, data);
    return Values(r->AlarmFlag, r->CurrentGear, r->CoverStatus, r->LoadStatus);
  };
  EXPECT_EQ(state("{}"), "0 -1 0 0");
  EXPECT_EQ(state(R"({"AlarmFlag":3,"CurrentGear":4,"CoverStatus":3,"LoadStatus":2})"), "-1 4 0 2");
}

TEST(VehicleStateEvents, Position) {
  const auto snap = Structure<DEV_EVENT_POSITION_SNAP_INFO>(
      1095, R"({"Type":"Timing","Preset":{"PresetID":3,"PresetName":"gate"},"Absposition":[1,2,3,4,5],
          "PresetGPS":{"Speed":2},"OperationMileage":12})");
  EXPECT_EQ(Values(snap->Type, snap->PresetID, snap->PresetName, snap->Absposition[2], snap->PresetGPS.Speed,
                   snap->OperationMileage),
            "Timing 3 gate 3 2 ");
  EXPECT_EQ(Structure<DEV_EVENT_POSITION_SNAP_INFO>(1095, R"({"Preset":3})")->PresetID, 0);
}
