/*
 * Checks how JSON for traffic offences fills records that share many members without sharing one
 * layout. One JSON text with almost every common field is decoded into many record types, and
 * helper templates print the results in a fixed column order so that differences between the types
 * show up in one string. Other tests cover missing values, the group number, and whether the plate
 * data of "TrafficCar" overrides that of the detected object.
 */
#include "zqprotocolstack/events/traffic_event.h"

#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/traffic/flow.h"
#include "zqprotocolstack/events/traffic/lanes.h"
#include "zqprotocolstack/events/traffic/lines.h"
#include "zqprotocolstack/events/traffic/parking.h"
#include "zqprotocolstack/events/traffic/pedestrians.h"
#include "zqprotocolstack/events/traffic/red_lights.h"
#include "zqprotocolstack/events/traffic/speed.h"
#include "zqprotocolstack/events/traffic/turns.h"
#include "zqprotocolstack/events/vehicles/drivers.h"
#include "zqprotocolstack/events/vehicles/plates.h"

// Most fields carry different numbers, so a member filled from the wrong key shows up in the
// output. "Sequence" and "TriggerType" are both 1 and cannot be told apart this way. The longitude
// of 16 degrees appears as 16000000, in millionths of a degree.
static const char Offence[] =
    R"({"Name":"n","Lane":2,"Sequence":1,"Speed":4,"TriggerType":1,"Mark":5,"Source":6,"FrameSequence":7,"RuleID":8,
        "EventType":9,"GroupID":10,"Object":{"ObjectID":11},"Vehicle":{"ObjectID":12},"NonMotor":{"ObjectID":13},
        "TrafficCar":{"PlateNumber":"A1","GroupID":14},"CommInfo":{"RegionCode":15},
        "Custom":{"GPS":{"Longitude":[16,0,0]}},"SceneImage":{"Length":17}})";

// Returns the members that many of these records have, and "-" for each that T lacks.
template <class T> static std::string SharedMembers(uint32_t type) {
  const auto r = Structure<T>(type, Offence);
  // Name is read without a check, so this template accepts only record types that have it.
  std::string all = r->Name;
// The requires expression depends on T, so a missing member selects the other branch instead of
// stopping the build. A nested name must compile exactly as written: Vehicle.ObjectID also gives
// "-" where Vehicle is a plain pointer. The semicolon after each use completes the else branch.
#define MEMBER(x)                                              \
  if constexpr (requires { r->x; }) all += " " + Values(r->x); \
  else all += " -"
  // The order of these lines fixes the columns of the expected strings below. Adding or moving one
  // means changing each expectation.
  MEMBER(Lane);
  MEMBER(Sequence);
  MEMBER(Speed);
  MEMBER(TriggerType);
  MEMBER(Mark);
  MEMBER(Object.ObjectID);
  MEMBER(Vehicle.ObjectID);
  MEMBER(NonMotor.ObjectID);
  MEMBER(TrafficCar.PlateNumber);
  MEMBER(CommInfo.RegionCode);
  MEMBER(GPS.Longitude);
#undef MEMBER
  return all;
}

TEST(TrafficEvents, Members) {
  // Read after the name, the columns are lane 2, sequence 1, speed 4, trigger 1, mark 5, object
  // 11, vehicle 12, no non-motor vehicle, plate, region and longitude.
  EXPECT_EQ(SharedMembers<DEV_EVENT_TRAFFIC_WITHOUT_SAFE_BELT_INFO>(312), "n 2 1 4 1 5 11 12 - A1 15 16000000");
  EXPECT_EQ(SharedMembers<DEV_EVENT_TRAFFIC_SPEED_CHANGE_DETECTION_INFO>(846), "n 2 - - 1 - 11 12 - - - -");
  EXPECT_EQ(SharedMembers<DEV_EVENT_TRAFFIC_CROSSING_GUARDRAIL_INFO>(857), "n 2 1 4 1 5 11 12 - A1 15 -");
  EXPECT_EQ(SharedMembers<DEV_EVENT_TRAFFIC_FAKE_PLATE_CAR_INFO>(865), "n 2 1 4 1 5 11 12 13 A1 15 -");
  EXPECT_EQ(SharedMembers<DEV_EVENT_TRAFFIC_VEHICLE_DRIVE_ON_LINE_INFO>(872), "n 2 1 - - - 11 12 13 A1 15 -");
  EXPECT_EQ(SharedMembers<DEV_EVENT_TRAFFIC_CHANGE_LANE_CONTINUES_INFO>(903), "n 2 1 4 1 5 11 12 - A1 15 16000000");
  EXPECT_EQ(SharedMembers<DEV_EVENT_TRAFFIC_SPEED_DROP_SHARPLY_INFO>(1028), "n 2 1 - - - 11 12 13 A1 15 -");
  EXPECT_EQ(SharedMembers<DEV_EVENT_TRAFFIC_OCCUPYING_THE_PATH_INFO>(1070), "n 2 1 4 - - 11 12 - A1 15 -");
  EXPECT_EQ(SharedMembers<DEV_EVENT_TRAFFIC_QUEUE_TIMEOUT_INFO>(1085), "n 2 1 - - - 11 12 13 - - -");
  EXPECT_EQ(SharedMembers<DEV_EVENT_TRAFFIC_ASSISTANT_DRIVER_CALLING_INFO>(1127), "n 2 1 - - - 11 12 - A1 15 -");
  EXPECT_EQ(SharedMembers<DEV_EVENT_TRAFFIC_UNQUEUED_INFO>(1164), "n 2 1 - 1 5 11 12 - A1 15 -");
  EXPECT_EQ(SharedMembers<DEV_EVENT_TRAFFIC_RIGHT_RUN_RED_LIGHT_INFO>(1187), "n 2 1 4 - - 11 12 13 A1 15 -");
  EXPECT_EQ(SharedMembers<DEV_EVENT_TRAFFIC_INTERSECTION_CONGESTION_INFO>(1201), "n 2 1 - - 5 11 12 13 - 15 -");
}

