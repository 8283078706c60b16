#include "zqprotocolstack/events/vehicles/emergencies.h"

#include "zqprotocolstack/events/check_event.h"

TEST(EmergencyEvents, SOS) {
  const auto alert = Structure<DEV_EVENT_SOS_ALERT_INFO>(549, R"({"CommInfo":{"Country":"NZ"}})");
  EXPECT_EQ(Values(alert->CommInfo.Country, alert->PictureIndex, alert->Resolution.Width), "NZ 2 1920");
}

TEST(EmergencyEvents, Calls) {
  const auto call = Structure<DEV_EVENT_EMERGENCY_INFO>(
      858, R"({"IMEI":"12345678901234567890","ImageInfo":)" + ListOf(20, R"({"ImageID":"i"})") + "}");
  EXPECT_EQ(Values(call->IMEI, call->ImageInfoNum, call->ImageInfo[15].ImageID), "123456789012345 16 i");
  const auto alarm =
      Structure<DEV_EVENT_MANUAL_ALARM_INFO>(871, R"({"Image":[{},{"Offset":2}],"Object":{"ObjectID":3}})");
  EXPECT_EQ(Values(alarm->ImageNum, alarm->Image[1].Offset, alarm->Vehicle->dwSize, alarm->Object->ObjectID,
                   alarm->TrafficCar->PlateNumber, alarm->CommInfo->DriversNum),
            "2 2 2820 3  0");
}

TEST(EmergencyEvents, LeftArea) {
  const auto left = Structure<DEV_EVENT_ENCLOSURE_ALARM_INFO>(
      1183, R"({"AlarmType":["FixedLimitFly"],"AlarmDetail":["?","DriveOut"],"CurrentTime":"2024-05-06 07:08:09.5"})");
  EXPECT_EQ(
      Values(left->AlarmTypeNum, left->AlarmType[0], left->AlarmDetail[1], left->CurrentTime.Second, left->PicturesNum),
      "1 9 2 9 2");
}
