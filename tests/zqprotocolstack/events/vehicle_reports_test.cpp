#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/vehicles/drivers.h"
#include "zqprotocolstack/events/vehicles/driving.h"
#include "zqprotocolstack/events/vehicles/passengers.h"
#include "zqprotocolstack/events/vehicles/state.h"

TEST(VehicleReports, Vehicle) {
  EventContext event = Notification();
  event.VideoPath = "v.avi";
  const struct {
    const char *data, *values;
  } cases[] = {
      {R"({"Status":"On"})", "1 0"},
      {R"({"Status":"on","ConstantElectricStatus":""})", "2 2"},
      {R"({"ConstantElectricStatus":"On"})", "0 1"},
  };
  for (const auto& c : cases) {
    const auto ignition = Structure<DEV_EVENT_VEHICLEACC_INFO>(304, event, c.data);
    EXPECT_EQ(Values(ignition->Status, ignition->ConstantElectricStatus), c.values) << c.data;
  }
  const auto assistant = Structure<DEV_EVENT_DRIVE_ASSISTANT_ALARM_INFO>(
      1090, event, R"({"Class":"Drive","TooCloseFlag":1,"ForwardCollideTime":2.5})");
  EXPECT_EQ(Values(assistant->Class, assistant->TooCloseFlag, assistant->ForwardCollideTime,
                   assistant->ImageInfo.IndexInData),
            "Drive 1 2.5 -1");
  const auto lane = Structure<DEV_EVENT_FREQUENT_CHANGE_LANE_INFO>(
      1144, event, R"({"DeviceStatus":{"AlarmSequence":4},"AlarmLevel":2,"LineType":3})");
  EXPECT_EQ(Values(lane->DeviceStatus.AlarmSequence, lane->AlarmLevel, lane->LineType, lane->VideoPath), "4 2 3 v.avi");
  EXPECT_STREQ(Structure<DEV_EVENT_PYROTECHNIC_DETECTION_INFO>(1145, event, "{}")->VideoPath, "v.avi");
}

TEST(VehicleReports, Position) {
  EventContext event = Notification();
  const auto snap = Structure<DEV_EVENT_POSITION_SNAP_INFO>(
      1095, event,
      R"({"Type":"Timing","Preset":{"PresetID":3,"PresetName":"gate"},"Absposition":[1,2,3,4,5],
          "PresetGPS":{"Speed":2},"OperationMileage":12})");
  EXPECT_EQ(Values(snap->Type, snap->PresetID, snap->PresetName, snap->Absposition[2], snap->PresetGPS.Speed,
                   snap->OperationMileage),
            "Timing 3 gate 3 2 ");
  EXPECT_EQ(Structure<DEV_EVENT_POSITION_SNAP_INFO>(1095, event, R"({"Preset":3})")->PresetID, 0);
}

TEST(VehicleReports, People) {
  EventContext event = Notification();
  static const char data[] =
      R"({"DriverInfo":{"FaceID":"f","Organization":"a"},"CardInfo":{"CardID":"c","Organization":"b"},
          "VehicleInfo":{"Organization":"v"}})";
  const auto card = Structure<DEV_EVENT_DRIVER_MISMATCH_CERTIFICATE_INFO>(1096, event, data);
  EXPECT_EQ(Values(card->DriverInfo.FaceID, card->CardInfo.CardID, card->CardInfo.Organization), "f c b");
  const auto vehicle = Structure<DEV_EVENT_DRIVER_MISMATCH_VEHICLE_INFO>(1097, event, data);
  EXPECT_EQ(Values(vehicle->DriverInfo.Organization, vehicle->VehicleInfo.Organization), "a v");
  EXPECT_STREQ(Structure<DEV_EVENT_CERTIFICATE_MISMATCH_VEHICLE_INFO>(1098, event, data)->CardInfo.CardID, "c");
  const auto passengers = Structure<DEV_EVENT_PASSENGER_FLOW_ALARM_INFO>(
      1107, event, R"({"UTC":3600,"Time":"2024-05-06 07:08:09","CarNo":"12345678901234","PassengerNum":60})");
  EXPECT_EQ(Values(passengers->UTC.Hour, passengers->Time.Minute, passengers->CarNo, passengers->PassengerNum),
            "1 8 12345678901 60");
  const auto bus = Structure<DEV_EVENT_SCHOOL_BUS_SWIPE_CARD_INFO>(
      1108, event,
      R"({"CardInfo":{"CardID":"c","SwipeTime":"2024-05-06 07:08:09.123"},"TripInfo":{"EndTime":"2025-01-01 00:00:00.1"},
          "StationInfo":{"SiteName":"s","SiteType":"Signout"}})");
  EXPECT_EQ(Values(bus->CardID, bus->SwipeTime.Millisecond, bus->SiteName, bus->SiteType, bus->EndTime.Year),
            "c 123 s 2 2025");
}