TEST(TrafficEvents, Absent) {
  EventContext event = Notification();
  // This value reaches drop->PictureType as -1.
  event.FileInfo.PictureType = 255;
  const auto people = Structure<DEV_EVENT_TRAFFIC_PEOPLE_IN_MOTOR_ROUTE_INFO>(1139, event, R"({"DSTTune":0})");
  const auto strange = Structure<DEV_EVENT_TRAFFIC_STRANGE_CAR_INFO>(1146, event, "{}");
  const auto path = Structure<DEV_EVENT_TRAFFIC_OCCUPYING_THE_PATH_INFO>(1070, event, "{}");
  const auto queue = Structure<DEV_EVENT_TRAFFIC_QUEUE_OVERFLOW_INFO>(1084, event, R"({"Vehicle":{}})");
  const auto drop = Structure<DEV_EVENT_TRAFFIC_SPEED_DROP_SHARPLY_INFO>(1028, event, "{}");
  // DSTTune is stored one higher than in the JSON, so an explicit 0 becomes 1. An empty "Vehicle"
  // object still counts as present, which is why HasVehicle is 1 while HasObject is 0.
  EXPECT_EQ(
      Values(people->DSTTune, people->Sequence, strange->TriggerType, strange->Sequence, path->SceneImage->IndexInData,
             path->FullVehicle == nullptr, queue->HasVehicle, queue->HasObject, drop->PictureType),
      "1 -1 -1 -1 -1 1 1 0 -1");
}

TEST(TrafficEvents, Groups) {
  EventContext event = Notification();  // group 3
  // Reuses the same context for each call, so that anything one decoding left behind in it would
  // show in the next.
  const auto groupId = [&](const char* data) {
    return Structure<DEV_EVENT_TRAFFIC_DANGEROUS_SPEED_INFO>(1158, event, data)->FileInfo.GroupID;
  };
  EXPECT_EQ(Values(groupId("{}")), "0");
  // The result is dropped on purpose: the call is there to show that group 7 does not carry over
  // into the next record. Without a "GroupID" the record has group 0 and not the notification's 3.
  Structure<DEV_EVENT_TRAFFIC_PARKING_ON_RIGHT_TURN_ROUTE_INFO>(906, event, R"({"GroupID":7})");
  EXPECT_EQ(Values(groupId("{}")), "0");
  EXPECT_EQ(Values(groupId(R"({"GroupID":8})")), "8");
}

// Returns members that show whether the plate in "TrafficCar" replaces that of the detected object.
template <class T> static std::string Plate(uint32_t type) {
  // The object has its own text and the car has another, so the output tells which of the two was
  // kept. GroupID -1 wraps to 4294967295 in the unsigned member.
  const auto r = Structure<T>(type, R"({"Lane":3,"GroupID":-1,"Object":{"Text":"old"},
      "TrafficCar":{"PlateNumber":"A123","PlateColor":"Yellow"}})");
  return Values(r->Lane, r->Object.Text, r->Object.MainColor, r->FileInfo.GroupID, r->CommInfo.FTPPath, r->Action,
                r->PictureIndex);
}

TEST(TrafficEvents, Plates) {
  // Both the text and the main colour come from the car here. The last argument holds the four
  // values that are the same in both groups of types.
  const std::string replaced = Values(3, "A123", 0xFFFF0000, "4294967295 /ftp/1 2 2");
  EXPECT_EQ(Plate<DEV_EVENT_TRAFFICRUNREDLIGHT_INFO>(256), replaced);
  EXPECT_EQ(Plate<DEV_EVENT_TRAFFICOVERLINE_INFO>(257), replaced);
  EXPECT_EQ(Plate<DEV_EVENT_TRAFFICPARKING_INFO>(264), replaced);
  EXPECT_EQ(Plate<DEV_EVENT_TRAFFICWRONGROUTE_INFO>(265), replaced);
  EXPECT_EQ(Plate<DEV_EVENT_TRAFFICOVERYELLOWLINE_INFO>(267), replaced);
  EXPECT_EQ(Plate<DEV_EVENT_TRAFFICDRIVINGONSHOULDER_INFO>(268), replaced);
  EXPECT_EQ(Plate<DEV_EVENT_TRAFFICYELLOWPLATEINLANE_INFO>(270), replaced);
  EXPECT_EQ(Plate<DEV_EVENT_TRAFFICPASSNOTINORDER_INFO>(316), replaced);
  EXPECT_EQ(Plate<DEV_EVENT_TRAFFICPARKING_INFO>(613), replaced);
  // These types leave the object as it was, so it keeps "old" and a different main colour even
  // though the JSON names a car.
  const std::string kept = Values(3, "old", 0xFEFEFC00, "4294967295 /ftp/1 2 2");
  EXPECT_EQ(Plate<DEV_EVENT_TRAFFICCROSSLANE_INFO>(266), kept);
  EXPECT_EQ(Plate<DEV_EVENT_TRAFFICPEDESTRAINPRIORITY_INFO>(271), kept);
  EXPECT_EQ(Plate<DEV_EVENT_TRAFFICNOPASSING_INFO>(273), kept);
  EXPECT_EQ(Plate<DEV_EVENT_TRAFFICSTAY_INFO>(282), kept);
}
