/*
 * Covers a broad range of road and vehicle events: hazards, risky driving, vehicle inspection,
 * non-motor traffic, parking movements and fire lanes. Each test builds one notification context
 * and decodes several event codes with it, often from a single JSON text that holds the fields of
 * all of them, so each record picks out what it knows. The expectations show how names and numbers
 * are translated into codes, where long lists are cut, and which values come from the notification
 * when the JSON has none.
 */
#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/traffic/car_parks.h"
#include "zqprotocolstack/events/traffic/flow.h"
#include "zqprotocolstack/events/traffic/hazards.h"
#include "zqprotocolstack/events/traffic/lanes.h"
#include "zqprotocolstack/events/traffic/non_motor.h"
#include "zqprotocolstack/events/traffic/parking.h"
#include "zqprotocolstack/events/traffic/speed.h"
#include "zqprotocolstack/events/traffic/turns.h"
#include "zqprotocolstack/events/traffic/weather.h"
#include "zqprotocolstack/events/vehicles/driving.h"
#include "zqprotocolstack/events/vehicles/loads.h"
#include "zqprotocolstack/events/vehicles/plates.h"
#include "zqprotocolstack/events/vehicles/recognition.h"

TEST(TrafficHazardEvents, Kinds) {
  EventContext event = Notification();
  const auto block = Structure<DEV_EVENT_TRAFFIC_ROAD_BLOCK_INFO>(
      625, event, R"({"Object":{"BoundingBox":[1,2,3,4]},"Objects":[{"ObjectID":5}],"RoadconeList":[{"ObjectID":6},{}],
                      "GroupID":7,"Lane":2,"Custom":{"GPS":{"Speed":8}}})");
  // BoundingBox holds left, top, right and bottom, so right is 3. It comes from "Object", while
  // the object list comes from "Objects". The empty second cone still counts, which makes
  // RoadconeListNum 2.
  EXPECT_EQ(Values(block->BoundingBox.right, block->ObjectsNum, block->Objects->ObjectID, block->RoadconeListNum,
                   block->RoadconeList->ObjectID, block->FileInfo.GroupID, block->Lane, double(block->GPS.Speed)),
            "3 1 5 2 6 7 2 8");
  const auto works =
      Structure<DEV_EVENT_TRAFFIC_ROAD_CONSTRUCTION_INFO>(626, event, R"({"Object":{"BoundingBox":[1,2,3,4]}})");
  // The JSON names no picture. The path a.jpg comes from the notification.
  EXPECT_EQ(Values(works->BoundingBox.right, works->Pictures->Path), "3 a.jpg");
  const auto fog = Structure<DEV_EVENT_FOG_DETECTION_INFO>(
      776, event, R"({"Fog":{"FogLevel":"Orange"},"EventType":"Alarm","GroupID":9})");
  // The level and the event type are names in the JSON and numbers in the record: "Orange" becomes
  // 4 and "Alarm" becomes 2. The group number goes to the record and to its FileInfo alike.
  EXPECT_EQ(Values(fog->FogLevel, fog->EventType, fog->GroupID, fog->FileInfo.GroupID), "4 2 9 9");
  const auto sight = Structure<DEV_EVENT_TRAFFIC_VISIBILITY_DETECT_INFO>(
      823, event, R"({"Visibility":50,"DetectRegion":[[1,2],[4,5]],"TrafficCar":{"PlateNumber":"A1"},"RuleID":3})");
  // With no "TriggerType" in the JSON the record has -1, which keeps a missing trigger apart from
  // a trigger of 0.
  EXPECT_EQ(Values(sight->Visibility, sight->DetectRegion[1].y, sight->pstuTrafficCar->PlateNumber, sight->TriggerType,
                   sight->RuleID),
            "50 5 A1 -1 3");
  const auto crash = Structure<DEV_EVENT_TRAFFIC_REAREND_ACCIDENT_INFO>(
      802, event, R"({"Sequence":2,"Objects":)" + ListOf(60, "{}") + "}");
  // The list is cut from 60 objects to 50. This record shows -1 for the sequence although the JSON
  // says 2, unlike the foreign object event below, which keeps its 4.
  EXPECT_EQ(Values(crash->Sequence, crash->ObjectsNum, crash->Channel, crash->Action), "-1 50 3 2");
  const auto flow = Structure<DEV_EVENT_TRAFFIC_FLOW_OVER_INFO>(828, event, R"({"VehicleNums":30,"Class":"Traffic"})");
  // "Class" is stored as the number 6 in this record, not as text.
  EXPECT_EQ(Values(flow->VehicleNums, flow->Class), "30 6");
  EXPECT_EQ(Structure<DEV_EVENT_ROAD_OCCUPATION_BY_FOREIGN_OBJECT_INFO>(827, event, R"({"Sequence":4})")->Sequence, 4);
}

