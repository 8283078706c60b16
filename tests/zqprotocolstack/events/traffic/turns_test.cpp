/*
 * Decodes JSON for traffic turn events and compares chosen members of the resulting records with
 * expected text. A test hands an event code and JSON to Structure, which yields the record of the
 * named type, and Values joins the members into one space-separated string. Members that the JSON
 * lacks show either a default or a value from elsewhere, such as the picture width of 30.
 */
#include "zqprotocolstack/events/traffic/turns.h"

#include "zqprotocolstack/events/check_event.h"

TEST(TurnEvents, Turns) {
  static const char data[] =
      R"({"Speed":60,"Vehicle":{"ObjectID":5},"NonMotor":{"ObjectID":6},"Custom":{"GPS":{"Speed":2.5}},"Class":"City",
          "DetectRegion":[[1,2],[3],[5,6]],"IsExistAlarmRecord":true,"AlarmRecordPath":"r.avi","RuleID":9})";
  // DetectRegion.Num is 2 although three points are listed, because [3] has a single coordinate
  // and is left out.
  const auto against = Structure<DEV_EVENT_TRAFFICRETROGRADE_INFO>(258, data);
  EXPECT_EQ(Values(against->Common.RuleID, against->DetectRegion.Num, against->AlarmRecordPath, against->Class,
                   against->HasNonMotor, against->NonMotor.ObjectID),
            "9 2 r.avi 25 1 6");
  // An empty object still gives a picture 30 wide, while the scene image gets index -1 and the
  // vehicle pointer stays null.
  const auto left = Structure<DEV_EVENT_TRAFFICTURNLEFT_INFO>(259, "{}");
  EXPECT_EQ(Values(left->HasNonMotor, left->Pictures[0].Width, left->SceneImage->IndexInData), "0 30 -1");
  EXPECT_FALSE(left->FullVehicle);
  const auto right = Structure<DEV_EVENT_TRAFFICTURNRIGHT_INFO>(260, data);
  EXPECT_EQ(Values(right->NonMotor.ObjectID, right->GPS.Speed, right->Speed), "6 2.5 60");
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFICUTURN_INFO>(261, data)->FullVehicle->ObjectID, 5);
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFICBACKING_INFO>(293, "{}")->Pictures[0].Width, 30);
}

TEST(TurnEvents, Straight) {
  const char data[] = R"({"Lane":3,"Vehicle":{"ObjectID":5},"Custom":{"GPS":{"Speed":2.5}}})";
  const auto left = Structure<DEV_EVENT_TRAFFIC_TURN_LEFT_AFTER_STRAIGHT_INFO>(536, data);
  EXPECT_EQ(Values(left->Lane, left->Vehicle.ObjectID, left->GPS.Speed, left->SceneImage->IndexInData), "3 5 2.5 -1");
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFIC_BIG_BEND_SMALL_TURN_INFO>(537, data)->Lane, 3);
  for (const uint32_t type : {542, 543})
    EXPECT_EQ(Structure<DEV_EVENT_TRAFFIC_TURN_RIGHT_AFTER_STRAIGHT_INFO>(type, data)->Vehicle.ObjectID, 5);
}

TEST(TurnEvents, TurnLight) {
  const auto turn = Structure<DEV_EVENT_TRAFFIC_WRONG_TURN_LIGHT_INFO>(
      801, R"({"DriverID":"d","Custom":{"GPS":{"Speed":8}},"Sequence":1,"Mark":5})");
  EXPECT_EQ(Values(turn->DriverID, turn->GPS.Speed, turn->Sequence, turn->Mark, turn->CommInfo.FTPPath),
            "d 8 1 5 /ftp/1");
}

TEST(TurnEvents, WithoutStop) {
  const auto turn = Structure<DEV_EVENT_TRAFFIC_TURN_RIGHT_NO_STOP_INFO>(
      856, R"({"ViolationType":2,"GPS":{"Speed":3.5},"StartTime":0,"StopTime":86400,"MaximumSpeed":4})");
  // ViolationType 2 sets element 1 of the array and leaves element 0 clear. Times count seconds
  // from 1970, so 86400 is one day later and StopTime.Day is 2.
  EXPECT_EQ(Values(turn->ViolationType[0], turn->ViolationType[1], turn->GPS.Speed, turn->StartTime.Year,
                   turn->StopTime.Day, turn->MaximumSpeed, turn->CommInfo.FTPPath),
            "0 1 3.5 1970 2 4 /ftp/1");
}
