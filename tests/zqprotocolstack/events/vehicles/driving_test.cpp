#include "zqprotocolstack/events/vehicles/driving.h"

#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/records/check_record.h"

TEST(DrivingEvents, Lights) {
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFIC_HIGH_BEAM_INFO>(552, R"({"Lane":4})")->Lane, 4);
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFIC_HEAD_LAMP_OFF_INFO>(820, R"({"FrameSequence":6})")->FrameSequence, 6);
}

TEST(DrivingEvents, Measured) {
  const auto lane = Structure<DEV_EVENT_LANEDEPARTUREWARNNING_INFO>(593, R"({"MediResult":{"DepartureAngle":1.5}})");
  EXPECT_EQ(Values(lane->DepartureStatus, lane->DepartureAngle), "-1 1.5");
  EXPECT_EQ(Structure<DEV_EVENT_LANEDEPARTUREWARNNING_INFO>(593, "{}")->DepartureStatus, 0);
  const auto ahead = Structure<DEV_EVENT_FORWARDCOLLISIONWARNNING_INFO>(
      594, R"({"MediResult":{"ObjectType":2,"ParallelDistance":2.5,"TargetCoordsWidth":9}})");
  EXPECT_EQ(Values(ahead->ObjectType, ahead->Obstacle.ParallelDistance, ahead->Obstacle.TargetCoordsWidth), "2 2.5 9");
  const auto fast =
      Structure<DEV_EVENT_HIGH_SPEED_INFO>(555, R"({"CurSpeed":90,"StartTime":"2024-01-05 03:04:05.120"})");
  EXPECT_EQ(Values(fast->CurSpeed, fast->StartTime.Second, fast->StartTime.Millisecond), "90 5 120");
}

TEST(DrivingEvents, Assistant) {
  EventContext event = Notification();
  event.VideoPath = "v.avi";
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

TEST(DrivingEvents, StatusOfTheTerminal) {
  Parsed<DeviceStatusInfo> status(R"({"Time":86400,"MediaInfo":[{"MediaID":5},{"MediaType":0}],"AlarmSequence":7})");
  EXPECT_EQ(Values(status->Time.Day, status->MediaInfoNum, status->MediaInfo[0].MediaType, status->MediaInfo[0].MediaID,
                   status->MediaInfo[1].MediaType, status->AlarmSequence),
            "2 2 0 5 1 7");
}