TEST(TrafficRiskEvents, Kinds) {
  EventContext event = Notification();
  // One text serves all the events of this test. Changing a value here affects the expectations of
  // several record types.
  static const char data[] =
      R"({"Object":{"ObjectID":4,"Category":"Truck"},"TrafficCar":{"PlateNumber":"A1"},"Lane":2,"Sequence":1,"GroupID":7,
          "DriverID":"d","Custom":{"GPS":{"Speed":8}},"Image":[{"Type":2},{"Type":1}],"Mark":5,"FrameSequence":6})";
  const auto race = Structure<DEV_EVENT_TRAFFIC_VEHICLE_RACING_INFO>(777, event, data);
  EXPECT_EQ(Values(race->Object.ObjectID, race->TrafficCar.PlateNumber, race->Lane, race->Sequence, race->GroupID,
                   race->FileInfo.GroupID, race->Pictures->Width),
            "4 A1 2 1 7 7 30");
  const auto alert = Structure<DEV_EVENT_TRAFFIC_ROAD_ALERT_INFO>(782, event, data);
  EXPECT_EQ(Values(alert->Sequence, alert->GroupID, alert->PicturesNum), "1 7 2");
  // The category is text that comes from inside "Object", so the contents are compared and not the
  // addresses.
  EXPECT_STREQ(Structure<DEV_EVENT_TRAFFIC_MOTOR_OVERLOAD_INFO>(778, event, data)->ObjectCategory, "Truck");
  // The JSON has no "SceneImage", and index -1 marks that no image data belongs to it.
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFIC_PLATE_OCCLUSION_INFO>(779, event, data)->SceneImage->IndexInData, -1);
  const auto turn = Structure<DEV_EVENT_TRAFFIC_WRONG_TURN_LIGHT_INFO>(801, event, data);
  EXPECT_EQ(Values(turn->DriverID, turn->GPS.Speed, turn->Sequence, turn->Mark, turn->CommInfo.FTPPath),
            "d 8 1 5 /ftp/1");
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFIC_HEAD_LAMP_OFF_INFO>(820, event, data)->FrameSequence, 6);
  const auto bus = Structure<DEV_EVENT_OCCUPY_BUS_LANE_INFO>(843, event, data);
  // ImageNum counts both entries, but a Type of 2 is not accepted and turns into -1 while 1 is
  // kept.
  EXPECT_EQ(Values(bus->GPS.Speed, bus->ImageNum, bus->Image[0].Type, bus->Image[1].Type), "8 2 -1 1");
}

