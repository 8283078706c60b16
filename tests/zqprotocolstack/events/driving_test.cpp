#include "zqprotocolstack/events/vehicles/driving.h"

#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/vehicles/drivers.h"

TEST(DrivingEvents, Driver) {
  EventContext event = Notification();
  auto header = std::make_unique<PictureNotificationHeader>();
  header->RelatingVideoInfoNum = 3;
  std::strcpy(header->RelatingVideoInfo[2].VideoPath, "/3.dav");
  event.Header = header.get();
  event.VideoPath = "/1.dav";
  const auto tired = Structure<DEV_EVENT_TIRED_PHYSIOLOGICAL_INFO>(519, event, R"({"DriverID":"D7"})");
  EXPECT_EQ(Values(tired->Driver.DriverID, tired->Driver.VideoPath, tired->Driver.RelatingVideoInfoNum,
                   tired->Driver.RelatingVideoInfo[2].VideoPath),
            "D7 /1.dav 3 /3.dav");
  const auto change =
      Structure<DEV_EVENT_TRAFFICDRIVERCHANGE_INFO>(621, event, R"({"PrevDriverID":4,"CurDriverID":"E"})");
  EXPECT_EQ(Values(change->PrevDriverID, change->CurDriverID, change->VideoPath), " E /1.dav");
}

TEST(DrivingEvents, Measured) {
  EventContext event = Notification();
  const auto lane =
      Structure<DEV_EVENT_LANEDEPARTUREWARNNING_INFO>(593, event, R"({"MediResult":{"DepartureAngle":1.5}})");
  EXPECT_EQ(Values(lane->DepartureStatus, lane->DepartureAngle), "-1 1.5");
  EXPECT_EQ(Structure<DEV_EVENT_LANEDEPARTUREWARNNING_INFO>(593, event, "{}")->DepartureStatus, 0);
  const auto ahead = Structure<DEV_EVENT_FORWARDCOLLISIONWARNNING_INFO>(
      594, event, R"({"MediResult":{"ObjectType":2,"ParallelDistance":2.5,"TargetCoordsWidth":9}})");
  EXPECT_EQ(Values(ahead->ObjectType, ahead->Obstacle.ParallelDistance, ahead->Obstacle.TargetCoordsWidth), "2 2.5 9");
  const auto fast =
      Structure<DEV_EVENT_HIGH_SPEED_INFO>(555, event, R"({"CurSpeed":90,"StartTime":"2024-01-05 03:04:05.120"})");
  EXPECT_EQ(Values(fast->CurSpeed, fast->StartTime.Second, fast->StartTime.Millisecond), "90 5 120");
}
