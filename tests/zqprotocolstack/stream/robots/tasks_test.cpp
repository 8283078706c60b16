/*
 * Decodes the events a robot raises during its tasks: doors and lifts, places on its route, state
 * changes and emergency stops. Fragments go through Structure, and the fields are compared as text
 * or one at a time. The cases fix the number behind each name and what remains for unknown,
 * missing or surplus input.
 */
#include "zqprotocolstack/stream/robots/tasks.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(RobotTasks, Doors) {
  const auto request = Structure<RobotDoorControlRequest>("RobotDoorControlRequest", R"("Type":"Close","DoorId":"d1")");
  // Index is not in the fragment, so 9 comes from the surrounding event.
  EXPECT_EQ(Values(request.Type, request.DoorId, request.Index), "2 d1 9");

  const std::string code = "FailedToControlChargingRoomDoor";
  const auto failed = Structure<FailedToControlChargingRoomDoor>(code, R"("Type":"OpenDoor","DoorId":"d2","Index":4)");
  EXPECT_EQ(Values(failed.Type, failed.DoorId, failed.Index), "1 d2 4");
  // This event reads Index from its own data, so it is 0 when absent and not the 9 seen above.
  EXPECT_EQ(Structure<FailedToControlChargingRoomDoor>(code, "").Index, 0);

  const auto lift = Structure<RobotInElevator>("RobotInElevator", R"("Confirm":"no","ID":"e","Destination":"3F")");
  EXPECT_EQ(Values(lift.Index, lift.Confirm, lift.ID, lift.Destination), "9 1 e 3F");
}

TEST(RobotTasks, Places) {
  const struct {
    const char *data, *values;
  } codes[] = {
      {R"("Position":[3,4],"Reason":"AngleError","Level":2,"BadCode":"b","StartCode":"s","Delta":6)", "3 4 4 2 b s 6"},
      {R"("Reason":"angleerror","Level":3)", "0 0 0 0   0"},
  };
  for (const auto& c : codes) {
    const auto r = Structure<Robot2DCodeAbnormal>("Robot2DCodeAbnormal", c.data);
    EXPECT_EQ(Values(r.Position[0], r.Position[1], r.Reason, r.Level, r.BadCode, r.StartCode, r.Delta), c.values);
  }

  const std::string path = ListOf(130, R"({"Position":[5,-6],"DestAngle":7,"LoadAngle":-8})");
  const auto blocked = Structure<RobotLockAreaBlocked>("RobotLockAreaBlocked", R"("localPath":)" + path);
  // The list of 130 points is cut to 128, so index 127 is the last one and must be filled
  // completely, negative numbers included.
  const RobotPathPoint& last = blocked.localPath[127];
  EXPECT_EQ(Values(blocked.localPathNum, last.Position[1], last.DestAngle, last.LoadAngle), "128 -6 7 -8");

  // A third coordinate does not make the position invalid.
  EXPECT_EQ(Structure<RobotLaserHeadDirty>("RobotLaserHeadDirty", R"("Position":[3,4,5])").Position[1], 4);
}

TEST(RobotTasks, States) {
  const auto key = Structure<RobotSecurityDogInvalid>("RobotSecurityDogInvalid",
                                                      R"("Name":"AnalysisPicture","Reason":"SecurityDogNotFound")");
  EXPECT_EQ(Values(key.Name, key.Reason), "2 1");
  EXPECT_STREQ(Structure<RobotRequestCancleTask>("RobotRequestCancleTask", R"("TaskId":"t")").TaskId, "t");
  const auto off = Structure<RobotShutdown>("RobotShutdown", R"("StartShutdown":true,"ShutdownFailedReason":"InTask")");
  EXPECT_EQ(Values(off.StartShutdown, off.ShutdownFailedReason), "1 3");
  EXPECT_EQ(Structure<CorrectLocationEvent>("CorrectLocationEvent", R"("Status":"RelocationFailed")").Status, 3);
  EXPECT_EQ(Structure<RobotSlip>("RobotSlip", R"("PTS":2.5)").PTS, 2.5);
  // No field is compared for these two, so only decoding from an empty fragment is exercised.
  Structure<RobotForkBlocked>("RobotForkBlocked", "");
  Structure<RobotUntrack>("RobotUntrack", "");
}

TEST(RobotTasks, EmergencyStop) {
  // Type is stored one higher than sent, 0 as 1 and 1 as 2. That leaves 0 for a value out of
  // range, such as 5, or a missing one.
  for (const auto& [data, type] : {std::pair{"\"Type\":0", 1}, {"\"Type\":1", 2}, {"\"Type\":5", 0}, {"", 0}})
    EXPECT_EQ(Structure<RobotEmergencyStop>("RobotEmergencyStop", data).Type, type);
  const auto stop = Structure<RobotEmergencyStop>("RobotEmergencyStop", R"("Position":[3,-4],"Pressed":true)");
  EXPECT_EQ(Values(stop.Position[1], stop.Pressed), "-4 1");
}
