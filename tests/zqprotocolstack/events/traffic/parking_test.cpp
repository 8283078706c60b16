#include "zqprotocolstack/events/traffic/parking.h"

#include "zqprotocolstack/events/check_event.h"

TEST(ParkingEvents, Parking) {
  EventContext event = Notification();
  event.PtzPresetId = 8;
  for (const uint32_t type : {264, 613}) {
    const auto parking = Structure<DEV_EVENT_TRAFFICPARKING_INFO>(
        type, event,
        R"({"Custom":{"IsStrictArea":true},"TrafficCar":{"LaneType":"TidalLane"},"ViolationSnapSource":13})");
    EXPECT_EQ(Values(parking->PresetID, parking->FTPPath, parking->IsStrictArea, parking->TrafficCar.LaneType,
                     parking->ViolationSnapSource, parking->Pictures[1].Path),
              "8 /ftp/1 1 7 0 ");
  }
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFICPARKINGONYELLOWBOX_INFO>(298, R"({"FollowTime":4})")->FollowTime, 4);
}

TEST(ParkingEvents, FireLanes) {
  const auto lane = Structure<DEV_EVENT_FIRE_LANE_DETECTION_INFO>(
      804, R"({"MoveState":"Leave","OilCapState":"open","Vehicle":{"ObjectID":4},"NonMotor":{"ObjectID":5},
                      "Objects":)" +
               ListOf(70, "{}") + "}");
  EXPECT_EQ(Values(lane->MoveState, lane->OilCapState, lane->Vehicle.ObjectID, lane->HasNonMotor,
                   lane->NonMotor.ObjectID, lane->ObjectsNum, lane->PicturesNum),
            "2 0 4 1 5 64 2");
  const auto line = Structure<DEV_EVENT_FIRE_LINE_DETECTION_INFO>(842, R"({"SceneImage":{"Length":6},"RuleID":7})");
  EXPECT_EQ(Values(line->SceneImage.Length, line->RuleID), "6 7");
}
