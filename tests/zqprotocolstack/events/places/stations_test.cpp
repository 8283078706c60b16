/*
 * Checks the events of stations, airports and lifts. Each case passes an event number and a JSON
 * text to Structure and compares the result as one line of values. Several cases send malformed
 * points, wrong types or no value to fix what the reader does with them.
 */
#include "zqprotocolstack/events/places/stations.h"

#include "zqprotocolstack/events/check_event.h"

TEST(StationEvents, Lift) {
  const auto lift = Structure<DEV_EVENT_ELEVATORABNORMAL_INFO>(573, R"({"Direction":[[1,2],[3,4]]})");
  EXPECT_EQ(Values(lift->Direction[1].x, lift->Action), "3 2");
}

TEST(StationEvents, Apron) {
  const auto r = Structure<DEV_EVENT_AIRPLANE_DETECT_INFO>(
      601, R"({"GuideLine":[[1,2],[3,4]],"StopLine":[[[5,6]],[[7,8],[9,10]]],"AirPlaneState":"GuideOut","AirPlaneID":11,
          "Rect":[1,2,3,4]})");
  // The first stop line has one point, so its second slot reads 0 and takes nothing from the next
  // line.
  EXPECT_EQ(Values(r->GuideLine.Points[1].y, r->StopLineNum, r->StopLine[0].Points[1].x, r->StopLine[1].Points[1].x,
                   r->AirPlaneState, r->AirPlaneID, r->Rect.bottom),
            "4 2 0 9 18 11 4");
}

TEST(StationEvents, Prams) {
  // Three event numbers share one structure and must be read alike.
  for (const uint32_t type : {786, 788, 790}) {
    const auto pram = Structure<DEV_EVENT_PRAM_DETECTION_INFO>(
        type, R"({"Class":"Prison","RuleID":2,"PresetID":3,"DetectRegion":[[10,20],null,[5],[7,8,9]],"Objects":)" +
                  ListOf(200, R"({"ObjectID":4})") + "}");
    // The null and the short point are skipped, and the third number of [7,8,9] is ignored, which
    // leaves [10,20] and [7,8]. Objects stop at 128 of 200.
    EXPECT_EQ(Values(pram->Class, pram->RuleID, pram->PresetID, pram->DetectRegionNum, pram->DetectRegion[1].y,
                     pram->ObjectsNum, pram->Objects[127].ObjectID),
              "8 2 3 2 8 128 4");
  }
}

TEST(StationEvents, Scalpers) {
  const auto r = Structure<DEV_EVENT_SCALPER_ALARM_INFO>(
      861,
      R"({"IsGlobalScene":1,"ImageInfo":{"Length":2},"Person":{"Name":"p"},"Similarity":3,"UID":"u","Face":{"Age":4}})");
  // IsGlobalScene stays 0 because the number 1 is not taken as the JSON value true.
  EXPECT_EQ(Values(r->IsGlobalScene, r->ImageInfo.Length, r->Person.szPersonName, r->Similarity, r->UID, r->Face.Age),
            "0 2 p 3 u 4");
}

TEST(StationEvents, LiftAlarms) {
  const auto alarm = Structure<DEV_EVENT_ELEVATOR_ALARM_INFO>(
      1172, R"({"PresetID":1,"Data":{"MaxSpeed":2.5,"UpFloor":"3","PeripheralAddress":4}})");
  EXPECT_EQ(Values(alarm->PresetID, alarm->MaxSpeed, alarm->UpFloor, alarm->PeripheralAddress), "1 2.5 3 4");
  const auto trapped = [&](const char* data) {
    return Structure<DEV_EVENT_TRAPPED_IN_LIFT_DETECTION_INFO>(1122, data)->ElevatorWorkState;
  };
  // The stored state is the sent one plus 1, so a sent 0 becomes 1 and remains distinct from a
  // missing state, which is 0. The two results are joined as "01".
  EXPECT_EQ(Values(trapped("{}")) + Values(trapped(R"({"ElevatorWorkState":0})")), "01");
}