TEST(VehicleInspectionEvents, Measurement) {
  using Measurement = DEV_EVENT_TRAFFIC_CAR_MEASUREMENT_INFO;
  EventContext event = Notification();
  // "CardInfo" is a single object here, and its number goes straight into the record.
  const auto r = Structure<Measurement>(
      800, event, R"({"CardInfo":{"CardNumber":"c"},"OpenStrobeState":"Manual","MainSeat":"WithSafeBelt","LightState":7,
                      "PlateInfo":{"FrontPlateColor":"YellowbottomBlackText","BackPlateNumber":"B"},"TriggerOccur":1,
                      "CarWeightInfo":{"TotalWeight":9000},"RadarInfo":{"VehSpeed":60},"Vehicle":{"ObjectID":5}})");
  // An unlisted light state such as 7 gives 0, as does the year of a red light time that the JSON
  // lacks. The plates and the vehicle are taken from nested objects, and the full vehicle is
  // reached through a pointer.
  EXPECT_EQ(Values(r->CardNumber, r->OpenStrobeState, r->MainSeat, r->LightState, r->FrontPlate.Color,
                   r->BackPlate.Number, r->TriggerOccur, r->CarWeightInfo.totalWeight, r->RadarInfo.VehSpeed,
                   r->FullVehicle->ObjectID, r->RedLightUTC.Year),
            "c 3 1 0 10 B 1 9000 60 5 0");
  // The numbers for the light are not the same on both sides: JSON 1, 2 and 3 become 3, 1 and 2. A
  // plain copy would pass none of these cases.
  const struct {
    const char* data;
    int state;
  } cases[] = {{R"({"LightState":1})", 3}, {R"({"LightState":2})", 1}, {R"({"LightState":3})", 2}};
  // The JSON text is added to the message so that a failure names the case that caused it.
  for (const auto& c : cases) EXPECT_EQ(Structure<Measurement>(800, event, c.data)->LightState, c.state) << c.data;
}

TEST(VehicleInspectionEvents, Findings) {
  EventContext event = Notification();
  static const char data[] =
      R"({"RuleID":3,"Vehicle":{"ObjectID":5,"PlateNumber":"A1"},"CleanValue":6,"CarSections":7,"SceneImage":{"Length":8}})";
  const auto special = Structure<DEV_EVENT_TRAFFIC_SPECIAL_VEHICLE_DETECT_INFO>(819, event, data);
  // No trigger is given, hence -1.
  EXPECT_EQ(Values(special->RuleID, special->Vehicle.ObjectID, special->TriggerType), "3 5 -1");
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFIC_BOARD_DETECT_INFO>(822, event, data)->Pictures->Width, 30);
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFIC_VEHICLE_CLEANLINESS_DETECT_INFO>(824, event, data)->CleanValue, 6);
  const auto dirty = Structure<DEV_EVENT_TRUCK_NOT_CLEAN_FOR_DUVO_INFO>(826, event, data);
  // HasSceneImage tells a supplied image apart from a zeroed one, so it has to be set together
  // with SceneImage.
  EXPECT_EQ(Values(dirty->HasSceneImage, dirty->SceneImage.Length), "1 8");
  const auto dregs = Structure<DEV_EVENT_DREGS_UNCOVERED_DETECTION_INFO>(665, event, data);
  // The plate number is lifted out of "Vehicle" into a member of the record itself.
  EXPECT_EQ(Values(dregs->PlateNumber, dregs->SceneImage.Length), "A1 8");
  EXPECT_EQ(Structure<DEV_EVENT_TRAM_CAR_SECTIONS_DETECTION_INFO>(638, event, data)->CarSections, 7);
}

