#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/traffic/non_motor.h"
#include "zqprotocolstack/events/vehicles/drivers.h"

TEST(RidingEvents, Both) {
  const auto header = std::make_unique<PictureNotificationHeader>();
  Read(Tree(R"({"VideoPath":"v","RelatingVideoInfo":[{"VideoPath":"w"}]})"), *header);
  EventContext event(*header);
  const auto driver =
      Structure<DEV_EVENT_TRAFFIC_DRIVER_NOBELT_INFO>(1024, event, R"({"DriverID":"d","GPS":{"SNR":4}})");
  EXPECT_EQ(Values(driver->DriverID, driver->GPS.SNR, driver->VideoPath, driver->RelatingVideoInfoNum,
                   driver->RelatingVideoInfo[0].VideoPath),
            "d 4 v 1 w");
  event = Notification();
  const auto rider = Structure<DEV_EVENT_RIDING_MOTOR_CYCLE_INFO>(
      1025, event, R"({"Name":"n","Class":"City","GroupID":-2,"IndexInGroup":1,"UTCMS":5,"Objects":[{}]})");
  EXPECT_EQ(Values(rider->Name, rider->Class, rider->GroupID, rider->IndexInGroup, rider->UTCMS, rider->ObjectsNum,
                   rider->SceneImageIndexInData, rider->PicturesNum),
            "n City -2 1 5 1 -1 2");
}