TEST(NonMotorTrafficEvents, Riders) {
  EventContext event = Notification();
  static const char data[] =
      R"({"NonMotor":{"ObjectID":4},"TriggerType":2,"Lane":3,"TrafficCar":{"PlateNumber":"A1"},"Sequence":1,
          "Vehicle":{"ObjectID":5},"Object":{"ObjectID":6},"Objects":[{"ObjectID":7}]})";
  const auto back = Structure<DEV_EVENT_TRAFFIC_NON_MOTOR_RETROGRADE_INFO>(808, event, data);
  // This event stores the trigger one higher than the JSON gives it, so 2 becomes 3. The detection
  // event below keeps 2 for the same text, so the two must not share one conversion. The width of
  // 1920 does not come from the JSON.
  EXPECT_EQ(Values(back->HasNonMotor, back->NonMotor.ObjectID, back->TriggerType, back->pstuTrafficCar->PlateNumber,
                   back->Resolution.Width, back->Lane),
            "1 4 3 A1 1920 3");
  const auto line = Structure<DEV_EVENT_TRAFFIC_NON_MOTOR_OVER_STOP_LINE_INFO>(809, event, data);
  EXPECT_EQ(Values(line->NonMotor.ObjectID, line->Sequence, line->Lane), "4 1 3");
  const auto seen = Structure<DEV_EVENT_TRAFFIC_NONMOTOR_DETECT_INFO>(821, event, data);
  EXPECT_EQ(Values(seen->pstuVehicle->ObjectID, seen->Object.ObjectID, seen->TriggerType), "5 6 2");
  const auto red = Structure<DEV_EVENT_TRAFFIC_NON_MOTOR_RUN_RED_LIGHT_INFO>(784, event, R"({"Lane":3})");
  // A missing rider leaves a zeroed member with ObjectID 0, whereas a missing car leaves a null
  // pointer. Callers have to test that pointer before use.
  EXPECT_EQ(Values(red->NonMotor.ObjectID, red->Lane, red->pstuTrafficCar == nullptr), "0 3 1");
  const auto enters = Structure<DEV_EVENT_NON_MOTOR_ENTRYING_INFO>(780, event, data);
  EXPECT_EQ(Values(enters->Object->ObjectID, enters->Objects[0].ObjectID, enters->SceneImage.IndexInData), "6 7 -1");
}

TEST(DrivingInOutEvents, Kinds) {
  EventContext event = Notification();
  const auto both = Structure<DEV_EVENT_CAR_DRIVING_IN_OUT_INFO>(
      635, event, R"({"DrivingDirection":2,"ParkingNum":"P","ParkingImage":{"Length":5},"Vehicle":{"ObjectID":6}})");
  // The parking image is present and has its length, while the missing global scene is marked by
  // index -1.
  EXPECT_EQ(Values(both->DrivingDirection, both->ParkingNum, both->ParkingImage.Length, both->GlobalScene.IndexInData,
                   both->Vehicle.ObjectID),
            "2 P 5 -1 6");
  // Both event codes fill the same record type. The sequence 0 is kept as 0, and only the missing
  // trigger becomes -1.
  for (const int type : {816, 817}) {
    const auto one = Structure<DEV_EVENT_CAR_DRIVING_IN_INFO>(type, event, R"({"Speed":30,"Source":2,"Sequence":0})");
    EXPECT_EQ(Values(one->Speed, one->Source, one->Sequence, one->TriggerType), "30 2 0 -1");
  }
}

TEST(FireLaneEvents, Kinds) {
  EventContext event = Notification();
  const auto lane = Structure<DEV_EVENT_FIRE_LANE_DETECTION_INFO>(
      804, event,
      R"({"MoveState":"Leave","OilCapState":"open","Vehicle":{"ObjectID":4},"NonMotor":{"ObjectID":5},
                      "Objects":)" +
          ListOf(70, "{}") + "}");
  // Of 70 objects 64 are kept. "Leave" becomes 2, while "open" in lower case gives 0. HasNonMotor
  // is set because the JSON contains a "NonMotor" object.
  EXPECT_EQ(Values(lane->MoveState, lane->OilCapState, lane->Vehicle.ObjectID, lane->HasNonMotor,
                   lane->NonMotor.ObjectID, lane->ObjectsNum, lane->PicturesNum),
            "2 0 4 1 5 64 2");
  const auto line =
      Structure<DEV_EVENT_FIRE_LINE_DETECTION_INFO>(842, event, R"({"SceneImage":{"Length":6},"RuleID":7})");
  // SceneImage is held by value in this record, so its length is read without a null check.
  EXPECT_EQ(Values(line->SceneImage.Length, line->RuleID), "6 7");
}
